/*
 * Turns the money earned on the current island into prestige points, and the points held into a
 * multiplier. Money arrives through OnMoneyAdded and piles up in the island's model, where a
 * divisor and an exponent make whole base points of it and the bonuses raise these.
 * AddPrestigePoints books points and sets the money back to zero, so the gain has to be read
 * before that call. The service keeps no numbers itself; tuning, bonuses and prices come through
 * injected interfaces, bound by the installers at the end.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeBonusPurchaseService.h"
#include "game/features/prestige/PrestigeConstantsProvider.h"
#include "game/features/prestige/PrestigeEventsEmitter.h"
#include "game/features/prestige/PrestigeIslandConditionalService.h"
#include "game/features/prestige/PrestigeMultiplierBonusService.h"
#include "game/features/prestige/PrestigeServicesInstaller.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"

namespace game {

DESCRIBE(PrestigeSaveModel) {
    FIELDS(prestigePoints, moneyAccumulated);
}

/// The arithmetic of prestige, always on the current island's model.
class PrestigeService : public IPrestigeService, public IPrestigeEventsListener {
public:
    static void Describe(Type<PrestigeService>& type);

    void Initialize() override {}
    void Dispose() override {}
    Ref<IPrestigeModel> Model() const override { return Current(); }

    double GetCurrentPrestigePoints() const override { return Current().prestigePoints; }
    double GetPrestigeMultiplier() const override {
        return GetPrestigeMultiplier(*_marketSystem->CurrentIslandModel());
    }
    // Works for the island passed in, but the value per point is the same for all islands. With 50
    // points at 0.02 each the result is 1 + 50 * 0.02 = 2; with no points it is 1.
    double GetPrestigeMultiplier(const IslandModel& island) const override {
        return 1 + island.prestigeModel->prestigePoints * GetMultiplierPerPrestigePoint();
    }
    double GetMultiplierPerPrestigePoint() const override {
        return BonusFactor() * _constants->PrestigePointsMultiplier();
    }
    double GetMultiplierPerPrestigePointForNextBonusLevel() const override {
        return BonusFactor(/*nextLevel=*/true) * _constants->PrestigePointsMultiplier();
    }

    double GetBasePrestigePointsGenerated() const override { return BasePointsFor(Current().moneyAccumulated); }
    // The difference of two whole numbers, so a small bonus can come out as 0: 5 base points at a
    // factor of 1.1 give floor(5.5) = 5, which is no gain.
    double GetBonusPrestigePointsGenerated() const override {
        return GetPrestigePointsForCurrentMoneyAccumulated() - GetBasePrestigePointsGenerated();
    }
    // Rounds down twice, first the base points and then the product. Money worth 15.9 points
    // counts as 15, and a factor of 1.1 makes floor(16.5) = 16, not the 17 that a single rounding
    // would give.
    double GetPrestigePointsForMoneyAccumulated(double money) const override {
        return std::floor(BasePointsFor(money) * BonusFactor());
    }
    double GetPrestigePointsForCurrentMoneyAccumulated() const override {
        return GetPrestigePointsForMoneyAccumulated(Current().moneyAccumulated);
    }
    double GetBonusToObtain() const override {
        return GetPrestigePointsForCurrentMoneyAccumulated() * GetMultiplierPerPrestigePoint();
    }
    float GetCurrentPrestigePointProgress() const override;

    int MinPointsToPrestige() const override { return LeastPointsToPrestige; }
    // The least amount is compared with the points after the bonus, so 8 base points at a factor
    // of 1.25 are just enough.
    bool CanApplyPrestige() const override {
        return _islandService->CanCurrentIslandApplyPrestige() &&
               GetPrestigePointsForCurrentMoneyAccumulated() >= LeastPointsToPrestige;
    }
    void AddPrestigePoints(double points) override;
    void OnMoneyAdded(double money) override;

    // Covers both bonuses together, whereas the two methods below read the points bonus alone.
    float GetTotalPrestigePointsGenerationBonus() const override { return static_cast<float>(BonusFactor()); }
    float GetBasePrestigePointsGenerationBonus() const override {
        return _bonusService->GetBonusValuePerLevel(PointsBonusId);
    }
    int GetPrestigePointsGenerationBonusLevel() const override { return _bonusService->GetCurrentLevel(PointsBonusId); }
    bool IsBonusMaxLevel() const override { return _bonusService->IsAtMaxLevel(BonusId()); }
    int GetGemsPriceForCurrentBonus() const override {
        return _purchaseService->GetGemsPriceForCurrentBonus(BonusId(), BonusLevel());
    }
    int GetGemsPriceForNextBonus() const override {
        return _purchaseService->GetGemsPriceForNextBonus(BonusId(), BonusLevel());
    }
    // At level 0 the bonus is not at its maximum, so the first level can be bought like the later
    // ones.
    bool CanPurchaseNextBonus() const override {
        return !IsBonusMaxLevel() && _purchaseService->CanPurchaseNextBonus(BonusId(), BonusLevel());
    }
    void PurchaseNextBonus(const Action<>& onSuccess, const Action<>& onFail) override;

    Ref<PrestigeSaveModel> GenerateCurrentSaveModel() const override { return GenerateSaveModel(Model()); }
    Ref<PrestigeSaveModel> GenerateSaveModel(const Ref<IPrestigeModel>& model) const override;

