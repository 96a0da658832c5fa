#pragma once

#include "game/Game.h"

namespace game {

/// Factors on the costs during certain evolutions.
class GameEvolutionCostsMultiplierStaticModel : public virtual Object {
public:
    static void Describe(Type<GameEvolutionCostsMultiplierStaticModel>& type);

    std::string id;
    Array<std::string> evolution_ids;
    Array<float> evolution_factor;
    std::string type;
};

} // namespace game
