/*
 * Writes numbers by pattern, fills the places of a text and reads numbers back. FormatList finds
 * each place, FillPlace splits it into index, width and pattern, and FormatArgument::Write passes
 * the stored value to WriteValue, which chooses between a letter pattern and a picture. Both work
 * on a Decimal, which holds the digits as text, so rounding and grouping are edits of a string.
 * Rounding has to come before the sign or the exponent is read, since it can change both.
 */
#include "engine/core/locale/Format.h"

#include <fmt/core.h>

#include <algorithm>
#include <cctype>
#include <charconv>
#include <cmath>
#include <vector>

namespace engine {
namespace {

constexpr int UsualDecimals = 2;
constexpr int UsualExponentDecimals = 6;
constexpr int DigitsPerGroup = 3;
// Bounds the padding that a single place can ask for.
constexpr int WidestPlace = 1000;
/// From this many digits on, and below this power of ten, a plain real is written with an exponent.
constexpr int PlainDigitsOfFloat = 7;
constexpr int PlainDigitsOfDouble = 15;
constexpr int SmallestPlainExponent = -4;

template <class Integer>
std::optional<Integer> ReadAll(std::string_view text) {
    Integer number{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text has to be used up, so "12a" gives nothing, and neither does a number too
    // large for the type.
    return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

/// A finite number as its decimal digits. Rounding these, not the binary value, makes 1.005 round up as it reads.
class Decimal {
public:
    // 1200 becomes the digits "12" with the point after 4. The sign is cut from the text rather
    // than by negating, which would overflow for the lowest int64_t.
    explicit Decimal(int64_t number) : _digits(std::to_string(number)) {
        TakeSign();
        _point = static_cast<int>(_digits.size());
        TrimZeros();
    }

    // The number must be finite, as "inf" and "nan" are written without the exponent that is split
    // off here. Without a precision, to_chars gives the fewest digits that read back: 1234.5 is
    // "1.2345e+03", kept as "12345" with the point after 4.
    template <std::floating_point Real>
    explicit Decimal(Real number) {
        char text[32];
        const std::string_view written(text,
                                       std::to_chars(text, std::end(text), number, std::chars_format::scientific).ptr);
        const size_t exponent = written.find('e');
        _digits = written.substr(0, exponent);
        std::erase(_digits, '.');
        // By now only the mantissa is left, so the minus of an exponent cannot be taken for the
        // number's sign.
        TakeSign();
        _point = std::stoi(std::string(written.substr(exponent + 1))) + 1;
        TrimZeros();
    }

    bool IsZero() const { return _digits.empty(); }
    // A negative number that was rounded to zero loses its sign here: -0.004 with two decimals is
    // "0.00".
    bool IsNegative() const { return _isNegative && !IsZero(); }
    std::string Sign() const { return IsNegative() ? "-" : ""; }
    int Exponent() const { return IsZero() ? 0 : _point - 1; }

    void MultiplyByPowerOfTen(int power) { _point += IsZero() ? 0 : power; }
    // For 0.006 the point is at -2, so two decimals keep 0 figures and the 6 still rounds up to
    // 0.01. For 0.0006 the figures are -1, and the result is zero.
    void RoundToDecimals(int decimals) { RoundToFigures(_point + decimals); }

    void RoundToFigures(int figures) {
        if (figures >= static_cast<int>(_digits.size())) {
            return;
        }
        // Looking at the first dropped digit is enough: 1.005 to two decimals has the digits
        // "1005", keeps three, sees the 5 and gives 1.01.
        const bool roundsUp = figures >= 0 && _digits[figures] >= '5';
        _digits.resize(std::max(figures, 0));
        if (roundsUp) {
            AddOneToLastDigit();
        }
        TrimZeros();
    }

    /// The digits before the point, without a sign.
    std::string Whole(int leastDigits, std::string_view groupSeparator = {}) const {
        std::string text;
        // Places are counted down to the point. 1234567 gets a separator after places 7 and 4, and
        // none after place 1. Places beyond the stored digits, on either side, come out as zeros.
        for (int place = std::max(_point, leastDigits); place > 0; --place) {
            text += DigitAt(_point - place);
            if (place > 1 && place % DigitsPerGroup == 1) {
                text += groupSeparator;
            }
        }
        return text;
    }

    /// The point and the digits after it; nothing when there are none.
    std::string Fraction(int leastDigits, const Culture& culture) const {
        // With the point at -1, the digit "5" needs two places and gives ".05".
        const int count = std::max(static_cast<int>(_digits.size()) - _point, leastDigits);
        std::string text = count > 0 ? culture.decimalSeparator : "";
        for (int place = 0; place < count; ++place) {
            text += DigitAt(_point + place);
        }
        return text;
    }

private:
    char DigitAt(int index) const {
        return index >= 0 && index < static_cast<int>(_digits.size()) ? _digits[index] : '0';
    }

    void TakeSign() { _isNegative = std::erase(_digits, '-') > 0; }

    void AddOneToLastDigit() {
        // Nines at the end turn into zeros, which are not stored, so they are dropped and the
        // digit before them goes up: "129" becomes "13". If only nines were there, a new 1 appears
        // and the point moves: 9.996 to two decimals goes from "999" to "1" with the point after
        // 2, which is 10.00.
        _digits.erase(_digits.find_last_not_of('9') + 1);
        if (_digits.empty()) {
            _digits = "1";
            ++_point;
        } else {
            ++_digits.back();
        }
    }

    void TrimZeros() {
        _digits.erase(_digits.find_last_not_of('0') + 1);
        // Zero has one form, no digits and the point at 0, which the other methods rely on.
        if (IsZero()) {
            _point = 0;
        }
    }

    // The digits without sign, point or zeros at either end; empty for zero. The first one is
    // never 0, which is why Exponent() can be read off the point.
    std::string _digits;
    /// How many of the digits stand before the point.
    int _point = 0;
    // May stay set after rounding to zero, so ask IsNegative() instead.
    bool _isNegative = false;
};

std::string WriteFixed(Decimal number, int decimals, std::string_view groupSeparator, const Culture& culture) {
    number.RoundToDecimals(decimals);
    return number.Sign() + number.Whole(1, groupSeparator) + number.Fraction(decimals, culture);
}

std::string WriteWithExponent(Decimal number, int leastDecimals, int exponentDigits, const Culture& culture) {
    const int exponent = number.Exponent();
    // Moves the point behind the first digit: 1234.5 has exponent 3 and becomes 1.2345. The
    // exponent has to be read before this.
    number.MultiplyByPowerOfTen(-exponent);
    // The width includes the exponent's sign, hence the extra 1: two digits give "E+03".
    return number.Sign() + number.Whole(1) + number.Fraction(leastDecimals, culture) +
           fmt::format("E{:+0{}}", exponent, exponentDigits + 1);
}

std::string WritePlain(const Decimal& number, int mostDigits, const Culture& culture) {
    // With 15 digits, 1e15 is written as "1E+15", 0.0001 stays plain and 0.00001 becomes "1E-05".
    if (number.Exponent() >= mostDigits || number.Exponent() < SmallestPlainExponent) {
        return WriteWithExponent(number, 0, 2, culture);
    }
    return number.Sign() + number.Whole(1) + number.Fraction(0, culture);
}

/// The text around the digits of a picture, less the quotes and backslashes that protect it.
std::string Literal(std::string_view text) {
    std::string literal(text);
    std::erase_if(literal, [](char character) { return character == '\'' || character == '\\'; });
    return literal;
}

/// Follows a picture of the number, such as "#,0.0#" or "x0%". The sign is left to the caller.
std::string WriteDigitsByPicture(Decimal& number, std::string_view picture, const Culture& culture) {
    const size_t first = picture.find_first_of("0#.");
    const size_t last = picture.find_last_of("0#");
    // A picture without digit places is plain text, such as the "none" in "0;-0;none".
    if (last == std::string_view::npos) {
        return Literal(picture);
    }
    const std::string_view digits = picture.substr(first, last + 1 - first);
    const std::string_view whole = digits.substr(0, digits.find('.'));
    const std::string_view fraction = digits.substr(std::min(whole.size() + 1, digits.size()));

    if (picture.find('%') != std::string_view::npos) {
        // Scaling comes before rounding, so that "0%" makes 13% of 0.126 and not 0%.
        number.MultiplyByPowerOfTen(2);
    }
    number.RoundToDecimals(static_cast<int>(fraction.size()));
    const bool isGrouped = whole.find(',') != std::string_view::npos;
    const int leastDigits = static_cast<int>(std::count(whole.begin(), whole.end(), '0'));
    // The last "0" decides how many decimals are forced: "0#" forces one and allows two. Without
    // any "0", npos + 1 wraps to 0.
    const int leastDecimals = static_cast<int>(fraction.find_last_of('0') + 1);
    return Literal(picture.substr(0, first)) + number.Whole(leastDigits, isGrouped ? culture.groupSeparator : "") +
           number.Fraction(leastDecimals, culture) + Literal(picture.substr(last + 1));
}

/// A pattern may hold a second picture for negative numbers and a third for zero, each after a ";".
std::string WriteByPicture(Decimal number, std::string_view pattern, const Culture& culture) {
    std::vector<std::string_view> pictures;
    // A ";" at the very end adds an empty picture, because start may equal the size. There is thus
    // at least one picture.
    for (size_t start = 0; start <= pattern.size(); start += pictures.back().size() + 1) {
        pictures.push_back(pattern.substr(start, pattern.find(';', start) - start));
    }
    if (number.IsZero() && pictures.size() > 2) {
        return WriteDigitsByPicture(number, pictures[2], culture);
    }
    if (number.IsNegative() && pictures.size() > 1) {
        // This picture brings its own sign, if any: "+0;-0" writes -5 as "-5" from the text before
        // the digit.
        return WriteDigitsByPicture(number, pictures[1], culture);
    }
    // This call rounds the number in place, so it has to come before Sign(). Otherwise -0.001 by
    // "0.00" would be "-0.00".
    const std::string digits = WriteDigitsByPicture(number, pictures[0], culture);
    return number.Sign() + digits;
}

template <class Number>
std::string WriteByLetter(Number value, char letter, std::optional<int> count, const Culture& culture) {
    Decimal number(value);
    switch (std::toupper(letter)) {
    case 'N':
        return WriteFixed(number, count.value_or(UsualDecimals), culture.groupSeparator, culture);
    case 'F':
        return WriteFixed(number, count.value_or(UsualDecimals), "", culture);
    case 'P':
        number.MultiplyByPowerOfTen(2);
        return WriteFixed(number, count.value_or(UsualDecimals), culture.groupSeparator, culture) + " %";
    case 'C':
        // The detour through text gives a float its short decimal value: 0.1f becomes the double
        // 0.1, not 0.10000000149. It is written in the invariant culture because ParseNumber reads
        // that by default.
        return culture.FormatMoney(ParseNumber<double>(WritePlain(number, PlainDigitsOfDouble, Culture::Invariant())),
                                   count);
    case 'E':
        // One figure stands before the point, hence the extra 1. Rounding first lets the exponent
        // grow: 9.996 with two decimals is "1.00E+001".
        number.RoundToFigures(count.value_or(UsualExponentDecimals) + 1);
        return WriteWithExponent(number, count.value_or(UsualExponentDecimals), 3, culture);
    case 'G':
    case 'R':
        // An empty count compares as less than 0, so "G" and "G0" both go on to the full number
        // below.
        if (count > 0) {
            number.RoundToFigures(*count);
            return WritePlain(number, *count, culture);
        }
        if constexpr (std::integral<Number>) {
            return std::to_string(value);
        }
        return WritePlain(number, std::same_as<Number, float> ? PlainDigitsOfFloat : PlainDigitsOfDouble, culture);
    }
    if constexpr (std::integral<Number>) {
        switch (letter) {
        case 'D':
        case 'd':
            // The sign does not count as a digit: -7 by "D3" is "-007".
            return number.Sign() + number.Whole(std::max(count.value_or(1), 1));
        case 'X':
            return fmt::format("{:0{}X}", value, count.value_or(1));
        case 'x':
            return fmt::format("{:0{}x}", value, count.value_or(1));
        }
    }
    throw FormatError("The pattern \"{}\" does not suit the number {}", letter, value);
}

template <class Number>
std::string WriteValue(Number value, std::string_view pattern, const Culture& culture) {
    // These have no decimal digits and must be caught before a Decimal is made.
    if (std::isnan(value)) {
        return "NaN";
    }
    if (std::isinf(value)) {
        return value < 0 ? "-Infinity" : "Infinity";
    }
    if (pattern.empty()) {
        return WriteByLetter(value, 'G', std::nullopt, culture);
    }
    // Counts run from 0 to 255; anything else after the letter makes the pattern a picture. "x0"
    // is therefore hexadecimal, but "x0%" is a picture.
    const std::optional<uint8_t> count = ReadAll<uint8_t>(pattern.substr(1));
    if (std::isalpha(static_cast<unsigned char>(pattern[0])) && (count || pattern.size() == 1)) {
        return WriteByLetter(value, pattern[0], count, culture);
    }
    return WriteByPicture(Decimal(value), pattern, culture);
}

// The visitor in Write comes here for texts, which include bools, enumerations and values with
// ToString(), as FormatArgument stores them all as strings.
std::string WriteValue(const std::string& text, std::string_view, const Culture&) {
    return text;
}

/// Fills one place, given what stands between its braces: "index,width:pattern".
std::optional<std::string> FillPlace(std::string_view place, std::span<const FormatArgument> arguments,
                                     const Culture& culture) {
    // Only the first ":" divides, so a pattern may hold commas and colons of its own, as in
    // "{0:#,0}".
    const std::string_view head = place.substr(0, place.find(':'));
    const std::string_view pattern = place.substr(std::min(head.size() + 1, place.size()));
    const size_t comma = head.find(',');
    const auto index = TryParseNumber<int>(head.substr(0, comma));
    const auto width = comma == std::string_view::npos ? 0 : TryParseNumber<int>(head.substr(comma + 1));
    // The lower limit on the width also keeps the negation below from overflowing.
    if (!index || *index < 0 || *index >= std::ssize(arguments) || !width || *width < -WidestPlace ||
        *width > WidestPlace) {
        return std::nullopt;
    }
    const std::string text = arguments[*index].Write(pattern, culture);
    if (*width == 0) {
        return text;
    }
    // A negative width pads on the right, a positive one on the left. A longer text is not cut.
    return *width < 0 ? fmt::format("{:<{}}", text, -*width) : fmt::format("{:>{}}", text, *width);
}

void ReplaceEach(std::string& text, std::string_view from, std::string_view to) {
    // The search goes on behind the inserted text, so a replacement is not replaced again. An
    // empty separator ends the loop at once.
    for (size_t at = text.find(from); !from.empty() && at != std::string::npos; at = text.find(from, at + to.size())) {
        text.replace(at, from.size(), to);
    }
}

} // namespace

std::string FormatArgument::Write(std::string_view pattern, const Culture& culture) const {
    return std::visit([&](const auto& value) { return WriteValue(value, pattern, culture); }, _value);
}

std::string FormatList(const Culture& culture, std::string_view format, std::span<const FormatArgument> arguments) {
    std::string text;
    for (size_t at = 0; at < format.size(); ++at) {
        const char character = format[at];
        if (character != '{' && character != '}') {
            text += character;
            continue;
        }
        if (format.substr(at + 1).starts_with(character)) {
            text += format[++at];
            continue;
        }
        const size_t end = format.find('}', at);
        // A lone "}" finds itself as the end, so it is no place and the text is refused. A place
        // ends at the first "}", so a pattern cannot contain one.
        const bool isPlace = end != std::string_view::npos && end > at;
        const auto filled = isPlace ? FillPlace(format.substr(at + 1, end - at - 1), arguments, culture) : std::nullopt;
        if (!filled) {
            throw FormatError("\"{}\" cannot be filled with {} arguments", format, arguments.size());
        }
        // The filled text is not scanned again, so braces inside an argument stay as they are.
        text += *filled;
        at = end;
    }
    return text;
}

template <class Number>
std::optional<Number> TryParseNumber(std::string_view text, const Culture& culture) {
    constexpr std::string_view Blanks = " \t\r\n";
    text.remove_prefix(std::min(text.find_first_not_of(Blanks), text.size()));
    text = text.substr(0, text.find_last_not_of(Blanks) + 1);
    // from_chars does not accept a leading plus. "+-5" keeps its plus and so fails.
    if (text.starts_with('+') && !text.starts_with("+-")) {
        text.remove_prefix(1);
    }
    std::string plain(text);
    if constexpr (std::floating_point<Number>) {
        // Groups go first: in German "1.234,5" becomes "1234,5" and then "1234.5". The other way
        // round, the new decimal point would be removed as a group separator.
        ReplaceEach(plain, culture.groupSeparator, "");
        ReplaceEach(plain, culture.decimalSeparator, ".");
    }
    return ReadAll<Number>(plain);
}

// The template's body is only in this file, so another number type needs its own line here to
// link.
template std::optional<int> TryParseNumber(std::string_view, const Culture&);
template std::optional<int64_t> TryParseNumber(std::string_view, const Culture&);
template std::optional<float> TryParseNumber(std::string_view, const Culture&);
template std::optional<double> TryParseNumber(std::string_view, const Culture&);

} // namespace engine
