/*
 * Answers what the board has to show by asking the order system at each call, so the model keeps
 * no copy of the orders' state and its answers change as the system does. The cards depend on that
 * state, while the vault, cooldown and booster models are handed out without a look at it.
 */
#include "game/features/orders/ui/board/OrdersMenuUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderSettingsService.h"
#include "game/features/orders/ui/board/OrderPremiumBoosterWidgetUIModel.h"
#include "game/features/orders/ui/board/OrderStarsCapacityWidget.h"
#include "game/features/orders/ui/board/OrderWidgetUIModel.h"
#include "game/features/orders/ui/board/OrdersCooldownWidget.h"

namespace game {

DESCRIBE(OrdersMenuUIModel) {
    INJECT(_container, _orderSystem, _settings);
}

Ref<IOrderStarsCapacityWidgetUIModel> OrdersMenuUIModel::StarsCapacityModel() const {
    return _container->Create<OrderStarsCapacityWidgetUIModel>();
}

List<Ref<IOrderWidgetUIModel>> OrdersMenuUIModel::OrderModels() const {
    // The claim is checked before the order in progress, so while it runs the list is empty even
    // if an order still counts as in progress.
    if (_orderSystem->IsClaiming()) {
        return {};
    }
    if (_orderSystem->IsAnyOrderInProgress()) {
        // With three slots and one order running, the board gets one model, not three.
        return {_container->Create<OrderWidgetUIModel>(_orderSystem->GetOrderInProgressId())};
    }
    List<Ref<IOrderWidgetUIModel>> offers;
    // The slot's key serves as the order's id: the order in progress goes to the same model by its
    // id. The cards keep the sequence in which the system lists the slots.
    for (const std::string& slotId : _orderSystem->SlotKeys()) {
        offers.Add(_container->Create<OrderWidgetUIModel>(slotId));
    }
    return offers;
}

Ref<IOrdersCooldownWidgetUIModel> OrdersMenuUIModel::OrdersCooldownModel() const {
    return _container->Create<OrdersCooldownWidgetUIModel>();
}

bool OrdersMenuUIModel::IsInCooldown() const {
    return _orderSystem->IsInCooldown();
}

/// While the next orders are waited for, sending them away would only make the wait start again.
bool OrdersMenuUIModel::ShouldShowRefreshOrdersButton() const {
    return !_orderSystem->IsAnyOrderInProgress() && !IsInCooldown();
}

std::string OrdersMenuUIModel::RefreshOrdersText() const {
    // The time named is the full cooldown from the settings, not what is left of a running one.
    return Localization::GetFormatted("UI_ORDERS_DISCARD", ToShortReadableTime(ToInt(_settings->GetCooldown())));
}

OrdersMenuUIModel::BoosterModel OrdersMenuUIModel::OrderSpeedBoosterModel() const {
    return _container->Create<OrderPremiumBoosterWidgetUIModel>(OrderBoosterConstants::SPEED_BOOSTER_ID);
}

OrdersMenuUIModel::BoosterModel OrdersMenuUIModel::StarGenerationBoosterModel() const {
    return _container->Create<OrderPremiumBoosterWidgetUIModel>(OrderBoosterConstants::STAR_BOOSTER_ID);
}

OrdersMenuUIModel::BoosterModel OrdersMenuUIModel::FillVaultBoosterModel() const {
    return _container->Create<OrderPremiumBoosterWidgetUIModel>(OrderBoosterConstants::FULL_STARS_BOOSTER_ID);
}

} // namespace game
