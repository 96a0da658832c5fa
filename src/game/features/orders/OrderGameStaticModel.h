#pragma once

#include "game/Game.h"

namespace game {

/// An order: the stars that it costs, the time that it takes and what it pays.
class OrderGameStaticModel : public virtual Object {
public:
    static void Describe(Type<OrderGameStaticModel>& type);

    std::string id;
    float time = 0;
    int cost = 0;
    Array<std::string> reward_type;
    Array<std::string> reward_id;
    Array<double> reward_amount;
    float weight = 0;
};

} // namespace game
