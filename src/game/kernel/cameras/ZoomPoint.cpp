/*
 * Describes the zoom that a point in the scene carries.
 */
#include "game/kernel/cameras/ZoomPoint.h"

namespace game::kernel {

DESCRIBE(ZoomPoint) {
    FIELDS(_zoom);
}

} // namespace game::kernel
