#pragma once

#include "game/base/services/ads/AppLovinFullScreenAdProviderController.h"
#include "game/base/services/ads/VideoAdRewardedEventsService.h"

namespace game {

class VideoAdSystem;

/// Rewarded videos. Its callback hears whether the reward came before the video was closed. The reward of a video that
/// comes after it was given up is owed.
class AppLovinRewardedAdProviderController : public AppLovinFullScreenAdProviderController {
public:
    static void Describe(Type<AppLovinRewardedAdProviderController>& type);

    AppLovinRewardedAdProviderController(std::string adUnitId, Component& routineRunner);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;

private:
    void Subscribe(platform::AdEvents& events) override;
    void OnLoaded(const AdInfo& ad);
    void OnLoadFailed(const AdErrorInfo& error);
    void OnDisplayed(const AdInfo& ad) override;
    void OnDisplayFailed(const AdErrorInfo& error) override;
    void OnClicked(const AdInfo& ad) { _eventsService->OnVideoClicked(ad); }
    void OnRewardReceived(const AdInfo& ad);
    void OnHidden(const AdInfo& ad) override;
    void OnRevenuePaid(const AdInfo& ad) { _eventsService->OnVideoAdRevenuePaid(ad); }
    void EndShow(bool isRewarded);

    Inject<IVideoAdRewardedEventsService> _eventsService;
    Inject<VideoAdSystem> _videoAdSystem;
    bool _rewarded = false;
};

} // namespace game
