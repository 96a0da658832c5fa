/*
 * Converts between dates and seconds counted from `startDate`, and finds the day a week began.
 */
#include "game/base/kernel/format/DateTimeExtensions.h"

namespace game {

inline namespace DateTimeExtensions {

int ToTimestamp(DateTime date) {
    return ToInt((date - startDate).TotalSeconds());
}

DateTime ToDateTime(int timestamp) {
    return startDate.AddSeconds(timestamp);
}

DateTime StartOfWeek(DateTime date, DayOfWeek firstDay) {
    constexpr int DaysInWeek = 7;
    // Adding 7 keeps the difference from going negative: a weekday numbered one below `firstDay`
    // gives -1 + 7 = 6 days back.
    const int daysIn = (static_cast<int>(date.DayOfWeek()) - static_cast<int>(firstDay) + DaysInWeek) % DaysInWeek;
    return date.AddDays(-daysIn).Date();
}

} // namespace DateTimeExtensions

} // namespace game
