/*
 * Connects the scoreboard to the rest of the event's end: it creates the models that the menu
 * shows and turns its two buttons into ways of leaving.
 */
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenuUIService.h"

#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenuUIModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(RotatingEventScoreboardMenuUIService) {
    INJECT(_diContainer, _uiSystem, _rotatingEventsUIService);
}

Ref<IRotatingEventScoreboardMenuUIModel> RotatingEventScoreboardMenuUIService::GetMenuUIModel() const {
    return _diContainer->Create<RotatingEventScoreboardMenuUIModel>();
}

Ref<IPrizeInfoPopupWidgetUIModel>
RotatingEventScoreboardMenuUIService::GetPrizeInfoModel(const Ref<IPrizeUIModel>& prize) const {
    return New<PrizeInfoPopupWidgetUIModel>(prize);
}

void RotatingEventScoreboardMenuUIService::ClaimRankingRewards(const std::string& eventId, bool needsToSelect) {
    if (needsToSelect) {
        // The choice opens from the callback, once the scoreboard has been hidden. Nothing is
        // claimed on this path yet.
        _uiSystem->HideTopMostMenu({this, [this] { _uiSystem->ShowSelectableTokensRewardMenu(); }});
    } else {
        // The empty id means that no reward was chosen; the events' UI service then claims, closes
        // the menu and leaves.
        _rotatingEventsUIService->ClaimRankingAndLeave(eventId, {});
    }
}

void RotatingEventScoreboardMenuUIService::ContinueWithoutRewards() {
    _rotatingEventsUIService->LeaveWithoutRankingPrize();
}

BIND_UI_SERVICE(IRotatingEventScoreboardMenuUIService, RotatingEventScoreboardMenuUIService);

} // namespace game
