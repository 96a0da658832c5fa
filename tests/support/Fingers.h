#pragma once

#include "engine/core/Engine.h"
#include "engine/input/Input.h"

/// Touches for tests, fed as the window feeds them. Each step runs the frame that it takes.
namespace engine::fingers {

inline void Down(Vec2 point, int finger = 0) {
    Input::FeedTouchDown(finger, point);
    Engine::Current().Step();
}

inline void Move(Vec2 point, int finger = 0) {
    Input::FeedTouchMove(finger, point);
    Engine::Current().Step();
}

inline void Up(Vec2 point, int finger = 0) {
    Input::FeedTouchUp(finger, point);
    Engine::Current().Step();
}

inline void Tap(Vec2 point) {
    Down(point);
    Up(point);
}

/// Comes down and travels, without lifting.
inline void Slide(Vec2 from, Vec2 to, int frames = 10) {
    Down(from);
    for (int frame = 1; frame <= frames; ++frame) {
        Move(Lerp(from, to, static_cast<float>(frame) / frames));
    }
}

} // namespace engine::fingers
