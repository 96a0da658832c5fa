/*
 * Describes a no-ads sale: a statistic, its value and a discount.
 */
#include "game/modules/offers/no_ads/NoAdsSaleStaticModel.h"

namespace game::modules {

DESCRIBE(NoAdsSaleStaticModel) {
    FIELDS(id, statistic_id, statistic_value, discount);
}

} // namespace game::modules
