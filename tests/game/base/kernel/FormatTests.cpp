/*
 * Pins the exact texts that the formatting functions give for amounts, durations, dates and names.
 * The cases sit mostly at the edges, where a rounding or a threshold changes the form of the text.
 * Language and culture are global settings that some tests switch before they format, and the same
 * amount then reads differently.
 */
#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/CurrencyConversor.h"
#include "game/base/kernel/format/DateTimeExtensions.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"

namespace game {
namespace {

using enum TIME_UNIT;

// Joins number and unit, as in "2.50|billion". The unit starts as "stale", so a formatter that
// leaves it untouched is noticed; one without a unit must clear it, as in "5.00|".
std::string Written(std::string (*format)(double, std::string&), double value) {
    std::string unit = "stale";
    const std::string number = format(value, unit);
    return number + "|" + unit;
}

TEST(KernelFormatTest, Money) {
    // Amounts from 100 up lose their decimals, and units start at 1e8. Rounding can carry into the
    // next form: 99.999 becomes 100, and 999,999,999,999 would be 1000.00 billion and so becomes
    // 1.00T. The negative amount is written in full although its size is beyond 1e8.
    const std::pair<double, const char*> cases[] = {{0, "0"},
                                                    {12.5, "12.50"},
                                                    {99.999, "100"},
                                                    {150.75, "151"},
                                                    {99'999'999, "99,999,999"},
                                                    {1e8, "100.00M"},
                                                    {123'456'789, "123.46M"},
                                                    {999'999'999'999, "1.00T"},
                                                    {7.25e15, "7.25q"},
                                                    {1.5e308, "150.00UC"},
                                                    {INFINITY, "A lot"},
                                                    {-1'234'567'890, "-1,234,567,890"}};
    for (const auto& [value, text] : cases) {
        EXPECT_EQ(ToShortUnitWithUnits(value), text);
    }
}

// Here a "B" would be read as a thousand times more.
TEST(KernelFormatTest, MoneyInSpanish) {
    Localization::SwitchLanguage(LanguageCode::ES);
    EXPECT_EQ(ToShortUnitWithUnits(2.5e8), "250.00M");
    EXPECT_EQ(ToShortUnitWithUnits(2.5e9), "2.50\u00A0mil\u00A0M");
    // The two octal escapes are the UTF-8 bytes of U+00A0, the same no-break space as in the line
    // above.
    EXPECT_EQ(ToShortUnitWithUnits(2.5e12), "2.50\302\240bill");
    EXPECT_EQ(Written(ToLongUnit, 2.5e9), "2.50|mil millones");
}

TEST(KernelFormatTest, MoneyWithAUnitAndWithoutOneFollowsOneCulture) {
    // The culture is global, so it is put back at the end.
    const Culture before = Culture::Current();
    Culture::SetCurrent(Culture::Named("es-ES"));
    // The first amount has no unit and the second has one; both must use the decimal comma.
    EXPECT_EQ(ToShortUnitWithUnits(12.5) + " " + ToShortUnitWithUnits(1.5e8), "12,50 150,00M");
    Culture::SetCurrent(before);
}

TEST(KernelFormatTest, OtherStylesOfAmounts) {
    EXPECT_EQ(Written(ToShortNoDecimalsInUnit, 5), "5.00|");
    EXPECT_EQ(Written(ToShortNoDecimalsInUnit, 123'456'789), "123|M");
    EXPECT_EQ(Written(ToPerSecondUnit, 56.25), "56.25|/sec");
    EXPECT_EQ(Written(ToPerSecondUnit, 1.5e9), "1.50|B/sec");
    EXPECT_EQ(Written(ToLongUnit, 2.5e9), "2.50|billion");
    // The format asks for three decimals, but a whole number is written without them.
    EXPECT_EQ(ToDotSeparated(3.0f, "N3") + " " + ToDotSeparated(3.5f, "N3"), "3 3.500");
    EXPECT_EQ(ToSpaceSeparated(1234567), "1 234 567");
    EXPECT_EQ(CurrencyConversor::ToString("usd", 4.99f, true), "$4.99");
    EXPECT_EQ(CurrencyConversor::ToString("", 1, true), "FAIL");
}

TEST(KernelFormatTest, SignificantFiguresRoundHalvesToEven) {
    // At three figures 1235 and 1245 are both halves, 123.5 and 124.5 tens, and both go to the
    // even 124. 999.6 carries into a fourth digit, and 0, which has no leading digit, stays 0.
    for (const auto& [value, rounded] :
         {std::pair{123456.0, 123000}, {1235, 1240}, {1245, 1240}, {999.6, 1000}, {0, 0}}) {
        EXPECT_EQ(RoundToMostSignificantFigures(value, 3), rounded);
    }
    // Rounding would give 1300.
    EXPECT_EQ(TruncateToMostSignificantFigures(1299, 2), 1200);
}

TEST(KernelFormatTest, Durations) {
    EXPECT_EQ(ToShortReadableTime(3725), "1h 2m 5s");
    EXPECT_EQ(ToShortReadableTime(3725, 2), "1h 2m");
    // The limit of two counts the parts that are written. The empty hours and minutes are skipped,
    // so the seconds still fit.
    EXPECT_EQ(ToShortReadableTime(86405, 2), "1d 5s");
    EXPECT_EQ(ToShortReadableTime(0), "0s");
    // With minutes as the smallest unit, 45 seconds leave nothing but "0m".
    EXPECT_EQ(ToShortReadableTime(45, AllTimeUnits, MINUTE), "0m");
    EXPECT_EQ(ToLongReadableTime(3722), "1 hour 2 minutes 2 seconds");
    EXPECT_EQ(ToCronometer(59.9f), "0:59");
    // Minutes are the largest unit unless another is given, so an hour runs on as 62 minutes; with
    // HOUR, as below, it is split off.
    EXPECT_EQ(ToCronometer(3725), "62:05");
    EXPECT_EQ(ToCronometer(TimeSpan(1, 2, 5), SECOND, HOUR), "1:02:05");
}

TEST(KernelFormatTest, DatesAndNames) {
    EXPECT_EQ(ToTimestamp(DateTime(1970, 1, 1, 0, 1, 40)), 100);
    // 19 May 2024 is a Sunday, the last day of a week that starts on Monday, so the result goes
    // back six days and drops the time.
    EXPECT_EQ(StartOfWeek(DateTime(2024, 5, 19, 14, 30), DayOfWeek::Monday), DateTime(2024, 5, 13));
    // Words are joined with underscores, and a run of capitals such as ABC stays one word.
    EXPECT_EQ(ToDashSeparated("MyEventName ABC done"), "My_Event_Name_ABC_done");
    EXPECT_EQ(StringUtils::ToCamelCase("GOLD_COINS") + StringUtils::ToPascalCase("VIDEO_AD"), "goldCoinsVideoAd");
    EXPECT_EQ(ToEnum<TIME_UNIT>("hour"), HOUR);
    EXPECT_EQ(ToEnum("2", DAY), DAY);
}

} // namespace
} // namespace game
