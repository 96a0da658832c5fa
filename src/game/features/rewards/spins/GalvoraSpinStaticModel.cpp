/*
 * Binds by name the fields that this spin adds to its base.
 */
#include "game/features/rewards/spins/GalvoraSpinStaticModel.h"

namespace game {

DESCRIBE(GalvoraSpinStaticModel) {
    FIELDS(associated_free_spin, max_free_spins, requirement_parameters, requirement_values);
}

} // namespace game
