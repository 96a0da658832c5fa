#pragma once

#include "game/Game.h"

namespace game {

/// A season sale that runs, or ran.
class SeasonSaleModel : public virtual Object {
public:
    std::string id;
    std::string visual_id;
    bool isActive = false;
    int remainingTime = 0; ///< In seconds.
};

/// Follows the season sales.
class GalvoraSeasonSaleEventListener : public virtual Object {
public:
    bool IsAnySaleActive() const;
};

} // namespace game
