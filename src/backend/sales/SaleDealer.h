#pragma once

#include "backend/Commands.h"

namespace backend {

/// Runs the server's sales. Those of one tier take turns, each for the tier's hours, and "-" is a turn without a sale.
struct SaleDealer {
    static constexpr const char* Tier = "FELM_SALE_TIER_1";

    /// Gives the player the sale whose turn it is, unless they have bought it in this turn.
    static void Deal(Request& request);
    static void EndBought(Request& request, const std::string& saleId);
};

} // namespace backend
