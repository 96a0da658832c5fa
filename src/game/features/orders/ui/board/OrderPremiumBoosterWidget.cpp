/*
 * Draws a booster's card in one of three faces: for sale, running or locked. Each face first lets
 * the base state write the booster's strength and then fills in its own labels from the model. A
 * click on the buy button goes to the listener with the booster's id, and the widget hands that
 * listener on to its faces.
 */
#include "game/features/orders/ui/board/OrderPremiumBoosterWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

// The labels are optional in the layouts, so one that is not set is passed over.
void SetTextIfPresent(const Ref<Label>& label, const std::string& text) {
    if (label) {
        label->SetText(text);
    }
}

} // namespace

DESCRIBE(OrderPremiumBoosterBaseState) {
    OPTIONAL_FIELDS(_boosterLabel);
}

void OrderPremiumBoosterBaseState::Refresh() {
    SetTextIfPresent(_boosterLabel, _model->BoosterLabel());
}

DESCRIBE(OrderPremiumBoosterPurchasableState) {
    INJECT(_uiSystem);
    PARTS(_buyButton);
    OPTIONAL_FIELDS(_buyInfoLabel);
}

void OrderPremiumBoosterPurchasableState::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, [this] { _listener->OnOrderBoosterButtonClicked(_model->Id()); }});
    OfferGemsWhenShort(*_buyButton, *_uiSystem);
}

void OrderPremiumBoosterPurchasableState::Refresh() {
    // The base has to be called by hand here, or the strength label would keep its old text.
    OrderPremiumBoosterBaseState::Refresh();
    SetTextIfPresent(_buyInfoLabel, ToOrderTime(_model->Duration()));
    _buyButton->SetCost(_model->Cost());
}

DESCRIBE(OrderPremiumBoosterInProgressState) {
    OPTIONAL_PARTS(_pattern);
    OPTIONAL_FIELDS(_timeLeftLabel, _slider);
}

void OrderPremiumBoosterInProgressState::Refresh() {
    OrderPremiumBoosterBaseState::Refresh();
    RefreshTimeLeft();
}

// Shared by Refresh and the tick, so the time is right at once and then counts down. The slider
// shows the part left and so moves towards zero.
void OrderPremiumBoosterInProgressState::RefreshTimeLeft() {
    SetTextIfPresent(_timeLeftLabel, ToOrderTime(_model->ActiveTimeLeft()));
    if (_slider) {
        _slider->SetValue(_model->ActiveProgress());
    }
}

DESCRIBE(OrderPremiumBoosterLockedState) {
    OPTIONAL_FIELDS(_lockInfoLabel);
}

void OrderPremiumBoosterLockedState::Refresh() {
    OrderPremiumBoosterBaseState::Refresh();
    SetTextIfPresent(_lockInfoLabel, _model->LockInfo());
}

REGISTER(OrderPremiumBoosterWidget);

void OrderPremiumBoosterWidget::SetListenerInternal(const Ref<IOrderPremiumBoosterWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // The result of the cast is used unchecked, so a state added to this widget must derive
        // from OrderPremiumBoosterBaseState.
        state.Cast<OrderPremiumBoosterBaseState>()->SetListener(listener);
    }
}

} // namespace game
