/*
 * Turns counts of days, hours and smaller units into whole microseconds and writes spans as clock
 * text. The factories that take a double go through FromUnits. They and the arithmetic operators
 * all end in FromMicroseconds, which keeps the stored number within LongestMicroseconds on either
 * side of zero.
 */
#include "engine/core/calendar/TimeSpan.h"

#include <fmt/core.h>

#include <cmath>
#include <stdexcept>

namespace engine {
namespace {

/// Small enough that the sum of two spans, or of a span and a date, cannot overflow.
constexpr int64_t LongestMicroseconds = 1'000'000'000'000'000'000;

[[noreturn]] void RefuseLength() {
    throw std::out_of_range("The time span is too long");
}

TimeSpan FromUnits(double count, int64_t unit) {
    const double microseconds = count * static_cast<double>(unit);
    // Written as a negated <= so that NaN, which fails that comparison, is refused too. It must
    // come before llround, which has no defined result for a number that does not fit.
    if (!(std::abs(microseconds) <= static_cast<double>(LongestMicroseconds))) {
        RefuseLength();
    }
    return TimeSpan::FromMicroseconds(std::llround(microseconds));
}

} // namespace

// The parts may differ in sign: 1 hour and -30 minutes make 30 minutes.
TimeSpan::TimeSpan(int days, int hours, int minutes, int seconds)
    : TimeSpan(FromDays(days) + FromHours(hours) + FromMinutes(minutes) + FromSeconds(seconds)) {}

TimeSpan TimeSpan::FromDays(double days) {
    return FromUnits(days, MicrosecondsPerDay);
}

TimeSpan TimeSpan::FromHours(double hours) {
    return FromUnits(hours, MicrosecondsPerHour);
}

TimeSpan TimeSpan::FromMinutes(double minutes) {
    return FromUnits(minutes, MicrosecondsPerMinute);
}

TimeSpan TimeSpan::FromSeconds(double seconds) {
    return FromUnits(seconds, MicrosecondsPerSecond);
}

TimeSpan TimeSpan::FromMilliseconds(double milliseconds) {
    return FromUnits(milliseconds, MicrosecondsPerMillisecond);
}

TimeSpan TimeSpan::FromMicroseconds(int64_t microseconds) {
    if (microseconds < -LongestMicroseconds || microseconds > LongestMicroseconds) {
        RefuseLength();
    }
    TimeSpan span;
    span._microseconds = microseconds;
    return span;
}

std::string TimeSpan::ToString() const {
    if (_microseconds < 0) {
        // The permitted range is symmetric, so this negation can neither overflow nor throw.
        return "-" + (-*this).ToString();
    }
    const std::string days = Days() > 0 ? fmt::format("{}.", Days()) : "";
    return fmt::format("{}{:02}:{:02}:{:02}", days, Hours(), Minutes(), Seconds());
}

} // namespace engine
