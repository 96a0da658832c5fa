/*
 * Lets a sale menu close itself, starting no second closing routine while one is still running.
 */
#include "game/features/offers/sales/ui/SaleOfferMenu.h"

#include "game/ui/GalvoraUISystem.h"

namespace game {

REGISTER(SaleOfferMenu);

void SaleOfferMenu::CloseByItself() {
    if (!_closing.IsRunning()) {
        _closing = game::StartRoutine(*UiSystem, UiSystem->CloseMenu(this));
    }
}

} // namespace game
