/*
 * Lists the fields through which the engine's type description knows one premium bonus row.
 */
#include "game/features/offers/premium_bonuses/PremiumBonusGameStaticModel.h"

namespace game {

DESCRIBE(PremiumBonusGameStaticModel) {
    FIELDS(id, generator_id, bonus_id, bonus_value, price);
}

} // namespace game
