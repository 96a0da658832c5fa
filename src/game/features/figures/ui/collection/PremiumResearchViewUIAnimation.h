#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/animations/TweenUIAnimation.h"

namespace game {

/// Slides the list away as the view of one figure is shown, and back as that is hidden.
class PremiumResearchViewUIAnimation : public SlideFromTopAndBottomUIAnimation {
protected:
    void AddShowSteps(const Sequence& sequence) override { SlideFromTopAndBottomUIAnimation::AddHideSteps(sequence); }
    void AddHideSteps(const Sequence& sequence) override { SlideFromTopAndBottomUIAnimation::AddShowSteps(sequence); }
};

} // namespace game
