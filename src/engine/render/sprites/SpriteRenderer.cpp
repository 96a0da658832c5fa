/*
 * Centres a sprite's box on the node and gives the draw list its slices with a fitting picture.
 * What is out of view is skipped before a picture is asked for, which could mean painting one.
 */
#include "engine/render/sprites/SpriteRenderer.h"

#include "engine/render/flat/DrawList.h"

namespace engine {

DESCRIBE(SpriteRenderer) {
    type.Field("sprite", &SpriteRenderer::_sprite, false);
    FIELD_AS(_size, "size");
}

void SpriteRenderer::Draw(DrawList& list, const Ink& ink) {
    if (!_sprite) {
        return;
    }
    const Rect rect = Rect::Between(-_size / 2.0f, _size / 2.0f);
    // Borders scale with the height: a sprite 50 units high drawn 2 high has them at 0.04.
    const Slices slices = _sprite->HasBorder() ? _sprite->SlicedOver(rect, _size.y / _sprite->Size().y)
                                               : _sprite->StretchedOver(_sprite->FitInto(rect));
    if (list.IsInView(slices.Bounds())) {
        list.AddSlices(_sprite->PictureFor(slices, list.PixelsPerUnit()), slices, ink);
    }
}

} // namespace engine
