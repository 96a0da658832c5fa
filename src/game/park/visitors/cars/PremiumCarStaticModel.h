#pragma once

#include "game/Game.h"

namespace game {

/// A car that a premium research unlocks, and its share of the arrivals.
class PremiumCarStaticModel : public virtual Object {
public:
    static void Describe(Type<PremiumCarStaticModel>& type);

    std::string id;
    int weight = 0;
};

} // namespace game
