/*
 * Takes an interstitial through its loads and shows by answering the kit's notifications. A
 * successful load ends the run of retries, a failed one books the next try, and both hiding and a
 * failed display start the next load before the caller is told. The caller hears true once the ad
 * was hidden and false if it failed to display; the events service is told last in each handler.
 */
#include "game/base/services/ads/AppLovinInterstitialAdProviderController.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(AppLovinInterstitialAdProviderController) {
    INJECT(_eventsService);
}

AppLovinInterstitialAdProviderController::AppLovinInterstitialAdProviderController(std::string adUnitId,
                                                                                   Component& routineRunner)
    : AppLovinFullScreenAdProviderController(EAdType::Interstitial, std::move(adUnitId), routineRunner) {}

void AppLovinInterstitialAdProviderController::Subscribe(platform::AdEvents& events) {
    On(events.loaded, &AppLovinInterstitialAdProviderController::OnLoaded);
    On(events.loadFailed, &AppLovinInterstitialAdProviderController::OnLoadFailed);
    On(events.displayed, &AppLovinInterstitialAdProviderController::OnDisplayed);
    On(events.displayFailed, &AppLovinInterstitialAdProviderController::OnDisplayFailed);
    On(events.clicked, &AppLovinInterstitialAdProviderController::OnClicked);
    On(events.hidden, &AppLovinInterstitialAdProviderController::OnHidden);
    On(events.revenuePaid, &AppLovinInterstitialAdProviderController::OnRevenuePaid);
}

void AppLovinInterstitialAdProviderController::Load() {
    Debug::LogFormat("#Video# Loading Interstitial. Attempt: {}", _retryAttempt);
    // Marks the end of a show: PrepareNextAd comes here through the virtual call, and the silence
    // watch stops waiting once this is false.
    _isShowingAd = false;
    AppLovinFullScreenAdProviderController::Load();
}

void AppLovinInterstitialAdProviderController::OnLoaded(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial loaded");
    // The next failure starts again from the 2 second wait.
    _retryAttempt = 0;
    _isAdAvailable = true;
    _onAdLoaded(true);
    _eventsService->OnInterstitialLoaded(ad);
}

void AppLovinInterstitialAdProviderController::OnLoadFailed(const AdErrorInfo& error) {
    Debug::Log("#Video# Failed to load interstitial" + error.Message);
    // Comes before the callback, so that IsAdAvailable already answers false there.
    ScheduleReload();
    _onAdLoaded(false);
    _eventsService->OnInterstitialLoadFailed(error);
}

void AppLovinInterstitialAdProviderController::OnDisplayed(const AdInfo& ad) {
    AppLovinFullScreenAdProviderController::OnDisplayed(ad);
    Debug::Log("#Video# Interstitial displayed");
    // The ad is spent once it is on screen; the next one becomes available through OnLoaded.
    _isAdAvailable = false;
    _isShowingAd = true;
    _eventsService->OnInterstitialDisplayed(ad);
}

void AppLovinInterstitialAdProviderController::OnDisplayFailed(const AdErrorInfo& error) {
    Debug::Log("#Video# Interstitial failed to display");
    // Lowers the showing flag and allows restart before the callback runs, so the callback finds
    // the show over.
    PrepareNextAd();
    _onAdShown(false);
    _eventsService->OnInterstitialDisplayFailed(error);
}

void AppLovinInterstitialAdProviderController::OnClicked(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial clicked");
    _eventsService->OnInterstitialClicked(ad);
}

void AppLovinInterstitialAdProviderController::OnHidden(const AdInfo& ad) {
    Debug::Log("#Video# Interstitial hidden");
    PrepareNextAd();
    _onAdShown(true);
    _eventsService->OnInterstitialHidden(ad);
}

} // namespace game
