/*
 * Reacts to what happens to rewarded videos, interstitials and the banner, with one service for
 * each format. A step comes in through the service's interface, does its work for the game
 * (analytics, bus messages, counters, revenue) and goes to the emitter last, so an emitter hears
 * of it once that work is done. Steps with no such work go straight to the emitter. The services
 * hold no state beyond their injected dependencies: the counts and the time of the last video are
 * kept by VideoAdSystem, which the rewarded and interstitial services both update.
 */
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/server/ProgressGoalsSystem.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/ads/AdRevenueEventsService.h"
#include "game/base/services/ads/IVideoAdEventsServices.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/base/services/video/VideoEvents.h"

namespace game {

namespace {

// Used as the first analytics category of a rewarded video, and also as the value that
// StartedVideo carries.
constexpr const char* VideoCategory = "Video";
constexpr const char* RewardedCategory = "Rewarded Video";

/// Passes a notification on, when there is an emitter.
template <class Emitter, class Method, class... Arguments>
void Emit(const Inject<Emitter>& emitter, Method method, const Arguments&... arguments) {
    // The emitter is injected as optional, so it has to be tested before it is dereferenced.
    if (emitter) {
        ((*emitter).*method)(arguments...);
    }
}

} // namespace

/// Turns the steps of a rewarded video into analytics, the bus events that pause the park, and the video counters.
class VideoAdRewardedEventsService : public IVideoAdRewardedEventsService {
public:
    static void Describe(Type<VideoAdRewardedEventsService>& type);

    void OnVideoLoadSuccess(const AdInfo& ad) override {
        // Load results reach VideoAdSystem before the emitter: true here for a loaded ad, false in
        // OnVideoLoadFailed.
        _videoAdSystem->CheckAdProvidersTracked(true);
        Emit(_eventsEmitter, &Emitter::OnVideoReceived, ad);
    }

    void OnVideoLoadFailed(const AdErrorInfo& error) override {
        _videoAdSystem->CheckAdProvidersTracked(false);
        ReportFailure(error);
        Emit(_eventsEmitter, &Emitter::OnVideoNotReceived, error);
    }

    // A failed display is reported like a failed load, but without CheckAdProvidersTracked, which
    // is called for load results only.
    void OnVideoDisplayFailed(const AdErrorInfo& error) override {
        ReportFailure(error);
        Emit(_eventsEmitter, &Emitter::OnVideoDisplayFailed, error);
    }

    void OnVideoDisplayed(const AdInfo& ad) override {
        ReportStep("Started", ad);
        _messageBus->Notify(StartedVideo{VideoCategory});
        // This video is not in the counts yet, as CountVideo runs no earlier than OnVideoHidden.
        _messageBus->Notify(
            VideoPlaybackStartedEvent{_videoAdSystem->VideosWatchedToday(), _videoAdSystem->TotalVideosWatched()});
        Emit(_eventsEmitter, &Emitter::OnVideoDisplayed, ad);
    }

    void OnVideoClicked(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnVideoClicked, ad); }

    // Announces the reward but counts nothing. The count waits for OnVideoHidden, which is told
    // the outcome through videoWasRewarded.
    void OnVideoRewardReceived(const AdInfo& ad) override {
        ReportStep("Rewarded", ad);
        _messageBus->Notify(RewardedVideo{});
        Emit(_eventsEmitter, &Emitter::OnVideoRewardReceived, ad);
    }

    // Closes a video in a fixed order: the analytics step, EndedVideo, the count or the
    // cancellation, the finished event, and last the emitter. EndedVideo goes out whether or not
    // there was a reward, so a listener that acted on StartedVideo gets its counterpart either
    // way. For example, with videoWasRewarded false the Cancelled event is sent, CountVideo is
    // skipped, and VideoPlaybackFinishedEvent carries false.
    void OnVideoHidden(const AdInfo& ad, const std::string& context, bool videoWasRewarded) override {
        ReportStep("Ended", ad);
        _messageBus->Notify(EndedVideo{});
        if (videoWasRewarded) {
            CountVideo(ad, context);
        } else {
            _analyticsProvider->SendEvent(VideoAdEvent(VideoAction::Cancelled, context, ""));
        }
        // The counts are read after CountVideo, so they include whatever that call changed. Sent
        // any earlier, the event would carry the figures from before this video.
        _messageBus->Notify(VideoPlaybackFinishedEvent{videoWasRewarded, context, _videoAdSystem->VideosWatchedToday(),
                                                       _videoAdSystem->TotalVideosWatched()});
        Emit(_eventsEmitter, &Emitter::OnVideoFinished, ad, videoWasRewarded);
    }

