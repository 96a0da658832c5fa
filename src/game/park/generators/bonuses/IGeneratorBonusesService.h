#pragma once

#include "game/Game.h"

namespace game::park {

/// Grants the bonuses of one premium or token ride.
class IGeneratorBonusesService : public virtual Object {
public:
    virtual void RefreshBonuses() = 0;
    virtual void RemoveBonuses() = 0;
};

} // namespace game::park
