/*
 * Turns a count of seconds into words or clock digits, and reads single units out of a span. The
 * text functions first split the count into one amount per unit, from the highest unit down, then
 * join the amounts with localized unit names or with colons. The numeric values of the unit enum
 * serve as indexes into the duration table and the list of clock parts, so all three must keep the
 * same order.
 */
#include "game/base/kernel/format/TimeExtensionsUtil.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/time/TimeUtils.h"

namespace game {

namespace {

// Indexed by `TIME_UNIT` from SECOND to DAY. MAX_TIME_UNIT has no entry.
const List<int> TimeUnitDurations{1, TimeUtils::SECONDS_IN_MINUTE, TimeUtils::SECONDS_IN_HOUR,
                                  TimeUtils::SECONDS_IN_DAY};

/// So many of one unit.
struct TimePart {
    int amount;
    TIME_UNIT unit;
};

/// From the highest unit down. The highest takes all that is above it.
List<TimePart> SplitTime(int seconds, TIME_UNIT lowest, TIME_UNIT highest) {
    List<TimePart> parts;
    // With 3725 seconds from HOUR to SECOND, 3725 / 3600 gives 1 and leaves 125, then 125 / 60
    // gives 2 and leaves 5. What remains below the lowest unit is dropped.
    for (int index = static_cast<int>(highest); index >= static_cast<int>(lowest); --index) {
        parts.Add({seconds / TimeUnitDurations[index], static_cast<TIME_UNIT>(index)});
        seconds %= TimeUnitDurations[index];
    }
    return parts;
}

std::string ToReadableTime(const List<TimePart>& parts, int maxTimeUnits, std::string (*unitName)(int, TIME_UNIT)) {
    List<std::string> words;
    for (const auto& [amount, unit] : parts) {
        // Skips empty units, except the last one when nothing has been written yet, so 0 seconds
        // still yields a "0" with its unit and not an empty text.
        if (amount <= 0 && !(words.IsEmpty() && unit == parts.Last().unit)) {
            continue;
        }
        words.Add(std::to_string(amount) + unitName(amount, unit));
        // Tested after a word is added, so a limit of 0 still gives one unit. A negative limit
        // gives them all.
        if (maxTimeUnits >= 0 && words.Count() >= maxTimeUnits) {
            break;
        }
    }
    return Join(words, " ");
}

// Supplies the 0 that both lapsed functions return for a unit without a duration.
int ReportUnknownUnit(TIME_UNIT unit) {
    Debug::Assert("GetTimeLapsed in TimeSpanExtensions is not implemented for the time unit " + EnumName(unit));
    return 0;
}

} // namespace

inline namespace TimeExtensionsUtil {

std::string ToShortReadableTime(WholeSeconds seconds, int maxTimeUnits, TIME_UNIT lowestTimeUnit,
                                TIME_UNIT highestTimeUnit) {
    return ToReadableTime(SplitTime(seconds.count, lowestTimeUnit, highestTimeUnit), maxTimeUnits,
                          GetTimeUnitShortName);
}

std::string ToCountdown(WholeSeconds seconds) {
    // Cuts without rounding: 1 day, 1 hour, 59 minutes shows only the day and the hour.
    return ToShortReadableTime(seconds, /*maxTimeUnits=*/2);
}

std::string ToLongReadableTime(WholeSeconds seconds, int maxTimeUnits, TIME_UNIT lowestTimeUnit,
                               TIME_UNIT highestTimeUnit) {
    return ToReadableTime(SplitTime(seconds.count, lowestTimeUnit, highestTimeUnit), maxTimeUnits, GetTimeUnitLongName);
}

std::string ToCronometer(WholeSeconds seconds, TIME_UNIT lowestTimeUnit, TIME_UNIT highestTimeUnit) {
    List<std::string> numbers;
    for (const TimePart& part : SplitTime(seconds.count, lowestTimeUnit, highestTimeUnit)) {
        // Zero amounts stay here, and only the first number goes unpadded: 5 seconds is "0:05"
        // with the default units.
        numbers.Add(FormatNumber(part.amount, numbers.IsEmpty() ? "#0" : "00"));
    }
    return Join(numbers, ":");
}

int GetTimeUnitDuration(TIME_UNIT unit) {
    // Has no range check of its own, so the unit must lie between SECOND and DAY.
    return TimeUnitDurations[static_cast<int>(unit)];
}

std::string GetTimeUnitShortName(int timeLapsed, TIME_UNIT unit) {
    // The key for HOUR is "CM_HOUR_SHORT" whatever the amount. The parameter keeps the signature
    // that `ToReadableTime` expects.
    return Localization::Get("CM_" + EnumName(unit) + "_SHORT", "COMMON");
}

std::string GetTimeUnitLongName(int timeLapsed, TIME_UNIT unit) {
    // An amount of 1 looks up "CM_HOUR", any other, 0 included, "CM_HOURS".
    return " " + Localization::Get("CM_" + EnumName(unit) + (timeLapsed == 1 ? "" : "S"), "COMMON");
}

double GetTotalTimeLapsed(TimeSpan span, TIME_UNIT unit) {
    if (!TimeUnitDurations.HasIndex(static_cast<int>(unit))) {
        return ReportUnknownUnit(unit);
    }
    return span.TotalSeconds() / GetTimeUnitDuration(unit);
}

int GetTimeLapsed(TimeSpan span, TIME_UNIT unit) {
    // In the order of `TIME_UNIT`. A span of 90 minutes gives 30 for MINUTE and 1 for HOUR, where
    // the total in hours is 1.5.
    const List<int> parts{span.Seconds(), span.Minutes(), span.Hours(), span.Days()};
    const int index = static_cast<int>(unit);
    return parts.HasIndex(index) ? parts[index] : ReportUnknownUnit(unit);
}

} // namespace TimeExtensionsUtil

} // namespace game
