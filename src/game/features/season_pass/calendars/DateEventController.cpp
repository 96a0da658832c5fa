/*
 * Turns a yearly date from the table into one year's start and finish, and moves an event between
 * INACTIVE and ACTIVE as the clock passes them. Tick compares the time with the window, start
 * included and finish excluded, and leaves the opening to TryStart, which may wait for a checker's
 * consent.
 */
#include "game/features/season_pass/calendars/DateEventController.h"

#include "game/features/season_pass/calendars/DateEventStaticModel.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"

namespace game {

DESCRIBE(DateEventController) {
    INJECT(_timeProvider);
}

DateEventModel::DateEventModel(const DateEventStaticModel& event, int now) : Id(event.id) {
    constexpr int December = 12;
    const int year = DateTime::FromUnixSeconds(now).Year();
    // The month is clamped first because DaysInMonth needs a real one. Month 2, day 30, hour 10 in
    // 2023 gives February 28 at 10:00, and a duration of 7200 ends it at 12:00.
    const int month = std::clamp(event.begin_month, 1, December);
    const int day = std::clamp(event.begin_day, 1, DateTime::DaysInMonth(year, month));
    StartDate = DateTime(year, month, day).AddHours(event.begin_hour);
    FinishDate = StartDate.AddSeconds(event.duration);
}

void DateEventController::Tick() {
    const int now = _timeProvider->GetCurrentTimeStamp();
    const bool hasBegun = now >= StartDateTimestamp();
    const bool isInWindow = hasBegun && now < FinishDateTimestamp();
    switch (_model.State) {
    case EventState::NONE:
        // The first tick only leaves NONE, so a new event opens on its second at the earliest.
        _model.State = EventState::INACTIVE;
        break;
    case EventState::INACTIVE:
        if (isInWindow) {
            TryStart();
        } else if (hasBegun) {
            ChangeState(EventState::INACTIVE);
        }
        break;
    case EventState::ACTIVE:
        if (!isInWindow) {
            ChangeState(EventState::INACTIVE);
        }
        break;
    case EventState::PREVIEW:
        break;
    }
}

Ref<DateEventPersistentModel> DateEventController::GeneratePersitentData() const {
    const Ref<DateEventPersistentModel> record = New<DateEventPersistentModel>();
    record->id = _model.Id;
    record->state = EnumName(_model.State);
    record->startActiveTimestamp = StartDateTimestamp();
    return record;
}

void DateEventController::LoadPersistentData(const DateEventPersistentModel& record) {
    // An unknown name becomes NONE, which the next tick turns into INACTIVE. A saved ACTIVE whose
    // window has passed is closed by the next tick.
    _model.State = ParseEnum<EventState>(record.state).value_or(EventState::NONE);
}

void DateEventController::TryStart() {
    if (!_eventConditionsChecker) {
        ChangeState(EventState::ACTIVE);
        return;
    }
    // Refusal needs no action: the state is still INACTIVE, and that makes the next tick in the
    // window ask again.
    _eventConditionsChecker->CheckEventStartActiveConditions({this, [this](int) { ChangeState(EventState::ACTIVE); }},
                                                             {}, StartDateTimestamp());
}

void DateEventController::ChangeState(EventState state) {
    // Set before the listeners run, so one that calls IsActive sees the new state.
    _model.State = state;
    OnChangeState.Invoke(state);
}

} // namespace game
