#pragma once

namespace game {

/// A minigame has come up on the screen, and can be played.
struct MinigameMenuFinishLaunchEvent {};

} // namespace game
