/*
 * Pins down how dates are split, moved, parsed and subtracted, above all at the edges where a
 * small change would shift the result. Each test builds its own values and leans on no other. The
 * last one moves the moments inside a whole JSON record.
 */
#include "engine/core/calendar/DateTime.h"
#include "engine/core/calendar/Moments.h"

using namespace engine;

TEST(Calendar, TakesDatesApartOnBothSidesOf1970) {
    const DateTime date = DateTime::FromUnixSeconds(1'715'783'405.25);
    EXPECT_EQ(date.ToString("dd-MM-yyyy HH:mm:ss.fff hh"), "15-05-2024 14:30:05.250 02");
    EXPECT_EQ(date.DayOfWeek(), DayOfWeek::Wednesday);
    EXPECT_EQ(date.DayOfYear(), 136);
    EXPECT_EQ(date.Date(), DateTime(2024, 5, 15));
    // Half a second before 1970 shows as the second before it, while going back to whole seconds
    // drops the fraction toward zero and gives 0, not -1.
    EXPECT_EQ(DateTime::FromUnixSeconds(-0.5).ToString(), "1969-12-31 23:59:59");
    EXPECT_EQ(DateTime::FromUnixSeconds(-0.5).ToUnixSeconds(), 0);
    EXPECT_EQ(DateTime::MinValue().ToString(), "0001-01-01 00:00:00");
    EXPECT_EQ(DateTime::MaxValue().ToString(), "9999-12-31 23:59:59");
}

TEST(Calendar, AddsMonthsAndStaysInRange) {
    EXPECT_EQ(DateTime(2024, 1, 31, 8).AddMonths(1), DateTime(2024, 2, 29, 8));
    EXPECT_EQ(DateTime(2024, 1, 31).AddMonths(-2), DateTime(2023, 11, 30));
    EXPECT_THROW(DateTime(2023, 2, 29), std::out_of_range);
    EXPECT_THROW(DateTime::MaxValue().AddSeconds(1), std::out_of_range);
    EXPECT_THROW(TimeSpan::FromSeconds(NAN), std::out_of_range);
}

TEST(Calendar, ParsesExactPatterns) {
    const auto parse = [](const char* text) { return DateTime::ParseExact(text, "yyyy-MM-dd hh:mm"); };
    EXPECT_EQ(parse("2024-05-15 09:30"), DateTime(2024, 5, 15, 9, 30));
    // The pattern's "hh" is the twelve-hour clock with no half of the day given, so 12:30 reads as
    // half past midnight, and 13 is refused below.
    EXPECT_EQ(parse("2024-05-15 12:30"), DateTime(2024, 5, 15, 0, 30));
    for (const char* bad : {"2024-05-15 13:30", "2024-13-15 09:30", "2024-05-15 9:30", "2024-05-15 09:30 ", ""}) {
        EXPECT_FALSE(parse(bad)) << bad;
    }
    EXPECT_EQ(DateTime::Parse("2024-05-15T14:30:05Z"), DateTime(2024, 5, 15, 14, 30, 5));
}

TEST(Calendar, SpansKeepTheirSignInEveryPart) {
    const TimeSpan span = DateTime(2024, 1, 1) - DateTime(2024, 1, 2, 2, 3, 4);
    EXPECT_EQ(span.Hours(), -2);
    EXPECT_EQ(span.ToString(), "-1.02:03:04");
}

TEST(Calendar, ARecordIsSetBackInItsTimesOnlyAndMidnightsStayMidnights) {
    // Going back 90,000 seconds is a day and an hour. 1766102400 is a midnight and moves by 86,400
    // instead, landing on a midnight again. The number with a fraction, the small count and
    // 2147483647 stay as they are.
    const Json record = Json::Parse(R"({"end": 1766086401, "money": 1766086401.0, "count": 20441, "never": 2147483647,
                                        "midnight": 1766102400, "runs": {"fair_1766086401": ["pass_1766086401", "a@1766086401"]}})");
    EXPECT_EQ(moments::SetBack(record, 90'000).ToString(),
              R"({"end":1765996401,"money":1766086401.0,"count":20441,"never":2147483647,"midnight":1766016000,)"
              R"("runs":{"fair_1765996401":["pass_1765996401","a@1765996401"]}})");
}
