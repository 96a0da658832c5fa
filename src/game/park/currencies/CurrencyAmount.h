#pragma once

#include "game/Game.h"

namespace game {

/// The static ids of the two currencies that the park names everywhere.
struct CurrencyIds {
    static constexpr const char* Money = "money";
    static constexpr const char* Gems = "gems";
};

/// An amount of one currency, named by its static id.
struct CurrencyAmount {
    std::string CurrencyType;
    double Amount = 0;
    std::string IslandId; ///< The island whose money is meant; empty for the current one.
};

} // namespace game
