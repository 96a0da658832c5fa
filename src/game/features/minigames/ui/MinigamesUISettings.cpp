/*
 * Describes the settings' fields and finds a minigame's entry by comparing ids exactly, letter
 * case included.
 */
#include "game/features/minigames/ui/MinigamesUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(MinigameUISettings) {
    FIELDS(minigameId, cutIcon);
}

DESCRIBE(MinigamesUISettings) {
    FIELDS(minigamesSettings);
}

Ref<MinigameUISettings> MinigamesUISettings::GetSettings(const std::string& minigameId) const {
    // Entries are dereferenced, so none may be null.
    return minigamesSettings.FindOrDefault([&](const auto& entry) { return entry->minigameId == minigameId; });
}

} // namespace game
