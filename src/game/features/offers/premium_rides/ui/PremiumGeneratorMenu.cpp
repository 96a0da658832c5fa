/*
 * Shows a premium ride's offer and passes a click on its buy button to the service. SetSale has to
 * come before the menu is shown, because PreShow fetches the model by that id.
 */
#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenu.h"

#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenuUIService.h"
#include "game/features/offers/ui/OfferButton.h"

namespace game {

DESCRIBE(PremiumGeneratorMenu) {
    INJECT(_uiService);
    PARTS(_buyButton);
}

void PremiumGeneratorMenu::Refresh() {
    _buyButton->SetOffer(_model);
}

void PremiumGeneratorMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] { _uiService->PurchasePremiumGenerator(); }});
}

void PremiumGeneratorMenu::PreShow() {
    MarketMenu::PreShow();
    // Refresh hands _model to the button, so the model is fetched first.
    _model = _uiService->GetMenuUIModel(_saleStaticId);
    Refresh();
}

} // namespace game
