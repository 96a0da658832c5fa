#pragma once

#include "game/Game.h"

namespace game::park {

/// An amount of one currency, named by its static id.
struct CurrencyAmount {
    std::string CurrencyType;
    double Amount = 0;
    std::string IslandId; ///< The island whose money is meant; empty for the current one.
};

} // namespace game::park
