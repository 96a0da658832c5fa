#pragma once

#include "game/Game.h"

namespace game {

/// How stars for orders are earned and stored.
class OrderSettingsGameStaticModel : public virtual Object {
public:
    static void Describe(Type<OrderSettingsGameStaticModel>& type);

    float client_star_chance = 0;
    int client_star_amount = 0;
    int evolution_start_index = 0;
    float order_system_cooldown = 0;
    int order_start_stars = 0;
    int order_base_star_capacity = 0;
    Array<std::string> order_star_capacity_spins;
};

} // namespace game
