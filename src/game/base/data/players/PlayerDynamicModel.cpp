/*
 * Registers the three id lists of a player's record as described fields.
 */
#include "game/base/data/players/PlayerDynamicModel.h"

namespace game {

DESCRIBE(PlayerDynamicModel) {
    FIELDS(ownedCharactersId, ownedItemsId, ownedBuildingsId);
}

} // namespace game
