#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/ui/IVipCampaignUIService.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

class VipCampaignUIService : public IVipCampaignUIService {
public:
    static void Describe(Type<VipCampaignUIService>& type);

    int GetVideoPowerUpDuration() const override { return _vipCampaignService->GetVideoPowerUpDuration(); }
    void AddVideoPowerUpTime() override { _vipCampaignService->AddVideoPowerUpTime(); }

private:
    Inject<IVipCampaignService> _vipCampaignService;
};

DESCRIBE(VipCampaignUIService) {
    INJECT(_vipCampaignService);
}

BIND_UI_SERVICE(IVipCampaignUIService, VipCampaignUIService);

} // namespace

} // namespace game
