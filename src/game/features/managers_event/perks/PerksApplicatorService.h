#pragma once

#include "game/Game.h"

namespace game {

class IPerkController;

/// Changes the park when a perk is gained or lost.
class IPerksApplicatorService : public virtual Object {
public:
    virtual void Apply(IPerkController& perk) = 0;
    virtual void Unapply(IPerkController& perk) = 0;
};

/// No kind of perk needs that: each is asked for its effect when points are earned.
class PerksApplicatorService : public IPerksApplicatorService {
public:
    void Apply(IPerkController& perk) override {}
    void Unapply(IPerkController& perk) override {}
};

} // namespace game
