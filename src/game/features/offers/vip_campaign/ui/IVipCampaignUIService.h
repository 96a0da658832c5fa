#pragma once

#include "game/Game.h"

namespace game {

/// What the menus ask of the VIP campaign.
class IVipCampaignUIService : public virtual Object {
public:
    /// The seconds of doubled income that a video adds.
    virtual int GetVideoPowerUpDuration() const = 0;
    /// For a video that was watched. It also brings the day's next reward.
    virtual void AddVideoPowerUpTime() = 0;
};

} // namespace game
