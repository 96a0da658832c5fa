// Not built yet: what the menus show of the VIP campaign.

#include "game/ui/shop/vip_campaign/IVipCampaignUIService.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::ui {
namespace {

class PendingVipCampaignUIService : public IVipCampaignUIService {
public:
    int GetVideoPowerUpDuration() const override { return 0; }
    void AddVideoPowerUpTime() override {}
};

BIND_UI_SERVICE(IVipCampaignUIService, PendingVipCampaignUIService);

} // namespace
} // namespace game::ui
