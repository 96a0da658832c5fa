#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenuUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/ranking/FakeRankingRewardsUseCases.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/end/RideSelectableTokenWidgetUIModel.h"

namespace game {

DESCRIBE(SelectableTokensRewardMenuUIModel) {
    INJECT(_rankingService, _rankingRewardsUseCases, _tokenEntitySystem);
}

std::string SelectableTokensRewardMenuUIModel::PrizeName() const {
    const bool isWinnersChest = _rankingReward && _rankingReward->id == "SELECTABLE_TOP_1_REWARD";
    return Localization::Get(isWinnersChest ? TOP_1_REWARD_NAME_KEY : TOP_2_REWARD_NAME_KEY);
}

bool SelectableTokensRewardMenuUIModel::AreAllTokensMaxed() const {
    return _rides.All([](const auto& ride) { return ride->IsMaxed(); });
}

void SelectableTokensRewardMenuUIModel::OnInject() {
    const std::string staticId = _rotatingEventsService->RankedEventStaticId();
    const int place = _rankingRewardsUseCases->FindRankingFinalIndex(_rotatingEventsService->RankedEventId());
    _rankingReward = _rankingService->FindRankingRewardForPosition(staticId, place);
    for (const auto& reward : _rankingService->GetSelectableRewardsForPosition(staticId, place)) {
        if (const std::optional<std::string> rideId = _uiService->TryGetTokenGeneratorId(reward->internalId)) {
            const Ref<ITokenEntityController> tokens = _tokenEntitySystem->Get(reward->internalId);
            _rides.Add(_diContainer->Create<RideSelectableTokenWidgetUIModel>(*rideId, tokens, reward));
        }
    }
}

} // namespace game
