#pragma once

#include "game/Game.h"

namespace game {

class IGameDynamicModel;
class MarketSystem;

/// Knows whether the player has come far enough for the arcade.
class IWeekdayEventsAvailabilityService : public virtual Object {
public:
    virtual bool IsSystemAvailable() const = 0;
};

class WeekdayEventsAvailabilityService : public IWeekdayEventsAvailabilityService {
public:
    static void Describe(Type<WeekdayEventsAvailabilityService>& type);

    bool IsSystemAvailable() const override;

private:
    static constexpr int DefaultEvolution = 2;

    Inject<MarketSystem> _marketSystem;
    Inject<IGameDynamicModel> _dynamicModel;
};

} // namespace game
