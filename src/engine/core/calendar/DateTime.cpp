/*
 * Keeps a date as a signed count of microseconds from 1970 and converts it to and from calendar
 * fields with std::chrono. Parsing and formatting both walk a pattern through one table of fields,
 * a field or a single character at a time. The constructor checks its fields before converting
 * them, and operator+ checks the range for the arithmetic built on it. Dates outside the calendar
 * throw, while text that does not fit gives an empty optional.
 */
#include "engine/core/calendar/DateTime.h"

#include "engine/core/Json.h"
#include "engine/core/Time.h"

#include <fmt/core.h>

#include <algorithm>
#include <array>
#include <charconv>
#include <chrono>
#include <stdexcept>

namespace engine {
namespace {

namespace chrono = std::chrono;

constexpr int FirstYear = 1;
constexpr int LastYear = 9999;
constexpr int MonthsPerYear = 12;
constexpr int HoursPerHalfDay = 12;
constexpr int64_t FirstMicrosecond = -62'135'596'800 * TimeSpan::MicrosecondsPerSecond;
// The seconds given are the first moment of year 10000, so one microsecond less is the last of
// 9999.
constexpr int64_t LastMicrosecond = 253'402'300'800 * TimeSpan::MicrosecondsPerSecond - 1;

/// A date taken apart, as a pattern reads and writes it.
struct Fields {
    // These defaults stand in for what a pattern leaves out: "HH:mm" gives a time on 1970-01-01.
    int year = 1970;
    int month = 1;
    int day = 1;
    int hour = 0;
    int minute = 0;
    int second = 0;
    int millisecond = 0;
    // The "hh" value. IsValid does not look at it, so ParseExact checks it separately.
    int clockHour = 0;

    bool IsValid() const {
        // Year and month are tested first, so DaysInMonth is only asked about a real month.
        const bool isDate = year >= FirstYear && year <= LastYear && month >= 1 && month <= MonthsPerYear && day >= 1 &&
                            day <= DateTime::DaysInMonth(year, month);
        return isDate && hour >= 0 && hour < 24 && minute >= 0 && minute < 60 && second >= 0 && second < 60;
    }
};

struct PatternField {
    std::string_view symbol;
    int Fields::*member;
};

// A symbol's length is also its number of digits. No symbol begins another, so the order is free,
// but case counts: "MM" is the month and "mm" the minute.
constexpr std::array<PatternField, 8> PatternFields = {{{"yyyy", &Fields::year},
                                                        {"MM", &Fields::month},
                                                        {"dd", &Fields::day},
                                                        {"HH", &Fields::hour},
                                                        {"hh", &Fields::clockHour},
                                                        {"mm", &Fields::minute},
                                                        {"ss", &Fields::second},
                                                        {"fff", &Fields::millisecond}}};

const PatternField* FieldAtStartOf(std::string_view pattern) {
    const auto found = std::find_if(PatternFields.begin(), PatternFields.end(),
                                    [&](const PatternField& field) { return pattern.starts_with(field.symbol); });
    return found == PatternFields.end() ? nullptr : &*found;
}

bool ReadDigits(std::string_view text, size_t count, int& number) {
    // The size test must come first, as `front` needs a character. The sign is refused because
    // from_chars would take "-5" as a two-character number.
    if (text.size() < count || text.front() == '-') {
        return false;
    }
    const char* end = text.data() + count;
    // Parsing stops at the first non-digit, so "5:" read as two digits ends early and fails.
    return std::from_chars(text.data(), end, number).ptr == end;
}

chrono::sys_days DayOf(DateTime date) {
    // Going back to midnight first leaves a whole number of days. Noon on 1969-12-31 becomes
    // exactly -1 day, with no fraction to be rounded the wrong way.
    return chrono::sys_days(chrono::days((date.Date() - DateTime::UnixEpoch()).Days()));
}

[[noreturn]] void RefuseDate() {
    throw std::out_of_range("The date is not in the calendar");
}

} // namespace

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second) {
    // Without this check chrono would quietly turn February 30 into a day in March.
    if (!Fields{year, month, day, hour, minute, second}.IsValid()) {
        RefuseDate();
    }
    const chrono::sys_days date = chrono::year(year) / month / day;
    _microseconds = date.time_since_epoch().count() * TimeSpan::MicrosecondsPerDay +
                    TimeSpan(hour, minute, second).TotalMicroseconds();
}

DateTime DateTime::MinValue() {
    return UnixEpoch() + TimeSpan::FromMicroseconds(FirstMicrosecond);
}

DateTime DateTime::MaxValue() {
    return UnixEpoch() + TimeSpan::FromMicroseconds(LastMicrosecond);
}

DateTime DateTime::UtcNow() {
    return FromUnixSeconds(Time::UnixNow());
}

DateTime DateTime::Now() {
    return UtcNow().ToLocalTime();
}

std::optional<DateTime> DateTime::ParseExact(std::string_view text, std::string_view pattern) {
    Fields fields;
    while (!pattern.empty()) {
        const PatternField* field = FieldAtStartOf(pattern);
        const size_t length = field ? field->symbol.size() : 1;
        const bool matches = field ? ReadDigits(text, length, fields.*field->member) : text.starts_with(pattern[0]);
        if (!matches) {
            return std::nullopt;
        }
        text.remove_prefix(length);
        pattern.remove_prefix(length);
    }
    // 12 on a clock face is hour 0, so "12:30" read with "hh:mm" is 00:30. Whichever of HH and hh
    // is absent adds 0.
    fields.hour += fields.clockHour % HoursPerHalfDay;
    // The remainder above would turn an "hh" of 13 into 1, so it is refused here. Leftover text
    // fails too.
    if (!text.empty() || fields.clockHour > HoursPerHalfDay || !fields.IsValid()) {
        return std::nullopt;
    }
    return DateTime(fields.year, fields.month, fields.day, fields.hour, fields.minute, fields.second) +
           TimeSpan::FromMilliseconds(fields.millisecond);
}

