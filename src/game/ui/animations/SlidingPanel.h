#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
}

namespace game {

/// Slides a group in from the side and out again. It rests at x = 0, however often it has come and gone.
class SlidingPanel {
public:
    void SlideIn(CanvasGroup& group, float distance);
    void SlideOut(CanvasGroup& group, float distance);

private:
    Sequence _slide;
};

} // namespace game
