/*
 * Lists the arena fields that the engine's type description covers.
 */
#include "game/base/data/arenas/ArenaStaticModel.h"

namespace game {

DESCRIBE(ArenaStaticModel) {
    FIELDS(id, min_elo, max_elo, gacha_on_win);
}

} // namespace game
