/*
 * Fills and runs the popup of one collection. Opening it stores the id, and PreShow then turns
 * that id into a model through the service, after which the refresh methods read only the model. A
 * claim goes back to the service by id. Holding a bonus shows a bubble that is hidden on release,
 * or at once when the popup closes.
 */
#include "game/features/collections/ui/CollectionInfoPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/tween/Tween.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/collections/ui/CollectibleWidget.h"
#include "game/features/collections/ui/CollectionBonusWidget.h"
#include "game/features/collections/ui/CollectionInfoPopupService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/effects/SideSlideUIAnimations.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

namespace {

// Delay between the starts of two neighbouring parts, not the length of a slide.
constexpr float SlideStaggerSeconds = 0.1f;

} // namespace

DESCRIBE(CollectionInfoPopup) {
    INJECT(_popupService);
    PARTS(_collectiblesPool, _rewardsPool, _claimButton, _bonusPopup);
    FIELDS(_nameLabel, _rewardsAlert);
}

void PopupsSystem::ShowCollectionInfoPopup(const std::string& collectionId) {
    CollectionInfoPopup& popup = _uiSystem->GetMenu<CollectionInfoPopup>();
    // Must precede ShowPopup, because PreShow looks the model up by this id.
    popup.SetCollectionId(collectionId);
    ShowPopup(popup);
}

void CollectionInfoPopup::SetData(const Ref<ICollectionInfoPopupUIModel>& model) {
    _model = model;
    _nameLabel->SetText(model->CollectionName());
    Refresh();
}

void CollectionInfoPopup::Refresh() {
    RefreshCollectibles();
    RefreshRewards();
}

void CollectionInfoPopup::RefreshCollectibles() {
    _collectiblesPool->ShowWidgets(_model->Collectibles());
}

void CollectionInfoPopup::RefreshRewards() {
    _rewardsPool->ShowWidgets(_model->Rewards());
    // Button and alert are never active together. A claimable reward shows the button; otherwise
    // the alert tells a reward already claimed from a collection still incomplete. The alert's
    // text is set even while it is hidden.
    _claimButton->GetNode().SetActive(_model->CanClaimReward());
    _rewardsAlert->GetNode().SetActive(!_model->CanClaimReward());
    _rewardsAlert->SetText(
        Localization::Get(_model->IsClaimed() ? "UI_COLLECTION_CLAIMED" : "UI_COLLECTION_INCOMPLETE"));
}

Sequence CollectionInfoPopup::PlaySlideAnimation(bool isMovingLeft) {
    const Sequence sequence = NewSequence().SetLink(*this);
    float start = 0;
    for (const Ref<SideSlideUIAnimation>& slide : GetNode().GetComponentsInChildren<SideSlideUIAnimation>()) {
        // Keeps the parts that travel in the asked direction: when moving left, those whose
        // MovesRight is false, and otherwise those where it is true.
        if (slide->MovesRight() != isMovingLeft) {
            // Each chosen part is hidden before the sequence starts, so a later one does not stand
            // in view while it waits. Three parts start at 0, 0.1 and 0.2 seconds; with no match
            // the sequence returned is empty.
            slide->HideInstantly();
            sequence.Insert(start, slide->Show());
            start += SlideStaggerSeconds;
        }
    }
    return sequence;
}

void CollectionInfoPopup::OnMissingResourcesButtonClicked() {
    // The current popup is closed before the shop menu is asked for.
    UiSystem->Popups->HideCurrentPopup();
    UiSystem->ShowShopMenu();
}

void CollectionInfoPopup::OnBonusPointerDown(const Ref<ICollectionBonusUIModel>& bonus) {
    ShowModel(*_bonusPopup, bonus);
    _bonusPopup->Show();
}

void CollectionInfoPopup::OnBonusPointerUp(const Ref<ICollectionBonusUIModel>& bonus) {
    _bonusPopup->Hide();
}

void CollectionInfoPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    _collectiblesPool->SetListener(this);
}

void CollectionInfoPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    // The service closes this popup and then claims. The id is taken from the model at the click,
    // so it matches the collection on show.
    Listen(_claimButton->onClick, {this, [this] { _popupService->ClaimReward(_model->CollectionId()); }});
}

void CollectionInfoPopup::PreShow() {
    SetData(_popupService->GetPopupModel(_collectionId));
}

void CollectionInfoPopup::PreHide() {
    PopupMenu::PreHide();
    // The popup can close while a bonus is still held, before any pointer up arrives; the bubble
    // must not outlast it.
    _bonusPopup->HideInstantly();
}

} // namespace game
