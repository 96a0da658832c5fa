/*
 * Registers an arena's rating bounds and win gacha with its type description.
 */
#include "game/data/arenas/ArenaStaticModel.h"

namespace game::data {

DESCRIBE(ArenaStaticModel) {
    FIELDS(id, min_elo, max_elo, gacha_on_win);
}

} // namespace game::data
