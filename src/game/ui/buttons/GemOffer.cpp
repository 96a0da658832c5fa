/*
 * Gives a buy button an action that opens the token popup for its price.
 */
#include "game/ui/buttons/GemOffer.h"

#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

void OfferGemsWhenShort(BuyButtonBasic& button, GalvoraUISystem& uiSystem) {
    const auto offer = [&button, ui = Weak<GalvoraUISystem>(uiSystem)] {
        // The cost is read when the action runs, not when it is set.
        ui->Popups->ShowBuyTokensPopup(ToInt(button.Cost()->Amount()));
    };
    button.SetNoResourcesAction({&button, offer});
}

} // namespace game
