/*
 * Shows how long the player must wait for new orders, with one button to end the wait by a video
 * and one to end it for gems. The model reads time and price from the order services at each call.
 * The widget redraws itself on each tick, so both stay current, and clicks go to the listener,
 * which does the work.
 */
#include "game/features/orders/ui/board/OrdersCooldownWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderUseCases.h"
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(OrdersCooldownWidgetUIModel) {
    INJECT(_orderSystem, _orderUseCases, _resourcesUIService);
}

float OrdersCooldownWidgetUIModel::CooldownTimeLeft() const {
    return _orderSystem->GetCooldownTime();
}

Ref<IResourceUIModel> OrdersCooldownWidgetUIModel::CostBuyNewOrders() const {
    // The price belongs to the cooldown as a whole, not to a single order.
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, _orderUseCases->GetGemsToFinishCooldown());
}

DESCRIBE(OrdersCooldownWidget) {
    INJECT(_uiSystem);
    PARTS(_buyNewOrdersButton);
    FIELDS(_infoLabel, _refreshNewOrdersVideoButton);
}

void OrdersCooldownWidget::InitializeInternal() {
    _refreshNewOrdersVideoButton->Initialize();
}

void OrdersCooldownWidget::SubscribeToEventsInternal() {
    // The listener is read when the click comes, not when the handler is added.
    Listen(_refreshNewOrdersVideoButton->OnClick(),
           {this, [this] { _listener->OnRefreshNewOrdersVideoButtonClicked(); }});
    Listen(_buyNewOrdersButton->onClick, {this, [this] { _listener->OnBuyNewOrdersButtonClicked(); }});
    OfferGemsWhenShort(*_buyNewOrdersButton, *_uiSystem);
}

void OrdersCooldownWidget::RefreshInternal() {
    // Keeps a wait that has just run out from showing a negative time: -0.3 becomes 0.
    const std::string timeLeft = ToOrderTime(std::max(_model->CooldownTimeLeft(), 0.0f));
    _infoLabel->SetText(Localization::GetFormatted("UI_NEW_ORDERS_COOLDOWN_INFO_FORMAT", timeLeft));
    _buyNewOrdersButton->SetCost(_model->CostBuyNewOrders());
}

void OrdersCooldownWidget::TickInternal(float deltaTime) {
    Refresh();
    // The button needs ticks of its own, which it gets only by being passed them here.
    _refreshNewOrdersVideoButton->Tick(deltaTime);
}

} // namespace game
