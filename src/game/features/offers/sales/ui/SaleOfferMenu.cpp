#include "game/features/offers/sales/ui/SaleOfferMenu.h"

#include "engine/ui/layout/Layout.h"
#include "game/features/rewards/ui/RewardsMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr float HeaderFadeSeconds = 0.2f;

} // namespace

REGISTER(SaleOfferMenu);

void SaleOfferMenu::PreShow() {
    MarketMenu::PreShow();
    UiSystem->HideHeader(HeaderFadeSeconds);
}

/// The rewards of a purchase bring the header back themselves.
void SaleOfferMenu::PreHide() {
    MarketMenu::PreHide();
    if (!UiSystem->CurrentMenu().As<RewardsMenu>()) {
        UiSystem->ShowHeader(HeaderFadeSeconds);
    }
}

DESCRIBE(SalePacksMenu) {
    FIELDS(_delayStartOpeningOffers);
    PARTS(_inAppOfferPreviewWidgetPool);
}

void SalePacksMenu::InitializeInternal() {
    SaleOfferMenu::InitializeInternal();
    _inAppOfferPreviewWidgetPool->SetListener(this);
}

void SalePacksMenu::ShowPacks(const InAppOfferPreviewUIModels& models) {
    _inAppOfferPreviewWidgetPool->ShowWidgets(models);
}

void SalePacksMenu::UnfoldPacks() {
    Layout::Flush();
    _inAppOfferPreviewWidgetPool->HideAllInstantly();
    NewSequence()
        .SetLink(*this)
        .AppendInterval(_delayStartOpeningOffers)
        .Append(_inAppOfferPreviewWidgetPool->PlayShowAnimation());
}

} // namespace game
