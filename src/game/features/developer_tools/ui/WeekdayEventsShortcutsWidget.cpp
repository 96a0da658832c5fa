/*
 * Turns the tester's choice of schedule, event and three durations into a call that forces a
 * weekday event on the server. The schedule decides what the events dropdown offers, and both
 * choices are checked again when the button is pressed. The durations are chained into three
 * timestamps, each counted from the one before. The game restarts only once the call has
 * succeeded.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallFactory.h"
#include "game/features/developer_tools/ui/ShortcutControls.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "game/features/weekday_events/WeekdayEventScheduleGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsTimeProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// Has the server run a weekday event at the tester's times, and restarts the game into it.
class WeekdayEventsShortcutsWidget : public BaseWidget {
public:
    static void Describe(Type<WeekdayEventsShortcutsWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void SetEventsDropdownValues();
    void OnForceWeekdayEventButtonClicked();

    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IWeekdayEventsTimeProvider> _timeProvider;
    Inject<CallFactory> _callFactory;
    Inject<RestartManager> _restartManager;

    Ref<Dropdown> _schedulesDropdown;
    Ref<Dropdown> _eventsDropdown;
    Ref<GalvoraButton> _forceWeekdayEvent;

    // In seconds.
    Ref<InputField> _delayToStartFromNow;
    // Counted from the start, which is itself the current time plus the delay.
    Ref<InputField> _countDownDuration;
    // Counted from the end of the countdown, not from the start.
    Ref<InputField> _eventDuration;
};

namespace {

/// A timestamp stops at its largest value, however much the tester types.
int Later(int timestamp, const InputField& seconds) {
    // The sum is made in double because an int could overflow: 2147483000 + 1000 is 2147484000,
    // above the int limit of 2147483647, yet a double holds it exactly until ToInt brings it back
    // into range. A field that holds no whole number adds 0.
    return ToInt(static_cast<double>(timestamp) + IntegerOf(seconds));
}

} // namespace

DESCRIBE(WeekdayEventsShortcutsWidget) {
    INJECT(_gameStaticModel, _timeProvider, _callFactory, _restartManager);
    FIELDS(_schedulesDropdown, _eventsDropdown, _delayToStartFromNow, _countDownDuration, _eventDuration);
    PARTS(_forceWeekdayEvent);
}

void WeekdayEventsShortcutsWidget::InitializeInternal() {
    Refill(*_schedulesDropdown, _gameStaticModel->weekdayEventsSchedules.Keys());
    // The events depend on the schedule that Refill has just selected, so they are filled second.
    SetEventsDropdownValues();
}

void WeekdayEventsShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_schedulesDropdown->onValueChanged, {this, &WeekdayEventsShortcutsWidget::SetEventsDropdownValues});
    Listen(_forceWeekdayEvent->onClick, {this, &WeekdayEventsShortcutsWidget::OnForceWeekdayEventButtonClicked});
}

void WeekdayEventsShortcutsWidget::SetEventsDropdownValues() {
    // With no schedule selected, the events dropdown keeps what it had.
    if (const std::optional<std::string> scheduleId = SelectedText(*_schedulesDropdown)) {
        const auto schedule = _gameStaticModel->weekdayEventsSchedules.GetOr(*scheduleId);
        // A schedule missing from the table gives an empty list, so no events of the previous
        // schedule stay on offer.
        Refill(*_eventsDropdown, schedule ? schedule->events : Array<std::string>());
    }
}

void WeekdayEventsShortcutsWidget::OnForceWeekdayEventButtonClicked() {
    const std::optional<std::string> scheduleId = SelectedText(*_schedulesDropdown);
    const std::optional<std::string> eventId = SelectedText(*_eventsDropdown);
    // A schedule can list an event that has no entry in weekdayEvents, so a selected name is not
    // enough. Returning here keeps such a pair from reaching the server and leaves the game
    // running.
    if (!scheduleId || !eventId || !_gameStaticModel->weekdayEvents.Contains(*eventId)) {
        Debug::LogError("Event dont exist");
        return;
    }
    // With the time at 1000 and 60, 300 and 600 typed, the event starts at 1060, its countdown
    // ends at 1360 and the event ends at 1960.
    const int start = Later(_timeProvider->CurrentTime(), *_delayToStartFromNow);
    const int countdownEnd = Later(start, *_countDownDuration);

    const Ref<CallForceTestWeekdayEvent> call = _callFactory->Create<CallForceTestWeekdayEvent>();
    call->SetEvent(*scheduleId, *eventId);
    call->SetTimestamps(start, countdownEnd, Later(countdownEnd, *_eventDuration));
    // A failed call is only logged, and the current session goes on.
    call->Call({this, [this] { _restartManager->Restart(); }}, [] { Debug::LogError("Event forced failed!!"); });
}

} // namespace game
