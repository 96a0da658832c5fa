#pragma once

#include "engine/core/locale/Format.h"
#include "game/Game.h"

// Small operations on names and lists of texts.
namespace game {

inline namespace StringExtensions {

/// "MyEventName" is "My_Event_Name", and "Step done" is "Step_done".
std::string ToDashSeparated(std::string_view text);

/// The member named by the text as it is, in upper case or in lower case. Numbers are not accepted.
template <class T>
T ToEnum(std::string_view strEnumValue, T defaultValue = T()) {
    const EnumInfo& members = EnumInfoOf(defaultValue);
    for (const std::string& name : {std::string(strEnumValue), ToUpper(strEnumValue), ToLower(strEnumValue)}) {
        if (const int index = members.Names().IndexOf(name); index >= 0) {
            return static_cast<T>(members.Values()[index]);
        }
    }
    return defaultValue;
}

} // namespace StringExtensions

inline namespace StringArrayExtensions {

/// Each throws a `FormatError` when a text is not a number.
List<int> ToIntegersArray(const List<std::string>& texts);
List<float> ToFloatArray(const List<std::string>& texts);

} // namespace StringArrayExtensions

inline namespace EnumerableExtensions {

/// Joins numbers, texts, or things that have a `ToString`.
template <class Sequence>
std::string ToReadableString(const Sequence& sequence, std::string_view separator) {
    List<std::string> texts;
    for (const auto& element : sequence) {
        if constexpr (requires { element->ToString(); }) {
            texts.Add(element ? element->ToString() : "");
        } else {
            texts.Add(FormatArgument(element).Write({}, Culture::Current()));
        }
    }
    return Join(texts, separator);
}

} // namespace EnumerableExtensions

namespace StringUtils {

/// "GOLD_COINS" is "goldCoins" and "GoldCoins".
std::string ToCamelCase(std::string_view text);
std::string ToPascalCase(std::string_view text);

} // namespace StringUtils

namespace CultureInfoUtils {

template <class T>
std::string ConvertToInvariantString(T enumValue) {
    return EnumName(enumValue);
}

} // namespace CultureInfoUtils

namespace ConsoleUtils {

/// Wraps a text in a rich-text colour tag.
std::string AddColor(std::string_view text, Color color);

} // namespace ConsoleUtils
} // namespace game
