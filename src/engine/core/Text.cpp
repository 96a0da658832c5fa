/*
 * Searches, splits, converts and formats text byte by byte, without a locale. The parsers trim
 * their input through one helper that returns a view, and the number parsers share a template that
 * accepts a text only if it is used up to its end. Formatting goes the other way: it picks a
 * notation by magnitude, and its result passes through the same upper-casing that callers use.
 */
#include "engine/core/Text.h"

#include <charconv>
#include <cmath>

namespace engine {

namespace {

constexpr std::string_view Blanks = " \t\r\n\f\v";

// Bytes outside A to Z pass unchanged, so the bytes of a multi-byte UTF-8 character stay intact.
char Lower(char letter) {
    return letter >= 'A' && letter <= 'Z' ? static_cast<char>(letter - 'A' + 'a') : letter;
}

char Upper(char letter) {
    return letter >= 'a' && letter <= 'z' ? static_cast<char>(letter - 'a' + 'A') : letter;
}

// The result is a view into the caller's text, so it must not outlive that.
std::string_view Trimmed(std::string_view text) {
    const size_t first = text.find_first_not_of(Blanks);
    return first == std::string_view::npos ? "" : text.substr(first, text.find_last_not_of(Blanks) - first + 1);
}

template <class Number>
std::optional<Number> ParseNumber(std::string_view text) {
    text = Trimmed(text);
    // std::from_chars takes a minus sign but no plus, so one plus is dropped. "+-5" keeps its plus
    // and therefore fails instead of reading as -5.
    if (text.starts_with('+') && !text.starts_with("+-")) {
        text.remove_prefix(1);
    }
    Number number{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // A number out of range sets an error, and "12px" stops at the "p", short of the end; both
    // give no value.
    return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

/// Plain notation from 0.0001 up to `plainBelow`, and scientific outside.
template <class Real>
std::string ShortestText(Real value, Real plainBelow) {
    if (std::isnan(value)) {
        return "NaN";
    }
    if (std::isinf(value)) {
        return value > 0 ? "Infinity" : "-Infinity";
    }
    // For a float, 1234567 stays "1234567" while 10000000 becomes "1E+07". The limits also keep
    // the plain form short enough for the buffer.
    const bool isPlain = value == 0 || (std::abs(value) >= Real(1e-4) && std::abs(value) < plainBelow);
    char text[64];
    char* end =
        std::to_chars(text, std::end(text), value, isPlain ? std::chars_format::fixed : std::chars_format::scientific)
            .ptr;
    return ToUpper({text, end});
}

} // namespace

std::string ToLower(std::string_view text) {
    std::string lower(text);
    std::ranges::transform(lower, lower.begin(), Lower);
    return lower;
}

std::string ToUpper(std::string_view text) {
    std::string upper(text);
    std::ranges::transform(upper, upper.begin(), Upper);
    return upper;
}

bool EqualsIgnoreCase(std::string_view a, std::string_view b) {
    return std::ranges::equal(a, b, {}, Lower, Lower);
}

bool Contains(std::string_view text, std::string_view piece) {
    return text.find(piece) != std::string_view::npos;
}

std::string Trim(std::string_view text) {
    return std::string(Trimmed(text));
}

std::string Replace(std::string_view text, std::string_view from, std::string_view to) {
    std::string replaced;
    // The search goes on behind each match, so inserted text is not searched again: replacing "aa"
    // by "b" in "aaa" gives "ba". An empty `from` would match forever without moving on, hence the
    // test.
    for (size_t at; !from.empty() && (at = text.find(from)) != std::string_view::npos;) {
        replaced.append(text.substr(0, at)).append(to);
        text.remove_prefix(at + from.size());
    }
    return replaced.append(text);
}

List<std::string> Split(std::string_view text, char separator) {
    List<std::string> pieces;
    // "a,,b" gives "a", "" and "b"; what follows the last separator is added after the loop, even
    // when it is empty.
    for (size_t at; (at = text.find(separator)) != std::string_view::npos; text.remove_prefix(at + 1)) {
        pieces.Add(std::string(text.substr(0, at)));
    }
    pieces.Add(std::string(text));
    return pieces;
}

List<std::string> SplitWords(std::string_view text, std::string_view separators) {
    List<std::string> words;
    for (size_t start = 0; start < text.size();) {
        // Without a further separator the search gives npos, which is cut to the text's size;
        // `start` then passes the end and the loop stops.
        const size_t end = std::min(text.find_first_of(separators, start), text.size());
        if (const std::string_view word = Trimmed(text.substr(start, end - start)); !word.empty()) {
            words.Add(std::string(word));
        }
        start = end + 1;
    }
    return words;
}

std::string Join(const List<std::string>& pieces, std::string_view separator) {
    std::string joined;
    for (int index = 0; index < pieces.Count(); ++index) {
        joined.append(index > 0 ? separator : "").append(pieces[index]);
    }
    return joined;
}

std::optional<int> ParseInt(std::string_view text) {
    return ParseNumber<int>(text);
}

std::optional<int64_t> ParseInt64(std::string_view text) {
    return ParseNumber<int64_t>(text);
}

std::optional<float> ParseFloat(std::string_view text) {
    return ParseNumber<float>(text);
}

std::optional<double> ParseDouble(std::string_view text) {
    return ParseNumber<double>(text);
}

std::optional<bool> ParseBool(std::string_view text) {
    if (EqualsIgnoreCase(Trimmed(text), "true")) {
        return true;
    }
    // A text that is neither word, such as "1", gives no value rather than false.
    return EqualsIgnoreCase(Trimmed(text), "false") ? std::optional(false) : std::nullopt;
}

std::string ToText(float value) {
    return ShortestText(value, 1e7f);
}

std::string ToText(double value) {
    return ShortestText(value, 1e15);
}

} // namespace engine
