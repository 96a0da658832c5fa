#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game {

/// Knows how to show and hide a menu or a widget. Its prefab chooses the kind: see `TweenUIAnimation.h`.
class UIVisibilityAnimationBase : public Component {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual Sequence Show() = 0;
    virtual Sequence Hide() = 0;
    virtual void ShowInstantly() = 0;
    virtual void HideInstantly() = 0;

    /// In seconds.
    virtual float LengthShowAnimation() = 0;
    virtual float LengthHideAnimation() = 0;
};

} // namespace game
