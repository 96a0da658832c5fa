#include "game/features/evolution/ui/FinishIslandRewardMenuUIService.h"

#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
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
    if (std::exchange(_isClaiming, true)) {
        return;
    }
    const auto onClaimed = [this] {
        _isClaiming = false;
        _uiSystem->HideMenu(_uiSystem->GetMenu<FinishIslandRewardMenu>());
    };
    const auto onRefused = [this] {
        _isClaiming = false;
        _uiSystem->Popups->ShowErrorPopup();
    };
    _marketSystem->ClaimFinishRewardForCurrentIsland({this, onClaimed}, {this, onRefused});
}

Ref<IFinishIslandRewardMenuUIModel> FinishIslandRewardMenuUIService::GetMenuUIModel() const {
    return New<FinishIslandRewardMenuUIModel>();
}

} // namespace game
