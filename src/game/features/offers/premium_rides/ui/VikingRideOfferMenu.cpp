/*
 * Shows the Viking ride's offer with its two park bonuses, and also defines the UI system's method
 * that opens it. The sale id travels from that method through SetSale to PreShow, which fetches
 * the model that Refresh draws.
 */
#include "game/features/offers/premium_rides/ui/VikingRideOfferMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/premium_rides/ui/VikingRideOfferMenuUIService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowPremiumGeneratorMenu(const std::string& saleStaticId) {
    VikingRideOfferMenu& menu = GetMenu<VikingRideOfferMenu>();
    // Set before showing, because PreShow looks up the model by this id.
    menu.SetSale(saleStaticId);
    ShowMenu(menu);
}

DESCRIBE(VikingRideOfferMenu) {
    INJECT(_uiService);
    FIELDS(_allIncomeValueLabel, _upgradeCostsValueLabel);
    PARTS(_buyButton);
}

void VikingRideOfferMenu::Refresh() {
    _allIncomeValueLabel->SetText(_model->AllIncomeBenefit());
    _upgradeCostsValueLabel->SetText(_model->UpgradeCostBenefit());
    _buyButton->SetOffer(_model);
}

void VikingRideOfferMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] { _uiService->PurchasePremiumGenerator(); }});
}

void VikingRideOfferMenu::PreShow() {
    MarketMenu::PreShow();
    // Fetched at each showing, and before Refresh, which reads the model without a check.
    _model = _uiService->GetMenuUIModel(_saleStaticId);
    Refresh();
}

} // namespace game
