/*
 * Switches the gauge over the building between the work on an order and the stars in the vault.
 * Each tick asks for a refresh, which reads the order system through the model and shows one of
 * the two bars.
 */
#include "game/features/orders/ui/OrderStarVaultWidget.h"

#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/OrderStarsCapacityProgressBarWidget.h"
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(OrderStarVaultWidgetUIModel) {
    INJECT(_container, _orderSystem);
}

Ref<IProgressBarLabelModel> OrderStarVaultWidgetUIModel::CapacityProgressBarModel() const {
    return _container->Create<OrderStarsCapacityProgressBarUIModel>();
}

Ref<IProgressBarLabelModel> OrderStarVaultWidgetUIModel::WorkingProgressBarModel() const {
    // Wraps the slot of this moment, which may be null; the bar model then reads as 0 of 0.
    return New<OrderWorkingProgressBarUIModel>(_orderSystem->GetOrderInProgressController());
}

bool OrderStarVaultWidgetUIModel::IsCapacityFull() const {
    return _orderSystem->IsVaultFull();
}

bool OrderStarVaultWidgetUIModel::IsOrderInProgress() const {
    const Ref<IOrderSlotController> slot = _orderSystem->GetOrderInProgressController();
    // A slot alone is not enough: it must have been started, and a cooldown rules it out whatever
    // the slot says.
    return !_orderSystem->IsInCooldown() && slot && slot->IsStarted();
}

DESCRIBE(OrderStarVaultWidget) {
    FIELDS(_fxTarget);
    PARTS(_capacityProgressBarWidget, _workingProgressBarWidget, _workingFillPattern);
}

void OrderStarVaultWidget::SetDataInternal(const Ref<IOrderStarVaultWidgetUIModel>& model) {
    // Set once, as this model reads live amounts. The working model is tied to one slot, so
    // RefreshInternal makes a new one each time.
    _capacityProgressBarWidget->SetData(model->CapacityProgressBarModel());
}

void OrderStarVaultWidget::RefreshInternal() {
    const bool isWorking = _model->IsOrderInProgress();
    _capacityProgressBarWidget->GetNode().SetActive(!isWorking);
    _workingProgressBarWidget->GetNode().SetActive(isWorking);
    if (isWorking) {
        ShowModel(*_workingProgressBarWidget, _model->WorkingProgressBarModel());
    } else {
        // Only the visible bar is refreshed; the hidden one catches up when it is shown again.
        _capacityProgressBarWidget->Refresh();
        _capacityProgressBarWidget->SetAsFull(_model->IsCapacityFull());
    }
}

} // namespace game
