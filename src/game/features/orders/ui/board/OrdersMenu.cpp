/*
 * Runs the orders board: it shows either the cards or the cooldown, with the boosters, the star
 * capacity and the refresh button around them. PreShow fetches the model, hands its parts to the
 * widgets and refreshes; PostHide drops the cards and the model. Between those two, Refresh draws
 * whatever the model says now. Clicks reach the menu as the widgets' listener and go on to the
 * menu service, for a discard or a claim only after the cards have left.
 */
#include "game/features/orders/ui/board/OrdersMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/orders/ui/board/IOrdersMenuUIService.h"
#include "game/features/orders/ui/board/OrderWidgetPool.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

constexpr float HudSeconds = 0.2f;
constexpr float DefaultCameraZoom = 0.5f;
/// What the button takes of its row. While it is away, the vault's panel has that too.
constexpr Vec2 RefreshButtonRoom(166, 164);

} // namespace

void GalvoraUISystem::ShowOrdersMenu() {
    ShowMenu(GetMenu<OrdersMenu>());
}

DESCRIBE(OrdersMenu) {
    INJECT(_menuService, _cameraMenuUIService);
    PARTS(_orderSpeedBoosterWidget, _starGenerationBoosterWidget, _fillVaultBoosterWidget, _orderStarsCapacityWidget,
          _orderWidgetPool, _refreshOrdersButton, _ordersCooldownWidget, _pattern);
    FIELDS(_refreshOrdersCanvasGroup, _refreshOrdersLabel, _rectToRebuild, _orders, _ordersCooldown,
           _refreshButtonAnimLength);
}

// ---- Its life ----

void OrdersMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Used up by the first refresh that shows cards, and not set again when the menu is reopened.
    _isOrdersFirstAppearance = true;
    // Listeners are set once for the life of the menu. The models are given anew in SetData at
    // each showing.
    for (const Ref<OrderPremiumBoosterWidget>& booster : BoosterWidgets()) {
        booster->SetListener(this);
    }
    _orderStarsCapacityWidget->SetListener(this);
    _orderWidgetPool->SetListener(this);
    _ordersCooldownWidget->SetListener(this);
}

void OrdersMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_refreshOrdersButton->onClick, {this, &OrdersMenu::OnRefreshOrdersButtonClicked});
}

void OrdersMenu::PreShow() {
    MarketMenu::PreShow();
    UiSystem->HideMainMenu(HudSeconds);
    // Must come before SetData, which reads the model, and before Refresh, which does nothing
    // without one.
    _model = _menuService->GetMenuUIModel();
    SetData();
    Refresh();
    _cameraMenuUIService->CenterCameraOnOfficeBuilding(DefaultCameraZoom);
}

// The cards are not here, because the list of orders can change while the menu is open.
// RefreshCards hands them their models at each refresh.
void OrdersMenu::SetData() {
    _orderSpeedBoosterWidget->SetData(_model->OrderSpeedBoosterModel());
    _starGenerationBoosterWidget->SetData(_model->StarGenerationBoosterModel());
    _fillVaultBoosterWidget->SetData(_model->FillVaultBoosterModel());
    _orderStarsCapacityWidget->SetData(_model->StarsCapacityModel());
    _ordersCooldownWidget->SetData(_model->OrdersCooldownModel());
}

void OrdersMenu::PreHide() {
    MarketMenu::PreHide();
    // Undoes what PreShow did to the camera and the main menu. The model stays until PostHide, so
    // a refresh still works while the menu closes.
    _cameraMenuUIService->ResetCenterCamera();
    UiSystem->ShowMainMenu(HudSeconds);
}

void OrdersMenu::PostHide() {
    MarketMenu::PostHide();
    // A leaving animation may still be waiting to despawn its card. Its callback looks for the
    // card in the pool first, so emptying the pool here does not clash with it.
    _orderWidgetPool->DespawnWidgets();
    // From here until the next PreShow, Refresh returns at once.
    _model = nullptr;
}

List<Ref<OrderPremiumBoosterWidget>> OrdersMenu::BoosterWidgets() const {
    return {_orderSpeedBoosterWidget, _starGenerationBoosterWidget, _fillVaultBoosterWidget};
}

// ---- What it shows ----

void OrdersMenu::RefreshIfOpen(const GalvoraUISystem& uiSystem, bool fromCooldown) {
    // Without such a menu there is nothing to redraw, and the next showing refreshes anyway.
    if (const Ref<OrdersMenu> board = uiSystem.FindMenu<OrdersMenu>()) {
        board->Refresh(fromCooldown);
    }
}