std::optional<DateTime> DateTime::Parse(std::string_view text) {
    // The "Z" is dropped without any conversion, because a DateTime carries no time zone.
    if (text.ends_with('Z')) {
        text.remove_suffix(1);
    }
    // Each pattern has to match the whole text, so at most one fits and their order does not
    // matter.
    for (const char* pattern :
         {"yyyy-MM-dd", "yyyy-MM-dd HH:mm", "yyyy-MM-dd HH:mm:ss", "yyyy-MM-ddTHH:mm", "yyyy-MM-ddTHH:mm:ss"}) {
        if (const auto date = ParseExact(text, pattern)) {
            return date;
        }
    }
    return std::nullopt;
}

int DateTime::DaysInMonth(int year, int month) {
    return static_cast<int>(static_cast<unsigned>((chrono::year(year) / month / chrono::last).day()));
}

int DateTime::Year() const {
    return static_cast<int>(chrono::year_month_day(DayOf(*this)).year());
}

int DateTime::Month() const {
    return static_cast<int>(static_cast<unsigned>(chrono::year_month_day(DayOf(*this)).month()));
}

int DateTime::Day() const {
    return static_cast<int>(static_cast<unsigned>(chrono::year_month_day(DayOf(*this)).day()));
}

DayOfWeek DateTime::DayOfWeek() const {
    // Both encodings count from Sunday as 0, so the order of the enumeration must stay as it is.
    return static_cast<engine::DayOfWeek>(chrono::weekday(DayOf(*this)).c_encoding());
}

int DateTime::DayOfYear() const {
    return (*this - DateTime(Year(), 1, 1)).Days() + 1;
}

TimeSpan DateTime::TimeOfDay() const {
    // Counting from the first midnight of the calendar keeps the remainder from going negative.
    // One microsecond before 1970 gives 23:59:59.999999, not -1.
    return TimeSpan::FromMicroseconds((_microseconds - FirstMicrosecond) % TimeSpan::MicrosecondsPerDay);
}

DateTime DateTime::ToLocalTime() const {
    // The offset is in seconds and does not depend on this date. Close to either end of the
    // calendar the move can throw.
    return AddSeconds(Time::TimeZoneOffset());
}

DateTime DateTime::ToUniversalTime() const {
    return AddSeconds(-Time::TimeZoneOffset());
}

DateTime DateTime::AddMonths(int months) const {
    // Months are counted from 0 so that division carries the year: January 2024 less one month is
    // 24287, which gives year 2023 and remainder 11, December.
    const int64_t monthNumber = int64_t{Year()} * MonthsPerYear + Month() - 1 + months;
    const int year = static_cast<int>(monthNumber / MonthsPerYear);
    const int month = static_cast<int>(monthNumber % MonthsPerYear) + 1;
    // Has to come before DaysInMonth, since a negative month number also leaves `month` out of
    // range.
    if (year < FirstYear || year > LastYear) {
        RefuseDate();
    }
    // January 31 plus one month is the last of February, so going back a month does not return to
    // the 31st.
    return DateTime(year, month, std::min(Day(), DaysInMonth(year, month))) + TimeOfDay();
}

std::string DateTime::ToString(std::string_view pattern) const {
    // Maps 0 to 12, 12 to 12 and 13 to 1.
    const int clockHour = (Hour() + HoursPerHalfDay - 1) % HoursPerHalfDay + 1;
    const Fields fields{Year(), Month(), Day(), Hour(), Minute(), Second(), Millisecond(), clockHour};
    std::string text;
    while (!pattern.empty()) {
        const PatternField* field = FieldAtStartOf(pattern);
        const size_t length = field ? field->symbol.size() : 1;
        // Pads with zeros to the symbol's length, so May is "05" for "MM" and ParseExact can read
        // it back.
        text += field ? fmt::format("{:0{}}", fields.*field->member, length) : std::string(1, pattern[0]);
        pattern.remove_prefix(length);
    }
    return text;
}

DateTime DateTime::operator+(TimeSpan span) const {
    DateTime sum;
    sum._microseconds = _microseconds + span.TotalMicroseconds();
    if (sum._microseconds < FirstMicrosecond || sum._microseconds > LastMicrosecond) {
        RefuseDate();
    }
    return sum;
}

Json WriteJson(const DateTime& date) {
    if (date < DateTime::UnixEpoch()) {
        throw std::out_of_range("Unix epoc starts January 1st, 1970");
    }
    // Fractions of a second are lost here, so a date read back may be slightly earlier.
    return date.ToUnixSeconds();
}

void ReadJson(const Json& json, DateTime& date) {
    if (json.GetKind() != Json::Kind::Integer) {
        throw JsonMappingError("Unexpected token parsing date. Expected Integer, got {}.", json.KindName());
    }
    // A double holds whole seconds exactly far beyond year 9999, so nothing is rounded.
    date = DateTime::FromUnixSeconds(json.AsDouble());
}

} // namespace engine
