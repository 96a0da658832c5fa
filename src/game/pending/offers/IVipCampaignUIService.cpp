// Not built yet: what the menus show of the VIP campaign.

#include "game/features/offers/vip_campaign/ui/IVipCampaignUIService.h"

#include "game/ui/UIServices.h"

namespace game {
namespace {

class PendingVipCampaignUIService : public IVipCampaignUIService {
public:
    int GetVideoPowerUpDuration() const override { return 0; }
    void AddVideoPowerUpTime() override {}
};

BIND_UI_SERVICE(IVipCampaignUIService, PendingVipCampaignUIService);

} // namespace
} // namespace game
