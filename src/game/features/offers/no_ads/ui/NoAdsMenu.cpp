/*
 * Sells the permanent no-ads product from a menu with an optional countdown. PreShow() gives the
 * button its price model and sets the purchase context, and Refresh() shows the timer of a timed
 * offer. A click stores the product in inAppStaticModel and leaves the rest to the base menu; on
 * success the purchase is presented and the menu closes.
 */
#include "game/features/offers/no_ads/ui/NoAdsMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowNoAdsMenu() {
    ShowMenu(GetMenu(TestABUtils::NewNoAds() ? "NewNoAdsMenu" : "NoAdsMenu"));
}

void PopupsSystem::ShowNoAdsTemporaryInfoPopup() {
    ShowLabelPopup("UI_SHOP_NO_ADS_TITLE", "UI_NO_ADS_TEMPORARY_INFO");
}

DESCRIBE(NoAdsMenu) {
    INJECT(_noAdsSaleController, _inAppsUIService, _purchaseService, _productPrices);
    FIELDS(_timer, _timerText);
    PARTS(_buyButton);
}

void NoAdsMenu::Refresh() {
    const bool isTimed = _noAdsSaleController->TimedNoAdsOfferIsActive();
    _timer->SetActive(isTimed);
    // Asks for the remaining time only while a timed offer runs; otherwise the text is cleared, so
    // no old countdown stays behind.
    _timerText->SetText(isTimed ? ToShortReadableTime(_noAdsSaleController->GetTimedNoAdsOfferRemainingTime()) : "");
}

void NoAdsMenu::SubscribeToEventsInternal() {
    InAppMarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &NoAdsMenu::OnBuyButtonClick});
}

void NoAdsMenu::PreShow() {
    InAppMarketMenu::PreShow();
    context = {INAPP_CONTEXT};
    _buyButton->SetOffer(_productPrices->Of(eProduct::NO_ADS));
    Refresh();
}

void NoAdsMenu::OnBuyButtonClick() {
    // Must be set before the base handler runs, since OnPurchaseSuccess() dereferences it. The id
    // comes from the button, so it belongs to the offer set there.
    inAppStaticModel = _inAppsUIService->GetInApp(_buyButton->InAppId());
    InAppMarketMenu::OnBuyButtonClick();
}

void NoAdsMenu::OnPurchaseSuccess(const OfferTakingResult& result) {
    _purchaseService->Present(*inAppStaticModel, result);
    CloseOfferMenu(*UiSystem, this);
}

void ShowNoAdsOffer(GalvoraUISystem& ui) {
    if (TestABUtils::NoAdsTemporalEnabled()) {
        ui.ShowShopMenu();
    } else {
        ui.ShowNoAdsMenu();
    }
}

} // namespace game
