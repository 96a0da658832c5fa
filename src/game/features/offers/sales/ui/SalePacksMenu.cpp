/*
 * Shows a sale's packs as preview cards and plays their opening animation. A derived menu fills
 * the cards with ShowPacks before it calls UnfoldPacks.
 */
#include "game/features/offers/sales/ui/SalePacksMenu.h"

#include "engine/ui/layout/Layout.h"

namespace game {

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
    // Settles the layout of the new cards before they are hidden and animated.
    Layout::Flush();
    _inAppOfferPreviewWidgetPool->HideAllInstantly();
    NewSequence()
        .SetLink(*this)
        .AppendInterval(_delayStartOpeningOffers)
        .Append(_inAppOfferPreviewWidgetPool->PlayShowAnimation());
}

} // namespace game
