/*
 * Paints a recipe on the CPU. `PaintSprite` puts the origin in the middle of the picture,
 * `PaintLayer` repeats a layer for its turns and applies its effects, and `PaintSubject` either
 * fills a painting from a brush or goes down into inner layers and other sprites. A `Placement`
 * carries position, scale and angle down that path. Brushes are written in a layer's units and
 * give premultiplied colours. Each layer gets a painting of the sprite's full size, so that layers
 * can be laid on each other without an offset.
 */
#include "engine/render/sprites/SpritePainter.h"

#include "engine/render/Bitmap.h"
#include "engine/render/models/ModelPicture.h"
#include "engine/render/sprites/FlatShapes.h"
#include "engine/render/text/TextBlock.h"

namespace engine {
namespace {

// Moves the edge of every letter outwards, which makes text bolder: by 1 unit at a size of 40.
constexpr float LetterWeightEm = 0.025f;

// With y down, a positive angle turns clockwise: (1, 0) turned by 90 degrees is (0, 1), which
// points down.
Vec2 Turned(Vec2 point, float degrees) {
    const float sine = std::sin(degrees * RadiansPerDegree);
    const float cosine = std::cos(degrees * RadiansPerDegree);
    return {point.x * cosine - point.y * sine, point.x * sine + point.y * cosine};
}

/// Where a layer's own space lies in the painting.
struct Placement {
    // In pixels, unlike the offsets given to `Then`.
    Vec2 origin{};
    float pixelsPerUnit = 1;
    float degrees = 0;

    // The offset is in this placement's units and directions; `turn` and `scale` only apply to
    // what lies inside. From an origin of (50, 50) with 2 pixels per unit and 90 degrees, an
    // offset of (10, 0) leads to (50, 70).
    Placement Then(Vec2 offset, float turn, float scale) const {
        return {origin + Turned(offset, degrees) * pixelsPerUnit, pixelsPerUnit * scale, degrees + turn};
    }

