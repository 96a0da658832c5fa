/*
 * Turns pointer events into presses, clicks and list drags, with the look, sound and events that
 * go with them. A pointer down starts a press, and it ends when the pointer goes up or leaves,
 * when a drag begins or when the button is disabled. These endings go through ReleaseClick, whose
 * argument says whether the press counts as a click. Once a drag has begun, it is passed on to the
 * list around the button. The colour and sprite at rest are kept aside, since releases return to
 * them.
 */
#include "game/ui/buttons/GalvoraButtonBase.h"

#include "engine/render/Material.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/controls/Selectable.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

namespace {

constexpr float SpringyOvershoot = 10;

// Looks at all the lists above the button, not only the nearest, so a horizontal strip in a
// vertical page can count for both axes. A list that hides no content along the axis does not
// count.
bool IsInListWithMoreToShow(const Node& button, RectAxis axis) {
    return button.GetComponentsInParent<ScrollRect>().Any([axis](const Ref<ScrollRect>& list) {
        const bool scrolls = axis == AxisX ? list->IsHorizontal() : list->IsVertical();
        return list->IsActiveAndEnabled() && scrolls && list->HidesContent(axis);
    });
}

} // namespace

DESCRIBE(MaterialChangeTarget) {
    OPTIONAL_FIELDS(_graphic, _richText);
}

void MaterialChangeTarget::ApplyMaterial(const Ref<Material>& material) const {
    if (_graphic) {
        _graphic->SetMaterial(material);
    }
    if (_richText) {
        _richText->SetMaterial(material);
    }
}

DESCRIBE(GalvoraButtonBase) {
    OPTIONAL_FIELDS(_background, _interactable, _changeSprite, _enabledSprite, _disabledSprite, _changeColor,
                    _enabledColor, _disabledColor, _changeMaterial, _enabledMaterial, _disabledMaterial,
                    _materialTargets);
    OPTIONAL_FIELDS(_animateOnClick, _animateScaleOnClick, _animateColorOnClick, _animateSpriteOnClick, _scaleTarget,
                    _targetScale, _targetColor, _targetColorIntensity, _defaultSprite, _pressedSprite);
    OPTIONAL_FIELDS(_playSound, _useCustomSound, _soundName, _onClickedFx, _forceDragDetection);
    FIELDS(onClick, onClickReleased, onClickReleasedImmediately, onClickStarted);
}

void GalvoraButtonBase::OnCreate() {
    // The look is taken before the button is switched off, or the disabled sprite could be
    // remembered as the default one. An interactable button keeps the look it was set up with,
    // since OnInteractableSet does not run for it here.
    RememberRestingLook();
    if (!_interactable) {
        SetInteractable(false);
    }
}

void GalvoraButtonBase::OnDisable() {
    EndPress();
    _isDragging = false;
}

void GalvoraButtonBase::InitializeInternal() {
    RememberRestingLook();
    _isDragging = false;
    _parentsRetrievalAttempDone = false;
    _acumulatedDelta = Vec2(0);
}

void GalvoraButtonBase::DisposeInternal() {
    _parentScroll = nullptr;
    _parentsRetrievalAttempDone = false;
    _clickSequence.Complete();
}

void GalvoraButtonBase::FindParts() {
    if (!_background) {
        _background = GetComponent<Image>();
    }
    if (!_scaleTarget) {
        _scaleTarget = GetNode();
    }
}

// Runs at creation and again at initialisation, so a colour set in between is picked up, while
// sprites are taken just once and assigned ones are left alone.
void GalvoraButtonBase::RememberRestingLook() {
    FindParts();
    if (!_background) {
        return;
    }
    // Under a finger the background is darkened, and that is no colour to return to.
    if (!_isDarkened && !_clickSequence) {
        _originalColor = _background->GetColor();
    }
    if (!_defaultSprite) {
        _defaultSprite = _background->GetSprite();
    }
    if (!_pressedSprite) {
        _pressedSprite = _defaultSprite;
    }
}

void GalvoraButtonBase::SetInteractable(bool interactable) {
    _interactable = interactable;
    OnInteractableSet();
}

bool GalvoraButtonBase::CanBePressed() const {
    return _interactable && CanvasGroup::IsInteractableAt(GetNode());
}

