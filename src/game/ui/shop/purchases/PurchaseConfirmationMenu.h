#pragma once

#include "game/ui/core/menus/MarketMenu.h"

namespace game::ui {

/// Who has asked for a confirmation.
enum class ePurchaseConfirmationSource { NONE, RIDE_CONSTRUCTION_TIME };

/// Asks the player to confirm a purchase for gems.
class PurchaseConfirmationMenu : public MarketMenu {
public:
    ePurchaseConfirmationSource Source() const { return _source; }

private:
    ePurchaseConfirmationSource _source = ePurchaseConfirmationSource::NONE;
};

} // namespace game::ui
