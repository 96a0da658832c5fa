#pragma once

#include "game/park/market/MarketSystem.h"

namespace game {

/// What one click of a held button buys. The walkways are left for `CheckRefreshPathfinding` to scan on its release.
inline void BuyOneLevel(MarketSystem& market, const std::string& generatorId) {
    market.TryToLevelUpGenerator(generatorId, /*shouldUpdateVisuals=*/true, /*setPrice=*/false, /*priceToSet=*/0,
                                 /*levelsAmount=*/1, /*refreshPathfinding=*/false);
}

} // namespace game
