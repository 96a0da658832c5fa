/*
 * Turns a node's rectangle, or a sprite stretched over it, into a mask or clip on the draw list,
 * and answers touches by the rectangle alone.
 */
#include "engine/ui/graphics/Mask.h"

#include "engine/render/flat/DrawList.h"

namespace engine {

DESCRIBE(Mask) {
    type.Field("maskShape", &Mask::_shape, false);
    FIELD_AS(_isCutOut, "cutsOut");
}

bool Mask::LetsTouchThrough(Vec2 localPoint) const {
    // A point inside passes a plain mask, and a point outside passes a cut-out. A disabled mask
    // lets everything through.
    return !IsComponentEnabled() || GetRectTransform().GetRect().Contains(localPoint) != _isCutOut;
}

void Mask::Push(DrawList& list) const {
    const Rect rect = GetRectTransform().GetRect();
    if (_shape) {
        const Slices slices = _shape->SlicedOver(rect);
        list.PushMask(_shape->PictureFor(slices, list.PixelsPerUnit()), slices, _isCutOut);
    } else if (_isCutOut) {
        list.PushMask(DrawList::White(), Slices::Whole(rect), true);
    } else {
        list.PushClip(rect);
    }
}

} // namespace engine
