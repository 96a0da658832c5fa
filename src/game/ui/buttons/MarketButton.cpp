/*
 * Animates a plain button and judges its clicks, and in a second class repeats them while it is
 * held. A press starts in StartClick and ends in ReleaseClick, which for the plain button tries a
 * click that OnClickDetected turns down if the finger has left or dragged, or the button is off.
 * The repeating button releases without a click: its OnUpdate asks HoldToRepeat for due clicks
 * instead. The flags that OnClickDetected reads must be up to date before ReleaseClick is called.
 */
#include "game/ui/buttons/MarketButton.h"

#include "engine/render/Screen.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/services/audio/AudioSystem.h"

namespace game {

namespace {

constexpr float PressedScale = 0.95f;
constexpr float PressedDarkening = 0.25f;
constexpr Color Black{0, 0, 0, 1};
constexpr float PhoneWidthInches = 2.7f;

/// Of a phone as high as the window.
float DotsPerInch() {
    const Vec2 phone = CanvasScaler::DesignSize;
    // For instance, a design 1080 wide, scaled by 0.5, gives a phone 540 pixels wide, and 540 /
    // 2.7 = 200 dots per inch. The drag threshold of half an inch is then 100 pixels.
    return phone.x * CanvasScaler::ScaleToFit(phone, Screen::Size()) / PhoneWidthInches;
}

} // namespace

DESCRIBE(MarketButton) {
    type.Requires<Button>();
    OPTIONAL_FIELDS(_button, _background, _onClickedFx, _soundName, onClick, onClickReleased);
}

void MarketButton::OnCreate() {
    if (Background()) {
        // Taken once, before a press can darken it; releases tint back to this colour.
        _originalColor = _background->GetColor();
    }
}

Button& MarketButton::Control() const {
    return _button ? *_button : *GetComponent<Button>();
}

Ref<Image> MarketButton::Background() {
    if (!_background) {
        _background = GetComponent<Image>();
    }
    return _background;
}

bool MarketButton::Interactable() const {
    return Control().IsInteractable() && IsParentGroupInteractable();
}

void MarketButton::SetInteractable(bool interactable) {
    Control().SetIsInteractable(interactable);
}

bool MarketButton::IsParentGroupInteractable() const {
    return CanvasGroup::IsInteractableAt(GetNode());
}

void MarketButton::SetBackground(const Ref<Sprite>& sprite) {
    if (Background()) {
        _background->SetSprite(sprite);
    }
}

Ref<CanvasGroup> MarketButton::ParentGroup() const {
    return GetNode().GetComponentInParent<CanvasGroup>();
}

Ref<ScrollRect> MarketButton::ParentScroll() const {
    return GetNode().GetComponentInParent<ScrollRect>();
}

bool MarketButton::IsHorizontalScroll() const {
    return ParentScroll() && ParentScroll()->IsHorizontal();
}

bool MarketButton::IsVerticalScroll() const {
    return ParentScroll() && ParentScroll()->IsVertical();
}

void MarketButton::OnPointerDown(PointerEvent& event) {
    event.Use();
    if (!Interactable() || _isPressedDown) {
        return;
    }
    _acumulatedDelta = Vec2(0);
    _isDraggin = false;
    _hasClicked = false;
    StartClick();
}

void MarketButton::OnPointerUp(PointerEvent& event) {
    event.Use();
    if (!Interactable()) {
        return;
    }
    // Noted before the release, because OnClickDetected refuses a click that ends a drag.
    _isDraggin = event.isDragging;
    if (_isPressedDown) {
        ReleaseClick();
    }
}

void MarketButton::OnPointerEnter(PointerEvent& event) {
    _isPointerInside = true;
}

void MarketButton::OnPointerExit(PointerEvent& event) {
    // Cleared first, so the release that follows cannot count as a click.
    _isPointerInside = false;
    if (_isPressedDown) {
        GiveUp(event);
        ReleaseClick();
    }
}

void MarketButton::OnDrag(PointerEvent& event) {
    if (!ParentScroll()) {
        return;
    }
    if (!_isDraggin) {
        // The movements are added with their directions, so going 30 to the right and 30 back
        // gives 0, not 60.
        _acumulatedDelta += event.delta;
        if (!_isPointerInside || glm::length(_acumulatedDelta) >= INCH_THRESHOLD * DotsPerInch()) {
            StartDrag(event);
        }
    }
    if (_isDraggin) {
        ParentScroll()->OnDrag(event);
    }
}

void MarketButton::StartDrag(PointerEvent& event) {
    // Set before ReleaseClick, which could otherwise click just as the list starts to move.
    _isDraggin = true;
    ReleaseClick();
    ParentScroll()->OnBeginDrag(event);
}

void MarketButton::OnEndDrag(PointerEvent& event) {
    if (ParentScroll()) {
        ParentScroll()->OnEndDrag(event);
    }
    _isDraggin = false;
}

void MarketButton::StartClick() {
    _isPressedDown = true;
    ShowPressAnimation();
}

void MarketButton::ReleaseClick() {
    _isPressedDown = false;
    ShowReleaseAnimation();
    OnClickDetected();
}

void MarketButton::OnClickDetected() {
    if (!Interactable() || !_isPointerInside || _isDraggin) {
        return;
    }
    PlaySound();
    ShowClickAnimation();
    onClick.Invoke();
    _timeLastClick = Time::SinceStart();
    _hasClicked = true;
    ReportClickToTutorial(GetNode());
}

void MarketButton::ShowClickAnimation() {
    if (_onClickedFx) {
        _onClickedFx->Play();
    }
}

void MarketButton::ShowPressAnimation() {
    Shrink(PressedScale);
    if (_background) {
        Tweens::Tint(*_background, Lerp(_originalColor, Black, PressedDarkening), AnimSeconds);
    }
}

void MarketButton::ShowReleaseAnimation() {
    SpringBack();
    if (_background) {
        // onClickReleased is tied to the end of the tint, so it comes about 0.2 s after the
        // release and needs a background.
        const Action<> announce{this, [this] { onClickReleased.Invoke(); }};
        Tweens::Tint(*_background, _originalColor, AnimSeconds).OnComplete(announce);
    }
}

void MarketButton::Shrink(float scale) {
    // A scale still running from the last press or release would fight the new one.
    Tweens::Kill(GetNode());
    Tweens::Scale(GetNode(), scale, AnimSeconds);
}

void MarketButton::SpringBack() {
    Tweens::Kill(GetNode());
    Tweens::Scale(GetNode(), 1.0f, AnimSeconds).SetEase(Ease::OutBack);
}

REGISTER(MarketRepeatableButton);

void MarketRepeatableButton::OnDisable() {
    if (_isPressedDown) {
        ReleaseClick(); // Or else the list around it would never scroll again.
    }
}

void MarketRepeatableButton::StartClick() {
    // Only starts the hold. The first click comes from OnUpdate, once the starting delay has
    // passed since the last click, which for a rested button is at the next update.
    MarketButton::StartClick();
    SetScrollEnabled(false);
    BeginHold();
}

void MarketRepeatableButton::ReleaseClick() {
    ShowReleaseAnimation();
    _isPressedDown = false;
    // Undoes the lock from StartClick, so a new way of ending a press must pass through here too.
    SetScrollEnabled(true);
}

void MarketRepeatableButton::ShowClickAnimation() {
    Tweens::Kill(GetNode()); // Or else it would pulse from the size that the press has already given it.
    GetNode().SetLocalScale(Vec3(1));
    // Lasts for the delay that TakeDueClick has just set, so the pulses quicken with the clicks.
    Pulse(GetNode());
    if (TakeFxTurn()) {
        MarketButton::ShowClickAnimation();
    }
    if (TakeSoundTurn()) {
        PlayClip(Sounds::Tick);
    }
}

void MarketRepeatableButton::OnUpdate() {
    if (!_isPressedDown) {
        return;
    }
    // Losing interactability in mid-hold ends the press here, without waiting for the finger, and
    // frees the list.
    if (!Interactable()) {
        ReleaseClick();
    } else if (IsPointerInside() && TakeDueClick(TimeLastClick())) {
        OnClickDetected();
    }
}

void MarketRepeatableButton::SetScrollEnabled(bool isEnabled) const {
    if (const Ref<ScrollRect> scroll = ParentScroll()) {
        scroll->SetComponentEnabled(isEnabled);
    }
}

} // namespace game
