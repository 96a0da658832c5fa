#pragma once

#include "game/Game.h"

namespace game {

enum class EAdType { Rewarded, Interstitial, Banner };
ENUM_NAMES(EAdType, Rewarded, Interstitial, Banner);

enum class EBannerPosition { TOP, BOTTOM };
ENUM_NAMES(EBannerPosition, TOP, BOTTOM);

/// The ad networks that the server's configuration may name. `MaxServiceId` stands for any other name.
enum class EProvider {
    None = -1,
    House,
    CharBoost,
    Flurry,
    AdColony,
    SuperSonic,
    IronSource,
    AppLovinMax,
    MaxServiceId
};
ENUM_NAMES(EProvider, None, House, CharBoost, Flurry, AdColony, SuperSonic, IronSource, AppLovinMax, MaxServiceId);

/// The remote variables and ids of advertising.
struct VideoAdsConstants {
    static constexpr const char* SHOW_BANNER_KEY = "SHOW_BANNER";
    static constexpr const char* SHOW_INTERSTITIAL_KEY = "SHOW_INTERSTITIAL";
    static constexpr const char* MIN_TIME_SINCE_VIDEO_FOR_INTERSTITIAL = "min_interstitial_time";
    static constexpr const char* MIN_SECONDARY_INTERSTITIAL_TIME = "min_secondary_interstitial_time";
    static constexpr const char* AD_PROVIDER_ID = "applovin";
};

/// The adapter of one ad network. Each `Show` answers whether it has accepted the request.
class IVideoAdProvider : public virtual Object {
public:
    virtual EProvider AdProvider() const = 0;
    virtual void Initialize() = 0;
    virtual void PreloadVideo(const Action<bool>& onVideoReceived) = 0;
    virtual bool ShowVideo(const std::string& context, const Action<bool>& onVideoShown) = 0;
    virtual bool ShowBanner(const std::string& context, EBannerPosition position,
                            const Action<bool>& onBannerShown) = 0;
    virtual void HideBanner() = 0;
    virtual float GetCurrentBannerHeight() const = 0;
    virtual bool ShowInterstitial(const std::string& context, const Action<bool>& onInterstitialShown) = 0;
    virtual bool IsAdAvailable(EAdType type) const = 0;
    virtual bool IsShowingAd(EAdType type) const = 0;
    virtual void Dispose() = 0;
};

} // namespace game
