/*
 * Describes the sale record to the type system; the kind is listed as its text `offer_type`, from
 * which Type() derives the enum.
 */
#include "game/features/offers/sales/SaleStaticModel.h"

namespace game {

DESCRIBE(SaleStaticModel) {
    FIELDS(id, in_app, in_apps, date_start, date_end, sale_description, offer_type, duration, week_days, goal_parameter,
           goal_value, exclude_if_premium_research, include_if_premium_research, tier, vip_videos, island, evolution,
           tutorial, tier_exclusive, purchase_tier_id);
}

} // namespace game
