#pragma once

#include <string>

namespace game {

/// A minigame has come up on the screen, and can be played.
struct MinigameMenuFinishLaunchEvent {
    std::string MinigameId;
};

} // namespace game
