#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenu.h"

#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenuUIService.h"
#include "game/features/offers/ui/OfferPriceView.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(PremiumGeneratorMenu) {
    INJECT(_uiService);
    FIELDS(_priceView);
    PARTS(_buyButton);
}

void PremiumGeneratorMenu::Refresh() {
    _priceView->Show(*_model);
}

void PremiumGeneratorMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] { _uiService->PurchasePremiumGenerator(); }});
}

void PremiumGeneratorMenu::PreShow() {
    MarketMenu::PreShow();
    _model = _uiService->GetMenuUIModel(_saleStaticId);
    Refresh();
}

} // namespace game
