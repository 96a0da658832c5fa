#pragma once

#include "game/base/services/video/IVideoAdProvider.h"

namespace game {

class IAnalyticsProvider;
class IGameStaticModel;
class ServerTimeController;
class UserModel;
class VideoAdProvider;

/// The one front of advertising. It offers each request to the ad networks in the server's order, and counts the videos
/// that the player has watched.
class VideoAdSystem : public Component {
public:
    /// The totals of watched videos that are each reported once.
    static constexpr std::array AD_WATCHED_GOAL{5, 10, 20};

    static void Describe(Type<VideoAdSystem>& type);

    void Initialize();
    void Dispose();

    bool IsVideoAvailable() const { return IsAdAvailable(EAdType::Rewarded) && !IsShowingVideo(); }
    bool IsInterstitialAvailable() const { return IsAdAvailable(EAdType::Interstitial); }
    bool IsBannerAvailable() const { return IsAdAvailable(EAdType::Banner); }

    bool IsShowingVideo() const { return IsShowingAd(EAdType::Rewarded); }
    bool IsShowingInterstitial() const { return IsShowingAd(EAdType::Interstitial); }
    bool IsShowingBanner() const { return IsShowingAd(EAdType::Banner); }

    /// Calls back with whether the reward was earned; not at all while another one is showing.
    void ShowVideo(const std::string& context, const Action<bool>& onVideoShown = {});

    /// Does not call back while another one is showing.
    void ShowInterstitial(const std::string& context, const Action<bool>& onInterstitialShown = {});
    void ShowBanner(const std::string& context, EBannerPosition position = EBannerPosition::BOTTOM,
                    const Action<bool>& onBannerShown = {});
    void HideBanner();

    // The counters, which are kept with the preferences. A new day is noticed only by `Initialize`.
    int VideosWatchedToday() const;
    void SetVideosWatchedToday(int count);
    static int TotalVideosWatched();
    void SetTotalVideosWatched(int count);
    float AdRevenue() const; ///< In US dollars.
    void SetAdRevenue(float revenue);
    bool IsMaxWatchedVideosReached() const { return false; }
    int LastVideoWatchedTimestamp() const { return _lastVideoWatchedTimestamp; }

    /// A video that has earned a reward which the player did not get pays for the next one that is asked for.
    void OweVideo();
    bool TakeOwedVideo(); ///< False when none is owed.

    /// Takes one network's answer to a load, and reports once whether there are videos at all.
    void CheckAdProvidersTracked(bool videoReceived);

    /// Counts a video that has earned its reward.
    void UpdateRewardedsValues(float adRevenue);
    void UpdateLastVideoWatchedTimestamp();

private:
    bool IsAdAvailable(EAdType type) const;
    bool IsShowingAd(EAdType type) const;
    void ResetDayCounterOnNewDay();
    void ReadProvidersOrder();
    List<Ref<VideoAdProvider>> ProvidersInOrder() const;
    /// Whether a network has accepted the request.
    bool Dispatch(EAdType type, const std::string& context, const Action<bool>& onShown);
    bool Offer(VideoAdProvider& provider, EAdType type, const Action<bool>& onShown) const;
    void SendNextMilestone() const;

    Array<Ref<VideoAdProvider>> adProviders;
    Inject<UserModel> _userModel;
    Inject<IGameStaticModel> _gameStaticModel;
    Inject<ServerTimeController> _serverTime;
    Inject<IAnalyticsProvider> _analyticsProvider;

    List<EProvider> _adProvidersOrder;
    int _adProviderReplies = 0;
    bool _adProviderTracked = false;
    std::string _context;
    EBannerPosition _bannerPosition = EBannerPosition::BOTTOM;
    int _lastVideoWatchedTimestamp = 0;
};

} // namespace game
