#include "game/features/evolution/ui/FinishIslandRewardMenu.h"

#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

BIND_UI_SERVICE(IFinishIslandRewardMenuUIService, FinishIslandRewardMenuUIService);

DESCRIBE(FinishIslandRewardMenu) {
    INJECT(_uiService);
    PARTS(_claimButton);
}

DESCRIBE(FinishIslandRewardMenuUIService) {
    INJECT(_marketSystem, _uiSystem);
}

void FinishIslandRewardMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_claimButton->onClick, {this, [this] { _uiService->ClaimReward(); }});
}

void FinishIslandRewardMenu::PreShow() {
    Model = _uiService->GetMenuUIModel();
}

void FinishIslandRewardMenuUIService::ClaimReward() {
    _marketSystem->ClaimFinishRewardForCurrentIsland(
        {this, [this] { _uiSystem->HideMenu(_uiSystem->GetMenu<FinishIslandRewardMenu>()); }});
}

Ref<IFinishIslandRewardMenuUIModel> FinishIslandRewardMenuUIService::GetMenuUIModel() const {
    return New<FinishIslandRewardMenuUIModel>();
}

} // namespace game
