#pragma once

#include "game/Game.h"

namespace game::services {

/// Plays the game's sounds and music.
class AudioSystem : public Component {
public:
    bool Play(const std::string& clipName);
};

} // namespace game::services
