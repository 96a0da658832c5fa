/*
 * Declares the fields of the rewards' looks and finds one by its exact key; an unknown key gives
 * an empty reference.
 */
#include "game/ui/core/looks/RewardsMenuUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game::ui {

DESCRIBE(RewardUISettings) {
    FIELDS(key, backgroundGradient);
}

DESCRIBE(RewardsMenuUISettings) {
    FIELDS(rewardsSettings);
}

Ref<RewardUISettings> RewardsMenuUISettings::GetSettings(const std::string& key) const {
    return rewardsSettings.FindOrDefault([&](const auto& entry) { return entry->key == key; });
}

} // namespace game::ui
