/*
 * Registers the fields of the icon settings with the engine and finds a bonus's entry by comparing
 * ids, so a later entry with a repeated id is not reached.
 */
#include "game/park/bonuses/BonusesUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(BonusUISettings) {
    FIELDS(id, icon);
}

DESCRIBE(BonusesUISettings) {
    FIELDS(resourceSettings);
}

Ref<BonusUISettings> BonusesUISettings::GetSettings(const std::string& bonusId) const {
    return resourceSettings.FindOrDefault([&](const auto& entry) { return entry->id == bonusId; });
}

} // namespace game
