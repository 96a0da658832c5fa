#pragma once

#include "game/Game.h"

namespace game {

class IDateEventController;

/// One yearly event in the save.
class DateEventPersistentModel : public virtual Object {
public:
    static void Describe(Type<DateEventPersistentModel>& type);

    std::string id;
    std::string state = "NONE";
    int startActiveTimestamp = 0; ///< Not read back: the dates come from the table and the year.
};

class DateEventsCalendarPersistentModel : public virtual Object {
public:
    static void Describe(Type<DateEventsCalendarPersistentModel>& type);

    List<Ref<DateEventPersistentModel>> events;
};

/// The calendar of the events that come on the same date of every year. It knows the year in which the park was loaded.
class IDateEventsCalendarSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<IDateEventController> GetDateEventCalendar(const std::string& id) const = 0;

    virtual Ref<DateEventsCalendarPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<DateEventsCalendarPersistentModel>& record) = 0;
};

/// Binds the calendar of dated events.
struct DateEventsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
