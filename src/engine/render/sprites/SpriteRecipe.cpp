/*
 * Reads sprite recipes from JSON, writes their fills, outlines and shadows back, and checks what
 * was read. The overloads for these three handle their short array forms and share `ReadShade` and
 * `WriteShade`, while the described types name the remaining fields. Reading only rejects values
 * of the wrong form; `Check` must follow before a recipe is painted, since the painter relies on
 * its rules.
 */
#include "engine/render/sprites/SpriteRecipe.h"

#include "engine/core/Text.h"

namespace engine {
namespace {

/// Shades deepen towards violet rather than black, which keeps them from turning muddy.
constexpr Color Dusk{0.1f, 0.02f, 0.2f};

Color Changed(Color color, const std::string& change, float amount) {
    if (change == "darker") {
        // Dusk takes over the colour's alpha, so that darkening does not change how clear it is.
        return Lerp(color, Dusk.WithAlpha(color.a), amount);
    }
    if (change == "lighter") {
        return Lerp(color, Color().WithAlpha(color.a), amount);
    }
    if (change == "alpha") {
        // Replaces the alpha rather than multiplying it.
        return color.WithAlpha(amount);
    }
    throw JsonMappingError("a colour can be \"darker\", \"lighter\" or have an \"alpha\", but not \"{}\"", change);
}

Shade ReadShade(const Json& json) {
    const List<std::string> words = SplitWords(json.AsText());
    // A colour followed by pairs makes an odd number of words, so an even number, none included,
    // is refused.
    std::optional<Color> color = words.Count() % 2 == 1 ? Color::Parse(words[0]) : std::nullopt;
    // Changes apply from left to right: "#58C84D darker 0.2 alpha 0.5" is darkened first and then
    // made half clear. An amount that is no number empties the colour and ends the loop.
    for (int i = 1; color && i < words.Count(); i += 2) {
        const std::optional<float> amount = ParseFloat(words[i + 1]);
        color = amount ? std::optional(Changed(*color, words[i], *amount)) : std::nullopt;
    }
    if (!color) {
        throw JsonMappingError("\"{}\" is not a colour", json.AsText());
    }
    return {*color};
}

// Writes the finished colour, so the changes it was made with are not restored.
Json WriteShade(const Shade& shade) {
    return "#" + shade.color.ToHex();
}

const List<Json>& ItemsOf(const Json& json, int count, const char* form) {
    if (!json.IsArray() || json.Items().Count() != count) {
        throw JsonMappingError("{} is not of the form {}", json.ToString(), form);
    }
    return json.Items();
}

} // namespace

Json WriteJson(const LayerFill& fill) {
    return Json::MakeArray(fill.shades.Select(WriteShade));
}

Json WriteJson(const LayerOutline& outline) {
    return Json::MakeArray({outline.width, WriteShade(outline.shade)});
}

Json WriteJson(const LayerShadow& shadow) {
    return Json::MakeArray({shadow.offset.x, shadow.offset.y, shadow.blur, WriteShade(shadow.shade)});
}

void ReadJson(const Json& json, LayerFill& fill) {
    // An empty list goes to `ReadShade` like a single value, so that a fill never ends up without
    // a shade, which painting counts on.
    const bool isGradient = json.IsArray() && !json.Items().IsEmpty();
    fill.shades = isGradient ? json.Items().Select(ReadShade) : List<Shade>{ReadShade(json)};
}

void ReadJson(const Json& json, LayerOutline& outline) {
    const List<Json>& items = ItemsOf(json, 2, "[width, colour]");
    outline = {items[0].AsFloat(), ReadShade(items[1])};
}

void ReadJson(const Json& json, LayerShadow& shadow) {
    const List<Json>& items = ItemsOf(json, 4, "[right, down, blur, colour]");
    shadow = {{items[0].AsFloat(), items[1].AsFloat()}, items[2].AsFloat(), ReadShade(items[3])};
}

DESCRIBE(SpriteLayer) {
    OPTIONAL_FIELDS(rect, ellipse, star, arc, polygon, line, text, emoji, model, sprite, layers);
    FIELDS(size, radius, width, tips, inner, from, to, modelTurn);
    FIELDS(at, rotate, scale, turns);
    FIELDS(fill, gradient, hue, saturation, outline, shadow, blur, opacity, blend);
}

void SpriteLayer::Check() const {
    const std::array subjects{rect.has_value(),   ellipse.has_value(), star.has_value(), arc.has_value(),
                              !polygon.IsEmpty(), !line.IsEmpty(),     !text.empty(),    !emoji.empty(),
                              !model.empty(),     bool(sprite),        !layers.IsEmpty()};
    if (std::ranges::count(subjects, true) != 1) {
        throw Error("a layer needs exactly one shape, picture or list of layers");
    }
    if (polygon.Count() % 2 != 0 || line.Count() % 2 != 0) {
        throw Error("points are pairs of numbers");
    }
    // Painting divides by the size of these three, and by the scale of every layer.
    const bool needsSize = !text.empty() || !emoji.empty() || !model.empty();
    if (scale <= 0 || (needsSize && (size.x <= 0 || size.y <= 0))) {
        throw Error("a layer's size and scale must be above 0");
    }
    // Another sprite's layers are not visited here, as its own recipe is checked when the table
    // reads it.
    for (const SpriteLayer& layer : layers) {
        layer.Check();
    }
}

DESCRIBE(SpriteRecipe) {
    OPTIONAL_FIELDS(border, overhang, pressed);
}

} // namespace engine
