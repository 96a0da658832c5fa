/*
 * Lists the fields of the order settings in their type description, the spins of the star capacity
 * among them.
 */
#include "game/features/orders/OrderSettingsGameStaticModel.h"

namespace game {

DESCRIBE(OrderSettingsGameStaticModel) {
    FIELDS(client_star_chance, client_star_amount, evolution_start_index, order_system_cooldown, order_start_stars,
           order_base_star_capacity, order_star_capacity_spins);
}

} // namespace game
