/*
 * Describes a rarity's id and its two values as fields.
 */
#include "game/features/collections/GameCollectibleRarityStaticModel.h"

namespace game {

DESCRIBE(GameCollectibleRarityStaticModel) {
    FIELDS(id, recycle_value, purchase_value);
}

} // namespace game
