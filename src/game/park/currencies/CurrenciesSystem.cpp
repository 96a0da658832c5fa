/*
 * Gives the game one place to read, change and save its currencies, whoever keeps the balance.
 * Initialize must come first: it makes a controller for each currency of the repository and files
 * it under its resource name, in one map for local currencies and another for premium ones. Reads
 * and changes then go to the market for money, which is kept per island, and to the maps for the
 * rest. Premium currencies can be read here but not changed, and only local ones go into the save.
 */
#include "game/park/currencies/CurrenciesSystem.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/currencies/CurrenciesControllersFactory.h"
#include "game/park/currencies/CurrenciesRepository.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

// Two tests are needed because the island is optional: it may be absent, or present but empty.
// Reads of money treat both cases alike and ask the market without naming an island.
bool NamesAnIsland(const ICurrenciesSystem::Island& islandId) {
    return islandId && !islandId->empty();
}

} // namespace

DESCRIBE(CurrenciesSystem) {
    INJECT(_marketSystem, _repository, _controllersFactory);
}

void CurrenciesSystem::Initialize() {
    // Clearing first makes a repeated call start over with new controllers, instead of adding to
    // maps that already hold the same names.
    Dispose();
    for (const Ref<IResourceStaticModel>& resource : _repository->GetResourceStaticModels()) {
        if (resource->IsPremium()) {
            // The key is Resource(), not Id(), so lookups and saved records must use the resource
            // name.
            _premiumControllers.Add(resource->Resource(),
                                    _controllersFactory->CreatePremiumCurrencyController(resource));
        } else {
            _controllers.Add(resource->Resource(), _controllersFactory->CreateCurrencyController(resource));
        }
    }
}

void CurrenciesSystem::Dispose() {
    _controllers.Clear();
    _premiumControllers.Clear();
}

List<Ref<ICurrencyController>> CurrenciesSystem::Controllers() const {
    // Each controller is handed out under its base interface. The list is built for the caller,
    // but the controllers in it are the system's own, so changing one changes the balance.
    return _controllers.Values().Select([](const auto& controller) { return Ref<ICurrencyController>(controller); });
}

List<Ref<IPremiumCurrencyController>> CurrenciesSystem::PremiumControllers() const {
    return _premiumControllers.Values().Select(
        [](const auto& controller) { return Ref<IPremiumCurrencyController>(controller); });
}

Ref<ICurrencyController> CurrenciesSystem::GetCurrencyController(const std::string& resourceId) const {
    // Gives an empty reference when the name is unknown or belongs to a premium currency; callers
    // must check for it.
    return _controllers.GetOr(resourceId);
}

Ref<IPremiumCurrencyController> CurrenciesSystem::GetPremiumCurrencyController(const std::string& resourceId) const {
    return _premiumControllers.GetOr(resourceId);
}

double CurrenciesSystem::GetAmount(const std::string& currencyType, const Island& islandId) const {
    // Money is tested before the maps, so the market answers for it even if the table of resources
    // has a row of that name.
    if (currencyType == CurrencyIds::Money) {
        return NamesAnIsland(islandId) ? _marketSystem->GetMoney(*islandId) : _marketSystem->GetMoney();
    }
    const Ref<ICurrencyController> controller = GetCurrencyController(currencyType);
    // The island plays no part beyond money. What is not local is tried as premium, and an unknown
    // type ends up as 0, with nothing logged.
    return controller ? controller->GetAmount() : GetPremiumAmount(currencyType);
}

double CurrenciesSystem::GetAccumulatedAmount(const std::string& currencyType, const Island& islandId) const {
    if (currencyType == CurrencyIds::Money) {
        return NamesAnIsland(islandId) ? _marketSystem->GetAccumulatedMoney(*islandId)
                                       : _marketSystem->GetAccumulatedMoney();
    }
    const Ref<ICurrencyController> controller = GetCurrencyController(currencyType);
    // A premium currency has no accumulated amount of its own here, so its present amount stands
    // in for it.
    return controller ? controller->GetAccumulatedAmount() : GetPremiumAmount(currencyType);
}

double CurrenciesSystem::GetRecordAmount(const std::string& currencyType, const Island& islandId) const {
    if (currencyType == CurrencyIds::Money) {
        return NamesAnIsland(islandId) ? _marketSystem->GetRecordMoney(*islandId) : _marketSystem->GetRecordMoney();
    }
    // Only money has a record kept apart. For a local currency this gives the accumulated amount,
    // and for a premium one the present amount.
    return GetAccumulatedAmount(currencyType, islandId);
}

