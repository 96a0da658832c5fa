// The sales as cards of the shop.
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ClientSaleService;
class ClientSaleShopWidget;
class IClientSaleUIService;
class IInAppsUIService;
class MarketButton;
class PopupsSystem;
class SalePresentationView;
class SaleService;
class SaleStaticModel;
class ServerSalePresenter;

/// The server's current sale. It hides itself when that ends.
class SaleShopWidget : public BaseWidget {
public:
    static void Describe(Type<SaleShopWidget>& type);

    /// Without a sale it stays as it was.
    void SetData();

private:
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

    Inject<SaleService> _saleService;
    Inject<PopupsSystem> _popups;
    Ref<ServerSalePresenter> _presenter;
    Ref<Label> _timerValue;
    Ref<MarketButton> _buyButton;
    Ref<MarketButton> _infoButton;
};

/// Hears that a card's sale is over.
class IClientSaleShopWidgetListener : public virtual Object {
public:
    virtual void OnSaleShouldBeRemoved(ClientSaleShopWidget& widget) = 0;
};

/// A client sale, for as long as it is active.
class ClientSaleShopWidget : public BaseWidgetOf<SaleStaticModel, IClientSaleShopWidgetListener> {
public:
    static void Describe(Type<ClientSaleShopWidget>& type);

private:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    void OnBuyButtonClick();

    Inject<ClientSaleService> _clientSaleService;
    Inject<IClientSaleUIService> _clientSaleUIService;
    Inject<SaleService> _saleService;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<PopupsSystem> _popups;
    Ref<SalePresentationView> _presentation;
    Ref<Label> _timerValue;
    Ref<Label> _priceLabel;
    Ref<MarketButton> _buyButton;
    Ref<MarketButton> _infoButton;
};

} // namespace game
