#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

/// What the server has granted for an offer.
class OfferTakingResult : public virtual Object {
public:
    GachaPrizes prizes;
    bool noSales = false; ///< The user has no sales left.
};

} // namespace game
