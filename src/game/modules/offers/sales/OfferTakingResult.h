#pragma once

#include "game/server/GachaPrizesModel.h"

namespace game::modules {

/// What the server has granted for an offer.
class OfferTakingResult : public virtual Object {
public:
    GachaPrizes prizes;
    bool noSales = false; ///< The user has no sales left.
};

} // namespace game::modules
