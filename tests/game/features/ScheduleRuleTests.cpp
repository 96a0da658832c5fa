/*
 * Checks how a schedule rule finds the start of the occurrence that is running or comes next, for
 * each kind of period, and which rules it refuses.
 */
#include "engine/core/Error.h"
#include "engine/core/calendar/DateTime.h"
#include "game/base/data/schedules/rules/ScheduleRule.h"

#include <gtest/gtest.h>

namespace game {
namespace {

using engine::DateTime;

// The moment must be one that DateTime can parse, since the result is used without a check.
std::string StartAt(const ScheduleRule& rule, const char* now) {
    return DateTime::FromUnixSeconds(rule.StartOfPlay(static_cast<int>(DateTime::Parse(now)->ToUnixSeconds())))
        .ToString();
}

TEST(ScheduleRuleTest, AnOccurrenceIsKeptUntilItHasEnded) {
    // The 2 is added to the time in hours, so play starts at 12:00, and the 48 is the length in
    // hours. The end itself still belongs to the occurrence: Wednesday 12:00:00 gives this Monday,
    // one second later the next.
    const ScheduleRule weekly{"MONDAY", "10:00:00", "weekly", 2, 48};
    const ScheduleRule monthly{"06", "10:00:00", "monthly", 0, 48};
    // The day comes before the month, so this is 5 November.
    const ScheduleRule yearly{"5/11", "", "yearly", 0, 48};
    const struct {
        ScheduleRule rule;
        const char* now;
        const char* start;
    } cases[] = {
        {weekly, "2025-04-14 09:00", "2025-04-14 12:00:00"},
        {weekly, "2025-04-14 13:00", "2025-04-14 12:00:00"},
        {weekly, "2025-04-16 12:00", "2025-04-14 12:00:00"},
        {weekly, "2025-04-16 12:00:01", "2025-04-21 12:00:00"},
        {monthly, "2025-04-08 10:00", "2025-04-06 10:00:00"},
        {monthly, "2025-04-08 10:00:01", "2025-05-06 10:00:00"},
        {yearly, "2025-11-06 10:00", "2025-11-05 00:00:00"},
        {yearly, "2025-12-01 10:00", "2026-11-05 00:00:00"},
        {{"15-04-2025", "", "oneshot", 8, 48}, "2026-01-01 10:00", "2025-04-15 08:00:00"},
    };
    for (const auto& each : cases) {
        EXPECT_EQ(StartAt(each.rule, each.now), each.start) << each.now;
    }
}

TEST(ScheduleRuleTest, AScheduleThatCannotBeReadThrows) {
    for (const ScheduleRule& rule : {ScheduleRule{"31", "10:00:00", "monthly"},
                                     {"5-11", "", "yearly"},
                                     {"someday", "", "weekly"},
                                     {"1", "", "daily"}}) {
        // The rules are built outside this check, so the error has to come from working out the
        // start.
        EXPECT_THROW(StartAt(rule, "2025-04-14 09:00"), engine::Error) << rule.start;
    }
}

} // namespace
} // namespace game
