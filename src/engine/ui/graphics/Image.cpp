/*
 * Paints a sprite or a plain colour into the node's rectangle, whole, partly filled or repeated.
 * Paint works out the slices, returns early if nothing would show, then picks one way of drawing.
 * The pattern case is tried first, so a repeated or scrolled sprite ignores a partial fill, except
 * that an amount of 0 still hides it. Slices pair positions with fractions of the picture, and the
 * helpers keep the two in step.
 */
#include "engine/ui/graphics/Image.h"

#include "engine/core/Time.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/sprites/SpriteRecipe.h"
#include "engine/ui/controls/Selectable.h"

namespace engine {
namespace {

constexpr float MostRepetitions = 4096;

/// Cuts away what lies outside `kept`, without moving the rest of the picture.
Slices Cropped(Slices slices, const Rect& kept) {
    const Slices whole = slices;
    // The lower limit prevents a division by zero for a picture without width or height.
    const Vec2 extent = glm::max(whole.positions.back() - whole.positions.front(), Vec2(0.001f));
    for (size_t i = 0; i < slices.positions.size(); ++i) {
        slices.positions[i] = glm::clamp(whole.positions[i], kept.Min(), kept.Max());
        // Fractions are derived afresh from the positions, as for a picture spread evenly: cutting
        // 0 to 100 down to 0 to 30 ends at fraction 0.3.
        slices.fractions[i] = (slices.positions[i] - whole.positions.front()) / extent;
    }
    return slices;
}

/// Where a clock's hand meets the edge of the unit square, after that share of a turn.
Vec2 SquareEdgeAt(float turn) {
    // Sine for x and cosine for y make turn 0 point up and positive turns run clockwise.
    const Vec2 direction(std::sin(turn * 2 * Pi), std::cos(turn * 2 * Pi));
    // Dividing by twice the larger part stretches the direction to the edge: an eighth of a turn
    // gives the corner (1, 1), a quarter gives (1, 0.5).
    return 0.5f + direction / (2 * std::max(std::abs(direction.x), std::abs(direction.y)));
}

} // namespace

DESCRIBE(Image) {
    type.Field("sprite", &Image::_sprite, false);
    FIELD_AS(_preservesAspect, "preservesAspect");
    FIELD_AS(_borderScale, "borderScale");
    FIELD_AS(_fill, "fillFrom");
    // Goes through the setter, so a described value is clamped as well.
    type.Property("fillAmount", &Image::FillAmount, &Image::SetFillAmount);
    FIELD_AS(_uvRect, "uvRect");
    FIELD_AS(_isTiled, "tiled");
    FIELD_AS(_scrollSpeed, "scrollSpeed");
    FIELD_AS(_isAdditive, "additive");
    FIELD_AS(_needsSprite, "needsSprite");
}

void Image::SetSprite(Ref<Sprite> sprite) {
    const auto naturalSize = [this] { return _sprite ? _sprite->Size() : Vec2(0); };
    const Vec2 before = naturalSize();
    _sprite = std::move(sprite);
    // Swapping in a sprite of the same size leaves the layout alone.
    if (naturalSize() != before) {
        MarkLayoutDirty();
    }
}

void Image::SetSpriteByName(const std::string& name) {
    SetSprite(name.empty() ? nullptr : Sprite::FindOrReport(name));
}

void Image::SetFillAmount(float amount) {
    // NaN is caught first, because it fails every comparison and a clamp cannot be relied on to
    // remove it.
    _fillAmount = std::isnan(amount) ? 0 : Clamp01(amount);
}

LayoutSizes Image::Measure(RectAxis axis) {
    const bool hasOwnSize = _sprite && !_sprite->HasBorder() && !_isTiled;
    return hasOwnSize ? LayoutSizes{.preferred = _sprite->Size()[axis]} : LayoutSizes();
}

Slices Image::SlicesOver(const Rect& rect) const {
    if (!_sprite) {
        return Slices::Whole(rect);
    }
    // With the aspect preserved, the sprite is stretched as a whole, so the border scale has no
    // effect.
    return _preservesAspect ? _sprite->StretchedOver(_sprite->FitInto(rect)) : _sprite->SlicedOver(rect, _borderScale);
}

const Pixmap& Image::PictureFor(const Slices& slices, const DrawList& list) const {
    if (!_sprite) {
        return DrawList::White();
    }
    const Ref<Sprite>& pressed = _sprite->Recipe().pressed;
    const Ref<Selectable> control = pressed ? GetComponent<Selectable>() : nullptr;
    return (control && control->IsPressed() ? pressed : _sprite)->PictureFor(slices, list.PixelsPerUnit());
}

void Image::Paint(DrawList& list, const Ink& baseInk) {
    const Rect rect = GetRectTransform().GetRect();
    // An amount of 0 has to be caught here, since a sprite with a border would otherwise still be
    // drawn at its least size.
    const bool isEmpty = (_fill != ImageFill::None && _fillAmount == 0) || (_needsSprite && !_sprite);
    const Slices slices = SlicesOver(rect);
    if (isEmpty || rect.width <= 0 || rect.height <= 0 || !list.IsInView(slices.Bounds())) {
        return;
    }
    Ink ink = baseInk;
    ink.isAdditive = _isAdditive;
    // DrawPattern divides by the sprite's size when tiling, so it must not run without one.
    if (_sprite && (_isTiled || _scrollSpeed != Vec2(0) || _uvRect != Rect{0, 0, 1, 1})) {
        DrawPattern(list, rect, ink);
    } else if (_fill == ImageFill::None || _fillAmount == 1) {
        list.AddSlices(PictureFor(slices, list), slices, ink);
    } else if (_fill == ImageFill::Clockwise || _fill == ImageFill::Anticlockwise) {
        DrawSector(list, rect, ink);
    } else if (_sprite && _sprite->HasBorder()) {
        // The slices are laid anew over the shorter bar, which keeps its end caps whole. The
        // picture is still chosen for the full bar.
        list.AddSlices(PictureFor(slices, list), SlicesOver(FilledPartOf(rect)), ink);
    } else {
        // Here the picture stays in place and is uncovered as the amount grows.
        list.AddSlices(PictureFor(slices, list), Cropped(slices, FilledPartOf(slices.Bounds())), ink);
    }
}

Rect Image::FilledPartOf(const Rect& rect) const {
    const int axis = _fill == ImageFill::FromLeft || _fill == ImageFill::FromRight ? 0 : 1;
    Vec2 size = rect.Size();
    // A sliced bar starts as a dot, since a thinner one would stick out of its track's round end.
    const float least = _sprite && _sprite->HasBorder() ? std::min(size.x, size.y) : 0;
    // A bar of 100 by 20 at 0.05 would be 5 long and is raised to 20.
    size[axis] = std::max(least, size[axis] * _fillAmount);
    const bool startsAtMin = _fill == ImageFill::FromLeft || _fill == ImageFill::FromBottom;
    return startsAtMin ? Rect::Between(rect.Min(), rect.Min() + size) : Rect::Between(rect.Max() - size, rect.Max());
}

void Image::DrawSector(DrawList& list, const Rect& rect, const Ink& ink) const {
    constexpr float EighthTurn = 0.125f;
    // A sprite with a border is stretched here too, because the fan spreads the picture evenly
    // over the bounds.
    const Slices slices = _sprite && !_preservesAspect ? _sprite->StretchedOver(rect) : SlicesOver(rect);
    const Rect bounds = slices.Bounds();
    const float way = _fill == ImageFill::Clockwise ? 1 : -1;
    std::vector<FlatCorner> corners;
    const auto addCorner = [&](Vec2 fraction) {
        corners.push_back({bounds.Min() + bounds.Size() * fraction, fraction});
    };
    addCorner(Vec2(0.5f));
    // Steps of an eighth include the square's corners, between which the edge is straight. An
    // amount of 0.3 adds points at 0, 0.125 and 0.25, then the end at 0.3.
    for (int eighth = 0; float(eighth) * EighthTurn < _fillAmount; ++eighth) {
        addCorner(SquareEdgeAt(way * float(eighth) * EighthTurn));
    }
    addCorner(SquareEdgeAt(way * _fillAmount));
    list.AddFan(PictureFor(slices, list), corners, ink);
}

void Image::DrawPattern(DrawList& list, const Rect& rect, const Ink& ink) const {
    const Vec2 count = _isTiled ? rect.Size() / _sprite->Size() : _uvRect.Size();
    // Phrased as a negation so that NaN is rejected too. The 2 allows for rounding up and the
    // extra tile: 62 by 62 gives 64 * 64 = 4096 and just passes.
    if (!(count.x > 0 && count.y > 0 && (count.x + 2) * (count.y + 2) <= MostRepetitions)) {
        return;
    }
    // Worked out in double, since a float would lose the fraction as the running time grows.
    const Vec2 scrolled(glm::fract(glm::dvec2(_scrollSpeed) * Time::SinceStart()));
    const Vec2 tile = rect.Size() / count;
    // Starts up to one tile before the rectangle: an offset of 0.25 with tiles 40 wide begins 10
    // early.
    const Vec2 start = rect.Min() - glm::fract(_uvRect.Min() + scrolled) * tile;
    const Pixmap& picture = PictureFor(Slices::Whole({0, 0, tile.x, tile.y}), list);
    // Runs one tile beyond the count to fill the gap that the early start leaves at the far end;
    // Cropped trims the overhang.
    for (int row = 0; row <= CeilToInt(count.y); ++row) {
        for (int column = 0; column <= CeilToInt(count.x); ++column) {
            const Vec2 corner = start + Vec2(column, row) * tile;
            list.AddSlices(picture, Cropped(Slices::Whole(Rect::Between(corner, corner + tile)), rect), ink);
        }
    }
}

} // namespace engine
