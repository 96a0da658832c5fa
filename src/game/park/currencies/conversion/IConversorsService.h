#pragma once

#include "game/Game.h"

namespace game::park {

/// The prices of one currency in another.
class IConversorsService : public virtual Object {
public:
    virtual int GetGemsToLevelUpGenerator(const std::string& zoneId, int initialLevel, int finalLevel) const = 0;
};

} // namespace game::park
