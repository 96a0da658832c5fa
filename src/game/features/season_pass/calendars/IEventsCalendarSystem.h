#pragma once

#include "game/Game.h"

namespace game {

class IRepeatableEventController;

/// One repeating event in the save.
class RepeatableEventPersistentModel : public virtual Object {
public:
    static void Describe(Type<RepeatableEventPersistentModel>& type);

    std::string id;
    std::string state = "NONE";
    int startPreviewTimestamp = 0;
    int startActiveTimestamp = 0;
    int endedLastActiveTimestamp = 0;
    int cachedFirstActivationTimestamp = 0;
};

class EventsCalendarPersistentModel : public virtual Object {
public:
    static void Describe(Type<EventsCalendarPersistentModel>& type);

    List<Ref<RepeatableEventPersistentModel>> events;
};

/// The calendar of the events that come round at a fixed interval.
class IEventsCalendarSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<IRepeatableEventController> GetRepeatablevent(const std::string& id) const = 0;

    virtual Ref<EventsCalendarPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<EventsCalendarPersistentModel>& record) = 0;
};

/// Binds the calendar of repeating events.
struct EventsCalendarModuleInstaller {
    static void InstallBindings(Container& container);
};

/// Binds what the calendars need of the park: its tables, its clock and its save.
struct EventsCalendarGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