    void OnVideoAdRevenuePaid(const AdInfo& ad) override {
        _revenueEventService->LogRevenueEvents(ad);
        SendAdViewedGoal(ad);
        Emit(_eventsEmitter, &Emitter::OnVideoRevenuePaid, ad);
    }

private:
    using Emitter = IVideoAdRewardedEventsEmitter;
    using VideoAction = VideoAdEvent::VIDEO_AD_EVENT_ACTION;

    void ReportStep(const std::string& name, const AdInfo& ad) const {
        _analyticsProvider->SendEvent(DesignEvent(name, {}, {VideoCategory, ad.AdProviderId, RewardedCategory}));
    }

    // Shared by failed loads and failed displays, so the two look alike in analytics and on the
    // bus. The error code becomes the event's name: a code of 204 gives "Error code: 204" under
    // Video, the provider's id, Rewarded Video and Failed.
    void ReportFailure(const AdErrorInfo& error) const {
        _analyticsProvider->SendEvent(DesignEvent(fmt::format("Error code: {}", error.MediatedNetworkErrorCode), {},
                                                  {VideoCategory, error.AdProviderId, RewardedCategory, "Failed"}));
        _messageBus->Notify(FailedVideo{});
    }

    // Runs only for a video that ended with a reward, and once for each such call of
    // OnVideoHidden, so a cancelled video adds nothing to the counters or the BI events.
    void CountVideo(const AdInfo& ad, const std::string& context) const {
        _analyticsProvider->SendEvent(VideoAdEvent(VideoAction::Saw, context, ad.AdProviderId));
        _biGameEventUseCases->EnqueueRewardedAdEvent(ad.Revenue, {context});
        // The revenue is cast to float for this call alone; the BI event above gets the figure as
        // it stands in the ad.
        _videoAdSystem->UpdateRewardedsValues(static_cast<float>(ad.Revenue));
        // A cancelled video never gets here, so it leaves the time of the last video as it was.
        _videoAdSystem->UpdateLastVideoWatchedTimestamp();
    }

    void SendAdViewedGoal(const AdInfo& ad) const {
        // Holds back the goal alone: LogRevenueEvents has already been called for the same ad, and
        // the emitter is still told afterwards.
        if (ad.IgnoreForAnalytics) {
            return;
        }
        // The map holds only text, so the revenue is converted for it, while SendAdViewed also
        // gets ad.Revenue itself.
        const Map<std::string, std::string> details{{"provider", ad.AdProviderId},
                                                    {"adUnit", ad.AdUnitIdentifier},
                                                    {"adNetwork", ad.NetworkName},
                                                    {"revenue", ToText(ad.Revenue)},
                                                    {"precision", ad.RevenuePrecision}};
        _progressGoalsSystem->SendAdViewed(ad.Revenue, _jsonSystem->SerializeObject(details));
    }

    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<IMessageBus> _messageBus;
    Inject<IJsonSystem> _jsonSystem;
    Inject<IProgressGoalsSystem> _progressGoalsSystem;
    Inject<AdRevenueEventsService> _revenueEventService;
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    Inject<Emitter> _eventsEmitter;
};

DESCRIBE(VideoAdRewardedEventsService) {
    INJECT(_analyticsProvider, _videoAdSystem, _messageBus, _jsonSystem, _progressGoalsSystem, _revenueEventService,
           _biGameEventUseCases);
    // Kept apart from the required dependencies above, which the methods dereference without a
    // test.
    INJECT_OPTIONAL(_eventsEmitter);
}

