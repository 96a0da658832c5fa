#pragma once

#include "game/ui/animations/TweenUIAnimation.h"

namespace game {

/// Fades a group in as it slides home from one side, and out as it slides on to the other. Its home is at x = 0.
class SlideSidewaysUIAnimation : public FadeUIAnimation {
public:
    static void Describe(Type<SlideSidewaysUIAnimation>& type);

protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

private:
    float _fromX = 200;
};

} // namespace game
