/*
 * Draws the general manager's offer for the current island and hides the widget where the
 * controller has no product for it. Name and icon come from the island's row, and ownership from
 * the controller.
 */
#include "game/features/shop/ui/GeneralManagerShopWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

DESCRIBE(GeneralManagerShopWidget) {
    INJECT(_controller);
    FIELDS(_benefitLabel);
}

void GeneralManagerShopWidget::Refresh() {
    const bool isSold = _controller->GetInAppStaticModel() != nullptr;
    GetNode().SetActive(isSold);
    if (isSold) {
        ShowIslandOffer(Localization::Get(Island().manager_localization_key), Island().manager_icon,
                        eProduct::GENERAL_MANAGER, _controller->HasCurrentIslandGeneralManager());
        // The quest text needs both conditions: on an event island whose event is not a quest
        // event, the general bonus text shows.
        const bool isAtEvent = _marketSystem->IsCurrentIslandEventIsland() && _rotatingEventsService->IsQuestEvent();
        _benefitLabel->SetText(
            Localization::Get(isAtEvent ? "UI_DIRECTOR_BENEFIT_QUEST_EVENT" : "UI_GENERAL_MANAGER_SHOP_BONUS"));
    }
}

} // namespace game
