#pragma once

#include "game/Game.h"

namespace game {

/// How a product is sold just now.
struct ProductOffer {
    std::string inAppId;        ///< The pack to pay.
    std::string regularInAppId; ///< The one at the full price; empty for a product that is only ever sold cheaper.
    float discount = 0;         ///< The share taken off.
};

} // namespace game
