#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class IWeekdayEventModel;
class IWeekdayEventScheduleStaticModel;
class IWeekdayEventStaticModel;
class MarketGameDynamicModel;
class MarketGameStaticModel;

/// Makes the weekday events' models, anew for every question, from the tables and the server's records.
class IWeekdayEventsRepository : public virtual Object {
public:
    virtual List<Ref<IWeekdayEventModel>> GetCurrentEventsModels() const = 0;
    virtual List<Ref<IWeekdayEventScheduleStaticModel>> GetScheduleStaticModels() const = 0;

    // What the tables lack is logged, and gives nothing.
    virtual Ref<IWeekdayEventScheduleStaticModel> GetScheduleStaticModel(const std::string& scheduleId) const = 0;
    virtual Ref<IWeekdayEventStaticModel> GetWeekdayEventStaticModel(const std::string& eventId) const = 0;

    /// Asks the server for the current records.
    virtual void RefreshCurrentEventModels(const Action<>& onSuccess, const Action<>& onError = {}) = 0;
};

class WeekdayEventsRepository : public IWeekdayEventsRepository {
public:
    static void Describe(Type<WeekdayEventsRepository>& type);

    List<Ref<IWeekdayEventModel>> GetCurrentEventsModels() const override;
    List<Ref<IWeekdayEventScheduleStaticModel>> GetScheduleStaticModels() const override;

    Ref<IWeekdayEventScheduleStaticModel> GetScheduleStaticModel(const std::string& scheduleId) const override;
    Ref<IWeekdayEventStaticModel> GetWeekdayEventStaticModel(const std::string& eventId) const override;

    void RefreshCurrentEventModels(const Action<>& onSuccess, const Action<>& onError = {}) override;

private:
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<Container> _container;
    Inject<CallFactory> _callFactory;
};

} // namespace game
