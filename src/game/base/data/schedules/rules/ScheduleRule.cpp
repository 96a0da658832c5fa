/*
 * Works out when play starts for a schedule, as Unix seconds. StartOfPlay turns `now` into a date,
 * PlayOf picks a calculation by `repeat`, and each calculation parses the rule's texts into a
 * creation date and adds the countdown. Play then lasts for `durationHours`, and the repeating
 * modes move on to a later occurrence once that has passed. Text that cannot be read ends in an
 * Error that quotes it.
 */
#include "game/base/data/schedules/rules/ScheduleRule.h"

#include "engine/core/Enum.h"
#include "engine/core/Error.h"
#include "engine/core/Math.h"
#include "engine/core/Text.h"
#include "engine/core/calendar/DateTime.h"

namespace game {
namespace {

using namespace engine;

constexpr int DaysPerWeek = 7;

std::string TimeOrMidnight(const ScheduleRule& rule) {
    return rule.startTime.empty() ? "00:00:00" : rule.startTime;
}

/// The end of the countdown that begins on a date.
DateTime PlayOn(const ScheduleRule& rule, int year, int month, int day, const std::string& time,
                const char* complaint) {
    // Padding to two digits is needed because the exact format below wants "2025-04-06", not
    // "2025-4-6".
    const std::string text = fmt::format("{}-{:02}-{:02} {}", year, month, day, time);
    const std::optional<DateTime> creation = DateTime::ParseExact(text, "yyyy-MM-dd HH:mm:ss");
    if (!creation) {
        throw Error("{}{}", complaint, text);
    }
    return creation->AddHours(rule.countdownHours);
}

// The closing moment still counts as play: with play at 10:00 and a duration of 2, 12:00:00 is not
// over and 12:00:01 is.
bool IsOver(const ScheduleRule& rule, DateTime play, DateTime now) {
    return now > play.AddHours(rule.durationHours);
}

DateTime OneShotPlay(const ScheduleRule& rule) {
    const auto creation = DateTime::ParseExact(rule.start + " " + TimeOrMidnight(rule), "dd-MM-yyyy HH:mm:ss");
    if (!creation) {
        throw Error("Error parsing oneshot date and time: {} {}", rule.start, rule.startTime);
    }
    return creation->AddHours(rule.countdownHours);
}

DateTime WeeklyPlay(const ScheduleRule& rule, DateTime now) {
    const std::optional<DayOfWeek> weekday = ParseEnum<DayOfWeek>(rule.start, Case::Blind);
    if (!weekday) {
        throw Error("Invalid day of the week: {}", rule.start);
    }
    // Adding a week before the remainder keeps the result from 0 to 6. For Monday asked on a
    // Wednesday it is (-2 + 7) % 7 = 5.
    const int daysAhead = (static_cast<int>(*weekday) - static_cast<int>(now.DayOfWeek()) + DaysPerWeek) % DaysPerWeek;
    // Steps back to a date 1 to 7 days ago, so that an occurrence still running from last week is
    // not missed. In the example, 5 - 7 = -2 gives this week's Monday.
    const DateTime date = now.AddDays(daysAhead - DaysPerWeek);
    DateTime play =
        PlayOn(rule, date.Year(), date.Month(), date.Day(), TimeOrMidnight(rule), "Error parsing weekly start time: ");
    while (IsOver(rule, play, now)) {
        play = play.AddDays(DaysPerWeek);
    }
    return play;
}

DateTime MonthlyPlay(const ScheduleRule& rule, DateTime now) {
    // Text that is no number becomes day 0, which no month has, so PlayOn throws.
    const int day = ParseInt(rule.start).value_or(0);
    const DateTime play =
        PlayOn(rule, now.Year(), now.Month(), day, rule.startTime, "Error parsing monthly date and time: ");
    return IsOver(rule, play, now) ? play.AddMonths(1) : play;
}

DateTime YearlyPlay(const ScheduleRule& rule, DateTime now) {
    const List<std::string> pieces = Split(rule.start, '/');
    const std::optional<int> day = ParseInt(pieces.First());
    const std::optional<int> month = ParseInt(pieces.Last());
    // A text without a slash has the same first and last piece, so only the count rejects "05".
    if (pieces.Count() != 2 || !day || !month) {
        throw Error("Invalid yearly date format: {}. Expected DD/MM", rule.start);
    }
    const std::string time = TimeOrMidnight(rule);
    const DateTime play = PlayOn(rule, now.Year(), *month, *day, time, "Error parsing yearly date and time: ");
    if (!IsOver(rule, play, now)) {
        return play;
    }
    return PlayOn(rule, play.Year() + 1, *month, *day, time,
                  "Error recalculating yearly date and time for next year: ");
}

DateTime PlayOf(const ScheduleRule& rule, DateTime now) {
    if (rule.repeat == WeekdayEventConstants::REPEAT_MODE_ONESHOT) {
        return OneShotPlay(rule);
    }
    if (rule.repeat == WeekdayEventConstants::REPEAT_MODE_WEEKLY) {
        return WeeklyPlay(rule, now);
    }
    if (rule.repeat == WeekdayEventConstants::REPEAT_MODE_MONTHLY) {
        return MonthlyPlay(rule, now);
    }
    if (rule.repeat == WeekdayEventConstants::REPEAT_MODE_YEARLY) {
        return YearlyPlay(rule, now);
    }
    throw Error("Retrieve start time from repeat mode: {} is not prepared", rule.repeat);
}

} // namespace

int ScheduleRule::StartOfPlay(int now) const {
    return ToInt(static_cast<double>(PlayOf(*this, DateTime::FromUnixSeconds(now)).ToUnixSeconds()));
}

} // namespace game
