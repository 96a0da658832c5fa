/*
 * Picks the menu that presents a client sale, and runs the general popup used when no special menu
 * claims it. ShowClientSalePopup records the show and goes through its cases from the most
 * specific to the plainest. The popup gets its sale from ShowSaleIn, draws it in ShowContents, and
 * hands a press of the buy button to the sale UI service, which calls Close once the payment has
 * succeeded.
 */
#include "game/features/offers/sales/ui/ClientSalePopup.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/SalePresentationView.h"
#include "game/features/offers/sales/ui/WelcomePackSalePopup.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {
namespace {

// The sale goes in before the menu opens, because the popup's PreShow refreshes the countdown from
// the sale it holds.
void ShowSaleIn(GalvoraUISystem& ui, ClientSalePopupBase& popup, const Ref<SaleStaticModel>& sale) {
    popup.SetClientSaleModel(sale);
    ui.ShowMenu(popup);
}

} // namespace

// The first matching case wins, so their order matters: a multi-sale with a premium ride among its
// packs opens the premium generator menu, not the multi-sale one. A sale that matches none of the
// special cases and has no packs opens nothing.
void PopupsSystem::ShowClientSalePopup(const Ref<SaleStaticModel>& sale) {
    GalvoraUISystem& ui = *_uiSystem;
    ClientSaleService& sales = *_clientSaleService;
    const auto sellsPremiumRide = [&](const std::string& inAppId) {
        const Ref<InAppStaticModel> inApp = sales.GetInAppById(inAppId);
        // An id without a record counts as no ride, so the search goes on to the next pack.
        return inApp && inApp->category_id == MarketSystem::PREMIUM_GENERATOR_SALE_CATEGORY_INDEX;
    };

    sales.AddSaleShow(sale->id);
    if (TestABUtils::NewWelcomePack() && sale->id == ClientSaleService::WelcomePackId) {
        ShowSaleIn(ui, ui.GetMenu<WelcomePackSalePopup>(), sale);
    } else if (TestABUtils::NewFTUE() && sale->id == NewManagerPackOfferPopup::SaleId) {
        NewManagerPackOfferPopup::Open(ui);
    } else if (sale->in_apps.Any(sellsPremiumRide)) {
        ui.ShowPremiumGeneratorMenu(sale->id);
    } else if (sales.IsMultiSale(sale->id)) {
        ui.ShowMultiSaleOfferMenu(sale->id);
    } else if (sales.IsWeekendSale(sale->id)) {
        ui.ShowWeekendSaleOfferMenu();
    } else if (!sale->in_apps.IsEmpty()) {
        ShowSaleIn(ui, ui.GetMenu<ClientSalePopup>(), sale);
    }
}

DESCRIBE(ClientSalePopup) {
    PARTS(_presentation);
}

void ClientSalePopup::OnCloseButtonClicked() {
    if (_saleStaticModel && _saleStaticModel->Type() == ClientSaleType::onetime) {
        AskToGiveUpOffer(*UiSystem, {this, &ClientSalePopup::Close});
    } else {
        ClientSalePopupBase::OnCloseButtonClicked();
    }
}

void ClientSalePopup::ShowContents() {
    // At needs no check here, since SetClientSaleModel calls this only after it has found the
    // sale's info and its pack.
    _presentation->Show(*_staticModel->salesInfo.At(_saleStaticModel->id), _inAppStaticModel,
                        _clientSaleService->GetSaleItemsByInApp(*_inAppStaticModel));
}

/// A premium ride is seen being built, in place of any rewards.
void ClientSalePopup::OnBuyButtonClick() {
    ClientSalePurchase purchase{.saleId = _saleStaticModel->id,
                                .inAppId = _inAppStaticModel->id,
                                .onSuccessStart = {this, &ClientSalePopup::Close}};
    const auto isRide = [](const Ref<SaleItemStaticModel>& item) {
        return item->Type() == SaleItemType::premium_generator;
    };
    // Clearing the rewards menu makes the service skip the rewards even when there are prizes, so
    // Close runs straight after the payment and nothing covers the park.
    if (_clientSaleService->GetSaleItemsByInApp(*_inAppStaticModel).Keys().Any(isRide)) {
        purchase.rewardsMenu.reset();
    }
    _clientSaleUIService->PurchaseClientSale(purchase);
}

} // namespace game
