#pragma once

#include "game/Game.h"

namespace game {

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

// The steps of a rewarded video, as the ad kit reports them.
struct OpenedVideo {};
struct StartedVideo {
    std::string type;
};
struct RewardedVideo {};
struct EndedVideo {};
struct FailedVideo {};
struct ClosedVideo {
    std::string type;
};

} // namespace game
