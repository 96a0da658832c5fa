#pragma once

#include "engine/core/calendar/TimeSpan.h"
#include "game/Game.h"

namespace game {

enum class TIME_UNIT { SECOND, MINUTE, HOUR, DAY, MAX_TIME_UNIT };
ENUM_NAMES(TIME_UNIT, SECOND, MINUTE, HOUR, DAY, MAX_TIME_UNIT);

/// A duration given as an integer, a real or a span; fractions of a second are floored.
struct WholeSeconds {
    template <class Number>
        requires std::is_arithmetic_v<Number>
    WholeSeconds(Number seconds) : count(FloorToInt(static_cast<double>(seconds))) {}
    WholeSeconds(TimeSpan span) : WholeSeconds(span.TotalSeconds()) {}

    int count;
};

/// Durations as the player reads them.
inline namespace TimeExtensionsUtil {

inline constexpr int AllTimeUnits = -1;

/// "1h 2m 5s". Units of which there are none are left out, and do not count towards `maxTimeUnits`.
std::string ToShortReadableTime(WholeSeconds seconds, int maxTimeUnits = AllTimeUnits,
                                TIME_UNIT lowestTimeUnit = TIME_UNIT::SECOND,
                                TIME_UNIT highestTimeUnit = TIME_UNIT::DAY);

/// A time left, in at most two units: "2h 5m".
std::string ToCountdown(WholeSeconds seconds);

/// "1 hour 2 minutes 5 seconds".
std::string ToLongReadableTime(WholeSeconds seconds, int maxTimeUnits = AllTimeUnits,
                               TIME_UNIT lowestTimeUnit = TIME_UNIT::SECOND,
                               TIME_UNIT highestTimeUnit = TIME_UNIT::DAY);

/// "2:05", "62:05".
std::string ToCronometer(WholeSeconds seconds, TIME_UNIT lowestTimeUnit = TIME_UNIT::SECOND,
                         TIME_UNIT highestTimeUnit = TIME_UNIT::MINUTE);

/// In seconds.
int GetTimeUnitDuration(TIME_UNIT unit);
std::string GetTimeUnitShortName(int timeLapsed, TIME_UNIT unit);

/// Begins with a blank, and is in the plural unless `timeLapsed` is 1.
std::string GetTimeUnitLongName(int timeLapsed, TIME_UNIT unit);

/// The whole span in one unit, and that unit's part of it as a clock shows it.
double GetTotalTimeLapsed(TimeSpan span, TIME_UNIT unit);
int GetTimeLapsed(TimeSpan span, TIME_UNIT unit);

} // namespace TimeExtensionsUtil
} // namespace game
