/*
 * Names the fields of the background settings and searches the entries in order for an exact key,
 * so upper and lower case matter.
 */
#include "game/features/rewards/ui/RewardsMenuUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(RewardUISettings) {
    FIELDS(key, backgroundGradient);
}

DESCRIBE(RewardsMenuUISettings) {
    FIELDS(rewardsSettings);
}

Ref<RewardUISettings> RewardsMenuUISettings::GetSettings(const std::string& key) const {
    return rewardsSettings.FindOrDefault([&](const auto& entry) { return entry->key == key; });
}

} // namespace game
