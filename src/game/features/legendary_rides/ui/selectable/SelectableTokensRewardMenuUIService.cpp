/*
 * Prepares the menu where a top finisher of a ranked event picks one ride's tokens, and claims
 * what was picked. The menu's model gathers its data once, on injection: the event and the final
 * place lead to the rewards, and those to the rides on offer. The service then passes the chosen
 * reward's id to the events' UI service. Gems instead of tokens take the same path under a fixed
 * id.
 */
#include "game/features/legendary_rides/ui/selectable/SelectableTokensRewardMenuUIService.h"

#include "engine/core/locale/Localization.h"
#include "game/features/legendary_rides/ui/selectable/SelectableTokenWidget.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

/// The winner's is 0.
int FinalPlace(const RotatingEventsService& events) {
    // The ranking counts from 1 and places here from 0, so position 1 gives 0 and position 2 gives
    // 1. With no ranking controller the result is -1, which is no one's place.
    const Ref<IFakeRankingController> ranking = events.rankingController();
    return ranking ? ranking->Model()->GetFinalLocalUserPosition() - 1 : -1;
}

} // namespace

class SelectableTokensRewardMenuUIModel : public ISelectableTokensRewardMenuUIModel {
public:
    static constexpr const char* TOP_1_REWARD_NAME_KEY = "UI_TOP_1_RANKING_CHEST_NAME";
    static constexpr const char* TOP_2_REWARD_NAME_KEY = "UI_TOP_2_RANKING_CHEST_NAME";

    static void Describe(Type<SelectableTokensRewardMenuUIModel>& type) {
        INJECT(_diContainer, _rotatingEventsService, _rankingService, _rotatingEventUIService);
    }

    std::string PrizeName() const override {
        // Any other tier, or none found, gets the name of the second chest.
        return Localization::Get(_tierId == "SELECTABLE_TOP_1_REWARD" ? TOP_1_REWARD_NAME_KEY : TOP_2_REWARD_NAME_KEY);
    }

    List<Ref<ISelectableTokenWidgetUIModel>> SelectableTokenModels() const override { return _rides; }

    bool AreAllTokensMaxed() const override {
        // Looks only at the rides on offer; rewards skipped in OnInject do not count.
        return _rides.All([](const auto& ride) { return ride->IsAtMaxLevel(); });
    }

private:
    void OnInject() override {
        // This work waits for OnInject because it reads the injected services.
        const std::string eventId = _rotatingEventsService->RankedEventStaticId();
        const int place = FinalPlace(*_rotatingEventsService);
        for (const auto& reward : _rankingService->GetSelectableRewardsForPosition(eventId, place)) {
            // A reward whose token leads to no ride is skipped, so there can be fewer cards than
            // rewards.
            if (const auto rideId = _rotatingEventUIService->TryGetTokenGeneratorId(reward->internalId)) {
                _rides.Add(_diContainer->Create<RideSelectableTokenWidgetUIModel>(*rideId, reward));
            }
        }
        // The tier comes from its own lookup and may be missing even when there are rewards. It
        // only affects the prize's name.
        if (const auto tier = _rankingService->FindRankingRewardForPosition(eventId, place)) {
            _tierId = tier->id;
        }
    }

    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<RotatingEventRankingService> _rankingService;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    List<Ref<ISelectableTokenWidgetUIModel>> _rides;
    std::string _tierId;
};
REGISTER(SelectableTokensRewardMenuUIModel);

DESCRIBE(SelectableTokensRewardMenuUIService) {
    INJECT(_diContainer, _rotatingEventsService, _rotatingEventsUIService);
}
BIND_UI_SERVICE(ISelectableTokensRewardMenuUIService, SelectableTokensRewardMenuUIService);

Ref<ISelectableTokensRewardMenuUIModel> SelectableTokensRewardMenuUIService::GetMenuUIModel() const {
    // The model reads the ranking when it is made, so a new menu needs a new one to see a changed
    // place.
    return _diContainer->Create<SelectableTokensRewardMenuUIModel>();
}

void SelectableTokensRewardMenuUIService::SelectTokenReward(const std::string& rewardId) {
    _rotatingEventsUIService->ClaimRankingAndLeave(rewardId);
}

void SelectableTokensRewardMenuUIService::GetGemsCompensation() {
    // Only place 0 gets the first compensation; place 1 gets the second, and so does the -1 of a
    // missing ranking. This claims and leaves just as a token reward does.
    SelectTokenReward(FinalPlace(*_rotatingEventsService) == 0 ? TOP_1_GEMS_COMPENSATION : TOP_2_GEMS_COMPENSATION);
}

} // namespace game
