#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The background of one kind of reward.
class RewardUISettings : public virtual Object {
public:
    static void Describe(Type<RewardUISettings>& type);

    std::string key;
    Ref<Sprite> backgroundGradient;
};

/// The backgrounds of the rewards menu.
class RewardsMenuUISettings : public virtual Object {
public:
    static void Describe(Type<RewardsMenuUISettings>& type);

    /// The first match, or nothing.
    Ref<RewardUISettings> GetSettings(const std::string& key) const;
    Ref<RewardUISettings> DefaultSettings() const { return GetSettings("DEFAULT"); }

    Array<Ref<RewardUISettings>> rewardsSettings;
};

} // namespace game
