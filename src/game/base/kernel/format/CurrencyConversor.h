#pragma once

#include "game/Game.h"

namespace game {

/// Prices as a buyer who pays in that currency expects them, whatever the player's own culture.
class CurrencyConversor {
public:
    /// In upper case; "FAIL" for a code that is no ISO 4217 currency.
    static std::string ToString(std::string_view currencyCode, float originalValue, bool showDecimals);
};

} // namespace game
