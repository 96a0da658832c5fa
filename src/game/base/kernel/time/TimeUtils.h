#pragma once

#include "game/Game.h"

/// Conversions between seconds and the larger units.
namespace game::TimeUtils {

inline constexpr int SECONDS_IN_MINUTE = 60;
inline constexpr int SECONDS_IN_HOUR = 3600;
inline constexpr int SECONDS_IN_DAY = 86400;

inline int MinutesToSeconds(int minutes) {
    return ToInt(static_cast<double>(minutes) * SECONDS_IN_MINUTE);
}
inline int HoursToSeconds(int hours) {
    return ToInt(static_cast<double>(hours) * SECONDS_IN_HOUR);
}
inline int DaysToSeconds(int days) {
    return ToInt(static_cast<double>(days) * SECONDS_IN_DAY);
}

inline float SecondsToMinutes(float seconds) {
    return seconds / SECONDS_IN_MINUTE;
}
inline float SecondsToHours(float seconds) {
    return seconds / SECONDS_IN_HOUR;
}
inline float SecondsToDays(float seconds) {
    return seconds / SECONDS_IN_DAY;
}

/// The number of a Unix time's day, and the time at which a numbered day begins.
inline int ConvertToDayTimestamp(int timestamp) {
    return timestamp / SECONDS_IN_DAY;
}
inline int ConvertDayToTimestamp(int day) {
    return DaysToSeconds(day);
}

} // namespace game::TimeUtils
