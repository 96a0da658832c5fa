/*
 * Draws the cards of a sale's packs and unfolds them in turn. Each card has one face for a
 * purchased pack and one for a pack still on sale, and its model's state picks the face at every
 * refresh. The face shows the items, and the unsold one also passes its button's press to the
 * listener. The pool chooses a card design by tier and staggers the cards' animations.
 */
#include "game/features/offers/sales/ui/InAppOfferPreviewWidget.h"

#include "engine/ui/controls/ScrollRect.h"
#include "game/features/offers/sales/ui/InAppOfferPreviewVisibilityAnimation.h"
#include "game/features/rewards/spins/ui/GachaItemWidget.h"

namespace game {

DESCRIBE(InAppOfferPreviewBaseState) {
    PARTS(_gachaItemWidgetPool);
    OPTIONAL_FIELDS(_scrollRect, _visibilityAnimation);
}

void InAppOfferPreviewBaseState::Refresh() {
    _gachaItemWidgetPool->ShowWidgets(_model->GachaItemModels());
}

void InAppOfferPreviewBaseState::OnStateEnter() {
    // A face may lack a scroll or an animation, as both are optional fields. One that has a scroll
    // returns to the same position whenever it is entered.
    if (_scrollRect) {
        _scrollRect->SetNormalizedPosition({0, 1});
    }
}

void InAppOfferPreviewBaseState::SetScrollInteractable(bool isInteractable) {
    if (_scrollRect) {
        _scrollRect->SetComponentEnabled(isInteractable);
    }
}

REGISTER(InAppOfferPreviewPurchasedState);

DESCRIBE(InAppOfferPreviewNotPurchasedState) {
    PARTS(_offerButton);
}

void InAppOfferPreviewNotPurchasedState::Refresh() {
    InAppOfferPreviewBaseState::Refresh();
    ShowModel(*_offerButton, _model->OfferButtonModel());
}

void InAppOfferPreviewNotPurchasedState::SubscribeToEventsInternal() {
    Listen(_offerButton->onClick(), {this, [this] { _listener->OnPurchaseInAppButtonClicked(_model->InAppId()); }});
}

DESCRIBE(InAppOfferPreviewWidget) {
    FIELDS(_tierId);
}

Ref<InAppOfferPreviewVisibilityAnimation> InAppOfferPreviewWidget::VisibilityAnimation() const {
    return CurrentState().Cast<InAppOfferPreviewBaseState>()->VisibilityAnimation();
}

void InAppOfferPreviewWidget::SetScrollInteractable(bool isInteractable) {
    CurrentState().Cast<InAppOfferPreviewBaseState>()->SetScrollInteractable(isInteractable);
}

void InAppOfferPreviewWidget::SetListenerInternal(const Ref<IInAppOfferPreviewWidgetEventsListener>& listener) {
    // Inactive faces are included because a later refresh can switch to a face that is hidden now,
    // and its button needs the listener too.
    for (const auto& state : GetNode().GetComponentsInChildren<InAppOfferPreviewBaseState>(Inactive::Include)) {
        state->SetListener(listener);
    }
}

DESCRIBE(InAppOfferPreviewWidgetPool) {
    FIELDS(showFrecuencyVisibility);
}

void InAppOfferPreviewWidgetPool::HideAllInstantly() {
    for (const Ref<InAppOfferPreviewWidget>& card : Widgets()) {
        if (const auto animation = card->VisibilityAnimation()) {
            animation->HideInstantly();
        }
    }
}

Sequence InAppOfferPreviewWidgetPool::PlayShowAnimation() {
    const Sequence sequence = NewSequence().SetLink(*this);
    for (int index = 0; index < Widgets().Count(); ++index) {
        if (const auto animation = Widgets()[index]->VisibilityAnimation()) {
            // With the default values the third card starts at 2 * 0.08 = 0.16 seconds and ends at
            // 0.46, overlapping its neighbours. A card without an animation still uses up its
            // place in the count.
            sequence.Insert(static_cast<float>(index) * showFrecuencyVisibility, animation->Show());
        }
    }
    return sequence;
}

std::string InAppOfferPreviewWidgetPool::GetSceneObjectType(const Ref<IInAppOfferPreviewWidgetUIModel>& model) const {
    const List<std::string> tiers = _templates.Select(
        [](const Ref<Node>& node) { return node->GetComponent<InAppOfferPreviewWidget>()->SceneObjectType(); });
    // With designs for "Tier1" and "Tier2" in that order, a "Tier3" pack gets "Tier1". The pool
    // needs at least one template for this fallback.
    return tiers.Contains(model->TierId()) ? model->TierId() : tiers.First();
}

} // namespace game
