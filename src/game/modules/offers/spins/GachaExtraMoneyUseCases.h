#pragma once

#include "game/Game.h"

namespace game::modules {

/// Turns the prizes that a player cannot use into money.
class GachaExtraMoneyUseCases : public virtual Object {
public:
};

} // namespace game::modules
