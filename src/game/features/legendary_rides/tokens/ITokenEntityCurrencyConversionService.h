#pragma once

#include "game/Game.h"

namespace game {

/// Would price the resources of a level in gems. Nothing implements it, as no level costs any.
class ITokenEntityCurrencyConversionService : public virtual Object {
public:
    virtual int ConverRequiredMoneyToGems(const std::string& id) const = 0;
};

} // namespace game
