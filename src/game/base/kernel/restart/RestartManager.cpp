/*
 * Decides when the game runs one of its two restart lists. A long pause or a gap between frames
 * only records in `_awaySince` when the player left; the update then restarts once no errand,
 * video, loading park or running restart stands in the way. A sync error restarts at once, and a
 * long time without a touch runs the inactivity list. A task of the list is expected to call
 * OnRestarted, which clears the state so that a new absence can be noticed.
 */
#include "game/base/kernel/restart/RestartManager.h"

#include "engine/input/Input.h"
#include "engine/scene/Scene.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/video/VideoEvents.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

constexpr double SecondsBetweenDayChecks = 90;

/// A video pauses the app by itself for as long as it plays.
constexpr double LongestVideoSeconds = 90;

/// What an errand has brought may first ask the server.
constexpr double SecondsAfterErrand = 1;

} // namespace

DESCRIBE(RestartManager) {
    INJECT(_messageBus, _kernelSettings);
    INJECT_OPTIONAL(_serverTime, _user, _analyticsProvider);
    FIELDS(restartTasks, inactivityTasks);
}

void RestartManager::OnInject() {
    SubscribeToEvents();
    // Clearing the bus drops the subscriptions made here, so they are made anew each time.
    // SubscribeToEvents first removes its own, which keeps a handler from being added twice.
    _messageBus->Cleared().Add({this, &RestartManager::SubscribeToEvents});
}

void RestartManager::Restart() {
    _advertisement.reset();
    RunRestartList(*restartTasks);
}

void RestartManager::RestartByInactivityTimeout() {
    RunRestartList(*inactivityTasks);
}

std::optional<DateTime> RestartManager::AwaySince() {
    NoticeSleep(); // The first save after it may come before this frame's update.
    return _awaySince;
}

void RestartManager::OnAbsencePaid() {
    // A sleep has to be noticed before the moment is cleared, or else the next update would find
    // the same gap and ask for a restart that is already paid for.
    NoticeSleep();
    _awaySince.reset();
}

void RestartManager::OnRestarted() {
    IsDoingRestart = false;
    _awaySince.reset();
}

void RestartManager::DisableRestart() {
    SetIsInactivityCheckDisabled(true);
    _advertisement.emplace(eErrand::Outside);
}

void RestartManager::EnableRestart() {
    SetIsInactivityCheckDisabled(false);
    _advertisement.reset();
}

void RestartManager::SetIsInactivityCheckDisabled(bool isDisabled) {
    isInactivityCheckDisabled = isDisabled;
    _lastTouchTime = Time::SinceStart();
}

void RestartManager::SubscribeToEvents() {
    UnSubscribeToEvents();
    _messageBus->SubscribeToGlobalBus<SyncErrorEvent>({this, &RestartManager::OnSyncError});
    _messageBus->Subscribe<VideoPlaybackStartedEvent>({this, [this] { _isVideoBeingPlayed = true; }});
    _messageBus->Subscribe<VideoPlaybackFinishedEvent>({this, [this] { _isVideoBeingPlayed = false; }});
    _isSubscribedToEvents = true;
}

void RestartManager::UnSubscribeToEvents() {
    _messageBus->UnSubscribeAll(this);
    _isSubscribedToEvents = false;
}

void RestartManager::OnStart() {
    StartRoutine(ReportEachNewDay());
}

void RestartManager::OnAppPause(bool isPaused) {
    if (isPaused) {
        OnPause();
    } else {
        OnResume();
    }
}

void RestartManager::OnSyncError() {
    Debug::LogError("Sync Error event received");
    Restart();
}

void RestartManager::OnUpdate() {
    NoticeSleep();
    // Asked on each update and not only when an absence is pending, because the call also records
    // when an errand was last seen.
    const bool isBusy = IsBusy();
    if (_awaySince && !isBusy && !IsDoingRestart && !IsParkLoading()) {
        // This turns the inactivity check off, so the code below does not start the second list in
        // the same frame.
        RestartByMinimizedTimeout();
    }
    if (!_user) {
        return;
    }
    if (isInactivityCheckDisabled || isBusy || Input::WasPressed() || Input::WasReleased()) {
        _lastTouchTime = Time::SinceStart();
        return;
    }
    // With a limit of 60 and the last touch at second 100, the restart comes in the first frame
    // after second 160. A finger held down only delays it; the press and the release are what set
    // the clock back.
    const bool isIdleTooLong = Time::SinceStart() - _lastTouchTime > _kernelSettings->maxInactivityDuration;
    if (isIdleTooLong && !_user->isTutorialRunning && !Input::IsPressed()) {
        RestartByInactivityTimeout();
    }
}

