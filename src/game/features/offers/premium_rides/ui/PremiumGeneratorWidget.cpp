/*
 * Draws one premium ride card and routes its two buttons: buy goes to the listener, info opens the
 * ride's menu for the card's sale.
 */
#include "game/features/offers/premium_rides/ui/PremiumGeneratorWidget.h"

#include "game/features/offers/ui/OfferButton.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

REGISTER(PremiumGeneratorWidgetPool);

DESCRIBE(PremiumGeneratorWidget) {
    INJECT(_uiSystem);
    FIELDS(_checkIcon);
    PARTS(_infoButton, _buyButton);
}

void PremiumGeneratorWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, [this] { _listener->OnBuyPremiumGeneratorButtonClicked(); }});
    // The model is read at the click, so the menu opens for the sale the card holds then.
    Listen(_infoButton->onClick, {this, [this] { _uiSystem->ShowPremiumGeneratorMenu(_model->SaleStaticId()); }});
}

void PremiumGeneratorWidget::RefreshInternal() {
    // A built ride swaps both buttons for the check icon.
    const bool isBuilt = _model->IsBuilt();
    _buyButton->SetOffer(_model);
    _buyButton->GetNode().SetActive(!isBuilt);
    _infoButton->GetNode().SetActive(!isBuilt);
    _checkIcon->SetActive(isBuilt);
}

} // namespace game
