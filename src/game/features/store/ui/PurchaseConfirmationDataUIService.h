#pragma once

#include "game/Game.h"

namespace game {

/// Has no operations: each feature writes its own `PurchaseConfirmationData`.
class IPurchaseConfirmationDataUIService : public virtual Object {};
class PurchaseConfirmationDataUIService : public IPurchaseConfirmationDataUIService {};

} // namespace game
