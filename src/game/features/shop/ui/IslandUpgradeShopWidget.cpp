#include "game/features/shop/ui/IslandUpgradeShopWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(IslandUpgradeShopWidget) {
    INJECT(_uiSystem, _marketSystem, _inAppAdapter, _rewardsUIService, _rotatingEventsService);
    FIELDS(_nameLabel, _parkLabel, _mainIcon);
}

const IslandStaticModel& IslandUpgradeShopWidget::Island() const {
    return *_marketSystem->CurrentIslandModel()->staticModel;
}

void IslandUpgradeShopWidget::ShowIslandOffer(const std::string& name, const std::string& icon, eProduct product,
                                              bool isOwned) {
    _nameLabel->SetText(name);
    _parkLabel->SetText(ToUpper(Localization::Get("ISLAND_" + ToUpper(Island().id), "EVOLUTIONS")));
    _mainIcon->SetSprite(Sprite::FindOrReport(icon));
    ShowOffer(product, isOwned);
}

void IslandUpgradeShopWidget::Buy(const std::string& inAppId) {
    const auto onBought = [this, inAppId](const OfferTakingResult& result) { OnBought(inAppId, result); };
    _inAppAdapter->Purchase(inAppId, {Context()}, ShowPurchaseError(*_uiSystem->Popups, ShopErrorDelaySeconds),
                            {this, onBought});
}

void IslandUpgradeShopWidget::OnBought(const std::string& inAppId, const OfferTakingResult& result) {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        _rotatingEventsService->SetInAppPurchased(inAppId);
    }
    _premiumResearchSystem->RefreshAll();
    _marketSystem->RefreshMarketVisuals();
    Refresh();
    _rewardsUIService->ShowRewards(result.prizes);
}

} // namespace game
