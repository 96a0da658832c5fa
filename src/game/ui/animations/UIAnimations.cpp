/*
 * Builds sequences that fade, slide, scale and resize interface groups, which the caller can play
 * or nest in another sequence. End positions and sizes are read while a sequence is being built,
 * whereas activation, alpha and interactivity change in callbacks as it plays. Offsets are
 * relative to where the group stands at building time, so a show and a hide have to agree on where
 * the group is left between them. GalvoreUIAnimations leaves the node active and works through
 * alpha, scale and position alone.
 */
#include "game/ui/animations/UIAnimations.h"

#include "engine/render/Screen.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/layout/LayoutGroup.h"
#include "game/ui/menus/Menu.h"

namespace game {
namespace {

constexpr float LayoutSettleSeconds = 0.01f;
constexpr float HorizontalShrinkSeconds = 0.2f;
constexpr float MenuOffset = -100;

Sequence SequenceOf(const Object& target) {
    return NewSequence().SetLink(target);
}

Sequence UISequenceOf(const Object& target) {
    return SequenceOf(target).SetId(UIConstants::SequenceId);
}

RectTransform& RectOf(const CanvasGroup& group) {
    return *group.GetComponent<RectTransform>();
}

Vec2 PreferredSizeOf(const LayoutElement& element) {
    return {element.PreferredWidth(), element.PreferredHeight()};
}

// The steps that switch something.

Action<> Activate(Component& component, bool isActive) {
    return {&component, [&component, isActive] { component.GetNode().SetActive(isActive); }};
}

Action<> MakeInteractable(CanvasGroup& group, bool isInteractable) {
    return {&group, [&group, isInteractable] { group.SetIsInteractable(isInteractable); }};
}

Action<> BlockRaycasts(CanvasGroup& group, bool blocks) {
    return {&group, [&group, blocks] { group.SetBlocksRaycasts(blocks); }};
}

Action<> SetAlpha(CanvasGroup& group, float alpha) {
    return {&group, [&group, alpha] { group.SetAlpha(alpha); }};
}

Action<> SetScale(CanvasGroup& group, Vec3 scale) {
    return {&group, [&group, scale] { group.GetNode().SetLocalScale(scale); }};
}

Action<> RebuildLayout(LayoutGroup& layout) {
    return {&layout, [&layout] { Layout::RebuildNow(layout.GetNode()); }};
}

/// Plays an animation of each group, every one `stagger` seconds after the one before.
template <class Animate>
Sequence Together(const UIAnimations::Groups& groups, float stagger, Animate animate) {
    // Group number i starts at i times the stagger: with 0.1 the first three start at 0, 0.1 and
    // 0.2, and with 0 they all start together. An empty list gives an empty sequence. Each entry
    // is dereferenced, so none may be null.
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId);
    for (int index = 0; index < groups.Count(); ++index) {
        sequence.Insert(static_cast<float>(index) * stagger, animate(*groups[index]));
    }
    return sequence;
}

Sequence Paginate(CanvasGroup& group, float duration, float distance, const Action<>& refresh) {
    // The ends are all worked out from the position at building time. A group at x = 0 with a
    // distance of 1920 leaves for 1920 in the first half, is refreshed there, jumps to -1920 and
    // comes back to 0 in the second half. The zero offset of the last step is what returns it to
    // the starting x.
    const float half = duration / 2;
    return UISequenceOf(group)
        .Append(UIAnimations::MoveHorizontal(group, half, distance))
        .AppendCallback(refresh)
        .Append(UIAnimations::MoveHorizontal(group, 0, -distance))
        .Append(UIAnimations::ShowHorizontalIn(group, half, 0));
}

Sequence Slide(RectTransform& rect, RectAxis axis, float start, float end, float duration) {
    // Both points begin as the present position, so the other axis keeps its value. The start is
    // set in a callback and not here, so building a sequence merely to measure it does not move
    // the rect.
    Vec2 from = rect.AnchoredPosition();
    Vec2 to = from;
    from[axis] = start;
    to[axis] = end;
    return SequenceOf(rect)
        .AppendCallback({&rect, [&rect, from] { rect.SetAnchoredPosition(from); }})
        .Append(Tweens::AnchoredMove(rect, to, duration));
}

} // namespace

