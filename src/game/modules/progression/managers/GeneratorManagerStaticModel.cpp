/*
 * Describes a manager's rarity, type, icon and separate bonus icon.
 */
#include "game/modules/progression/managers/GeneratorManagerStaticModel.h"

namespace game::modules {

DESCRIBE(GeneratorManagerStaticModel) {
    FIELDS(id, rarity, type, icon, bonus_icon);
}

} // namespace game::modules
