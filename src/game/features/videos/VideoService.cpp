/*
 * Takes a video from request to outcome and hands that outcome first to the caller, then to the
 * events emitter. Ordinary videos count as watched at once while no-ads is active; premium ones go
 * past that check but can be skipped for gems. Both kinds share ShowMeasuredVideo, which settles
 * owed videos, turns down requests when none is available and holds real ones to a minimum time on
 * the server's clock. The ad revenue lives in the ad system, and this code only copies it to and
 * from the save record.
 */
#include "engine/tween/Tweens.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/VideoEventsEmitter.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

namespace {

/// A video that is over sooner, by the server's clock, earns nothing.
constexpr int MinimumWatchingSeconds = 15;

constexpr const char* AdsSeenStatistic = "ADS_SEEN";
constexpr const char* PremiumVideoContext = "GACHA_SUPER_VIDEO";
// Serves both as the source of the gem spending and as the first part of the pair that describes
// it.
constexpr const char* SkipSource = "PREMIUM_VIDEO_SKIP";

} // namespace

DESCRIBE(VideoServicePersistentData) {
    FIELDS(adRevenue);
}

/// Skips videos for the owner of the no-ads purchase, and while a no-ads item lasts.
class VideoSkipService : public IVideoSkipService {
public:
    static void Describe(Type<VideoSkipService>& type);

    bool ShouldSkipVideo() const override { return _noAdsSale->SkipAds() || _noAdsItems->IsAnyNoAdsItemActive(); }

private:
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<NoAdsItemsService> _noAdsItems;
};

DESCRIBE(VideoSkipService) {
    INJECT(_noAdsSale, _noAdsItems);
}

/// Decides whether a video is skipped, and whether one that was shown counts.
class VideoService : public IVideoService {
public:
    static void Describe(Type<VideoService>& type);

    int TotalVideosWatched() const override;
    double AdRevenue() const override { return _videoAdSystem->AdRevenue(); }
    bool HasNoAdsActive() const override { return _skipService->ShouldSkipVideo(); }
    // Only the purchase counts here. With just a no-ads item running, HasNoAdsActive is true and
    // this is false.
    bool HasPermanentNoAds() const override { return _noAdsSale->SkipAds(); }
    bool IsVideoAvailable() const override { return _videoAdSystem->IsVideoAvailable(); }
    void ShowVideo(const std::string& context, const Action<bool>& onVideoShown) override;
    bool IsPremiumVideo(const std::string& context) const override { return context == PremiumVideoContext; }
    void ShowPremiumVideo(const std::string& context, const Action<bool>& onVideoShown) override;
    void PayToSkipPremiumVideo(const std::string& context, const Action<bool>& onVideoSkipped) override;
    Ref<VideoServicePersistentData> GeneratePersistentData() override;
    void LoadPersistentData(const Ref<VideoServicePersistentData>& record) override;

private:
    void ShowMeasuredVideo(const std::string& context, const Action<bool>& onOutcome);

    Inject<IVideoEventsEmitter> _eventsEmitter;
    Inject<GemSpendingService> _gemSpending;
    Inject<IVideoSkipService> _skipService;
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<MarketSystem> _marketSystem;
    Inject<ICurrenciesSystem> _currencies;
    Inject<ConversorsUseCases> _conversors;
};

DESCRIBE(VideoService) {
    INJECT(_eventsEmitter, _gemSpending, _skipService, _videoAdSystem, _serverTime, _noAdsSale, _marketSystem,
           _currencies, _conversors);
}

// The statistic is a double, so it is rounded and then checked against its int form. A value such
// as 3000000000 has no equal int, so it is logged and the largest int is returned instead.
int VideoService::TotalVideosWatched() const {
    const double count = Round(_marketSystem->GetStatistic(AdsSeenStatistic));
    if (ToInt(count) != count) {
        Debug::LogErrorFormat("The statistic {} is out of range: {}", AdsSeenStatistic, count);
        return std::numeric_limits<int>::max();
    }
    return ToInt(count);
}

