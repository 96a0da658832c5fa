/*
 * Draws a text as up to three coats over one set of placed glyphs: shadows first, then outlines,
 * then faces. Since each coat runs through the whole text before the next begins, no letter's
 * outline covers its neighbour's face. The layout comes from the text block, and each glyph leads
 * through its character to either a letter drawn from a field or an inline sprite.
 */
#include "engine/render/text/TextPainter.h"

#include "engine/render/flat/DrawList.h"
#include "engine/render/sprites/Sprite.h"

namespace engine {
namespace {

constexpr float BoldWeightEm = 0.018f;
constexpr float ItalicSlant = 0.2f;
/// Beyond this the field has run out, and a glyph would show its rectangle.
constexpr float WidestGrowthEm = Fonts::FieldRangeEm * 0.44f;

/// One of the passes in which a text is drawn: all shadows, then all outlines, then all faces.
struct Coat {
    float growthEm;
    float dropEm;
    /// Instead of each letter's own.
    std::optional<Color> color;
};

/// Grows the letter that a field draws, at that many pixels an em.
void SetEdge(Ink& ink, float growthEm, float pixelsPerEm) {
    // Half is the letter's own outline, and growing lowers the threshold. The cap stops it at 0.5
    // - 0.44 = 0.06, which also keeps the division below away from zero.
    ink.edge = 0.5f - std::min(growthEm, WidestGrowthEm) / Fonts::FieldRangeEm;
    ink.sharpness = std::max(pixelsPerEm * Fonts::FieldRangeEm, 0.5f / ink.edge);
}

void DrawLetter(DrawList& list, const PlacedGlyph& glyph, Vec2 pen, const CharacterLook& look, const Coat& coat,
                Ink ink) {
    const GlyphPicture* picture = Fonts::PictureOf(glyph.id);
    // Pictures with colours of their own do not take a coat's colour, so they appear in the face
    // coat alone.
    if (!picture || (picture->isColored && coat.color)) {
        return;
    }
    // A coat's colour beats the letter's, and without either the ink's stays. Alphas multiply, so
    // 0.5 on an ink of 0.5 gives 0.25.
    if (const std::optional<Color> color = coat.color ? coat.color : look.color) {
        ink.color = color->WithAlpha(color->a * ink.color.a);
    }
    if (picture->isColored) {
        ink.color = Color().WithAlpha(ink.color.a);
    } else {
        SetEdge(ink, coat.growthEm + (look.isBold ? BoldWeightEm : 0), glyph.size * list.PixelsPerUnit());
    }

    std::array<FlatCorner, 4> corners = QuadCorners(picture->rect.Min(), picture->rect.Max());
    for (FlatCorner& corner : corners) {
        // The slant grows with the height above the baseline: a corner 0.5 em up moves 0.1 em to
        // the right, one on the baseline stays.
        const Vec2 shift(look.isItalic ? corner.position.y * ItalicSlant : 0, -coat.dropEm);
        corner.position = pen + (corner.position + shift) * glyph.size;
    }
    list.AddFan(picture->field, corners, ink);
}

void DrawInlineSprite(DrawList& list, const std::string& name, Vec2 pen, float size, Ink ink) {
    const Ref<Sprite> sprite = Sprite::FindOrReport(name);
    if (!sprite) {
        return;
    }
    const float side = TextBlock::SpriteEm * size;
    // Centres the square on the middle of the capitals, so a side greater than their height
    // reaches below the baseline.
    const Rect square{pen.x, pen.y + (Fonts::CapitalHeightEm * size - side) / 2, side, side};
    const Slices slices = sprite->StretchedOver(sprite->FitInto(square));
    ink.color = Color().WithAlpha(ink.color.a);
    list.AddSlices(sprite->PictureFor(slices, list.PixelsPerUnit()), slices, ink);
}

} // namespace

void DrawText(DrawList& list, TextBlock& text, const Rect& box, const TextLook& look, const Ink& ink) {
    const TextLayout& layout = text.LayOut(box.Size());
    if (!list.IsInView({box.x + layout.bounds.x, box.y + layout.bounds.y, layout.bounds.width, layout.bounds.height})) {
        return;
    }
    const auto drawCoat = [&](const Coat& coat) {
        for (const PlacedGlyph& glyph : layout.glyphs) {
            const RichCharacter& character = text.Characters()[glyph.character];
            // Counts characters, not glyphs. The layout covers the whole text, so letters already
            // shown keep their places while more appear.
            if (glyph.character >= look.visibleCharacters) {
                continue;
            }
            if (character.sprite.empty()) {
                DrawLetter(list, glyph, box.Min() + glyph.pen, character.look, coat, ink);
            } else if (!coat.color) {
                DrawInlineSprite(list, character.sprite, box.Min() + glyph.pen, glyph.size, ink);
            }
        }
    };
    if (look.shadow != 0) {
        drawCoat({look.weight + look.outline, look.shadow, look.outlineColor});
    }
    if (look.outline > 0) {
        drawCoat({look.weight + look.outline, 0, look.outlineColor});
    }
    drawCoat({look.weight, 0, std::nullopt});
}

} // namespace engine
