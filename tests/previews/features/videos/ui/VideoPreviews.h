#pragma once

#include "game/features/videos/ui/VideoButton.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestVideoButtonUIModel : public IVideoButtonUIModel {
public:
    eState State() const override { return state; }
    bool HasNoAds() const override { return hasNoAds; }
    bool IsVideoAvailable() const override { return isVideoAvailable; }

    eState state = eState::ADS;
    bool hasNoAds = false;
    bool isVideoAvailable = false;
};

} // namespace game
