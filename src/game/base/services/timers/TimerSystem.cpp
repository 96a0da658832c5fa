/*
 * Runs repeating timers on the time handed to Tick and recycles the disposed ones. A playing timer
 * gathers time and raises its event once per full period. Dispose clears and marks a timer, and
 * the next system tick moves it to the pool, where GetTimer finds it.
 */
#include "game/base/services/timers/TimerSystem.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

void Timer::Reset(float notifyPeriod) {
    // Cleared first, since Stop on a disposed timer would only log an error.
    _isDisposed = false;
    Stop();
    SetNotifyPeriod(notifyPeriod);
}

void Timer::Tick(float deltaTime) {
    if (_isPlaying) {
        _accumulatedTime += deltaTime;
        ResolveAccumulatedTime();
    }
}

void Timer::SetNotifyPeriod(float seconds) {
    // Written as a negation so that NaN is refused too; a period of 0 would keep
    // ResolveAccumulatedTime looping without end.
    if (!(seconds > 0)) {
        throw Error("A timer's period must be above 0, and {} is not", seconds);
    }
    _notifyPeriod = seconds;
    ResolveAccumulatedTime();
}

void Timer::Play() {
    if (IsUsable()) {
        _isPlaying = true;
    }
}

void Timer::Pause() {
    if (IsUsable()) {
        _isPlaying = false;
    }
}

void Timer::Stop() {
    if (IsUsable()) {
        _isPlaying = false;
        _accumulatedTime = 0;
    }
}

void Timer::Dispose() {
    if (_isDisposed) {
        return;
    }
    Stop();
    _notifyAction.Clear();
    _isDisposed = true;
}

bool Timer::IsUsable() const {
    if (_isDisposed) {
        Debug::LogError("Accessing diposed timer");
    }
    return !_isDisposed;
}

void Timer::ResolveAccumulatedTime() {
    // With a period of 2 and 5 gathered, the event is raised twice and 1 is kept. A listener that
    // stops the timer sets the time to 0, which ends the loop.
    while (_accumulatedTime >= _notifyPeriod) {
        // Taken off first, since a listener may stop the timer or change its period.
        _accumulatedTime -= _notifyPeriod;
        _notifyAction.Invoke();
    }
}

void TimerSystem::Initialize() {
    Dispose();
}

Ref<ITimer> TimerSystem::GetTimer(float notifyPeriod) {
    const Ref<Timer> timer = _pool.IsEmpty() ? New<Timer>() : _pool.TakeLast();
    timer->Reset(notifyPeriod);
    return _activeTimers.Add(timer);
}

void TimerSystem::Tick(float deltaTime) {
    // Walks a copy, because a listener may call GetTimer, which adds to the active list.
    for (const Ref<Timer>& timer : List(_activeTimers)) {
        timer->Tick(deltaTime);
    }
    const auto isDisposed = [](const Ref<Timer>& timer) { return timer->IsDisposed(); };
    _pool.AddRange(_activeTimers.Where(isDisposed));
    _activeTimers.RemoveAll(isDisposed);
}

void TimerSystem::Dispose() {
    for (const Ref<Timer>& timer : _activeTimers) {
        timer->Dispose();
    }
    _activeTimers.Clear();
    _pool.Clear();
}

void TimerModuleInstaller::InstallBindings(Container& container) {
    container.Bind<ITimerSystem>().To<TimerSystem>();
}

} // namespace game
