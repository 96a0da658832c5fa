/*
 * Answers an island tile's questions from the game's services, keeping only the island's id.
 * Nothing is cached here, so a refresh asks the services again. A second model builds one such
 * tile model for each non-event island, and does so through the container because the tile models
 * have injected members.
 */
#include "game/features/world_map/ui/islands/WorldMapIslandWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/progress/Progress.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/world_map/ui/WorldMapUIService.h"
#include "game/features/world_map/ui/WorldMapUISettings.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(WorldMapIslandWidgetUIModel) {
    INJECT(_marketSystem, _settings, _evolutionUIService, _worldMapUIService);
}

std::string WorldMapIslandWidgetUIModel::IslandId() const {
    return _islandId;
}

WorldMapIslandWidgetUIModel::eState WorldMapIslandWidgetUIModel::State() const {
    // Reached is tested first, so an island that is both reached and unlocked reads as UNLOCKED;
    // INAUGURABLE is left for one that is unlocked but not reached.
    if (_marketSystem->HasReachedIsland(_islandId)) {
        return eState::UNLOCKED;
    }
    return _marketSystem->IsIslandUnlocked(_islandId) ? eState::INAUGURABLE : eState::LOCKED;
}

Ref<Sprite> WorldMapIslandWidgetUIModel::IslandIcon() const {
    return _settings->GetIslandSettings(_islandId)->diorama;
}

std::string WorldMapIslandWidgetUIModel::Name() const {
    return _evolutionUIService->GetIslandName(_islandId);
}

Color WorldMapIslandWidgetUIModel::NameTabColor() const {
    return _settings->GetIslandSettings(_islandId)->nameTabColor;
}

bool WorldMapIslandWidgetUIModel::IsCurrentIsland() const {
    return _marketSystem->CurrentIslandModel()->id == _islandId;
}

bool WorldMapIslandWidgetUIModel::ShouldShowProgress() const {
    // False for a single id, that of the last unlocked non-event island. A locked island gets true
    // as well, but the locked face doesn't ask.
    return _marketSystem->GetLastNonEventIslandUnlockedId() != _islandId;
}

float WorldMapIslandWidgetUIModel::Progress() const {
    return _worldMapUIService->GetLastEvolutionProgress(_islandId);
}

bool WorldMapIslandWidgetUIModel::IsProgressCompleted() const {
    // A value slightly above 1 still counts as complete; 0.99 doesn't.
    return Progress() >= 1;
}

bool WorldMapIslandWidgetUIModel::HasClaimIslandCompletedReward() const {
    return _marketSystem->GetIslandModel(_islandId)->claimedFinishReward;
}

DESCRIBE(WorldMapIslandsWidgetUIModel) {
    INJECT(_container, _staticModelProvider);
}

List<Ref<IWorldMapIslandWidgetUIModel>> WorldMapIslandsWidgetUIModel::IslandModels() const {
    List<Ref<IWorldMapIslandWidgetUIModel>> tiles;
    // Tiles are listed in the order of the table's keys, with no sorting here.
    for (const std::string& islandId : _staticModelProvider->GetNoEventIslands().Keys()) {
        tiles.Add(_container->Create<WorldMapIslandWidgetUIModel>(islandId));
    }
    return tiles;
}

} // namespace game
