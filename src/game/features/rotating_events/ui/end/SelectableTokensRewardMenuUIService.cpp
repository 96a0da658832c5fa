#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenuUIService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/FakeRankingRewardsUseCases.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenuUIModel.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(SelectableTokensRewardMenuUIService) {
    INJECT(_diContainer, _rotatingEventsService, _rankingRewardsUseCases, _rotatingEventsUIService);
}

Ref<ISelectableTokensRewardMenuUIModel> SelectableTokensRewardMenuUIService::GetMenuUIModel() const {
    return _diContainer->Create<SelectableTokensRewardMenuUIModel>();
}

void SelectableTokensRewardMenuUIService::SelectTokenReward(const std::string& rewardId) {
    _rotatingEventsUIService->ClaimRankingAndLeave(_rotatingEventsService->RankedEventId(), rewardId);
}

void SelectableTokensRewardMenuUIService::GetGemsCompensation() {
    const std::string eventId = _rotatingEventsService->RankedEventId();
    const int place = _rankingRewardsUseCases->FindRankingFinalIndex(eventId);
    if (place < 0) {
        Debug::LogError("#Ranking# Ranking for event with id " + eventId + " was not found!");
    }
    SelectTokenReward(place == 0 ? TOP_1_GEMS_COMPENSATION : TOP_2_GEMS_COMPENSATION);
}

BIND_UI_SERVICE(ISelectableTokensRewardMenuUIService, SelectableTokensRewardMenuUIService);

} // namespace game
