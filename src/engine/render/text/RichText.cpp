/*
 * Turns UTF-8 text with tags into a list of characters that each carry their own look, and such a
 * list back into plain text. The parser takes either a whole tag or one character at a time. Open
 * colours and sizes lie on stacks, bold and italic are switches, and a character copies the state
 * that holds when it is added.
 */
#include "engine/render/text/RichText.h"

#include <algorithm>
#include <bit>
#include <charconv>
#include <map>

namespace engine {
namespace {

constexpr char32_t BrokenCharacter = 0xFFFD;
constexpr char32_t SpriteCharacter = 0xFFFC;
constexpr char32_t LastCharacter = 0x10FFFF;

// Needs text that is not empty. It takes at least one byte even when the input is broken, so the
// parser's loop ends.
char32_t TakeCharacter(std::string_view& text) {
    const auto lead = uint8_t(text.front());
    text.remove_prefix(1);
    // The leading ones of the first byte give the length of the sequence. None means ASCII, and a
    // single one marks a following byte that has no start.
    const int length = std::countl_one(lead);
    if (length == 0) {
        return lead;
    }
    if (length == 1 || length > 4) {
        return BrokenCharacter;
    }
    // Keeps the payload bits of the first byte. For C3 A9 that is 3, and 3 << 6 | 0x29 gives 0xE9.
    char32_t code = lead & (0x7F >> length);
    for (int i = 1; i < length; ++i) {
        // The byte that does not belong is left in the text and read as the start of the next
        // character.
        if (text.empty() || std::countl_one(uint8_t(text.front())) != 1) {
            return BrokenCharacter;
        }
        code = code << 6 | (text.front() & 0x3F);
        text.remove_prefix(1);
    }
    return code <= LastCharacter ? code : BrokenCharacter;
}

void AppendCharacter(std::string& text, char32_t code) {
    const int followers = code < 0x80 ? 0 : code < 0x800 ? 1 : code < 0x10000 ? 2 : 3;
    // The shift brings the marker bits into the low byte, and the cast drops the rest: one
    // follower gives 0x7FC0, thus C0. For 0xE9 the bytes are C3 and A9 again.
    const int lead = followers == 0 ? 0 : 0xFF80 >> followers;
    text += char(lead | code >> 6 * followers);
    for (int i = followers - 1; i >= 0; --i) {
        text += char(0x80 | (code >> 6 * i & 0x3F));
    }
}

/// A tag's value: what stands in quotes, or else up to the first blank.
std::string_view ValueAtStartOf(std::string_view text) {
    if (!text.starts_with('"')) {
        return text.substr(0, text.find(' '));
    }
    text.remove_prefix(1);
    return text.substr(0, text.find('"'));
}

class Parser {
public:
    std::vector<RichCharacter> Parse(std::string_view text, bool readsTags) {
        while (!text.empty()) {
            // A tag ends at the next closing bracket. Where there is none, the opening one is an
            // ordinary letter.
            const size_t end = readsTags && text.front() == '<' ? text.find('>') : std::string_view::npos;
            // A refused tag has changed nothing, so its text can be read again as plain
            // characters.
            if (end != std::string_view::npos && ApplyTag(text.substr(1, end - 1))) {
                text.remove_prefix(end + 1);
            } else if (const char32_t code = TakeCharacter(text); code != '\r') {
                Add(code == '\t' ? ' ' : code);
            }
        }
        return std::move(_characters);
    }

private:
    struct Size {
        float scale = 1;
        std::optional<float> units;
    };

    void Add(char32_t code, std::string_view sprite = {}) {
        // The innermost open size counts alone: 50% within 50% is still 50% of the label's.
        const Size size = _sizes.empty() ? Size{} : _sizes.back();
        const auto color = _colors.empty() ? std::nullopt : std::optional(_colors.back());
        _characters.push_back({code, {color, size.scale, size.units, _isBold, _isItalic}, std::string(sprite)});
    }

