#pragma once

#include "engine/core/locale/Format.h"
#include "game/Game.h"

// Grouped digits and significant figures. `ToDotSeparated` follows the player's culture; `ToSpaceSeparated` does not.
namespace game {

inline namespace IntExtensions {

std::string ToDotSeparated(int value, std::string_view format = "N0");
std::string ToSpaceSeparated(int value, std::string_view format = "#,0");

/// Where the value lies between the two, from 0 to 1.
float Normalize(int value, int min, int max);

/// The culture of the device's language, in that language's usual region.
Culture GetCurrentCultureInfo();

} // namespace IntExtensions

inline namespace FloatExtensions {

/// A whole value in the first format is written in the second.
inline constexpr std::string_view TRICKED_FORMAT = "N3";
inline constexpr std::string_view FORCE_FORMAT = "N0";

std::string ToDotSeparated(float value, std::string_view format = "N2");
std::string ToSpaceSeparated(float value, std::string_view format = "#,0.00");

} // namespace FloatExtensions

inline namespace DoubleExtensions {

std::string ToDotSeparated(double value, std::string_view format);
std::string ToSpaceSeparated(double value, std::string_view format);

/// Halves go to the even neighbour: at three figures, 1235 and 1245 are both 1240.
double RoundToMostSignificantFigures(double value, double significantDigits);
double TruncateToMostSignificantFigures(double value, double significantDigits);

} // namespace DoubleExtensions
} // namespace game
