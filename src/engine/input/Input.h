#pragma once

#include "engine/core/Callback.h"
#include "engine/core/List.h"
#include "engine/core/Math.h"

namespace engine {

enum class TouchPhase { Began, Moved, Stationary, Ended, Canceled };

/// A finger on the screen in this frame. Positions are screen pixels from the bottom left.
struct Touch {
    int fingerId = 0;
    TouchPhase phase = TouchPhase::Began;
    Vec2 position{0};
    Vec2 delta{0}; ///< Since the last frame.
    Vec2 startPosition{0};

    bool IsLifted() const { return phase == TouchPhase::Ended || phase == TouchPhase::Canceled; }
};

enum class Key { Back, Backspace, Enter };

/// What the player does in this frame. The mouse is a finger while its button is down. See also `Gestures`.
class Input {
public:
    /// With those that were lifted in this frame.
    static const List<Touch>& Touches();
    static int TouchCount() { return Touches().Count(); }

    /// Whether the first finger came down in this frame, is down, or was lifted in this frame.
    static bool WasPressed();
    static bool IsPressed();
    static bool WasReleased();

    /// Where the first finger or the wheel is, or last was.
    static Vec2 PointerPosition();

    /// Notches away from the player.
    static float Wheel();
    static bool WasKeyPressed(Key key);
    static bool WasBackPressed() { return WasKeyPressed(Key::Back); }

    /// Raised at the start of a frame, in the order of typing. Texts are UTF-8.
    static Event<Key>& KeyPressed();
    static Event<const std::string&>& TextTyped();

    /// True while a text field is being edited, so that the window can offer a keyboard.
    static bool WantsText();
    static void SetWantsText(bool wantsText);

    // The window or the driver feeds these between frames. They show in the next frame, in their order; but a finger
    // begins, moves and ends in separate frames, so that nobody misses a quick tap.

    static void FeedTouchDown(int fingerId, Vec2 position);
    static void FeedTouchMove(int fingerId, Vec2 position);
    static void FeedTouchUp(int fingerId, Vec2 position);

    /// Ends all touches without clicks or taps, as when the app goes to the background.
    static void FeedCancel();
    static void FeedWheel(float notches, Vec2 position);
    static void FeedKey(Key key);
    static void FeedText(std::string text);
};

} // namespace engine
