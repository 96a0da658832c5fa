/*
 * Looks up the map's artwork and colours for an island by its id.
 */
#include "game/features/world_map/ui/WorldMapUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(IslandUISettings) {
    FIELDS(islandId, diorama, nameTabColor, brandIcon, islandTabColor);
}

DESCRIBE(WorldMapUISettings) {
    FIELDS(islandSettings);
}

Ref<IslandUISettings> WorldMapUISettings::GetIslandSettings(const std::string& islandId) const {
    const int index = islandSettings.FindIndex([&](const auto& entry) { return entry->islandId == islandId; });
    // An unknown id gives index -1, raised here to 0, so the list must hold at least one entry.
    return islandSettings[std::max(index, 0)];
}

} // namespace game
