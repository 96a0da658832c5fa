#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

/// Dates and Unix timestamps. No time zone is considered.
inline namespace DateTimeExtensions {

inline constexpr DateTime startDate{};

int ToTimestamp(DateTime date);
DateTime ToDateTime(int timestamp);
inline DateTime ToDate(int timestamp) {
    return ToDateTime(timestamp);
}

/// The midnight that began the date's week.
DateTime StartOfWeek(DateTime date, DayOfWeek firstDay);

} // namespace DateTimeExtensions

namespace TestUtil {

inline int64_t UnixTimestampFromDateTime(DateTime date) {
    return date.ToUnixSeconds();
}

} // namespace TestUtil
} // namespace game
