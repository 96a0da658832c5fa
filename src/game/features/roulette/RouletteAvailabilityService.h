#pragma once

#include "game/Game.h"

namespace game {

/// When the roulette can be spun.
class IRouletteAvailabilityService : public virtual Object {
public:
    virtual bool HasAvailableTier(int currentTierIndex, int totalTiers) const = 0;
    /// By the calendar in UTC; never while there has been no reset.
    virtual bool HasDayChanged(int lastResetTimestamp, int currentTimestamp) const = 0;
};

class RouletteAvailabilityService : public IRouletteAvailabilityService {
public:
    bool HasAvailableTier(int currentTierIndex, int totalTiers) const override;
    bool HasDayChanged(int lastResetTimestamp, int currentTimestamp) const override;
};

} // namespace game
