/*
 * Holds what the controllers of all ad formats have in common. Initialize clears the state, lets
 * the subclass subscribe to its format's events and starts the first load; Dispose takes the
 * subscriptions back. LoadAd keeps the callback for the subclass's handlers to answer.
 */
#include "game/base/services/ads/AppLovinAdProviderController.h"

namespace game {

using platform::AdKit;

AppLovinAdProviderController::AppLovinAdProviderController(EAdType type, std::string adUnitId)
    : _type(type), _adUnitId(std::move(adUnitId)) {}

void AppLovinAdProviderController::Initialize() {
    _isAdAvailable = false;
    _isShowingAd = false;
    _onAdLoaded = nullptr;
    _onAdShown = nullptr;
    Subscribe(AdKit::Default().EventsOf(KitFormat()));
    Load();
}

void AppLovinAdProviderController::Dispose() {
    AdKit::Default().EventsOf(KitFormat()).RemoveAllOf(this);
}

void AppLovinAdProviderController::LoadAd(const Action<bool>& onAdLoaded) {
    _onAdLoaded = onAdLoaded;
    Load();
}

platform::AdFormat AppLovinAdProviderController::KitFormat() const {
    using enum platform::AdFormat;
    return _type == EAdType::Rewarded ? Rewarded : _type == EAdType::Interstitial ? Interstitial : Banner;
}

} // namespace game