/// Reports the interstitials' revenue, and starts the pause between ads anew after each one.
class VideoAdInterstitialEventsService : public IVideoAdInterstitialEventsService {
public:
    static void Describe(Type<VideoAdInterstitialEventsService>& type);

    void OnInterstitialLoaded(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnInterstitialLoaded, ad); }

    void OnInterstitialLoadFailed(const AdErrorInfo& error) override {
        Emit(_eventsEmitter, &Emitter::OnInterstitialLoadFailed, error);
    }

    void OnInterstitialDisplayed(const AdInfo& ad) override {
        Emit(_eventsEmitter, &Emitter::OnInterstitialDisplayed, ad);
    }

    // A failed display does not touch the time of the last video, so an ad that was not shown does
    // not start the pause anew.
    void OnInterstitialDisplayFailed(const AdErrorInfo& error) override {
        Emit(_eventsEmitter, &Emitter::OnInterstitialDisplayFailed, error);
    }

    void OnInterstitialClicked(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnInterstitialClicked, ad); }

    void OnInterstitialHidden(const AdInfo& ad) override {
        // The time is taken when the ad is hidden, not when it appears, so the ad's own length
        // does not use up the pause. It is renewed before the emitter is told.
        _videoAdSystem->UpdateLastVideoWatchedTimestamp();
        Emit(_eventsEmitter, &Emitter::OnInterstitialHidden, ad);
    }

    void OnInterstitialRevenuePaid(const AdInfo& ad) override {
        Debug::LogFormat("#Video# Interstitial ad revenue paid: {0}", ad.ToString());
        _revenueEventsService->LogRevenueEvents(ad);
        Emit(_eventsEmitter, &Emitter::OnInterstitialRevenuePaid, ad);
    }

private:
    using Emitter = IVideoAdInterstitialEventsEmitter;

    Inject<VideoAdSystem> _videoAdSystem;
    Inject<AdRevenueEventsService> _revenueEventsService;
    Inject<Emitter> _eventsEmitter;
};

DESCRIBE(VideoAdInterstitialEventsService) {
    INJECT(_videoAdSystem, _revenueEventsService);
    INJECT_OPTIONAL(_eventsEmitter);
}

/// Reports the banner's revenue.
class VideoAdBannerEventsService : public IVideoAdBannerEventsService {
public:
    static void Describe(Type<VideoAdBannerEventsService>& type);

    void OnBannerLoaded(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnBannerLoaded, ad); }
    void OnBannerClicked(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnBannerClicked, ad); }
    void OnBannerExpanded(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnBannerExpanded, ad); }
    void OnBannerCollapsed(const AdInfo& ad) override { Emit(_eventsEmitter, &Emitter::OnBannerCollapsed, ad); }

    void OnBannerLoadFailed(const AdErrorInfo& error) override {
        Emit(_eventsEmitter, &Emitter::OnBannerLoadFailed, error);
    }

    // The one banner step that does more than inform the emitter. It leaves VideoAdSystem alone,
    // so banner revenue affects neither the video counters nor the pause.
    void OnBannerRevenuePaid(const AdInfo& ad) override {
        Debug::LogFormat("#Video# Banner revenue paid: {0}", ad.ToString());
        _revenueEventsService->LogRevenueEvents(ad);
        Emit(_eventsEmitter, &Emitter::OnBannerRevenuePaid, ad);
    }

private:
    using Emitter = IVideoAdBannerEventsEmitter;

    Inject<AdRevenueEventsService> _revenueEventsService;
    Inject<Emitter> _eventsEmitter;
};

DESCRIBE(VideoAdBannerEventsService) {
    INJECT(_revenueEventsService);
    INJECT_OPTIONAL(_eventsEmitter);
}

void VideoAdEventsServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IVideoAdRewardedEventsService>().To<VideoAdRewardedEventsService>();
    container.Bind<IVideoAdInterstitialEventsService>().To<VideoAdInterstitialEventsService>();
    container.Bind<IVideoAdBannerEventsService>().To<VideoAdBannerEventsService>();
    // Bound as itself, with no interface. All three services above inject it as required, so it
    // has to be bound along with them.
    container.Bind<AdRevenueEventsService>();
}

} // namespace game
