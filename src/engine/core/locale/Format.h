#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Error.h"
#include "engine/core/locale/Culture.h"

#include <array>
#include <concepts>
#include <cstdint>
#include <span>
#include <variant>

namespace engine {

/// A pattern that cannot be followed, or a text that is not the number it should be.
class FormatError : public Error {
public:
    using Error::Error;
};

/// A value on its way into a text: a number, a bool, a text, an enumeration with names, or anything that has
/// `ToString()`.
class FormatArgument {
public:
    FormatArgument(std::string text) : _value(std::move(text)) {}
    FormatArgument(std::string_view text) : _value(std::string(text)) {}
    FormatArgument(const char* text) : _value(std::string(text)) {}
    FormatArgument(float number) : _value(number) {}
    FormatArgument(double number) : _value(number) {}
    template <std::integral Integer>
    FormatArgument(Integer number) : _value(static_cast<int64_t>(number)) {
        if constexpr (std::same_as<Integer, bool>) {
            _value = number ? "True" : "False";
        }
    }
    template <class Enumeration>
        requires std::is_enum_v<Enumeration>
    FormatArgument(Enumeration value) : _value(EnumName(value)) {}
    template <class T>
        requires requires(const T& value) { std::string(value.ToString()); }
    FormatArgument(const T& value) : _value(std::string(value.ToString())) {}

    /// See FormatNumber for the patterns. A text ignores the pattern.
    std::string Write(std::string_view pattern, const Culture& culture) const;

private:
    std::variant<std::string, int64_t, float, double> _value;
};

/// A number as text. Halves round away from zero.
///
///     (none)  the shortest text that reads back  1234.5     N2    grouped, 2 decimals      1,234.50
///     F1      1 decimal                          1234.5     D3    at least 3 digits        007
///     P0      percent                            50 %       C C0  money                    $1,234.50
///     X2      hexadecimal                        0A         E2    exponent                 1.23E+003
///     00  0.##  #,0.00  0%  +0;-0                "0" is a digit, "#" a digit if needed, "," groups, "%" scales
inline std::string FormatNumber(const FormatArgument& number, std::string_view pattern = {},
                                const Culture& culture = Culture::Current()) {
    return number.Write(pattern, culture);
}

std::string FormatList(const Culture& culture, std::string_view format, std::span<const FormatArgument> arguments);

/// Fills the places "{0}", "{1:N2}" and "{2,8}" (padded) of a text; "{{" and "}}" are braces.
/// Throws FormatError for a broken place or one without an argument.
template <class... Arguments>
std::string Format(const Culture& culture, std::string_view format, const Arguments&... arguments) {
    const std::array<FormatArgument, sizeof...(Arguments)> list{FormatArgument(arguments)...};
    return FormatList(culture, format, list);
}

/// The same in the current culture.
template <class... Arguments>
std::string Format(std::string_view format, const Arguments&... arguments) {
    return Format(Culture::Current(), format, arguments...);
}

/// Reads an `int`, `int64_t`, `float` or `double`, allowing blanks around it and a sign; a real may also have group
/// separators and an exponent. Gives nothing for any other text, and for a number that does not fit.
template <class Number>
std::optional<Number> TryParseNumber(std::string_view text, const Culture& culture = Culture::Invariant());

/// The same, but throws FormatError.
template <class Number>
Number ParseNumber(std::string_view text, const Culture& culture = Culture::Invariant()) {
    if (const auto number = TryParseNumber<Number>(text, culture)) {
        return *number;
    }
    throw FormatError("\"" + std::string(text) + "\" is not a number");
}

} // namespace engine
