/*
 * Shows the orders' building closed or open, with a star gauge and two bubbles that follow the
 * order system. Initialize comes first, as it gives the gauge its model. Refresh switches between
 * the two looks; Tick only updates the gauge and bubbles, so Refresh must be called when the
 * orders open or close.
 */
#include "game/features/orders/OrderBuildingView.h"

#include "game/base/kernel/feedback/WorldNotificationAlert.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/OrderStarVaultWidget.h"

namespace game {

namespace {

void ShowIf(bool isShown, WorldNotificationAlert& alert) {
    if (isShown) {
        alert.Show();
    } else {
        alert.Hide();
    }
}

} // namespace

DESCRIBE(OrderBuildingView) {
    INJECT(_orderSystem, _diContainer);
    FIELDS(zoomPoint, _lvl0, _lvl1, _orderStarVaultWidget, _bubbleAlertClaimable, _bubbleAlertStartable);
}

void OrderBuildingView::Initialize() {
    _orderStarVaultWidget->Initialize();
    _bubbleAlertClaimable->Initialize();
    _bubbleAlertStartable->Initialize();
    // The gauge gets its model before its first Refresh.
    _orderStarVaultWidget->SetData(_diContainer->Create<OrderStarVaultWidgetUIModel>());
    _orderStarVaultWidget->Refresh();
}

void OrderBuildingView::Refresh() {
    const bool isOpen = _orderSystem->IsActive();
    _lvl0->SetActive(!isOpen);
    _lvl1->SetActive(isOpen);
    _orderStarVaultWidget->GetNode().SetActive(isOpen);
    if (isOpen) {
        _orderStarVaultWidget->Refresh();
    }
    // Runs for a closed building too, because Tick skips it then and a bubble would otherwise stay
    // up.
    RefreshAlerts();
}

void OrderBuildingView::Tick(float deltaTime) {
    if (_orderSystem->IsActive()) {
        _orderStarVaultWidget->Tick(deltaTime);
        RefreshAlerts();
    }
}

void OrderBuildingView::Dispose() {
    _orderStarVaultWidget->Dispose();
}

game::OrderStarVaultWidget& OrderBuildingView::OrderStarVaultWidget() const {
    return *_orderStarVaultWidget;
}

void OrderBuildingView::RefreshAlerts() {
    // While the view is inactive the bubbles keep their last state, until a later call finds it
    // active.
    if (!IsActiveAndEnabled()) {
        return;
    }
    // Both bubbles hide during the cooldown. Otherwise at most one shows, since starting needs
    // that no order is in progress.
    const bool isTrading = _orderSystem->IsActive() && !_orderSystem->IsInCooldown();
    ShowIf(isTrading && _orderSystem->HasOrderToClaim(), *_bubbleAlertClaimable);
    ShowIf(isTrading && _orderSystem->HasOrderToStart(), *_bubbleAlertStartable);
}

} // namespace game
