/*
 * Builds the tween sequences with which interface groups appear and disappear. Show and Hide drop
 * the old sequence through Restart, let the subclass add its steps to the new one, and note its
 * length. SlidingGroup remembers a group's home and works out a point just off the screen, so the
 * sliding classes have to be initialised while their groups stand at home. The fades added through
 * FadeIn and FadeOut start at time 0 and so run alongside the appended slides or scaling.
 */
#include "game/ui/animations/TweenUIAnimation.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {
namespace {

constexpr float Bounciness = 1.7f;
constexpr float BackgroundFadeSeconds = 0.1f;
constexpr float DropSeconds = 0.15f;
constexpr float DropOffset = -100;

float Measure(const Sequence& sequence) {
    const float seconds = sequence.Duration();
    sequence.Kill();
    return seconds;
}

} // namespace

DESCRIBE(TweenUIAnimation) {
    FIELDS(_duration);
    OPTIONAL_FIELDS(_background);
}

Sequence TweenUIAnimation::Show() {
    // Restart returns a handle to the sequence that _sequence holds, so the steps added through it
    // count in the duration read next.
    AddShowSteps(Restart());
    _lengthShowAnimation = _sequence.Duration();
    return _sequence;
}

Sequence TweenUIAnimation::Hide() {
    AddHideSteps(Restart());
    _lengthHideAnimation = _sequence.Duration();
    return _sequence;
}

Sequence TweenUIAnimation::Restart() {
    _sequence.Kill();
    _sequence = NewSequence().SetLink(*this);
    return _sequence;
}

float TweenUIAnimation::LengthShowAnimation() {
    // Measuring builds a real Show, which passes through Restart and so stops whatever this
    // animation was playing. Later calls use the stored length.
    if (_lengthShowAnimation == 0) {
        _lengthShowAnimation = Measure(Show());
    }
    return _lengthShowAnimation;
}

float TweenUIAnimation::LengthHideAnimation() {
    if (_lengthHideAnimation == 0) {
        _lengthHideAnimation = Measure(Hide());
    }
    return _lengthHideAnimation;
}

void TweenUIAnimation::FadeIn(const Sequence& sequence, const Ref<CanvasGroup>& group) const {
    if (group) {
        sequence.Insert(0, GalvoreUIAnimations::FadeIn(*group, _duration));
    }
}

void TweenUIAnimation::FadeOut(const Sequence& sequence, const Ref<CanvasGroup>& group) const {
    if (group) {
        sequence.Insert(0, GalvoreUIAnimations::FadeOut(*group, _duration));
    }
}

DESCRIBE(FadeUIAnimation) {
    FIELDS(_content);
}

void FadeUIAnimation::AddShowSteps(const Sequence& sequence) {
    FadeIn(sequence, _content);
    FadeIn(sequence, _background);
}

void FadeUIAnimation::AddHideSteps(const Sequence& sequence) {
    FadeOut(sequence, _content);
    FadeOut(sequence, _background);
}

REGISTER(ShowUpUIAnimation);

void ShowUpUIAnimation::AddShowSteps(const Sequence& sequence) {
    // This version takes the duration before the bounciness, and the one in UIAnimations takes it
    // after. Both are floats, so a swap would still compile.
    sequence.Append(GalvoreUIAnimations::BouncyScaleIn(*_content, _duration, Bounciness));
    FadeUIAnimation::AddShowSteps(sequence);
}

void ShowUpUIAnimation::AddHideSteps(const Sequence& sequence) {
    sequence.Append(GalvoreUIAnimations::BouncyScaleOut(*_content, _duration, Bounciness));
    FadeUIAnimation::AddHideSteps(sequence);
}

// The home is read through _rect, so _rect has to stay declared before _originalAnchorPos.
SlidingGroup::SlidingGroup(CanvasGroup& group, Edge edge)
    : _rect(group.GetComponent<RectTransform>()), _edge(edge), _originalAnchorPos(_rect->AnchoredPosition()) {}

Sequence SlidingGroup::SlideIn(float duration) const {
    const Vec2 start = OffScreenPosition();
    if (_edge == Edge::Right) {
        return GalvoreUIAnimations::SlideHorizontal(*_rect, start.x, _originalAnchorPos.x, duration);
    }
    return GalvoreUIAnimations::SlideVertical(*_rect, start.y, _originalAnchorPos.y, duration);
}

Sequence SlidingGroup::SlideOut(float duration) const {
    // The moves of zero seconds snap the group home before and after the slide. The last jump is
    // not seen, since the callers here fade the group out over the same duration.
    return NewSequence()
        .Append(Tweens::AnchoredMove(*_rect, _originalAnchorPos, 0))
        .Append(Tweens::AnchoredMove(*_rect, OffScreenPosition(), duration))
        .Append(Tweens::AnchoredMove(*_rect, _originalAnchorPos, 0));
}

