#pragma once

#include "game/Game.h"

namespace game {

class GalvoraSeasonSaleEventListener;
class ISaleDependencyResolver;
class MarketGameStaticModel;
class MarketSystem;
class RotatingEventsService;
class SaleDynamicModel;
class ServerTimeController;

/// Says whether a sale of the server's may be shown to this player, here and now.
class ISaleAvailabilityService : public virtual Object {
public:
    virtual bool IsAvailable(const SaleDynamicModel& sale) const = 0;
};

/// Adds the park's conditions to a sale's dependencies. Most sales step back while a season's is open.
class SaleAvailabilityService : public ISaleAvailabilityService {
public:
    static void Describe(Type<SaleAvailabilityService>& type);

    bool IsAvailable(const SaleDynamicModel& sale) const override;

private:
    Inject<ISaleDependencyResolver> _dependencyResolver;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<ServerTimeController> _serverTime;
    Inject<GalvoraSeasonSaleEventListener> _seasonSales;
};

/// Whether each statistic has reached the value at its place in the other list, as far as both go.
bool AreGoalsMet(const MarketSystem& market, const List<std::string>& statistics, const List<double>& values,
                 double unknownStatistic = 0);

} // namespace game
