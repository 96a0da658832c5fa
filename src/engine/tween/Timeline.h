#pragma once

#include "engine/tween/Curve.h"
#include "engine/tween/Tweens.h"

namespace engine {

/// Tweens count in whole microseconds, so that steps which meet in time meet exactly.
using Ticks = int64_t;

inline constexpr Ticks TicksPerSecond = 1'000'000;
inline constexpr Ticks BeforeStart = -1;
inline constexpr Ticks Endless = 1'000'000'000 * TicksPerSecond;

Ticks ToTicks(double seconds);

/// What a `Tween` is a handle of: its settings, where it stands, and its loops. Only the tween folder uses it.
class Timeline {
public:
    /// One move in time, which an order from inside a callback cuts short.
    struct Pass {
        bool IsCutShort() const { return root._orders != orders; }

        const Timeline& root;
        int orders;
        Callbacks callbacks;
    };

    virtual ~Timeline() = default;

    Ticks Length() const;
    Ticks Elapsed() const { return std::max<Ticks>(_elapsed, 0); }
    bool HasStarted() const { return _hasStarted; }
    bool IsComplete() const { return _isComplete; }

    /// Killed, or without its target or link.
    bool IsOver() const { return _isKilled || HasLostObject(); }

    /// Plays to a time, stopping wherever something happens on the way, and overrides any move that is under way.
    void MoveTo(Ticks time, Callbacks callbacks);
    void Advance(Ticks ticks);
    void Kill();

    /// For a sequence to move its parts: one hop, which goes no further than `NextStop`.
    void Seek(Ticks time, const Pass& pass);
    Ticks NextStop() const;

    /// Lets go of all that its callbacks hold, once it is over.
    virtual void Release();

    std::string id;
    Weak<Object> target;
    Weak<Object> link;
    Ticks delay = 0;
    int loops = 1;
    LoopKind loopKind = LoopKind::Restart;
    Ease ease = Ease::Linear;
    float overshoot = DefaultOvershoot;
    std::optional<Curve> curve;
    bool isPlaying = true;
    bool isBackwards = false;
    bool isUnscaled = false;
    bool isManual = false;
    bool isNested = false;
    bool killsOnComplete = true;
    Action<> onStart;
    Action<> onUpdate;
    Action<> onLoopComplete;
    Action<> onComplete;
    Action<> onKill;

protected:
    static void Call(const Action<>& callback);

    bool IsEased() const { return curve || ease != Ease::Linear; }
    float EasedProgress(Ticks time) const;
    int Cycle() const { return _cycle; }

    /// Shows a time within one loop, or `BeforeStart`.
    virtual void Show(Ticks time, const Pass& pass) = 0;
    virtual void ReadStartValues() {}
    virtual Ticks NextInnerStop() const { return _cycleLength; }
    virtual void KillParts() {}

    Ticks _cycleLength = 0;

private:
    bool HasLostObject() const;
    bool IsMirrored() const { return loopKind == LoopKind::Yoyo && _cycle % 2 == 1; }
    bool Halts(const Pass& pass) const { return _isKilled || pass.IsCutShort(); }
    void ShowCycle(Ticks time, const Pass& pass);
    void TurnToCycle(int cycle, const Pass& pass);
    void Notify(const Action<>& callback, const Pass& pass);

    Ticks _elapsed = BeforeStart;
    int _cycle = 0;
    int _orders = 0;
    bool _hasStarted = false;
    bool _isComplete = false;
    bool _isKilled = false;
};

/// Changes one value from what it is at the start to an end value.
class ValueTimeline final : public Timeline {
public:
    using Getter = std::function<TweenValue()>;
    using Setter = std::function<void(const TweenValue&)>;

    /// The value on the way, where that is not a straight line.
    using Course = std::function<TweenValue(const TweenValue& start, const TweenValue& end, float progress)>;

    ValueTimeline(Getter get, Setter set, const TweenValue& end, Ticks length, Course course);

    void PlayFromEnd();
    void Release() override;

    bool isRelative = false;

private:
    void ReadStartValues() override;
    void Show(Ticks time, const Pass& pass) override;

    Getter _get;
    Setter _set;
    Course _course;
    TweenValue _start{};
    TweenValue _end;
    bool _hasStartValue = false;
};

/// Plays tweens and callbacks, each at its time.
class SequenceTimeline final : public Timeline {
public:
    Ticks LastAppendedAt() const { return _lastAppendedAt; }

    /// A step is a part, a callback, or neither for an interval.
    struct Step {
        Ticks length = 0;
        std::shared_ptr<Timeline> part;
        Action<> callback;
        Ticks start = 0;
        bool isReached = false;
    };

    void Append(Step step);
    void Prepend(Step step);
    void Insert(Ticks start, Step step);
    void Release() override;

private:
    void Show(Ticks time, const Pass& pass) override;
    Ticks NextInnerStop() const override;
    void KillParts() override;
    void PlayStep(Step& step, Ticks time, const Pass& pass);

    std::vector<Step> _steps; ///< By start, and then in the order of adding.
    Ticks _lastAppendedAt = 0;
    Ticks _shown = BeforeStart;
};

} // namespace engine
