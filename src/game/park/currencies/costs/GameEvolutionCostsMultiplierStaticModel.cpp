/*
 * Describes the four fields of a cost multiplier row.
 */
#include "game/park/currencies/costs/GameEvolutionCostsMultiplierStaticModel.h"

namespace game {

DESCRIBE(GameEvolutionCostsMultiplierStaticModel) {
    FIELDS(id, evolution_ids, evolution_factor, type);
}

} // namespace game
