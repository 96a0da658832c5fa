#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;

/// How far gems can level a ride: to its next tier, or to just below a construction milestone on the way.
struct RideTierTargetData {
    int EffectiveTargetLevel = -1; ///< Negative when there is nothing to level towards.
    bool IsBlockedByConstructionMilestone = false;
    int LevelsAmountToApply = 0;
};

/// What several widgets ask about a ride's tiers.
class IRideUIService : public virtual Object {
public:
    virtual RideTierTargetData GetTierTargetData(const Ref<GeneratorModelBase>& ride) const = 0;
};

} // namespace game
