/*
 * Registers the sale's fields, which NoAdsSaleController reads to choose a price.
 */
#include "game/features/offers/no_ads/NoAdsSaleStaticModel.h"

namespace game {

DESCRIBE(NoAdsSaleStaticModel) {
    FIELDS(id, statistic_id, statistic_value, discount);
}

} // namespace game
