#pragma once

#include "engine/animation/Animator.h"
#include "game/Game.h"

namespace game {

/// A sign over a building that pops up when there is something to do there.
class WorldNotificationAlert : public Component {
public:
    static void Describe(Type<WorldNotificationAlert>& type);

    /// Hides it without an animation.
    void Initialize();
    void Show() { _animator->SetBool("IsVisible", true); }
    void Hide() { _animator->SetBool("IsVisible", false); }

private:
    Ref<Animator> _animator;
};

} // namespace game
