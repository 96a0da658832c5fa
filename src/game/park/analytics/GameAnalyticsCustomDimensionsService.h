#pragma once

#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"

namespace game {

class MarketSystem;
class NoAdsSaleController;
class RotatingEventsService;

/// Reads the three dimensions off the park.
class GameAnalyticsCustomDimensionsService : public IGameAnalyticsCustomDimensionsService {
public:
    static constexpr const char* CUSTOM_DIMENSION_DEFAULT = "default";
    static constexpr const char* CUSTOM_DIMENSION_01_NO_ADS = "no_ads";
    static constexpr const char* CUSTOM_DIMENSION_02_EVOLUTION = "evolution_{0}_{1}";
    static constexpr const char* CUSTOM_DIMENSION_03_EVENT_PASS = "event_pass";

    static void Describe(Type<GameAnalyticsCustomDimensionsService>& type);

    void UpdateDimension01() override;
    void UpdateDimension02() override;
    void UpdateDimension03() override;

private:
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEvents;
};

} // namespace game
