/*
 * Fills the shop's section of running sales and keeps it in step with them. A refresh rebuilds the
 * cards of sales with at most one pack, updates the rotating sale, and hands the seasonal,
 * multi-pack and weekend offers to their own pools. Between refreshes, the cards and a
 * once-a-second check only raise a shared flag, which the tick turns into one refresh of the shop.
 * Clicks on the offer cards come back here as listener calls and go on to menus or to the purchase
 * service.
 */
#include "game/features/shop/ui/offers/LimitedOffersShopSection.h"

#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/SaleShopWidget.h"
#include "game/features/offers/season_sales/ui/SeasonSaleMenuController.h"
#include "game/features/offers/season_sales/ui/SeasonSaleUIService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

/// Keeps the cards, and so the pages that they show, when they are already those of these sales.
template <class Pool, class Models>
void ShowSales(Pool& pool, const Models& sales, bool forced) {
    // With equal counts, finding a card for each sale is enough to keep the cards. Cards for A and
    // B are kept when the sales are B and A, as order is not compared; with sales A and C they are
    // respawned.
    const auto isShown = [&](const auto& sale) {
        return pool.Widgets().Any([&](const auto& card) { return card->Model()->SaleId() == sale->SaleId(); });
    };
    pool.GetNode().SetActive(!sales.IsEmpty());
    if (forced || pool.Widgets().Count() != sales.Count() || !sales.All(isShown)) {
        pool.DespawnWidgets();
        pool.SpawnWidgets(sales);
    }
    // Runs for kept cards too, since what they show can change while the sale ids stay the same.
    pool.RefreshWidgets();
}

} // namespace

DESCRIBE(LimitedOffersShopSection) {
    INJECT(_saleService, _uiSystem, _seasonSaleUIService, _seasonSaleMenus, _clientSaleUIService);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_staticInAppShopWidgetsParent);
    PARTS(_rotatingSaleWidget, _seasonalSalesWidgetPool, _multiSaleShopOfferWidgetPool,
          _weekendSaleShopOfferWidgetPool);
}

void LimitedOffersShopSection::InitializeInternal() {
    _seasonalSalesWidgetPool->SetListener(this);
    _multiSaleShopOfferWidgetPool->SetListener(this);
    _weekendSaleShopOfferWidgetPool->SetListener(this);
    _mustRefreshWidgets = false;
}

void LimitedOffersShopSection::RefreshInternal() {
    CreateWidgets();
    SetRotatingSaleData();
    RefreshSeasonalOffers();
    RefreshMultiSaleOffers(false);
    RefreshWeekendSaleOffers(false);
}

void LimitedOffersShopSection::CreateWidgets() {
    // Cards from the previous refresh go back first, or the new ones would be added to them.
    _clientSaleShopWidgets.ReturnAll();
    _listedSales = _uiService->GetShopActiveClientSales();
    for (const Ref<SaleStaticModel>& sale : _listedSales) {
        // Sales of several packs get no card here but stay in _listedSales, so their end is still
        // noticed. Three sales with 1, 3 and 1 packs give two cards and three listed sales.
        if (sale->in_apps.Count() <= 1) {
            auto& card =
                _clientSaleShopWidgets.Take(*_gameplayPool, CLIENT_SALE_SHOP_WIDGET, *_staticInAppShopWidgetsParent);
            card.SetListener(this);
            ShowModel(card, sale);
        }
    }
    _staticInAppShopWidgetsParent->SetActive(!_clientSaleShopWidgets.IsEmpty());
}

void LimitedOffersShopSection::SetRotatingSaleData() {
    const Ref<SaleDynamicModel> sale = _saleService->GetCurrentActiveSale();
    _rotatingSaleWidget->GetNode().SetActive(static_cast<bool>(sale));
    if (sale) {
        _rotatingSaleWidget->SetData();
    }
}

void LimitedOffersShopSection::RefreshSeasonalOffers() {
    const auto sales = _uiService->GetSeasonalSaleOfferModels();
    _seasonalSalesWidgetPool->GetNode().SetActive(!sales.IsEmpty());
    _seasonalSalesWidgetPool->ShowWidgets(sales);
}

void LimitedOffersShopSection::RefreshMultiSaleOffers(bool forced) {
    ShowSales(*_multiSaleShopOfferWidgetPool, _uiService->GetMultiSaleOfferModels(), forced);
}

void LimitedOffersShopSection::RefreshWeekendSaleOffers(bool forced) {
    ShowSales(*_weekendSaleShopOfferWidgetPool, _uiService->GetWeekendSaleOfferModels(), forced);
}

void LimitedOffersShopSection::TickInternal(float deltaTime) {
    // While the section is switched off, a raised flag is kept and the refresh waits until it is
    // active again.
    if (!GetNode().IsActiveSelf()) {
        return;
    }
    for (const Ref<ClientSaleShopWidget>& card : _clientSaleShopWidgets.All()) {
        card->Tick(deltaTime);
    }
    PostTick();
}

/// The cards of several packs do not report their end.
void LimitedOffersShopSection::OnSecondElapsedInternal() {
    // The |= keeps a request that a card has already raised, even when the lists match.
    _mustRefreshWidgets |= _listedSales != _uiService->GetShopActiveClientSales();
}

void LimitedOffersShopSection::PostTick() {
    // The flag is cleared before the refresh, so a request raised during it is kept for the next
    // tick. Two cards that end in the same tick cause one refresh.
    if (std::exchange(_mustRefreshWidgets, false)) {
        _uiSystem->RefreshShop();
    }
}

void LimitedOffersShopSection::OnSeasonalSaleShopOfferButtonClicked() {
    _seasonSaleMenus->SetModel(_seasonSaleUIService->SaleModel());
    _seasonSaleMenus->ShowCurrentSaleMenu();
}

void LimitedOffersShopSection::OnMultiSaleOfferInfoButtonClicked(const std::string& saleId) {
    _uiSystem->ShowMultiSaleOfferMenu(saleId);
}

void LimitedOffersShopSection::OnMultiSalePurchaseInAppButtonClicked(const std::string& saleId,
                                                                     const std::string& inAppId) {
    // The refresh is forced because a purchase can leave the sale ids unchanged, and the cards
    // would then be kept rather than respawned.
    _clientSaleUIService->PurchaseClientSale(saleId, inAppId, {}, {this, [this] { RefreshMultiSaleOffers(true); }}, {});
}

void LimitedOffersShopSection::OnWeekendSaleOfferInfoButtonClicked(const std::string& saleId) {
    _uiSystem->ShowWeekendSaleOfferMenu();
}

void LimitedOffersShopSection::OnWeekendSalePurchaseInAppButtonClicked(const std::string& saleId,
                                                                       const std::string& inAppId) {
    _clientSaleUIService->PurchaseClientSale(saleId, inAppId, {}, {this, [this] { RefreshWeekendSaleOffers(true); }},
                                             {});
}

} // namespace game
