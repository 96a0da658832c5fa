/*
 * Draws collection banners and animates them. A refresh of the widget selects the face for the
 * model's state, and that face copies name, picture and, when unlocked, progress and reward glow
 * from the model. Focus is kept apart from the model: the owner calls Focus or Unfocus as the
 * banner moves, and only a change starts a new animation. The pool adds a search for a claimable
 * banner below the visible area.
 */
#include "game/features/collections/ui/CollectionBannerWidget.h"

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

DESCRIBE(CollectionBannerProgressBarWidget) {
    FIELDS(_backgroundImage, _fillImage);
}

// With keepAlpha each image keeps its own present alpha and takes only the new hue: an image at
// alpha 0.5 given an opaque red becomes red at 0.5. Without it the alpha of the given colour is
// used too.
void CollectionBannerProgressBarWidget::SetColors(Color background, Color fill, bool keepAlpha) {
    _backgroundImage->SetColor(keepAlpha ? background.WithAlpha(_backgroundImage->Alpha()) : background);
    _fillImage->SetColor(keepAlpha ? fill.WithAlpha(_fillImage->Alpha()) : fill);
}

DESCRIBE(CollectionBannerBaseState) {
    FIELDS(_nameLabel, _bannerImage);
}

void CollectionBannerBaseState::Refresh() {
    _nameLabel->SetText(_model->CollectionName());
    _bannerImage->SetSprite(_model->BannerIcon());
}

REGISTER(CollectionBannerLockedState);

DESCRIBE(CollectionBannerUnlockedState) {
    FIELDS(_background, _defaultColor, _rewardAvailableColor, bright, _rewardAvailableAlert, _rewardAvailableVeil,
           _veilMinAlpha, _veilMaxAlpha, _veilDuration, _veilEase);
    PARTS(_progressBar);
}

void CollectionBannerUnlockedState::Refresh() {
    CollectionBannerBaseState::Refresh();
    const bool canClaim = _model->CanClaimReward();
    _background->SetColor(canClaim ? _rewardAvailableColor : _defaultColor);
    ShowModel(*_progressBar, _model->ProgressBarModel());
    bright->SetActive(canClaim);
    _rewardAvailableAlert->SetActive(canClaim);
    _rewardAvailableVeil->GetNode().SetActive(canClaim);
    PulseVeil();
}

void CollectionBannerUnlockedState::PulseVeil() {
    Image& veil = *_rewardAvailableVeil;
    // The fade loops forever, so the one from the last refresh has to be killed or the two would
    // fight over the same alpha. Setting the minimum alpha next gives the new loop its lower end.
    // With the header's defaults the veil goes from 0 to 0.3 in 0.7 seconds and back in another
    // 0.7.
    Tweens::Kill(veil);
    veil.SetColor(veil.GetColor().WithAlpha(_veilMinAlpha));
    Tweens::Fade(veil, _veilMaxAlpha, _veilDuration).SetEase(_veilEase).SetLoops(Tween::Forever, LoopKind::Yoyo);
}

DESCRIBE(CollectionBannerWidget) {
    PARTS(_button);
    FIELDS(_fadeGroup, _focusScaleContent, _focusDuration, _unfocusScale, _unfocusAlpha, _focusOvershoot, _focusEase,
           _unfocusEase);
}

void CollectionBannerWidget::Focus() {
    // An empty IsFocused differs from both true and false, so the first call animates whichever
    // way it goes. After that a repeated call does nothing, which lets the menu call this on every
    // scroll change.
    if (std::exchange(IsFocused, true) != true) {
        AnimateFocus(1, 1, _focusEase);
    }
}

void CollectionBannerWidget::Unfocus() {
    if (std::exchange(IsFocused, false) != false) {
        AnimateFocus(_unfocusScale, _unfocusAlpha, _unfocusEase);
    }
}

void CollectionBannerWidget::AnimateFocus(float scale, float alpha, Ease ease) {
    // A change of focus may come while the last one is still playing. Killing that sequence leaves
    // one animation in charge of scale and alpha, which carries on from where they stand.
    _focusSequence.Kill();
    _focusSequence =
        NewSequence()
            .Append(Tweens::Scale(*_focusScaleContent, scale, _focusDuration).SetEase(ease, _focusOvershoot))
            .Join(Tweens::Fade(*_fadeGroup, alpha, _focusDuration).SetEase(ease));
}

void CollectionBannerWidget::SubscribeToEventsInternal() {
    WidgetWithStates::SubscribeToEventsInternal();
    // The id is read at the click, not at subscription, so a banner given another model reports
    // the collection it shows now.
    Listen(_button->onClick, {this, [this] { _listener->OnBannerButtonClicked(_model->CollectionId()); }});
}

void CollectionBannerWidget::DisposeInternal() {
    WidgetWithStates::DisposeInternal();
    // Forgets the focus, so the next Focus or Unfocus after disposal animates again instead of
    // being taken for a repeat.
    IsFocused.reset();
}

void CollectionBannerWidget::RefreshInternal() {
    SetState(_model->State());
    GetNode().SetName(fmt::format("CollectionBannerWidget_{}", GetNode().SiblingIndex()));
    // Built from the node's new name, so it must come second: sibling 2 gives
    // CollectionBannerWidget_2 and CollectionBannerWidget_2_Button.
    _button->GetNode().SetName(GetNode().Name() + "_Button");
}

REGISTER(CollectionBannerWidgetsPool);

Ref<CollectionBannerWidget> CollectionBannerWidgetsPool::GetHiddenBannerWithAlert(const RectTransform& viewport) const {
    return Widgets().FindOrDefault([&](const Ref<CollectionBannerWidget>& banner) {
        const Rect bounds = banner->GetComponent<RectTransform>()->BoundsIn(viewport.GetNode());
        // Both edges are in the viewport's own space. With the viewport's foot at -400, a banner
        // whose top is at -410 matches, while one at -390 still shows a strip and does not.
        // Banners hidden above the viewport do not match.
        return banner->Model()->CanClaimReward() && bounds.Max().y < viewport.GetRect().Min().y;
    });
}

} // namespace game
