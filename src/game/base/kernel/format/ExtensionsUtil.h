#pragma once

#include "game/Game.h"

namespace game {

/// Big amounts as a number and a unit: 123456789 is "123.46" and "M". An amount under a hundred million has no unit.
/// Where there is a `unitStr`, the number is answered and the unit is put there.
inline namespace ExtensionsUtil {

/// Unit k stands for 10 to the power of 6 + 3k; those between the named ones go by their number.
enum class UNIT { NONE = -1, MILLION, BILLION, TRILLION, NOVEMCENTILLION = 108, A_LOT, MAX_UNIT };

/// "5", "12.50", "1,234", "123.46M": the usual way to show money.
std::string ToShortUnitWithUnits(double value);
std::string ToShortUnit(double value, std::string& unitStr, std::string_view forcedFormat = {});

std::string ToShortNoDecimalsUnit(double value, std::string& unitStr);
std::string ToShortNeverDecimalsInUnit(double value, std::string& unitStr);

/// Decimals only under 100.
std::string ToShortNoDecimalsInUnit(double value, std::string& unitStr);

/// With the unit's name in the player's language.
std::string ToLongUnit(double value, std::string& unitStr);
std::string ToLongNoDecimalsUnit(double value, std::string& unitStr);

/// Appends the number, and answers the unit's name.
std::string ToLongUnitSB(double value, std::string& valueResult);

/// The unit ends in "/sec" or "/min".
std::string ToPerSecondUnit(double value, std::string& unitStr);
std::string ToNoDecimalsPerMinuteUnit(double value, std::string& unitStr);

std::string ToNoDecimalsNoUnit(double value);

std::string GetUnitShortName(double unitValue, UNIT unit);

/// In the plural unless the value is exactly 1.
std::string GetUnitLongName(double unitValue, UNIT unit);

} // namespace ExtensionsUtil
} // namespace game
