#pragma once

#include "backend/Commands.h"
#include "game/base/data/schedules/rules/ScheduleRule.h"

namespace backend {

/// Keeps one record for each schedule of weekday events: the occurrence that runs, or else the next.
struct WeekdayEvents {
    static constexpr const char* Records = "scheduledEvents";
    static constexpr const char* Schedules = "scheduledEventsSchedules";

    /// When the events of a row of `Schedules` run.
    static game::ScheduleRule RuleOf(const Json& schedule);

    /// Replaces the records that have ended, and closes those of one-shot schedules.
    static void Refresh(Request& request);

    /// If a pack of the store is an event's premium, adds it to the running events of its type that lack it. The call
    /// is refused when there is none.
    static void GrantPremium(Request& request, const std::string& packId);
};

} // namespace backend