void SlidingGroup::GoHome() const {
    // A default-made SlidingGroup has no rect, as when Dispose comes without Initialize.
    if (_rect) {
        _rect->SetAnchoredPosition(_originalAnchorPos);
    }
}

Vec2 SlidingGroup::OffScreenPosition() const {
    // pastMin and pastMax are the moves that put the rect just beyond the viewport's lower and
    // upper bounds. For a group at home with its pivot at 0, a viewport from -400 to 400 and a
    // rect from -50 to 50, pastMin.y is -400 - 0 - 50 = -450, which brings the top of the rect to
    // -400.
    const RectTransform& viewport = Canvas::RootOf(_rect->GetNode())->GetRectTransform();
    const Vec2 pivot = UIRectUtils::GetLocalPositionInViewport(*_rect, viewport);
    const Vec2 pastMin = viewport.GetRect().Min() - pivot - _rect->GetRect().Max();
    const Vec2 pastMax = viewport.GetRect().Max() - pivot - _rect->GetRect().Min();
    switch (_edge) {
    case Edge::Bottom:
        return _originalAnchorPos + Vec2(0, pastMin.y);
    case Edge::Top:
        return _originalAnchorPos + Vec2(0, pastMax.y);
    case Edge::Right:
        return _originalAnchorPos + Vec2(pastMax.x, 0);
    }
    return _originalAnchorPos;
}

REGISTER(SlideFromBottomUIAnimation);
REGISTER(SlideFromTopUIAnimation);
REGISTER(ExtraMoneyRewardUIAnimation);

void SlideFromBottomUIAnimation::AddShowSteps(const Sequence& sequence) {
    sequence.Append(_sliding.SlideIn(_duration));
    FadeUIAnimation::AddShowSteps(sequence);
}

void SlideFromBottomUIAnimation::AddHideSteps(const Sequence& sequence) {
    sequence.Append(_sliding.SlideOut(_duration));
    FadeUIAnimation::AddHideSteps(sequence);
}

void ExtraMoneyRewardUIAnimation::AddHideSteps(const Sequence& sequence) {
    FadeOut(sequence, _content);
    // Appended after the fade, so a group whose slide in was cut short goes home only once it has
    // faded.
    sequence.AppendCallback({this, [this] { _sliding.GoHome(); }});
}

DESCRIBE(SlideFromTopAndBottomUIAnimation) {
    FIELDS(_contentAppearFromTop, _contentAppearFromBottom);
}

void SlideFromTopAndBottomUIAnimation::Initialize() {
    _top = {*_contentAppearFromTop, SlidingGroup::Edge::Top};
    _bottom = {*_contentAppearFromBottom, SlidingGroup::Edge::Bottom};
}

void SlideFromTopAndBottomUIAnimation::Dispose() {
    _top.GoHome();
    _bottom.GoHome();
}

void SlideFromTopAndBottomUIAnimation::AddShowSteps(const Sequence& sequence) {
    sequence.Append(_top.SlideIn(_duration)).Join(_bottom.SlideIn(_duration));
    FadeIn(sequence, _contentAppearFromTop);
    FadeIn(sequence, _contentAppearFromBottom);
    FadeIn(sequence, _background);
}

void SlideFromTopAndBottomUIAnimation::AddHideSteps(const Sequence& sequence) {
    sequence.Append(_top.SlideOut(_duration)).Join(_bottom.SlideOut(_duration));
    FadeOut(sequence, _contentAppearFromTop);
    FadeOut(sequence, _contentAppearFromBottom);
    FadeOut(sequence, _background);
}

DESCRIBE(MarketMenuUIAnimation) {
    FIELDS(_contents);
}

void MarketMenuUIAnimation::Initialize() {
    // This class needs a background although the base lists the field as optional: it is used
    // without a check here and in both sets of steps.
    _background->SetAlpha(0);
}

void MarketMenuUIAnimation::AddShowSteps(const Sequence& sequence) {
    sequence.Append(Tweens::Fade(*_background, 1, BackgroundFadeSeconds))
        .Append(UIAnimations::ShowVerticalIn(_contents, DropSeconds, DropOffset));
}

void MarketMenuUIAnimation::AddHideSteps(const Sequence& sequence) {
    // Each group falls by another 100 and is then put back above for the next show. One authored
    // at y = 100 shows at 0, fades out at -100 and is returned to 100.
    sequence.Append(UIAnimations::HideVerticalOut(_contents, DropSeconds, DropOffset))
        .Append(Tweens::Fade(*_background, 0, BackgroundFadeSeconds));
}

} // namespace game
