/*
 * Describes a roulette reward's fields to the type system by name.
 */
#include "game/features/roulette/GameRouletteRewardStaticModel.h"

namespace game {

DESCRIBE(GameRouletteRewardStaticModel) {
    FIELDS(id, type, internal_id, amount, weight, base_color, gradient_color, frame_color);
}

} // namespace game
