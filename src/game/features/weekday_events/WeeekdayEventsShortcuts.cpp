/*
 * Lets a developer drive the weekday events by hand: claim, add progress, buy the pass, refresh,
 * force runs and print schedule dates. The described fields are the input of the described
 * methods, so they are filled in before a method is run. Forced runs go to the server one at a
 * time, each sent from the success callback of the one before, and the game restarts after the
 * last.
 */
#include "game/features/weekday_events/WeeekdayEventsShortcuts.h"

#include "engine/core/calendar/DateTime.h"
#include "game/base/data/schedules/rules/ScheduleRule.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallFactory.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/minigames/MinigamesProgressParticlesUseCases.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/features/weekday_events/WeekdayEventScheduleGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsRepository.h"
#include "game/features/weekday_events/WeekdayEventsTimeProvider.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {
namespace {

// The form of the start depends on the repeat mode: a full date for a one-shot, a weekday's name
// for weekly, a day number for monthly and two numbers with a slash for yearly.
struct SampleSchedule {
    const char* id;
    const char* start;
    const char* repeat;
    int durationHours;
};

constexpr int SampleCountdownHours = 8;
// Two weekly, two monthly and two yearly rows give each repeating mode different starts to try
// against the same current time.
constexpr SampleSchedule SampleSchedules[] = {
    {"test1", "15-04-2025", WeekdayEventConstants::REPEAT_MODE_ONESHOT, 48},
    {"test2", "monday", WeekdayEventConstants::REPEAT_MODE_WEEKLY, 24},
    {"test2-b", "friday", WeekdayEventConstants::REPEAT_MODE_WEEKLY, 48},
    {"test3", "06", WeekdayEventConstants::REPEAT_MODE_MONTHLY, 48},
    {"test4", "12", WeekdayEventConstants::REPEAT_MODE_MONTHLY, 48},
    {"test5", "05/11", WeekdayEventConstants::REPEAT_MODE_YEARLY, 48},
    {"test6", "05/04", WeekdayEventConstants::REPEAT_MODE_YEARLY, 48},
};

} // namespace

// These names are the described fields of a queued run, so renaming a member changes what is
// filled in.
DESCRIBE(QueuedEventData) {
    FIELDS(ScheduleId, EventId, DelayToStartFromNow, CountDownDuration, EventDuration);
}

DESCRIBE(WeeekdayEventsShortcuts) {
    INJECT(_system, _repository, _timeProvider, _useCases, _particles, _purchaseAdapter, _staticModel, _callFactory,
           _restartManager);
    FIELDS(eventId, rewardId, progressToAdd, testEvent, queuedEvents);
    METHODS(ClaimReward, AddProgress, PurchasePremiumPass, ForceTestEvent, ForceQueuedEvents, RefreshWeekdayEvents,
            TestDates);
}

void WeeekdayEventsShortcuts::ClaimReward() {
    const Ref<IWeekdayEventController> event = _system->Find(eventId);
    // Checked here so that a refusal leaves a message, because the controller drops a claim it
    // cannot make without calling back.
    if (event && event->CanClaimReward(rewardId)) {
        _useCases->ClaimReward(eventId, rewardId);
    } else {
        Debug::LogError("#WEEKDAY EVENTS# Cannot claim reward " + rewardId);
    }
}

void WeeekdayEventsShortcuts::AddProgress() {
    if (const Ref<IWeekdayEventController> event = _system->Find(eventId)) {
        // Goes through the virtual method, so a minigame event with the doubling premium gains 10
        // for an entered 5, while the points data and the particles below carry the plain 5.
        event->AddProgress(progressToAdd, ManagerEventPointsData::Plain(progressToAdd));
        if (WeekdayEventMinigameUseCases::IsMinigameEvent(event.Get())) {
            _particles->AddProgress(progressToAdd, "default");
        }
    }
}

void WeeekdayEventsShortcuts::PurchasePremiumPass() {
    if (const Ref<IWeekdayEventController> event = _system->Find(eventId)) {
        const auto onError = [] { Debug::LogError("#WEEKDAY EVENTS# Error purchasing premium pass"); };
        const auto onBought = [] { Debug::Log("<color=green>#WEEKDAY EVENTS# Purchased premium pass</color>"); };
        // The error callback goes before the success callback; both have the same shape, so
        // swapping them would still compile.
        _purchaseAdapter->Purchase(event->Model()->StaticModel()->PremiumPassInApp(), {WeekdayEventsUseCases::Context},
                                   onError, onBought);
    }
}

// A queue of one, so the game restarts as soon as the server has accepted the run.
void WeeekdayEventsShortcuts::ForceTestEvent() {
    Force({testEvent}, _timeProvider->CurrentTime());
}

void WeeekdayEventsShortcuts::ForceQueuedEvents() {
    Force(queuedEvents, _timeProvider->CurrentTime());
}

// A success passes silently; only a failure is logged.
void WeeekdayEventsShortcuts::RefreshWeekdayEvents() {
    _repository->RefreshCurrentEventModels({}, [] { Debug::LogError("Event refresh failed!!"); });
}

// Works out and logs the start of play for each sample at the provider's current time. It sends
// nothing and changes no event.
void WeeekdayEventsShortcuts::TestDates() {
    for (const SampleSchedule& sample : SampleSchedules) {
        const ScheduleRule rule{sample.start, "10:00:00", sample.repeat, SampleCountdownHours, sample.durationHours};
        const DateTime start = DateTime::FromUnixSeconds(rule.StartOfPlay(_timeProvider->CurrentTime()));
        Debug::LogFormat("#WEEKDAY# Test {0} for repeat mode {1} start {2} -> start time {3} duration {4}", sample.id,
                         rule.repeat, rule.start, start.ToString(), rule.durationHours);
    }
}

// Handles the first run of the queue and passes the rest on. An empty queue at the outset does
// nothing, not even a restart.
void WeeekdayEventsShortcuts::Force(List<QueuedEventData> queue, int from) {
    if (queue.IsEmpty()) {
        return;
    }
    const QueuedEventData run = queue.TakeAt(0);
    // An unknown event ends the whole chain here: later runs are not sent and no restart follows,
    // though runs already accepted stay with the server.
    if (!_staticModel->weekdayEvents.Contains(run.EventId)) {
        Debug::LogError("Event doesn't exist");
        return;
    }
    // Delays count from the end of the previous run. From 1000, a delay of 60, a countdown of 100
    // and a duration of 3600 give a start of 1060, a countdown end of 1160 and an end of 4760,
    // from which the next run counts.
    const int start = from + run.DelayToStartFromNow;
    const int end = start + run.CountDownDuration + run.EventDuration;
    // Holds its own copy of the remaining queue, since the answer arrives after this method has
    // returned.
    const auto goOn = [this, queue, end] { queue.IsEmpty() ? _restartManager->Restart() : Force(queue, end); };
    const auto call = _callFactory->Create<CallForceTestWeekdayEvent>();
    call->SetEvent(run.ScheduleId, run.EventId);
    call->SetTimestamps(start, start + run.CountDownDuration, end);
    // On failure the chain stops without a restart.
    call->Call({this, goOn}, [] { Debug::LogError("Event forced failed!!"); });
}

} // namespace game
