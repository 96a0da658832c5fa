#pragma once

#include "game/Game.h"

namespace game {

/// A repeating timer on playing time.
class ITimer : public virtual Object {
public:
    virtual float NotifyPeriod() const = 0;

    /// Time that has gathered counts against the new period at once. Throws unless it is above 0.
    virtual void SetNotifyPeriod(float seconds) = 0;

    /// Raised once for every period that has passed.
    virtual Event<>& OnNotifyAction() = 0;
    virtual bool IsDisposed() const = 0;
    virtual bool IsPlaying() const = 0;

    virtual void Play() = 0;
    virtual void Pause() = 0;

    /// Also forgets the time that has gathered.
    virtual void Stop() = 0;

    /// Gives the timer back. Let go of it, since it will be handed to somebody else.
    virtual void Dispose() = 0;
};

/// Hands out timers, and runs them with the park.
class ITimerSystem : public virtual Object {
public:
    virtual void Initialize() = 0;

    /// A stopped timer without listeners.
    virtual Ref<ITimer> GetTimer(float notifyPeriod) = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
};

} // namespace game