void RestartManager::RunRestartList(TaskManager& list) {
    // The check stays off after the restart until a caller turns it on again.
    SetIsInactivityCheckDisabled(true);
    IsDoingRestart = true;
    Input::FeedCancel(); // Or else a button that is held would count as clicked when the park is taken down.
    list.StartTasks();
}

bool RestartManager::IsParkLoading() const {
    return static_cast<bool>(Scenes::FindLoaded(Scenes::NameAt(_kernelSettings->initialSceneId)));
}

bool RestartManager::IsBusy() {
    if (_isVideoBeingPlayed || Errand::IsExchangeUnderWay() || Errand::IsUnderWay(eErrand::Rewards)) {
        _lastErrandTime = Time::SinceStart();
    }
    // Busy for one more second after the last sighting: an errand last seen at second 20 blocks
    // until second 21. As the time starts at 0, the first second of the run counts as busy too.
    return Time::SinceStart() - _lastErrandTime < SecondsAfterErrand;
}

void RestartManager::OnPause() {
    _videoHasFocus = _isVideoBeingPlayed && !_videoHasFocus;
    if (_serverTime) {
        _pauseStartedTime = _serverTime->GetServerTime();
    }
}

void RestartManager::OnResume() {
    // Without this, NoticeSleep would take the pause for a sleep and ignore the longer time that a
    // video is allowed.
    _lastFrameRealTime = Time::RealSinceStart(); // A pause has a rule of its own.
    if (_serverTime) {
        _lastFrameTime = _serverTime->GetServerTime();
    }
    // With the default limit of 60, an ordinary pause may last 60 seconds and one caused by a
    // video 150. The exchange uses the allowance up, so the next pause has to earn it again.
    const double allowed =
        _kernelSettings->maxMinimizedDuration + (std::exchange(_videoHasFocus, false) ? LongestVideoSeconds : 0);
    // An absence already pending keeps its earlier start. A pause time exists only if the server
    // time was there to give it.
    if (!_awaySince && _pauseStartedTime &&
        (_serverTime->GetServerTime() - *_pauseStartedTime).TotalSeconds() > allowed) {
        _awaySince = _pauseStartedTime;
    }
}

/// A device can sleep without sending the app to the background first. The game then only finds a gap between frames.
void RestartManager::NoticeSleep() {
    const double now = Time::RealSinceStart();
    const bool hasSlept = now - std::exchange(_lastFrameRealTime, now) > _kernelSettings->maxMinimizedDuration;
    if (hasSlept && !_awaySince) {
        // The last frame before the gap is the latest moment at which the player was surely there.
        // It has to be read before it is overwritten below.
        _awaySince = _lastFrameTime;
    }
    if (_serverTime) {
        const DateTime time = _serverTime->GetServerTime();
        // Moving the start along keeps the length of the absence: away from 12:00 to 13:00 and
        // then held up for 30 seconds, it starts at 12:00:30 and is still one hour long. The frame
        // that finds a sleep is left out, since that gap is part of the absence.
        if (_awaySince && _lastFrameTime && !hasSlept && !IsDoingRestart) {
            *_awaySince += time - *_lastFrameTime; // The player is back, and the park earns until the restart.
        }
        _lastFrameTime = time;
    }
}

Routine RestartManager::ReportEachNewDay() {
    // Without analytics the routine ends at once. The stored day outlasts the run, so several runs
    // on one day send a single event, and a run shorter than the first wait sends none.
    while (_analyticsProvider) {
        co_await Seconds(SecondsBetweenDayChecks);
        const std::string today = DateTime::Now().Date().ToString();
        if (platform::Preferences::GetString(LAST_AWAKE_KEY_DAY) != today) {
            _analyticsProvider->SendEvent(DesignEvent("AWAKE", {}, {}, 0.0f));
            platform::Preferences::SetString(LAST_AWAKE_KEY_DAY, today);
        }
    }
}

} // namespace game
