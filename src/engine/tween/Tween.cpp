/*
 * Turns calls on a tween handle into changes of the timeline behind it. Settings and orders go
 * through `With`, which leaves an empty handle or a timeline that is over alone. Steps go through
 * `OpenSequence`, which takes them only until the sequence starts. Seconds become whole ticks on
 * the way in and seconds again on the way out. Copies of a handle share one timeline, so a change
 * through one shows in all.
 */
#include "engine/tween/Tween.h"

#include "engine/core/Log.h"
#include "engine/tween/TweenService.h"

namespace engine {
namespace {

using Step = SequenceTimeline::Step;

/// Takes a tween out of the frame's hands. An empty or killed one makes a step of no length.
Step PartStep(const std::shared_ptr<Timeline>& part, const Timeline& sequence) {
    if (!part || part->IsOver()) {
        return {};
    }
    // A part is moved by its sequence, so a second owner would move it twice. The check also keeps
    // a sequence from holding a shared pointer to itself.
    if (part->isNested || part.get() == &sequence) {
        throw Error("A tween can be a part of only one other sequence");
    }
    // From here the service skips the timeline and drops it at its next sweep, so the step's
    // shared pointer keeps it alive. The length is taken once, now.
    part->isNested = true;
    return {.length = part->Length(), .part = part};
}

ValueTimeline& AsValue(Timeline& timeline) {
    auto* value = dynamic_cast<ValueTimeline*>(&timeline);
    if (!value) {
        throw Error("A sequence has no start or end value");
    }
    return *value;
}

} // namespace

Sequence NewSequence() {
    return PerRun<TweenService>().Add(std::make_shared<SequenceTimeline>());
}

// The copy also keeps the timeline alive until the change returns, and handing it back makes a
// chained `Pause` or `Play` reach the same tween.
template <class Change>
Tween Tween::With(Change change) const {
    const Tween self = *this; // A callback may overwrite the handle that the order came through.
    if (self.IsActive()) {
        change(*self._timeline);
    }
    return self;
}

// Null tells the caller to leave the step out. The started check comes before the cast, so a value
// tween that already runs gets the warning, and only one that has not started throws.
SequenceTimeline* Tween::OpenSequence() const {
    if (!IsActive() || _timeline->HasStarted()) {
        Log::Warning("A step was left out of a sequence that has started or was killed");
        return nullptr;
    }
    auto* sequence = dynamic_cast<SequenceTimeline*>(_timeline.get());
    if (!sequence) {
        throw Error("Only a sequence has steps");
    }
    return sequence;
}

Tween Tween::Append(const Tween& tween) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        // `PartStep` runs only for an open sequence. A refused tween is therefore not marked as
        // nested and goes on by itself.
        sequence->Append(PartStep(tween._timeline, *sequence));
    }
    return *this;
}

Tween Tween::AppendInterval(float seconds) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Append({.length = ToTicks(seconds)});
    }
    return *this;
}

Tween Tween::AppendCallback(const Action<>& callback) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Append({.callback = callback});
    }
    return *this;
}

Tween Tween::Join(const Tween& tween) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Insert(sequence->LastAppendedAt(), PartStep(tween._timeline, *sequence));
    }
    return *this;
}

Tween Tween::Insert(float atSeconds, const Tween& tween) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Insert(ToTicks(atSeconds), PartStep(tween._timeline, *sequence));
    }
    return *this;
}

Tween Tween::InsertCallback(float atSeconds, const Action<>& callback) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Insert(ToTicks(atSeconds), {.callback = callback});
    }
    return *this;
}

Tween Tween::Prepend(const Tween& tween) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Prepend(PartStep(tween._timeline, *sequence));
    }
    return *this;
}

Tween Tween::PrependInterval(float seconds) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Prepend({.length = ToTicks(seconds)});
    }
    return *this;
}

Tween Tween::PrependCallback(const Action<>& callback) const {
    if (SequenceTimeline* sequence = OpenSequence()) {
        sequence->Prepend({.callback = callback});
    }
    return *this;
}

Tween Tween::SetEase(Ease ease, float overshoot) const {
    return With([&](Timeline& timeline) {
        timeline.ease = ease;
        timeline.overshoot = overshoot;
        // An ease replaces an earlier curve. Left in place, the curve would make even
        // `Ease::Linear` count as eased.
        timeline.curve.reset();
    });
}

Tween Tween::SetEase(const Curve& curve) const {
    return With([&](Timeline& timeline) { timeline.curve = curve; });
}

Tween Tween::SetDelay(float seconds) const {
    return With([&](Timeline& timeline) { timeline.delay = ToTicks(seconds); });
}

