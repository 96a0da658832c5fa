#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Math.h"

namespace engine {

/// The size of the picture in pixels, counted from its bottom left corner. It is there with or without a window.
class Screen {
public:
    static constexpr int DefaultWidth = 540;
    static constexpr int DefaultHeight = 960;

    static int Width();
    static int Height();
    static Vec2 Size();

    /// Also resets the safe area to the whole screen. Throws for a side below one pixel.
    static void SetSize(int width, int height);

    /// The part that no notch or system bar covers.
    static Rect SafeArea();
    static void SetSafeArea(Rect area);

    /// Raised after the size or the safe area has changed.
    static Event<>& Changed();
};

} // namespace engine
