/*
 * Shows one of two looks for a visitor's star, depending on whether the vault is full. The model
 * asks the order system at each refresh, and the widget switches both nodes together so that
 * exactly one is active.
 */
#include "game/features/orders/ui/OrderStarPeopleWidget.h"

#include "game/features/orders/IOrderSystem.h"

namespace game {

REGISTER(OrderStarPeopleAVAILABLEState);
REGISTER(OrderStarPeopleFULLState);

DESCRIBE(OrderStarPeopleWidgetUIModel) {
    INJECT(_orderSystem);
}

OrderStarPeopleWidgetUIModel::eState OrderStarPeopleWidgetUIModel::State() const {
    return _orderSystem->IsVaultFull() ? eState::FULL : eState::AVAILABLE;
}

DESCRIBE(OrderStarPeopleWidget) {
    FIELDS(_availableState, _fullState, _fxOrigin);
}

void OrderStarPeopleWidget::RefreshInternal() {
    const bool isFull = _model->State() == IOrderStarPeopleWidgetUIModel::eState::FULL;
    _availableState->SetActive(!isFull);
    _fullState->SetActive(isFull);
}

} // namespace game
