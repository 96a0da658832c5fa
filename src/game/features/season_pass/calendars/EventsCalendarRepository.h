#pragma once

#include "game/features/season_pass/calendars/RepeatableEventStaticModel.h"

namespace game {

class MarketGameStaticModel;

/// The repeating events. An unknown id is logged, and gives nothing.
class IEventsCalendarRepository : public virtual Object {
public:
    virtual List<Ref<RepeatableEventStaticModel>> GetRepeatableEvents() const = 0;
    virtual Ref<RepeatableEventStaticModel> GetRepeatableEvent(const std::string& id) const = 0;
};

/// Those of the tables.
class EventsCalendarRepository : public IEventsCalendarRepository {
public:
    static void Describe(Type<EventsCalendarRepository>& type);

    List<Ref<RepeatableEventStaticModel>> GetRepeatableEvents() const override;
    Ref<RepeatableEventStaticModel> GetRepeatableEvent(const std::string& id) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

/// Lets a developer try events that the tables lack.
class EventsCalendarGameSettings : public virtual Object {
public:
    static void Describe(Type<EventsCalendarGameSettings>& type);

    bool mustUseMockRepeatableEvents = false;
    Array<Ref<RepeatableEventStaticModel>> mockRepeatableEvents;
};

/// Those of the settings.
class MockEventsCalendarRepository : public IEventsCalendarRepository {
public:
    static void Describe(Type<MockEventsCalendarRepository>& type);

    List<Ref<RepeatableEventStaticModel>> GetRepeatableEvents() const override;
    Ref<RepeatableEventStaticModel> GetRepeatableEvent(const std::string& id) const override;

private:
    Inject<EventsCalendarGameSettings> _settings;
};

} // namespace game
