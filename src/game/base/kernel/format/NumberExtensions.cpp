/*
 * Writes numbers with grouped digits and reduces them to significant figures. The two kinds of
 * writers differ in the culture they give to `FormatNumber`. The figure functions divide by
 * `PlaceValue`, round or truncate, and multiply back.
 */
#include "game/base/kernel/format/NumberExtensions.h"

#include "platform/device/Device.h"

namespace game {

namespace {

const Culture SpaceGrouped{.groupSeparator = " "};

/// The value of the last significant digit.
double PlaceValue(double value, double significantDigits) {
    // For 1235 at three figures, log10 gives 3.09; plus 1 and floored that makes 4 digits, and 4 -
    // 3 = 1, so the place is 10. The outer floor keeps it a whole power of ten when
    // `significantDigits` has a fraction.
    return std::pow(10.0, std::floor(std::floor(std::log10(std::abs(value)) + 1) - significantDigits));
}

bool HasFigures(double value) {
    // Zero has no finite logarithm, and infinity and NaN have no digits, so `PlaceValue` must not
    // get them.
    return value != 0 && std::isfinite(value);
}

} // namespace

inline namespace IntExtensions {

std::string ToDotSeparated(int value, std::string_view format) {
    return FormatNumber(value, format);
}

std::string ToSpaceSeparated(int value, std::string_view format) {
    return FormatNumber(value, format, SpaceGrouped);
}

float Normalize(int value, int min, int max) {
    // The casts avoid an integer division, which would cut 5 between 0 and 10 to 0 instead of 0.5.
    return Clamp01((static_cast<float>(value) - min) / (static_cast<float>(max) - min));
}

Culture GetCurrentCultureInfo() {
    return Culture::OfLanguageNamed(platform::Device::SystemCulture().EnglishLanguageName())
        .value_or(Culture::Current());
}

} // namespace IntExtensions

inline namespace FloatExtensions {

std::string ToDotSeparated(float value, std::string_view format) {
    // Only the float overload does this: 5 in "N3" reads "5", while 5.25 keeps its three decimals.
    const bool dropsDecimals = format == TRICKED_FORMAT && std::fmod(value, 1.0f) == 0;
    return FormatNumber(value, dropsDecimals ? FORCE_FORMAT : format);
}

std::string ToSpaceSeparated(float value, std::string_view format) {
    return FormatNumber(value, format, SpaceGrouped);
}

} // namespace FloatExtensions

inline namespace DoubleExtensions {

std::string ToDotSeparated(double value, std::string_view format) {
    return FormatNumber(value, format);
}

std::string ToSpaceSeparated(double value, std::string_view format) {
    return FormatNumber(value, format, SpaceGrouped);
}

double RoundToMostSignificantFigures(double value, double significantDigits) {
    if (!HasFigures(value)) {
        return value;
    }
    const double place = PlaceValue(value, significantDigits);
    return place * Round(value / place);
}

double TruncateToMostSignificantFigures(double value, double significantDigits) {
    if (!HasFigures(value)) {
        return value;
    }
    const double place = PlaceValue(value, significantDigits);
    return place * std::trunc(value / place);
}

} // namespace DoubleExtensions

} // namespace game
