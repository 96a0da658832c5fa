/*
 * Describes the presentation data of a sale field by field to the type system; a new member has to
 * be named here to belong to that description.
 */
#include "game/features/offers/sales/SaleInfoStaticModel.h"

namespace game {

DESCRIBE(SaleInfoStaticModel) {
    FIELDS(popup_color, x_value, discount, card_amounts, gacha_index, illustration, shop_illustration, hud_icon,
           description_key, title_key, exclude_if_purchased, include_if_purchased, island_needed, always_visible,
           background_gradient, background_pattern, gradient_color);
}

} // namespace game
