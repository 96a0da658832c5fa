#pragma once

#include "game/Game.h"

namespace game::park {

/// The share of the cost multiplier that the managers' levels bring.
class IEvolutionCostsMultiplierSystem : public virtual Object {
public:
    virtual void CacheCurrentData() = 0;
};

} // namespace game::park
