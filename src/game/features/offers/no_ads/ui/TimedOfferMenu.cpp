#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/offers/no_ads/TimedOfferController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/OfferPriceView.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

constexpr float LimitedDiscount = 0.5f;

} // namespace

DESCRIBE(TimedOfferMenu) {
    INJECT(_marketSystem, _inAppsUIService, _premiumResearchSystem, _purchaseService);
    FIELDS(_priceView, _limitOffer, _limitOfferTimer);
    PARTS(_buyButton);
}

void TimedOfferMenu::Refresh() {
    inAppStaticModel = Offer().GetInAppStaticModel();
    const std::string inAppId = Offer().GetInAppId();
    const bool isLimited = Offer().IsDiscountActive();
    _priceView->Show(_inAppsUIService->GetOriginalInAppPriceWithDiscount(inAppId, LimitedDiscount),
                     _inAppsUIService->GetInAppPrice(inAppId), isLimited ? LimitedDiscount : 0);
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
    Refresh();
}

void TimedOfferMenu::OnPurchaseSuccess(const OfferTakingResult& result) {
    _purchaseService->Present(inAppStaticModel, result);
    CloseOfferMenu(*UiSystem, this);
}

void TimedOfferMenu::SetResearch(EpicResearchView& view) const {
    const std::string& researchId = _marketSystem->CurrentIslandModel()->staticModel->quality_research_id;
    view.RefreshData(_premiumResearchSystem->GetResearchStaticModel(researchId));
}

} // namespace game
