/*
 * Registers a section's id, unlock statistics and goals as described fields.
 */
#include "game/features/shop/ShopSectionsStaticModel.h"

namespace game {

DESCRIBE(ShopSectionsStaticModel) {
    FIELDS(id, unlockParameters, unlockGoals);
}

} // namespace game
