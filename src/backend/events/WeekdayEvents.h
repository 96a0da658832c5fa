#pragma once

#include "backend/Commands.h"

namespace backend {

/// Keeps one record for each schedule of weekday events: the occurrence that runs, or else the next.
struct WeekdayEvents {
    static constexpr const char* Records = "scheduledEvents";

    /// Replaces the records that have ended, and closes those of one-shot schedules.
    static void Refresh(Request& request);

    /// Adds a premium to the running events of a type that lack it. The call is refused when there is none.
    static void AddPremium(Request& request, const std::string& eventType, const std::string& premium);
};

} // namespace backend
