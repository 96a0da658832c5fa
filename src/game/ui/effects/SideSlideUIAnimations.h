#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/animations/TweenUIAnimation.h"

namespace engine {
class CanvasGroup;
class RectTransform;
} // namespace engine

namespace game {

/// Slides its content in from one side of its own rectangle, and out through the other.
class SideSlideUIAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<SideSlideUIAnimation>& type);

    virtual bool MovesRight() const = 0;

protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

private:
    Sequence SlideTo(float x, float alpha);

    Ref<RectTransform> _content;
    Ref<CanvasGroup> _fadeGroup;
};

class SlideFromLeftUIAnimation : public SideSlideUIAnimation {
public:
    bool MovesRight() const override { return true; }
};

class SlideFromRightUIAnimation : public SideSlideUIAnimation {
public:
    bool MovesRight() const override { return false; }
};

} // namespace game
