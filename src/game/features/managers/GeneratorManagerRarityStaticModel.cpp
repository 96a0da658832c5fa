/*
 * Lists the fields that make up a rarity's row.
 */
#include "game/features/managers/GeneratorManagerRarityStaticModel.h"

namespace game {

DESCRIBE(GeneratorManagerRarityStaticModel) {
    FIELDS(id, max_level, fragments_amount_to_level_up, discovery_points_to_level_up, bonus_id, bonus_values);
}

} // namespace game
