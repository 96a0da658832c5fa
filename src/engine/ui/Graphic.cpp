/*
 * Exposes a graphic's look and touch settings to content, and grows its rectangle by the touch
 * margin for hit tests.
 */
#include "engine/ui/Graphic.h"

#include "engine/render/Material.h"

namespace engine {

DESCRIBE(Graphic) {
    FIELD_AS(_color, "color");
    FIELD_AS(_isGrey, "grey");
    FIELD_AS(_isRaycastTarget, "raycastTarget");
    FIELD_AS(_touchMargin, "touchMargin");
    type.Field("material", &Graphic::_material, false);
}

Rect Graphic::TouchArea() const {
    return _touchMargin.Around(GetRectTransform().GetRect());
}

} // namespace engine
