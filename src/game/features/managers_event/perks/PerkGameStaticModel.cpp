/*
 * Lists the fields that describe one perk that can be chosen.
 */
#include "game/features/managers_event/perks/PerkGameStaticModel.h"

namespace game {

DESCRIBE(PerkGameStaticModel) {
    FIELDS(id, controller_type, rarity, affinity, value, max_amount, blockers, tier, icon, number_format);
}

} // namespace game
