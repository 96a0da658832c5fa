#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

/// Why an offer was not taken.
enum class eOfferError { NONE, CANCELLED, NO_OFFER, BUSY, STORE, SERVER };
ENUM_NAMES(eOfferError, NONE, CANCELLED, NO_OFFER, BUSY, STORE, SERVER);

/// How the taking of an offer has ended, and what the server has granted for it.
struct OfferTakingResult {
    bool IsTaken() const { return error == eOfferError::NONE; }
    bool IsCancelled() const { return error == eOfferError::CANCELLED; }
    /// Also when the server has not granted it: then its receipt waits for the next start.
    bool IsPaid() const { return !order.empty(); }

    eOfferError error = eOfferError::NONE;
    int serverErrorCode = 0;
    std::string order; ///< Of the receipt that has paid for it.
    int paidAt = 0;    ///< In the server's seconds. A pack can arrive days later.
    GachaPrizes prizes;
    bool noSales = false; ///< The user has no sales left.
};

using OfferAction = Action<OfferTakingResult>;

} // namespace game
