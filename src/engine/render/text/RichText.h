#pragma once

#include "engine/core/Math.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// What the tags around a character say about it.
struct CharacterLook {
    /// Replaces the label's colour.
    std::optional<Color> color;
    /// Multiplies the label's size.
    float scale = 1;
    /// A size in units, instead of the label's.
    std::optional<float> size;
    bool isBold = false;
    bool isItalic = false;
};

struct RichCharacter {
    char32_t code = 0;
    CharacterLook look;
    /// The name of the sprite that stands here instead of a letter.
    std::string sprite;
};

/// Decodes UTF-8 text and applies its tags: `<b>`, `<i>`, `<br>`, `<color=#F80>`, `<size=0.8em>` and
/// `<sprite="name">`. A tag need not be closed; anything else in angle brackets is shown as it stands.
std::vector<RichCharacter> ParseRichText(std::string_view text, bool readsTags = true);

/// The characters as UTF-8 again, without the sprites among them.
std::string PlainTextOf(const std::vector<RichCharacter>& characters);

/// `#RGB`, `#RGBA`, `#RRGGBB`, `#RRGGBBAA`, or the name of a basic colour.
std::optional<Color> ParseTagColor(std::string_view text);

} // namespace engine
