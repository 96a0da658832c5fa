/*
 * Makes `_zoom` a described field; the position comes from the node itself.
 */
#include "game/base/kernel/cameras/ZoomPoint.h"

namespace game {

DESCRIBE(ZoomPoint) {
    FIELDS(_zoom);
}

} // namespace game
