/*
 * Describes the id and weight of a premium car's record to the type system.
 */
#include "game/park/visitors/cars/PremiumCarStaticModel.h"

namespace game {

DESCRIBE(PremiumCarStaticModel) {
    FIELDS(id, weight);
}

} // namespace game
