/*
 * Supplies the entrance's menu with its models and carries out its purchases. The service creates
 * a menu model on request, which keeps one info model for its whole life and makes a figures model
 * whenever asked. The info model holds the selected multiplier and reads everything else live from
 * the market and the lanes. Buying for all the lanes takes the multiplier as an argument, so the
 * service itself keeps no selection.
 */
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "game/park/ui/entry/IEntryMenuUIService.h"
#include "game/park/ui/generators/LevelPurchase.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class EntryInfoSubMenuUIModel : public IEntryInfoSubMenuUIModel {
public:
    static constexpr int LEVEL_TO_UNLOCK_MULTIPLIERS = 1;
    static constexpr const char* EVOLUTION_STAT_NAME = "REACH_EVOLUTION_MAIN";

    static void Describe(Type<EntryInfoSubMenuUIModel>& type) {
        INJECT(_marketSystem, _generatorsUIService, _checkoutSystem);
    }

    float Rating() const override {
        return ShopRatingSystem::CalculateEntranceRating(*_marketSystem->CurrentIslandModel(), /*firstLane=*/0);
    }
    double TotalUpgradeCost() const override;
    int SelectedMultiplier() const override { return _selectedMultiplier; }
    void SetSelectedMultiplier(int multiplier) override { _selectedMultiplier = multiplier; }
    List<Ref<IEntryHireSlotUIModel>> UpgradeModels() const override { return _generatorsUIService->GetEntryUpgrades(); }

    // The statistic has to reach 1: at 0 the multipliers stay locked.
    bool AreMultipliersUnlocked() const override {
        return _marketSystem->GetStatistic(EVOLUTION_STAT_NAME) >= LEVEL_TO_UNLOCK_MULTIPLIERS;
    }

    IGeneratorsUIService::Stats StatsWidgetModel() const override {
        return _generatorsUIService->GetStats(_checkoutSystem->GetFirstBuiltCashier()->id);
    }

    // Also true when no lane is built, since there is then nothing to level.
    bool AllBuiltCheckoutsAreMaxLevel() const override {
        return !_checkoutSystem->GetBuiltCheckouts().Any([](const auto& lane) { return lane->Model()->CanLevelUp(); });
    }

    // Goes through all the controllers, because the built lanes alone would leave out the very
    // ones it looks for.
    bool AwaitsGoldenLanes() const override {
        return _checkoutSystem->CheckoutControllers().Any(
            [](const auto& lane) { return lane->Model()->IsPremium() && !lane->Model()->IsBuilt(); });
    }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<IGeneratorsUIService> _generatorsUIService;
    Inject<CheckoutSystem> _checkoutSystem;
    // Lives as long as the model does, and nothing here stores it elsewhere.
    int _selectedMultiplier = 1;
};

// Adds up what each built lane asks for its own levels at the selected multiplier. Two lanes that
// ask 100 and 250 give 350, and no built lanes give 0. It is the price of the full set, while the
// purchase goes lane by lane and may get through just a part of it.
double EntryInfoSubMenuUIModel::TotalUpgradeCost() const {
    double total = 0;
    for (const Ref<CheckoutController>& lane : _checkoutSystem->GetBuiltCheckouts()) {
        total += lane->GetLevelsAndCostForLevelingUp(_selectedMultiplier).cost;
    }
    return total;
}

class EntryFiguresSubMenuModel : public FiguresSubMenuModel {
public:
    EntryFiguresSubMenuModel() : FiguresSubMenuModel(eResearchCategory::SECURITY) {}
};

class EntryMenuUIModel : public IEntryMenuUIModel {
public:
    static void Describe(Type<EntryMenuUIModel>& type) { INJECT(_diContainer); }

    Ref<IEntryInfoSubMenuUIModel> InfoSubMenuModel() const override { return _infoSubMenuModel; }
    // A new one on each call, unlike the info model, so callers should not expect a state set on
    // one to show up in the next.
    Ref<IEntryFiguresSubMenuModel> FiguresSubMenuModel() const override {
        return _diContainer->Create<EntryFiguresSubMenuModel>();
    }

protected:
    // Waits for the injection, as the container is not there yet in the constructor.
    void OnInject() override { _infoSubMenuModel = _diContainer->Create<EntryInfoSubMenuUIModel>(); }

private:
    Inject<Container> _diContainer;
    Ref<IEntryInfoSubMenuUIModel> _infoSubMenuModel;
};

class EntryMenuUIService : public IEntryMenuUIService {
public:
    static void Describe(Type<EntryMenuUIService>& type) { INJECT(_diContainer, _marketSystem, _checkoutSystem); }

    Ref<IEntryMenuUIModel> GetMenuUIModel() override { return _diContainer->Create<EntryMenuUIModel>(); }
    // The model is made just to answer this question and is dropped afterwards.
    bool ShouldShowFigures() override { return _diContainer->Create<EntryFiguresSubMenuModel>()->IsWorthShowing(); }
    // The upgrade's name is ignored: the id alone decides what gets its level.
    void UpgradeGenerator(const std::string& generatorId, const std::string&) override {
        BuyOneLevel(*_marketSystem, generatorId);
    }
    void CheckRefreshPathfinding(const std::string&, const std::string&) override {
        _marketSystem->CheckRefreshPathfinding();
    }

    // Uses the same calculation as the total on the button, so the two agree while the multiplier
    // and the lanes stay the same.
    void UpgradeAllCheckouts(int selectedMultiplier) override {
        for (const Ref<CheckoutController>& lane : _checkoutSystem->GetBuiltCheckouts()) {
            const auto [levels, cost] = lane->GetLevelsAndCostForLevelingUp(selectedMultiplier);
            // A lane with no levels left to buy is skipped. The result of the purchase is not
            // looked at, so a refusal does not keep the later lanes from their turn.
            if (levels > 0) {
                _marketSystem->TryToLevelUpGenerator(lane->GetId(), /*shouldUpdateVisuals=*/true, /*setPrice=*/true,
                                                     cost, levels);
            }
        }
    }

private:
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<CheckoutSystem> _checkoutSystem;
};

REGISTER(EntryInfoSubMenuUIModel);
REGISTER(EntryMenuUIModel);
REGISTER(EntryMenuUIService);
BIND_UI_SERVICE(IEntryMenuUIService, EntryMenuUIService);

} // namespace game
