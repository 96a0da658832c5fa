/*
 * Registers a levelling curve and its id with the type description.
 */
#include "game/data/characters/LevelingStaticModel.h"

namespace game::data {

DESCRIBE(LevelingStaticModel) {
    FIELDS(id, curve);
}

} // namespace game::data
