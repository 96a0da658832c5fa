#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game {

class UIVisibilityAnimationBase;

/// Stops `running` where it stands, and replaces it by the way to an animation's shown (selected) or hidden state.
/// Without an animation that is an empty sequence.
Sequence AnimateSelection(Sequence& running, const Ref<UIVisibilityAnimationBase>& animation, bool isSelected,
                          bool instantly);

} // namespace game
