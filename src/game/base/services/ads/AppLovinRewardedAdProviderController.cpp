/*
 * Shows rewarded videos and tells the caller whether the reward was earned. The reward
 * notification only sets _rewarded; the answer is given when the video is hidden, fails to
 * display, or a load fails during the show. EndShow is the common end, and it comes before the
 * events service hears of the end and before the next load begins.
 */
#include "game/base/services/ads/AppLovinRewardedAdProviderController.h"

#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/services/video/VideoAdSystem.h"

namespace game {

DESCRIBE(AppLovinRewardedAdProviderController) {
    INJECT(_eventsService, _videoAdSystem);
}

AppLovinRewardedAdProviderController::AppLovinRewardedAdProviderController(std::string adUnitId,
                                                                           Component& routineRunner)
    : AppLovinFullScreenAdProviderController(EAdType::Rewarded, std::move(adUnitId), routineRunner) {}

void AppLovinRewardedAdProviderController::Subscribe(platform::AdEvents& events) {
    On(events.loaded, &AppLovinRewardedAdProviderController::OnLoaded);
    On(events.loadFailed, &AppLovinRewardedAdProviderController::OnLoadFailed);
    On(events.displayed, &AppLovinRewardedAdProviderController::OnDisplayed);
    On(events.displayFailed, &AppLovinRewardedAdProviderController::OnDisplayFailed);
    On(events.clicked, &AppLovinRewardedAdProviderController::OnClicked);
    On(events.rewardReceived, &AppLovinRewardedAdProviderController::OnRewardReceived);
    On(events.hidden, &AppLovinRewardedAdProviderController::OnHidden);
    On(events.revenuePaid, &AppLovinRewardedAdProviderController::OnRevenuePaid);
}

void AppLovinRewardedAdProviderController::ShowAd(const std::string& context, const Action<bool>& onAdShown) {
    // A reward left from an earlier video must not count for this one.
    _rewarded = false;
    AppLovinFullScreenAdProviderController::ShowAd(context, onAdShown);
}

void AppLovinRewardedAdProviderController::OnLoaded(const AdInfo& ad) {
    _isAdAvailable = true;
    _isShowingAd = false;
    _retryAttempt = 0;
    // Taken out before the call, so one load request gets one answer and a request made inside the
    // callback is kept.
    std::exchange(_onAdLoaded, nullptr)(true);
    _eventsService->OnVideoLoadSuccess(ad);
}

void AppLovinRewardedAdProviderController::OnLoadFailed(const AdErrorInfo& error) {
    ScheduleReload();
    // A load failure during a show ends that show. Restart is allowed directly, because
    // PrepareNextAd would load at once and cancel the wait just booked.
    if (_isShowingAd) {
        EndShow(false);
        _restartManager->EnableRestart();
    } else {
        std::exchange(_onAdLoaded, nullptr)(false);
    }
    _eventsService->OnVideoLoadFailed(error);
}

void AppLovinRewardedAdProviderController::OnDisplayed(const AdInfo& ad) {
    AppLovinFullScreenAdProviderController::OnDisplayed(ad);
    _rewarded = false;
    _eventsService->OnVideoDisplayed(ad);
}

void AppLovinRewardedAdProviderController::OnDisplayFailed(const AdErrorInfo& error) {
    EndShow(false);
    _eventsService->OnVideoDisplayFailed(error);
    PrepareNextAd();
}

void AppLovinRewardedAdProviderController::OnRewardReceived(const AdInfo& ad) {
    _eventsService->OnVideoRewardReceived(ad);
    _rewarded = true;
}

void AppLovinRewardedAdProviderController::OnHidden(const AdInfo& ad) {
    const bool isRewarded = std::exchange(_rewarded, false);
    // The show is already over for its caller. For example, the silence watch ended it and the
    // caller heard false; a reward that arrives after that goes to the video system as owed.
    if (isRewarded && !_isShowingAd) {
        _videoAdSystem->OweVideo();
    }
    EndShow(isRewarded);
    _eventsService->OnVideoHidden(ad, _context, isRewarded);
    PrepareNextAd();
}

void AppLovinRewardedAdProviderController::EndShow(bool isRewarded) {
    // Lowered before the callback, which may ask whether a video is still showing; this also ends
    // the silence watch.
    _isShowingAd = false;
    // The park is paused until the events service hears of the end, so a caller that throws must not prevent that.
    Guarded("video reward", [&] { std::exchange(_onAdShown, nullptr)(isRewarded); });
}

} // namespace game
