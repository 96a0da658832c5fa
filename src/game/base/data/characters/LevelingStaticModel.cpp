/*
 * Registers the id and the points of a leveling curve.
 */
#include "game/base/data/characters/LevelingStaticModel.h"

namespace game {

DESCRIBE(LevelingStaticModel) {
    FIELDS(id, curve);
}

} // namespace game
