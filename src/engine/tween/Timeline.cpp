/*
 * Moves a position in ticks through delay and loops and shows the matching state. MoveTo goes from
 * stop to stop; at each, Seek works out the cycle, lets TurnToCycle finish the loops in between,
 * and has Show either set a value or, in a sequence, seek the parts. One Pass travels down into
 * the parts with the root, its order number and the callback mode. Callbacks can kill or move a
 * timeline, so its state is checked again after they run.
 */
#include "engine/tween/Timeline.h"

#include "engine/core/Log.h"

namespace engine {

Ticks ToTicks(double seconds) {
    return Clamp(ToInt64(Round(seconds * TicksPerSecond)), 0, Endless);
}

Ticks Timeline::Length() const {
    if (_cycleLength == 0) {
        return delay;
    }
    // Dividing first keeps the product below from overflowing.
    if (loops == Tween::Forever || _cycleLength >= Endless / loops) {
        return Endless;
    }
    return delay + _cycleLength * loops;
}

void Timeline::MoveTo(Ticks time, Callbacks callbacks) {
    const Pass pass{*this, ++_orders, callbacks};
    const bool wasPlaying = isPlaying;
    time = std::min(time, Length());
    // Stopping at each edge keeps callbacks in the order of time even when a frame is long. With
    // no delay, three cycles of 10 and no inner stops, a move from 0 to 25 stops at 10, 11, 20, 21
    // and 25. Moving back takes a single Seek, as the loop goes on only while short of the target.
    do {
        Seek(std::min(time, NextStop()), pass);
    } while (_elapsed < time && !IsOver() && !pass.IsCutShort() && isPlaying == wasPlaying);

    if (_isComplete && killsOnComplete && !pass.IsCutShort()) {
        Kill();
    }
}

void Timeline::Advance(Ticks ticks) {
    if (!isBackwards) {
        MoveTo(Elapsed() + ticks, Callbacks::Run);
    } else if (Elapsed() > ticks) {
        MoveTo(Elapsed() - ticks, Callbacks::Run);
    } else {
        // Stops before the move, so that a callback which starts the timeline again during the
        // move is not overruled afterwards.
        isPlaying = false;
        MoveTo(BeforeStart, Callbacks::Run);
    }
}

void Timeline::Kill() {
    if (IsOver()) {
        return;
    }
    _isKilled = true;
    Call(onKill);
    KillParts();
}

void Timeline::Seek(Ticks time, const Pass& pass) {
    time = Clamp(time, BeforeStart, Length());
    const bool isAtEnd = time == Length();
    if (IsOver() || (isAtEnd && _isComplete)) {
        return;
    }
    const bool wasShowing = _elapsed >= delay;
    _elapsed = time;
    _isComplete = false;
    if (time < delay && !wasShowing) {
        return;
    }

    if (!_hasStarted) {
        _hasStarted = true;
        // Runs before the start values are read, so whatever onStart changes counts as the start.
        Notify(onStart, pass);
        if (IsOver() || pass.IsCutShort()) {
            return;
        }
        ReadStartValues();
    }

    // The moment at which one loop ends and the next begins belongs to the first.
    const Ticks played = std::max(time - delay, BeforeStart);
    // With cycles of 10, 10 played ticks are still cycle 0 and 11 are cycle 1. When a cycle has no
    // length, played is never above 0, so nothing is divided by zero.
    const int cycle = played > 0 ? ToInt(static_cast<double>((played - 1) / _cycleLength)) : 0;
    TurnToCycle(cycle, pass);
    ShowCycle(played - cycle * _cycleLength, pass);
    Notify(onUpdate, pass);
    if (!isAtEnd) {
        return;
    }

    Notify(onLoopComplete, pass);
    if (!Halts(pass)) {
        _isComplete = true;
        isPlaying = isPlaying && isNested;
        Notify(onComplete, pass);
    }
}

Ticks Timeline::NextStop() const {
    if (IsOver() || _isComplete) {
        return Endless;
    }
    if (_elapsed < delay) {
        return delay;
    }
    const Ticks cycleStart = delay + _cycle * _cycleLength;
    // Inner stops do not map straight onto a mirrored or eased cycle, so there only its end
    // counts.
    const Ticks inCycle = IsMirrored() || IsEased() ? _cycleLength : std::min(NextInnerStop(), _cycleLength);
    return std::max(cycleStart + inCycle, _elapsed + 1);
}

// Unlike Kill, this runs no onKill, and it drops the callbacks with whatever they captured.
void Timeline::Release() {
    _isKilled = true;
    onStart = onUpdate = onLoopComplete = onComplete = onKill = nullptr;
}

void Timeline::Call(const Action<>& callback) {
    Guarded("a tween's callback", callback);
}

float Timeline::EasedProgress(Ticks time) const {
    const float progress = time < 0 ? 0 : time >= _cycleLength ? 1 : static_cast<float>(time) / _cycleLength;
    return curve ? curve->Evaluate(progress) : Eased(ease, progress, overshoot);
}

bool Timeline::HasLostObject() const {
    return (target.GetLifetime() && !target) || (link.GetLifetime() && !link);
}

void Timeline::ShowCycle(Ticks time, const Pass& pass) {
    if (Halts(pass)) {
        return;
    }
    if (IsMirrored()) {
        // Counts from the far end, so 3 of 10 becomes 7. The end becomes BeforeStart rather than
        // 0, so that sequence steps at 0 are undone too.
        time = time == _cycleLength ? BeforeStart : _cycleLength - std::max<Ticks>(time, 0);
    }
    Show(time, pass);
}

void Timeline::TurnToCycle(int cycle, const Pass& pass) {
    while (_cycle != cycle && !Halts(pass)) {
        const bool isForward = _cycle < cycle;
        ShowCycle(isForward ? _cycleLength : BeforeStart, pass);
        if (Halts(pass)) {
            return;
        }
        _cycle += isForward ? 1 : -1;
        // A yoyo goes on from where the last cycle ended. Other kinds jump to the opposite edge,
        // and that jump must not set off callbacks.
        if (loopKind != LoopKind::Yoyo) {
            ShowCycle(isForward ? BeforeStart : _cycleLength, {pass.root, pass.orders, Callbacks::Skip});
        }
        if (isForward && pass.callbacks == Callbacks::Run) {
            Notify(onLoopComplete, pass);
        }
    }
}

void Timeline::Notify(const Action<>& callback, const Pass& pass) {
    const bool isWanted = pass.callbacks == Callbacks::Run || this == &pass.root;
    if (callback && isWanted && !IsOver() && !pass.IsCutShort()) {
        Call(callback);
    }
}

ValueTimeline::ValueTimeline(Getter get, Setter set, const TweenValue& end, Ticks length, Course course)
    : _get(std::move(get)), _set(std::move(set)), _course(std::move(course)), _end(end) {
    _cycleLength = length;
    ease = Ease::OutQuad;
}

void ValueTimeline::PlayFromEnd() {
    ReadStartValues();
    std::swap(_start, _end);
    _set(_start);
}

void ValueTimeline::Release() {
    Timeline::Release();
    _get = nullptr;
    _set = nullptr;
    _course = nullptr;
}

void ValueTimeline::ReadStartValues() {
    // The start is read once, so later loops keep it and a relative end is added only once.
    if (std::exchange(_hasStartValue, true)) {
        return;
    }
    if (!Guarded("a tween's getter", [this] { _start = _get(); })) {
        Kill();
    }
    if (isRelative) {
        _end += _start;
    }
}

void ValueTimeline::Show(Ticks time, const Pass&) {
    const double progress = EasedProgress(time);
    TweenValue value = _course         ? _course(_start, _end, static_cast<float>(progress))
                       : progress == 1 ? _end
                                       : _start + (_end - _start) * progress;
    // Each finished cycle adds the whole distance: from 0 to 10, halfway through cycle 2, the
    // value is 5 + 20 = 25.
    if (loopKind == LoopKind::Incremental) {
        value += (_end - _start) * static_cast<double>(Cycle());
    }
    if (!Guarded("a tween's setter", [&] { _set(value); })) {
        Kill();
    }
}

void SequenceTimeline::Append(Step step) {
    _lastAppendedAt = _cycleLength;
    Insert(_cycleLength, std::move(step));
}

void SequenceTimeline::Prepend(Step step) {
    for (Step& later : _steps) {
        later.start += step.length;
    }
    _lastAppendedAt += _steps.empty() ? 0 : step.length;
    _cycleLength = std::min(_cycleLength + step.length, Endless);
    _steps.insert(_steps.begin(), std::move(step));
}

void SequenceTimeline::Insert(Ticks start, Step step) {
    step.start = start;
    _cycleLength = Clamp(start + step.length, _cycleLength, Endless);
    // Keeps the steps sorted by start, with equal starts in the order of insertion. NextInnerStop
    // relies on this.
    _steps.insert(std::ranges::upper_bound(_steps, start, {}, &Step::start), std::move(step));
}

void SequenceTimeline::Release() {
    Timeline::Release();
    for (const Step& step : std::exchange(_steps, {})) {
        if (step.part) {
            step.part->Release();
        }
    }
}

void SequenceTimeline::Show(Ticks time, const Pass& pass) {
    // BeforeStart skips the easing, which would turn it into 0 and leave steps at 0 reached. The
    // clamp holds back eases that swing past the end.
    if (IsEased() && time != BeforeStart) {
        time = ToInt64(Round(static_cast<double>(Clamp01(EasedProgress(time))) * _cycleLength));
    }
    // Going back, the steps play in reverse, so when two parts set the same property the earlier
    // one has the last word.
    const bool isForward = time >= std::exchange(_shown, time);
    const size_t count = _steps.size();
    for (size_t index = 0; index < count && !IsOver() && !pass.IsCutShort(); ++index) {
        PlayStep(_steps[isForward ? index : count - 1 - index], time, pass);
    }
}

void SequenceTimeline::PlayStep(Step& step, Ticks time, const Pass& pass) {
    const bool wasReached = std::exchange(step.isReached, time >= step.start);
    // A part that was reached before is sought even when time is now ahead of its start, which
    // returns it to its beginning. One not yet reached is left alone, so it does not read its
    // start values early.
    if (step.part && (wasReached || step.isReached)) {
        step.part->Seek(time - step.start, pass);
    } else if (wasReached != step.isReached && pass.callbacks == Callbacks::Run) {
        Call(step.callback);
    }
}

Ticks SequenceTimeline::NextInnerStop() const {
    Ticks next = _cycleLength;
    for (const Step& step : _steps) {
        // The steps are sorted, so the first one not reached is the nearest and the rest need no
        // look.
        if (!step.isReached) {
            return std::min(next, step.start);
        }
        if (step.part) {
            next = std::min(next, step.start + step.part->NextStop());
        }
    }
    return next;
}

void SequenceTimeline::KillParts() {
    for (const Step& step : _steps) {
        if (step.part) {
            step.part->Kill();
        }
    }
}

} // namespace engine
