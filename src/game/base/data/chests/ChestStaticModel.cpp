/*
 * Registers the fields that make up a chest's template.
 */
#include "game/base/data/chests/ChestStaticModel.h"

namespace game {

DESCRIBE(ChestStaticModel) {
    FIELDS(id, gacha, time_to_open, icon, name);
}

} // namespace game
