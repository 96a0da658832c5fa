#pragma once

#include "engine/core/Enum.h"
#include "engine/core/calendar/TimeSpan.h"

#include <optional>
#include <string_view>

namespace engine {

class Json;

enum class DayOfWeek { Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday };
ENUM_NAMES(DayOfWeek, Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday);

/// A date and a time of day from year 1 to 9999, without a time zone. A new one is 1970-01-01 00:00:00.
/// Whatever would leave that range throws std::out_of_range.
class DateTime {
public:
    constexpr DateTime() = default;
    DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);

    static DateTime UnixEpoch() { return {}; }
    static DateTime MinValue();
    static DateTime MaxValue();
    static DateTime FromUnixSeconds(double seconds) { return UnixEpoch().AddSeconds(seconds); }

    /// The engine's clock: in UTC, and as the device shows it.
    static DateTime UtcNow();
    static DateTime Now();

    /// Reads a text that has exactly the shape of `pattern` (see ToString). Without AM or PM, "hh" is a morning hour.
    static std::optional<DateTime> ParseExact(std::string_view text, std::string_view pattern);
    /// Reads "2024-05-15", optionally followed by a blank or "T" and "14:30" or "14:30:05", and then by "Z".
    static std::optional<DateTime> Parse(std::string_view text);

    static int DaysInMonth(int year, int month);

    int Year() const;
    int Month() const;
    int Day() const;
    int Hour() const { return TimeOfDay().Hours(); }
    int Minute() const { return TimeOfDay().Minutes(); }
    int Second() const { return TimeOfDay().Seconds(); }
    int Millisecond() const { return TimeOfDay().Milliseconds(); }
    engine::DayOfWeek DayOfWeek() const;
    /// 1 on the first of January.
    int DayOfYear() const;
    /// The midnight that began this day.
    DateTime Date() const { return *this - TimeOfDay(); }
    TimeSpan TimeOfDay() const;

    /// Whole seconds since 1970, cut toward zero.
    int64_t ToUnixSeconds() const { return _microseconds / TimeSpan::MicrosecondsPerSecond; }
    /// Takes this as UTC and moves it into the device's time zone, and the reverse.
    DateTime ToLocalTime() const;
    DateTime ToUniversalTime() const;

    DateTime AddSeconds(double seconds) const { return *this + TimeSpan::FromSeconds(seconds); }
    DateTime AddMinutes(double minutes) const { return *this + TimeSpan::FromMinutes(minutes); }
    DateTime AddHours(double hours) const { return *this + TimeSpan::FromHours(hours); }
    DateTime AddDays(double days) const { return *this + TimeSpan::FromDays(days); }
    /// A day that the new month lacks becomes its last one.
    DateTime AddMonths(int months) const;

    /// The pattern's fields are yyyy, MM, dd, HH, hh (1 to 12), mm, ss and fff; other characters stand for themselves.
    std::string ToString(std::string_view pattern = "yyyy-MM-dd HH:mm:ss") const;

    DateTime operator+(TimeSpan span) const;
    DateTime operator-(TimeSpan span) const { return *this + -span; }
    TimeSpan operator-(DateTime other) const { return TimeSpan::FromMicroseconds(_microseconds - other._microseconds); }
    DateTime& operator+=(TimeSpan span) { return *this = *this + span; }
    DateTime& operator-=(TimeSpan span) { return *this = *this - span; }
    auto operator<=>(const DateTime&) const = default;

private:
    int64_t _microseconds = 0;
};

/// In JSON a date is its whole Unix seconds. One before 1970 cannot be written.
Json WriteJson(const DateTime& date);
void ReadJson(const Json& json, DateTime& date);

} // namespace engine
