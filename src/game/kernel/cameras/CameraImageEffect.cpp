/*
 * Describes the effect's material as optional, so it may stay unset.
 */
#include "game/kernel/cameras/CameraImageEffect.h"

namespace game::kernel {

DESCRIBE(CameraImageEffect) {
    OPTIONAL_FIELDS(EffectMaterial);
}

} // namespace game::kernel
