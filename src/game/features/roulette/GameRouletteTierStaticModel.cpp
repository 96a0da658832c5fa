/*
 * Describes a roulette tier's fields to the type system by name.
 */
#include "game/features/roulette/GameRouletteTierStaticModel.h"

namespace game {

DESCRIBE(GameRouletteTierStaticModel) {
    FIELDS(id, rewards_ids, resource_name_activation_cost, resource_amount_activation_cost);
}

} // namespace game
