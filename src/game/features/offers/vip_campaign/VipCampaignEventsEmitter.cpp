/*
 * Passes campaign events on to the rest of the game. A video fans out to a statistic, an analytics
 * event and the progress goals, while a claimed reward leads straight to a save.
 */
#include "game/features/offers/vip_campaign/VipCampaignEventsEmitter.h"

#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/eVideoType.h"

namespace game {

DESCRIBE(VipCampaignEventsEmitter) {
    INJECT(_analyticsProvider, _progressGoalsExtraData, _marketAnalytics, _marketSystem, _saveSystem);
}

// Which reward it was makes no difference, as the save is asked for in the same way.
void VipCampaignEventsEmitter::OnVipCampaignRewardClaimed(const IVipCampaignRewardModel& /*reward*/) {
    _saveSystem->Save();
}

void VipCampaignEventsEmitter::OnVipCampaignVideoSeen() {
    _marketSystem->AddToStatistic(QuestConstants::VIP_CAMPAIGN_VIDEOS_WATCHED, 1);
    // When there is an ads context the event says NO_AD, yet the video still counts in the
    // statistic and the goals.
    const eAdType adType = _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD;
    _analyticsProvider->SendEvent(ShowAdEvent(IVipCampaignService::Context, adType));
    _progressGoalsExtraData->AddVideoRewardId(eVideoType::MONEY_X2, 1);
}

} // namespace game
