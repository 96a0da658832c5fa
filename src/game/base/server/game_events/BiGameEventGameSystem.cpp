/*
 * Drives the queue of game events from the component's callbacks, and measures the time in focus
 * with two trackers. Losing the focus stops both trackers, queues the session and goal events, and
 * then saves the queue.
 */
#include "game/base/server/game_events/BiGameEventGameSystem.h"

#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"

namespace game {
namespace {

float Now() {
    return static_cast<float>(Time::RealSinceStart());
}

} // namespace

void ActiveTimeTracker::Pause(bool isPaused) {
    if (isPaused) {
        // A second pause in a row keeps the first moment, so no paused time is lost.
        timeAtPause = timeAtPause.value_or(Now());
    } else if (timeAtPause) {
        pausedDuration += Now() - *timeAtPause;
        timeAtPause.reset();
    }
}

float ActiveTimeTracker::GetActiveTime() const {
    // Paused from 100 to 120, the tracker gives 130 at 150, and gave a constant 100 during the
    // pause.
    return timeAtPause.value_or(Now()) - pausedDuration;
}

void ActiveTimeTracker::ResetActiveTime() {
    // Counts all time so far as paused. After a reset at 200, the active time at 230 is 30.
    pausedDuration = timeAtPause.value_or(Now());
}

DESCRIBE(BiGameEventGameSystem) {
    INJECT(_system, _useCases);
}

void BiGameEventGameSystem::OnStart() {
    _hasStarted = true;
    _system->Initialize();
}

void BiGameEventGameSystem::OnUpdate() {
    _system->Tick(Time::DeltaTime());
}

void BiGameEventGameSystem::OnAppFocus(bool hasFocus) {
    if (!_hasStarted) {
        return;
    }
    _sessionTracker.Pause(!hasFocus);
    _goalTracker.Pause(!hasFocus);
    if (!hasFocus) {
        _useCases->EnqueueEndSessionEvent(_sessionTracker.GetActiveTime());
        _useCases->EnqueueGoalDurationEvent();
        // Saved last, so that the events queued just above are stored as well.
        _system->SaveData();
    }
}

void BiGameEventGameSystem::OnDestroy() {
    if (_system) {
        _system->Dispose();
    }
}

REGISTER(BiGameEventModuleInstaller);

void BiGameEventModuleInstaller::InstallBindings(Container& container) {
    container.Install<BiGameEventDomainInstaller>();
    container.Install<BiGameEventUseCasesInstaller>();
}

} // namespace game
