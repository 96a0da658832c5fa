/*
 * Breaks shaped text into lines and places its glyphs in a box. SetText parses and shapes, which
 * does not depend on size or box. LayOut then looks for a size that fits, breaks the lines at it
 * and places each glyph. The layout is kept until the text, the format or the box changes. Lengths
 * come from the glyphs' advances in ems times their sizes, so trying another size or width needs
 * no new shaping.
 */
#include "engine/render/text/TextBlock.h"

namespace engine {
namespace {

constexpr float LineHeightEm = 1.18f;
/// Letters are drawn a little fatter than the font cuts them, and need this much more room.
constexpr float TrackingEm = 0.012f;
/// Wider than the font's, since outlines eat into it.
constexpr float SpaceEm = 0.32f;
/// Forgives the rounding of a box that was sized to its text.
constexpr float SlackUnits = 0.5f;
// Each step halves the range: between 20 and 40 units, seven leave an error of 20 / 128, about
// 0.16.
constexpr int ShrinkSteps = 7;
constexpr int NarrowingSteps = 7;

// Counts for each thread by itself, so ShapingCount tells of the caller's thread.
thread_local uint64_t shapingCount = 0;

bool AllowsBreakAfter(char32_t code) {
    constexpr char32_t ZeroWidthSpace = 0x200B;
    return code == ' ' || code == ZeroWidthSpace;
}

} // namespace

void TextBlock::SetText(std::string_view text, bool readsTags) {
    if (text == _text && readsTags == _readsTags) {
        return;
    }
    _text = text;
    _readsTags = readsTags;
    _characters = ParseRichText(text, readsTags);
    _layout.reset();
    Shape();
}

void TextBlock::SetFormat(const TextFormat& format) {
    if (format != _format) {
        _format = format;
        // The glyphs stay, since their advances are in ems and do not depend on the format.
        _layout.reset();
    }
}

// Measures at the format's full size, without the shrinking that LayOut may do.
Vec2 TextBlock::Measure(float width) const {
    return BreakLines(width, _format.size).extent;
}

const TextLayout& TextBlock::LayOut(Vec2 box) {
    if (!_layout || box != _box) {
        _box = box;
        _layout = Place(box);
    }
    return *_layout;
}

uint64_t TextBlock::ShapingCount() {
    return shapingCount;
}

bool TextBlock::Lines::FitIn(Vec2 box) const {
    return lines.empty() || (!splitsWord && extent.x <= box.x + SlackUnits && extent.y <= box.y + SlackUnits);
}

void TextBlock::Shape() {
    ++shapingCount;
    std::u32string codes;
    for (const RichCharacter& character : _characters) {
        const bool isLetter = character.sprite.empty() && character.code != '\n';
        // Sprites and line breaks become blanks and are not left out, so that a glyph's character
        // number fits _characters as well as codes.
        codes += isLetter ? character.code : ' ';
    }
    _glyphs = Fonts::Shape(codes);
    for (ShapedGlyph& glyph : _glyphs) {
        if (!_characters[glyph.character].sprite.empty()) {
            glyph.advance = SpriteEm;
        } else if (codes[glyph.character] == ' ') {
            // Zero-width spaces do not come here; they keep the advance that the font gives them.
            glyph.advance = SpaceEm;
        } else if (glyph.advance > 0) {
            // Marks that take no room of their own get no tracking, which would push them off
            // their letter.
            glyph.advance += TrackingEm;
        }
    }
}

float TextBlock::SizeOf(const ShapedGlyph& glyph, float textSize) const {
    const CharacterLook& look = _characters[glyph.character].look;
    // A size in units shrinks along with the text: 30 in a label of 40 that is set at 20 becomes
    // 15.
    return look.size && _format.size > 0 ? *look.size * textSize / _format.size : look.scale * textSize;
}

TextBlock::Line TextBlock::NextLine(size_t begin, float width, float textSize, bool& splitsWord) const {
    Line line{begin, begin};
    std::optional<Line> upToLastBreak;
    float pen = 0;
    while (line.end < _glyphs.size()) {
        const ShapedGlyph& glyph = _glyphs[line.end];
        const char32_t code = _characters[glyph.character].code;
        const float size = SizeOf(glyph, textSize);
        const bool isBlank = code == '\n' || AllowsBreakAfter(code);
        pen += glyph.advance * size;
        // Blanks may hang over the edge. A line that has no visible width yet takes the glyph even
        // if it is too wide, so every line moves on by at least one.
        if (!isBlank && _format.wraps && pen > width + SlackUnits && line.width > 0) {
            // With no blank to go back to, the break falls inside a word.
            splitsWord |= !upToLastBreak;
            return upToLastBreak.value_or(line);
        }
        ++line.end;
        line.largestSize = std::max(line.largestSize, size);
        // The line break belongs to the line that it ends, so one at the very end of the text
        // opens no further line.
        if (code == '\n') {
            break;
        }
        if (isBlank) {
            // Ends after the blank but has the width before it, so blanks at the end do not count
            // when the line is aligned.
            upToLastBreak = line;
        } else {
            line.width = pen;
        }
    }
    return line;
}

TextBlock::Lines TextBlock::BreakLines(float width, float textSize) const {
    Lines result;
    for (size_t begin = 0; begin < _glyphs.size(); begin = result.lines.back().end) {
        // The flag is shared by all lines and stays set once any of them has split a word.
        const Line line = NextLine(begin, width, textSize, result.splitsWord);
        result.extent.x = std::max(result.extent.x, line.width);
        result.extent.y += line.largestSize * LineHeightEm * _format.lineSpacing;
        result.lines.push_back(line);
    }
    return result;
}

bool TextBlock::LeavesAWordAlone(const Lines& broken) const {
    if (broken.lines.size() < 2) {
        return false;
    }
    const auto codeAt = [this](size_t glyph) { return _characters[_glyphs[glyph].character].code; };
    const Line& last = broken.lines.back();
    for (size_t i = last.begin; i < last.end; ++i) {
        if (AllowsBreakAfter(codeAt(i))) {
            return false;
        }
    }
    // A word that stands alone after a written line break is meant to; there are at least two
    // lines here, so the glyph before exists.
    return codeAt(last.begin - 1) != '\n';
}

/// As little as it takes: in shorter lines, more falls apart that belongs together.
TextBlock::Lines TextBlock::BreakWell(float width, float textSize) const {
    Lines broken = BreakLines(width, textSize);
    if (!LeavesAWordAlone(broken)) {
        return broken;
    }
    const float height = broken.extent.y;
    float narrow = 0;
    float tooWide = broken.extent.x;
    // Searches for the greatest width at which the last line gets company, without a split word or
    // more height. If none is found, the first breaking stays.
    for (int step = 0; step < NarrowingSteps; ++step) {
        const float middle = (narrow + tooWide) / 2;
        Lines narrower = BreakLines(middle, textSize);
        const bool fits = !narrower.splitsWord && narrower.extent.y <= height + SlackUnits;
        if (fits && LeavesAWordAlone(narrower)) {
            tooWide = middle;
            continue;
        }
        // Both too narrow a width and a good one raise the lower bound, since a wider one may do
        // as well.
        narrow = middle;
        if (fits) {
            broken = std::move(narrower);
        }
    }
    return broken;
}

float TextBlock::LargestSizeIn(Vec2 box) const {
    const bool mayShrink = _format.minSize > 0 && _format.minSize < _format.size;
    if (!mayShrink || BreakLines(box.x, _format.size).FitIn(box)) {
        return _format.size;
    }
    // Taken to fit without a test. Where even the smallest size is too large, it comes out nearly
    // unchanged, and Place marks the layout as clipped.
    float fitting = _format.minSize;
    float tooLarge = _format.size;
    for (int step = 0; step < ShrinkSteps; ++step) {
        const float middle = (fitting + tooLarge) / 2;
        (BreakLines(box.x, middle).FitIn(box) ? fitting : tooLarge) = middle;
    }
    return fitting;
}

TextLayout TextBlock::Place(Vec2 box) const {
    const float size = LargestSizeIn(box);
    const Lines broken = BreakWell(box.x, size);
    // Shares out the free room from the lower left corner. It is negative when the text is larger
    // than the box, which then overflows according to the alignment.
    const Vec2 corner = (box - broken.extent) * _format.alignment;
    TextLayout layout{.bounds = {corner.x, corner.y, broken.extent.x, broken.extent.y},
                      .size = size,
                      .lineCount = int(broken.lines.size()),
                      .isClipped = !broken.FitIn(box)};
    float top = corner.y + broken.extent.y;
    for (const Line& line : broken.lines) {
        // Capitals and digits stand in the middle of their line, so a caption looks centred on its button.
        const float height = line.largestSize * LineHeightEm * _format.lineSpacing;
        // Each line is aligned by its own width. At size 40 a line is 47.2 high and a capital 28,
        // so the baseline lies 37.6 below the top, with 9.6 left above and below the capital.
        Vec2 pen((box.x - line.width) * _format.alignment.x,
                 top - (height + line.largestSize * Fonts::CapitalHeightEm) / 2);
        for (size_t i = line.begin; i < line.end; ++i) {
            const ShapedGlyph& glyph = _glyphs[i];
            const float glyphSize = SizeOf(glyph, size);
            layout.glyphs.push_back({glyph.id, glyph.character, pen + glyph.offset * glyphSize, glyphSize});
            pen.x += glyph.advance * glyphSize;
        }
        top -= height;
    }
    return layout;
}

} // namespace engine
