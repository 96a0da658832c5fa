/*
 * Runs a purchase menu for a permanent upgrade whose discount may be on a timer. PreShow gives the
 * buy button its source of prices and refreshes; a tap finds the button's pack and passes to
 * InAppMarketMenu; a success presents the rewards and closes the menu. Subclasses supply the offer
 * through Offer(), which both the timer and the price read.
 */
#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/offers/no_ads/TimedOfferController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
DESCRIBE(TimedOfferMenu) {
    INJECT(_marketSystem, _inAppsUIService, _premiumResearchSystem, _purchaseService);
    FIELDS(_limitOffer, _limitOfferTimer);
    PARTS(_buyButton);
}

void TimedOfferMenu::Refresh() {
    const bool isLimited = Offer().IsDiscountActive();
    _limitOffer->SetActive(isLimited);
    if (isLimited) {
        _limitOfferTimer->SetText(ToShortReadableTime(Offer().GetLimitOfferRemainingTime()));
    }
}

void TimedOfferMenu::SubscribeToEventsInternal() {
    InAppMarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &TimedOfferMenu::OnBuyButtonClick});
}

void TimedOfferMenu::PreShow() {
    InAppMarketMenu::PreShow();
    // The lambda asks Offer() when it is called, so it gives the offer of that moment and not the
    // one from when the menu opened.
    _buyButton->SetOffer(New<OfferPrice>(_inAppsUIService, [this] { return Offer().CurrentOffer(); }));
    Refresh();
}

void TimedOfferMenu::OnBuyButtonClick() {
    // Must be set before the base handler starts the purchase, as OnPurchaseSuccess dereferences
    // it.
    inAppStaticModel = _inAppsUIService->GetInApp(_buyButton->InAppId());
    InAppMarketMenu::OnBuyButtonClick();
}

void TimedOfferMenu::OnPurchaseSuccess(const OfferTakingResult& result) {
    // The rewards are presented before the menu closes, the same order that
    // PermanentPurchaseService keeps for its callback.
    _purchaseService->Present(*inAppStaticModel, result);
    CloseOfferMenu(*UiSystem, this);
}

void TimedOfferMenu::SetResearch(EpicResearchView& view) const {
    const std::string& researchId = _marketSystem->CurrentIslandModel()->staticModel->quality_research_id;
    view.RefreshData(_premiumResearchSystem->GetResearchStaticModel(researchId));
}

} // namespace game
