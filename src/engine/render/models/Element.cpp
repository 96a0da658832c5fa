/*
 * Reads typed values from the attributes of a model's element. The readers split an attribute into
 * words, and numbers pass through ToNumber(), which evaluates a word in the element's scope, so an
 * expression fits wherever a number does. Whatever does not fit ends in Refuse(), which throws
 * with the attribute, its text and what was expected.
 */
#include "engine/render/models/Element.h"

namespace engine::models {
namespace {

constexpr int LargestCount = 4096;
constexpr float LighterShare = 0.25f;
constexpr Vec4 DarkerFactor{0.84f, 0.83f, 0.87f, 1};

} // namespace

// Suffixes are peeled off from the end, so they stack, and the one next to the name applies first.
// A plus moves a quarter of the way to white, 0.4 becoming 0.55, and a minus multiplies by the
// darker factor; both keep alpha. The palette is asked before a '#' colour is parsed.
Vec4 ParseModelColor(std::string_view word, const Palette& palette) {
    if (word.ends_with('+') || word.ends_with('-')) {
        Vec4 base = ParseModelColor(word.substr(0, word.size() - 1), palette);
        return word.ends_with('+') ? glm::mix(base, Vec4(1, 1, 1, base.a), LighterShare) : base * DarkerFactor;
    }
    if (auto named = palette.find(word); named != palette.end()) {
        return named->second;
    }
    if (auto color = word.starts_with('#') ? Color::Parse(word) : std::nullopt) {
        return {color->r, color->g, color->b, color->a};
    }
    throw std::invalid_argument(fmt::format("'{}' is not a colour", word));
}

std::string Element::Word(const char* attribute, std::string fallback) const {
    if (!Has(attribute)) {
        return fallback;
    }
    Words words = WordsOf(attribute);
    // An attribute that is present must hold exactly one word; the fallback covers just a missing
    // one.
    if (words.size() != 1) {
        Refuse(attribute, "one word");
    }
    return words.front();
}

bool Element::Flag(const char* attribute) const {
    std::string word = Word(attribute, "false");
    // Besides true and false, a number or expression works, and anything but 0 switches the flag
    // on.
    return word == "true" || (word != "false" && ToNumber(word, attribute) != 0);
}

std::vector<float> Element::Numbers(const char* attribute) const {
    std::vector<float> numbers;
    for (const std::string& word : WordsOf(attribute)) {
        numbers.push_back(ToNumber(word, attribute));
    }
    return numbers;
}

float Element::Number(const char* attribute, float fallback) const {
    return Has(attribute) ? ToNumber(Word(attribute), attribute) : fallback;
}

int Element::Count(const char* attribute, int fallback, int least) const {
    // Rounds before checking, so 2.6 counts as 3. The range is checked while still a float,
    // because converting one that does not fit an int is undefined. The fallback has to pass the
    // same check.
    float count = std::round(Number(attribute, fallback));
    if (count < least || count > LargestCount) {
        Refuse(attribute, fmt::format("a number from {} to {}", least, LargestCount));
    }
    return static_cast<int>(count);
}

Vec2 Element::Pair(const char* attribute, Vec2 fallback) const {
    std::vector<float> numbers = Numbers(attribute);
    if (numbers.size() > 2) {
        Refuse(attribute, "one or two numbers");
    }
    // A single number is both front and back, so it fills both places.
    return numbers.empty() ? fallback : Vec2(numbers.front(), numbers.back());
}

Vec3 Element::Triple(const char* attribute, Vec3 fallback) const {
    std::vector<float> numbers = Numbers(attribute);
    if (numbers.size() == 2 || numbers.size() > 3) {
        Refuse(attribute, "one or three numbers");
    }
    // The middle index is 0 for one number and 1 for three, so "2" gives (2, 2, 2). Two numbers
    // are refused, as they leave one axis open.
    return numbers.empty() ? fallback : Vec3(numbers.front(), numbers[numbers.size() / 2], numbers.back());
}

std::vector<Vec3> Element::Points(const char* attribute) const {
    Words words = WordsOf(attribute);
    // Points are completed at commas, so an extra one completes the last point. A list that
    // already ends in a comma is therefore refused.
    words.push_back(",");
    std::vector<Vec3> points;
    std::vector<float> numbers;
    for (const std::string& word : words) {
        if (word != ",") {
            numbers.push_back(ToNumber(word, attribute));
            continue;
        }
        if (numbers.size() != 2 && numbers.size() != 3) {
            Refuse(attribute, "points of two or three numbers, with commas between them");
        }
        // Two numbers are x and z on the ground: "1 2 , 3 4 5" gives (1, 0, 2) and (3, 4, 5).
        points.emplace_back(numbers.front(), numbers.size() == 3 ? numbers[1] : 0, numbers.back());
        numbers.clear();
    }
    return points;
}

std::vector<Vec4> Element::Colors(const char* attribute) const {
    std::vector<Vec4> colors;
    for (const std::string& word : WordsOf(attribute)) {
        colors.push_back(ParseModelColor(word, _palette));
    }
    return colors;
}

std::optional<Vec4> Element::OptionalColor(const char* attribute) const {
    return Has(attribute) ? std::optional(ParseModelColor(Word(attribute), _palette)) : std::nullopt;
}

float Element::ToNumber(const std::string& word, const char* attribute) const {
    if (auto number = _scope.Evaluate(word)) {
        return *number;
    }
    // Refuse() throws, so no return is needed after it.
    Refuse(attribute, fmt::format("a number in place of '{}'", word));
}

void Element::Refuse(const char* attribute, std::string_view expectation) const {
    throw std::invalid_argument(fmt::format("{}=\"{}\" needs {}", attribute, _node.GetOr(attribute), expectation));
}

} // namespace engine::models