// The caller is told before the emitter, so whatever it grants for the video is already in place
// when the emitter reacts. With no-ads active the outcome is a success, and both are told before
// this method returns.
void VideoService::ShowVideo(const std::string& context, const Action<bool>& onVideoShown) {
    const auto onOutcome = [this, context, onVideoShown](bool isEarned) {
        onVideoShown(isEarned);
        if (isEarned) {
            _eventsEmitter->OnVideoShownSuccess(context);
        } else {
            _eventsEmitter->OnVideoShownError();
        }
    };
    if (HasNoAdsActive()) {
        onOutcome(true);
    } else {
        ShowMeasuredVideo(context, {this, onOutcome});
    }
}

// No-ads is not consulted here, so even its owner goes through the measured path. The outcome goes
// to the premium events, not to those of ordinary videos.
void VideoService::ShowPremiumVideo(const std::string& context, const Action<bool>& onVideoShown) {
    const auto onOutcome = [this, context, onVideoShown](bool isEarned) {
        onVideoShown(isEarned);
        if (isEarned) {
            _eventsEmitter->OnPremiumVideoShownSuccess(context);
        } else {
            _eventsEmitter->OnPremiumVideoShownError();
        }
    };
    ShowMeasuredVideo(context, {this, onOutcome});
}

// Calls onOutcome either at once or when the ad closes, so callers must be ready for both.
void VideoService::ShowMeasuredVideo(const std::string& context, const Action<bool>& onOutcome) {
    // Asked before availability, since an owed video needs no ad to be ready. It counts as earned
    // without a show and without the minimum time.
    if (_videoAdSystem->TakeOwedVideo()) {
        onOutcome(true);
        return;
    }
    if (!IsVideoAvailable()) {
        onOutcome(false); // While another one is showing, the ad system would not answer.
        return;
    }
    // Fixed before the ad opens and kept in the callback. With a start at 1000 the earliest end is
    // 1015: a rewarded close at 1014 earns nothing, one at 1015 counts.
    const int earliestEnd = _serverTime->GetServerTimestamp() + MinimumWatchingSeconds;
    const auto onClosed = [this, earliestEnd, onOutcome](bool isRewarded) {
        // Both conditions must hold: a long stay without the ad system's reward earns nothing
        // either.
        onOutcome(isRewarded && _serverTime->GetServerTimestamp() >= earliestEnd);
    };
    _videoAdSystem->ShowVideo(context, {this, onClosed});
}

void VideoService::PayToSkipPremiumVideo(const std::string& context, const Action<bool>& onVideoSkipped) {
    // Worked out once from the context, so the amount that is checked is also the amount that is
    // spent.
    const int price = _conversors->CalculateResourceConvertPrize(CurrencyIds::Gems, context);
    // As with a shown video, the caller hears first and the emitter second, on payment and on
    // refusal alike.
    const auto onPaid = [this, context, onVideoSkipped] {
        onVideoSkipped(true);
        _eventsEmitter->OnPremiumVideoSkipSuccess(context);
    };
    const auto onRefused = [this, onVideoSkipped] {
        onVideoSkipped(false);
        _eventsEmitter->OnPremiumVideoSkipError();
    };
    if (_currencies->HasAmount(CurrencyIds::Gems, price)) {
        _gemSpending->SpendFor(SkipSource, price, {SkipSource, context}, {this, onPaid}, {this, onRefused});
    }
}

Ref<VideoServicePersistentData> VideoService::GeneratePersistentData() {
    const auto record = New<VideoServicePersistentData>();
    record->adRevenue = _videoAdSystem->AdRevenue();
    return record;
}

// Revenue only ever rises through a load. A record of 1.0 against a current 2.5 is ignored, while
// one of 4.0 replaces it; a null record changes nothing.
void VideoService::LoadPersistentData(const Ref<VideoServicePersistentData>& record) {
    if (record && record->adRevenue > _videoAdSystem->AdRevenue()) {
        _videoAdSystem->SetAdRevenue(record->adRevenue);
    }
}

// Users of these services ask for the interfaces, so another implementation can be put in their
// place here alone.
void VideoInstaller::InstallBindings(Container& container) {
    container.Bind<IVideoService>().To<VideoService>();
    container.Bind<IVideoSkipService>().To<VideoSkipService>();
    container.Bind<IVideoEventsEmitter>().To<VideoEventsEmitter>();
}

} // namespace game
