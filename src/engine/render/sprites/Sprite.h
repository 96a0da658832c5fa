#pragma once

#include "engine/core/Math.h"
#include "engine/core/Type.h"

#include <map>
#include <memory>

namespace engine {

class Pixmap;
struct Slices;
struct SpriteRecipe;

/// A named flat picture from content/sprites. It is painted only when it is drawn, as finely as the screen needs.
class Sprite final : public Object {
public:
    static void Describe(Type<Sprite>& type);

    /// Throws a `ContentError` when there is no such sprite.
    static Ref<Sprite> Load(const std::string& name);
    /// Empty when there is no such sprite.
    static Ref<Sprite> Find(const std::string& name);
    /// The same, but a missing sprite is reported as a fault, once in a run.
    static Ref<Sprite> FindOrReport(const std::string& name);
    static List<std::string> AllNames();
    /// A sprite from the bytes of a PNG or JPEG file, one unit to a pixel. Empty when they are no such picture.
    static Ref<Sprite> Decode(std::string name, std::string_view file);

    Sprite(std::string name, SpriteRecipe recipe);
    ~Sprite() override;

    const std::string& Name() const { return _name; }
    /// Its natural size in units, without the shadow that may hang over its edges.
    Vec2 Size() const;
    /// Whether it has edges that keep their size while its middle stretches.
    bool HasBorder() const;
    const SpriteRecipe& Recipe() const { return *_recipe; }

    /// The largest rectangle of the sprite's proportions in the middle of `rect`.
    Rect FitInto(const Rect& rect) const;

    /// How it lies over a rectangle when it is stretched as a whole, and when only its middle is. Borders for which
    /// there is no room shrink evenly, so that round corners stay round.
    Slices StretchedOver(const Rect& rect) const;
    Slices SlicedOver(const Rect& rect, float borderScale = 1) const;

    /// A picture that is fine enough to be drawn in those slices, with that many pixels to one of their units.
    const Pixmap& PictureFor(const Slices& slices, float pixelsPerUnit);

private:
    std::string _name;
    std::unique_ptr<SpriteRecipe> _recipe;
    /// By the power of two of their pixels per unit.
    std::map<int, std::unique_ptr<Pixmap>> _pictures;
};

} // namespace engine
