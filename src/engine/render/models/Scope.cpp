/*
 * Resolves the text of a model's attributes into words and numbers. A text is split into words,
 * alternatives are chosen, names are replaced by their values, and what remains may be worked out
 * by a small recursive parser that looks names up in the same scope. Scopes form a chain through a
 * pointer to the outer one, and lookups walk it outwards. The whole chain shares one dice state by
 * reference, so the order in which words are expanded and evaluated decides which random numbers
 * they get.
 */
#include "engine/render/models/Scope.h"

#include <fmt/core.h>
#include <glm/trigonometric.hpp>

#include <charconv>
#include <cmath>
#include <stdexcept>

namespace engine::models {
namespace {

// Keeps empty pieces and returns at least one, so Choose can take a remainder by the count. The
// pieces point into the text.
std::vector<std::string_view> SplitAt(std::string_view text, char separator) {
    std::vector<std::string_view> pieces;
    for (size_t end; (end = text.find(separator)) != text.npos; text.remove_prefix(end + 1)) {
        pieces.push_back(text.substr(0, end));
    }
    pieces.push_back(text);
    return pieces;
}

/// Splits at spaces and commas, except between brackets.
std::vector<std::string_view> SplitOutsideBrackets(std::string_view text) {
    std::vector<std::string_view> words;
    size_t start = 0;
    int depth = 0;
    // The loop runs one step past the end and sees a space there, which flushes the last word even
    // if a bracket was left open. For example, `1 2,max(a, b)` becomes `1`, `2`, `,` and `max(a,
    // b)`.
    for (size_t i = 0; i <= text.size(); ++i) {
        char character = i < text.size() ? text[i] : ' ';
        depth += (character == '(') - (character == ')');
        bool isBreak = std::isspace(static_cast<unsigned char>(character)) || character == ',';
        if (!isBreak || (depth > 0 && i < text.size())) {
            continue;
        }
        if (i > start) {
            words.push_back(text.substr(start, i - start));
        }
        if (character == ',') {
            words.push_back(",");
        }
        start = i + 1;
    }
    return words;
}

/// Reads one word of arithmetic by recursive descent. Anything that it cannot read comes out as NaN.
class Arithmetic {
public:
    Arithmetic(std::string_view text, const Scope& scope) : _rest(text), _scope(scope) {}

    float Whole() {
        float value = Sum();
        // Text left over means that the word was not purely arithmetic, as with `2 3`. Trailing
        // spaces are gone by now, because Take skips them before it looks.
        return _rest.empty() ? value : NAN;
    }

private:
    // Drops leading spaces even when the character does not match. Factor relies on this, since
    // reading a number does not skip spaces.
    bool Take(char character) {
        while (_rest.starts_with(' ')) {
            _rest.remove_prefix(1);
        }
        bool isNext = _rest.starts_with(character);
        _rest.remove_prefix(isNext ? 1 : 0);
        return isNext;
    }

    float Sum() {
        // The loop groups from the left: `8-3-2` goes from 8 to 5 to 3. Products are read first
        // and so bind tighter.
        for (float value = Product();;) {
            if (Take('+')) {
                value += Product();
            } else if (Take('-')) {
                value -= Product();
            } else {
                return value;
            }
        }
    }

    float Product() {
        for (float value = Factor();;) {
            if (Take('*')) {
                value *= Factor();
            } else if (Take('/')) {
                value /= Factor();
            } else if (Take('%')) {
                value = std::fmod(value, Factor());
            } else {
                return value;
            }
        }
    }

    float Factor() {
        if (Take('-')) {
            return -Factor();
        }
        if (Take('(')) {
            float value = Sum();
            return Take(')') ? value : NAN;
        }
        if (!_rest.empty() && std::isalpha(static_cast<unsigned char>(_rest.front()))) {
            std::string_view name = Name();
            return Take('(') ? Call(name) : Variable(name);
        }
        // A failed read consumes nothing and leaves the NaN, which then spreads through the sums
        // and products around it.
        float number = NAN;
        _rest.remove_prefix(std::from_chars(_rest.begin(), _rest.end(), number).ptr - _rest.begin());
        return number;
    }

    std::string_view Name() {
        auto end = std::ranges::find_if_not(_rest, [](unsigned char c) { return std::isalnum(c) || c == '_'; });
        std::string_view name(_rest.begin(), end);
        _rest.remove_prefix(name.size());
        return name;
    }

    // The value has to be a single word that starts with a number, since it is not worked out as
    // arithmetic. A name that stands for `h/2` gives NaN here, so formulas should be settled
    // before they are stored.
    float Variable(std::string_view name) const {
        const Words* value = _scope.Find(name);
        if (!value || value->size() != 1) {
            return NAN;
        }
        float number = NAN;
        std::from_chars(value->front().data(), value->front().data() + value->front().size(), number);
        return number;
    }

