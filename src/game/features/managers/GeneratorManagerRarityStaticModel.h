#pragma once

#include "game/Game.h"

namespace game {

/// The prices and bonuses of the managers of one rarity. The tables start at level 1.
class GeneratorManagerRarityStaticModel : public virtual Object {
public:
    static void Describe(Type<GeneratorManagerRarityStaticModel>& type);

    std::string id;
    int max_level = 0;
    Array<float> fragments_amount_to_level_up;
    Array<float> discovery_points_to_level_up;
    std::string bonus_id;
    Array<float> bonus_values;
};

} // namespace game
