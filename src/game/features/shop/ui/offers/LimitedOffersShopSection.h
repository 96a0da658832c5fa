/*
 * Declares the shop section that gathers several kinds of sale and listens to their cards. Cards
 * of sales with at most one pack are borrowed one by one from a shared scene pool and have to be
 * returned, while the seasonal, multi-pack and weekend cards are held in widget pools. An ended
 * sale is not removed at once: a flag is set, and the next active tick asks the shop to refresh.
 */
#pragma once

#include "game/features/offers/sales/ui/ClientSaleShopWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidget.h"
#include "game/features/shop/ui/offers/SeasonalSaleShopOfferWidget.h"
#include "game/features/shop/ui/offers/WeekendSaleShopOfferWidget.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class GalvoraUISystem;
class IClientSaleUIService;
class ISeasonSaleUIService;
class SaleService;
class SaleShopWidget;
class SaleStaticModel;
class SceneObjectPool;
class SeasonSaleMenuController;

/// Every sale that is running, each as a card that leaves when its sale ends.
class LimitedOffersShopSection : public ShopSectionWidget,
                                 public IClientSaleShopWidgetListener,
                                 public ISeasonalSaleShopOfferWidgetEventsListener,
                                 public IMultiSaleShopOfferWidgetEventsListener,
                                 public IWeekendSaleShopOfferWidgetEventsListener {
public:
    static constexpr const char* CLIENT_SALE_SHOP_WIDGET = "ClientSaleShopWidget";

    static void Describe(Type<LimitedOffersShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::LIMITED_OFFERS; }

    // Only sets the flag, because it can be called while TickInternal walks the cards; a refresh
    // here could return cards to the pool during that walk.
    void OnSaleShouldBeRemoved(ClientSaleShopWidget& widget) override { _mustRefreshWidgets = true; }
    void OnSeasonalSaleShopOfferButtonClicked() override;
    void OnMultiSaleOfferInfoButtonClicked(const std::string& saleId) override;
    void OnMultiSalePurchaseInAppButtonClicked(const std::string& saleId, const std::string& inAppId) override;
    void OnWeekendSaleOfferInfoButtonClicked(const std::string& saleId) override;
    void OnWeekendSalePurchaseInAppButtonClicked(const std::string& saleId, const std::string& inAppId) override;

protected:
    void InitializeInternal() override;
    // The cards are borrowed from a shared pool, so they are handed back when the section is
    // disposed of.
    void DisposeInternal() override { _clientSaleShopWidgets.ReturnAll(); }
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    void OnSecondElapsedInternal() override;

private:
    void CreateWidgets();
    void SetRotatingSaleData();
    void RefreshSeasonalOffers();

    // The cards stay as they are while the same sales run, unless they are forced.
    void RefreshMultiSaleOffers(bool forced);
    void RefreshWeekendSaleOffers(bool forced);

    /// Once all cards have ticked, so that none is taken away in its own tick.
    void PostTick();

    Inject<SceneObjectPool> _gameplayPool;
    Inject<SaleService> _saleService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ISeasonSaleUIService> _seasonSaleUIService;
    Inject<SeasonSaleMenuController> _seasonSaleMenus;
    Inject<IClientSaleUIService> _clientSaleUIService;
    Ref<Node> _staticInAppShopWidgetsParent;
    Ref<SaleShopWidget> _rotatingSaleWidget;
    Ref<SeasonalSaleShopOfferWidgetPool> _seasonalSalesWidgetPool;
    Ref<MultiSaleShopOfferWidgetPool> _multiSaleShopOfferWidgetPool;
    Ref<WeekendSaleShopOfferWidgetPool> _weekendSaleShopOfferWidgetPool;
    PooledWidgets<ClientSaleShopWidget> _clientSaleShopWidgets;
    // The client sales found by the last CreateWidgets, including those it made no card for.
    // OnSecondElapsedInternal compares them with the current ones.
    List<Ref<SaleStaticModel>> _listedSales;
    // Set by a card or by the second check, and cleared in PostTick just before the shop is
    // refreshed.
    bool _mustRefreshWidgets = false;
};

} // namespace game
