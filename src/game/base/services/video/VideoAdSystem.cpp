/*
 * Picks an ad network for each request and keeps the player's ad counters. Initialize comes first:
 * it reads the server's order of networks and starts each one after giving it the player's id. A
 * request then goes through the networks in that order until one accepts it, with the context and
 * banner position kept in members on the way. Counters, revenue and owed videos live in the device
 * preferences and so outlast the session.
 */
#include "game/base/services/video/VideoAdSystem.h"

#include "game/base/data/model/ConfigurationStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/video/VideoAdProvider.h"
#include "platform/device/Preferences.h"
#include "platform/kits/AnalyticsKit.h"
#include "platform/kits/AttributionKit.h"

namespace game {

using platform::Preferences;

namespace {

constexpr const char* WatchedTodayKey = "VIDEO/WATCHED_VIDEOS_TODAY";
constexpr const char* WatchedTotalKey = "VIDEO/WATCHED_VIDEOS_TOTAL";
constexpr const char* OwedKey = "VIDEO/OWED_VIDEOS";
constexpr const char* AdRevenueKey = "VIDEO/AD_REVENUE";
constexpr const char* ResetDateKey = "VideoAdSystem_lastWatchedVideosResetDate";

} // namespace

DESCRIBE(VideoAdSystem) {
    FIELDS(adProviders);
    INJECT(_userModel, _gameStaticModel, _serverTime, _analyticsProvider);
}

void VideoAdSystem::Initialize() {
    ResetDayCounterOnNewDay();
    ReadProvidersOrder();
    // Replies are counted afresh, so that each start can report once whether videos are available.
    _adProviderReplies = 0;
    _adProviderTracked = false;
    for (const Ref<VideoAdProvider>& provider : adProviders) {
        if (provider) {
            provider->SetUserId(_userModel->id_user);
            provider->Initialize();
        }
    }
    // The start counts like a watched video, so the first interstitial has to wait for the least
    // interval too.
    UpdateLastVideoWatchedTimestamp();
}

void VideoAdSystem::ResetDayCounterOnNewDay() {
    const int now = _serverTime->GetServerTimestamp();
    // On the first run today is stored, and the comparison below then finds no new day.
    if (!Preferences::HasKey(ResetDateKey)) {
        Preferences::SetInt(ResetDateKey, now);
    }
    // Calendar days are compared, not a span of 24 hours: a stored 23:59 and a present 0:01 are
    // already different days.
    if (DateTime::FromUnixSeconds(Preferences::GetInt(ResetDateKey)).Date() != DateTime::FromUnixSeconds(now).Date()) {
        Preferences::SetInt(ResetDateKey, now);
        SetVideosWatchedToday(0);
    }
}

void VideoAdSystem::ReadProvidersOrder() {
    // Cleared so that a second start does not append the same order again.
    _adProvidersOrder.Clear();
    for (const std::string& name : _gameStaticModel->GetConfiguration()->video_ad_providers_order) {
        // ToEnum falls back to MaxServiceId for an unknown name, and such names are skipped. If
        // none remains, the order stays empty and ProvidersInOrder uses the full list.
        if (const EProvider provider = ToEnum(name, EProvider::MaxServiceId); provider != EProvider::MaxServiceId) {
            _adProvidersOrder.Add(provider);
        }
    }
}

void VideoAdSystem::Dispose() {
    for (const Ref<VideoAdProvider>& provider : adProviders) {
        if (provider) {
            provider->Dispose();
        }
    }
}

bool VideoAdSystem::IsAdAvailable(EAdType type) const {
    return adProviders.Any([type](const Ref<VideoAdProvider>& provider) { return provider->IsAdAvailable(type); });
}

bool VideoAdSystem::IsShowingAd(EAdType type) const {
    return adProviders.Any([type](const Ref<VideoAdProvider>& provider) { return provider->IsShowingAd(type); });
}

void VideoAdSystem::ShowVideo(const std::string& context, const Action<bool>& onVideoShown) {
    if (!_gameStaticModel->GetConfiguration()->video_ads_enabled) {
        onVideoShown(false);
        return;
    }
    if (!IsShowingVideo() && !Dispatch(EAdType::Rewarded, context, onVideoShown)) {
        onVideoShown(false); // The server's order may name only networks that this version lacks.
    }
}

void VideoAdSystem::ShowInterstitial(const std::string& context, const Action<bool>& onInterstitialShown) {
    if (!IsShowingInterstitial()) {
        // The result is not needed here, because the shared rules in VideoAdProvider call back
        // with false themselves when they refuse.
        Dispatch(EAdType::Interstitial, context, onInterstitialShown);
    }
}

void VideoAdSystem::ShowBanner(const std::string& context, EBannerPosition position,
                               const Action<bool>& onBannerShown) {
    // A banner on screen counts as success and stays where it is; the new position is not applied.
    if (IsShowingBanner()) {
        onBannerShown(true);
        return;
    }
    // Set before Dispatch, which has no parameter for it; Offer reads it from the member.
    _bannerPosition = position;
    Dispatch(EAdType::Banner, context, onBannerShown);
}

void VideoAdSystem::HideBanner() {
    // The network that shows the banner is not remembered, so each one is asked.
    for (const Ref<VideoAdProvider>& provider : adProviders) {
        if (provider->IsShowingAd(EAdType::Banner)) {
            provider->HideBanner();
        }
    }
}

List<Ref<VideoAdProvider>> VideoAdSystem::ProvidersInOrder() const {
    // Without a usable order from the server, the networks are tried as adProviders lists them.
    if (_adProvidersOrder.IsEmpty()) {
        return adProviders;
    }
    List<Ref<VideoAdProvider>> providers;
    for (const EProvider network : _adProvidersOrder) {
        // Networks that the order does not name are left out. An order of IronSource, AppLovinMax
        // with an adapter for the second alone gives a list of one.
        providers.AddRange(adProviders.Where([network](const auto& other) { return other->AdProvider() == network; }));
    }
    return providers;
}

bool VideoAdSystem::Dispatch(EAdType type, const std::string& context, const Action<bool>& onShown) {
    _context = context;
    for (const Ref<VideoAdProvider>& provider : ProvidersInOrder()) {
        // The first network that accepts ends the search, and the later ones are not asked.
        if (Offer(*provider, type, onShown)) {
            return true;
        }
    }
    return false;
}

bool VideoAdSystem::Offer(VideoAdProvider& provider, EAdType type, const Action<bool>& onShown) const {
    switch (type) {
    case EAdType::Rewarded:
        return provider.ShowVideo(_context, onShown);
    case EAdType::Interstitial:
        return provider.ShowInterstitial(_context, onShown);
    case EAdType::Banner:
        return provider.ShowBanner(_context, _bannerPosition, onShown);
    }
    // Reached by a value without a case above, such as one newly added to EAdType.
    Debug::LogErrorFormat("#Video# Not showing any ad because ad type {0} behaviour was not defined", EnumName(type));
    onShown(false);
    return false;
}

int VideoAdSystem::VideosWatchedToday() const {
    return Preferences::GetInt(WatchedTodayKey);
}

void VideoAdSystem::SetVideosWatchedToday(int count) {
    Preferences::SetInt(WatchedTodayKey, count);
}

int VideoAdSystem::TotalVideosWatched() {
    return Preferences::GetInt(WatchedTotalKey);
}

void VideoAdSystem::SetTotalVideosWatched(int count) {
    Preferences::SetInt(WatchedTotalKey, count);
}

float VideoAdSystem::AdRevenue() const {
    return Preferences::GetFloat(AdRevenueKey);
}

void VideoAdSystem::SetAdRevenue(float revenue) {
    Preferences::SetFloat(AdRevenueKey, revenue);
}

void VideoAdSystem::OweVideo() {
    Preferences::SetInt(OwedKey, Preferences::GetInt(OwedKey) + 1);
}

bool VideoAdSystem::TakeOwedVideo() {
    // Holds the count before the deduction: with 1 owed, 0 is stored and the answer is still true.
    // With 0 owed nothing is written, so the count does not fall below 0.
    const int owed = Preferences::GetInt(OwedKey);
    if (owed > 0) {
        Preferences::SetInt(OwedKey, owed - 1);
    }
    return owed > 0;
}

void VideoAdSystem::CheckAdProvidersTracked(bool videoReceived) {
    ++_adProviderReplies;
    // Reports Available at the first network that has a video, or NoVideos once the last one has
    // replied without any. With three networks, the replies false, true report Available at the
    // second, and three times false reports NoVideos at the third.
    if (_adProviderTracked || !(videoReceived || _adProviderReplies == adProviders.Count())) {
        return;
    }
    // Set before sending, so that later replies of this start add no second event.
    _adProviderTracked = true;
    using enum VideoAdEvent::VIDEO_AD_EVENT_ACTION;
    _analyticsProvider->SendEvent(VideoAdEvent(videoReceived ? Available : NoVideos, "", ""));
}

void VideoAdSystem::UpdateRewardedsValues(float adRevenue) {
    // A video without revenue leaves the sum alone but still counts as watched below.
    if (adRevenue > 0) {
        SetAdRevenue(AdRevenue() + adRevenue);
    }
    SetVideosWatchedToday(VideosWatchedToday() + 1);
    SetTotalVideosWatched(TotalVideosWatched() + 1);
    // Comes last, because the goals are checked against the total just stored.
    SendNextMilestone();
}

void VideoAdSystem::SendNextMilestone() const {
    // Sends at most one goal per call, the first in the list that is reached and not yet sent. If
    // goals of 5 and 10, in that order, were both open at a total of 10, the 5 would go now and
    // the 10 after the next video.
    for (const int goal : AD_WATCHED_GOAL) {
        const std::string name = fmt::format("ad_watched_{0}", goal);
        if (!Preferences::GetBool(name) && TotalVideosWatched() >= goal) {
            platform::AnalyticsKit::LogEvent(name);
            platform::AttributionKit::SendEvent(name);
            // The stored flag keeps a goal from being sent again, also after a restart.
            Preferences::SetBool(name, true);
            return;
        }
    }
}

void VideoAdSystem::UpdateLastVideoWatchedTimestamp() {
    // Taken from the server's clock, since VideoAdProvider subtracts it from server time to space
    // the interstitials.
    _lastVideoWatchedTimestamp = _serverTime->GetServerTimestamp();
}

} // namespace game
