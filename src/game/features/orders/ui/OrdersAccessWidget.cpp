/*
 * Drives the HUD's entry to the orders and the bubble for a full vault. The model boils the order
 * system down to one state, and each refresh of the widget picks the bar and the alert from it.
 * Clicks on either widget go on to its listener, which decides what opens.
 */
#include "game/features/orders/ui/OrdersAccessWidget.h"

#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/OrderStarsCapacityProgressBarWidget.h"
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

DESCRIBE(OrdersAccessWidgetUIModel) {
    INJECT(_diContainer, _orderSystem);
}

DESCRIBE(OrdersAccessWidget) {
    FIELDS(_bubbleAlertClaimable, _bubbleAlertStartable);
    PARTS(_ordersButton, _capacityProgressBarWidget, _workingProgressBarWidget, _workingFillPattern);
}

DESCRIBE(StarsVaultFullNotificationWidget) {
    FIELDS(_stayTime);
    PARTS(_button);
}

// The order of the checks sets the priority. During a cooldown the result is IDLE even if an order
// could be claimed. An order to claim wins over one in progress, so with both the claim alert
// shows and the working bar does not.
OrdersAccessWidgetUIModel::eState OrdersAccessWidgetUIModel::State() const {
    if (_orderSystem->IsInCooldown()) {
        return eState::IDLE;
    }
    if (_orderSystem->HasOrderToClaim()) {
        return eState::ORDER_CLAIMABLE;
    }
    if (_orderSystem->IsAnyOrderInProgress()) {
        return eState::ORDER_IN_PROGRESS;
    }
    return _orderSystem->HasOrderToStart() ? eState::ORDER_STARTABLE : eState::IDLE;
}

Ref<IProgressBarLabelModel> OrdersAccessWidgetUIModel::CapacityProgressBarModel() const {
    return _diContainer->Create<OrderStarsCapacityProgressBarUIModel>();
}

Ref<IProgressBarLabelModel> OrdersAccessWidgetUIModel::WorkingProgressBarModel() const {
    // Made for the slot in progress right now, so it must be made again when another order takes
    // over.
    return _diContainer->Create<OrderWorkingProgressBarUIModel>(_orderSystem->GetOrderInProgressController());
}

bool OrdersAccessWidgetUIModel::IsCapacityFull() const {
    return _orderSystem->IsVaultFull();
}

void OrdersAccessWidget::PlayStarFX() {
    _capacityProgressBarWidget->PlayStarFX();
}

GalvoraButton& OrdersAccessWidget::AccessButton() const {
    return *_ordersButton;
}

void OrdersAccessWidget::OnAccessButtonClicked() {
    _listener->OnOrdersAccessButtonClicked();
}

void OrdersAccessWidget::SetDataInternal(const Ref<IOrdersAccessWidgetUIModel>& model) {
    // The capacity model needs setting only once, since it asks the order system for its amounts
    // at each call.
    _capacityProgressBarWidget->SetData(model->CapacityProgressBarModel());
}

void OrdersAccessWidget::RefreshInternal() {
    using enum IOrdersAccessWidgetUIModel::eState;
    // Read once, so that the bars and the alerts of one refresh agree with each other.
    const auto state = _model->State();
    _capacityProgressBarWidget->GetNode().SetActive(state != ORDER_IN_PROGRESS);
    _workingProgressBarWidget->GetNode().SetActive(state == ORDER_IN_PROGRESS);
    if (state == ORDER_IN_PROGRESS) {
        ShowModel(*_workingProgressBarWidget, _model->WorkingProgressBarModel());
    } else {
        _capacityProgressBarWidget->Refresh();
        // Fullness comes from the order system and leaves flying stars out of account, so the full
        // color can appear while the number is still climbing.
        _capacityProgressBarWidget->SetAsFull(_model->IsCapacityFull());
    }
    // At most one alert is active; in the other two states both are off.
    _bubbleAlertClaimable->SetActive(state == ORDER_CLAIMABLE);
    _bubbleAlertStartable->SetActive(state == ORDER_STARTABLE);
}

GalvoraButton& StarsVaultFullNotificationWidget::AccessButton() const {
    return *_button;
}

void StarsVaultFullNotificationWidget::OnAccessButtonClicked() {
    _listener->OnStarsVaultNotificationButtonClicked();
}

void StarsVaultFullNotificationWidget::InitializeInternal() {
    AccessWidget::InitializeInternal();
    // Comes after the base setup, and makes the bubble start out hidden until something shows it.
    HideInstantly();
}

} // namespace game
