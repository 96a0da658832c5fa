/*
 * Declares the faces of an order's card, one for each eState of the model, and the listener that
 * hears their buttons. OrderWidget holds the faces and changes between them as the state changes.
 * Three of them share OrderBaseState, which draws what they have in common and keeps the listener,
 * and add their own labels and buttons to it. The hidden face stands outside that base.
 */
#pragma once

#include "game/features/orders/ui/board/OrderWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class ScrollRect;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraButtonBase;
class GalvoraUISystem;
class OrderBuyButton;
class OrderRewardWidgetPool;
class ParallaxEffect;
class ProgressBarLabelWidget;

/// Hears the buttons of the cards.
class IOrderWidgetEventsListener : public virtual Object {
public:
    // The id here and below is that of the slot, the same that IOrderWidgetUIModel::OrderId()
    // gives.
    virtual void OnTakeOrderButtonClicked(const std::string& orderId) = 0;
    virtual void OnClaimOrderButtonClicked(const std::string& orderId) = 0;
    virtual void OnCompleteOrderButtonClicked(const std::string& orderId) = 0;
};

/// What every face of an order's card has: the customer and the rewards.
class OrderBaseState : public StateWidget<IOrderWidgetUIModel> {
public:
    static void Describe(Type<OrderBaseState>& type);

    // OrderWidget::SetListenerInternal calls this for each face with this base, also those not
    // showing, so a change of state needs no new wiring.
    void SetListener(const Ref<IOrderWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;

protected:
    // Weak, because the listener is the menu that holds the pool and through it the cards. A
    // strong reference would close a ring and keep them all alive.
    Weak<IOrderWidgetEventsListener> _listener;

private:
    Ref<OrderRewardWidgetPool> _orderRewardWidgetPool;
    Ref<ScrollRect> _rewardsScrollRect;
    Ref<Image> _characterBackground;
    Ref<Image> _characterImage;
};

/// An offer, for stars.
class OrderAvailableState : public StateFor<OrderBaseState, IOrderWidgetUIModel::eState::AVAILABLE> {
public:
    static void Describe(Type<OrderAvailableState>& type);

    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<OrderBuyButton> _takeOrderButton;
    Ref<Label> _orderTimeLabel;
    Ref<Label> _dialogLabel;
};

/// The work, which gems can end.
class OrderWorkingState : public StateFor<OrderBaseState, IOrderWidgetUIModel::eState::WORKING> {
public:
    static void Describe(Type<OrderWorkingState>& type);

    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IOrderWidgetUIModel>& model) override;
    // The delta is not passed on, so the time shown cannot be a sum of ticks and does not drift
    // with them.
    void TickInternal(float deltaTime) override { RefreshTimeLeft(); }

private:
    void RefreshTimeLeft();

    Inject<GalvoraUISystem> _uiSystem;
    Ref<ProgressBarLabelWidget> _progresBarWidget;
    Ref<ParallaxEffect> _progressPattern;
    Ref<BuyButtonBasic> _completeBuyButton;
    Ref<Node> _speedBooster;
    Ref<Label> _speedBoosterLabel;
};

/// The rewards, waiting to be claimed.
class OrderCompletedState : public StateFor<OrderBaseState, IOrderWidgetUIModel::eState::COMPLETED> {
public:
    static void Describe(Type<OrderCompletedState>& type);

protected:
    void SubscribeToEventsInternal() override;
    // Refresh is not overridden in this face, so a refresh redraws just what OrderBaseState draws.
    void SetDataInternal(const Ref<IOrderWidgetUIModel>& model) override;

private:
    Ref<GalvoraButtonBase> _claimButton;
    Ref<ParallaxEffect> _barPattern;
};

// Has no customer, rewards or listener. SetListenerInternal casts each face to OrderBaseState and
// so passes over this one.
class OrderHiddenState : public StateFor<StateWidget<IOrderWidgetUIModel>, IOrderWidgetUIModel::eState::HIDDEN> {};

} // namespace game
