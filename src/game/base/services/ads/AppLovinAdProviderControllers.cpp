/*
 * Drives rewarded videos, interstitials and the banner through the ad kit. Requests go to the kit
 * at once, while the results come back later as notifications, which the handlers turn into flags,
 * answers to the caller's callbacks and calls to the events service. The two full screen formats
 * run in a cycle: load, show, then load the next ad as soon as this one is hidden or has failed to
 * appear, with growing pauses after failed loads. They also hold off a restart of the game from
 * the start of a show until it ends. The banner has neither the cycle nor the hold.
 */
#include "game/base/services/ads/AppLovinAdProviderControllers.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/restart/RestartManager.h"

namespace game {

using platform::AdEvents;
using platform::AdKit;

namespace {

using FullScreenController = AppLovinFullScreenAdProviderController;
using RewardedController = AppLovinRewardedAdProviderController;
using InterstitialController = AppLovinInterstitialAdProviderController;
using BannerController = AppLovinBannerAdProviderController;

/// The wait after a failed load doubles this often, from 2 seconds to 64.
constexpr int MostDoublings = 6;

// Any position other than TOP counts as the bottom.
platform::BannerPlace PlaceOf(EBannerPosition position) {
    return position == EBannerPosition::TOP ? platform::BannerPlace::TopCenter : platform::BannerPlace::BottomCenter;
}

} // namespace

AppLovinAdProviderController::AppLovinAdProviderController(EAdType type, std::string adUnitId)
    : _type(type), _adUnitId(std::move(adUnitId)) {}

void AppLovinAdProviderController::Initialize() {
    _isAdAvailable = false;
    _isShowingAd = false;
    _onAdLoaded = nullptr;
    _onAdShown = nullptr;
    // The subscription comes before the load, so that no answer to that load can be missed. Both
    // calls are virtual and reach the subclass, which would not work from the base constructor.
    Subscribe(AdKit::Default().EventsOf(KitFormat()));
    Load();
}

void AppLovinAdProviderController::Dispose() {
    // Removes by owner: On registers each handler under this controller, so the handlers need not
    // be listed here.
    AdKit::Default().EventsOf(KitFormat()).RemoveAllOf(this);
}

void AppLovinAdProviderController::LoadAd(const Action<bool>& onAdLoaded) {
    // A new request replaces the callback of an earlier one that is still waiting, and that one
    // then gets no answer.
    _onAdLoaded = onAdLoaded;
    Load();
}

platform::AdFormat AppLovinAdProviderController::KitFormat() const {
    using enum platform::AdFormat;
    return _type == EAdType::Rewarded ? Rewarded : _type == EAdType::Interstitial ? Interstitial : Banner;
}

// Ads that cover the screen.

DESCRIBE(AppLovinFullScreenAdProviderController) {
    INJECT(_restartManager);
}

FullScreenController::AppLovinFullScreenAdProviderController(EAdType type, std::string adUnitId,
                                                             Component& routineRunner)
    : AppLovinAdProviderController(type, std::move(adUnitId)), _routineRunner(&routineRunner) {}

void FullScreenController::ShowAd(const std::string& context, const Action<bool>& onAdShown) {
    _context = context;
    _onAdShown = onAdShown;
    // The callback, the flag and the hold on restarts are in place before the kit is asked, so a
    // notification finds them set however soon it comes. Each end of a show has to lift the hold
    // again, or the game could not restart.
    _isShowingAd = true;
    _restartManager->DisableRestart();
    AdKit::Default().Show(KitFormat(), _adUnitId);
}

void FullScreenController::Load() {
    _isAdAvailable = false;
    // A load that starts now makes a waiting reload pointless. Stopping it keeps a second request
    // from following later.
    std::exchange(_pendingReload, {}).Stop();
    AdKit::Default().Load(KitFormat(), _adUnitId);
}

// Marks the ad as unavailable and tries again after a pause that doubles with each failure in a
// row. An older pause is stopped first, so at most one is running.
void FullScreenController::ScheduleReload() {
    _isAdAvailable = false;
    ++_retryAttempt;
    _pendingReload.Stop();
    // The attempt is counted before it is used, so the first failure waits 1 << 1 = 2 seconds and
    // the third 8. From the sixth on it stays at 64: the ninth gives min(6, 9) = 6.
    _pendingReload = _routineRunner->StartRoutine(ReloadAfter(1 << std::min(MostDoublings, _retryAttempt)));
}

Routine FullScreenController::ReloadAfter(double seconds) {
    co_await Seconds(seconds);
    // Load stops whatever routine _pendingReload holds, and that is this very one. Emptying the
    // handle first keeps the routine from stopping itself in the middle.
    _pendingReload = {};
    Load();
}

// Closes a show: requests the next ad and lifts the hold that ShowAd placed on restarts. Load is
// virtual, so for interstitials it also clears _isShowingAd.
void FullScreenController::PrepareNextAd() {
    Load();
    _restartManager->EnableRestart();
}

// Rewarded videos.

DESCRIBE(AppLovinRewardedAdProviderController) {
    INJECT(_eventsService);
}

RewardedController::AppLovinRewardedAdProviderController(std::string adUnitId, Component& routineRunner)
    : FullScreenController(EAdType::Rewarded, std::move(adUnitId), routineRunner) {}

void RewardedController::Subscribe(AdEvents& events) {
    On(events.loaded, &RewardedController::OnLoaded);
    On(events.loadFailed, &RewardedController::OnLoadFailed);
    On(events.displayed, &RewardedController::OnDisplayed);
    On(events.displayFailed, &RewardedController::OnDisplayFailed);
    On(events.clicked, &RewardedController::OnClicked);
    On(events.rewardReceived, &RewardedController::OnRewardReceived);
    On(events.hidden, &RewardedController::OnHidden);
    On(events.revenuePaid, &RewardedController::OnRevenuePaid);
}

void RewardedController::ShowAd(const std::string& context, const Action<bool>& onAdShown) {
    // Forgets the reward of the previous video, so that one closed early cannot pass for watched.
    _rewarded = false;
    FullScreenController::ShowAd(context, onAdShown);
}

void RewardedController::OnLoaded(const AdInfo& ad) {
    _isAdAvailable = true;
    _isShowingAd = false;
    // The next failure starts again with the shortest pause.
    _retryAttempt = 0;
    // The callback is taken out before it is called, so one LoadAd gets one answer and the
    // automatic reloads that follow do not repeat it. The flags are set earlier, so the callback
    // already sees the ad as available.
    std::exchange(_onAdLoaded, nullptr)(true);
    _eventsService->OnVideoLoadSuccess(ad);
}

void RewardedController::OnLoadFailed(const AdErrorInfo& error) {
    ScheduleReload();
    // A failed load that arrives during a show ends that show without a reward. Restarts are
    // enabled directly and not through PrepareNextAd, which would load at once and cancel the
    // pause just scheduled.
    if (_isShowingAd) {
        EndShow(false);
        _restartManager->EnableRestart();
    } else {
        std::exchange(_onAdLoaded, nullptr)(false);
    }
    _eventsService->OnVideoLoadFailed(error);
}

void RewardedController::OnDisplayed(const AdInfo& ad) {
    _rewarded = false;
    _eventsService->OnVideoDisplayed(ad);
}

void RewardedController::OnDisplayFailed(const AdErrorInfo& error) {
    EndShow(false);
    _eventsService->OnVideoDisplayFailed(error);
    PrepareNextAd();
}

void RewardedController::OnRewardReceived(const AdInfo& ad) {
    _eventsService->OnVideoRewardReceived(ad);
    // Only notes the reward; the caller hears of it in OnHidden, once the video is closed. The
    // reward therefore has to arrive before the video is hidden to count.
    _rewarded = true;
}

void RewardedController::OnHidden(const AdInfo& ad) {
    // The caller gets its answer first, then the events service, and the next load comes last.
    EndShow(_rewarded);
    _eventsService->OnVideoHidden(ad, _context, _rewarded);
    PrepareNextAd();
}

// Ends the show and answers the caller once. The flag is cleared and the callback taken out before
// the call, so a callback that starts another show keeps the new flag and its own new callback.
void RewardedController::EndShow(bool isRewarded) {
    _isShowingAd = false;
    // The park is paused until the events service hears of the end, so a caller that throws must not prevent that.
    Guarded("video reward", [&] { std::exchange(_onAdShown, nullptr)(isRewarded); });
}

// Interstitials.

DESCRIBE(AppLovinInterstitialAdProviderController) {
    INJECT(_eventsService);
}

InterstitialController::AppLovinInterstitialAdProviderController(std::string adUnitId, Component& routineRunner)
    : FullScreenController(EAdType::Interstitial, std::move(adUnitId), routineRunner) {}

void InterstitialController::Subscribe(AdEvents& events) {
    On(events.loaded, &InterstitialController::OnLoaded);
    On(events.loadFailed, &InterstitialController::OnLoadFailed);
    On(events.displayed, &InterstitialController::OnDisplayed);
    On(events.displayFailed, &InterstitialController::OnDisplayFailed);
    On(events.clicked, &InterstitialController::OnClicked);
    On(events.hidden, &InterstitialController::OnHidden);
    On(events.revenuePaid, &InterstitialController::OnRevenuePaid);
}

void InterstitialController::Load() {
    Debug::LogFormat("#Video# Loading Interstitial. Attempt: {}", _retryAttempt);
    // Clearing the flag here means that PrepareNextAd also ends the show, so the handlers below
    // need not do it themselves.
    _isShowingAd = false;
    FullScreenController::Load();
}

void InterstitialController::OnLoaded(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial loaded");
    _retryAttempt = 0;
    _isAdAvailable = true;
    // Unlike with rewarded videos the callback stays in place, so automatic reloads report to it
    // too, until LoadAd or Initialize replaces it.
    _onAdLoaded(true);
    _eventsService->OnInterstitialLoaded(ad);
}

void InterstitialController::OnLoadFailed(const AdErrorInfo& error) {
    Debug::Log("#Video# Failed to load interstitial" + error.Message);
    ScheduleReload();
    _onAdLoaded(false);
    _eventsService->OnInterstitialLoadFailed(error);
}

void InterstitialController::OnDisplayed(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial displayed");
    // An ad on screen is used up, so it stops counting as available now and not only when the next
    // load begins.
    _isAdAvailable = false;
    _isShowingAd = true;
    _eventsService->OnInterstitialDisplayed(ad);
}

void InterstitialController::OnDisplayFailed(const AdErrorInfo& error) {
    Debug::Log("#Video# Interstitial failed to display");
    // Runs before the callback, so the caller already finds the show ended, restarts enabled and
    // the next ad requested.
    PrepareNextAd();
    _onAdShown(false);
    _eventsService->OnInterstitialDisplayFailed(error);
}

void InterstitialController::OnClicked(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial clicked");
    _eventsService->OnInterstitialClicked(ad);
}

void InterstitialController::OnHidden(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial hidden");
    PrepareNextAd();
    // An interstitial has no reward to earn, so being hidden after display is enough for true.
    _onAdShown(true);
    _eventsService->OnInterstitialHidden(ad);
}

// The banner.

DESCRIBE(AppLovinBannerAdProviderController) {
    INJECT(_eventsService);
}

BannerController::AppLovinBannerAdProviderController(std::string adUnitId, EBannerPosition defaultBannerPosition)
    : AppLovinAdProviderController(EAdType::Banner, std::move(adUnitId)),
      _defaultBannerPosition(defaultBannerPosition) {}

void BannerController::Subscribe(AdEvents& events) {
    On(events.loaded, &BannerController::OnLoaded);
    On(events.loadFailed, &BannerController::OnLoadFailed);
    On(events.clicked, &BannerController::OnClicked);
    On(events.expanded, &BannerController::OnExpanded);
    On(events.collapsed, &BannerController::OnCollapsed);
    On(events.revenuePaid, &BannerController::OnRevenuePaid);
}

void BannerController::Load() {
    // Loading a banner means creating it at its default place. ShowBanner can move it later
    // without creating it anew.
    AdKit::Default().CreateBanner(_adUnitId, PlaceOf(_defaultBannerPosition));
    AdKit::Default().SetBannerParameter(_adUnitId, "adaptive_banner", "true");
}

void BannerController::ShowAd(const std::string& context, const Action<bool>& onAdShown) {
    ShowBanner(context, _defaultBannerPosition, onAdShown);
}

void BannerController::ShowBanner(const std::string& context, EBannerPosition position,
                                  const Action<bool>& onBannerShown) {
    _context = context;
    _isShowingAd = true;
    // The caller is answered at once, before the kit is asked to show the banner, so true means
    // that the request was made and not that an ad is visible. The callback is not stored.
    onBannerShown(true);

    AdKit& kit = AdKit::Default();
    // The banner is moved and given its background before it is shown, so it does not first appear
    // in the old place.
    kit.MoveBanner(_adUnitId, PlaceOf(position));
    kit.SetBannerBackground(_adUnitId, Color::Rgb(0x000000));
    kit.ShowBanner(_adUnitId);
}

void BannerController::HideBanner() {
    _isShowingAd = false;
    AdKit::Default().HideBanner(_adUnitId);
}

void BannerController::OnLoaded(const AdInfo& ad) {
    Debug::Log("#Video# Banner loaded");
    _isAdAvailable = true;
    _onAdLoaded(true);
    _eventsService->OnBannerLoaded(ad);
}

void BannerController::OnLoadFailed(const AdErrorInfo& error) {
    Debug::Log("#Video# Banner load failed " + error.Message);
    // No reload is scheduled here; the pauses and retries belong to the full screen formats.
    _isAdAvailable = false;
    _onAdLoaded(false);
    _eventsService->OnBannerLoadFailed(error);
}

void BannerController::OnClicked(const AdInfo& ad) {
    Debug::Log("#Video# Banner clicked");
    _eventsService->OnBannerClicked(ad);
}

void BannerController::OnExpanded(const AdInfo& ad) {
    Debug::Log("#Video# Banner expanded");
    // The flag follows the kit's notifications as well as ShowBanner and HideBanner, so whichever
    // came last decides what IsShowingAd returns.
    _isShowingAd = true;
    _eventsService->OnBannerExpanded(ad);
}

void BannerController::OnCollapsed(const AdInfo& ad) {
    Debug::Log("#Video# Banner collapsed");
    _isShowingAd = false;
    _eventsService->OnBannerCollapsed(ad);
}

} // namespace game
