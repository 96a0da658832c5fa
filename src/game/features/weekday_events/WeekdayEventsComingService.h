#pragma once

#include "game/Game.h"

namespace game {

class IWeekdayEventScheduleStaticModel;
class IWeekdayEventStaticModel;
class IWeekdayEventsSystem;
class ServerTimeController;

/// Looks ahead in the schedules.
class IWeekdayEventsComingService : public virtual Object {
public:
    /// The one that starts soonest in the future, if any does. Until then it is the answer for every type.
    virtual Ref<IWeekdayEventScheduleStaticModel> GetNextWeekdayEventSchedule(const std::string& eventType) = 0;
    virtual int GetTimeLeftNextWeekdayEvent(const std::string& eventType) = 0;
    /// Empty when no minigame is coming.
    virtual std::string GetNextMinigameId() = 0;
    virtual List<Ref<IWeekdayEventScheduleStaticModel>> GetSchedulesByType(const std::string& eventType) const = 0;

    // -1 for an unknown schedule.
    virtual int GetEndTimestamp(const std::string& scheduleId) const = 0;
    virtual int GetStartTimestamp(const std::string& scheduleId) const = 0;
};

class WeekdayEventsComingService : public IWeekdayEventsComingService {
public:
    static void Describe(Type<WeekdayEventsComingService>& type);

    Ref<IWeekdayEventScheduleStaticModel> GetNextWeekdayEventSchedule(const std::string& eventType) override;
    int GetTimeLeftNextWeekdayEvent(const std::string& eventType) override;
    std::string GetNextMinigameId() override;
    List<Ref<IWeekdayEventScheduleStaticModel>> GetSchedulesByType(const std::string& eventType) const override;

    int GetEndTimestamp(const std::string& scheduleId) const override;
    int GetStartTimestamp(const std::string& scheduleId) const override;

private:
    Ref<IWeekdayEventStaticModel> FirstEventOf(const IWeekdayEventScheduleStaticModel& schedule) const;

    Inject<ServerTimeController> _serverTime;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Ref<IWeekdayEventScheduleStaticModel> _nextSchedule;
};

} // namespace game
