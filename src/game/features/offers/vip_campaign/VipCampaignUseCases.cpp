/*
 * Shows the campaign's video and, if it was watched, claims a reward and adds time before telling
 * the caller it is done.
 */
#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"

#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/videos/IVideoService.h"

namespace game {

DESCRIBE(VipCampaignUseCases) {
    INJECT(_videoService, _vipCampaignService);
}

void VipCampaignUseCases::PlayVipCampaignVideo(const Action<>& onDone) {
    // Holds its own copy of onDone, as the video may end after this method has returned.
    const auto onShown = [this, onDone](bool wasWatched) {
        if (wasWatched) {
            RewardWatchedVideo();
        }
        onDone();
    };
    _videoService->ShowVideo("VipCampaign", {this, onShown});
}

void VipCampaignUseCases::RewardWatchedVideo() {
    _vipCampaignService->ClaimReward();
    _vipCampaignService->AddVideoPowerUpTime();
}

} // namespace game