void GalvoraButtonBase::OnInteractableSet() {
    FindParts();
    if (const Ref<Selectable> control = GetComponent<Selectable>()) {
        control->SetIsInteractable(_interactable);
    }
    if (_changeSprite) {
        _background->SetSprite(_interactable ? _enabledSprite : _disabledSprite);
    }
    if (_changeColor) {
        SetColorBackground(_interactable ? _enabledColor : _disabledColor);
    }
    if (_changeMaterial) {
        const Ref<Material> material = _interactable ? _enabledMaterial : _disabledMaterial;
        _background->SetMaterial(material);
        for (const MaterialChangeTarget& target : _materialTargets) {
            target.ApplyMaterial(material);
        }
    }
}

void GalvoraButtonBase::SetColorBackground(Color color) {
    FindParts();
    // A tint still running would paint over the new colour, so it is finished first.
    _clickSequence.Complete();
    _originalColor = color;
    _background->SetColor(color);
}

bool GalvoraButtonBase::IsDragThresholdPassed() const {
    // Along an axis that no list around it scrolls, a tap may slide twice as far.
    Vec2 slide = _acumulatedDelta;
    // With a threshold of 10 and a list that can scroll only vertically, a slide of (12, 8) counts
    // as (6, 8), whose length of 10 just passes. A slide of (12, 0) counts as 6 and is still a
    // tap. Under _forceDragDetection both count in full.
    for (const RectAxis axis : {AxisX, AxisY}) {
        if (!_forceDragDetection && !IsInListWithMoreToShow(GetNode(), axis)) {
            slide[axis] /= 2;
        }
    }
    return glm::length(slide) >= EventSystem::DragThreshold();
}

Ref<ScrollRect> GalvoraButtonBase::ParentScroll() const {
    return _parentScroll;
}

void GalvoraButtonBase::OnPointerDown(PointerEvent& event) {
    event.Use();
    // The event is marked as used even when the press is refused. A second finger cannot restart a
    // press, and a list inside the button keeps the touches that land on it.
    if (!CanBePressed() || _isPressedDown || IsOverNestedScroll(event)) {
        return;
    }
    _acumulatedDelta = Vec2(0);
    _hasClicked = false;
    StartClick();
}

void GalvoraButtonBase::OnPointerUp(PointerEvent& event) {
    event.Use();
    if (_isPressedDown && event.isDragging && event.dragged != &GetNode()) {
        ReleaseClick(false);
    } else {
        EndPress();
    }
}

void GalvoraButtonBase::OnPointerEnter(PointerEvent& event) {
    event.Use();
    _isPointerInside = true;
}

void GalvoraButtonBase::OnPointerExit(PointerEvent& event) {
    event.Use();
    _isPointerInside = false;
    if (_isPressedDown) {
        GiveUp(event);
        ReleaseClick(false);
    }
}

void GalvoraButtonBase::OnDrag(PointerEvent& event) {
    TrySetParentComponents();
    if (!_parentScroll && !_forceDragDetection) {
        return;
    }
    if (!_isDragging) {
        // Measured from where the press began rather than added up, so a finger that trembles back
        // and forth stays near zero.
        _acumulatedDelta = event.position - event.pressPosition;
        // A button that is not interactable has no click to protect, so the drag starts with the
        // first movement.
        if (!_isPointerInside || IsDragThresholdPassed() || !_interactable) {
            StartDrag(event);
        }
    }
    if (_isDragging && _parentScroll) {
        _parentScroll->OnDrag(event);
    }
}

void GalvoraButtonBase::StartDrag(PointerEvent& event) {
    _isDragging = true;
    // Outlives _isDragging, which ends with the drag: it is cleared by the next press, so EndPress
    // cannot turn a finished drag into a click.
    _clickCancelledByDrag = true;
    if (_isPressedDown) {
        GiveUp(event);
        ReleaseClick(false);
    }
    OnStartDragInternal();
    if (_parentScroll) {
        _parentScroll->OnBeginDrag(event);
    }
}

void GalvoraButtonBase::OnEndDrag(PointerEvent& event) {
    // A drag that never passed the threshold was not announced to the list, so its end is not
    // either. The flag is already down when the hooks run.
    if (!std::exchange(_isDragging, false)) {
        return;
    }
    if (_parentScroll) {
        _parentScroll->OnEndDrag(event);
    }
    OnEndDragInternal();
}

bool GalvoraButtonBase::IsOverNestedScroll(const PointerEvent& event) const {
    const Ref<ScrollRect> scroll = event.hovered ? event.hovered->GetComponentInParent<ScrollRect>() : nullptr;
    return scroll && scroll->IsActiveAndEnabled() && (scroll->IsHorizontal() || scroll->IsVertical()) &&
           scroll->GetNode().IsUnder(GetNode()) && scroll != _parentScroll;
}

