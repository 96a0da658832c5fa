/*
 * Triggers the campaign report and completes at once, whatever becomes of the attempt.
 */
#include "game/boot/start/TaskSendCampaignData.h"

#include "game/base/services/analytics/IAppsFlyerTestAbCampaignService.h"

namespace game {

DESCRIBE(TaskSendCampaignData) {
    INJECT(_campaignService);
}

void TaskSendCampaignData::DoStart() {
    _campaignService->TrySendCampaignData();
    Complete();
}

} // namespace game
