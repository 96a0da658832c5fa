#pragma once

#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace engine {
class AnimationClip;
class Animator;
} // namespace engine

namespace game {

/// A visibility animation that plays the states of an animator, and lasts as long as their clips.
class CinematicUIAnimation : public UIVisibilityAnimationBase {
public:
    static void Describe(Type<CinematicUIAnimation>& type);

    void Initialize() override {}
    void Dispose() override {}
    Sequence Show() override { return PlayFor(_showState, LengthShowAnimation()); }
    Sequence Hide() override { return PlayFor(_hideState, LengthHideAnimation()); }
    void ShowInstantly() override;
    void HideInstantly() override;
    float LengthShowAnimation() override;
    float LengthHideAnimation() override;

private:
    Sequence PlayFor(const std::string& state, float seconds);

    Ref<Animator> _animator;
    Ref<AnimationClip> _showAnimationClip;
    Ref<AnimationClip> _hideAnimationClip;
    std::string _showState = "Show";
    std::string _hideState = "Hide";
    std::string _idleState = "Idle";
    std::string _hiddenState = "Hidden";
};

} // namespace game
