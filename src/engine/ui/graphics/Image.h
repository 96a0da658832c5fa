#pragma once

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

/// From where a partly filled image grows. The round ones start at the top.
enum class ImageFill { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, Anticlockwise };
ENUM_NAMES(ImageFill, None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, Anticlockwise);

/// Shows a sprite in its rectangle, or without one a plain colour. A sprite with a border is drawn in nine slices.
class Image : public Graphic, public ILayoutElement {
public:
    static void Describe(Type<Image>& type);

    Ref<Sprite> GetSprite() const { return _sprite; }
    void SetSprite(Ref<Sprite> sprite);
    /// An empty name clears the sprite. So does an unknown one, which is reported as a fault.
    void SetSpriteByName(const std::string& name);

    /// Fits the sprite into the rectangle instead of stretching it.
    void SetPreservesAspect(bool preservesAspect) { _preservesAspect = preservesAspect; }

    ImageFill Fill() const { return _fill; }
    /// From 0 to 1.
    float FillAmount() const { return _fillAmount; }
    void SetFillAmount(float amount);

    /// Which repetitions of the sprite the rectangle shows; moving it scrolls a pattern.
    Rect UvRect() const { return _uvRect; }
    void SetUvRect(Rect uvRect) { _uvRect = uvRect; }

    /// A sprite without a border prefers its own size.
    LayoutSizes Measure(RectAxis axis) override;
    void Paint(DrawList& list, const Ink& ink) override;

private:
    Slices SlicesOver(const Rect& rect) const;
    const Pixmap& PictureFor(const Slices& slices, const DrawList& list) const;
    Rect FilledPartOf(const Rect& rect) const;
    void DrawSector(DrawList& list, const Rect& rect, const Ink& ink) const;
    void DrawPattern(DrawList& list, const Rect& rect, const Ink& ink) const;

    Ref<Sprite> _sprite;
    bool _preservesAspect = false;
    /// Makes the corners of a sliced sprite larger or smaller.
    float _borderScale = 1;
    ImageFill _fill = ImageFill::None;
    float _fillAmount = 1;
    Rect _uvRect{0, 0, 1, 1};
    /// Repeats the sprite at its own size.
    bool _isTiled = false;
    /// In repetitions a second.
    Vec2 _scrollSpeed{};
    bool _isAdditive = false;
    /// Makes an image whose sprite comes from code show nothing until then, instead of a plain colour.
    bool _needsSprite = false;
};

} // namespace engine
