/*
 * Decides when two badges of the campaign show. One needs a video prize that is not locked while
 * the main menu shows the generator managers; the other needs a claimable reward, and also gives
 * the number of unclaimed ones.
 */
#include "game/features/offers/vip_campaign/ui/VipAlertConditions.h"

#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/hud/IMainMenuUIService.h"

namespace game {

DESCRIBE(VipCampaignRewardAlertCondition) {
    INJECT(_mainMenuUIService, _vipCampaignService);
}

bool VipCampaignRewardAlertCondition::ShouldBadgeBeVisible() {
    return _mainMenuUIService->ShouldShowGeneratorManagers() && !_vipCampaignService->IsVideoPrizeLocked();
}

DESCRIBE(VipRewardsAlertCondition) {
    INJECT(_vipCampaignService);
}

bool VipRewardsAlertCondition::ShouldBadgeBeVisible() {
    return _vipCampaignService->CanClaimReward();
}

int VipRewardsAlertCondition::GetAlertAmount() {
    return _vipCampaignService->UnclaimedRewardsAmount();
}

} // namespace game