Sequence UIAnimations::FadeIn(CanvasGroup& group, float duration) {
    // The node is switched on first, or the fade would not be seen. The alpha starts from its
    // present value.
    return SequenceOf(group).AppendCallback(Activate(group, true)).Append(Tweens::Fade(group, 1, duration));
}

Sequence UIAnimations::FadeOut(CanvasGroup& group, float duration) {
    return SequenceOf(group).Append(Tweens::Fade(group, 0, duration)).AppendCallback(Activate(group, false));
}

Sequence UIAnimations::ShowGroupFadeIn(CanvasGroup& group, float duration) {
    // Raycasts stay off until the fade is over, so the group takes no clicks while it is half
    // shown. The node is not activated here and has to be active already.
    return UISequenceOf(group)
        .AppendCallback(BlockRaycasts(group, false))
        .Append(Tweens::Fade(group, 1, duration))
        .AppendCallback(BlockRaycasts(group, true));
}

Sequence UIAnimations::HideGroupFadeOut(CanvasGroup& group, float duration) {
    // The node stays active at alpha 0, so raycasts are turned off to keep the unseen group from
    // catching clicks.
    return UISequenceOf(group).Append(Tweens::Fade(group, 0, duration)).AppendCallback(BlockRaycasts(group, false));
}

Sequence UIAnimations::BouncyScaleIn(CanvasGroup& group, float bounciness, float duration) {
    return SequenceOf(group)
        .AppendCallback(Activate(group, true))
        .AppendCallback(SetScale(group, Vec3(0)))
        .Append(Tweens::Scale(group.GetNode(), 1.0f, duration).SetEase(Ease::OutBack, bounciness));
}

Sequence UIAnimations::BouncyScaleOut(CanvasGroup& group, float bounciness, float duration) {
    // Full size is set first, since a scaling in that was cut short may have left the group
    // smaller.
    return SequenceOf(group)
        .AppendCallback(SetScale(group, Vec3(1)))
        .Append(Tweens::Scale(group.GetNode(), 0.0f, duration).SetEase(Ease::InBack, bounciness))
        .AppendCallback(Activate(group, false));
}

Sequence UIAnimations::ShowHorizontalIn(CanvasGroup& group, float duration, float xOffset, Ease ease,
                                        bool applyOffsets) {
    // Earlier tweens of the group are completed first, so that the position read below is not one
    // from the middle of a move.
    Tweens::Complete(group);
    const Sequence sequence = UISequenceOf(group)
                                  .AppendCallback(Activate(group, true))
                                  .AppendCallback(MakeInteractable(group, false))
                                  .Append(Tweens::Fade(group, 1, duration));
    if (applyOffsets) {
        RectTransform& rect = RectOf(group);
        // The end is relative, so the group has to stand off its resting place beforehand: from x
        // = 100 with an offset of -100 it comes to 0. Inserting at 0 runs the move alongside the
        // fade.
        sequence.Insert(0, Tweens::AnchoredMoveX(rect, rect.AnchoredPosition().x + xOffset, duration).SetEase(ease));
        if (const Ref<LayoutElement> element = group.GetComponent<LayoutElement>()) {
            sequence.Insert(0, GrowLayoutElement(*element, duration));
        }
    }
    // Appended, so it waits for the longest step. With a layout element inside a LayoutGroup that
    // is the growth: a duration of 0.2 gives 0.01 + 0.01 + 0.2 = 0.22 seconds.
    return sequence.AppendCallback(MakeInteractable(group, true));
}