void GalvoraButtonBase::TrySetParentComponents() {
    if (_parentsRetrievalAttempDone) {
        return;
    }
    if (!_parentScroll) {
        _parentScroll = GetNode().GetComponentInParent<ScrollRect>();
    }
    TrySetParentComponentsInternal();
    // Set even if no list was found, or each drag event would search the parents again.
    _parentsRetrievalAttempDone = true;
}

void GalvoraButtonBase::StartClick() {
    _clickCancelledByDrag = false;
    _isPressedDown = true;
    _isDarkened = true;
    TrySetParentComponents();
    if (_parentScroll) {
        _parentScroll->StopMovement();
    }
    if (_animateOnClick) {
        // Stops a release that is still animating, or both would move the same scale and colour.
        _clickSequence.Kill();
        _clickSequence = ShowClickDownAnimationInternal();
    }
    onClickStarted.Invoke();
}

void GalvoraButtonBase::EndPress() {
    if (_isPressedDown) {
        ReleaseClick(CanBePressed() && _isPointerInside && !_isDragging && !_clickCancelledByDrag);
    }
}

void GalvoraButtonBase::ReleaseClick(bool isValidClick) {
    // Cleared before the events go out, so a handler that disables the button, and thereby runs
    // EndPress, cannot end the same press twice.
    _isPressedDown = false;
    onClickReleasedImmediately.Invoke();
    if (isValidClick) {
        OnClickDetected();
    }
    ShowClickReleasedAnimation(isValidClick);
}

void GalvoraButtonBase::OnClickDetected() {
    ShowClickFxFeedback();
    PlaySound();
    OnClickInvoke();
    _timeLastClick = Time::SinceStart();
    _hasClicked = true;
    ReportClickToTutorial(GetNode());
}

void GalvoraButtonBase::ShowClickFxFeedback() {
    if (_onClickedFx) {
        _onClickedFx->Play();
    }
}

void GalvoraButtonBase::PlaySound() {
    if (_playSound) {
        PlayClip(_useCustomSound ? _soundName : DefaultClickSound);
    }
}

void GalvoraButtonBase::ShowClickReleasedAnimation(bool isValidClick) {
    // From here on the running sequence alone keeps RememberRestingLook from taking a
    // half-restored colour. Without animation there is nothing to wait for, and onClickReleased
    // follows at once.
    _isDarkened = false;
    if (!_animateOnClick) {
        onClickReleased.Invoke();
        return;
    }
    _clickSequence.Kill();
    _clickSequence =
        ShowClickReleasedAnimationInternal(isValidClick).OnComplete({this, [this] { onClickReleased.Invoke(); }});
}

Sequence GalvoraButtonBase::ShowClickDownAnimationInternal() {
    return PressAnimation(Ease::OutQuad);
}

Sequence GalvoraButtonBase::ShowClickReleasedAnimationInternal(bool isValidClick) {
    return ReleaseAnimation(SpringyOvershoot);
}

Sequence GalvoraButtonBase::PressAnimation(Ease scaleEase, float overshoot) {
    const Sequence sequence = NewSequence().SetLink(*this);
    if (_animateScaleOnClick) {
        sequence.Join(Tweens::Scale(*_scaleTarget, _targetScale, AnimDuration()).SetEase(scaleEase, overshoot));
    }
    // With the default intensity of 0.25 towards black, a channel of 0.8 darkens to 0.6. The blend
    // starts from the resting colour, not the current one, so quick taps do not darken it further
    // and further.
    JoinBackgroundLook(sequence, Lerp(_originalColor, _targetColor, _targetColorIntensity), _pressedSprite);
    return sequence;
}

Sequence GalvoraButtonBase::ReleaseAnimation(float overshoot) {
    const Sequence sequence = NewSequence().SetLink(*this);
    if (_animateScaleOnClick) {
        sequence.Join(Tweens::Scale(*_scaleTarget, 1.0f, AnimDuration()).SetEase(Ease::OutBack, overshoot));
    }
    JoinBackgroundLook(sequence, _originalColor, _defaultSprite);
    return sequence;
}

void GalvoraButtonBase::JoinBackgroundLook(const Sequence& sequence, Color color, const Ref<Sprite>& sprite) {
    if (!_background) {
        return;
    }
    if (_animateColorOnClick) {
        sequence.Join(Tweens::Tint(*_background, color, AnimDuration()));
    }
    if (_animateSpriteOnClick) {
        // Swaps the sprite at the start of the sequence instead of blending it. The callback holds
        // its own copy of the reference, since the parameter may be gone by the time it runs.
        sequence.InsertCallback(0, {this, [this, sprite] { _background->SetSprite(sprite); }});
    }
}

} // namespace game
