/*
 * Sorts each frame's touches into gestures and raises their events. A frame raises touch starts
 * first, then what one finger or the first two are doing, and touch ups last; the wheel counts
 * only while nothing touches. The stage lives on between frames and decides what a lift means: a
 * tap, the end of a swipe or pinch, or nothing. Further fingers raise only starts and ups.
 */
#include "engine/input/Gestures.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/input/Input.h"
#include "engine/ui/events/EventSystem.h"

namespace engine {

namespace {

constexpr float PinchPixelsPerWheelNotch = 60;
constexpr float PaceFollowRate = 30; ///< How fast a swipe's pace takes after the finger's, per second.
constexpr int NoFinger = -1;

void Raise(const Event<const Gesture&>& event, const Gesture& gesture) {
    Guarded("gesture", [&] { event.Invoke(gesture); });
}

Gesture GestureOf(const Touch& touch) {
    return {.fingerIndex = touch.fingerId,
            .touchCount = Input::TouchCount(),
            .position = touch.position,
            .startPosition = touch.startPosition,
            .deltaPosition = touch.delta,
            .isOverUI = EventSystem::IsPointerOverUI(touch.fingerId)};
}

/// Tells taps, swipes and pinches apart.
class Recogniser {
public:
    void Process() {
        const List<Touch>& touches = Input::Touches();
        for (const Touch& touch : touches) {
            if (touch.phase == TouchPhase::Began) {
                Raise(gestures.touchStart, GestureOf(touch));
            }
        }
        if (touches.Count() == 1) {
            FollowFinger(touches.First());
        } else if (touches.Count() > 1) {
            FollowPair(touches[0], touches[1]);
        }
        for (const Touch& touch : touches) {
            if (touch.IsLifted()) {
                Raise(gestures.touchUp, GestureOf(touch));
            }
        }
        if (touches.IsEmpty() && Input::Wheel() != 0) {
            PinchWithWheel();
        }
    }

    Gestures gestures;

private:
    enum class Stage { Idle, MayTap, Resting, Swiping, Pinching };

    void FollowFinger(const Touch& touch) {
        if (_stage == Stage::Idle) {
            // A finger left over from a pair did not begin now, so it rests: it may swipe but not
            // tap.
            _stage = touch.phase == TouchPhase::Began ? Stage::MayTap : Stage::Resting;
            // Takes this frame's movement back: at 110 with a delta of 10, the origin is 100.
            _origin = touch.position - touch.delta;
            _pace = Vec2(0);
        }
        Gesture gesture = GestureOf(touch);
        if (_stage != Stage::Swiping && glm::distance(touch.position, _origin) >= EventSystem::DragThreshold()) {
            StartSwipe(gesture);
            // The first step makes up for the way travelled below the threshold: from an origin of
            // 100 to 112 it is 12, even if this frame moved 4.
            gesture.deltaPosition = touch.position - _origin;
        }
        if (_stage == Stage::Swiping && gesture.deltaPosition != Vec2(0)) {
            Raise(gestures.swipe, gesture);
        }
        if (!touch.IsLifted()) {
            // The weight grows with the frame's length. At 60 frames a second it is 1 - exp(-0.5),
            // about 0.39, so a delta of 10 takes the pace from 0 to 3.9.
            _pace = Lerp(_pace, touch.delta, 1 - std::exp(-Time::UnscaledDeltaTime() * PaceFollowRate));
            return;
        }
        const Stage ended = std::exchange(_stage, Stage::Idle);
        if (ended == Stage::Swiping) {
            gesture.deltaPosition = _pace; // A finger lifts where it last was.
            Raise(gestures.swipeEnd, gesture);
        } else if (ended == Stage::MayTap && touch.phase == TouchPhase::Ended) {
            // A cancelled touch never gets here, nor one that has swiped or rested.
            Raise(gestures.simpleTap, gesture);
        }
    }

    /// A swipe starts where the finger was at rest, so that what it drags stays under it.
    void StartSwipe(Gesture gesture) {
        _stage = Stage::Swiping;
        gesture.position = _origin;
        gesture.deltaPosition = Vec2(0);
        Raise(gestures.swipeStart, gesture);
    }

    void FollowPair(const Touch& first, const Touch& second) {
        Gesture gesture = GestureOf(first);
        if (_stage == Stage::Swiping) {
            _stage = Stage::Idle;
            Raise(gestures.swipeEnd, gesture);
        }
        gesture.position = (first.position + second.position) / 2.0f;
        gesture.deltaPosition = (first.delta + second.delta) / 2.0f;
        gesture.isOverUI |= EventSystem::IsPointerOverUI(second.fingerId);

        // Worked back from the deltas, so no gap has to be remembered. Fingers at 100 and 200 that
        // moved by -5 and 5 were 90 apart and are now 100, a spread of 10.
        const float gapBefore = glm::distance(first.position - first.delta, second.position - second.delta);
        // Two fingers that move side by side keep their gap and so start no pinch.
        if (const float spread = glm::distance(first.position, second.position) - gapBefore; spread != 0) {
            _stage = Stage::Pinching;
            RaisePinch(gesture, spread);
        }
        // The stage is reset only on a lift, whatever it was, so the finger that stays is judged
        // afresh next frame.
        if ((first.IsLifted() || second.IsLifted()) && std::exchange(_stage, Stage::Idle) == Stage::Pinching) {
            Raise(gestures.pinchEnd, gesture);
        }
    }

    void PinchWithWheel() {
        const Vec2 point = Input::PointerPosition();
        const Gesture gesture{.fingerIndex = NoFinger,
                              .touchCount = 2,
                              .position = point,
                              .startPosition = point,
                              .isOverUI = static_cast<bool>(EventSystem::Raycast(point))};
        // A wheel has no release, so the pinch ends in the same frame. A turn of -2 notches gives
        // a spread of -120: a `pinchIn` with a `deltaPinch` of 120.
        RaisePinch(gesture, Input::Wheel() * PinchPixelsPerWheelNotch);
        Raise(gestures.pinchEnd, gesture);
    }

    void RaisePinch(Gesture gesture, float spread) {
        gesture.deltaPinch = std::abs(spread);
        Raise(gestures.pinch, gesture);
        Raise(spread > 0 ? gestures.pinchOut : gestures.pinchIn, gesture);
    }

    Stage _stage = Stage::Idle;
    Vec2 _origin{0};
    Vec2 _pace{0}; ///< Pixels a frame.
};

} // namespace

Gestures& Gestures::Current() {
    return PerRun<Recogniser>().gestures;
}

void Gestures::Process() {
    PerRun<Recogniser>().Process();
}

} // namespace engine
