#pragma once

#include "game/base/services/timers/ITimerSystem.h"

namespace game {

/// A timer of the pool.
class Timer : public ITimer {
public:
    /// Readies a new or disposed timer for its next user.
    void Reset(float notifyPeriod);
    void Tick(float deltaTime);

    float NotifyPeriod() const override { return _notifyPeriod; }
    void SetNotifyPeriod(float seconds) override;
    Event<>& OnNotifyAction() override { return _notifyAction; }
    bool IsDisposed() const override { return _isDisposed; }
    bool IsPlaying() const override { return _isPlaying; }

    void Play() override;
    void Pause() override;
    void Stop() override;
    void Dispose() override;

private:
    bool IsUsable() const;
    void ResolveAccumulatedTime();

    float _accumulatedTime = 0;
    float _notifyPeriod = 1;
    Event<> _notifyAction;
    bool _isDisposed = false;
    bool _isPlaying = false;
};

/// Reuses the timers that were disposed. One that is handed out during a tick runs from the next tick on.
class TimerSystem : public ITimerSystem {
public:
    void Initialize() override;
    Ref<ITimer> GetTimer(float notifyPeriod) override;
    void Tick(float deltaTime) override;
    void Dispose() override;

private:
    List<Ref<Timer>> _activeTimers;
    List<Ref<Timer>> _pool;
};

/// Binds the timers.
struct TimerModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
