#pragma once

#include "game/Game.h"

namespace game {

/// What a currency's controller needs to know of the analytics.
class CurrencyAnalyticsService {
public:
    /// The analytics take no underscores in the name of a currency.
    std::string NameOf(const std::string& currencyType) const { return Replace(currencyType, "_", ""); }
};

} // namespace game