Sequence UIAnimations::HideHorizontalOut(CanvasGroup& group, float duration, float xOffset, bool reposition, Ease ease,
                                         bool applyOffset) {
    Tweens::Complete(group);
    const Sequence sequence =
        UISequenceOf(group).AppendCallback(MakeInteractable(group, false)).Append(Tweens::Fade(group, 0, duration));
    if (applyOffset) {
        RectTransform& rect = RectOf(group);
        const float x = rect.AnchoredPosition().x;
        sequence.Insert(0, Tweens::AnchoredMoveX(rect, x + xOffset, duration).SetEase(ease));
        if (reposition) {
            // Puts the group on the other side for the next show. From x = 0 with an offset of
            // -100 it leaves for -100 and then jumps to 100, from which ShowHorizontalIn with the
            // same offset ends at 0.
            sequence.Append(Tweens::AnchoredMoveX(rect, x - xOffset, 0));
        }
    }
    if (const Ref<LayoutElement> element = group.GetComponent<LayoutElement>()) {
        sequence.Insert(0, ShrinkLayoutElement(*element, HorizontalShrinkSeconds));
    }
    return sequence.AppendCallback(Activate(group, false)).AppendCallback(MakeInteractable(group, true));
}

Sequence UIAnimations::ShowVerticalIn(CanvasGroup& group, float duration, float yOffset, Ease ease, bool applyOffsets) {
    const Sequence sequence = UISequenceOf(group)
                                  .AppendCallback(Activate(group, true))
                                  .AppendCallback(MakeInteractable(group, false))
                                  .AppendCallback(SetAlpha(group, 0))
                                  .Append(Tweens::Fade(group, 1, duration));
    if (applyOffsets) {
        if (const Ref<LayoutElement> element = group.GetComponent<LayoutElement>()) {
            // An unfinished resize is completed before PreferredSizeOf is called, or a half-grown
            // size would be taken for the full one.
            Tweens::Complete(*element, Callbacks::Run);
            sequence.Append(Tweens::PreferredSize(*element, Vec2(0), 0));
            sequence.Append(Tweens::PreferredSize(*element, PreferredSizeOf(*element), duration));
        }
        RectTransform& rect = RectOf(group);
        sequence.Insert(0, Tweens::AnchoredMoveY(rect, rect.AnchoredPosition().y + yOffset, duration).SetEase(ease));
    }
    return sequence.AppendCallback(MakeInteractable(group, true));
}

Sequence UIAnimations::HideVerticalOut(CanvasGroup& group, float duration, float yOffset, bool isSameInDirection,
                                       Ease ease, bool applyOffset) {
    const Sequence sequence =
        UISequenceOf(group).AppendCallback(MakeInteractable(group, false)).Append(Tweens::Fade(group, 0, duration));
    if (applyOffset) {
        RectTransform& rect = RectOf(group);
        const float y = rect.AnchoredPosition().y;
        sequence.Insert(0, Tweens::AnchoredMoveY(rect, y + yOffset, duration).SetEase(ease));
        // Does what reposition does in HideHorizontalOut, so that the next ShowVerticalIn with
        // this offset ends at y.
        if (isSameInDirection) {
            sequence.Append(Tweens::AnchoredMoveY(rect, y - yOffset, 0));
        }
        if (const Ref<LayoutElement> element = group.GetComponent<LayoutElement>()) {
            sequence.Append(Tweens::PreferredSize(*element, Vec2(0), duration));
            // The size is read while the sequence is built, before the collapse has played, so
            // this step restores the full size.
            sequence.Append(Tweens::PreferredSize(*element, PreferredSizeOf(*element), 0));
        }
    }
    return sequence.AppendCallback(Activate(group, false)).AppendCallback(MakeInteractable(group, true));
}

Sequence UIAnimations::ShowHorizontalIn(const Groups& groups, float duration, float xOffset, bool applyOffsets) {
    return Together(groups, DelayBetweenGroups, [&](CanvasGroup& group) {
        return ShowHorizontalIn(group, duration, xOffset, Ease::OutBack, applyOffsets);
    });
}

