#pragma once

#include "engine/tween/Tween.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class CanvasGroup;
}

namespace game {

/// A time left, as the HUD's buttons show it: "2h 5m".
std::string ToCountdown(WholeSeconds seconds);

/// Gives a widget a model and redraws it.
template <class Widget, class Model>
void ShowModel(Widget& widget, const Ref<Model>& model) {
    widget.SetData(model);
    widget.Refresh();
}

/// Animates a widget's change of state. Its first state has no transition.
template <class State>
void PlayStateChange(StateAnimationData<State>& animations, const Ref<StateWidgetBase>& previous,
                     const StateWidgetBase& current) {
    if (previous) {
        animations.PlayTransition(previous->StateID(), current.StateID());
    } else {
        animations.Play(current.StateID());
    }
}

/// Slides a group in from the side and out again. It rests at x = 0, however often it has come and gone.
class SlidingPanel {
public:
    void SlideIn(CanvasGroup& group, float distance);
    void SlideOut(CanvasGroup& group, float distance);

private:
    Sequence _slide;
};

} // namespace game
