#pragma once

#include "game/Game.h"

namespace game {

/// A booster of the orders board.
class OrderBoosterGameStaticModel : public virtual Object {
public:
    static void Describe(Type<OrderBoosterGameStaticModel>& type);

    std::string id;
    float duration = 0;
    double cost = 0;
    std::string type;
    float value = 0;
    float block_value = 0;
};

} // namespace game
