/*
 * Passes each step of the banner on to an emitter, if one is bound. Paid revenue is the one step
 * with work of its own: it is written to the debug log and handed to the revenue service before
 * the emitter hears of it. Nothing here touches the video counters or the pause between ads.
 */
#include "game/base/services/ads/VideoAdBannerEventsService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/ads/AdRevenueEventsService.h"
#include "game/base/services/ads/EmitIfBound.h"

namespace game {

/// Reports the banner's revenue.
class VideoAdBannerEventsService : public IVideoAdBannerEventsService {
public:
    static void Describe(Type<VideoAdBannerEventsService>& type);

    void OnBannerLoaded(const AdInfo& ad) override { EmitIfBound(_eventsEmitter, &Emitter::OnBannerLoaded, ad); }
    void OnBannerClicked(const AdInfo& ad) override { EmitIfBound(_eventsEmitter, &Emitter::OnBannerClicked, ad); }
    void OnBannerExpanded(const AdInfo& ad) override { EmitIfBound(_eventsEmitter, &Emitter::OnBannerExpanded, ad); }
    void OnBannerCollapsed(const AdInfo& ad) override { EmitIfBound(_eventsEmitter, &Emitter::OnBannerCollapsed, ad); }

    void OnBannerLoadFailed(const AdErrorInfo& error) override {
        EmitIfBound(_eventsEmitter, &Emitter::OnBannerLoadFailed, error);
    }

    void OnBannerRevenuePaid(const AdInfo& ad) override {
        Debug::LogFormat("#Video# Banner revenue paid: {0}", ad.ToString());
        _revenueEventsService->LogRevenueEvents(ad);
        EmitIfBound(_eventsEmitter, &Emitter::OnBannerRevenuePaid, ad);
    }

private:
    using Emitter = IVideoAdBannerEventsEmitter;

    Inject<AdRevenueEventsService> _revenueEventsService;
    Inject<Emitter> _eventsEmitter;
};

DESCRIBE(VideoAdBannerEventsService) {
    INJECT(_revenueEventsService);
    // Optional, so the service can be built without an emitter; EmitIfBound then does nothing.
    INJECT_OPTIONAL(_eventsEmitter);
}

void VideoAdBannerEventsServiceInstaller::InstallBindings(Container& container) {
    // AdRevenueEventsService is a required dependency of this class and needs a binding of its
    // own.
    container.Bind<IVideoAdBannerEventsService>().To<VideoAdBannerEventsService>();
}

} // namespace game
