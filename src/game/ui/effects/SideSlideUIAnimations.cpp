/*
 * Builds the show and hide tweens of content that slides sideways while it fades. Showing first
 * sets the content aside by its own width and then moves it to x 0; hiding measures where it
 * stands and carries it on in the same direction. Both use one helper, so slide and fade run
 * together.
 */
#include "game/ui/effects/SideSlideUIAnimations.h"

#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

REGISTER(SlideFromLeftUIAnimation);
REGISTER(SlideFromRightUIAnimation);

DESCRIBE(SideSlideUIAnimation) {
    FIELDS(_content, _fadeGroup);
}

void SideSlideUIAnimation::AddShowSteps(const Sequence& sequence) {
    // Runs when the sequence reaches it, not while the steps are being added. Content 300 wide
    // starts at x -300 if it moves right, otherwise at 300; its y is kept.
    const auto standAside = [this] {
        const float x = MovesRight() ? -_content->Width() : _content->Width();
        _content->SetAnchoredPosition({x, _content->AnchoredPosition().y});
    };
    sequence.AppendCallback({this, standAside}).Append(SlideTo(0, 1));
}

void SideSlideUIAnimation::AddHideSteps(const Sequence& sequence) {
    UIRectUtils::InsideViewportHorizontalInfo place;
    UIRectUtils::IsInsideViewportHorizontally(*_content, *GetComponent<RectTransform>(), place,
                                              UIRectUtils::CheckMode::FullyInside);
    // Adds the part of the content that trails behind its pivot, so that its last edge clears the
    // border too. With the pivot 400 from the right border and 150 of content to its left, it
    // moves 550.
    const float way = MovesRight() ? place.pivotDistanceFromRightBorder + UIRectUtils::SizeLeftPivotSide(*_content)
                                   : -place.pivotDistanceFromLeftBorder - UIRectUtils::SizeRightPivotSide(*_content);
    sequence.Append(SlideTo(_content->AnchoredPosition().x + way, 0));
}

Sequence SideSlideUIAnimation::SlideTo(float x, float alpha) {
    return NewSequence()
        .Append(Tweens::AnchoredMoveX(*_content, x, _duration))
        .Join(Tweens::Fade(*_fadeGroup, alpha, _duration));
}

} // namespace game
