/*
 * Defines the server calls for refreshing the weekday events, claiming their rewards and forcing a
 * test run. The constructors fix the endpoint and the session and reply handling; the setters add
 * the parameters, so they must run before the call is sent.
 */
#include "game/features/weekday_events/WeekdayEventCalls.h"

#include "engine/core/JsonMapper.h"

namespace game {

CallRefreshWeekdayEvents::CallRefreshWeekdayEvents()
    : CallBase("ScheduledEvents/Refresh", Session::WhenMade, FillsPlayerAndDynamicData) {}

CallClaimWeekdayEventReward::CallClaimWeekdayEventReward()
    : CallWithPrizes("ScheduledEvents/ClaimRewards", Session::WhenMade, FillsPlayerAndDynamicData) {}

void CallClaimWeekdayEventReward::SetRewards(const std::string& scheduleId, const List<std::string>& rewardIds) {
    AddParameter("schedule_id", scheduleId);
    // The ids travel as one JSON text, such as ["a","b"], in a single parameter.
    AddParameter("reward_ids", ToJson(rewardIds).ToString());
}

void CallClaimWeekdayEventReward::SetRun(int startTime) {
    AddParameter("start_timestamp", startTime);
}

CallForceTestWeekdayEvent::CallForceTestWeekdayEvent()
    : CallBase("ScheduledEvents/ForceTestEvent", Session::WhenMade, FillsPlayerAndDynamicData) {}

void CallForceTestWeekdayEvent::SetEvent(const std::string& scheduleId, const std::string& eventId) {
    AddParameter("schedule_id", scheduleId);
    AddParameter("event_id", eventId);
}

// All three are points in time and not durations, so the caller adds up the countdown and the
// length first.
void CallForceTestWeekdayEvent::SetTimestamps(int start, int countdownEnd, int end) {
    AddParameter("start_timestamp", start);
    AddParameter("countdown_end_timestamp", countdownEnd);
    AddParameter("end_timestamp", end);
}

} // namespace game
