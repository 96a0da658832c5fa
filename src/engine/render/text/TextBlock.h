#pragma once

#include "engine/core/Math.h"
#include "engine/render/text/Fonts.h"
#include "engine/render/text/RichText.h"

#include <optional>
#include <string>
#include <vector>

namespace engine {

/// Everything that decides where the letters of a text stand.
struct TextFormat {
    /// The height of an em, in units.
    float size = 40;
    /// Above 0, a text that does not fit its box shrinks, down to this size.
    float minSize = 0;
    bool wraps = true;
    /// Where the lines stand in the box: (0, 0) is the bottom left and (1, 1) the top right.
    Vec2 alignment{0.5f};
    float lineSpacing = 1;

    bool operator==(const TextFormat&) const = default;
};

/// A glyph or an inline sprite in its place.
struct PlacedGlyph {
    GlyphId id;
    /// An index into the block's characters.
    int character = 0;
    /// The pen on the baseline, from the bottom left of the box.
    Vec2 pen{0};
    float size = 0;
};

/// A text laid out in a box.
struct TextLayout {
    std::vector<PlacedGlyph> glyphs;
    /// What the lines cover, from the bottom left of the box.
    Rect bounds{};
    /// The size after shrinking.
    float size = 0;
    int lineCount = 0;
    /// The text leaves its box, or a word had to be split.
    bool isClipped = false;
};

/// A rich text that is shaped once and then measured and laid out as often as needed, all without GL.
class TextBlock {
public:
    /// The width and height of an inline sprite.
    static constexpr float SpriteEm = 1.15f;

    /// Setting what is already set costs nothing.
    void SetText(std::string_view text, bool readsTags = true);
    void SetFormat(const TextFormat& format);

    const TextFormat& Format() const { return _format; }
    const std::vector<RichCharacter>& Characters() const { return _characters; }

    /// The room that the text takes at full size when its lines may be that wide.
    Vec2 Measure(float width = INFINITY) const;

    /// Wraps, shrinks and aligns the text. The answer is kept until the text, the format or the box changes.
    const TextLayout& LayOut(Vec2 box);

    /// How often any text has been shaped on this thread.
    static uint64_t ShapingCount();

private:
    struct Line {
        size_t begin = 0;
        size_t end = 0;
        float width = 0;
        float largestSize = 0;
    };

    struct Lines {
        std::vector<Line> lines;
        Vec2 extent{0};
        bool splitsWord = false;

        bool FitIn(Vec2 box) const;
    };

    void Shape();
    float SizeOf(const ShapedGlyph& glyph, float textSize) const;
    Line NextLine(size_t begin, float width, float textSize, bool& splitsWord) const;
    Lines BreakLines(float width, float textSize) const;
    bool LeavesAWordAlone(const Lines& broken) const;
    /// Narrows the lines, if that gives a word alone on the last one some company and takes no more room.
    Lines BreakWell(float width, float textSize) const;
    float LargestSizeIn(Vec2 box) const;
    TextLayout Place(Vec2 box) const;

    std::string _text;
    bool _readsTags = true;
    TextFormat _format;
    std::vector<RichCharacter> _characters;
    std::vector<ShapedGlyph> _glyphs;
    Vec2 _box{0};
    std::optional<TextLayout> _layout;
};

} // namespace engine
