#pragma once

#include "game/Game.h"

namespace game {

class IVideoService;
class IVipCampaignService;

/// Plays the campaign's video, and gives what it earns.
class VipCampaignUseCases : public virtual Object {
public:
    static void Describe(Type<VipCampaignUseCases>& type);

    /// `onDone` runs whether or not the video was watched to its end.
    void PlayVipCampaignVideo(const Action<>& onDone);
    /// A video that was watched brings the day's next reward and more time.
    void RewardWatchedVideo();

private:
    Inject<IVideoService> _videoService;
    Inject<IVipCampaignService> _vipCampaignService;
};

} // namespace game
