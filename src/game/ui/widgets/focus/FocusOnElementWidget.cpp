/*
 * Fades in a veil and places its mask window over a target, which is either a rectangle in the
 * interface or a node seen through a camera. Each kind of call stores the target and offsets,
 * picks a round or rectangular frame, starts the fade and places the window once; OnLateUpdate
 * repeats the placing only when following was asked for. _targetRect decides which kind is in use,
 * so the world variant clears it.
 */
#include "game/ui/widgets/focus/FocusOnElementWidget.h"

#include "engine/render/Camera.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Mask.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

namespace {

/// A window whose sides differ by no more than this part is framed as a circle.
constexpr float RoundTolerance = 0.1f;
// Keeps the ratio in ChooseFrame from dividing by zero for a window with no height.
constexpr float LeastHeight = 0.001f;

} // namespace

DESCRIBE(FocusOnElementWidget) {
    FIELDS(_fadeGroup, _mask, _targetAlpha, _showDuration, _hideDuration, _decorationImage, _roundDecorationSprite,
           _rectDecorationSprite, _roundWindow, _rectWindow);
}

void FocusOnElementWidget::SetOnUIElement(const Ref<Node>& target, bool followElement) {
    SetOnUIElement(target, Vec2(0), Vec2(0), followElement);
}

void FocusOnElementWidget::SetOnUIElement(const Ref<Node>& target, Vec2 posOffset, bool followElement) {
    SetOnUIElement(target, posOffset, Vec2(0), followElement);
}

void FocusOnElementWidget::SetOnUIElement(const Ref<Node>& target, Vec2 posOffset, Vec2 sizeOffset,
                                          bool followElement) {
    _targetRect = target->GetComponent<RectTransform>();
    _target = _targetRect ? target : nullptr;
    _posOffset = posOffset;
    _sizeOffset = sizeOffset;
    _followElement = followElement;
    if (!_targetRect) {
        Debug::LogError(target->Name() + " has no rectangle: use SetOnWorldElement to focus on it");
        return;
    }

    // Pending layout changes have to be applied before the target's size and place are read.
    Layout::Flush();
    ChooseFrame(_targetRect->Size() + sizeOffset);
    Show();
    RefreshUIPosition();
}

void FocusOnElementWidget::SetOnWorldElement(const Ref<Node>& target, Vec2 sizeDelta, Vec2 posOffset,
                                             const Ref<Camera>& cameraRenderingTarget, bool followElement) {
    _target = target;
    _targetRect = nullptr;
    _sizeDelta = sizeDelta;
    _posOffset = posOffset;
    _cameraRenderingTarget = cameraRenderingTarget;
    _followElement = followElement;

    ChooseFrame(sizeDelta);
    Show();
    RefreshWorldPosition();
}

void FocusOnElementWidget::Show() {
    // A fade-out that is still running would otherwise switch the group off on completion, after
    // it has been shown again.
    _sequence.Kill();
    _fadeGroup->SetAlpha(0);
    _fadeGroup->GetNode().SetActive(true);
    _sequence = Tweens::Fade(*_fadeGroup, _targetAlpha, _showDuration);
}

void FocusOnElementWidget::Hide() {
    const Action<> deactivate{this, [this] { _fadeGroup->GetNode().SetActive(false); }};
    _sequence.Kill();
    _sequence = Tweens::Fade(*_fadeGroup, 0, _hideDuration).OnComplete(deactivate);
    // Without targets OnLateUpdate leaves the window where it is while it fades.
    _target = nullptr;
    _targetRect = nullptr;
}

void FocusOnElementWidget::OnLateUpdate() {
    if (!_followElement) {
        return;
    }
    if (_targetRect) {
        RefreshUIPosition();
    } else if (_target) {
        RefreshWorldPosition();
    }
}

void FocusOnElementWidget::ChooseFrame(Vec2 windowSize) {
    // A 105 by 100 window differs by 0.05 and counts as round; 120 by 100 differs by 0.2 and gets
    // the rectangle.
    const bool isRound = std::abs(1 - windowSize.x / std::max(windowSize.y, LeastHeight)) <= RoundTolerance;
    _decorationImage->SetSprite(isRound ? _roundDecorationSprite : _rectDecorationSprite);
    _mask->SetShape(isRound ? _roundWindow : _rectWindow);
}

void FocusOnElementWidget::RefreshUIPosition() {
    // The middle of the target rather than its pivot, which in a menu is often at an edge.
    Window().GetNode().SetPosition(_targetRect->GetNode().TransformPoint({_targetRect->GetRect().Center(), 0}));
    // The position was set afresh just above, so the offset does not add up from frame to frame.
    Window().SetAnchoredPosition(Window().AnchoredPosition() + _posOffset);
    Window().SetSizeDelta(_targetRect->Size() + _sizeOffset);
}

void FocusOnElementWidget::RefreshWorldPosition() {
    Node& window = Window().GetNode();
    // When no point comes back, the window keeps its last position but still takes its size.
    if (const auto point = UISpace::WorldToLocal(*window.Parent(), *_cameraRenderingTarget, _target->Position())) {
        window.SetLocalPosition({*point + _posOffset, 0});
    }
    Window().SetSizeDelta(_sizeDelta);
}

RectTransform& FocusOnElementWidget::Window() const {
    return *_mask->GetComponent<RectTransform>();
}

} // namespace game
