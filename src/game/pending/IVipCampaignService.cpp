/*
 * Binds a VIP campaign that is never active. The power-up multiplier is 1 and not 0, so that an
 * amount multiplied by it stays the same: 200 remains 200.
 */
#include "game/modules/offers/vip_campaign/IVipCampaignService.h"

namespace game::modules {

namespace {

class PendingVipCampaignService : public IVipCampaignService {
public:
    bool IsVipCampaignActive() const override { return false; }
    float GetVideoPowerUpMultiplier() const override { return 1; }
    int FinishVideoPowerUpTimestamp() const override { return 0; }
    void ResetRewards() override {}
};

} // namespace

void VipCampaignModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IVipCampaignService>().To<PendingVipCampaignService>();
}

} // namespace game::modules
