#include "game/features/rotating_events/ui/hub/RotatingEventPrizeGoalData.h"

#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/rotating_events/RotatingEventConstants.h"

namespace game {

class QuestRotatingEventMilestoneUIModel : public IMilestoneUIModel {
public:
    QuestRotatingEventMilestoneUIModel(int points, bool isReached) : _points(points), _isReached(isReached) {}

    int Points() const override { return _points; }
    bool IsReached() const override { return _isReached; }

private:
    int _points;
    bool _isReached;
};

REGISTER(RotatingEventPrizeGoalData);
REGISTER(RotatingEventPassTicketData);
REGISTER(QuestRotatingEventTierPrizesWidgetUIModel);
REGISTER(QuestRotatingEventMilestonesProgressBarUIModel);

PrizeData RotatingEventPrizeGoalData::Prize() const {
    return _diContainer->Resolve<IPrizeUIService>()->GetPrizeData(*_reward);
}

IPrizeGoalData::eState RotatingEventPrizeGoalData::State() const {
    const IRotatingEventsRewardsSubController& rewards = *CurrentEvent().Rewards;
    if (_reward->IsNone()) {
        return eState::NONE;
    }
    if (rewards.CanBeClaimed(_reward->id)) {
        return eState::CLAIMABLE;
    }
    return rewards.IsRewardClaimed(_reward->id) ? eState::CLAIMED : eState::LOCKED;
}

std::string RotatingEventPassTicketData::InAppId() const {
    return _tierId == RotatingEventConstants::PREMIUM_TIER ? RotatingEventConstants::PREMIUM_PASS_IN_APP_ID : "";
}

bool RotatingEventPassTicketData::CanBeBought() const {
    return _tierId == RotatingEventConstants::PREMIUM_TIER && !CurrentEvent().HasPremiumPass();
}

List<Ref<IPrizeGoalWidgetUIModel>> QuestRotatingEventTierPrizesWidgetUIModel::Prizes() const {
    const List<float>& goals = CurrentEvent().model->staticModel->rewardGoals;
    List<Ref<IPrizeGoalWidgetUIModel>> prizes;
    for (const auto& reward : CurrentEvent().Rewards->GetRewards(_tierId)) {
        const auto data =
            _diContainer->Create<RotatingEventPrizeGoalData>(reward, static_cast<int>(goals[prizes.Count()]));
        prizes.Add(_diContainer->Create<PrizeGoalWidgetUIModel>(data));
    }
    return prizes;
}

List<Ref<IMilestoneUIModel>> QuestRotatingEventMilestonesProgressBarUIModel::Milestones() const {
    if (!_rotatingEventsService->hasEvent()) {
        return {};
    }
    const double points = CurrentEvent().Progress->CurrentProgress();
    return CurrentEvent().model->staticModel->rewardGoals.Select([&](float goal) -> Ref<IMilestoneUIModel> {
        return New<QuestRotatingEventMilestoneUIModel>(static_cast<int>(goal), points >= goal);
    });
}

double QuestRotatingEventMilestonesProgressBarUIModel::CurrentPoints() const {
    return _rotatingEventsService->hasEvent() ? std::trunc(CurrentEvent().Progress->CurrentProgress()) : 0;
}

} // namespace game
