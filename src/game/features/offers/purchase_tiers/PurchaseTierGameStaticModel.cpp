/*
 * Names the fields of a purchase tier's table row for its type description.
 */
#include "game/features/offers/purchase_tiers/PurchaseTierGameStaticModel.h"

namespace game {

DESCRIBE(PurchaseTierGameStaticModel) {
    FIELDS(id, tier_limits, decrement, duration);
}

} // namespace game