void CurrenciesSystem::Add(const std::string& currencyType, double amount, const Context& context,
                           const Island& islandId, bool skipEventProgressCheck, const std::string& source) {
    // The sign is checked before the currency is looked at, so the rule holds for money and
    // controllers alike. Adding -5 logs an error and changes nothing.
    if (amount < 0) {
        Debug::LogError("#CURRENCIES# trying to add a negative amount, use Subtract instead");
        return;
    }
    // Adding nothing ends here without a log, so neither the market nor a controller is called and
    // no change is announced.
    if (amount == 0) {
        return;
    }
    if (currencyType == CurrencyIds::Money) {
        // The check flag and the source matter to money only; a controller gets just the amount
        // and the context.
        _marketSystem->AddMoneyAmount(amount, GetIslandToChange(islandId), context, skipEventProgressCheck, source);
    } else if (const Ref<ICurrencyController> controller = FindControllerToChange(currencyType)) {
        controller->AddAmount(amount, context);
    }
}

void CurrenciesSystem::Subtract(const std::string& currencyType, double amount, const Context& context,
                                const Island& islandId) {
    // The amount to take is given as a positive number: to take 5, pass 5, not -5.
    if (amount < 0) {
        Debug::LogError("#CURRENCIES# trying to subtract a negative amount, use Add instead");
        return;
    }
    if (amount == 0) {
        return;
    }
    if (currencyType == CurrencyIds::Money) {
        _marketSystem->SubstractMoneyAmonut(amount, GetIslandToChange(islandId), context);
    } else if (const Ref<ICurrencyController> controller = FindControllerToChange(currencyType)) {
        controller->SpendAmount(amount, context);
    }
}

void CurrenciesSystem::SetAmount(const std::string& currencyType, double amount, const Island& islandId) {
    if (amount < 0) {
        Debug::LogError("#CURRENCIES# trying to set a negative amount");
        return;
    }
    // Zero is let through here, unlike in Add and Subtract, because emptying a balance is a real
    // change.
    if (currencyType == CurrencyIds::Money) {
        // Writes the island's money straight into the market's model instead of calling the
        // market's add or subtract methods, so no context or source goes along with it.
        _marketSystem->Model()->islands.At(GetIslandToChange(islandId))->money = amount;
    } else if (const Ref<ICurrencyController> controller = FindControllerToChange(currencyType)) {
        controller->SetAmount(amount);
    }
}

Ref<CurrenciesPersistentModel> CurrenciesSystem::GeneratePersistentData() const {
    const auto record = New<CurrenciesPersistentModel>();
    // Only the local controllers are walked, so premium balances are not part of this record.
    for (const auto& [id, controller] : _controllers) {
        record->currencies.Add(controller->GeneratePersistentData());
    }
    return record;
}

void CurrenciesSystem::LoadPersistentData(const Ref<CurrenciesPersistentModel>& record) {
    // Without a record the controllers keep what they have.
    if (!record) {
        return;
    }
    for (const Ref<CurrencySaveModel>& saved : record->currencies) {
        // Needs the controllers to exist, so Initialize must have run. A saved currency that the
        // table no longer has is skipped, and one that the save lacks keeps its present amount.
        if (const auto controller = _controllers.GetOr(saved->currencyType)) {
            controller->LoadPersistentData(saved);
        }
    }
}

double CurrenciesSystem::GetPremiumAmount(const std::string& currencyType) const {
    const Ref<IPremiumCurrencyController> controller = GetPremiumCurrencyController(currencyType);
    // The last stop for a type that neither the market nor a local controller has claimed, hence 0
    // and not an error.
    return controller ? controller->GetPremiumAmount() : 0;
}

std::string CurrenciesSystem::GetIslandToChange(const Island& islandId) const {
    // A change must land on one definite island, so an absent id is replaced by the market's
    // current one.
    return islandId ? *islandId : _marketSystem->Model()->currentIslandId;
}

Ref<ICurrencyController> CurrenciesSystem::FindControllerToChange(const std::string& currencyType) const {
    const Ref<ICurrencyController> controller = GetCurrencyController(currencyType);
    if (!controller) {
        // Only local controllers are searched, so a premium currency is logged here as well. Reads
        // stay silent about unknown types; changes do not.
        Debug::LogError("#CURRENCIES# " + currencyType + " doesn't exist");
    }
    return controller;
}

void CurrenciesDomainInstaller::InstallBindings(Container& container) {
    container.Bind<ICurrenciesSystem>().To<CurrenciesSystem>();
}

} // namespace game
