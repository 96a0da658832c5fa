/*
 * Grows the mask's rectangle by its margin; touch filtering tests against the result.
 */
#include "engine/ui/RectMask.h"

namespace engine {

DESCRIBE(RectMask) {
    FIELD_AS(_clipMargin, "clipMargin");
}

Rect RectMask::ClipArea() const {
    return _clipMargin.Around(GetRectTransform().GetRect());
}

} // namespace engine
