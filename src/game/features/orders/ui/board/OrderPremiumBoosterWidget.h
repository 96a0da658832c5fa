/*
 * Declares the booster card and its three faces, one for each value of the model's eState. The
 * card picks the face from the model's state when it refreshes, and the faces share a base that
 * holds the listener and the strength label. Data comes from the model, and clicks leave through
 * the listener.
 */
#pragma once

#include "game/features/orders/ui/board/OrderPremiumBoosterWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Label;
class Slider;
} // namespace engine

namespace game {

class BuyButtonBasic;
class GalvoraUISystem;
class ParallaxEffect;

// Receives the clicks on a card; the card itself buys nothing.
class IOrderPremiumBoosterWidgetEventsListener : public virtual Object {
public:
    virtual void OnOrderBoosterButtonClicked(const std::string& boosterId) = 0;
};

/// What every face of a booster's card may have: its strength.
class OrderPremiumBoosterBaseState : public StateWidget<IOrderPremiumBoosterWidgetUIModel> {
public:
    static void Describe(Type<OrderPremiumBoosterBaseState>& type);

    void SetListener(const Ref<IOrderPremiumBoosterWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;

protected:
    // Weak, so a face does not keep its listener alive; whoever sets it must hold it.
    Weak<IOrderPremiumBoosterWidgetEventsListener> _listener;

private:
    // Optional, and may be null in a face that does not show the strength.
    Ref<Label> _boosterLabel;
};

/// Its price, and how long it lasts.
class OrderPremiumBoosterPurchasableState
    : public StateFor<OrderPremiumBoosterBaseState, IOrderPremiumBoosterWidgetUIModel::eState::PURCHASABLE> {
public:
    static void Describe(Type<OrderPremiumBoosterPurchasableState>& type);

    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Ref<BuyButtonBasic> _buyButton;
    Ref<Label> _buyInfoLabel;
};

/// Its time running out.
class OrderPremiumBoosterInProgressState
    : public StateFor<OrderPremiumBoosterBaseState, IOrderPremiumBoosterWidgetUIModel::eState::IN_PROGRESS> {
public:
    static void Describe(Type<OrderPremiumBoosterInProgressState>& type);

    void Refresh() override;

protected:
    // Redraws just the time label and the slider; the strength does not change with the clock and
    // waits for Refresh.
    void TickInternal(float deltaTime) override { RefreshTimeLeft(); }

private:
    void RefreshTimeLeft();

    Ref<Label> _timeLeftLabel;
    Ref<Slider> _slider;
    Ref<ParallaxEffect> _pattern;
};

/// Why it cannot be bought now.
class OrderPremiumBoosterLockedState
    : public StateFor<OrderPremiumBoosterBaseState, IOrderPremiumBoosterWidgetUIModel::eState::LOCKED> {
public:
    static void Describe(Type<OrderPremiumBoosterLockedState>& type);

    void Refresh() override;

private:
    Ref<Label> _lockInfoLabel;
};

/// A booster's card on the board.
class OrderPremiumBoosterWidget
    : public WidgetWithStates<IOrderPremiumBoosterWidgetUIModel, IOrderPremiumBoosterWidgetEventsListener> {
protected:
    void SetListenerInternal(const Ref<IOrderPremiumBoosterWidgetEventsListener>& listener) override;
    // The state is asked for again on each refresh, so a booster that starts or runs out changes
    // its face then.
    void RefreshInternal() override { SetState(_model->State()); }
};

} // namespace game
