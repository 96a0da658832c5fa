/*
 * Queues what is fed in and turns it into one state per frame. In the input phase last frame's
 * state is cleared, the queue is taken in order until something has to wait, and then the UI and
 * after it the gestures work on the result. What waits holds back everything behind it, so the
 * order stays as it was fed. That way a quick press and release still show up in separate frames.
 */
#include "engine/input/Input.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/input/Gestures.h"
#include "engine/ui/events/EventSystem.h"

#include <variant>

namespace engine {

namespace {

struct FedTouch {
    int fingerId;
    TouchPhase phase;
    Vec2 position;
};

struct FedCancel {};

struct WheelTurn {
    float notches;
    Vec2 position;
};

using Fed = std::variant<FedTouch, FedCancel, WheelTurn, Key, std::string>;

/// Turns what was fed into the state of a frame. Each `Take` answers false for what must wait for the next frame.
struct InputState : EngineService {
    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Input) {
            return;
        }
        ForgetLastFrame();
        // Each piece is visited as a copy, because a listener called from `Take` may feed more and
        // so change the list under it.
        while (!fed.IsEmpty() && std::visit([&](const auto& next) { return Take(next); }, Fed(fed.First()))) {
            fed.RemoveAt(0);
        }
        // With no touch left the pointer stays at its last place; a touch wins over a wheel turn
        // in the same frame.
        if (!touches.IsEmpty()) {
            pointerPosition = touches.First().position;
        }
        Guarded("pointer events", EventSystem::Process);
        Guarded("gestures", Gestures::Process);
    }

    void ForgetLastFrame() {
        // A lifted touch stays for the frame of its release and goes here.
        touches.RemoveAll([](const Touch& touch) { return touch.IsLifted(); });
        for (Touch& touch : touches) {
            touch.phase = TouchPhase::Stationary;
            touch.delta = Vec2(0);
        }
        keys.Clear();
        wheel = 0;
    }

    bool Take(const FedTouch& step) {
        const int index = touches.FindIndex([&](const Touch& touch) { return touch.fingerId == step.fingerId; });
        if (index >= 0) {
            return Continue(touches[index], step);
        }
        // With multi-touch off, a second finger's press is dropped, and its later moves and
        // release find no touch and are dropped too.
        if (step.phase == TouchPhase::Began && (isMultiTouchEnabled || touches.IsEmpty())) {
            touches.Add({.fingerId = step.fingerId, .position = step.position, .startPosition = step.position});
        }
        return true;
    }

    // A touch takes one phase a frame, except that moves add up. Press, move from 100 to 104, move
    // to 110 and release, fed together, make three frames: the press, one move with a delta of 10,
    // the release.
    static bool Continue(Touch& touch, const FedTouch& step) {
        const bool movesOn = touch.phase == TouchPhase::Moved && step.phase == TouchPhase::Moved;
        if (touch.phase != TouchPhase::Stationary && !movesOn) {
            return false;
        }
        // The new press stays queued: next frame the cancelled touch is gone and it starts a fresh
        // one.
        if (step.phase == TouchPhase::Began) {
            touch.phase = TouchPhase::Canceled; // Its release was lost.
            return false;
        }
        touch.phase = step.phase;
        touch.delta += step.position - touch.position;
        touch.position = step.position;
        return true;
    }

    bool Take(FedCancel) {
        // A press from this frame must be seen before it is cancelled.
        if (touches.Any([](const Touch& touch) { return touch.phase == TouchPhase::Began; })) {
            return false;
        }
        for (Touch& touch : touches) {
            touch.phase = touch.IsLifted() ? touch.phase : TouchPhase::Canceled;
        }
        return true;
    }

    bool Take(const WheelTurn& turn) {
        wheel += turn.notches;
        pointerPosition = turn.position;
        return true;
    }

    bool Take(Key key) {
        // A second press of the same key waits, so two quick ones count in two frames; different
        // keys share one.
        if (keys.Contains(key)) {
            return false;
        }
        // Listed before the listeners run, so `WasKeyPressed` already holds for them.
        keys.Add(key);
        Guarded("key", [&] { keyPressed.Invoke(key); });
        return true;
    }

    bool Take(const std::string& text) {
        Guarded("text input", [&] { textTyped.Invoke(text); });
        return true;
    }

    List<Fed> fed;
    List<Touch> touches;
    List<Key> keys;
    Vec2 pointerPosition{0};
    float wheel = 0;
    bool wantsText = false;
    bool isMultiTouchEnabled = true;
    Event<Key> keyPressed;
    Event<const std::string&> textTyped;
};

InputState& State() {
    return PerRun<InputState>();
}

} // namespace

const List<Touch>& Input::Touches() {
    return State().touches;
}

bool Input::WasPressed() {
    return TouchCount() > 0 && Touches().First().phase == TouchPhase::Began;
}

bool Input::IsPressed() {
    // False in the frame of the release, while the touch is still listed.
    return TouchCount() > 0 && !Touches().First().IsLifted();
}

bool Input::WasReleased() {
    return TouchCount() > 0 && Touches().First().IsLifted();
}

Vec2 Input::PointerPosition() {
    return State().pointerPosition;
}

float Input::Wheel() {
    return State().wheel;
}

bool Input::WasKeyPressed(Key key) {
    return State().keys.Contains(key);
}

Event<Key>& Input::KeyPressed() {
    return State().keyPressed;
}

Event<const std::string&>& Input::TextTyped() {
    return State().textTyped;
}

bool Input::WantsText() {
    return State().wantsText;
}

void Input::SetWantsText(bool wantsText) {
    State().wantsText = wantsText;
}

// Only queues, as the other feeds do; the state changes in the next input phase.
void Input::FeedTouchDown(int fingerId, Vec2 position) {
    State().fed.Add(FedTouch{fingerId, TouchPhase::Began, position});
}

void Input::FeedTouchMove(int fingerId, Vec2 position) {
    State().fed.Add(FedTouch{fingerId, TouchPhase::Moved, position});
}

void Input::FeedTouchUp(int fingerId, Vec2 position) {
    State().fed.Add(FedTouch{fingerId, TouchPhase::Ended, position});
}

void Input::FeedCancel() {
    State().fed.Add(FedCancel());
}

void Input::FeedWheel(float notches, Vec2 position) {
    State().fed.Add(WheelTurn{notches, position});
}

void Input::FeedKey(Key key) {
    State().fed.Add(key);
}

void Input::FeedText(std::string text) {
    State().fed.Add(std::move(text));
}

} // namespace engine
