/*
 * Compares formatted numbers with the text expected for them: scaled amounts, signed deltas,
 * percentages and rich-text levels.
 */
#include "game/ui/utils/NumberUtils.h"

#include <gtest/gtest.h>

namespace game {
namespace {

TEST(NumberUtilsTest, WritesAmountsDeltasAndPercentages) {
    EXPECT_EQ(NumberUtils::ToReadableValue(-2.5e12), "-2.50T");
    // The unit is settled after rounding: 999'994'000 stays 999.99M, but 999'996'000 would round
    // to 1000.00M and so becomes 1.00B. 99'999'999 is still written out in full. ToPercentage cuts
    // digits instead of rounding, so 0.999 gives 99%. It still forgives float error: 1.4f times
    // 0.05f lies just under 0.07, yet must give 7%, not 6%.
    const std::pair<std::string, const char*> cases[] = {
        {NumberUtils::ToReadableValue(7.5), "7.50"},
        {NumberUtils::ToReadableValue(99'999'999), "99,999,999"},
        {NumberUtils::ToReadableValue(999'994'000), "999.99M"},
        {NumberUtils::ToReadableValue(999'996'000), "1.00B"},
        {NumberUtils::ToReadableValueNoDecimals(999'600'000'000), "1T"},
        {NumberUtils::ToReadableValueNoDecimals(7.6), "8"},
        {NumberUtils::ToReadableValueNoDecimals(1.6e9), "2B"},
        {NumberUtils::ToReadableValueMaximumDecimals(1.5, 3), "1.5"},
        {NumberUtils::ToReadableValueMaximumDecimals(2, 1), "2"},
        {NumberUtils::ToReadableValueMaximumDecimals(123'456'789.5, 1), "123.5M"},
        {NumberUtils::ToReadableValueMaximumDecimals(123'000'000.125, 3), "123M"},
        {NumberUtils::ToReadableValueDelta(0), "+0"},
        {NumberUtils::ToReadableValueDelta(-20), "-20"},
        {ToPercentage(0.1234, 1), "12.3%"},
        {ToPercentage(0.5, 2), "50%"},
        {ToPercentage(0.999, 0), "99%"},
        {ToPercentage(12.5, 0), "1,250%"},
        {ToPercentage(static_cast<double>(1.4f) * 0.05f, 0), "7%"},
        {NumberUtils::ToReadableLevel(12.7), "Level <size=1em>12</size>"},
        {NumberUtils::ToReadableLevelShort(5, 0.8f, Color::Rgb(0xFF0000)),
         "Lv <color=#FF0000FF><size=0.8em>5</size></color>"},
    };
    for (const auto& [written, expected] : cases) {
        EXPECT_EQ(written, expected);
    }
}

} // namespace
} // namespace game
