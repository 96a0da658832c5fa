#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
class LayoutElement;
class RectTransform;
} // namespace engine

namespace game {

/// How groups come and go. Offsets count from where a group stands when the sequence is built; a group that is hidden
/// ends up inactive.
struct UIAnimations {
    using Groups = List<Ref<CanvasGroup>>;

    static constexpr float DelayBetweenGroups = 0.05f;

    static Sequence FadeIn(CanvasGroup& group, float duration);
    static Sequence FadeOut(CanvasGroup& group, float duration);
    /// These two leave the group active, and switch whether it catches touches.
    static Sequence ShowGroupFadeIn(CanvasGroup& group, float duration);
    static Sequence HideGroupFadeOut(CanvasGroup& group, float duration);
    static Sequence BouncyScaleIn(CanvasGroup& group, float bounciness, float duration);
    static Sequence BouncyScaleOut(CanvasGroup& group, float bounciness, float duration);

    static Sequence ShowHorizontalIn(CanvasGroup& group, float duration, float xOffset, Ease ease = Ease::OutBack,
                                     bool applyOffsets = true);
    /// With `reposition` it then jumps to the other side, from where the same offset brings it back.
    static Sequence HideHorizontalOut(CanvasGroup& group, float duration, float xOffset, bool reposition = true,
                                      Ease ease = Ease::OutQuad, bool applyOffset = true);
    static Sequence ShowVerticalIn(CanvasGroup& group, float duration, float yOffset, Ease ease = Ease::OutBack,
                                   bool applyOffsets = true);
    static Sequence HideVerticalOut(CanvasGroup& group, float duration, float yOffset, bool isSameInDirection = true,
                                    Ease ease = Ease::OutQuad, bool applyOffset = true);

    /// Several groups come one after the other, and go together.
    static Sequence ShowHorizontalIn(const Groups& groups, float duration, float xOffset, bool applyOffsets = true);
    static Sequence HideHorizontalOut(const Groups& groups, float duration, float xOffset);
    static Sequence ShowVerticalIn(const Groups& groups, float duration, float yOffset, bool applyOffsets = true);
    static Sequence HideVerticalOut(const Groups& groups, float duration, float yOffset, bool applyOffset = true);

    static Sequence GrowLayoutElement(LayoutElement& element, float duration);
    /// Ends inactive, with its size as it was.
    static Sequence ShrinkLayoutElement(LayoutElement& element, float duration);
    static Sequence SetLayoutSize(LayoutElement& element, float width, float height, float duration);

    static Sequence MoveHorizontal(CanvasGroup& group, float duration, float xOffset, Ease ease = Ease::OutQuad);
    static Sequence MoveVertical(CanvasGroup& group, float duration, float yOffset, Ease ease = Ease::OutQuad);

    static Sequence ShowMenu(CanvasGroup& header, const Groups& groups, float duration, bool applyOffsets = true);
    static Sequence HideMenu(CanvasGroup& header, const Groups& groups, float duration, bool applyOffset = true);

    /// Slides a page out, has it refreshed, and slides it in from the other side.
    static Sequence PaginateToLeft(CanvasGroup& group, float duration, const Action<>& refresh = {});
    static Sequence PaginateToRight(CanvasGroup& group, float duration, const Action<>& refresh = {});
};

/// Plain fades, scales and slides that set their own start, and never deactivate anything.
struct GalvoreUIAnimations {
    /// Stands for a scale of zero, which could not be inverted.
    static constexpr Vec3 SmallVector{0.0001f};

    static Sequence FadeIn(CanvasGroup& group, float duration);
    static Sequence FadeOut(CanvasGroup& group, float duration);
    static Sequence BouncyScaleIn(CanvasGroup& group, float duration, float bounciness);
    static Sequence BouncyScaleOut(CanvasGroup& group, float duration, float bounciness);
    static Sequence SlideVertical(RectTransform& rect, float startingAnchorPos, float finalAnchorPos, float duration);
    static Sequence SlideHorizontal(RectTransform& rect, float startingAnchorPos, float finalAnchorPos, float duration);
};

} // namespace game
