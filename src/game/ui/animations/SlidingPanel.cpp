/*
 * Slides a group by offsets and keeps the running sequence, so that a new slide can stop the old
 * one. With a distance of 300, SlideIn places the group at -300 and moves it by 300 to 0; SlideOut
 * moves it by 300 from where it stands.
 */
#include "game/ui/animations/SlidingPanel.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {

namespace {

constexpr float SlideSeconds = 0.2f;

} // namespace

void SlidingPanel::SlideIn(CanvasGroup& group, float distance) {
    _slide.Kill();
    RectTransform& rect = *group.GetComponent<RectTransform>();
    // Set after the kill, so the old slide cannot move the group again, and before the next call,
    // which works out its end from this position.
    rect.SetAnchoredPosition({-distance, rect.AnchoredPosition().y});
    _slide = UIAnimations::ShowHorizontalIn(group, SlideSeconds, distance);
}

void SlidingPanel::SlideOut(CanvasGroup& group, float distance) {
    _slide.Kill();
    _slide = UIAnimations::HideHorizontalOut(group, SlideSeconds, distance, false);
}

} // namespace game
