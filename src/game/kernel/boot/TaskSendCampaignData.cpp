/*
 * Boot task that asks the campaign service to send its data, then completes in the same call.
 */
#include "game/kernel/boot/TaskSendCampaignData.h"

#include "game/services/analytics/IAppsFlyerTestAbCampaignService.h"

namespace game::kernel {

DESCRIBE(TaskSendCampaignData) {
    INJECT(_campaignService);
}

void TaskSendCampaignData::DoStart() {
    _campaignService->TrySendCampaignData();
    Complete();
}

} // namespace game::kernel
