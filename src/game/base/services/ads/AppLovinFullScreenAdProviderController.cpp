/*
 * Runs the cycle of a full-screen ad: load, show, wait for its end, load the next. Two routines on
 * the runner support it: one repeats failed loads after a growing wait, the other ends a show that
 * the kit leaves unanswered. Derived classes must lower _isShowingAd when a show ends, since the
 * watch takes that as the answer.
 */
#include "game/base/services/ads/AppLovinFullScreenAdProviderController.h"

#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/services/OutsideAnswer.h"

namespace game {

using platform::AdKit;

namespace {

/// The wait after a failed load doubles this often, from 2 seconds to 64.
constexpr int MostDoublings = 6;

} // namespace

DESCRIBE(AppLovinFullScreenAdProviderController) {
    INJECT(_restartManager);
}

AppLovinFullScreenAdProviderController::AppLovinFullScreenAdProviderController(EAdType type, std::string adUnitId,
                                                                               Component& routineRunner)
    : AppLovinAdProviderController(type, std::move(adUnitId)), _routineRunner(&routineRunner) {}

void AppLovinFullScreenAdProviderController::ShowAd(const std::string& context, const Action<bool>& onAdShown) {
    _context = context;
    _onAdShown = onAdShown;
    _isShowingAd = true;
    _isOnScreen = false;
    _restartManager->DisableRestart();
    AdKit::Default().Show(KitFormat(), _adUnitId);
    // A watch left from an earlier show would read the flag just raised for this one and could end
    // it too soon.
    _silenceWatch.Stop();
    _silenceWatch = _routineRunner->StartRoutine(EndWhenSilent());
}

/// The network may show nothing, or not say that its ad has gone.
Routine AppLovinFullScreenAdProviderController::EndWhenSilent() {
    if (co_await AwaitOutsideAnswer([this] { return !_isShowingAd; })) {
        co_return;
    }
    if (_isOnScreen) {
        // Takes the path of a real notification with an empty kit record, so the caller is
        // answered and restart is allowed again.
        OnHidden(AdInfo::From(std::nullopt));
    } else {
        OnDisplayFailed(AdErrorInfo::From({.code = -1, .message = "Nothing was shown", .networkCode = -1}));
    }
}

void AppLovinFullScreenAdProviderController::Load() {
    _isAdAvailable = false;
    std::exchange(_pendingReload, {}).Stop();
    AdKit::Default().Load(KitFormat(), _adUnitId);
}

void AppLovinFullScreenAdProviderController::ScheduleReload() {
    _isAdAvailable = false;
    ++_retryAttempt;
    _pendingReload.Stop();
    // The count is raised first, so the first failure waits 1 << 1 = 2 seconds, the third 8, and
    // the sixth and later ones 64.
    _pendingReload = _routineRunner->StartRoutine(ReloadAfter(1 << std::min(MostDoublings, _retryAttempt)));
}

Routine AppLovinFullScreenAdProviderController::ReloadAfter(double seconds) {
    co_await Seconds(seconds);
    // Load stops the pending reload, which is this very routine, so the handle is let go first.
    _pendingReload = {};
    Load();
}

void AppLovinFullScreenAdProviderController::PrepareNextAd() {
    Load();
    _restartManager->EnableRestart();
}

} // namespace game
