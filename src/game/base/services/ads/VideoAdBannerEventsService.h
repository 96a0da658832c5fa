/*
 * Declares the banner's steps once and derives two empty interfaces from them, so that the game's
 * service and the emitter can be bound apart though they hear the same calls. A failed load
 * carries an AdErrorInfo, the other steps an AdInfo.
 */
#pragma once

#include "game/base/services/ads/AdInfo.h"

namespace game {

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

/// Binds the service.
struct VideoAdBannerEventsServiceInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
