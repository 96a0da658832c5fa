/*
 * Finds rides for the ride menu, creates its models and passes its purchases on to the systems
 * that carry them out. A ride lives either in the market or in a token slot, and FindRide hides
 * that difference from the callers. Pages lays both sources out in one list, from which the page
 * index and both neighbours are taken, so that they agree with each other. The service keeps no
 * state of its own and looks rides up anew at each call, while the models it creates hold on to
 * their ride's controller.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/ui/construction/IGeneratorsPurchaseConfirmationDataUIService.h"
#include "game/park/ui/generators/LevelPurchase.h"
#include "game/park/ui/ride/IRideMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

class RideUpgradesSubmenuUIModel : public IRideUpgradesSubmenuUIModel {
public:
    static void Describe(Type<RideUpgradesSubmenuUIModel>& type) { INJECT(_diContainer, _generatorsUIService); }

    explicit RideUpgradesSubmenuUIModel(const Ref<GeneratorControllerBase>& ride) : _generatorController(ride) {}

    Ref<IRideLevelInfoWidgetUIModel> RideLevelInfo() const override {
        return CreateRideLevelInfo(*_diContainer, _generatorController);
    }
    IGeneratorsUIService::Upgrades UpgradeModels() const override {
        return _generatorsUIService->GetUpgrades(_generatorController->GetId());
    }
    // Only standard rides have upgrades to buy. The kind is read from the level info's State, so
    // the choice made in CreateRideLevelInfo isn't repeated here.
    bool ShouldShowUpgrades() const override {
        return RideLevelInfo()->State() == IRideLevelInfoWidgetUIModel::eState::STANDARD_RIDE;
    }

private:
    Inject<Container> _diContainer;
    Inject<IGeneratorsUIService> _generatorsUIService;
    Ref<GeneratorControllerBase> _generatorController;
};

// Ties the figures page to the SHOP category, the same one that the menu's alert indicator uses
// for the ride.
class RideFiguresSubmenuModel : public FiguresSubMenuModel {
public:
    explicit RideFiguresSubmenuModel(const std::string& rideId)
        : FiguresSubMenuModel(eResearchCategory::SHOP, rideId) {}
};

class RideMenuUIModel : public IRideMenuUIModel {
public:
    static void Describe(Type<RideMenuUIModel>& type) {
        INJECT(_diContainer, _marketSystem, _generatorsUIService, _tokenGeneratorSlotSystem);
    }

    // The ride must not be null, since its id is read right here.
    explicit RideMenuUIModel(const Ref<GeneratorControllerBase>& ride)
        : _generatorController(ride), _rideId(ride->GetId()) {}

    std::string RideId() const override { return _rideId; }
    std::string RideName() const override { return _generatorsUIService->GetGeneratorName(_rideId); }
    Ref<IRideUpgradesSubmenuUIModel> UpgradesSubmenu() const override {
        return _diContainer->Create<RideUpgradesSubmenuUIModel>(_generatorController);
    }
    Ref<IRideFiguresSubMenuModel> FiguresSubMenuModel() const override {
        return _diContainer->Create<RideFiguresSubmenuModel>(_rideId);
    }
    Ref<IPremiumBonusesSubMenuModel> BonusesSubMenuModel() const override {
        return _diContainer->Create<PremiumBonusesSubMenuModel>(_rideId);
    }

    int TotalRidesInMenu() const override {
        const int inSlots = TestABUtils::CarnivalRevamp() ? _tokenGeneratorSlotSystem->GetAssignedSlots().Count() : 0;
        return _marketSystem->CurrentIslandModel()->ShopsBuiltCount() + inSlots;
    }

private:
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IGeneratorsUIService> _generatorsUIService;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
    Ref<GeneratorControllerBase> _generatorController;
    std::string _rideId;
};

class RideMenuUIService : public IRideMenuUIService {
public:
    static void Describe(Type<RideMenuUIService>& type);

    Ref<IRideMenuUIModel> GetMenuUIModel(const std::string& generatorId) override {
        // Ask HasRide first when the ride may be gone, because the model's constructor reads the
        // ride that is found.
        return _diContainer->Create<RideMenuUIModel>(FindRide(generatorId));
    }
    bool HasRide(const std::string& generatorId) const override { return static_cast<bool>(FindRide(generatorId)); }
    bool ShouldShowFigures(const std::string& generatorId) override {
        // A model is created just for this question, so the tab is offered by the same rule that
        // the page's own model applies.
        return _diContainer->Create<RideFiguresSubmenuModel>(generatorId)->IsWorthShowing();
    }
    bool ShouldShowPremiumBonuses(const std::string& generatorId) override {
        return _diContainer->Create<PremiumBonusesSubMenuModel>(generatorId)->IsWorthShowing();
    }

    // Counts from zero in the order of Pages, which is also the order of the dots.
    int GetGeneratorPageIndex(const std::string& generatorId) const override { return Pages().IndexOf(generatorId); }
    std::string GetNextGeneratorId(const std::string& generatorId) const override { return Neighbour(generatorId, 1); }
    std::string GetPrevGeneratorId(const std::string& generatorId) const override { return Neighbour(generatorId, -1); }

    void UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) override;
    // Both arguments are ignored, as the market's check isn't tied to one ride or one upgrade. It
    // is a separate step because ExpandQueue buys its level with the pathfinding refresh turned
    // off.
    void CheckRefreshPathfinding(const std::string&, const std::string&) override {
        _marketSystem->CheckRefreshPathfinding();
    }
    // Nothing is returned, so the caller isn't told here whether the tier was bought.
    void UpgradeGeneratorTier(const std::string& generatorId) override {
        _marketSystem->TryToLevelUpGeneratorWithGemsToNextTier(generatorId);
    }
    void EvolveRide(const std::string& rideId) override { _marketSystem->TryToPurchaseStartConstruction(rideId); }
    void CompleteRideEvolution(const std::string& rideId) override;
    void RemoveLegendaryRide(const std::string& rideId) override;

private:
    Ref<GeneratorControllerBase> FindRide(const std::string& generatorId) const;
    List<std::string> Pages() const;
    std::string Neighbour(const std::string& generatorId, int step) const;
    void ExpandQueue(const std::string& generatorId);

    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IGeneratorsPurchaseConfirmationDataUIService> _generatorsPurchaseConfirmationDataUIService;
    Inject<ITokenGeneratorSlotSystem> _slotsSystem;
};

REGISTER(RideUpgradesSubmenuUIModel);
REGISTER(RideMenuUIModel);

DESCRIBE(RideMenuUIService) {
    INJECT(_diContainer, _marketSystem, _progressGoalsExtraDataSystem, _uiSystem,
           _generatorsPurchaseConfirmationDataUIService, _slotsSystem);
}

BIND_UI_SERVICE(IRideMenuUIService, RideMenuUIService);

// The market is asked first, and the slots only when it has no such ride. HasRide turns the result
// into a yes or no.
Ref<GeneratorControllerBase> RideMenuUIService::FindRide(const std::string& generatorId) const {
    if (const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(generatorId)) {
        return ride;
    }
    return _slotsSystem->FindGeneratorControllerToken(generatorId);
}

// Lists the pages of the current island: its built shops in their stored order, then the rides in
// slots. With shops A and C built, B not yet built and X in a slot, the list is A, C, X. The order
// decides what the arrows lead to, so a change here moves the dots and the neighbours together.
List<std::string> RideMenuUIService::Pages() const {
    List<std::string> rideIds;
    for (const Ref<GeneratorModelBase>& ride : _marketSystem->CurrentIslandModel()->shops) {
        // A shop that isn't built has no page, so the arrows pass over it.
        if (ride->IsBuilt()) {
            rideIds.Add(ride->id);
        }
    }
    for (const Ref<ITokenGeneratorSlotController>& slot : _slotsSystem->GetAssignedSlots()) {
        rideIds.Add(slot->GeneratorId());
    }
    return rideIds;
}

// The ride one step away, or an empty id past either end. In the list A, C, X, a step of 1 from C
// gives X and a step of -1 gives A, while -1 from A leads to index -1, which the list doesn't
// have.
std::string RideMenuUIService::Neighbour(const std::string& generatorId, int step) const {
    const List<std::string> pages = Pages();
    const int page = pages.IndexOf(generatorId) + step;
    return pages.HasIndex(page) ? pages[page] : std::string();
}

// Maps the upgrade's name to the market call that buys it. The market has other terms for two of
// them: the queue is levelled as research, and capacity is bought as an employee.
void RideMenuUIService::UpgradeGenerator(const std::string& generatorId, const std::string& upgrade) {
    switch (GeneratorUpgradeUtils::ToGeneratorUpgrade(upgrade)) {
    case eGeneratorUpgrade::RIDE_LEVEL:
        BuyOneLevel(*_marketSystem, generatorId);
        break;
    case eGeneratorUpgrade::RIDE_SPEED:
        _marketSystem->LevelUpSpeed(generatorId);
        break;
    case eGeneratorUpgrade::RIDE_QUEUE:
        // Goes through a helper because a longer queue must also be reported to the progress
        // goals.
        ExpandQueue(generatorId);
        break;
    case eGeneratorUpgrade::RIDE_CAPACITY:
        _marketSystem->BuyEmployeeToGenerator(generatorId);
        break;
    // An upgrade with no case above is ignored without a message, so a new one needs its own case.
    default:
        break;
    }
}

void RideMenuUIService::ExpandQueue(const std::string& generatorId) {
    // The goals are told only if the level was really gained, so a failed purchase adds nothing.
    // Pathfinding is left to CheckRefreshPathfinding.
    if (_marketSystem->LevelUpResearch(generatorId, /*refreshPathfinding=*/false)) {
        _progressGoalsExtraDataSystem->AddVideoRewardId(eVideoType::LEVEL_UP_QUEUE, 1);
    }
}

void RideMenuUIService::CompleteRideEvolution(const std::string& rideId) {
    // This only puts the question; the construction isn't finished by this call itself.
    _generatorsPurchaseConfirmationDataUIService->AskToFinishConstruction(rideId);
}

// Finds the slot that holds the ride, closes the menu, and empties the slot only from the callback
// of that closing. If no slot holds the ride, nothing happens and the menu stays open. The
// callback keeps its own copy of the slot's id, since the local reference is gone by the time it
// runs.
void RideMenuUIService::RemoveLegendaryRide(const std::string& rideId) {
    const Ref<ITokenGeneratorSlotController> slot =
        _slotsSystem->GetAssignedSlots().FindOrDefault([&](const auto& each) { return each->GeneratorId() == rideId; });
    if (slot) {
        // The menu reads the ride until it has closed.
        const auto remove = [this, slotId = slot->Id()] { _slotsSystem->RemoveGeneratorFromSlot(slotId); };
        // This closes whichever menu is on top, so the ride's sheet is expected to be there when
        // the removal is requested.
        _uiSystem->HideTopMostMenu({this, remove});
    }
}

} // namespace game
