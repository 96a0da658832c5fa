#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Math.h"

namespace engine {

/// A step of a tap, swipe or pinch. Lengths are screen pixels.
struct Gesture {
    int fingerIndex = 0;
    int touchCount = 1;
    Vec2 position{0}; ///< For a pinch, midway between the fingers.
    Vec2 startPosition{0};
    Vec2 deltaPosition{0};
    float deltaPinch = 0;  ///< How much the gap between the fingers has changed; never negative.
    bool isOverUI = false; ///< A finger of it is over a graphic, or came down on one.
};

/// The gestures that touches make, raised at the start of a frame, after the UI has had the touches.
/// The wheel pinches: turning it away from the player is a pinch out.
class Gestures {
public:
    static Gestures& Current();

    Event<const Gesture&> touchStart;
    Event<const Gesture&> touchUp;

    /// One finger came down and was lifted without travelling.
    Event<const Gesture&> simpleTap;

    /// A second finger ends a swipe. The finger that is left after a pinch may start a new one. The end's movement is
    /// the pace at which the finger was lifted, in pixels a frame, so that what it has turned can coast.
    Event<const Gesture&> swipeStart;
    Event<const Gesture&> swipe;
    Event<const Gesture&> swipeEnd;

    /// Every change of the gap is a `pinch`, and then a `pinchIn` (closing) or a `pinchOut` (spreading).
    Event<const Gesture&> pinch;
    Event<const Gesture&> pinchIn;
    Event<const Gesture&> pinchOut;
    Event<const Gesture&> pinchEnd;

    /// Recognises this frame's touches. `Input` calls it.
    static void Process();
};

} // namespace engine