Sequence UIAnimations::HideHorizontalOut(const Groups& groups, float duration, float xOffset) {
    // Groups enter one after another but leave together, as the stagger is 0 here.
    return Together(groups, 0, [&](CanvasGroup& group) { return HideHorizontalOut(group, duration, xOffset); });
}

Sequence UIAnimations::ShowVerticalIn(const Groups& groups, float duration, float yOffset, bool applyOffsets) {
    return Together(groups, DelayBetweenGroups, [&](CanvasGroup& group) {
        return ShowVerticalIn(group, duration, yOffset, Ease::OutBack, applyOffsets);
    });
}

Sequence UIAnimations::HideVerticalOut(const Groups& groups, float duration, float yOffset, bool applyOffset) {
    return Together(groups, 0, [&](CanvasGroup& group) {
        return HideVerticalOut(group, duration, yOffset, true, Ease::OutQuad, applyOffset);
    });
}

Sequence UIAnimations::GrowLayoutElement(LayoutElement& element, float duration) {
    const Ref<LayoutGroup> layout = element.GetNode().GetComponentInParent<LayoutGroup>();
    const Vec2 size = PreferredSizeOf(element);
    // Collapses only along the direction in which the parent lays out. An element of 200 by 50
    // starts at 200 by 0 in a vertical group and at 0 by 50 in a horizontal one; with another kind
    // of parent, or none, it starts at 0 by 0.
    const Vec2 collapsed(layout.As<VerticalLayoutGroup>() ? size.x : 0,
                         layout.As<HorizontalLayoutGroup>() ? size.y : 0);
    const Sequence sequence = SequenceOf(element).Append(Tweens::PreferredSize(element, collapsed, 0));
    if (layout) {
        sequence.AppendInterval(LayoutSettleSeconds)
            .AppendCallback(RebuildLayout(*layout))
            .AppendInterval(LayoutSettleSeconds);
    }
    return sequence.Append(Tweens::PreferredSize(element, size, duration));
}

Sequence UIAnimations::ShrinkLayoutElement(LayoutElement& element, float duration) {
    // The element is switched off before the rebuild, so the parent arranges its other children
    // without it. Its size, read while the sequence is built, is put back last, when the change
    // can no longer be seen.
    const Sequence sequence = SequenceOf(element)
                                  .Append(Tweens::PreferredSize(element, Vec2(0), duration))
                                  .AppendCallback(Activate(element, false))
                                  .AppendInterval(LayoutSettleSeconds);
    if (const Ref<LayoutGroup> layout = element.GetNode().GetComponentInParent<LayoutGroup>()) {
        sequence.AppendCallback(RebuildLayout(*layout));
    }
    return sequence.Append(Tweens::PreferredSize(element, PreferredSizeOf(element), 0));
}

Sequence UIAnimations::SetLayoutSize(LayoutElement& element, float width, float height, float duration) {
    return SequenceOf(element).Append(Tweens::PreferredSize(element, {width, height}, duration));
}

Sequence UIAnimations::MoveHorizontal(CanvasGroup& group, float duration, float xOffset, Ease ease) {
    RectTransform& rect = RectOf(group);
    // The end is fixed while the sequence is built. Paginate builds two of these before either
    // plays and counts on both measuring from the same x.
    return UISequenceOf(group)
        .Append(Tweens::AnchoredMoveX(rect, rect.AnchoredPosition().x + xOffset, duration))
        .SetEase(ease);
}

Sequence UIAnimations::MoveVertical(CanvasGroup& group, float duration, float yOffset, Ease ease) {
    RectTransform& rect = RectOf(group);
    return UISequenceOf(group)
        .Append(Tweens::AnchoredMoveY(rect, rect.AnchoredPosition().y + yOffset, duration))
        .SetEase(ease);
}

