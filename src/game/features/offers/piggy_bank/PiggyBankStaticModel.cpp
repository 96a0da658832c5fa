/*
 * Describes the piggy bank's rules to the type system, one entry for each data member.
 */
#include "game/features/offers/piggy_bank/PiggyBankStaticModel.h"

namespace game {

DESCRIBE(PiggyBankStaticModel) {
    FIELDS(id, minimum_amount, maximum_amount, extra_by_level, validity_hours, cooldown_hours, multipliers, inapps,
           prize_per_video, goal_parameter, goal_value);
}

} // namespace game
