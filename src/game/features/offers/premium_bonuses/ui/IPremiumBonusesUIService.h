#pragma once

#include "game/Game.h"

namespace game {

/// What the menus ask about the premium bonuses of the rides.
class IPremiumBonusesUIService : public virtual Object {
public:
    /// It is still locked, and the player has the gems.
    virtual bool CanBuyPremiumBonus(const std::string& bonusId) const = 0;
};

} // namespace game
