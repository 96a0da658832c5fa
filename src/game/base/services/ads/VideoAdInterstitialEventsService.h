/*
 * Declares the steps of an interstitial once and derives two empty interfaces from them, one for
 * the game's service and one for an emitter, so that each has its own type to bind. The two
 * failure steps carry an AdErrorInfo, the others an AdInfo.
 */
#pragma once

#include "game/base/services/ads/AdInfo.h"

namespace game {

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

/// Binds the service.
struct VideoAdInterstitialEventsServiceInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
