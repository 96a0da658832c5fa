/*
 * Registers the fields of an owned character's record, storing both observables under plain names.
 */
#include "game/base/data/characters/CharacterDynamicModel.h"

namespace game {

DESCRIBE(CharacterDynamicModel) {
    FIELDS(id, templateId);
    FIELD_AS(rxLevel, "level");
    FIELD_AS(rxXp, "xp");
    FIELDS(fragments, current_health, equipped_items, inventories);
}

} // namespace game
