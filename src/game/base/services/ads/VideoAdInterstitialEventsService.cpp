/*
 * Forwards each step of an interstitial to an emitter, if one is bound. Two steps do work first:
 * hiding the ad renews the time of the last video in VideoAdSystem, and paid revenue is logged and
 * given to the revenue service. In both, the emitter comes last, so it hears of the step when that
 * work is done.
 */
#include "game/base/services/ads/VideoAdInterstitialEventsService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/ads/AdRevenueEventsService.h"
#include "game/base/services/ads/EmitIfBound.h"
#include "game/base/services/video/VideoAdSystem.h"

namespace game {

/// Reports the interstitials' revenue, and starts the pause between ads anew after each one.
class VideoAdInterstitialEventsService : public IVideoAdInterstitialEventsService {
public:
    static void Describe(Type<VideoAdInterstitialEventsService>& type);

    void OnInterstitialLoaded(const AdInfo& ad) override {
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialLoaded, ad);
    }

    void OnInterstitialLoadFailed(const AdErrorInfo& error) override {
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialLoadFailed, error);
    }

    void OnInterstitialDisplayed(const AdInfo& ad) override {
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialDisplayed, ad);
    }

    // Only the emitter is told. The time of the last video stays as it was, since no ad was
    // watched.
    void OnInterstitialDisplayFailed(const AdErrorInfo& error) override {
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialDisplayFailed, error);
    }

    void OnInterstitialClicked(const AdInfo& ad) override {
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialClicked, ad);
    }

    void OnInterstitialHidden(const AdInfo& ad) override {
        // Renewed on hiding and not on display, so the pause runs from the moment the player is
        // back in the game.
        _videoAdSystem->UpdateLastVideoWatchedTimestamp();
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialHidden, ad);
    }

    void OnInterstitialRevenuePaid(const AdInfo& ad) override {
        Debug::LogFormat("#Video# Interstitial ad revenue paid: {0}", ad.ToString());
        _revenueEventsService->LogRevenueEvents(ad);
        EmitIfBound(_eventsEmitter, &Emitter::OnInterstitialRevenuePaid, ad);
    }

private:
    using Emitter = IVideoAdInterstitialEventsEmitter;

    Inject<VideoAdSystem> _videoAdSystem;
    Inject<AdRevenueEventsService> _revenueEventsService;
    Inject<Emitter> _eventsEmitter;
};

DESCRIBE(VideoAdInterstitialEventsService) {
    INJECT(_videoAdSystem, _revenueEventsService);
    // EmitIfBound tests for the emitter, so this one may stay unbound.
    INJECT_OPTIONAL(_eventsEmitter);
}

void VideoAdInterstitialEventsServiceInstaller::InstallBindings(Container& container) {
    container.Bind<IVideoAdInterstitialEventsService>().To<VideoAdInterstitialEventsService>();
}

} // namespace game
