#include "game/features/shop/ui/premium_rides/PremiumRidePermanentUpgradeShopWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

DESCRIBE(PremiumRidePermanentUpgradeShopWidget) {
    INJECT(_premiumGeneratorUIService, _questRelatedRotatingEventUIService, _shopUIService, _uiSystem);
    FIELDS(_saleId, _bonusLabels);
    PARTS(_openMenuButton);
}

void PremiumRidePermanentUpgradeShopWidget::Refresh() {
    const bool isOnSale = _shopUIService->IsSectionAvailable(eShopSection::VIKING_RIDE);
    GetNode().SetActive(isOnSale);
    if (!isOnSale) {
        return;
    }
    ShowOffer(eProduct::PREMIUM_RIDE, /*isOwned=*/false);
    const List<Ref<ISpecialRideBonusUIModel>> bonuses =
        _questRelatedRotatingEventUIService->GetSpecialRideBonusUIModels(IPremiumGeneratorUIService::RideId, 0, 0);
    for (int index = 0; index < std::min(bonuses.Count(), _bonusLabels.Count()); ++index) {
        _bonusLabels[index]->SetText(bonuses[index]->BonusName());
    }
}

void PremiumRidePermanentUpgradeShopWidget::SubscribeToEventsInternal() {
    OwnableShopWidget::SubscribeToEventsInternal();
    Listen(_openMenuButton->onClick, {this, [this] { _uiSystem->ShowPremiumGeneratorMenu(_saleId); }});
}

void PremiumRidePermanentUpgradeShopWidget::Buy(const std::string& inAppId) {
    const auto closeShop = [this] { CloseOfferMenu(*_uiSystem, GetNode().GetComponentInParent<Menu>()); };
    _premiumGeneratorUIService->PurchasePremiumGenerator({this, closeShop});
}

} // namespace game
