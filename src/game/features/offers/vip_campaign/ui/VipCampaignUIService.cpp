/*
 * Gives the interface the length of the video's power-up, and passes a watched video on to the use
 * cases to be rewarded. It keeps no state of its own.
 */
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"
#include "game/features/offers/vip_campaign/ui/IVipCampaignUIService.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

class VipCampaignUIService : public IVipCampaignUIService {
public:
    static void Describe(Type<VipCampaignUIService>& type);

    int GetVideoPowerUpDuration() const override { return _vipCampaignService->GetVideoPowerUpDuration(); }
    // Does not check here that a video was watched, so call it once for each video seen.
    void AddVideoPowerUpTime() override { _useCases->RewardWatchedVideo(); }

private:
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<VipCampaignUseCases> _useCases;
};

DESCRIBE(VipCampaignUIService) {
    INJECT(_vipCampaignService, _useCases);
}

BIND_UI_SERVICE(IVipCampaignUIService, VipCampaignUIService);

} // namespace

} // namespace game
