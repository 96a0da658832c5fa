/*
 * Registers a chest's gacha, opening time and looks with its type description.
 */
#include "game/data/chests/ChestStaticModel.h"

namespace game::data {

DESCRIBE(ChestStaticModel) {
    FIELDS(id, gacha, time_to_open, icon, name);
}

} // namespace game::data
