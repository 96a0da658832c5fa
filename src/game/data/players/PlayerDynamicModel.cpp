/*
 * Registers the ids of the characters, items and buildings a player owns.
 */
#include "game/data/players/PlayerDynamicModel.h"

namespace game::data {

DESCRIBE(PlayerDynamicModel) {
    FIELDS(ownedCharactersId, ownedItemsId, ownedBuildingsId);
}

} // namespace game::data
