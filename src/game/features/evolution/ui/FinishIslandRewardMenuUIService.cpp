#include "game/features/evolution/ui/FinishIslandRewardMenuUIService.h"

#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IFinishIslandRewardMenuUIService, FinishIslandRewardMenuUIService);

DESCRIBE(FinishIslandRewardMenuUIService) {
    INJECT(_marketSystem, _uiSystem);
}

void FinishIslandRewardMenuUIService::ClaimReward() {
    _marketSystem->ClaimFinishRewardForCurrentIsland(
        {this, [this] { _uiSystem->HideMenu(_uiSystem->GetMenu<FinishIslandRewardMenu>()); }});
}

Ref<IFinishIslandRewardMenuUIModel> FinishIslandRewardMenuUIService::GetMenuUIModel() const {
    return New<FinishIslandRewardMenuUIModel>();
}

} // namespace game
