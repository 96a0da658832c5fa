/*
 * Stands between the map menu, the globe and the market. Lookups and selections are passed on
 * almost directly; the two inaugurations are chains of callbacks. Both go through
 * BeginInauguration(), which clears the panels, aims the globe and locks the input, then let the
 * helicopter fly, and change the market when it has landed. _isAnimatingInauguration spans the
 * whole chain and keeps the map from being closed or turned meanwhile.
 */
#include "game/features/world_map/ui/WorldMapMenuUIService.h"

#include "engine/tween/Tween.h"
#include "game/features/evolution/ParkExpansionUseCases.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeDefaultEvolutionService.h"
#include "game/features/world_map/ui/WorldMapMenu.h"
#include "game/features/world_map/ui/WorldMapMenuUIModel.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionWidgetUIModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IWorldMapMenuUIService, WorldMapMenuUIService);

DESCRIBE(WorldMapMenuUIService) {
    INJECT(_worldGlobeSystem, _defaultEvolutionService, _container, _staticModelProvider, _marketSystem, _inputModule,
           _uiSystem, _expansion);
}

bool WorldMapMenuUIService::IsAnimatingInauguration() const {
    return _isAnimatingInauguration;
}

Ref<IWorldMapMenuUIModel> WorldMapMenuUIService::GetMenuUIModel(const std::string& focusEvolutionId) const {
    return _container->Create<WorldMapMenuUIModel>();
}

Ref<IWorldMapEvolutionWidgetUIModel>
WorldMapMenuUIService::GetWorldMapEvolutionModel(const std::string& focusEvolutionId) const {
    return _container->Create<WorldMapEvolutionWidgetUIModel>(focusEvolutionId);
}

std::string WorldMapMenuUIService::GetIslandFromEvolution(const std::string& evolutionId) const {
    const Ref<IslandStaticModel> island = _staticModelProvider->GetIslandStaticModelFromEvolutionId(evolutionId);
    // The id must belong to an island, as the result is used without a check.
    return island->id;
}

std::string WorldMapMenuUIService::GetLastEvolutionForIsland(const std::string& islandId) const {
    return _defaultEvolutionService->GetDefaultEvolutionId(islandId);
}

void WorldMapMenuUIService::SpawnWorldGlobe(const Action<bool>& onSpawn) {
    _worldGlobeSystem->SpawnWorldGlobe(onSpawn);
}

void WorldMapMenuUIService::DespawnWorldGlobe(const Action<>& onDespawn) {
    _worldGlobeSystem->DespawnWorldGlobe(onDespawn);
}

void WorldMapMenuUIService::SelectIsland(const std::string& islandId, bool instantly) {
    // The instant form sets the island and then its current evolution in two calls; the animated
    // one leaves the whole move to the globe.
    if (instantly) {
        _worldGlobeSystem->SetIslandVisuals(islandId);
        _worldGlobeSystem->SelectCurrentEvolution(true);
    } else {
        _worldGlobeSystem->ShowIslandVisuals(islandId);
    }
}

void WorldMapMenuUIService::SelectEvolution(const std::string& evolutionId) {
    if (_isAnimatingInauguration) {
        return;
    }
    const Ref<IslandStaticModel> island = _staticModelProvider->GetIslandStaticModelFromEvolutionId(evolutionId);
    // The globe counts evolutions by their place in the island's list, so the id is translated
    // first: the third id in the list becomes 2.
    _worldGlobeSystem->SelectEvolution(island->evolutions.IndexOf(evolutionId), false);
}

void WorldMapMenuUIService::EnterIsland(const std::string& islandId) {
    _marketSystem->ChangeIsland(islandId);
}

/// This starts at once: what is being built goes with the old park.
void WorldMapMenuUIService::InaugurateEvolution() {
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    const int next = island.evolution + 1;
    // The number is captured by value, because this runs after the flight, when the method has
    // long returned. From evolution 2 the flight goes to 3, and 3 is what gets bought on arrival.
    const auto evolve = [this, next] {
        _inputModule->Unlock();
        _marketSystem->BuyEvolution(next, true);
        // Cleared after the purchase, so the map still counts as busy while the market does its
        // work.
        _isAnimatingInauguration = false;
    };
    BeginInauguration(next);
    _worldGlobeSystem->MoveHelicopterBetweenEvolutions(island.evolution, next, {this, evolve});
}

void WorldMapMenuUIService::InaugurateIsland() {
    // The flight is handed over as a callback and starts when the expansion calls it.
    _expansion->Expand({this, &WorldMapMenuUIService::FlyToNextIsland});
}

void WorldMapMenuUIService::FlyToNextIsland() {
    const int evolution = _marketSystem->CurrentIslandModel()->evolution;
    const int parkIndex = _marketSystem->CurrentParkIndex() + 1;
    // Aims at the evolution the player is leaving, since the helicopter takes off from there. The
    // new park, one index further, comes into view in PresentIsland().
    BeginInauguration(evolution);
    _worldGlobeSystem->MoveHelicopterFromEvolutionToBehind(evolution,
                                                           {this, [this, parkIndex] { PresentIsland(parkIndex); }});
}

void WorldMapMenuUIService::BeginInauguration(int evolutionInView) {
    _isAnimatingInauguration = true;
    _uiSystem->GetMenu<WorldMapMenu>().FocusOnWorld();
    _worldGlobeSystem->SetIslandVisuals(_marketSystem->CurrentIslandModel()->id); // It may still be on its way.
    // Calls the globe directly, because the service's own SelectEvolution() returns early now that
    // the flag is set.
    _worldGlobeSystem->SelectEvolution(evolutionInView, false);
    _inputModule->Lock();
}

/// The globe changes behind the new island's window. The input stays locked until the journey closes the map.
void WorldMapMenuUIService::PresentIsland(int parkIndex) {
    const std::string islandId = _marketSystem->GetIslandParkId(parkIndex);
    const int start = _marketSystem->GetStartEvolutionForIsland(islandId);
    // Island id and evolution are copied into the callbacks, which run after this method has
    // returned.
    const auto changeGlobe = [=, this] {
        // The market opens the park at the very end, in openIsland, so until then the globe has to
        // be told to treat the starting evolution as the current one.
        _worldGlobeSystem->SetForceEvolutionState(islandId, start, eWorldGlobeEvolutionState::CURRENT);
        _worldGlobeSystem->SetIslandVisuals(islandId);
        _worldGlobeSystem->SelectEvolution(start, false);
    };
    const auto openIsland = [=, this] {
        _marketSystem->PayIslandUnlockCostByIslandParkIndex(parkIndex, true);
        _isAnimatingInauguration = false;
    };
    // Landing triggers openIsland, which makes the market change the last step of the journey.
    const auto flyIn = [=, this] { _worldGlobeSystem->MoveHelicopterFromBehindToEvolution(start, {this, openIsland}); };

    WorldMapMenu& menu = _uiSystem->GetMenu<WorldMapMenu>();
    menu.SetNewIslandWindowVisuals(islandId);
    // With the menu's default durations the window is fully visible at 0.2 seconds, when the globe
    // changes behind it. It stays until 1.2, has faded at 1.4, and then the helicopter flies in.
    // Moving changeGlobe out of that span would show the switch.
    NewSequence()
        .SetLink(menu)
        .Append(menu.ShowNewIslandWindow())
        .AppendCallback({this, changeGlobe})
        .AppendInterval(menu.NewIslandWindowStayDuration())
        .Append(menu.HideNewIslandWindow())
        .AppendCallback({this, flyIn});
}

} // namespace game
