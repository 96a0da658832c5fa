#pragma once

#include "game/features/season_pass/calendars/RepeatableEventController.h"

// What the calendar of repeating events needs of the game.

namespace game {

class IEventsCalendarRepository : public virtual Object {
public:
    virtual List<Ref<RepeatableEventStaticModel>> GetRepeatableEvents() const = 0;
    virtual Ref<RepeatableEventStaticModel> GetRepeatableEvent(const std::string& id) const = 0;
};

class IRepeatableEventModelFactory : public virtual Object {
public:
    virtual Ref<RepeatableEventModel> Create(const Ref<RepeatableEventStaticModel>& staticModel) = 0;
};

class IRepeatableEventControllerFactory : public virtual Object {
public:
    virtual Ref<RepeatableEventController> Create(const Ref<RepeatableEventModel>& model) = 0;
};

/// Lets a developer try events that the tables lack.
class EventsCalendarGameSettings : public virtual Object {
public:
    static void Describe(Type<EventsCalendarGameSettings>& type);

    bool mustUseMockRepeatableEvents = false;
    Array<Ref<RepeatableEventStaticModel>> mockRepeatableEvents;
};

/// Binds all these.
struct EventsCalendarGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