Tween Tween::SetLoops(int count, LoopKind kind) const {
    return With([&](Timeline& timeline) {
        // -5 becomes `Forever`, 0 becomes 1 and 3 stays 3, so a count of 0 does not get through.
        timeline.loops = count < 0 ? Forever : std::max(count, 1);
        timeline.loopKind = kind;
    });
}

Tween Tween::SetRelative() const {
    return With([&](Timeline& timeline) { AsValue(timeline).isRelative = true; });
}

Tween Tween::From() const {
    return With([&](Timeline& timeline) { AsValue(timeline).PlayFromEnd(); });
}

Tween Tween::SetAutoKill(bool killsOnComplete) const {
    return With([&](Timeline& timeline) { timeline.killsOnComplete = killsOnComplete; });
}

Tween Tween::SetId(std::string id) const {
    return With([&](Timeline& timeline) { timeline.id = std::move(id); });
}

Tween Tween::SetTarget(const Object& target) const {
    return With([&](Timeline& timeline) { timeline.target = const_cast<Object*>(&target); });
}

Tween Tween::SetLink(const Object& owner) const {
    return With([&](Timeline& timeline) { timeline.link = const_cast<Object*>(&owner); });
}

Tween Tween::OnStart(const Action<>& callback) const {
    return With([&](Timeline& timeline) { timeline.onStart = callback; });
}

Tween Tween::OnUpdate(const Action<>& callback) const {
    return With([&](Timeline& timeline) { timeline.onUpdate = callback; });
}

Tween Tween::OnComplete(const Action<>& callback) const {
    return With([&](Timeline& timeline) { timeline.onComplete = callback; });
}

Tween Tween::OnKill(const Action<>& callback) const {
    return With([&](Timeline& timeline) { timeline.onKill = callback; });
}

Tween Tween::Play() const {
    // A forward tween at its end has nowhere to go and stays stopped, while a backwards one may
    // leave the end. The direction must therefore be set before this runs.
    return With([&](Timeline& timeline) { timeline.isPlaying = timeline.isBackwards || !timeline.IsComplete(); });
}

Tween Tween::Pause() const {
    return With([&](Timeline& timeline) { timeline.isPlaying = false; });
}

void Tween::PlayForward() const {
    With([](Timeline& timeline) { timeline.isBackwards = false; }).Play();
}

void Tween::PlayBackwards() const {
    With([](Timeline& timeline) { timeline.isBackwards = true; }).Play();
}

void Tween::Restart() const {
    // `Play` refuses a complete forward tween, and `Rewind` ends in a pause, so the rewind has to
    // come first.
    Rewind();
    PlayForward();
}

void Tween::Rewind() const {
    With([](Timeline& timeline) { timeline.MoveTo(BeforeStart, Callbacks::Skip); }).Pause();
}

void Tween::Advance(float seconds) const {
    With([&](Timeline& timeline) { timeline.Advance(ToTicks(seconds)); });
}

void Tween::GoTo(float seconds, Callbacks callbacks) const {
    With([&](Timeline& timeline) { timeline.MoveTo(ToTicks(seconds), callbacks); });
}

void Tween::Complete(Callbacks callbacks) const {
    With([&](Timeline& timeline) {
        // A complete tween is skipped, so its callbacks do not run a second time, and an endless
        // one keeps its playing flag.
        if (!timeline.IsComplete() && timeline.Length() < Endless) {
            timeline.isPlaying = false; // So that no pause from a callback can hold it up.
            timeline.MoveTo(timeline.Length(), callbacks);
        }
    });
}

void Tween::Kill() const {
    With([](Timeline& timeline) { timeline.Kill(); });
}

bool Tween::IsActive() const {
    return _timeline && !_timeline->IsOver();
}

bool Tween::IsPlaying() const {
    return IsActive() && _timeline->isPlaying && (_timeline->isBackwards || !_timeline->IsComplete());
}

bool Tween::IsComplete() const {
    // This does not ask whether the tween is active, since one that is killed on completion must
    // still count as complete.
    return _timeline && _timeline->IsComplete();
}

float Tween::Duration() const {
    // Dividing as a double rounds only once, at the end. A float holds every whole number only up
    // to 16,777,216, which is under 17 seconds of ticks.
    return _timeline ? static_cast<float>(static_cast<double>(_timeline->Length()) / TicksPerSecond) : 0;
}

float Tween::Elapsed() const {
    return _timeline ? static_cast<float>(static_cast<double>(_timeline->Elapsed()) / TicksPerSecond) : 0;
}

Wait Tween::operator co_await() const {
    // The lambda holds its own handle, so overwriting the awaited one changes nothing.
    // `IsComplete` is needed for a tween that stays active after its end. A paused one keeps the
    // wait going.
    return Until([tween = *this] { return !tween.IsActive() || tween.IsComplete(); });
}

} // namespace engine
