/*
 * Keeps a single banner in the kit: Load creates it at the default place, ShowBanner moves it to
 * the wanted place and makes it visible, and HideBanner only hides it, so it can be shown again
 * without another load. The kit's notifications set the flags that the provider checks before it
 * shows or hides, then go on to the banner events service.
 */
#include "game/base/services/ads/AppLovinBannerAdProviderController.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

namespace {

using platform::AdKit;

// A position other than TOP goes to the bottom centre.
platform::BannerPlace PlaceOf(EBannerPosition position) {
    return position == EBannerPosition::TOP ? platform::BannerPlace::TopCenter : platform::BannerPlace::BottomCenter;
}

} // namespace

DESCRIBE(AppLovinBannerAdProviderController) {
    INJECT(_eventsService);
}

AppLovinBannerAdProviderController::AppLovinBannerAdProviderController(std::string adUnitId,
                                                                       EBannerPosition defaultBannerPosition)
    : AppLovinAdProviderController(EAdType::Banner, std::move(adUnitId)),
      _defaultBannerPosition(defaultBannerPosition) {}

void AppLovinBannerAdProviderController::Subscribe(platform::AdEvents& events) {
    On(events.loaded, &AppLovinBannerAdProviderController::OnLoaded);
    On(events.loadFailed, &AppLovinBannerAdProviderController::OnLoadFailed);
    On(events.clicked, &AppLovinBannerAdProviderController::OnClicked);
    On(events.expanded, &AppLovinBannerAdProviderController::OnExpanded);
    On(events.collapsed, &AppLovinBannerAdProviderController::OnCollapsed);
    On(events.revenuePaid, &AppLovinBannerAdProviderController::OnRevenuePaid);
}

void AppLovinBannerAdProviderController::Load() {
    AdKit::Default().CreateBanner(_adUnitId, PlaceOf(_defaultBannerPosition));
    AdKit::Default().SetBannerParameter(_adUnitId, "adaptive_banner", "true");
}

void AppLovinBannerAdProviderController::ShowAd(const std::string& context, const Action<bool>& onAdShown) {
    ShowBanner(context, _defaultBannerPosition, onAdShown);
}

void AppLovinBannerAdProviderController::ShowBanner(const std::string& context, EBannerPosition position,
                                                    const Action<bool>& onBannerShown) {
    _context = context;
    _isShowingAd = true;
    // The caller hears true at once, before the kit is asked; the answer means that the call was
    // taken, not that the banner is visible.
    onBannerShown(true);

    AdKit& kit = AdKit::Default();
    // Place and background are set before the banner is made visible, so it does not first appear
    // where it stood before.
    kit.MoveBanner(_adUnitId, PlaceOf(position));
    kit.SetBannerBackground(_adUnitId, Color::Rgb(0x000000));
    kit.ShowBanner(_adUnitId);
}

void AppLovinBannerAdProviderController::HideBanner() {
    _isShowingAd = false;
    AdKit::Default().HideBanner(_adUnitId);
}

void AppLovinBannerAdProviderController::OnLoaded(const AdInfo& ad) {
    Debug::Log("#Video# Banner loaded");
    // Set before the callback, which may ask at once whether a banner can be shown. The callback
    // is kept, so a later load calls it again.
    _isAdAvailable = true;
    _onAdLoaded(true);
    _eventsService->OnBannerLoaded(ad);
}

void AppLovinBannerAdProviderController::OnLoadFailed(const AdErrorInfo& error) {
    Debug::Log("#Video# Banner load failed " + error.Message);
    _isAdAvailable = false;
    _onAdLoaded(false);
    _eventsService->OnBannerLoadFailed(error);
}

void AppLovinBannerAdProviderController::OnClicked(const AdInfo& ad) {
    Debug::Log("#Video# Banner clicked");
    _eventsService->OnBannerClicked(ad);
}

void AppLovinBannerAdProviderController::OnExpanded(const AdInfo& ad) {
    Debug::Log("#Video# Banner expanded");
    // Shares the flag with ShowBanner and HideBanner: of these calls and OnCollapsed, the last one
    // decides what IsShowingAd answers.
    _isShowingAd = true;
    _eventsService->OnBannerExpanded(ad);
}

void AppLovinBannerAdProviderController::OnCollapsed(const AdInfo& ad) {
    Debug::Log("#Video# Banner collapsed");
    _isShowingAd = false;
    _eventsService->OnBannerCollapsed(ad);
}

} // namespace game
