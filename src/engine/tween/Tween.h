#pragma once

#include "engine/core/Routine.h"
#include "engine/tween/Ease.h"

#include <memory>

namespace engine {

struct Curve;
class Timeline;
class SequenceTimeline;

enum class LoopKind { Restart, Yoyo, Incremental };
ENUM_NAMES(LoopKind, Restart, Yoyo, Incremental);

/// Whether a jump in time runs the callbacks of the steps that it passes. The tween's own on-complete and on-kill run
/// either way.
enum class Callbacks { Skip, Run };

/// A change over time: of one value (see `Tweens`), or a sequence of other tweens, waits and callbacks.
///
///     _opening = NewSequence()
///                    .Append(Tweens::Scale(lid, 1.2f, 0.3f).SetEase(Ease::OutBack))
///                    .Join(Tweens::Fade(*_glow, 1, 0.3f))
///                    .AppendCallback({this, &Chest::ShowPrize});
///
/// It starts by itself at the next update, reads its start values then, and is killed when it completes. Whatever
/// happens in it happens in the order of time, however long a frame is, and at one time in the order of adding.
///
/// This is a handle: copies are the same tween, and an empty or killed one ignores every order.
class Tween {
public:
    static constexpr int Forever = -1;

    Tween() = default;
    explicit Tween(std::shared_ptr<Timeline> timeline) : _timeline(std::move(timeline)) {}

    // The steps of a sequence, which can be added until it starts. A tween that is added plays as a part of it.

    Tween Append(const Tween& tween) const;
    Tween AppendInterval(float seconds) const;
    Tween AppendCallback(const Action<>& callback) const;

    /// Starts together with the step that was appended last.
    Tween Join(const Tween& tween) const;
    Tween Insert(float atSeconds, const Tween& tween) const;
    Tween InsertCallback(float atSeconds, const Action<>& callback) const;
    Tween Prepend(const Tween& tween) const;
    Tween PrependInterval(float seconds) const;
    Tween PrependCallback(const Action<>& callback) const;

    // Settings. Give a tween its delay and loops before adding it to a sequence.

    /// By default a value eases `OutQuad` and a sequence is linear. See `Eased` for the overshoot.
    Tween SetEase(Ease ease, float overshoot = DefaultOvershoot) const;
    Tween SetEase(const Curve& curve) const;
    Tween SetDelay(float seconds) const;
    Tween SetLoops(int count, LoopKind kind = LoopKind::Restart) const;

    /// The end value counts from the start value.
    Tween SetRelative() const;

    /// Jumps to the end value now, and plays from there to where the value was.
    Tween From() const;

    Tween SetAutoKill(bool killsOnComplete) const;

    /// `Tweens` finds a tween by its id or its target, unless it is a part of a sequence.
    Tween SetId(std::string id) const;

    /// When its target or the linked object is destroyed, a tween ends without any of its callbacks. A sequence plays
    /// on without such a part.
    Tween SetTarget(const Object& target) const;
    Tween SetLink(const Object& owner) const;

    // Each replaces the earlier callback of its kind.

    Tween OnStart(const Action<>& callback) const;
    Tween OnUpdate(const Action<>& callback) const;
    Tween OnComplete(const Action<>& callback) const;
    Tween OnKill(const Action<>& callback) const;

    // Orders, which its own callbacks may give too.

    Tween Play() const;
    Tween Pause() const;
    void PlayForward() const;
    void PlayBackwards() const;
    void Restart() const;

    /// Goes back to its start values and pauses.
    void Rewind() const;

    /// Moves on by some time now, paused or not.
    void Advance(float seconds) const;
    void GoTo(float seconds, Callbacks callbacks = Callbacks::Skip) const;

    /// Jumps to the end. One that loops forever has none, and plays on.
    void Complete(Callbacks callbacks = Callbacks::Skip) const;

    /// Stops for good, where it stands.
    void Kill() const;

    /// Neither empty nor killed.
    bool IsActive() const;
    explicit operator bool() const { return IsActive(); }
    bool IsPlaying() const;
    bool IsComplete() const;

    /// In seconds, with the delay and all loops.
    float Duration() const;
    float Elapsed() const;

    /// `co_await tween` waits until it is complete or killed.
    Wait operator co_await() const;

    bool operator==(const Tween&) const = default;

private:
    template <class Change>
    Tween With(Change change) const;
    SequenceTimeline* OpenSequence() const;

    std::shared_ptr<Timeline> _timeline;
};

/// A tween that is made of steps.
using Sequence = Tween;

/// A sequence without steps yet. Left so, it completes at the next update.
Sequence NewSequence();

} // namespace engine
