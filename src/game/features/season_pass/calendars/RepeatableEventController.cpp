/*
 * Each Tick compares the model's timestamps with the current time and moves the event between
 * inactive, preview and active, at most one step per call. A change is written to the model first,
 * then reported to the listener, and then to the subscribers of onChangeState. Activation may
 * depend on a checker's answer, and until that comes Tick does nothing.
 */
#include "game/features/season_pass/calendars/RepeatableEventController.h"

namespace game {

DESCRIBE(RepeatableEventController) {
    INJECT(_timeProvider, _eventsCalendarEventsListener);
}

void RepeatableEventController::Tick() {
    if (_isWaitingResponse) {
        return;
    }
    const int now = _timeProvider->GetCurrentTimeStamp();
    const EventState state = _model->State;
    if (state == EventState::NONE) {
        _model->SetInactive(now);
        // The first schedule is reported to the listener alone; onChangeState isn't raised for it.
        _eventsCalendarEventsListener->OnInactiveStarted(*this);
    } else if (state == EventState::ACTIVE) {
        if (!_model->IsInActiveTime(now)) {
            EndActivation(now);
        }
    } else if (_model->IsInPreviewTime(now)) {
        if (state == EventState::INACTIVE) {
            StartPreview();
        }
    } else if (_model->IsInActiveTime(now)) {
        TryStartActiveEvent();
    } else if (state == EventState::PREVIEW || _model->HasPassedLastActiveEvent(now)) {
        // An activation missed while inactive is closed at its planned end, so each Tick catches
        // up one interval. With a start at 1000, an interval of 100 and a duration of 20, a Tick
        // at 1350 moves the start to 1100.
        EndActivation(_model->ShouldEndActiveTimestamp());
    }
}

void RepeatableEventController::StartPreview() {
    _model->State = EventState::PREVIEW;
    _eventsCalendarEventsListener->OnPreviewStarted(*this);
    onChangeState.Invoke(EventState::PREVIEW);
}

void RepeatableEventController::TryStartActiveEvent() {
    if (!_eventConditionsChecker) {
        StartActiveEvent();
        return;
    }
    // Set before the call, so that an answer given at once can clear it again. A refusal clears it
    // too, and a later Tick asks anew.
    _isWaitingResponse = true;
    _eventConditionsChecker->CheckEventStartActiveConditions({this, [this](int) { StartActiveEvent(); }},
                                                             {this, [this] { _isWaitingResponse = false; }},
                                                             _model->StartActiveTimestamp);
}

void RepeatableEventController::StartActiveEvent() {
    _isWaitingResponse = false;
    _model->State = EventState::ACTIVE;
    _eventsCalendarEventsListener->OnActiveStarted(*this);
    onChangeState.Invoke(EventState::ACTIVE);
}

void RepeatableEventController::EndActivation(int endTimestamp) {
    _model->State = EventState::INACTIVE;
    _model->EndedLastActiveTimestamp = endTimestamp;
    _model->SetNextEventTimestamps(endTimestamp);
    _eventsCalendarEventsListener->OnInactiveStarted(*this);
    onChangeState.Invoke(EventState::INACTIVE);
}

DESCRIBE(RepeatableEventControllerFactory) {
    INJECT(_container);
}

Ref<RepeatableEventController> RepeatableEventControllerFactory::Create(const Ref<RepeatableEventModel>& model) {
    return _container->Create<RepeatableEventController>(model);
}

} // namespace game
