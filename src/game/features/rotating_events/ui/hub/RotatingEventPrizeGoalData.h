#pragma once

#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/prizes/ui/PrizeGoalWidgetUIModel.h"
#include "game/features/prizes/ui/TierPrizesWidget.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

/// A reward of the event at its goal.
class RotatingEventPrizeGoalData : public IPrizeGoalData, public RotatingEventUIModel {
public:
    RotatingEventPrizeGoalData(const Ref<RotatingEventRewardStaticModel>& reward, int goal)
        : _reward(reward), _goal(goal) {}

    PrizeData Prize() const override;
    eState State() const override;
    int GoalValue() const override { return _goal; }
    bool HasReachedGoal() const override { return CurrentEvent().Progress->CurrentProgress() >= _goal; }

private:
    Ref<RotatingEventRewardStaticModel> _reward;
    int _goal;
};

/// The ticket at the head of a tier's prizes.
class RotatingEventPassTicketData : public IPassTicketData, public RotatingEventUIModel {
public:
    explicit RotatingEventPassTicketData(std::string tierId) : _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    std::string InAppId() const override;
    bool CanBeBought() const override;
    int AlertAmount() const override { return CurrentEvent().Rewards->UnclaimedRewardsForTier(_tierId); }

private:
    std::string _tierId;
};

class QuestRotatingEventTierPrizesWidgetUIModel : public ITierPrizesWidgetUIModel, public RotatingEventUIModel {
public:
    explicit QuestRotatingEventTierPrizesWidgetUIModel(std::string tierId) : _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    List<Ref<IPrizeGoalWidgetUIModel>> Prizes() const override;

private:
    std::string _tierId;
};

/// The event's goals, and its points.
class QuestRotatingEventMilestonesProgressBarUIModel : public IMilestonesProgressBarUIModel,
                                                       public RotatingEventUIModel {
public:
    List<Ref<IMilestoneUIModel>> Milestones() const override;
    double CurrentPoints() const override;
};

} // namespace game
