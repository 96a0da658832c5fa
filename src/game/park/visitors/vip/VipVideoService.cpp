/*
 * Grants an investor's full reward either after a video or at once while free visits remain.
 * ShowVideo remembers the context, saves the game and takes one of the two ways; both end in the
 * same callback, which passes on the result and then counts a success. That count is also what
 * uses up the free visits.
 */
#include "game/park/visitors/vip/VipVideoService.h"

#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(VipVideoService) {
    INJECT(_marketSystem, _gameDynamicModel, _saveSystem, _videoService, _analyticsProvider, _progressGoalsExtraData);
}

int VipVideoService::InvestorFreeVipsTotal() const {
    return ToInt(static_cast<double>(_gameDynamicModel->GetVariableLong("free_vips")));
}

int VipVideoService::InvestorVipsWatched() const {
    return ToInt(_marketSystem->GetStatistic(QuestConstants::INVESTOR_JONHSON_VIDEOS_WATCHED));
}

void VipVideoService::ShowVideo(const std::string& context, const Action<bool>& onFinished) {
    // Kept before anything else, because the analytics event sent on success reads it.
    _context = context;
    _saveSystem->LocalSave();

    const auto onVideoFinished = [this, onFinished](bool success) {
        // The caller hears the result before the visit is counted, so within its callback the
        // number of free visits left still includes this one.
        onFinished(success);
        if (success) {
            CountVideo();
        }
    };
    if (HasInvestorFreeVip()) {
        // Here the callback runs before ShowVideo returns, and the visit is counted like a watched
        // video.
        onVideoFinished(true);
    } else {
        _videoService->ShowVideo(context, {this, onVideoFinished});
    }
}

void VipVideoService::CountVideo() {
    _marketSystem->AddToStatistic(QuestConstants::INVESTOR_JONHSON_VIDEOS_WATCHED, 1, /*ignoreEvent=*/true);
    SendWatchVideoAnalytics("Video Watched");
    _progressGoalsExtraData->AddVideoRewardId(eVideoType::MONEY, 1);
}

void VipVideoService::SendWatchVideoAnalytics(const std::string& action, const std::string& currency) {
    _analyticsProvider->SendEvent(DesignEvent(action, {}, {"RewardPopup", currency, _context}));
}

} // namespace game
