/*
 * Declares the controller that loads, places, shows and hides one banner ad unit. ShowAd is
 * ShowBanner at the default position, and both answer their callback before they return, while
 * load results come later through the private handlers that Subscribe attaches.
 */
#pragma once

#include "game/base/services/ads/AppLovinAdProviderController.h"
#include "game/base/services/ads/IAdProviderController.h"
#include "game/base/services/ads/VideoAdBannerEventsService.h"

namespace game {

/// The banner. A failed load is not tried again.
class AppLovinBannerAdProviderController : public AppLovinAdProviderController, public IBannerProviderController {
public:
    static void Describe(Type<AppLovinBannerAdProviderController>& type);

    AppLovinBannerAdProviderController(std::string adUnitId, EBannerPosition defaultBannerPosition);

    void ShowAd(const std::string& context, const Action<bool>& onAdShown) override;
    void ShowBanner(const std::string& context, EBannerPosition position, const Action<bool>& onBannerShown) override;
    void HideBanner() override;

private:
    void Subscribe(platform::AdEvents& events) override;
    void Load() override;
    void OnLoaded(const AdInfo& ad);
    void OnLoadFailed(const AdErrorInfo& error);
    void OnClicked(const AdInfo& ad);
    void OnExpanded(const AdInfo& ad);
    void OnCollapsed(const AdInfo& ad);
    void OnRevenuePaid(const AdInfo& ad) { _eventsService->OnBannerRevenuePaid(ad); }

    Inject<IVideoAdBannerEventsService> _eventsService;
    // Used twice: as the place where Load creates the banner and as the position for a ShowAd
    // call, which names none.
    const EBannerPosition _defaultBannerPosition;
};

} // namespace game
