/*
 * Lists the fields that make up a manager's row.
 */
#include "game/features/managers/GeneratorManagerStaticModel.h"

namespace game {

DESCRIBE(GeneratorManagerStaticModel) {
    FIELDS(id, rarity, type, icon, bonus_icon);
}

} // namespace game
