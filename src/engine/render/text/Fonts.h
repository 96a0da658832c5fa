#pragma once

#include "engine/core/Math.h"
#include "engine/render/flat/Pixmap.h"

#include <optional>
#include <string_view>
#include <vector>

namespace engine {

/// A glyph of one of the text faces.
struct GlyphId {
    int face = 0;
    unsigned index = 0;

    auto operator<=>(const GlyphId&) const = default;
};

/// A glyph in a shaped run. Lengths are in ems.
struct ShapedGlyph {
    GlyphId id;
    /// The first character of the run that it stands for.
    int character = 0;
    float advance = 0;
    Vec2 offset{0};
};

/// A glyph's distance field, or an emoji in its colours, and the rectangle that it covers, in ems from the pen.
struct GlyphPicture {
    Pixmap field;
    Rect rect;
    bool isColored = false;
};

/// The game's typefaces: a rounded one, a plain one for the characters that it lacks, and the colour emoji for the
/// rest. They are opened at the first use, need no GL, and are shared by all engines of the process.
namespace Fonts {

/// A glyph's field falls from 1 to 0 over this distance across its edge, so half of it is the widest outline.
constexpr float FieldRangeEm = 0.5f;
constexpr float CapitalHeightEm = 0.7f;

std::vector<ShapedGlyph> Shape(std::u32string_view text);

/// Null for a glyph without ink, such as the space.
const GlyphPicture* PictureOf(GlyphId glyph);

/// The picture of one emoji, which may be a joined sequence; nothing when the font has none.
std::optional<Pixmap> Emoji(std::string_view text);

} // namespace Fonts
} // namespace engine
