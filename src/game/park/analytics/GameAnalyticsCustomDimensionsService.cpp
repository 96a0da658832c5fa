#include "game/park/analytics/GameAnalyticsCustomDimensionsService.h"

#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/market/MarketSystem.h"
#include "platform/kits/EventAnalyticsKit.h"

namespace game {

using platform::EventAnalyticsKit;

DESCRIBE(GameAnalyticsCustomDimensionsService) {
    INJECT(_noAdsSale, _marketSystem, _rotatingEvents);
}

void GameAnalyticsCustomDimensionsService::UpdateDimension01() {
    EventAnalyticsKit::SetCustomDimension(1, _noAdsSale->SkipAds() ? CUSTOM_DIMENSION_01_NO_ADS
                                                                   : CUSTOM_DIMENSION_DEFAULT);
}

void GameAnalyticsCustomDimensionsService::UpdateDimension02() {
    const std::string islandId = _marketSystem->GetLastNonEventIslandUnlockedId();
    const int evolution = _marketSystem->GetIslandModel(islandId)->evolution;
    EventAnalyticsKit::SetCustomDimension(2, fmt::format(CUSTOM_DIMENSION_02_EVOLUTION, islandId, evolution));
}

void GameAnalyticsCustomDimensionsService::UpdateDimension03() {
    const bool hasPass = _rotatingEvents->hasEvent() && _rotatingEvents->isEventActive() &&
                         _rotatingEvents->eventController()->HasPremiumPass();
    EventAnalyticsKit::SetCustomDimension(3, hasPass ? CUSTOM_DIMENSION_03_EVENT_PASS : CUSTOM_DIMENSION_DEFAULT);
}

} // namespace game
