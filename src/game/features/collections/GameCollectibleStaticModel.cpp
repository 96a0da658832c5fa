/*
 * Describes a figure's id, rarity and icon name as fields.
 */
#include "game/features/collections/GameCollectibleStaticModel.h"

namespace game {

DESCRIBE(GameCollectibleStaticModel) {
    FIELDS(id, rarity, icon);
}

} // namespace game