    float Call(std::string_view function) {
        float first = Sum();
        // A missing second argument is NaN, so `min(2)` comes out as NaN too, while functions of
        // one argument ignore it.
        float second = Take(',') ? Sum() : NAN;
        if (!Take(')')) {
            return NAN;
        }
        // Handled apart from the table, which computes all its results on each call: a roll in
        // there would advance the dice for `sin` as well.
        if (function == "rand") {
            return first + (second - first) * _scope.Roll();
        }
        const std::pair<std::string_view, float> results[] = {{"sin", std::sin(glm::radians(first))},
                                                              {"cos", std::cos(glm::radians(first))},
                                                              {"abs", std::abs(first)},
                                                              {"floor", std::floor(first)},
                                                              {"sqrt", std::sqrt(first)},
                                                              {"min", first < second ? first : second},
                                                              {"max", first > second ? first : second}};
        auto found = std::ranges::find(results, function, &std::pair<std::string_view, float>::first);
        return found != std::end(results) ? found->second : NAN;
    }

    std::string_view _rest;
    const Scope& _scope;
};

} // namespace

Scope Scope::ForModel(const Scope& user) {
    return Scope(user._dice);
}

// The result points at this scope, so this scope must also stay at its address while the inner one
// is in use. Names set here later are still seen.
Scope Scope::Inner() const {
    Scope inner(_dice);
    inner._outer = this;
    return inner;
}

// Adds without replacing; Find searches from the back, so the latest value of a name wins. Adding
// may move the stored values, so pointers from an earlier Find must not be kept across it.
void Scope::Set(std::string name, Words value) {
    _values.emplace_back(std::move(name), std::move(value));
}

void Scope::SetNumber(std::string name, float value) {
    // The shortest text that reads back as the same float, so a counter loses nothing on the way
    // through words.
    Set(std::move(name), {fmt::format("{}", value)});
}

Words Scope::Expand(std::string_view text) const {
    Words words;
    for (std::string_view written : SplitOutsideBrackets(text)) {
        std::string_view word = Choose(written);

        // A colour keeps its marks for lighter and darker when its name is replaced.
        size_t nameLength = word.find_last_not_of("+-") + 1;
        // With `wall` standing for `brown`, `wall+` becomes `brown+`. In `h-1` the minus is not at
        // the end, so the whole word is looked up, not found, and left for Evaluate. Replacements
        // are not looked up again.
        const Words* value = Find(word.substr(0, nameLength));
        if (!value) {
            words.emplace_back(word);
            continue;
        }
        for (const std::string& replacement : *value) {
            words.push_back(replacement + std::string(word.substr(nameLength)));
        }
    }
    return words;
}

// Names are worked out here, while this scope can still resolve them. With `h` at 3, `h/2` becomes
// `1.5`; words that are not arithmetic stay as they are.
Words Scope::Settle(std::string_view text) const {
    Words words = Expand(text);
    for (std::string& word : words) {
        if (auto number = Evaluate(word)) {
            word = fmt::format("{}", *number);
        }
    }
    return words;
}

std::optional<float> Scope::Evaluate(std::string_view word) const {
    float value = Arithmetic(word, *this).Whole();
    // Infinity counts as a failure too, so `1/0` yields nothing.
    return std::isfinite(value) ? std::optional(value) : std::nullopt;
}

std::string Scope::Interpolate(std::string_view text) const {
    size_t open = text.find('{');
    // Without an opening brace the search starts at the end and finds nothing, so plain text and
    // an unclosed brace both come back unchanged. With `i` at 2, `wheel{i+1}` becomes `wheel3`,
    // and the rest is handled by recursion.
    size_t close = text.find('}', open);
    if (close == text.npos) {
        return std::string(text);
    }
    auto value = Evaluate(text.substr(open + 1, close - open - 1));
    if (!value) {
        throw std::invalid_argument(fmt::format("cannot work out the name '{}'", text));
    }
    return fmt::format("{}{}{}", text.substr(0, open), *value, Interpolate(text.substr(close + 1)));
}

const Words* Scope::Find(std::string_view name) const {
    for (auto value = _values.rbegin(); value != _values.rend(); ++value) {
        if (value->first == name) {
            return &value->second;
        }
    }
    return _outer ? _outer->Find(name) : nullptr;
}

// A linear congruential step that relies on unsigned wrap-around. The low 8 bits, the least random
// ones, are dropped; the other 24 fit a float exactly, so the result cannot round up to 1. The
// method is const but still advances the shared dice.
float Scope::Roll() const {
    _dice = _dice * 1664525u + 1013904223u;
    return static_cast<float>(_dice >> 8) / (1 << 24);
}

std::string_view Scope::Choose(std::string_view word) const {
    if (word.find('|') != word.npos) {
        auto choices = SplitAt(word, '|');
        // With `i` at 4, `a|b|c` gives index 4 % 3 = 1, so `b`. Without a counter the first choice
        // is taken, and a negative counter loses its sign, since an index cannot be negative.
        return choices[static_cast<size_t>(std::abs(Evaluate("i").value_or(0))) % choices.size()];
    }
    if (word.find('?') != word.npos) {
        auto choices = SplitAt(word, '?');
        // A roll of 0.7 among three choices gives 2.1 and so the last one.
        return choices[static_cast<size_t>(Roll() * choices.size())];
    }
    return word;
}

} // namespace engine::models
