#pragma once

#include "game/features/weekday_events/WeekdayEventController.h"

namespace game {

class IWeekdayEventScheduleStaticModel;
class IWeekdayEventStaticModel;
class WeekdayEventLeftover;

/// What the save keeps of the weekday events.
class WeekdayEventsSystemPersistentModel : public virtual Object {
public:
    static void Describe(Type<WeekdayEventsSystemPersistentModel>& type);

    List<Ref<WeekdayEventPersistentModel>> events;
    List<Ref<WeekdayEventLeftover>> leftovers; ///< Also of the runs that have not ended yet.
};

/// The events that run on certain days of the week. They run and are saved also before the player can see them.
class IWeekdayEventsSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    /// While it is not, there are no events to be found.
    virtual bool IsSystemAvailable() const = 0;
    virtual List<Ref<IWeekdayEventController>> Events() const = 0;
    virtual bool HasActiveEvent() const = 0;
    virtual Ref<IWeekdayEventController> Find(const std::string& eventId) const = 0;
    virtual List<Ref<IWeekdayEventController>>
    Find(const std::function<bool(const IWeekdayEventController&)>& filter) const = 0;

    virtual List<Ref<IWeekdayEventScheduleStaticModel>> ScheduleStaticModels() const = 0;
    virtual Ref<IWeekdayEventScheduleStaticModel>
    GetWeekdayEventScheduleStaticModel(const std::string& scheduleId) const = 0;
    virtual Ref<IWeekdayEventStaticModel> GetWeekdayEventStaticModel(const std::string& eventId) const = 0;
    /// The start of play of the run that is under way, or else of the next; 0 for a schedule that cannot be read.
    virtual int GetScheduleStartTimestamp(const IWeekdayEventScheduleStaticModel& schedule) const = 0;
    virtual int GetScheduleEndTimestamp(const IWeekdayEventScheduleStaticModel& schedule) const = 0;

    virtual Ref<WeekdayEventsSystemPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<WeekdayEventsSystemPersistentModel>& record) = 0;
};

/// Binds the weekday events.
struct WeekdayEventsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
