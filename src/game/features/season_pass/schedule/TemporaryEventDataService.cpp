/*
 * Turns an event's id and type into one ITemporaryEventData, so that callers read its activity and
 * times in the same way whichever calendar holds it. The service picks the source by type, asks
 * the matching calendar for the event and wraps it in an adapter that forwards the calls; the
 * local type gets the shared rotation itself. An unknown type or id is logged and answered with an
 * inert object, so these paths give the caller an object and not an empty reference.
 * InstallBindings ties the interface to the service and binds the rotation that the service
 * injects.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/season_pass/calendars/DateEventController.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/RepeatableEventController.h"
#include "game/features/season_pass/schedule/SeasonPassLocalTemporaryEventDataSystem.h"

namespace game {

namespace {

// Keeps the controller and no copy of its times, so an answer reflects the controller's model at
// the moment of the call.
class TemporaryRepeteableEventData : public ITemporaryEventData {
public:
    explicit TemporaryRepeteableEventData(const Ref<IRepeatableEventController>& event) : _event(event) {}

    bool IsActive() const override { return _event->IsActive(); }
    int StartActiveTimestamp() const override { return _event->Model()->StartActiveTimestamp; }
    int ShouldEndActiveTimestamp() const override { return _event->Model()->ShouldEndActiveTimestamp(); }
    bool IsInActiveTime(int timestamp) const override { return _event->Model()->IsInActiveTime(timestamp); }
    // Adds a listener to those that the event already has, although the name speaks of setting
    // one.
    void SetOnChangeState(const Action<EventState>& onChangeState) override {
        _event->onChangeState.Add(onChangeState);
    }
    void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) override {
        _event->SetEventConditionsChecker(checker);
    }

private:
    Ref<IRepeatableEventController> _event;
};

// Does the same for a date event, whose controller gives the times itself and not through a model.
class TemporaryDateEventData : public ITemporaryEventData {
public:
    explicit TemporaryDateEventData(const Ref<IDateEventController>& event) : _event(event) {}

    bool IsActive() const override { return _event->IsActive(); }
    int StartActiveTimestamp() const override { return _event->StartDateTimestamp(); }
    int ShouldEndActiveTimestamp() const override { return _event->FinishDateTimestamp(); }
    bool IsInActiveTime(int timestamp) const override { return _event->IsInActiveTime(timestamp); }
    void SetOnChangeState(const Action<EventState>& onChangeState) override {
        _event->OnChangeState.Add(onChangeState);
    }
    void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) override {
        _event->SetEventConditionsChecker(checker);
    }

private:
    Ref<IDateEventController> _event;
};

// Stands in for an event that was not found. Its span is empty: it starts at the greatest int and
// ends at -1, so a timestamp such as 1000 lies neither after the start nor before the end.
// Callbacks and checkers are dropped.
class NotFoundTemporaryEventData : public ITemporaryEventData {
public:
    bool IsActive() const override { return false; }
    int StartActiveTimestamp() const override { return std::numeric_limits<int>::max(); }
    int ShouldEndActiveTimestamp() const override { return -1; }
    bool IsInActiveTime(int timestamp) const override { return false; }
    void SetOnChangeState(const Action<EventState>& onChangeState) override {}
    void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) override {}
};

class TemporaryEventDataService : public ITemporaryEventDataService {
public:
    static void Describe(Type<TemporaryEventDataService>& type) {
        INJECT(_eventsCalendar, _dateEventsCalendar, _localRotation);
    }

    Ref<ITemporaryEventData> GetTemporaryEventData(const std::string& eventId, const std::string& type) override {
        // The event id plays no part here: requests for the local type share one rotation and its
        // state.
        if (type == LOCAL_TYPE) {
            return Ref<SeasonPassLocalTemporaryEventDataSystem>(*_localRotation);
        }
        if (type == REPETEABLE_TYPE) {
            // The adapters use their controller without a test, so an empty result has to be
            // caught here, before one is built.
            if (const Ref<IRepeatableEventController> event = _eventsCalendar->GetRepeatablevent(eventId)) {
                return New<TemporaryRepeteableEventData>(event);
            }
            return NotFound("Wrong repeteable event ID " + eventId);
        }
        if (type == DATE_TYPE) {
            if (const Ref<IDateEventController> event = _dateEventsCalendar->GetDateEventCalendar(eventId)) {
                return New<TemporaryDateEventData>(event);
            }
            return NotFound("Wrong date event ID " + eventId);
        }
        return NotFound("Wrong repeteable type, " + type + " not exist");
    }

private:
    static Ref<ITemporaryEventData> NotFound(const std::string& why) {
        Debug::LogError(why);
        return New<NotFoundTemporaryEventData>();
    }

    Inject<IEventsCalendarSystem> _eventsCalendar;
    Inject<IDateEventsCalendarSystem> _dateEventsCalendar;
    Inject<SeasonPassLocalTemporaryEventDataSystem> _localRotation;
};

} // namespace

REGISTER(TemporaryEventDataService);

void ITemporaryEventDataService::InstallBindings(Container& container) {
    container.Bind<ITemporaryEventDataService>().To<TemporaryEventDataService>();
    // Bound under its own class because the service injects it by that class and not through
    // ITemporaryEventData.
    container.Bind<SeasonPassLocalTemporaryEventDataSystem>();
}

} // namespace game
