/*
 * Asks for a badge when the video prize is not locked, but only while the main menu shows the
 * generator managers.
 */
#include "game/features/offers/vip_campaign/ui/VipCampaignRewardAlertCondition.h"

#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/hud/IMainMenuUIService.h"

namespace game {

DESCRIBE(VipCampaignRewardAlertCondition) {
    INJECT(_mainMenuUIService, _vipCampaignService);
}

bool VipCampaignRewardAlertCondition::ShouldBadgeBeVisible() {
    return _mainMenuUIService->ShouldShowGeneratorManagers() && !_vipCampaignService->IsVideoPrizeLocked();
}

} // namespace game