    /// Makes a brush in pixels out of one in the layer's units.
    template <class LocalBrush>
    Painting::Brush Carry(LocalBrush brush) const {
        // The inverse of the placement: its columns are the axes turned back, shrunk from pixels
        // to units.
        const glm::mat2 toLocal = glm::mat2(Turned({1, 0}, -degrees), Turned({0, 1}, -degrees)) / pixelsPerUnit;
        return [brush, toLocal, origin = origin](Vec2 pixel) { return brush(toLocal * (pixel - origin)); };
    }
};

// Needs an even count, which `SpriteLayer::Check` demands, since an odd one would be read past its
// end.
std::vector<Vec2> PointsOf(const List<float>& numbers) {
    std::vector<Vec2> points;
    for (int i = 0; i < numbers.Count(); i += 2) {
        points.emplace_back(numbers[i], numbers[i + 1]);
    }
    return points;
}

// Lays the text out once and returns a shape that looks the letters up for every point. It keeps
// pointers to the glyph pictures, which must outlive the shape.
FlatShape LettersOf(const std::string& text, float size) {
    TextBlock block;
    block.SetText(text, false);
    block.SetFormat({.size = size, .wraps = false});
    std::vector<std::pair<Vec2, const GlyphPicture*>> letters;
    for (const PlacedGlyph& glyph : block.LayOut(Vec2(0)).glyphs) {
        if (const GlyphPicture* picture = Fonts::PictureOf(glyph.id)) {
            letters.emplace_back(glyph.pen, picture);
        }
    }
    return [letters, size](Vec2 point) {
        float field = 0;
        for (const auto& [pen, picture] : letters) {
            // Flips y, as text is laid out with y up, then goes from units to ems and on to a
            // fraction of the glyph's rectangle.
            const Vec2 fraction = ((Vec2(point.x, -point.y) - pen) / size - picture->rect.Min()) / picture->rect.Size();
            const Vec2 pixels(picture->field.Width(), picture->field.Height());
            // The greatest value wins, which joins letters that overlap.
            field = std::max(field, SamplePixmap(picture->field, Vec2(fraction.x, 1 - fraction.y) * pixels).a);
        }
        // A field of 0.5 is the letter's edge and more is inside, so the distance turns negative
        // there. Where no letter's field reaches, the point is infinitely far away.
        return field > 0 ? ((0.5f - field) * Fonts::FieldRangeEm - LetterWeightEm) * size : INFINITY;
    };
}

// The order of the cases does not matter, because `Check` lets only one subject through.
FlatShape ClosedShapeOf(const SpriteLayer& layer) {
    if (layer.rect) {
        return FlatShapes::RoundedRect(*layer.rect, layer.radius);
    }
    if (layer.ellipse) {
        return FlatShapes::Ellipse(*layer.ellipse);
    }
    if (layer.star) {
        return FlatShapes::Star(*layer.star, layer.tips, layer.inner, layer.radius.x);
    }
    return layer.text.empty() ? FlatShapes::Polygon(PointsOf(layer.polygon), layer.radius.x)
                              : LettersOf(layer.text, layer.size.y);
}

// For an arc or a line `width` is the thickness of the stroke, so these two never become rims.
FlatShape ShapeOf(const SpriteLayer& layer) {
    if (layer.arc) {
        return FlatShapes::Arc(*layer.arc, layer.from, layer.to, layer.width);
    }
    if (!layer.line.IsEmpty()) {
        return FlatShapes::Line(PointsOf(layer.line), layer.width);
    }
    return layer.width > 0 ? FlatShapes::Rim(ClosedShapeOf(layer), layer.width) : ClosedShapeOf(layer);
}

/// What a gradient is spread over.
Rect ExtentOf(const SpriteLayer& layer) {
    const std::vector<Vec2> points = PointsOf(layer.line.IsEmpty() ? layer.polygon : layer.line);
    if (points.empty()) {
        const Vec2 size =
            layer.rect.value_or(layer.ellipse.value_or(layer.star.value_or(layer.arc.value_or(layer.size))));
        return Rect::Between(-size / 2.0f, size / 2.0f);
    }
    Rect extent = Rect::Between(points.front(), points.front());
    for (const Vec2 point : points) {
        extent = Rect::Between(glm::min(extent.Min(), point), glm::max(extent.Max(), point));
    }
    return extent;
}

Vec4 FillAt(const SpriteLayer& layer, const Rect& extent, Vec2 point) {
    const List<Shade>& shades = layer.fill.shades;
    if (shades.Count() == 1) {
        return shades[0].Premultiplied();
    }
    // The lower bound of 1 keeps a level or upright line, whose extent is 0 one way, from dividing
    // by zero.
    const Vec2 fraction = (point - extent.Min()) / glm::max(extent.Size(), Vec2(1));
    const float along = layer.gradient == Gradient::Down    ? fraction.y
                        : layer.gradient == Gradient::Right ? fraction.x
                                                            : glm::length(fraction * 2.0f - 1.0f);
    const float position = Clamp01(along) * float(shades.Count() - 1);
    // With three shades, 0.75 along is position 1.5: halfway from the second to the third. At the
    // very end the index stays at 1 and the blend reaches the third in full.
    const int index = std::min(ToInt(position), shades.Count() - 2);
    return Lerp(shades[index].Premultiplied(), shades[index + 1].Premultiplied(), position - float(index));
}

Painting::Brush ShapeBrush(const SpriteLayer& layer, const Placement& placement) {
    return placement.Carry([&layer, shape = ShapeOf(layer), extent = ExtentOf(layer), placement](Vec2 point) {
        // Distances are negative inside. The edge fades over one pixel: 0.25 pixels outside it the
        // coverage is 0.25.
        const float coverage = Clamp01(0.5f - shape(point) * placement.pixelsPerUnit);
        return coverage > 0 ? FillAt(layer, extent, point) * coverage : Vec4(0);
    });
}

Pixmap FromBitmap(const Bitmap& bitmap) {
    std::vector<uint8_t> bytes;
    for (const Bitmap::Pixel& pixel : bitmap.pixels) {
        const auto covered = [&](uint8_t channel) { return uint8_t(channel * pixel.a / 255); };
        bytes.insert(bytes.end(), {covered(pixel.r), covered(pixel.g), covered(pixel.b), pixel.a});
    }
    return Pixmap(bitmap.width, bitmap.height, std::move(bytes));
}

Pixmap PictureOf(const SpriteLayer& layer, int widthInPixels) {
    if (!layer.model.empty()) {
        return FromBitmap(DrawModelPicture(layer.model, widthInPixels, layer.modelTurn));
    }
    std::optional<Pixmap> emoji = Fonts::Emoji(layer.emoji);
    if (!emoji) {
        throw Error("the font has no emoji \"{}\"", layer.emoji);
    }
    // Halves until less than a twofold reduction is left for sampling: 136 pixels for a wanted 30
    // become 68, then 34. The width must be at least 1, or this would never end.
    while (emoji->Width() >= 2 * widthInPixels) {
        emoji = emoji->Halved();
    }
    return std::move(*emoji);
}

Painting::Brush PictureBrush(const SpriteLayer& layer, const Placement& placement) {
    const Pixmap picture = PictureOf(layer, std::max(1, CeilToInt(layer.size.x * placement.pixelsPerUnit)));
    const Vec2 pixels(picture.Width(), picture.Height());
    // The larger ratio fits the whole picture into the box: 100 x 50 pixels in 10 x 10 units take
    // 10 pixels per unit and cover 10 x 5 units.
    const float scale = std::max(pixels.x / layer.size.x, pixels.y / layer.size.y);
    return placement.Carry([=](Vec2 point) { return SamplePixmap(picture, point * scale + pixels / 2.0f); });
}

// The order matters: hue and saturation come before the outline and the shadow and leave their
// shades alone, while blur and opacity come after and take them along.
void ApplyEffects(Painting& painting, const SpriteLayer& layer, float pixelsPerUnit) {
    if (layer.hue != 0 || layer.saturation != 1) {
        // Turning about the grey diagonal keeps greys as they are; 120 degrees take red to green.
        const Quat aroundGrey = glm::angleAxis(layer.hue * RadiansPerDegree, glm::normalize(Vec3(1)));
        painting.Recolor([&](Vec4 pixel) {
            const Vec3 grey((pixel.r + pixel.g + pixel.b) / 3);
            const Vec3 changed = LerpUnclamped(grey, aroundGrey * Vec3(pixel), layer.saturation);
            // A premultiplied channel may not exceed its alpha, which a saturation above 1 could
            // otherwise cause.
            return Vec4(glm::clamp(changed, 0.0f, pixel.a), pixel.a);
        });
    }
    if (layer.outline) {
        painting.Outline(layer.outline->width * pixelsPerUnit, layer.outline->shade.Premultiplied());
    }
    if (const auto& shadow = layer.shadow) {
        painting.Shadow(shadow->offset * pixelsPerUnit, shadow->blur * pixelsPerUnit, shadow->shade.Premultiplied());
    }
    painting.Blur(layer.blur * pixelsPerUnit);
    if (layer.opacity != 1) {
        painting.Recolor([&](Vec4 pixel) { return pixel * layer.opacity; });
    }
}

Painting PaintLayer(const SpriteLayer& layer, const Placement& parent, glm::ivec2 pixels);

Painting PaintSubject(const SpriteLayer& layer, const Placement& placement, glm::ivec2 pixels) {
    if (layer.sprite) {
        // Only the width counts: 20 for a sprite 80 units wide gives a scale of 0.25.
        const float scale = layer.size.x > 0 ? layer.size.x / layer.sprite->Size().x : 1;
        return PaintLayer(layer.sprite->Recipe(), placement.Then({}, 0, scale), pixels);
    }
    Painting painting(pixels.x, pixels.y);
    if (!layer.emoji.empty() || !layer.model.empty()) {
        painting.Fill(PictureBrush(layer, placement));
    } else if (layer.layers.IsEmpty()) {
        painting.Fill(ShapeBrush(layer, placement));
    }
    for (const SpriteLayer& inner : layer.layers) {
        // The group applies the blend, so an inner layer can only erase or fill what its earlier
        // siblings painted.
        painting.Add(PaintLayer(inner, placement, pixels), inner.blend);
    }
    return painting;
}

Painting PaintLayer(const SpriteLayer& layer, const Placement& parent, glm::ivec2 pixels) {
    const auto paintTurn = [&](int turn) {
        // The turn comes before the layer's own offset, so copies circle the parent's centre: 4
        // turns stand at 0, 90, 180 and 270 degrees.
        const Placement turned = parent.Then({}, 360.0f * float(turn) / float(std::max(layer.turns, 1)), 1);
        return PaintSubject(layer, turned.Then(layer.at, layer.rotate, layer.scale), pixels);
    };
    Painting painting = paintTurn(0);
    for (int turn = 1; turn < layer.turns; ++turn) {
        painting.Add(paintTurn(turn), LayerBlend::Over);
    }
    // Applied once to all the turns together, so they share one outline and their shadow falls in
    // one direction.
    ApplyEffects(painting, layer, parent.pixelsPerUnit * layer.scale);
    return painting;
}

} // namespace

Pixmap PaintSprite(const SpriteRecipe& recipe, float pixelsPerUnit) {
    const Vec2 pixels = glm::max(glm::round(recipe.PaintedSize() * pixelsPerUnit), Vec2(1));
    // Rounding may change the proportions a little; the larger scale lets the painting reach all
    // edges. At 0.25, a size of 100 x 33 becomes 25 x 8 pixels with a scale of 0.25 rather than
    // 0.242.
    const Vec2 scale = pixels / recipe.PaintedSize();
    return PaintLayer(recipe, {pixels / 2.0f, std::max(scale.x, scale.y)}, pixels).ToPixmap();
}

} // namespace engine
