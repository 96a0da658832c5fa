#pragma once

#include <compare>
#include <cstdint>
#include <string>

namespace engine {

/// A length of time, positive or negative, exact to the microsecond.
class TimeSpan {
public:
    static constexpr int64_t MicrosecondsPerMillisecond = 1000;
    static constexpr int64_t MicrosecondsPerSecond = 1000 * MicrosecondsPerMillisecond;
    static constexpr int64_t MicrosecondsPerMinute = 60 * MicrosecondsPerSecond;
    static constexpr int64_t MicrosecondsPerHour = 60 * MicrosecondsPerMinute;
    static constexpr int64_t MicrosecondsPerDay = 24 * MicrosecondsPerHour;

    constexpr TimeSpan() = default;
    TimeSpan(int hours, int minutes, int seconds) : TimeSpan(0, hours, minutes, seconds) {}
    TimeSpan(int days, int hours, int minutes, int seconds);

    /// These throw std::out_of_range for NaN and for more than about 30,000 years.
    static TimeSpan FromDays(double days);
    static TimeSpan FromHours(double hours);
    static TimeSpan FromMinutes(double minutes);
    static TimeSpan FromSeconds(double seconds);
    static TimeSpan FromMilliseconds(double milliseconds);
    static TimeSpan FromMicroseconds(int64_t microseconds);

    /// The parts as a clock shows them: 26 hours have 1 day and 2 hours. Those of a negative span are negative.
    int Days() const { return static_cast<int>(_microseconds / MicrosecondsPerDay); }
    int Hours() const { return static_cast<int>(_microseconds / MicrosecondsPerHour % 24); }
    int Minutes() const { return static_cast<int>(_microseconds / MicrosecondsPerMinute % 60); }
    int Seconds() const { return static_cast<int>(_microseconds / MicrosecondsPerSecond % 60); }
    int Milliseconds() const { return static_cast<int>(_microseconds / MicrosecondsPerMillisecond % 1000); }

    double TotalSeconds() const { return In(MicrosecondsPerSecond); }
    int64_t TotalMicroseconds() const { return _microseconds; }

    /// "02:03:04", or "1.02:03:04" from one day on.
    std::string ToString() const;

    TimeSpan operator-() const { return FromMicroseconds(-_microseconds); }
    TimeSpan operator+(TimeSpan other) const { return FromMicroseconds(_microseconds + other._microseconds); }
    TimeSpan operator-(TimeSpan other) const { return FromMicroseconds(_microseconds - other._microseconds); }
    TimeSpan& operator+=(TimeSpan other) { return *this = *this + other; }
    TimeSpan& operator-=(TimeSpan other) { return *this = *this - other; }
    auto operator<=>(const TimeSpan&) const = default;

private:
    double In(int64_t unit) const { return static_cast<double>(_microseconds) / static_cast<double>(unit); }

    int64_t _microseconds = 0;
};

} // namespace engine
