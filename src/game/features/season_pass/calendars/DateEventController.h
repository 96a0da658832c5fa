/*
 * Declares the controller that holds one yearly event's window and state. The calendar builds it
 * from a DateEventModel, ticks it, and moves its state to and from the save through the persistent
 * record. Other code reads the dates and the state, or subscribes to OnChangeState.
 */
#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/features/season_pass/calendars/EventState.h"

namespace game {

class DateEventPersistentModel;
class DateEventStaticModel;

/// This year's window of a yearly event, in UTC.
struct DateEventModel {
    /// A day that the month lacks becomes its last.
    DateEventModel(const DateEventStaticModel& event, int now);

    // Joins the event to its table row and to its saved record.
    std::string Id;
    DateTime StartDate;
    DateTime FinishDate;
    EventState State = EventState::NONE;
};

/// Starts and ends a yearly event.
class IDateEventController : public virtual Object {
public:
    virtual void Tick() = 0;
    /// There is one checker: the last. It is asked on every tick until it agrees.
    virtual void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) = 0;

    virtual bool IsActive() const = 0;
    virtual DateTime StartDate() const = 0;
    virtual DateTime FinishDate() const = 0;
    // Derived from the virtual dates, so an implementer supplies only StartDate and FinishDate.
    int StartDateTimestamp() const { return static_cast<int>(StartDate().ToUnixSeconds()); }
    int FinishDateTimestamp() const { return static_cast<int>(FinishDate().ToUnixSeconds()); }
    bool IsInActiveTime(int timestamp) const {
        return timestamp >= StartDateTimestamp() && timestamp <= FinishDateTimestamp();
    }

    virtual Ref<DateEventPersistentModel> GeneratePersitentData() const = 0;
    virtual void LoadPersistentData(const DateEventPersistentModel& record) = 0;

    // Loading a save sets the state without raising this, so a listener that needs the restored
    // state must ask for it after the load.
    Event<EventState> OnChangeState;
};

class DateEventController : public IDateEventController {
public:
    static void Describe(Type<DateEventController>& type);
    explicit DateEventController(DateEventModel model) : _model(std::move(model)) {}

    void Tick() override;
    void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) override {
        _eventConditionsChecker = checker;
    }

    bool IsActive() const override { return _model.State == EventState::ACTIVE; }
    DateTime StartDate() const override { return _model.StartDate; }
    DateTime FinishDate() const override { return _model.FinishDate; }

    Ref<DateEventPersistentModel> GeneratePersitentData() const override;
    void LoadPersistentData(const DateEventPersistentModel& record) override;

private:
    void TryStart();
    void ChangeState(EventState state);

    Inject<IEventsCalendarTimeProvider> _timeProvider;
    DateEventModel _model;
    // Held weakly, so whoever sets the checker must keep it alive. With none set, the window alone
    // decides when the event opens.
    Weak<IEventConditionsChecker> _eventConditionsChecker;
};

} // namespace game
