#pragma once

#include "game/features/orders/ui/board/OrderPremiumBoosterWidget.h"
#include "game/features/orders/ui/board/OrderStarsCapacityWidget.h"
#include "game/features/orders/ui/board/OrderStates.h"
#include "game/features/orders/ui/board/OrdersCooldownWidget.h"
#include "game/features/orders/ui/board/OrdersMenuUIModel.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class ICameraMenuUIService;
class IOrdersMenuUIService;
class OrderWidgetPool;

/// The board of orders: the vault, then the offers, the order in progress or the cooldown, and three boosters.
class OrdersMenu : public MarketMenu,
                   public IOrderWidgetEventsListener,
                   public IOrderPremiumBoosterWidgetEventsListener,
                   public IOrderStarsCapacityWidgetEventsListener,
                   public IOrdersCooldownWidgetEventsListener {
public:
    static void Describe(Type<OrdersMenu>& type);

    /// A board that is closed needs nothing: it fills itself when it opens.
    static void RefreshIfOpen(const GalvoraUISystem& uiSystem, bool fromCooldown = false);

    bool HideCameraOnShow() const override { return false; }
    void Refresh() override { Refresh(/*fromCooldown=*/false); }
    /// At the end of a cooldown, the new cards come in one after another.
    void Refresh(bool fromCooldown);

    void OnTakeOrderButtonClicked(const std::string& orderId) override;
    void OnClaimOrderButtonClicked(const std::string& orderId) override;
    void OnCompleteOrderButtonClicked(const std::string& orderId) override;
    void OnOrderBoosterButtonClicked(const std::string& boosterId) override;
    void OnBuyCapacityButtonClicked() override;
    void OnBuyNewOrdersButtonClicked() override;
    void OnRefreshNewOrdersVideoButtonClicked() override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;
    void PostHide() override;

private:
    void SetData();
    void RefreshOrdersButton();
    void RefreshCards(bool fromCooldown);
    void OnRefreshOrdersButtonClicked();
    List<Ref<OrderPremiumBoosterWidget>> BoosterWidgets() const;

    Inject<IOrdersMenuUIService> _menuService;
    Inject<ICameraMenuUIService> _cameraMenuUIService;

    Ref<OrderStarsCapacityWidget> _orderStarsCapacityWidget;
    Ref<GalvoraButton> _refreshOrdersButton;
    Ref<CanvasGroup> _refreshOrdersCanvasGroup;
    Ref<Label> _refreshOrdersLabel;
    Ref<OrderWidgetPool> _orderWidgetPool;
    Ref<OrdersCooldownWidget> _ordersCooldownWidget;
    Ref<ParallaxEffect> _pattern;
    Ref<Node> _rectToRebuild;
    Ref<Node> _orders;
    Ref<Node> _ordersCooldown;
    Ref<OrderPremiumBoosterWidget> _orderSpeedBoosterWidget;
    Ref<OrderPremiumBoosterWidget> _starGenerationBoosterWidget;
    Ref<OrderPremiumBoosterWidget> _fillVaultBoosterWidget;
    float _refreshButtonAnimLength = 0.15f; ///< Seconds.

    Ref<IOrdersMenuUIModel> _model; ///< Only while it is open.
    bool _isOrdersFirstAppearance = true;
    Sequence _ordersRefreshSequence;
    Sequence _cardsLeaving; ///< Until it has ended, the cards take no other tap.
};

} // namespace game
