#pragma once

#include "engine/render/sprites/Painting.h"
#include "engine/render/sprites/Sprite.h"

namespace engine {

/// A colour as sprites write it: "#58C84D", then any of "darker 0.2", "lighter 0.2" and "alpha 0.5".
struct Shade {
    Color color;

    Vec4 Premultiplied() const { return Vec4(color.r, color.g, color.b, 1) * color.a; }
};

/// One shade, or a list of them that are spread evenly over a shape.
struct LayerFill {
    List<Shade> shades{Shade()};
};

/// Written as `[width, shade]`.
struct LayerOutline {
    float width = 0;
    Shade shade;
};

/// Written as `[right, down, blur, shade]`.
struct LayerShadow {
    Vec2 offset{};
    float blur = 0;
    Shade shade;
};

Json WriteJson(const LayerFill& fill);
Json WriteJson(const LayerOutline& outline);
Json WriteJson(const LayerShadow& shadow);
void ReadJson(const Json& json, LayerFill& fill);
void ReadJson(const Json& json, LayerOutline& outline);
void ReadJson(const Json& json, LayerShadow& shadow);

enum class Gradient { Down, Right, Radial };
ENUM_NAMES(Gradient, Down, Right, Radial);
ENUM_NAMES(LayerBlend, Over, Inside, Erase);

/// One layer of a sprite: a shape, a picture or a group of layers. Lengths are units from the centre, with y down.
struct SpriteLayer {
    static void Describe(Type<SpriteLayer>& type);

    /// Throws unless it and every layer in it shows exactly one thing.
    void Check() const;

    // What it shows.
    std::optional<Vec2> rect;
    std::optional<Vec2> ellipse;
    std::optional<Vec2> star;
    std::optional<Vec2> arc;
    List<float> polygon;
    List<float> line;
    std::string text;
    std::string emoji;
    std::string model;
    Ref<Sprite> sprite;
    List<SpriteLayer> layers;

    /// The box of a picture, or the em of a text. For another sprite, 0 is its own size.
    Vec2 size{};
    Vec4 radius{};
    /// Of a line or an arc. A closed shape that has one is only a rim.
    float width = 0;
    int tips = 5;
    float inner = 0.5f;
    float from = 0;
    float to = 360;
    /// Turns a model about its upright axis, in degrees.
    float modelTurn = 0;

    Vec2 at{};
    float rotate = 0;
    float scale = 1;
    /// The layer is repeated this often, evenly around its parent's centre.
    int turns = 1;

    LayerFill fill;
    Gradient gradient = Gradient::Down;
    /// Turns the colours around the colour wheel, in degrees.
    float hue = 0;
    float saturation = 1;
    std::optional<LayerOutline> outline;
    std::optional<LayerShadow> shadow;
    float blur = 0;
    float opacity = 1;
    LayerBlend blend = LayerBlend::Over;
};

/// A whole sprite: its outermost layer, and how it is stretched.
struct SpriteRecipe : SpriteLayer {
    static void Describe(Type<SpriteRecipe>& type);

    Vec2 PaintedSize() const { return size + 2 * overhang; }

    /// Left, top, right and bottom.
    Vec4 border{};
    /// Room around the sprite's size for its shadow, which layout does not count.
    float overhang = 0;
    /// What an image shows instead while the control on its node is held down.
    Ref<Sprite> pressed;
};

} // namespace engine
