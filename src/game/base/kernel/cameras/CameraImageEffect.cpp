/*
 * Describes the effect's one field, a material that may be absent.
 */
#include "game/base/kernel/cameras/CameraImageEffect.h"

namespace game {

DESCRIBE(CameraImageEffect) {
    OPTIONAL_FIELDS(EffectMaterial);
}

} // namespace game
