/*
 * Turns a purchase with gems into one design event that carries the price as text and a list of
 * "SpendHC", the shop's context, the item and the island context.
 */
#include "game/features/shop/ui/ShopAnalytics.h"

#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(ShopAnalytics, ShopAnalytics);

DESCRIBE(ShopAnalytics) {
    INJECT(_analyticsProvider, _marketAnalytics);
}

void ShopAnalytics::SendGemsSpent(int price, const std::string& itemId) {
    _analyticsProvider->SendEvent(
        DesignEvent(std::to_string(price), {}, {"SpendHC", CONTEXT, itemId, _marketAnalytics->GetIslandContext()}));
}

} // namespace game
