/*
 * Carries a rewarded video from load to close and tells analytics, the message bus, VideoAdSystem
 * and at last an emitter, if one is bound. A reward is only announced when it is received; the
 * video is counted when it is hidden, and only if the caller says it was rewarded. Revenue comes
 * in as a step of its own and goes to the revenue service and the progress goals, apart from the
 * revenue that the count uses.
 */
#include "game/base/services/ads/VideoAdRewardedEventsService.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/server/ProgressGoalsSystem.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/ads/AdRevenueEventsService.h"
#include "game/base/services/ads/EmitIfBound.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/base/services/video/VideoEvents.h"

namespace game {

namespace {

constexpr const char* VideoCategory = "Video";
constexpr const char* RewardedCategory = "Rewarded Video";

} // namespace

/// Turns the steps of a rewarded video into analytics, the bus events that pause the park, and the video counters.
class VideoAdRewardedEventsService : public IVideoAdRewardedEventsService {
public:
    static void Describe(Type<VideoAdRewardedEventsService>& type);

    void OnVideoLoadSuccess(const AdInfo& ad) override {
        _videoAdSystem->CheckAdProvidersTracked(true);
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoReceived, ad);
    }

    void OnVideoLoadFailed(const AdErrorInfo& error) override {
        // VideoAdSystem is told of the failed load before analytics, the bus and the emitter are.
        _videoAdSystem->CheckAdProvidersTracked(false);
        ReportFailure(error);
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoNotReceived, error);
    }

    void OnVideoDisplayFailed(const AdErrorInfo& error) override {
        ReportFailure(error);
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoDisplayFailed, error);
    }

    void OnVideoDisplayed(const AdInfo& ad) override {
        ReportStep("Started", ad);
        _messageBus->Notify(StartedVideo{VideoCategory});
        // The counts are those from before this video, which is counted in OnVideoHidden at the
        // earliest.
        _messageBus->Notify(
            VideoPlaybackStartedEvent{_videoAdSystem->VideosWatchedToday(), _videoAdSystem->TotalVideosWatched()});
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoDisplayed, ad);
    }

    void OnVideoClicked(const AdInfo& ad) override { EmitIfBound(_eventsEmitter, &Emitter::OnVideoClicked, ad); }

    void OnVideoRewardReceived(const AdInfo& ad) override {
        ReportStep("Rewarded", ad);
        _messageBus->Notify(RewardedVideo{});
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoRewardReceived, ad);
    }

    // Either CountVideo or the Cancelled event runs, never both. EndedVideo precedes them and goes
    // out in both cases, while VideoPlaybackFinishedEvent follows them and tells its listeners
    // which case it was.
    void OnVideoHidden(const AdInfo& ad, const std::string& context, bool videoWasRewarded) override {
        ReportStep("Ended", ad);
        _messageBus->Notify(EndedVideo{});
        if (videoWasRewarded) {
            CountVideo(ad, context);
        } else {
            _analyticsProvider->SendEvent(VideoAdEvent(VideoAction::Cancelled, context, ""));
        }
        // Has to stay below CountVideo, which updates VideoAdSystem; the counts sent here are read
        // from there.
        _messageBus->Notify(VideoPlaybackFinishedEvent{videoWasRewarded, context, _videoAdSystem->VideosWatchedToday(),
                                                       _videoAdSystem->TotalVideosWatched()});
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoFinished, ad, videoWasRewarded);
    }

    void OnVideoAdRevenuePaid(const AdInfo& ad) override {
        _revenueEventService->LogRevenueEvents(ad);
        SendAdViewedGoal(ad);
        EmitIfBound(_eventsEmitter, &Emitter::OnVideoRevenuePaid, ad);
    }

private:
    using Emitter = IVideoAdRewardedEventsEmitter;
    using VideoAction = VideoAdEvent::VIDEO_AD_EVENT_ACTION;

    void ReportStep(const std::string& name, const AdInfo& ad) const {
        _analyticsProvider->SendEvent(DesignEvent(name, {}, {VideoCategory, ad.AdProviderId, RewardedCategory}));
    }

    // Sends FailedVideo for a failed load as well as a failed display, so a listener cannot tell
    // from this message alone whether a video was about to play.
    void ReportFailure(const AdErrorInfo& error) const {
        _analyticsProvider->SendEvent(DesignEvent(fmt::format("Error code: {}", error.MediatedNetworkErrorCode), {},
                                                  {VideoCategory, error.AdProviderId, RewardedCategory, "Failed"}));
        _messageBus->Notify(FailedVideo{});
    }

    // Counts a video that was watched to its reward: analytics and BI first, then the counters and
    // the time of the last video. OnVideoHidden is the only caller, so a second hidden call for
    // the same video would count it again.
    void CountVideo(const AdInfo& ad, const std::string& context) const {
        _analyticsProvider->SendEvent(VideoAdEvent(VideoAction::Saw, context, ad.AdProviderId));
        _biGameEventUseCases->EnqueueRewardedAdEvent(ad.Revenue, {context});
        _videoAdSystem->UpdateRewardedsValues(static_cast<float>(ad.Revenue));
        _videoAdSystem->UpdateLastVideoWatchedTimestamp();
    }

    void SendAdViewedGoal(const AdInfo& ad) const {
        // An ad marked this way sends no goal, though its revenue has gone to LogRevenueEvents by
        // now and the emitter will still hear of it.
        if (ad.IgnoreForAnalytics) {
            return;
        }
        // Every value here is text, so the revenue goes through ToText; SendAdViewed gets the
        // number too.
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
    // Left unbound, the emitter is skipped and the game's own reactions still run.
    INJECT_OPTIONAL(_eventsEmitter);
}

void VideoAdRewardedEventsServiceInstaller::InstallBindings(Container& container) {
    // Binds just this service; the dependencies it injects as required need bindings of their own.
    container.Bind<IVideoAdRewardedEventsService>().To<VideoAdRewardedEventsService>();
}

} // namespace game
