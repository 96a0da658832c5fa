/*
 * Works out a multiplier for costs and keeps the player's state behind it: a goal multiplier and
 * two payer discounts. The listener feeds that state: a purchase sets the current discount, while
 * buying an island or an evolution stores the goal multiplier and lets the discount fade. The
 * state is exported to a record and restored from it. The tuning values come from the data
 * provider, which is bound along with the service by the installers.
 */
#include "game/park/currencies/costs/CostRebalanceService.h"

#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/park/currencies/costs/TargetMultiplierProvider.h"

namespace game {

namespace {

constexpr Color Red{1, 0, 0, 1};
constexpr Color Green{0, 1, 0, 1};
constexpr Color Cyan{0, 1, 1, 1};
constexpr Color Grey{0.5f, 0.5f, 0.5f, 1};

// Makes a factor that is zero or negative neutral, so it can neither wipe out nor reverse a
// product. Factors of 0 and 1.5 give 1 * 1.5 = 1.5.
double PositiveOrOne(double factor) {
    return factor > 0 ? factor : 1;
}

std::string PrintNumber(double value, Color color) {
    return ConsoleUtils::AddColor(ToDotSeparated(value, "N2"), color);
}

// Red marks a multiplier that raises costs. Exactly 1 counts as green.
std::string PrintMultiplier(double multiplier) {
    return PrintNumber(multiplier, multiplier > 1 ? Red : Green);
}

/// Passes the player's purchases on to the service.
class CostRebalanceListener : public ICostRebalanceListener {
public:
    static void Describe(Type<CostRebalanceListener>& type) { INJECT(_service); }

    // An island and an evolution count as the same kind of step, so either one fades the discount
    // once.
    void OnBuyIsland() override { _service->SaveRebalanceData(); }
    void OnBuyEvolution() override { _service->SaveRebalanceData(); }
    void OnPurchase() override { _service->SavePayerDiscount(); }

private:
    Inject<ICostRebalanceService> _service;
};

/// Binds the service and its listener.
struct CostRebalancerDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<ICostRebalanceService>().To<CostRebalanceService>();
        container.Bind<ICostRebalanceListener>().To<CostRebalanceListener>();
    }
};

/// Binds what the service reads.
struct CostRebalancerServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<ICostRebalanceDataProvider>().To<TargetMultiplierProvider>();
    }
};

} // namespace

REGISTER(CostRebalanceListener);

// These fields mirror the service's state. A new one also has to be copied in
// GeneratePersistentData and LoadPersistentData to survive a reload.
DESCRIBE(CostRebalancePersistentData) {
    FIELDS(permGoalMultLastEvolution, lastPayerDiscount, payerDiscount);
}

DESCRIBE(CostRebalanceService) {
    INJECT(_dataProvider);
}

double CostRebalanceService::GetCostMultiplier() const {
    return PositiveOrOne(_dataProvider->GetCostMultiplierFromEvolutionStaticModel()) *
           PositiveOrOne(_dataProvider->GetCostMultiplierFromDynamicRebalanceInLastEvolution());
}

std::string CostRebalanceService::PrintCostRebalance() {
    // 0 means that no multiplier has been saved, and it would make the player's product 0. The
    // member itself is replaced, so a record generated after printing holds 1.
    if (_permGoalMultLastEvolution == 0) {
        _permGoalMultLastEvolution = 1;
    }
    const double player = _permGoalMultLastEvolution * _dataProvider->GetMarketMultiplier();
    const double target = _dataProvider->GetTargetMultiplier();
    const double cost = GetCostMultiplier();
    const bool isAvailable = _dataProvider->ShouldApplyCostRebalance();

    // Both formulas are only text with numbers filled in. The multiplier printed as the result
    // comes from GetCostMultiplier, which does not use them.
    const std::string plain = fmt::format("Cost Multiplier -> PlayerMult ({}) / TargetMult ({})",
                                          PrintNumber(player, Cyan), PrintNumber(target, Cyan));
    const std::string discounted = fmt::format(
        "Cost Multiplier With Discount -> 1 + (Cost Multiplier({}) -1) *(1 - Payer Discount({})",
        PrintMultiplier(player / target), PrintNumber(_lastPayerDiscount, _lastPayerDiscount > 0 ? Green : Grey));
    // The formula shown beside the result is the plain one up to a multiplier of 1 and the
    // discounted one above it. Both are then listed in full.
    return fmt::format("#automatic_balancing# Available {} CostRebalanceMultiplier {} -> {}) \n    - {} \n    - {} \n"
                       "    - Perm Goal Mult Last Evolution {}",
                       isAvailable ? ConsoleUtils::AddColor("True", Green) : ConsoleUtils::AddColor("False", Red),
                       PrintMultiplier(cost), cost <= 1 ? plain : discounted, plain, discounted,
                       PrintMultiplier(_permGoalMultLastEvolution));
}

void CostRebalanceService::SaveRebalanceData() {
    _permGoalMultLastEvolution = _dataProvider->GetGoalPermanentMultiplier();
    // Has to come before the reduction, so that the last discount keeps the full value. With a
    // discount of 0.4, a reduction of 0.5 and an epsilon of 0.15, the first save leaves 0.4 as
    // last and 0.2 as current. The second leaves 0.2 as last, and the current 0.1 drops to 0.
    _lastPayerDiscount = _payerDiscount;
    _payerDiscount *= _dataProvider->PayerDiscountReduction();
    // Multiplying by a fraction only brings the discount closer to 0, so the epsilon decides when
    // it ends.
    if (_payerDiscount <= _dataProvider->PayerDiscountEpsilon()) {
        _payerDiscount = 0;
    }
}

void CostRebalanceService::SavePayerDiscount() {
    // Replaces the current discount instead of adding to it, so repeated purchases do not pile up.
    // The last discount stays as it is until the next SaveRebalanceData.
    _payerDiscount = _dataProvider->PayerDiscount();
}

Ref<CostRebalancePersistentData> CostRebalanceService::GeneratePersistentData() const {
    const auto record = New<CostRebalancePersistentData>();
    record->permGoalMultLastEvolution = _permGoalMultLastEvolution;
    record->lastPayerDiscount = _lastPayerDiscount;
    record->payerDiscount = _payerDiscount;
    return record;
}

void CostRebalanceService::LoadPersistentData(const Ref<CostRebalancePersistentData>& record) {
    // Without a record the present values stay, so a player with nothing saved keeps the initial
    // state.
    if (!record) {
        return;
    }
    _permGoalMultLastEvolution = record->permGoalMultLastEvolution;
    _lastPayerDiscount = record->lastPayerDiscount;
    _payerDiscount = record->payerDiscount;
}

void CostRebalancerModuleInstaller::InstallBindings(Container& container) {
    container.Install<CostRebalancerDomainInstaller>();
    container.Install<CostRebalancerServicesInstaller>();
}

} // namespace game
