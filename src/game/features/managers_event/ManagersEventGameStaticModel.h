#pragma once

#include "game/Game.h"

namespace game {

/// The scoring and the offers of a managers event.
class ManagersEventGameStaticModel : public virtual Object {
public:
    static void Describe(Type<ManagersEventGameStaticModel>& type);

    std::string id;
    Array<int> points_per_client_rarity;
    float special_client_base_probability = 0;
    std::string double_gachapon_inapp;
    std::string fast_tickets_inapp;
};

} // namespace game
