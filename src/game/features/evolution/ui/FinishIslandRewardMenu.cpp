/*
 * Opens the menu for a finished island and passes a tap on its claim button to the UI service,
 * which also closes the menu.
 */
#include "game/features/evolution/ui/FinishIslandRewardMenu.h"

#include "game/features/evolution/ui/FinishIslandRewardMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(FinishIslandRewardMenu) {
    INJECT(_uiService);
    PARTS(_claimButton);
}

void FinishIslandRewardMenu::Open(GalvoraUISystem& ui) {
    ui.ShowMenu(ui.GetMenu<FinishIslandRewardMenu>());
}

void FinishIslandRewardMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_claimButton->onClick, {this, [this] { _uiService->ClaimReward(); }});
}

// Fetching the model here gives the menu its data before it appears.
void FinishIslandRewardMenu::PreShow() {
    Model = _uiService->GetMenuUIModel();
}

} // namespace game
