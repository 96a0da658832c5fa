#pragma once

#include "game/Game.h"

namespace game {

/// An offer that can be bought again and again, each time for more.
class IncrementalSaleDynamicModel : public virtual Object {
public:
    static void Describe(Type<IncrementalSaleDynamicModel>& type);

    std::string id;
    std::string prize;
    std::string type;
    int amount = 0;
    int limit = 0;
    std::string resource;
    int base_price = 0;
    int by_purchase_multiplier = 0;
    int times_purchased = 0;
    int end_time = 0;
};

} // namespace game
