#pragma once

#include "game/Game.h"

namespace game {

/// The offer to remove ads.
class NoAdsSaleController : public virtual Object {
public:
    void Init();
    bool SkipAds() const;
    bool HasSeenEnoughAdsForNoAds() const;
    void SyncAdsSeenStatistic(int videosWatched);
    void Finish();

    int timedNoAdsFinishTimestamp = 0;
    bool ShouldShowOffer() const;
};

} // namespace game
