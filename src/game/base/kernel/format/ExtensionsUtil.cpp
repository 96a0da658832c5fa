/*
 * Writes big amounts as a number and a unit. The converting functions differ mainly in the `Style`
 * they choose, and `ProcessUnit` does the work: it writes smaller amounts in full, divides larger
 * ones by a thousand until they fit a unit, and asks the style for that unit's name. It overwrites
 * whatever `unitStr` held before.
 */
#include "game/base/kernel/format/ExtensionsUtil.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/NumberExtensions.h"

namespace game {

namespace {

constexpr double SmallestWithUnit = 1e8;
constexpr double SmallestWithoutDecimals = 100;

// Both lists begin at the million, and go up by a factor of a thousand.
const List<std::string> UnitShortNames =
    SplitWords("M B T q Q s S o N d U D Td qd Qd sd Sd Od Nd V Uv Dv Tv qv Qv sv Sv Ov Nv t Ut Dt Tt qt Qt "
               "st St ot Nt g Ug Dg Tg qg Qg sg Sg og Ng G UG DG TG qG QG sG SG oG NG x Ux Dx Tx qx Qx sx "
               "Sx ox Nx X UX DX TX qX QX sX SX oX NX y Uy Dy Ty qy Qy sy Sy oy Ny Y UY DY TY qY QY sY SY "
               "oY NY C UC DC TC qC QC sC SC oC NC [X] ");

// Entry k of both lists belongs to unit k, so they must keep the order of `UNIT`: entry 108 is
// NOVEMCENTILLION and 109 stands for A_LOT. These words only form localization keys, such as
// "CM_MILLION_SHORT".
const List<std::string> UnitNames = SplitWords(
    "MILLION BILLION TRILLION QUADRILLION QUINTILLION SEXTILLION SEPTILLION OCTILLION NONILLION DECILLION "
    "UNDECILLION DUODECILLION TREDECILLION QUATTORDECILLION QUINDECILLION SEXDECILLION SEPTENDECILLION "
    "OCTODECILLION NOVEMDECILLION VIGINTILLION UNVIGINTILLION DUOVIGINTILLION TRESVIGINTILLION "
    "QUATTUORVIGINTILLION QUINQUAVIGINTILLION SESVIGINTILLION SEPTEMVIGINTILLION OCTOVIGINTILLION "
    "NOVEMVIGINTILLION TRIGINTILLION UNTRIGINTILLION DUOTRIGINTILLION TRESTRIGINTILLION QUATTUORTRIGINTILLION "
    "QUINTRIGINTILLION SEXTRIGINTILLION SEPTENTRIGINTILLION OCTOTRIGINTILLION NOVEMTRIGINTILLION QUADRAGINTILLION "
    "UNQUADRAGINTILLION DUOQUADRAGINTILLION TRESQUADRAGINTILLION QUATTUORQUADRAGINTILLION QUINQUADRAGINTILLION "
    "SEXQUADRAGINTILLION SEPTENQUADRAGINTILLION OCTOQUADRAGINTILLION NOVEMQUADRAGINTILLION QUINQUAGINTILLION "
    "UNQUINQUAGINTILLION DUOQUINQUAGINTILLION TRESQUINQUAGINTILLION QUATTUORQUINQUAGINTILLION "
    "QUINQUINQUAGINTILLION SEXQUINQUAGINTILLION SEPTENQUINQUAGINTILLION OCTOQUINQUAGINTILLION "
    "NOVEMQUINQUAGINTILLION SEXAGINTILLION UNSEXAGINTILLION DUOSEXAGINTILLION TRESSEXAGINTILLION "
    "QUATTUORSEXAGINTILLION QUINSEXAGINTILLION SEXSEXAGINTILLION SEPTENSEXAGINTILLION OCTOSEXAGINTILLION "
    "NOVEMSEXAGINTILLION SEPTUAGINTILLION UNSEPTUAGINTILLION DUOSEPTUAGINTILLION TRESSEPTUAGINTILLION "
    "QUATTUORSEPTUAGINTILLION QUINSEPTUAGINTILLION SEXSEPTUAGINTILLION SEPTENSEPTUAGINTILLION "
    "OCTOSEPTUAGINTILLION NOVEMSEPTUAGINTILLION OCTOGINTILLION UNOCTOGINTILLION DUOOCTOGINTILLION "
    "TRESOCTOGINTILLION QUATTUOROCTOGINTILLION QUINOCTOGINTILLION SEXOCTOGINTILLION SEPTENOCTOGINTILLION "
    "OCTOOCTOGINTILLION NOVEMOCTOGINTILLION NONAGINTILLION UNNONAGINTILLION DUONONAGINTILLION TRESNONAGINTILLION "
    "QUATTUORNONAGINTILLION QUINNONAGINTILLION SEXNONAGINTILLION SEPTENNONAGINTILLION OCTONONAGINTILLION "
    "NOVEMNONAGINTILLION CENTILLION UNCENTILLION DUOCENTILLION TRESCENTILLION QUATTUORCENTILLION QUINCENTILLION "
    "SEXCENTILLION SEPTENCENTILLION OCTOCENTILLION NOVEMCENTILLION A_LOT ");

/// How an operation writes its number, with a unit and without one, and what it calls the unit.
struct Style {
    // For amounts written in full, below `SmallestWithUnit`.
    std::string_view smallFormat;
    std::string_view unitFormat;
    std::string (*unitName)(double, UNIT) = GetUnitShortName;
    // Follows the unit, and stands alone where there is none.
    std::string_view suffix;
};

std::string_view DecimalsUnderHundred(double value) {
    return value < SmallestWithoutDecimals ? "N2" : "N0";
}

/// Also what is rounded up to a thousand belongs to the next unit.
bool ReadsAsThousand(double amount, std::string_view format) {
    // With "N2", 999.996 would be written as 1,000.00 of its unit, so it moves on to the next one
    // and reads 1.00. The cast to float matches how `ProcessUnit` writes the number, so both round
    // alike. Up to 999 no rounding can reach a thousand, and the texts need not be compared.
    return amount >= 1000 ||
           (amount > 999 && ToDotSeparated(static_cast<float>(amount), format) == ToDotSeparated(1000, format));
}

std::string ProcessUnit(double value, const Style& style, std::string& unitStr) {
    if (value < SmallestWithUnit) {
        unitStr = style.suffix;
        return ToDotSeparated(value, style.smallFormat);
    }

    // Counting starts at the million, though units are used only from a hundred million on, so the
    // first amount is 100 or more.
    double amount = value / 1e6;
    UNIT unit = UNIT::MILLION;
    while (unit < UNIT::A_LOT && ReadsAsThousand(amount, style.unitFormat)) {
        amount /= 1000;
        unit = static_cast<UNIT>(static_cast<int>(unit) + 1);
    }
    // The largest finite double, about 1.8e308, stops at unit 100 as roughly 180, so it takes
    // infinity to get here. The text stands alone, without unit or suffix.
    if (unit == UNIT::A_LOT) {
        unitStr.clear();
        return Localization::Get("CM_A_LOT", "COMMON");
    }
    unitStr = style.unitName(amount, unit).append(style.suffix);
    return ToDotSeparated(static_cast<float>(amount), style.unitFormat);
}

} // namespace

inline namespace ExtensionsUtil {

std::string ToShortUnitWithUnits(double value) {
    std::string unit;
    const std::string number = ToShortUnit(value, unit);
    return number + unit;
}

std::string ToShortUnit(double value, std::string& unitStr, std::string_view forcedFormat) {
    if (!forcedFormat.empty()) {
        return ProcessUnit(value, {forcedFormat, forcedFormat}, unitStr);
    }
    // Rounds to cents before testing for a whole number: 4.999 becomes 500 cents and reads "5",
    // while 12.5 leaves 50 cents over and reads "12.50".
    const bool isWholeInCents = std::fmod(Round(value * 100), 100) == 0;
    return ProcessUnit(value, {isWholeInCents ? "N0" : DecimalsUnderHundred(value), "N2"}, unitStr);
}

std::string ToShortNoDecimalsUnit(double value, std::string& unitStr) {
    return ProcessUnit(value, {"N0", "N0"}, unitStr);
}

std::string ToShortNeverDecimalsInUnit(double value, std::string& unitStr) {
    return ToShortNoDecimalsUnit(value, unitStr);
}

std::string ToShortNoDecimalsInUnit(double value, std::string& unitStr) {
    return ProcessUnit(value, {DecimalsUnderHundred(value), "N0"}, unitStr);
}

std::string ToLongUnit(double value, std::string& unitStr) {
    return ProcessUnit(value, {"N0", "N2", GetUnitLongName}, unitStr);
}

std::string ToLongNoDecimalsUnit(double value, std::string& unitStr) {
    return ProcessUnit(value, {"N0", "N0", GetUnitLongName}, unitStr);
}

std::string ToLongUnitSB(double value, std::string& valueResult) {
    // The text for an infinite amount is to stand alone, so what the caller has gathered so far is
    // dropped.
    if (value == std::numeric_limits<double>::infinity()) {
        valueResult.clear();
    }
    std::string unit;
    valueResult += ProcessUnit(value, {DecimalsUnderHundred(value), "N2", GetUnitLongName}, unit);
    return unit;
}

std::string ToPerSecondUnit(double value, std::string& unitStr) {
    return ProcessUnit(value, {DecimalsUnderHundred(value), "N2", GetUnitShortName, "/sec"}, unitStr);
}

std::string ToNoDecimalsPerMinuteUnit(double value, std::string& unitStr) {
    return ProcessUnit(value, {"N0", "N0", GetUnitShortName, "/min"}, unitStr);
}

// The unit is dropped, so 250000000 gives "250".
std::string ToNoDecimalsNoUnit(double value) {
    std::string unit;
    return ToShortNoDecimalsUnit(value, unit);
}

// The value is not used here, but the signature has to match `Style::unitName`; `GetUnitLongName`
// needs the value for the plural.
std::string GetUnitShortName(double unitValue, UNIT unit) {
    // Those that mean another number in some languages have a text.
    const std::string key = "CM_" + UnitNames[static_cast<int>(unit)] + "_SHORT";
    return Localization::Has(key, "COMMON") ? Localization::Get(key, "COMMON") : UnitShortNames[static_cast<int>(unit)];
}

// For millions, 1.5 asks for "CM_MILLIONS" and exactly 1 for "CM_MILLION".
std::string GetUnitLongName(double unitValue, UNIT unit) {
    return Localization::Get("CM_" + UnitNames[static_cast<int>(unit)] + (unitValue == 1 ? "" : "S"), "COMMON");
}

} // namespace ExtensionsUtil

} // namespace game
