/*
 * Turns amounts, levels and fractions into display text, and builds tweens that count a label
 * through such text. Amounts are shortened without their sign, which is put back in front; the
 * delta forms then add a plus where there is no minus. Levels go through a localized format, with
 * the number wrapped in rich text tags. Percentages are cut to the wanted decimals before they are
 * formatted.
 */
#include "game/ui/utils/NumberUtils.h"

#include "engine/core/locale/Localization.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/kernel/format/NumberExtensions.h"

namespace game {
namespace {

// Counts the characters after the point: "7.25" has 4, the point is at 1, so 4 - 1 - 1 = 2.
int GetDecimalPlaces(double value) {
    const std::string text = ToText(value);
    const size_t point = text.find('.');
    return point == std::string::npos ? 0 : static_cast<int>(text.size() - point - 1);
}

/// The units are found for the amount without its sign.
std::string MinusOf(double value) {
    return value < 0 ? "-" : "";
}

std::string WithSign(double value, const std::string& text) {
    // A negative text already bears its minus, so only zero and above get a sign here.
    return value < 0 ? text : "+" + text;
}

/// Cuts the decimals off. A float that falls a hair short of a whole number is meant to be that number.
double WholePart(double value) {
    constexpr double FloatPrecision = 1e-6;
    const double nearest = Round(value);
    // The tolerance grows with the number: 28.999999 is within 0.000029 of 29 and becomes 29,
    // while 28.9 is cut to 28.
    return std::abs(value - nearest) <= FloatPrecision * std::abs(nearest) ? nearest : std::trunc(value);
}

std::string PercentText(double percent, int maxNumberOfDecimals) {
    const int decimals = std::max(maxNumberOfDecimals, 0);
    const double scale = std::pow(10.0, decimals);
    const std::string pattern = decimals == 0 ? "#,0" : "#,0." + std::string(decimals, '#');
    // Scaling up moves the wanted decimals before the point, so that the cut spares them. For
    // 12.39 and one decimal, 123.9 is cut to 123 and scaled back to 12.3.
    return ToDotSeparated(WholePart(percent * scale) / scale, pattern) + "%";
}

} // namespace

std::string NumberUtils::ToReadableValue(double value) {
    return MinusOf(value) + ToShortUnitWithUnits(std::abs(value));
}

std::string NumberUtils::ToReadableValueNoDecimals(double value) {
    std::string unit;
    const std::string number = ToShortNeverDecimalsInUnit(std::abs(value), unit);
    return MinusOf(value) + number + unit;
}

std::string NumberUtils::ToReadableValueMaximumDecimals(double value, int maxDecimals) {
    std::string unit;
    const std::string number =
        ToShortUnit(std::abs(value), unit, fmt::format("N{}", std::min(GetDecimalPlaces(value), maxDecimals)));
    return MinusOf(value) + number + unit;
}

std::string NumberUtils::ToReadableValueDelta(double value) {
    return WithSign(value, ToReadableValue(value));
}

std::string NumberUtils::ToReadableValueNoDecimalsDelta(double value) {
    return WithSign(value, ToReadableValueNoDecimals(value));
}

std::string NumberUtils::ToReadableLevel(double level) {
    return ToReadableLevel(ToInt(level), 1);
}

std::string NumberUtils::ToReadableLevel(int level, float numberRelativeSize, std::optional<Color> numberColor) {
    const std::string format = Localization::Get("CM_LEVEL_FORMAT", "COMMON");
    return ToReadableLevelFormatted(level, format, numberRelativeSize, numberColor);
}

std::string NumberUtils::ToReadableLevelShort(int level, float numberRelativeSize, std::optional<Color> numberColor) {
    return ToReadableLevelFormatted(level, Localization::Get("UI_LEVEL_SHORT_FORMAT"), numberRelativeSize, numberColor);
}

std::string NumberUtils::ToReadableLevelFormatted(int level, const std::string& format, float numberRelativeSize,
                                                  std::optional<Color> numberColor) {
    const std::string number =
        fmt::format("<size={}em>{}</size>", ToText(numberRelativeSize), FormatNumber(level, "N0"));
    // The colour tag goes around the size tag, and both enclose just the number, not the words of
    // the format.
    return Format(format, numberColor ? Colored(number, *numberColor) : number);
}

Tween NumberUtils::DOValue(Label& label, const std::function<std::string(double)>& transformMethod, double initialValue,
                           double targetValue, float duration) {
    // The callback copies transformMethod, so the caller's function needn't outlive this call, but
    // it holds the label by reference.
    return Tweens::Between(label, initialValue, targetValue, duration,
                           [&label, transformMethod](double shown) { label.SetText(transformMethod(shown)); });
}

Tween NumberUtils::DOValueSlash(Label& label, const std::function<std::string(int)>& transformMethod, int initialAmount,
                                int maxAmount, int targetAmount, float duration) {
    const auto show = [&label, transformMethod, maxAmount](int shown) {
        label.SetText(transformMethod(shown) + "/" + transformMethod(maxAmount));
    };
    // Only the first number moves: from 3 to 7 of 10, the label runs from "3/10" to "7/10",
    // slowing towards the end.
    return Tweens::Between(label, initialAmount, targetAmount, duration, show).SetEase(Ease::OutQuad);
}

std::string ToPercentage(double number, int maxNumberOfDecimals) {
    return PercentText(number * 100, maxNumberOfDecimals);
}

std::string ToPercentage(float number, int maxNumberOfDecimals) {
    // The product stays a float; WholePart absorbs its small rounding error.
    return PercentText(number * 100.0f, maxNumberOfDecimals);
}

std::string Colored(const std::string& text, Color color) {
    return fmt::format("<color=#{}>{}</color>", color.ToHex(), text);
}

} // namespace game
