/*
 * Shows a badge while a campaign reward can be claimed, and gives the number of unclaimed rewards
 * as its amount.
 */
#include "game/features/offers/vip_campaign/ui/VipRewardsAlertCondition.h"

#include "game/features/offers/vip_campaign/IVipCampaignService.h"

namespace game {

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
