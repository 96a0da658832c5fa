#pragma once

#include "game/base/services/ads/AdInfo.h"

// Each format's controller reports to a service, which reacts for the game and then tells an emitter, if one is bound.

namespace game {

/// What the game does at each step of a rewarded video.
class IVideoAdRewardedEventsService : public virtual Object {
public:
    virtual void OnVideoLoadSuccess(const AdInfo& ad) = 0;
    virtual void OnVideoLoadFailed(const AdErrorInfo& error) = 0;
    virtual void OnVideoDisplayFailed(const AdErrorInfo& error) = 0;
    virtual void OnVideoDisplayed(const AdInfo& ad) = 0;
    virtual void OnVideoClicked(const AdInfo& ad) = 0;
    virtual void OnVideoRewardReceived(const AdInfo& ad) = 0;
    virtual void OnVideoHidden(const AdInfo& ad, const std::string& context, bool videoWasRewarded) = 0;
    virtual void OnVideoAdRevenuePaid(const AdInfo& ad) = 0;
};

/// Hears of rewarded videos after the game has.
class IVideoAdRewardedEventsEmitter : public virtual Object {
public:
    virtual void OnVideoReceived(const AdInfo& ad) = 0;
    virtual void OnVideoNotReceived(const AdErrorInfo& error) = 0;
    virtual void OnVideoFinished(const AdInfo& ad, bool isRewarded) = 0;
    virtual void OnVideoClicked(const AdInfo& ad) = 0;
    virtual void OnVideoDisplayed(const AdInfo& ad) = 0;
    virtual void OnVideoDisplayFailed(const AdErrorInfo& error) = 0;
    virtual void OnVideoRewardReceived(const AdInfo& ad) = 0;
    virtual void OnVideoRevenuePaid(const AdInfo& ad) = 0;
};

/// The steps of an interstitial.
class IInterstitialEvents : public virtual Object {
public:
    virtual void OnInterstitialLoaded(const AdInfo& ad) = 0;
    virtual void OnInterstitialLoadFailed(const AdErrorInfo& error) = 0;
    virtual void OnInterstitialDisplayed(const AdInfo& ad) = 0;
    virtual void OnInterstitialDisplayFailed(const AdErrorInfo& error) = 0;
    virtual void OnInterstitialClicked(const AdInfo& ad) = 0;
    virtual void OnInterstitialHidden(const AdInfo& ad) = 0;
    virtual void OnInterstitialRevenuePaid(const AdInfo& ad) = 0;
};

class IVideoAdInterstitialEventsService : public IInterstitialEvents {};
class IVideoAdInterstitialEventsEmitter : public IInterstitialEvents {};

/// The steps of the banner.
class IBannerEvents : public virtual Object {
public:
    virtual void OnBannerLoaded(const AdInfo& ad) = 0;
    virtual void OnBannerLoadFailed(const AdErrorInfo& error) = 0;
    virtual void OnBannerClicked(const AdInfo& ad) = 0;
    virtual void OnBannerExpanded(const AdInfo& ad) = 0;
    virtual void OnBannerCollapsed(const AdInfo& ad) = 0;
    virtual void OnBannerRevenuePaid(const AdInfo& ad) = 0;
};

class IVideoAdBannerEventsService : public IBannerEvents {};
class IVideoAdBannerEventsEmitter : public IBannerEvents {};

/// Binds the three services, and the revenue reports that they share.
struct VideoAdEventsServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
