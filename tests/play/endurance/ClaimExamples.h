#pragma once

#include "game/Game.h"

namespace support {

/// What a player has, by its id: a manager's cards, a figure, a currency, or a mark in the park's statistics.
using Holdings = engine::Map<std::string, double>;

/// One way to make a claim in the running game.
struct ClaimExample {
    std::string command;
    std::function<void()> earn; ///< Whatever has to happen in the park before.
    std::function<void()> claim;
    /// What the park gives of its own accord, beside the prizes in the answer.
    Holdings ownGoods;
    /// Asking again is then another purchase. Anything else is paid once, however often the player asks.
    bool isForSale = false;
    /// What the server must hold for the player before, as a part of his state.
    std::string given = "{}";
};

/// At least one for every command that moves value. `LedgerTest` fails for a command that has none.
engine::List<ClaimExample> ClaimExamples();

/// Tables for the commands that the park never sends.
extern const char* const ClaimExampleTables;

/// What the park has of all that can be won, apart from money and from what grows back by itself.
Holdings ParkHoldings();

} // namespace support
