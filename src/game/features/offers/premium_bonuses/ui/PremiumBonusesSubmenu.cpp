/*
 * Feeds the bonuses of one ride to a pool of cards and routes their clicks to popups. The submenu
 * is itself the cards' listener: one click opens the purchase popup, the other the token popup
 * with the price.
 */
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesSubmenu.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(PremiumBonusesSubMenuModel) {
    INJECT(_bonusesUIService);
}

List<Ref<IPremiumBonusWidgetUIModel>> PremiumBonusesSubMenuModel::PremiumBonuses() const {
    return _bonusesUIService->GetPremiumBonuses(_rideId);
}

bool PremiumBonusesSubMenuModel::IsWorthShowing() const {
    // The switch is tested first, so no list of models is built while it is off.
    return TestABUtils::PremiumBonuses() && !PremiumBonuses().IsEmpty();
}

DESCRIBE(PremiumBonusesSubmenu) {
    INJECT(_uiSystem);
    PARTS(_bonusesPool);
}

void PremiumBonusesSubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _bonusesPool->SetListener(this);
}

void PremiumBonusesSubmenu::RefreshInternal() {
    _bonusesPool->ShowWidgets(_model->PremiumBonuses());
}

void PremiumBonusesSubmenu::OnBuyPremiumBonusButtonClicked(const std::string& premiumBonusId) {
    _uiSystem->ShowPremiumPurchasePopup(premiumBonusId);
}

void PremiumBonusesSubmenu::OnBuyPremiumBonusNoResources(int price) {
    _uiSystem->Popups->ShowBuyTokensPopup(price);
}

} // namespace game
