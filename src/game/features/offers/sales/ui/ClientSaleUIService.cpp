/*
 * Carries out the purchase of a client sale's pack and reports its outcome to the screen that
 * asked. PurchaseClientSale passes the pack to the store adapter, which answers through one of two
 * callbacks. Success presents the prizes and records the sale as bought; failure tells the screen
 * and then shows an error.
 */
#include "game/features/offers/sales/ui/ClientSaleUIService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

constexpr float ErrorDelaySeconds = 0.1f;

void Note(const ClientSalePurchase& purchase, const char* outcome) {
    Debug::LogFormat("#client sale# Client sale {} - {} {}\n", purchase.saleId, purchase.inAppId, outcome);
}

} // namespace

BIND_UI_SERVICE(IClientSaleUIService, ClientSaleUIService);

DESCRIBE(ClientSaleUIService) {
    INJECT(_inAppPurchaseAdapter, _clientSaleService, _rewardsUIService, _popups);
}

void ClientSaleUIService::PurchaseClientSale(const ClientSalePurchase& purchase) {
    Debug::LogFormat("Purchase Sale with id: {} inapp {}", purchase.saleId, purchase.inAppId);
    _inAppPurchaseAdapter->Purchase(
        purchase.inAppId, {purchase.context}, {this, [this, purchase] { OnPurchaseError(purchase); }},
        {this, [this, purchase](const OfferTakingResult& result) { OnPurchaseSuccess(purchase, result); }});
}

void ClientSaleUIService::OnPurchaseSuccess(const ClientSalePurchase& purchase, const OfferTakingResult& result) {
    Note(purchase, "purchased");
    // Rewards need both a menu to show them in and at least one prize.
    const bool showsRewards = purchase.rewardsMenu && !result.prizes.IsEmpty();
    if (showsRewards) {
        _rewardsUIService->ShowRewards(result.prizes, purchase.onSuccessEnd, *purchase.rewardsMenu);
    }
    // Comes after ShowRewards, so that the screen which closes here already has the rewards opened
    // over it.
    purchase.onSuccessStart();

    const int index = _clientSaleService->GetClientSaleById(purchase.saleId)->in_apps.IndexOf(purchase.inAppId);
    _clientSaleService->MarkClientSaleAsBought(purchase.saleId, purchase.inAppId, result.paidAt);
    _clientSaleService->SendGemsAnalytics(purchase.saleId, index, result.prizes);
    if (!showsRewards) {
        // Without rewards nobody else would call this; with them, ShowRewards was given it.
        purchase.onSuccessEnd();
    }
}

void ClientSaleUIService::OnPurchaseError(const ClientSalePurchase& purchase) {
    Note(purchase, "failed purchase");
    purchase.onFailed();
    ShowPurchaseError(*_popups, ErrorDelaySeconds)();
}

} // namespace game
