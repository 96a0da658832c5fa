/*
 * Keeps one card for each order and plays what the cards do as a group. Refreshing adds or redraws
 * cards and never removes one; a card goes when its leaving animation ends, through DespawnAfter.
 * The layout group and the centring tween both move the cards, so only one may be at work: a
 * despawn turns the group off and starts the tween, and a spawn does the reverse. The sequences
 * returned let the menu wait before it changes the orders.
 */
#include "game/features/orders/ui/board/OrderWidgetPool.h"

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/layout/LayoutGroup.h"
#include "game/ui/animations/CinematicUIAnimation.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

DESCRIBE(OrderWidgetPool) {
    FIELDS(_showFrecuencyNewOrders, _showFrecuencyVisibility, _layoutGroup, _centerOrderAnimLength);
}

void OrderWidgetPool::RefreshWidgets(const List<Ref<IOrderWidgetUIModel>>& orders) {
    for (const Ref<IOrderWidgetUIModel>& order : orders) {
        const Ref<OrderWidget> card = FindCard(order->OrderId());
        (card ? card : SpawnWidget(order))->Refresh();
    }
}

Ref<OrderWidget> OrderWidgetPool::FindCard(const std::string& orderId) const {
    return _widgets.FindOrDefault([&](const Ref<OrderWidget>& card) { return card->Model()->OrderId() == orderId; });
}

void OrderWidgetPool::SpawnWidgetInternal(OrderWidget& widget) {
    WidgetPool::SpawnWidgetInternal(widget);
    // The slide must stop before the layout group takes over again, or both would set the
    // positions.
    _centerSequence.Kill();
    _layoutGroup->SetComponentEnabled(true);
}

void OrderWidgetPool::RefreshVisibility(bool isFirstAppearance) {
    const Sequence sequence = NewSequence().SetLink(*this);
    // Starts are spaced, not chained: at 0.08 s apart, three cards start at 0, 0.08 and 0.16 s,
    // even if one is still appearing when the next begins.
    float start = 0;
    for (const Ref<OrderWidget>& card : _widgets) {
        CinematicUIAnimation& animation = card->VisibilityAnimation();
        if (!isFirstAppearance) {
            animation.ShowInstantly();
            continue;
        }
        animation.HideInstantly();
        // Applies the hidden pose at once, so that a late card is not seen while it waits for its
        // start.
        animation.GetNode().GetComponent<Animator>()->Update(0);
        sequence.Insert(start, animation.Show());
        start += _showFrecuencyVisibility;
    }
}

void OrderWidgetPool::PlayTakeOrder(const std::string& orderId) {
    for (const Ref<OrderWidget>& card : _widgets) {
        if (card->Model()->OrderId() == orderId) {
            card->PlaySelect();
        } else {
            // The despawn comes at the end of the sequence and not here, so the list does not
            // change under the loop.
            DespawnAfter(card->PlayUnselect(), card);
        }
    }
}

Sequence OrderWidgetPool::PlayDiscardOrders() {
    const Sequence sequence = NewSequence().SetLink(*this);
    for (const Ref<OrderWidget>& card : _widgets) {
        // All leave together from time 0. What the caller appends to the sequence comes after the
        // longest of them.
        sequence.Insert(0, DespawnAfter(card->PlayDiscard(), card));
    }
    return sequence;
}

Sequence OrderWidgetPool::PlayClaimOrder(const std::string& orderId) {
    const Ref<OrderWidget> card = FindCard(orderId);
    // With no such card the sequence is empty, so a caller can append to it without a check.
    return card ? DespawnAfter(card->PlayHideFromCompleted(), card) : NewSequence();
}

Sequence OrderWidgetPool::PlayNewOrders() {
    const Sequence sequence = NewSequence().SetLink(*this);
    float start = 0;
    for (const Ref<OrderWidget>& card : _widgets) {
        card->HideInstantly();
        // The clip of a later card has not begun, so no report has set the flag yet. Without this,
        // a refresh during the wait could play a change of state and show the card early.
        card->SetIsPlayingTransition(true);
        sequence.Insert(start, card->PlayNew());
        start += _showFrecuencyNewOrders;
    }
    return sequence;
}

Sequence OrderWidgetPool::DespawnAfter(const Sequence& leaving, const Ref<OrderWidget>& card) {
    const auto despawn = [this, card] {
        // The board may have been closed meanwhile, which takes all its cards.
        if (_widgets.Contains(card)) {
            // Off before the card goes, or the group would move the rest to their new places and
            // leave nothing to slide.
            _layoutGroup->SetComponentEnabled(false);
            DespawnWidget(card);
            TryCenterWidgets();
        }
    };
    return leaving.AppendCallback({this, despawn});
}

void OrderWidgetPool::TryCenterWidgets() {
    // Several cards may leave in turn. Each departure drops the earlier slide and measures again
    // from where the cards are now.
    _centerSequence.Kill();
    _centerSequence = NewSequence().SetLink(*this);
    const RectTransform& viewport = *_container->GetComponent<RectTransform>();
    for (const Ref<OrderWidget>& card : _widgets) {
        RectTransform& rect = *card->GetNode().GetComponent<RectTransform>();
        // The offset is taken off the card's own x: at x 200 with an offset of 60, the target is
        // 140.
        const float offCentre = UIRectUtils::GetElementPosInViewport(rect, viewport, 0.5f, 0.5f).x;
        _centerSequence.Join(
            Tweens::AnchoredMoveX(rect, rect.AnchoredPosition().x - offCentre, _centerOrderAnimLength));
    }
}

} // namespace game
