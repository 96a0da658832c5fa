/*
 * Declares the interstitial's controller, which adds handlers, callbacks and event reports to the
 * shared full-screen cycle. OnHidden and OnDisplayFailed are also called by the base class when
 * the kit stays silent, so they must cope with a record that no kit event supplied.
 */
#pragma once

#include "game/base/services/ads/AppLovinFullScreenAdProviderController.h"
#include "game/base/services/ads/VideoAdInterstitialEventsService.h"

namespace game {

/// Interstitials.
class AppLovinInterstitialAdProviderController : public AppLovinFullScreenAdProviderController {
public:
    static void Describe(Type<AppLovinInterstitialAdProviderController>& type);

    AppLovinInterstitialAdProviderController(std::string adUnitId, Component& routineRunner);

private:
    void Subscribe(platform::AdEvents& events) override;
    // Also ends a show, as it lowers _isShowingAd.
    void Load() override;
    void OnLoaded(const AdInfo& ad);
    void OnLoadFailed(const AdErrorInfo& error);
    void OnDisplayed(const AdInfo& ad) override;
    void OnDisplayFailed(const AdErrorInfo& error) override;
    void OnClicked(const AdInfo& ad);
    void OnHidden(const AdInfo& ad) override;
    void OnRevenuePaid(const AdInfo& ad) { _eventsService->OnInterstitialRevenuePaid(ad); }

    Inject<IVideoAdInterstitialEventsService> _eventsService;
};

} // namespace game
