/*
 * Joins the server's records of current runs with the static tables and wraps both in models.
 * Nothing is cached, so two calls give different objects for the same run, and runs have to be
 * compared by id and creation time, not by pointer. A refresh only asks the server; the models are
 * fetched again with GetCurrentEventsModels once the answer is in.
 */
#include "game/features/weekday_events/WeekdayEventsRepository.h"

#include "engine/render/models/Model.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "game/features/weekday_events/WeekdayEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventGameDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventRewardGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventScheduleGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventScheduleStaticModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventsRepository) {
    INJECT(_dynamicModel, _staticModel, _container, _callFactory);
}

List<Ref<IWeekdayEventModel>> WeekdayEventsRepository::GetCurrentEventsModels() const {
    List<Ref<IWeekdayEventModel>> models;
    // The records are keyed by schedule id, while the record's own id names the event, which is
    // what the static table is searched by.
    for (const auto& [scheduleId, record] : _dynamicModel->weekdayEvents) {
        const auto run = _container->Create<WeekdayEventDynamicModel>(scheduleId, *record);
        // The static model is null when the tables lack the event. The run is still listed, so
        // callers must check before using it, as AddMissingControllers does.
        models.Add(New<WeekdayEventModel>(run, GetWeekdayEventStaticModel(record->id)));
    }
    return models;
}

List<Ref<IWeekdayEventScheduleStaticModel>> WeekdayEventsRepository::GetScheduleStaticModels() const {
    // The ids come from the table itself, so each lookup finds its key.
    return _staticModel->weekdayEventsSchedules.Keys().Select(
        [this](const std::string& id) { return GetScheduleStaticModel(id); });
}

Ref<IWeekdayEventScheduleStaticModel>
WeekdayEventsRepository::GetScheduleStaticModel(const std::string& scheduleId) const {
    const auto record = _staticModel->weekdayEventsSchedules.GetOr(scheduleId);
    if (!record) {
        Debug::LogError("STATIC MODEL for " + scheduleId + " not found!");
        return nullptr;
    }
    return New<WeekdayEventScheduleStaticModel>(record);
}

Ref<IWeekdayEventStaticModel> WeekdayEventsRepository::GetWeekdayEventStaticModel(const std::string& eventId) const {
    const auto record = _staticModel->weekdayEvents.GetOr(eventId);
    if (!record) {
        Debug::LogError("#WEEKDAY EVENTS# Cannot find event with id " + eventId);
        return nullptr;
    }
    List<Ref<IWeekdayEventRewardStaticModel>> rewards;
    for (const std::string& id : record->rewards) {
        // An unknown reward is logged and skipped, and the event stays usable. Ids a, b, c with b
        // missing give the rewards a and c, so a position in this list need not match one in the
        // record.
        if (const auto reward = _staticModel->weekdayEventsRewards.GetOr(id)) {
            rewards.Add(New<WeekdayEventRewardStaticModel>(reward));
        } else {
            Debug::LogError("#WEEKDAY EVENTS# Cannot find reward with id " + id);
        }
    }
    return New<WeekdayEventStaticModel>(record, rewards);
}

void WeekdayEventsRepository::RefreshCurrentEventModels(const Action<>& onSuccess, const Action<>& onError) {
    // Returns before the answer is in. Code that needs the new records belongs in the success
    // action.
    _callFactory->Create<CallRefreshWeekdayEvents>()->Call(Unowned(onSuccess), Unowned(onError));
}

} // namespace game
