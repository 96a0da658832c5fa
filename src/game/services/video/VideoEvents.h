#pragma once

#include "game/Game.h"

namespace game::services {

/// A rewarded video has appeared.
struct VideoPlaybackStartedEvent {
    int videoCountToday = 0;
    int videoCountTotal = 0;
};

/// A rewarded video has gone.
struct VideoPlaybackFinishedEvent {
    bool success = false;
    std::string context;
    int videoCountToday = 0;
    int videoCountTotal = 0;
};

} // namespace game::services