    bool ApplyTag(std::string_view tag) {
        const size_t equals = tag.find('=');
        std::string name(tag.substr(0, equals));
        // Lowers the name of the tag but not its value, so names of sprites and colours keep their
        // case.
        std::ranges::transform(name, name.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
        if (equals == std::string_view::npos) {
            return ApplyBareTag(name);
        }
        const std::string_view value = ValueAtStartOf(tag.substr(equals + 1));
        if (name == "color") {
            return OpenColor(value);
        }
        if (name == "size") {
            return OpenSize(value);
        }
        // Accepts the name of the sprite right after the tag's word, or as an attribute called
        // name.
        if ((name == "sprite" || name == "sprite name") && !value.empty()) {
            Add(SpriteCharacter, value);
            return true;
        }
        return false;
    }

    bool ApplyBareTag(std::string_view name) {
        if (name == "b" || name == "/b") {
            // A switch, not a count: one closing tag ends bold however often it was opened.
            _isBold = name == "b";
        } else if (name == "i" || name == "/i") {
            _isItalic = name == "i";
        } else if (name == "br" || name == "br/") {
            Add('\n');
        } else if (name == "/color") {
            Close(_colors);
        } else if (name == "/size") {
            Close(_sizes);
        } else {
            return false;
        }
        return true;
    }

    bool OpenColor(std::string_view value) {
        const std::optional<Color> color = ParseTagColor(value);
        if (color) {
            _colors.push_back(*color);
        }
        return color.has_value();
    }

    bool OpenSize(std::string_view value) {
        float number = 0;
        const auto [rest, error] = std::from_chars(value.begin(), value.end(), number);
        const std::string_view unit(rest, value.end());
        // Refuses infinity and NaN, which from_chars can read, and negative sizes; the tag is then
        // shown as text.
        if (error != std::errc() || !std::isfinite(number) || number < 0) {
            return false;
        }
        // "80%" and "0.8em" both give a scale of 0.8, while a bare "30" is a size in units.
        if (unit == "em" || unit == "%") {
            _sizes.push_back({unit == "%" ? number / 100 : number});
        } else if (unit.empty()) {
            _sizes.push_back({1, number});
        } else {
            return false;
        }
        return true;
    }

    static void Close(auto& openTags) {
        // A closing tag with nothing open is swallowed without effect.
        if (!openTags.empty()) {
            openTags.pop_back();
        }
    }

    std::vector<RichCharacter> _characters;
    std::vector<Color> _colors;
    std::vector<Size> _sizes;
    bool _isBold = false;
    bool _isItalic = false;
};

} // namespace

std::vector<RichCharacter> ParseRichText(std::string_view text, bool readsTags) {
    return Parser().Parse(text, readsTags);
}

std::string PlainTextOf(const std::vector<RichCharacter>& characters) {
    std::string text;
    for (const RichCharacter& character : characters) {
        if (character.sprite.empty()) {
            AppendCharacter(text, character.code);
        }
    }
    return text;
}

std::optional<Color> ParseTagColor(std::string_view text) {
    // The views point to string literals, so they stay valid as long as the map.
    static const std::map<std::string_view, std::string_view> Named = {
        {"black", "#000"},   {"white", "#FFF"},     {"red", "#F25555"},    {"green", "#58C84D"},
        {"blue", "#3FA9F5"}, {"yellow", "#FFD43B"}, {"orange", "#FF9F2E"}, {"purple", "#A55EEA"}};
    if (const auto named = Named.find(text); named != Named.end()) {
        text = named->second;
    }
    if (!text.starts_with('#')) {
        return std::nullopt;
    }
    text.remove_prefix(1);
    if (text.size() != 3 && text.size() != 4 && text.size() != 6 && text.size() != 8) {
        return std::nullopt;
    }
    // Up to four digits mean one per channel, otherwise two. "#F80" gives 15 / 15, 8 / 15 and 0.
    const size_t digits = text.size() <= 4 ? 1 : 2;
    // Without digits for alpha, the last channel stays at 1.
    std::array<float, 4> channels{1, 1, 1, 1};
    for (size_t i = 0; i * digits < text.size(); ++i) {
        const std::string_view channel = text.substr(i * digits, digits);
        unsigned value = 0;
        // The whole channel must be read as hexadecimal; "1G" stops after its first digit and is
        // refused.
        if (std::from_chars(channel.begin(), channel.end(), value, 16).ptr != channel.end()) {
            return std::nullopt;
        }
        channels[i] = float(value) / (digits == 1 ? 15 : 255);
    }
    return Color{channels[0], channels[1], channels[2], channels[3]};
}

} // namespace engine
