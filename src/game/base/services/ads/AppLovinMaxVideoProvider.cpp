/*
 * Joins the game's ad calls to one controller per format. Initialize subscribes to the kit's ready
 * notification and starts the kit; the controllers are made when that notification comes, and
 * until then both flag queries answer false. A show call first asks the controller whether an ad
 * is available and then hands it the context and the callback. A format that is switched off has
 * no controller and so is refused like one without an ad.
 */
#include "game/base/services/ads/AppLovinMaxVideoProvider.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/ads/AppLovinMaxSettings.h"
#include "platform/kits/AdKit.h"

namespace game {

using platform::AdKit;

DESCRIBE(AppLovinMaxVideoProvider) {
    INJECT(_userModel, _settings, _controllersFactory);
}

void AppLovinMaxVideoProvider::SetUserId(const std::string& userId) {
    AdKit::Default().SetUserId(userId);
}

void AppLovinMaxVideoProvider::Initialize() {
    if (_isInitialized) {
        Debug::LogWarning("#Video# AppLovinMaxVideoProvider is already initialized!!");
        return;
    }
    _adProvider = EProvider::AppLovinMax;
    // Subscribed before the kit is started, so a notification that comes at once is not missed.
    AdKit::Default().initialized.Add({this, &AppLovinMaxVideoProvider::InitializeInternal});
    SetUserId(_userModel->id_user);
    AdKit::Default().Initialize(EnabledAdUnits());
}

List<std::string> AppLovinMaxVideoProvider::EnabledAdUnits() const {
    // Rewarded video is always on. With interstitials off and the banner on, the list is the
    // rewarded unit followed by the banner unit.
    List<std::string> unitIds{_settings->RewardVideoAdUnitId()};
    if (IsBannerEnabled()) {
        unitIds.Add(_settings->BannerAdUnitId());
    }
    if (IsInterstitialEnabled()) {
        unitIds.Add(_settings->InterstitialAdUnitId());
    }
    return unitIds;
}

void AppLovinMaxVideoProvider::InitializeInternal() {
    _providerByType.Clear();
    AddController(EAdType::Rewarded);
    if (IsInterstitialEnabled()) {
        AddController(EAdType::Interstitial);
    }
    if (IsBannerEnabled()) {
        AddController(EAdType::Banner);
    }
    // A second pass, so that all controllers can be found in the map before the first of them
    // starts.
    for (const auto& [type, controller] : _providerByType) {
        controller->Initialize();
    }
    _isInitialized = true;
}

void AppLovinMaxVideoProvider::AddController(EAdType type) {
    _providerByType.Add(type, _controllersFactory->CreateProviderController(type, *this));
}

void AppLovinMaxVideoProvider::Dispose() {
    if (!_isInitialized) {
        Debug::LogWarning("#Video# AppLovinMaxVideoProvider is not initialized!");
        return;
    }
    for (const auto& [type, controller] : _providerByType) {
        controller->Dispose();
    }
    _providerByType.Clear();
    // Matches the subscription made in Initialize; left in place, it would run InitializeInternal
    // twice after the next Initialize.
    AdKit::Default().initialized.RemoveAllOf(this);
    _isInitialized = false;
}

bool AppLovinMaxVideoProvider::IsAdAvailable(EAdType type) const {
    return _providerByType.Contains(type) && _providerByType.At(type)->IsAdAvailable();
}

bool AppLovinMaxVideoProvider::IsShowingAd(EAdType type) const {
    return _providerByType.Contains(type) && _providerByType.At(type)->IsShowingAd();
}

void AppLovinMaxVideoProvider::PreloadVideo(const Action<bool>& onVideoReceived) {
    // Ready without a video asks for a load; ready with one answers true at once; not ready
    // answers false at once. The lookup needs no check, as a ready provider has a rewarded
    // controller.
    if (_isInitialized && !IsAdAvailable(EAdType::Rewarded)) {
        _providerByType.At(EAdType::Rewarded)->LoadAd(onVideoReceived);
    } else {
        onVideoReceived(_isInitialized);
    }
}

bool AppLovinMaxVideoProvider::ShowVideo(const std::string& context, const Action<bool>& onVideoShown) {
    if (!IsAdAvailable(EAdType::Rewarded)) {
        return false;
    }
    _providerByType.At(EAdType::Rewarded)->ShowAd(context, onVideoShown);
    // True says that the show was requested; how it ended comes through the callback.
    return true;
}

bool AppLovinMaxVideoProvider::ShowInterstitialInternal(const std::string& context,
                                                        const Action<bool>& onInterstitialShown) {
    if (!IsAdAvailable(EAdType::Interstitial)) {
        onInterstitialShown(false);
        return false;
    }
    _providerByType.At(EAdType::Interstitial)->ShowAd(context, onInterstitialShown);
    return true;
}

bool AppLovinMaxVideoProvider::ShowBannerInternal(const std::string& context, EBannerPosition position,
                                                  const Action<bool>& onBannerShown) {
    // The order matters: BannerController looks the format up unchecked, and a true IsAdAvailable
    // proves that it is in the map.
    if (!IsAdAvailable(EAdType::Banner) || !BannerController()) {
        onBannerShown(false);
        return false;
    }
    BannerController()->ShowBanner(context, position, onBannerShown);
    return true;
}

void AppLovinMaxVideoProvider::HideBanner() {
    if (IsShowingAd(EAdType::Banner)) {
        BannerController()->HideBanner();
    }
}

Ref<IBannerProviderController> AppLovinMaxVideoProvider::BannerController() const {
    return _providerByType.At(EAdType::Banner).As<IBannerProviderController>();
}

} // namespace game
