#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The icon of one minigame.
class MinigameUISettings : public virtual Object {
public:
    static void Describe(Type<MinigameUISettings>& type);

    std::string minigameId;
    Ref<Sprite> cutIcon;
};

/// The looks of the minigames.
class MinigamesUISettings : public virtual Object {
public:
    static void Describe(Type<MinigamesUISettings>& type);

    /// The first match, or nothing.
    Ref<MinigameUISettings> GetSettings(const std::string& minigameId) const;

    Array<Ref<MinigameUISettings>> minigamesSettings;
};

} // namespace game
