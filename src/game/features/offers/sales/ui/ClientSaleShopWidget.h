#pragma once

#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ClientSaleService;
class IClientSaleUIService;
class IInAppsUIService;
class MarketButton;
class PopupsSystem;
class SalePresentationView;
class SaleService;

class ClientSaleShopWidget;

/// Hears that a card's sale is over.
class IClientSaleShopWidgetListener : public virtual Object {
public:
    virtual void OnSaleShouldBeRemoved(ClientSaleShopWidget& widget) = 0;
};

/// The shop's card for a client sale, for as long as it is active.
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
