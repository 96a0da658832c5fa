/*
 * Tells the engine's type description which three fields make up a record.
 */
#include "game/park/tables/ShopSectionsStaticModel.h"

namespace game::park {

DESCRIBE(ShopSectionsStaticModel) {
    FIELDS(id, unlockParameters, unlockGoals);
}

} // namespace game::park
