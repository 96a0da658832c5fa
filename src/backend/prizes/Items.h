#pragma once

// The player's items. All of one kind lie on one stack, whose id is that of the kind. As a prize an item is of the kind
// "ITEM".

#include "backend/Commands.h"

namespace backend {

/// Takes some from their stack. Refuses the call when there are too few.
void UseItem(Request& request, const std::string& itemId, int amount);

} // namespace backend
