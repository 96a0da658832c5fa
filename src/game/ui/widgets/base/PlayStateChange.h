#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

/// Has a `StateAnimationData` show a widget's new state: at once if it is the first, and otherwise by its transition.
template <class AnimationData>
void PlayStateChange(AnimationData& animations, const Ref<StateWidgetBase>& from, const StateWidgetBase& to) {
    if (from) {
        animations.PlayTransition(from->StateID(), to.StateID());
    } else {
        animations.Play(to.StateID());
    }
}

} // namespace game
