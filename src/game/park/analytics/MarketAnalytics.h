#pragma once

#include "game/Game.h"

namespace game::park {

/// Reports the park's progress to the analytics.
class MarketAnalytics : public virtual Object {
public:
    /// True while the player is spared the ads.
    bool GetAdsContext() const;
    std::string GetIslandContext() const;
    void Initialize();
    void SubscribeToEvents();
};

} // namespace game::park
