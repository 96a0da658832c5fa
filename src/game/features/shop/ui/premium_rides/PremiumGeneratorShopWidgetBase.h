/*
 * Declares the base of the cards for premium ride sales, and the listener told when a sale ends. A
 * card is given its sale by SetData, filled by Refresh, kept current by ticks and emptied on
 * disposal. Subclasses extend these steps and call the base versions for the shared part.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ClientSaleService;
class GalvoraUISystem;
class IGalvoraInAppPurchaseAdapter;
class InAppStaticModel;
class MarketButton;
class MarketSystem;
class RotatingEventsService;
class SaleInfoStaticModel;
class SalePurchaseButton;
class SaleService;
class SaleStaticModel;

class IPremiumGeneratorShopWidgetEventsListener : public virtual Object {
public:
    /// Called on every tick once a card's sale has run out.
    virtual void OnClientSaleFinished() = 0;
};

/// The card of a sale that holds a premium ride.
class PremiumGeneratorShopWidgetBase : public BaseWidget {
public:
    static void Describe(Type<PremiumGeneratorShopWidgetBase>& type);

    // An override calls this first, because its Refresh reads the records loaded here. The base
    // version doesn't call Refresh itself.
    virtual void SetData(const Ref<SaleStaticModel>& sale,
                         const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener);
    virtual void Refresh() {}

protected:
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    // An override has to call RefreshTimer, or the countdown stops.
    void TickInternal(float deltaTime) override { RefreshTimer(); }

    // An override has to call this version too, or the sale isn't marked as bought.
    virtual void OnPurchaseSuccess();
    void OnPurchaseFinished(bool hideMenu);
    void RefreshTimer();
    // Needs a sale from SetData, as it passes _saleStaticModel to the button.
    void SetPrice();

    Inject<MarketSystem> _marketSystem;
    Inject<ClientSaleService> _clientSaleService;
    Inject<SaleService> _saleService;
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
    Ref<MarketButton> _infoButton;
    Ref<SalePurchaseButton> _buyButton;
    Ref<SaleStaticModel> _saleStaticModel;
    Ref<SaleInfoStaticModel> _saleInfoStaticModel;
    Ref<InAppStaticModel> _inAppStaticModel;

private:
    void OnBuyButtonClicked();
    void OnInfoButtonClick();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<RotatingEventsService> _rotatingEventsService;
    Ref<Node> _timerGroup;
    Ref<Label> _timerLabel;
    // Held weakly, so a card doesn't keep its listener alive.
    Weak<IPremiumGeneratorShopWidgetEventsListener> _listener;
};

} // namespace game
