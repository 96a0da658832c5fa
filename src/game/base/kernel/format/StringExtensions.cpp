/*
 * Changes the case and separators of names, parses lists of numbers and colours console text.
 * `ToCamelCase` splits at underscores, softens the capitals of each word and joins them;
 * `ToPascalCase` builds on it and raises the first letter again.
 */
#include "game/base/kernel/format/StringExtensions.h"

namespace game {

namespace {

bool IsCapital(char letter) {
    return letter >= 'A' && letter <= 'Z';
}

bool IsSmallLetter(char letter) {
    return letter >= 'a' && letter <= 'z';
}

bool IsBlank(char letter) {
    // Passing a negative char to `isspace` is undefined behaviour, hence the cast.
    return std::isspace(static_cast<unsigned char>(letter));
}

/// "GOLD" is "Gold", and "XMLFile" is "XmlFile": a run of capitals keeps its first, and its last unless it ends the
/// word.
std::string SoftenCapitals(const std::string& word) {
    std::string softened;
    for (size_t index = 0; index < word.size(); ++index) {
        // Neighbours are read from `word`, not from the result, so a letter that was just lowered
        // still counts as a capital for the next one.
        const bool followsCapital = index > 0 && IsCapital(word[index - 1]);
        const bool precedesCapitalOrEnd = index + 1 == word.size() || IsCapital(word[index + 1]);
        const std::string letter = word.substr(index, 1);
        softened += followsCapital && precedesCapitalOrEnd ? ToLower(letter) : letter;
    }
    return softened;
}

std::string WithFirstLetter(std::string text, std::string (*changeCase)(std::string_view)) {
    // An empty text stays empty, since position 0 is still valid for `replace`.
    return text.replace(0, 1, changeCase(text.substr(0, 1)));
}

} // namespace

inline namespace StringExtensions {

std::string ToDashSeparated(std::string_view text) {
    std::string separated;
    for (size_t index = 0; index < text.size(); ++index) {
        const char letter = text[index];
        // The first and last characters are copied as they are: "goldCoin" becomes "gold_Coin",
        // but "planB" stays.
        const bool isInner = index > 0 && index + 1 < text.size();
        if (isInner && IsCapital(letter) && IsSmallLetter(text[index - 1])) {
            separated += '_';
        }
        separated += isInner && IsBlank(letter) ? '_' : letter;
    }
    return separated;
}

} // namespace StringExtensions

inline namespace StringArrayExtensions {

List<int> ToIntegersArray(const List<std::string>& texts) {
    return texts.Select([](const std::string& text) { return ParseNumber<int>(text); });
}

List<float> ToFloatArray(const List<std::string>& texts) {
    return texts.Select([](const std::string& text) { return ParseNumber<float>(text); });
}

} // namespace StringArrayExtensions

std::string StringUtils::ToCamelCase(std::string_view text) {
    // "PLAYER_NAME" is split and softened to "Player" and "Name", joined to "PlayerName", and ends
    // as "playerName".
    return WithFirstLetter(Join(Split(text, '_').Select(SoftenCapitals), ""), ToLower);
}

std::string StringUtils::ToPascalCase(std::string_view text) {
    return WithFirstLetter(ToCamelCase(text), ToUpper);
}

std::string ConsoleUtils::AddColor(std::string_view text, Color color) {
    // The '#' is added here, so `ToHex` is expected to give the digits alone.
    return fmt::format("<color=#{}>{}</color>", color.ToHex(), text);
}

} // namespace game
