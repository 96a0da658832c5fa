#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
class Image;
} // namespace engine

namespace game {

/// The padlock and chains over a locked panel.
class LockChainWidget : public Component {
public:
    static void Describe(Type<LockChainWidget>& type);

    /// These answer an empty handle when there is nothing to do. Hiding takes longer than the duration that it is
    /// given.
    Sequence ShowAnimated(float delay, float duration);
    Sequence HideAnimated(float delay, float duration);
    void ShowInstantly() { ShowAnimated(0, QuickSeconds); }
    void HideInstantly() { HideAnimated(0, QuickSeconds); }

    /// These hide it even when it does not think that it is showing.
    Sequence ForceHide(float delay, float duration);
    void ForceHideInstantly() { ForceHide(0, 0); }

    /// Keeps the opacity, and ignores a text that is no colour.
    void SetBackgroundColor(const std::string& colorHex);

private:
    static constexpr float QuickSeconds = 0.3f;

    void SlideIn(float duration);
    void SlideChainsOut(float duration);
    void SlidePadlockOut(float duration);

    Ref<Image> _background;
    Ref<CanvasGroup> _backgroundFadeGroup;
    Ref<CanvasGroup> _leftChainFadeGroup;
    Ref<CanvasGroup> _rightChainFadeGroup;
    Ref<CanvasGroup> _lockChainFadeGroup;
    Sequence _sequence;
    bool _isShowing = false;
};

} // namespace game
