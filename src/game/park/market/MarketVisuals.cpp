// The generators' controllers, and keeping the park's looks up to date.

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/orders/OrderBuildingView.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/props/CentralStatueLeveling.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketDecorationService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"

namespace game {

// Returns only what the view reported for its own refresh. Changes in the zones, the statue or the
// other buildings do not reach the result.
bool MarketSystem::RefreshMarketVisuals() {
    const bool haveLooksChanged = _view->RefreshVisuals();
    // Must come before the zones are refreshed: a zone without a controller is skipped there and
    // would miss this refresh.
    RefreshGeneratorControllers();
    RefreshZoneVisuals(CurrentIslandModel()->zones.Keys());

    if (HasGeneralManager()) {
        _view->ShowManagerInOffice();
    } else {
        _view->HideManagerInOffice();
    }
    _view->RefreshEntrance();
    _view->RefreshOfficeBuilding();
    RefreshArcadeCenter();
    RefreshOrderBuilding();
    // Without a statue or a running event the mesh is left as it is, and the event controller is
    // not touched.
    if (const Ref<CentralStatueLeveling> statue = _view->CentralStatue();
        statue && _rotatingEventsService->hasEvent()) {
        statue->UpdateMesh(_rotatingEventsService->eventController()->Progress->CurrentProgressPercentage());
    }
    return haveLooksChanged;
}

// Controllers.

void MarketSystem::RefreshGeneratorControllers() {
    for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
        // The map key becomes the model's id, because new controllers are filed under that id and
        // have to be found again by zone.
        generator->id = zone;
        const Ref<GeneratorViewBase> view = _view->GetGeneratorViewFor(zone);
        if (!view) {
            continue;
        }
        // A generator that already has a controller only gets the view handed to it again, so
        // repeated refreshes do not make a second controller or checkout for the same zone.
        if (const Ref<GeneratorControllerBase> controller = FindController(zone)) {
            controller->SetView(view, false);
        } else {
            CreateGeneratorController(generator, view);
        }
    }
    // Runs after the loop, when the entrances that have views have had their chance to become
    // checkouts.
    _checkoutSystem->CheckSpecialCheckouts();
}

// The controller is filed on the island before Init, so a lookup made while it initialises already
// finds it. If the pool provides none, nothing is recorded and the next refresh tries again.
void MarketSystem::CreateGeneratorController(const Ref<GeneratorModelBase>& generator,
                                             const Ref<GeneratorViewBase>& view) {
    const Ref<GeneratorControllerBase> controller =
        _gameplayPool->Provide<GeneratorControllerBase>(generator->Controller());
    if (!controller) {
        return;
    }
    CurrentIslandModel()->generatorControllers.Add(generator->id, controller);
    controller->Init(generator, view);
    if (generator->IsEntrance()) {
        _checkoutSystem->AddCheckout(controller);
    }
}

// Drops the controllers but keeps the models in zones, from which RefreshGeneratorControllers can
// build new ones. The map is cleared after the loop, since removing entries during it would upset
// the iteration.
void MarketSystem::DeleteAllGenerators() {
    IslandModel& island = *CurrentIslandModel();
    for (const auto& [zone, controller] : island.generatorControllers) {
        controller->Reset();
        _gameplayPool->unloadObject(controller->GetNode());
    }
    _checkoutSystem->DeleteAllCheckouts();
    island.generatorControllers.Clear();
}

// Gives null for an unknown zone, one locked by evolution, or one that the event leaves out. The
// null test has to stay first, as the other two read the model.
Ref<GeneratorControllerBase> MarketSystem::FindOpenController(const std::string& zone) const {
    const Ref<GeneratorModelBase> generator = FindModel(zone);
    return generator && !generator->IsLockedByEvolution() && IsShopAvailable(generator) ? FindController(zone)
                                                                                        : nullptr;
}

// With no event, zones are not restricted. During one, the match is on the template id, not on the
// zone's own id.
bool MarketSystem::IsShopAvailable(const Ref<GeneratorModelBase>& zoneModel) const {
    const Ref<RotatingEventModel> event = GetEventOfCurrentIsland();
    return !event || event->staticModel->availableZones.Contains(zoneModel->TemplateId());
}

// Generators.

void MarketSystem::RefreshZoneVisuals(const std::string& zoneId) {
    // The result is dropped, so refreshing this way does not update the pathfinding.
    if (const Ref<GeneratorControllerBase> controller = FindOpenController(zoneId)) {
        RefreshGeneratorVisuals(controller);
    }
}

void MarketSystem::RefreshZoneVisuals(const List<std::string>& zoneIds) {
    for (const std::string& zoneId : zoneIds) {
        RefreshZoneVisuals(zoneId);
    }
}

bool MarketSystem::RefreshGeneratorVisuals(const Ref<GeneratorControllerBase>& generator) {
    return generator && generator->RefreshVisuals(true);
}

// Uses FindController, so unlike RefreshZoneVisuals it also reaches zones that are locked or
// outside the event. Paths are refreshed only when the controller's refresh returned true.
void MarketSystem::RefresGeneratorVisual(const std::string& zone) {
    if (RefreshGeneratorVisuals(FindController(zone))) {
        RefreshPathfinding();
    }
}

void MarketSystem::RefreshManagerViews() {
    for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
        if (const Ref<GeneratorControllerBase> controller = FindOpenController(zone)) {
            controller->View()->RefreshManager();
        }
    }
}

// The other buildings.

void MarketSystem::RefreshArcadeCenter() {
    _view->RefreshArcadeCenter(_mainMenuUIService->ShouldShowArcadeCenter());
}

void MarketSystem::RefreshOrderBuilding() {
    if (const Ref<OrderBuildingView> building = _view->OrderBuildingView()) {
        building->Refresh();
    }
}

void MarketSystem::ShowManagerNotification() {
    // Does nothing while there is no view.
    if (_view) {
        _view->ShowManagerNotification();
    }
}

void MarketSystem::HideManagerNotification() {
    if (_view) {
        _view->HideManagerNotification();
    }
}

// Runs as a routine, so decorations may still be loading when this returns; onCompleted goes along
// to the service. The level must have an evolution model, because its id is read at once.
void MarketSystem::TryLoadDecorations(int evolution, const Action<>& onCompleted) {
    StartRoutine(_decorationService->TryLoadDecorations(GetEvolutionModelByLevel(evolution)->id, onCompleted));
}

} // namespace game