private:
    static constexpr int LeastPointsToPrestige = 10;
    static constexpr const char* PointsBonusId = RotatingEventPrestigeConstants::PRESTIGE_POINTS_MULTIPLIER_RESEARCH_ID;
    static constexpr const char* MultiplierBonusId =
        RotatingEventPrestigeConstants::PRESTIGE_BONUS_MULTIPLIER_RESEARCH_ID;

    // Looked up at each call, so it follows a change of island. Needs a current island that has a
    // prestige model.
    PrestigeModel& Current() const { return *_marketSystem->CurrentIslandModel()->prestigeModel; }
    // Decides which bonus the prices, the level and the purchase refer to. It is asked anew each
    // time, so a switch of the test takes effect at the next call.
    static std::string BonusId() { return TestABUtils::CarnivalRevamp() ? PointsBonusId : MultiplierBonusId; }
    int BonusLevel() const { return _bonusService->GetCurrentLevel(BonusId()); }
    double BonusFactor(bool nextLevel = false) const;
    double BasePointsFor(double money) const;
    double MoneyForBasePoints(double points) const;

    Inject<MarketSystem> _marketSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<IPrestigeConstantsProvider> _constants;
    Inject<IPrestigeIslandConditionalService> _islandService;
    Inject<IPrestigeMultiplierBonusService> _bonusService;
    Inject<IPrestigeBonusPurchaseService> _purchaseService;
    Inject<IPrestigeEventsEmitter> _eventsEmitter;
};

DESCRIBE(PrestigeService) {
    INJECT(_marketSystem, _progressGoalsExtraData, _constants, _islandService, _bonusService, _purchaseService,
           _eventsEmitter);
}

/// One of the two bonuses is on sale. What was bought of the other, before the server switched, counts on.
double PrestigeService::BonusFactor(bool nextLevel) const {
    const std::string onSale = BonusId();
    const std::string other = onSale == PointsBonusId ? MultiplierBonusId : PointsBonusId;
    // Only the bonus on sale looks ahead; the other stays at what it gives today. With 1.5 now and
    // 1.75 at the next level, and 1.2 from the other, the factor goes from 1.8 to 2.1.
    return _bonusService->GetMultiplierBonus(onSale, nextLevel) *
           _bonusService->GetMultiplierBonus(other, /*nextLevel=*/false);
}

// With a divisor of 100 and an exponent of 0.5, money of 1250 gives floor(sqrt(12.5)) = 3 points.
double PrestigeService::BasePointsFor(double money) const {
    return std::floor(
        std::pow(money / _constants->MoneyPerPrestigePointDivisor(), _constants->MoneyPerPrestigePointExponent()));
}

// The inverse of BasePointsFor without its rounding: the least money that is worth this many
// points. With the same tuning, 3 points need 100 * 3 ^ 2 = 900.
double PrestigeService::MoneyForBasePoints(double points) const {
    return _constants->MoneyPerPrestigePointDivisor() *
           std::pow(points, 1 / _constants->MoneyPerPrestigePointExponent());
}

float PrestigeService::GetCurrentPrestigePointProgress() const {
    const double points = GetBasePrestigePointsGenerated();
    const double from = MoneyForBasePoints(points);
    const double to = MoneyForBasePoints(points + 1);
    // The share of the way from this base point to the next, bonuses left out. Money of 1250 lies
    // between 900 and 1600, so the progress is 350 / 700 = 0.5. The comparison avoids a division
    // by zero when both bounds come out equal.
    return to > from ? Clamp01(static_cast<float>((Current().moneyAccumulated - from) / (to - from))) : 0;
}

// Does nothing on an island without prestige: no points, no statistic, no message. The emitter
// comes last, so whoever it tells reads the new total and the emptied money.
void PrestigeService::AddPrestigePoints(double points) {
    if (!_islandService->CanCurrentIslandApplyPrestige()) {
        return;
    }
    PrestigeModel& model = Current();
    model.prestigePoints += points;
    model.moneyAccumulated = 0;
    _marketSystem->AddToStatistic(QuestConstants::PRESTIGE_POINTS, points);
    // Takes the total held after the addition, while the statistic and the emitter get only the
    // points added.
    _progressGoalsExtraData->SetEventStarLevel(ToInt(model.prestigePoints));
    _eventsEmitter->OnPrestigePointsAdded(points);
}

void PrestigeService::OnMoneyAdded(double money) {
    if (_islandService->CanCurrentIslandApplyPrestige()) {
        Current().moneyAccumulated += money;
        _eventsEmitter->OnPrestigePointsProgressRefreshed();
    }
}

void PrestigeService::PurchaseNextBonus(const Action<>& onSuccess, const Action<>& onFail) {
    // Covers the maximum level as well as the price, so onFail also answers a bonus that has no
    // level left.
    if (!CanPurchaseNextBonus()) {
        onFail();
        return;
    }
    _purchaseService->PurchaseNextBonus(BonusId(), BonusLevel(), onSuccess, onFail);
}

// A null model still gives a record, with nothing copied into it, so the caller need not check for
// null.
Ref<PrestigeSaveModel> PrestigeService::GenerateSaveModel(const Ref<IPrestigeModel>& model) const {
    const Ref<PrestigeSaveModel> record = New<PrestigeSaveModel>();
    if (model) {
        record->prestigePoints = model->PrestigePoints();
        record->moneyAccumulated = model->MoneyAccumulated();
    }
    return record;
}

/// Binds the service, which is also the listener.
struct PrestigeDomainInstaller {
    static void InstallBindings(Container& container) { container.BindWithInterfaces<PrestigeService>(); }
};

/// Binds what the menus call.
struct PrestigeUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<PrestigeUseCases>(); }
};

// PrestigeService takes interfaces that PrestigeServicesInstaller binds, so the domain and the
// services belong in the same container.
void PrestigeModuleInstaller::InstallBindings(Container& container) {
    container.Install<PrestigeDomainInstaller>();
    container.Install<PrestigeServicesInstaller>();
    container.Install<PrestigeUseCasesInstaller>();
}

} // namespace game
