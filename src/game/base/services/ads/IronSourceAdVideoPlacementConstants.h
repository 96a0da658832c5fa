#pragma once

#include "game/Game.h"

namespace game {

/// The names of two placements of the advertising service.
struct IronSourceAdVideoPlacementConstants {
    static constexpr const char* DEFAULT_PLACEMENT = "";
    static constexpr const char* PLACEMENT_REWARDED_VIDEO_TEST = "RewardedVideoTest";
};

} // namespace game
