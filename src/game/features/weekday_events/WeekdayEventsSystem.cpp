/*
 * Runs the weekday events against the server's clock. Initialize reads the schedules and builds
 * controllers from the current records; each Tick then advances the controllers, hands runs that
 * have just finished to the leftovers, and asks the server for new records when a schedule's
 * window is open without a run. The answer comes back to EndRefresh, which adds the controllers
 * still lacking. Saved data is matched to existing controllers, so Initialize has to come before
 * LoadPersistentData. Events and both Find methods show nothing while the system is unavailable,
 * but Tick carries on.
 */
#include "game/features/weekday_events/WeekdayEventsSystem.h"

#include "game/base/data/schedules/rules/ScheduleRule.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventLeftovers.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventScheduleStaticModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsAvailabilityService.h"
#include "game/features/weekday_events/WeekdayEventsFactory.h"
#include "game/features/weekday_events/WeekdayEventsRepository.h"
#include "game/features/weekday_events/WeekdayEventsTimeProvider.h"

namespace game {
namespace {

/// The pause after a refresh, in case it has failed or has not brought the missing event.
constexpr int RetrySeconds = 30;

} // namespace

DESCRIBE(WeekdayEventsSystem) {
    INJECT(_availabilityService, _repository, _factory, _timeProvider, _leftovers);
}

void WeekdayEventsSystem::Initialize() {
    _controllers.Clear();
    _schedules.Clear();
    for (const Ref<IWeekdayEventScheduleStaticModel>& schedule : _repository->GetScheduleStaticModels()) {
        _schedules.Set(schedule->Id(), schedule);
    }
    // Lets the first Tick check the schedules at once.
    _nextCheckTime = 0;
    AddMissingControllers();
}

void WeekdayEventsSystem::Tick(float deltaTime) {
    for (const Ref<WeekdayEventController>& controller : _controllers.Values()) {
        // Compared with the state after the tick, so that a run joins the leftovers once, in the
        // tick that finishes it, and not again in later ones.
        const bool wasFinished = controller->Model()->HasFinished();
        controller->Tick();
        if (!wasFinished && controller->Model()->HasFinished()) {
            _leftovers->Add(WeekdayEventLeftovers::Of(*controller));
        }
    }
    // Follows the loop, so a run that finished just now is already among the leftovers.
    _leftovers->Tick();
    RefreshIfDue();
}

void WeekdayEventsSystem::Dispose() {
    _controllers.Clear();
}

bool WeekdayEventsSystem::IsSystemAvailable() const {
    return _availabilityService->IsSystemAvailable();
}

List<Ref<IWeekdayEventController>> WeekdayEventsSystem::Events() const {
    List<Ref<IWeekdayEventController>> events;
    if (IsSystemAvailable()) {
        events.AddRange(_controllers.Values());
    }
    return events;
}

bool WeekdayEventsSystem::HasActiveEvent() const {
    return Events().Any([](const auto& event) { return event->IsActive(); });
}

Ref<IWeekdayEventController> WeekdayEventsSystem::Find(const std::string& eventId) const {
    return IsSystemAvailable() ? _controllers.GetOr(eventId) : nullptr;
}

List<Ref<IWeekdayEventController>>
WeekdayEventsSystem::Find(const std::function<bool(const IWeekdayEventController&)>& filter) const {
    return Events().Where([&](const auto& event) { return filter(*event); });
}

List<Ref<IWeekdayEventScheduleStaticModel>> WeekdayEventsSystem::ScheduleStaticModels() const {
    return _schedules.Values();
}

Ref<IWeekdayEventScheduleStaticModel>
WeekdayEventsSystem::GetWeekdayEventScheduleStaticModel(const std::string& scheduleId) const {
    return _schedules.GetOr(scheduleId);
}

Ref<IWeekdayEventStaticModel> WeekdayEventsSystem::GetWeekdayEventStaticModel(const std::string& eventId) const {
    return _repository->GetWeekdayEventStaticModel(eventId);
}

int WeekdayEventsSystem::GetScheduleStartTimestamp(const IWeekdayEventScheduleStaticModel& schedule) const {
    // The rule is worked out against the current time, so for a repeating schedule the result can
    // move on to another run. Ask again instead of keeping it.
    const ScheduleRule rule{schedule.Start(), schedule.StartTime(), schedule.Repeat(), schedule.CountdownHours(),
                            schedule.DurationHours()};
    try {
        return rule.StartOfPlay(_timeProvider->CurrentTime());
    } catch (const Error& error) {
        Debug::LogError(error.what());
        // With 0 as the start, a 24 hour schedule ends at 86400. LacksItsEvent is then false for
        // any later clock time, so a broken rule causes no refresh.
        return 0;
    }
}

int WeekdayEventsSystem::GetScheduleEndTimestamp(const IWeekdayEventScheduleStaticModel& schedule) const {
    return GetScheduleStartTimestamp(schedule) + schedule.DurationHours() * ScheduleRule::SecondsPerHour;
}

Ref<WeekdayEventsSystemPersistentModel> WeekdayEventsSystem::GeneratePersistentData() const {
    const auto record = New<WeekdayEventsSystemPersistentModel>();
    for (const auto& [id, controller] : _controllers) {
        record->events.Add(controller->GeneratePersistentData());
        // A run still going is saved as a leftover too, in case it ends before the data is loaded
        // again. Finished runs are not added here, because Tick has already passed them to the
        // leftovers.
        if (!controller->Model()->HasFinished()) {
            record->leftovers.Add(WeekdayEventLeftovers::Of(*controller));
        }
    }
    record->leftovers.AddRange(_leftovers->Unpaid());
    return record;
}

void WeekdayEventsSystem::LoadPersistentData(const Ref<WeekdayEventsSystemPersistentModel>& record) {
    // Done before the null check, so that loading nothing also drops the leftovers of the previous
    // state.
    _leftovers->Clear();
    if (!record) {
        return;
    }
    for (const Ref<WeekdayEventPersistentModel>& event : record->events) {
        // Saved events without a controller are dropped here; what they may still owe is carried
        // by the leftovers below.
        if (event && _controllers.Contains(event->id)) {
            _controllers.At(event->id)->LoadPersistentData(event);
        }
    }
    for (const Ref<WeekdayEventLeftover>& leftover : record->leftovers) {
        // Undoes the double entry made on saving. A leftover of a run started at 1000 is skipped
        // while that run is still going, and kept if the controller now holds the run started at
        // 605800, a week later.
        if (!IsRunning(*leftover)) {
            _leftovers->Add(leftover);
        }
    }
}

// The schedule id alone is not enough, as each repeat of a schedule shares it; the start time
// tells the runs apart.
bool WeekdayEventsSystem::IsRunning(const WeekdayEventLeftover& leftover) const {
    return _controllers.Values().Any([&](const Ref<WeekdayEventController>& event) {
        const IWeekdayEventDynamicModel& run = *event->Model()->DynamicModel();
        return !event->Model()->HasFinished() && run.ScheduleId() == leftover.scheduleId &&
               run.CreationTimeStamp() == leftover.startTime;
    });
}

void WeekdayEventsSystem::AddMissingControllers() {
    for (const Ref<IWeekdayEventModel>& model : _repository->GetCurrentEventsModels()) {
        const Ref<WeekdayEventController> known = _controllers.GetOr(model->Id());
        // A finished run that the server still lists has the same creation time and keeps its
        // controller, or it would start over. An unfinished one is never replaced, whatever the
        // server names.
        const bool isNew =
            !known || (known->Model()->HasFinished() && known->Model()->DynamicModel()->CreationTimeStamp() !=
                                                            model->DynamicModel()->CreationTimeStamp());
        if (isNew && model->StaticModel()) {
            _controllers.Set(model->Id(), _factory->Create(model));
        }
    }
}

void WeekdayEventsSystem::RefreshIfDue() {
    const int now = _timeProvider->CurrentTime();
    // While a request is under way no second one is sent, however long the answer takes.
    if (_isRefreshing || now < _nextCheckTime) {
        return;
    }
    // Limits the check to once a second, since Tick may come many times within one. At 100 the
    // next check is due at 101; if a refresh is sent and answered at 103, EndRefresh moves it to
    // 133.
    _nextCheckTime = now + 1;
    if (_schedules.Values().Any([this](const auto& schedule) { return LacksItsEvent(*schedule); })) {
        _isRefreshing = true;
        // Success and failure end the same way, so that a failed request also clears the flag and
        // is tried again.
        _repository->RefreshCurrentEventModels({this, &WeekdayEventsSystem::EndRefresh},
                                               {this, &WeekdayEventsSystem::EndRefresh});
    }
}

bool WeekdayEventsSystem::LacksItsEvent(const IWeekdayEventScheduleStaticModel& schedule) const {
    const auto runsIt = [&](const Ref<WeekdayEventController>& event) {
        return !event->Model()->HasFinished() && event->Model()->DynamicModel()->ScheduleId() == schedule.Id();
    };
    const int now = _timeProvider->CurrentTime();
    // The controllers are asked first, so the schedule's rule is worked out only when no run is
    // going. Both ends of the window count as inside it.
    return !_controllers.Values().Any(runsIt) && GetScheduleStartTimestamp(schedule) <= now &&
           now <= GetScheduleEndTimestamp(schedule);
}

void WeekdayEventsSystem::EndRefresh() {
    if (IsDestroyed()) {
        return;
    }
    // Must be cleared on every answer, or RefreshIfDue would never ask again.
    _isRefreshing = false;
    _nextCheckTime = _timeProvider->CurrentTime() + RetrySeconds;
    AddMissingControllers();
}

} // namespace game
