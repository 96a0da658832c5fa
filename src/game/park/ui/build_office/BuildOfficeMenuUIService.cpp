/*
 * Supplies the build office with its models and carries out its requests. The menu asks the
 * service for one model, which creates the page models, and the legendary page's model in turn
 * lists the token rides and creates the slots' model. The models keep no results, so each read
 * reflects the systems at that moment, at the price of building the objects again. Requests go the
 * other way, from the service to the slot system, the popups or another menu.
 */
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/BuildLegendaryRideWidgetUIModel.h"
#include "game/features/legendary_rides/ui/LegendaryAssignWidgetUIModel.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/ui/build_office/IBuildOfficeMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Has nothing to tell.
class BuildOfficeStandardSubmenuUIModel : public IBuildOfficeStandardSubmenuUIModel {};

/// Lists the token rides that the player may know of.
class BuildOfficeLegendarySubmenuUIModel : public IBuildOfficeLegendarySubmenuUIModel {
public:
    static void Describe(Type<BuildOfficeLegendarySubmenuUIModel>& type);

    Ref<ILegendaryAssignWidgetUIModel> LegendaryAssignModel() const override;
    List<Ref<IBuildLegendaryRideWidgetUIModel>> RideModels() const override;
    bool IsInsideEventIsland() const override { return _marketSystem->IsCurrentIslandEventIsland(); }

private:
    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
};

DESCRIBE(BuildOfficeLegendarySubmenuUIModel) {
    INJECT(_container, _marketSystem, _gameStaticModel, _tokenEntitySystem);
}

Ref<ILegendaryAssignWidgetUIModel> BuildOfficeLegendarySubmenuUIModel::LegendaryAssignModel() const {
    // Creates a new model on each call, so a caller that wants to compare or keep slots should
    // hold on to the one it got.
    return _container->Create<LegendaryAssignWidgetUIModel>(LegendaryAssignWidgetUIModel::eMode::REMOVE);
}

List<Ref<IBuildLegendaryRideWidgetUIModel>> BuildOfficeLegendarySubmenuUIModel::RideModels() const {
    List<Ref<IBuildLegendaryRideWidgetUIModel>> rides;
    for (const Ref<GeneratorStaticModelToken>& record : _gameStaticModel->generatorStaticModelsToken.Values()) {
        const Ref<ITokenEntityController> entity = _tokenEntitySystem->Get(record->tokenId);
        // A ride is left out only if its record asks for that and its level is still 0. A hidden
        // ride at level 1 is listed, and so is a ride at level 0 that is not hidden.
        if (!record->hide_until_unlocked || entity->Model()->Level() > 0) {
            rides.Add(_container->Create<BuildLegendaryRideWidgetUIModel>(record, entity));
        }
    }
    // Pairs compare the level first and the tokens only between equal levels. Rides with (2, 10),
    // (3, 5) and (2, 40) come out as (3, 5), (2, 40), (2, 10).
    rides.SortByDescending([](const Ref<IBuildLegendaryRideWidgetUIModel>& ride) {
        return std::pair(ride->Level(), ride->CurrentTokensAmount());
    });
    return rides;
}

/// Makes a page's model anew whenever it is read.
class BuildOfficeMenuUIModel : public IBuildOfficeMenuUIModel {
public:
    static void Describe(Type<BuildOfficeMenuUIModel>& type);

    Ref<IBuildOfficeStandardSubmenuUIModel> StandardSubmenuModel() const override {
        // Made directly, as it has no injected fields. The legendary page's model below has some
        // and must come from the container, which fills them in.
        return New<BuildOfficeStandardSubmenuUIModel>();
    }
    Ref<IBuildOfficeLegendarySubmenuUIModel> LegendarySubmenuModel() const override {
        return _container->Create<BuildOfficeLegendarySubmenuUIModel>();
    }

private:
    Inject<Container> _container;
};

DESCRIBE(BuildOfficeMenuUIModel) {
    INJECT(_container);
}

/// Passes the build office's requests on to the slots and the other menus.
class BuildOfficeMenuUIService : public IBuildOfficeMenuUIService {
public:
    static void Describe(Type<BuildOfficeMenuUIService>& type);

    Ref<IBuildOfficeMenuUIModel> GetMenuUIModel() const override;
    void OpenEvolutionsMenu() override;
    void OpenLegendaryRideInfo(const std::string& rideId) override;
    void RemoveLegendaryRideFromSlot(const std::string& slotId) override;
    void TryAssignLegendaryRide(const std::string& rideId) override;

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
};

DESCRIBE(BuildOfficeMenuUIService) {
    INJECT(_container, _uiSystem, _rotatingEventUIService, _slotSystem);
}

// The class is visible in this source alone, so others reach it through the interface bound here.
BIND_UI_SERVICE(IBuildOfficeMenuUIService, BuildOfficeMenuUIService);

Ref<IBuildOfficeMenuUIModel> BuildOfficeMenuUIService::GetMenuUIModel() const {
    return _container->Create<BuildOfficeMenuUIModel>();
}

void BuildOfficeMenuUIService::OpenEvolutionsMenu() {
    // The evolution menu is opened from a callback given to the hide call, not by a second call
    // after it, so the UI system decides when the one follows the other.
    _uiSystem->HideTopMostMenu({this, [this] { _uiSystem->ShowIncrementalEvolutionMenu(); }});
}

void BuildOfficeMenuUIService::OpenLegendaryRideInfo(const std::string& rideId) {
    // Levels start at 1, so a level of 0 means that the ride is still locked and gets the popup
    // for that. From level 1 on its levels are shown.
    if (_rotatingEventUIService->GetSpecialRideLevel(rideId) < 1) {
        _uiSystem->Popups->ShowSpecialRideLockedPopup(rideId);
    } else {
        _uiSystem->Popups->ShowSpecialRideLevelsInfoPopup(rideId);
    }
}

void BuildOfficeMenuUIService::RemoveLegendaryRideFromSlot(const std::string& slotId) {
    _slotSystem->RemoveGeneratorFromSlot(slotId);
}

void BuildOfficeMenuUIService::TryAssignLegendaryRide(const std::string& rideId) {
    // Takes the first slot without a ride, in the order in which the slot system lists them. The
    // result is empty if all are taken.
    const Ref<ITokenGeneratorSlotController> freeSlot = _slotSystem->Controllers().FindOrDefault(
        [](const Ref<ITokenGeneratorSlotController>& slot) { return !slot->HasGeneratorAssigned(); });
    if (freeSlot) {
        _slotSystem->AssignGeneratorToSlot(freeSlot->Id(), rideId);
    } else {
        // With no slot free nothing is replaced here. The ride is passed to the swap menu, and the
        // slots stay as they are for now.
        _uiSystem->ShowLegendaryRideSwapMenu(rideId);
    }
}

} // namespace game
