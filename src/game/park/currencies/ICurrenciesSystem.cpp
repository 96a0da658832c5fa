/*
 * Builds the affordability checks and the list forms of Add and Subtract on the virtual
 * single-currency methods, so that whatever rules an implementation sets for one currency hold for
 * lists too.
 */
#include "game/park/currencies/ICurrenciesSystem.h"

#include "game/park/currencies/CurrenciesServicesInstaller.h"
#include "game/park/currencies/CurrenciesSystem.h"

namespace game {

DESCRIBE(CurrenciesPersistentModel) {
    FIELDS(currencies);
}

bool ICurrenciesSystem::HasAmount(const std::string& currencyType, double amount, const Island& islandId) const {
    // The limit itself is enough: a price of 50 passes with a balance of 50.
    return amount <= GetAmount(currencyType, islandId);
}

// Tests the record and not the balance, so money that was once held and has since been spent still
// counts.
bool ICurrenciesSystem::HasRecordAmount(const std::string& currencyType, double amount, const Island& islandId) const {
    return amount <= GetRecordAmount(currencyType, islandId);
}

bool ICurrenciesSystem::HasAmount(const List<CurrencyAmount>& amounts) const {
    return amounts.All(
        [this](const CurrencyAmount& entry) { return HasAmount(entry.CurrencyType, entry.Amount, entry.IslandId); });
}

bool ICurrenciesSystem::HasRecordAmount(const List<CurrencyAmount>& amounts) const {
    return amounts.All([this](const CurrencyAmount& entry) {
        return HasRecordAmount(entry.CurrencyType, entry.Amount, entry.IslandId);
    });
}

// Entries are applied one by one in list order, so one that the single form refuses does not hold
// back those after it.
void ICurrenciesSystem::Add(const List<CurrencyAmount>& amounts, const Context& context, const Island& islandId,
                            bool skipEventProgressCheck, const std::string& source) {
    for (const CurrencyAmount& entry : amounts) {
        Add(entry.CurrencyType, entry.Amount, context, islandId, skipEventProgressCheck, source);
    }
}

// An entry's own IslandId is not read here, while the list form of HasAmount reads it; the two
// look at the same balance only when the islands agree.
void ICurrenciesSystem::Subtract(const List<CurrencyAmount>& amounts, const Context& context, const Island& islandId) {
    for (const CurrencyAmount& entry : amounts) {
        Subtract(entry.CurrencyType, entry.Amount, context, islandId);
    }
}

void CurrenciesModuleInstaller::InstallBindings(Container& container) {
    container.Install<CurrenciesDomainInstaller>();
    container.Install<CurrenciesServicesInstaller>();
}

} // namespace game
