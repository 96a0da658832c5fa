#pragma once

#include "game/Game.h"

namespace game {

/// The factors of a generator's level-up price in gems.
class ConversorGameGeneratorGemLevelUpStaticModel : public virtual Object {
public:
    static void Describe(Type<ConversorGameGeneratorGemLevelUpStaticModel>& type);

    Array<int> threshold_tier;
    Array<float> threshold_factor;
    float factor_ride_base = 0;
    float factor_multiplier_base = 0;
    float factor_multiplier_limit = 0;
};

} // namespace game
