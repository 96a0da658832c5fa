#pragma once

#include "game/Game.h"

namespace game {

/// One wheel of the roulette, and what its spins cost.
class GameRouletteTierStaticModel : public virtual Object {
public:
    static void Describe(Type<GameRouletteTierStaticModel>& type);

    std::string id;
    Array<std::string> rewards_ids;
    Array<std::string> resource_name_activation_cost;
    Array<float> resource_amount_activation_cost;
};

} // namespace game