void OrdersMenu::Refresh(bool fromCooldown) {
    // A refresh can be asked for before the first showing or after hiding, when there is no model
    // to read.
    if (!_model) {
        return;
    }
    MarketMenu::Refresh();
    _orderStarsCapacityWidget->Refresh();
    RefreshOrdersButton();

    const bool isInCooldown = _model->IsInCooldown();
    // Just one of the two is visible, and only that one is refreshed.
    _orders->SetActive(!isInCooldown);
    _ordersCooldown->SetActive(isInCooldown);
    if (isInCooldown) {
        _ordersCooldownWidget->Refresh();
    } else {
        RefreshCards(fromCooldown);
    }
    for (const Ref<OrderPremiumBoosterWidget>& booster : BoosterWidgets()) {
        booster->Refresh();
    }
}

void OrdersMenu::RefreshOrdersButton() {
    const bool isShown = _model->ShouldShowRefreshOrdersButton();
    // One number drives scale, width and opacity, so they grow and shrink together.
    const float target = isShown ? 1 : 0;
    // Takes effect at once, so a button that is fading out can no longer be clicked.
    _refreshOrdersButton->SetInteractable(isShown);
    _refreshOrdersLabel->SetText(_model->RefreshOrdersText());
    Node& button = _refreshOrdersCanvasGroup->GetNode();
    // Only the width changes: 166 when shown, 0 when hidden, with the height at 164 both times.
    const Vec2 room(target * RefreshButtonRoom.x, RefreshButtonRoom.y);
    // Refreshes can come faster than the animation ends. The old sequence must stop, or two would
    // pull the button towards different targets.
    _ordersRefreshSequence.Kill();
    // The tween changes only the preferred size. The rebuild at each update is what lets the
    // neighbours take up or give back the room as it goes.
    _ordersRefreshSequence =
        NewSequence()
            .SetLink(*this)
            .Append(Tweens::Scale(button, target, _refreshButtonAnimLength))
            .Join(Tweens::PreferredSize(*button.GetComponent<LayoutElement>(), room, _refreshButtonAnimLength))
            .Join(Tweens::Fade(*_refreshOrdersCanvasGroup, target, _refreshButtonAnimLength))
            .OnUpdate({this, [this] { Layout::RebuildNow(*_rectToRebuild); }});
}

void OrdersMenu::RefreshCards(bool fromCooldown) {
    // Comes first, so that cards for new orders exist before they are shown or played in.
    _orderWidgetPool->RefreshWidgets(_model->OrderModels());
    // Hands over the flag and clears it in one step: true at the first call, false later. A menu
    // first opened during a cooldown does not get here, so its flag waits for the first cards.
    _orderWidgetPool->RefreshVisibility(std::exchange(_isOrdersFirstAppearance, false));
    if (fromCooldown) {
        _orderWidgetPool->PlayNewOrders();
    }
}

// ---- Its buttons ----

void OrdersMenu::OnRefreshOrdersButtonClicked() {
    // While cards leave, a second click would play them out again and refresh the orders twice.
    if (!_cardsLeaving.IsActive()) {
        _cardsLeaving = _orderWidgetPool->PlayDiscardOrders();
        // The orders change only after the old cards have gone. Earlier, a refresh would add or
        // redraw cards in the middle of the animation.
        _cardsLeaving.AppendCallback({this, [this] { _menuService->RefreshOrders(); }});
    }
}

void OrdersMenu::OnTakeOrderButtonClicked(const std::string& orderId) {
    // The check comes first, so no order is taken while cards leave. The others are sent away only
    // if the service accepts the order.
    if (!_cardsLeaving.IsActive() && _menuService->TakeOrder(orderId)) {
        _orderWidgetPool->PlayTakeOrder(orderId);
    }
}

void OrdersMenu::OnClaimOrderButtonClicked(const std::string& orderId) {
    if (!_cardsLeaving.IsActive()) {
        // If the card is missing, the pool gives an empty sequence, and the claim is still
        // appended to it.
        _cardsLeaving = _orderWidgetPool->PlayClaimOrder(orderId);
        // The id is captured as a copy, since the caller's string may be gone when the animation
        // ends.
        _cardsLeaving.AppendCallback({this, [this, orderId] { _menuService->ClaimOrder(orderId); }});
    }
}

void OrdersMenu::OnCompleteOrderButtonClicked(const std::string& orderId) {
    // No card leaves here, so nothing has to be waited for. The card turns to its completed face
    // when a refresh finds the new state.
    _menuService->CompleteOrder(orderId);
}

void OrdersMenu::OnOrderBoosterButtonClicked(const std::string& boosterId) {
    _menuService->PurchaseBooster(boosterId);
}

void OrdersMenu::OnBuyCapacityButtonClicked() {
    _menuService->BuyCapacity();
}

void OrdersMenu::OnBuyNewOrdersButtonClicked() {
    _menuService->BuyNewOrders();
}

void OrdersMenu::OnRefreshNewOrdersVideoButtonClicked() {
    _menuService->RefreshOrdersByVideo();
}

} // namespace game
