#pragma once

#include "game/Game.h"

namespace game {

class IVideoService;
class IVipCampaignService;

/// Plays the campaign's video.
class VipCampaignUseCases : public virtual Object {
public:
    static void Describe(Type<VipCampaignUseCases>& type);

    /// A video that is watched to its end brings the day's next reward and more time. `onDone` runs either way.
    void PlayVipCampaignVideo(const Action<>& onDone);

private:
    Inject<IVideoService> _videoService;
    Inject<IVipCampaignService> _vipCampaignService;
};

} // namespace game
