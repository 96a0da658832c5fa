#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

void GalvoraUISystem::ShowPremiumGeneratorMenu(const std::string& saleStaticId) {
    VikingRideOfferMenu& menu = GetMenu<VikingRideOfferMenu>();
    menu.SetSale(saleStaticId);
    ShowMenu(menu);
}

DESCRIBE(PremiumGeneratorMenu) {
    INJECT(_uiService);
    FIELDS(_priceView);
    PARTS(_buyButton);
}

void PremiumGeneratorMenu::Refresh() {
    _priceView->Show(*_uiService->GetPremiumGeneratorUIModel(_saleStaticId));
}

void PremiumGeneratorMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &PremiumGeneratorMenu::OnBuyButtonClicked});
}

void PremiumGeneratorMenu::PreShow() {
    MarketMenu::PreShow();
    Refresh();
}

void PremiumGeneratorMenu::OnBuyButtonClicked() {
    CloseOfferMenu(*UiSystem, this, {this, [this] { _uiService->PurchasePremiumGenerator(); }});
}

DESCRIBE(VikingRideOfferMenu) {
    INJECT(_staticModel);
    FIELDS(_allIncomeValueLabel, _upgradeCostsValueLabel);
}

void VikingRideOfferMenu::Refresh() {
    PremiumGeneratorMenu::Refresh();
    _allIncomeValueLabel->SetText(fmt::format("+{}%", PercentOf("GENERAL_TICKET_PRICE_MULTIPLIER")));
    _upgradeCostsValueLabel->SetText(fmt::format("-{}%", PercentOf("GENERAL_COST_REDUCTION")));
}

int VikingRideOfferMenu::PercentOf(const std::string& bonusId) const {
    const GeneratorStaticModelPremium& ride =
        *_staticModel->generatorStaticModelsPremium.At(IPremiumGeneratorUIService::RideId);
    const int index = ride.bonuses_ids_by_level.First().IndexOf(bonusId);
    return index < 0 ? 0 : RoundToInt(std::abs(ride.bonuses_values_by_level.First()[index]) * 100);
}

} // namespace game