Sequence UIAnimations::ShowMenu(CanvasGroup& header, const Groups& groups, float duration, bool applyOffsets) {
    // The header gets one share of the time and every group the whole rest: with three groups and
    // 0.4 seconds, the header takes 0.1 and each group 0.3. The added 1 also keeps an empty list
    // from dividing by zero. The delays between groups come on top.
    const float headerSeconds = duration / static_cast<float>(groups.Count() + 1);
    const Sequence sequence = UISequenceOf(header);
    if (applyOffsets) {
        // The header's end is worked out from its x at building time, before this jump plays.
        // Standing at 100, where a hide from 0 leaves it, the header jumps to -100 and then slides
        // to 100 - 100 = 0.
        sequence.Append(Tweens::AnchoredMoveX(RectOf(header), MenuOffset, 0));
    }
    return sequence.Append(ShowHorizontalIn(header, headerSeconds, MenuOffset, Ease::OutBack, applyOffsets))
        .Insert(DelayBetweenGroups, ShowVerticalIn(groups, duration - headerSeconds, MenuOffset, applyOffsets));
}

Sequence UIAnimations::HideMenu(CanvasGroup& header, const Groups& groups, float duration, bool applyOffset) {
    const float headerSeconds = duration / static_cast<float>(groups.Count() + 1);
    return UISequenceOf(header)
        .Append(Tweens::AnchoredMoveX(RectOf(header), 0, 0))
        .Append(HideHorizontalOut(header, headerSeconds, MenuOffset, true, Ease::OutQuad, applyOffset))
        .Insert(DelayBetweenGroups, HideVerticalOut(groups, duration - headerSeconds, MenuOffset, applyOffset));
}

Sequence UIAnimations::PaginateToLeft(CanvasGroup& group, float duration, const Action<>& refresh) {
    // With a negative distance the page leaves to the left and comes back, refreshed, from the
    // right.
    return Paginate(group, duration, -Screen::Size().x, refresh);
}

Sequence UIAnimations::PaginateToRight(CanvasGroup& group, float duration, const Action<>& refresh) {
    return Paginate(group, duration, Screen::Size().x, refresh);
}

Sequence GalvoreUIAnimations::FadeIn(CanvasGroup& group, float duration) {
    // Starts from 0 each time, unlike UIAnimations::FadeIn. FadeOut below starts from the present
    // alpha, so it carries on smoothly from a show that was cut short.
    return SequenceOf(group).AppendCallback(SetAlpha(group, 0)).Append(Tweens::Fade(group, 1, duration));
}

Sequence GalvoreUIAnimations::FadeOut(CanvasGroup& group, float duration) {
    return SequenceOf(group).Append(Tweens::Fade(group, 0, duration));
}

Sequence GalvoreUIAnimations::BouncyScaleIn(CanvasGroup& group, float duration, float bounciness) {
    return SequenceOf(group)
        .AppendCallback(SetAlpha(group, 1))
        .AppendCallback(SetScale(group, SmallVector))
        .Append(Tweens::Scale(group.GetNode(), 1.0f, duration).SetEase(Ease::OutBack, bounciness));
}

Sequence GalvoreUIAnimations::BouncyScaleOut(CanvasGroup& group, float duration, float bounciness) {
    return SequenceOf(group)
        .AppendCallback(SetScale(group, Vec3(1)))
        .Append(Tweens::Scale(group.GetNode(), SmallVector, duration).SetEase(Ease::InBack, bounciness))
        .AppendCallback(SetAlpha(group, 0));
}

Sequence GalvoreUIAnimations::SlideVertical(RectTransform& rect, float startingAnchorPos, float finalAnchorPos,
                                            float duration) {
    return Slide(rect, AxisY, startingAnchorPos, finalAnchorPos, duration);
}

Sequence GalvoreUIAnimations::SlideHorizontal(RectTransform& rect, float startingAnchorPos, float finalAnchorPos,
                                              float duration) {
    return Slide(rect, AxisX, startingAnchorPos, finalAnchorPos, duration);
}

} // namespace game
