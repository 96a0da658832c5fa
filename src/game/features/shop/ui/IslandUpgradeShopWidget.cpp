/*
 * Holds what offers tied to the current island have in common: the island lookup, the drawing of
 * name, park and icon, and the purchase. Derived widgets supply the context and the product.
 */
#include "game/features/shop/ui/IslandUpgradeShopWidget.h"

#include "engine/core/locale/Culture.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

DESCRIBE(IslandUpgradeShopWidget) {
    INJECT(_marketSystem, _purchaseService, _rotatingEventsService);
    FIELDS(_nameLabel, _parkLabel, _mainIcon);
}

const IslandStaticModel& IslandUpgradeShopWidget::Island() const {
    return *_marketSystem->CurrentIslandModel()->staticModel;
}

void IslandUpgradeShopWidget::ShowIslandOffer(const std::string& name, const std::string& icon, eProduct product,
                                              bool isOwned) {
    _nameLabel->SetText(name);
    // The id is raised to upper case to form the key, and the found text is raised again for
    // display: an id "abc" looks up ISLAND_ABC under EVOLUTIONS.
    _parkLabel->SetText(ToUpperInvariant(Localization::Get("ISLAND_" + ToUpper(Island().id), "EVOLUTIONS")));
    _mainIcon->SetSprite(Sprite::FindOrReport(icon));
    ShowOffer(product, isOwned);
}

void IslandUpgradeShopWidget::Buy(const std::string& inAppId) {
    // On an event island the purchase is first noted with the event, then the widget redraws.
    const auto onBought = [this, inAppId] {
        if (_marketSystem->IsCurrentIslandEventIsland()) {
            _rotatingEventsService->SetInAppPurchased(inAppId);
        }
        Refresh();
    };
    _purchaseService->Purchase(inAppId, Context(), {this, onBought});
}

} // namespace game
