#pragma once

#include "game/ui/core/menus/MarketMenu.h"
#include "game/ui/shop/purchases/PurchaseConfirmationData.h"

namespace game::ui {

/// Asks the player to confirm a purchase for gems.
class PurchaseConfirmationMenu : public MarketMenu {
public:
    ePurchaseConfirmationSource Source() const { return _source; }

private:
    ePurchaseConfirmationSource _source = ePurchaseConfirmationSource::NONE;
};

} // namespace game::ui
