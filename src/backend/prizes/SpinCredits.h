#pragma once

// A spin that is sold as a pack of the store is not drawn with the payment. The pack grants a credit, which the spin
// uses up, so a spin that fails is not lost. The server's table "spinCredits" names the pack of each such spin, and the
// game reads how many are left in the statistic "SPIN_CREDITS_" and the spin's id.

#include "backend/Commands.h"

namespace backend {

/// Answers whether the pack is one of those.
bool GrantSpinCredit(Request& request, const std::string& packId);

/// Refuses the call when the spin takes a credit and the player has none.
void UseSpinCredit(Request& request, const std::string& spinId);

} // namespace backend
