/*
 * Claims the current island's reward and closes the menu once the market has answered. Both
 * outcomes meet in one promise, on which a routine waits before it dismisses the menu.
 */
#include "game/features/evolution/ui/FinishIslandRewardMenuUIService.h"

#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IFinishIslandRewardMenuUIService, FinishIslandRewardMenuUIService);

DESCRIBE(FinishIslandRewardMenuUIService) {
    INJECT(_marketSystem, _uiSystem);
}

void FinishIslandRewardMenuUIService::ClaimReward() {
    // The exchange sets the flag and returns its old value, so a second tap during a pending claim
    // stops here.
    if (std::exchange(_isClaiming, true)) {
        return;
    }
    const Promise<bool> isClaimed;
    _marketSystem->ClaimFinishRewardForCurrentIsland(isClaimed.ResolverWith(true), isClaimed.ResolverWith(false));
    StartRoutine(*this, CloseAfter(isClaimed));
}

Routine FinishIslandRewardMenuUIService::CloseAfter(Promise<bool> isClaimed) {
    const bool hasSucceeded = co_await isClaimed.Result();
    // Reset on failure as well, or a later claim would be ignored.
    _isClaiming = false;
    if (!hasSucceeded) {
        // Without a server the player could do nothing else here. The reward is offered again at the next start.
        _uiSystem->GetMainMenu().SetCanShowFinishIslandReward(false);
    }
    // Waiting for the dismissal lets the error popup appear after the menu has gone.
    co_await _uiSystem->DismissMenu(_uiSystem->GetMenu<FinishIslandRewardMenu>());
    if (!hasSucceeded) {
        _uiSystem->Popups->ShowErrorPopup();
    }
}

Ref<IFinishIslandRewardMenuUIModel> FinishIslandRewardMenuUIService::GetMenuUIModel() const {
    return New<FinishIslandRewardMenuUIModel>();
}

} // namespace game
