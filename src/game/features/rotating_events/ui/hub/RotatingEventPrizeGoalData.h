/*
 * Pairs one reward with the goal at which it is due, and reads the rest from the current event.
 */
#pragma once

#include "game/features/prizes/PrizeData.h"
#include "game/features/prizes/ui/PrizeGoalWidgetUIModel.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class IPrizeUIService;

/// A reward of the event at its goal.
class RotatingEventPrizeGoalData : public IPrizeGoalData, public RotatingEventUIModel {
public:
    static void Describe(Type<RotatingEventPrizeGoalData>& type);

    RotatingEventPrizeGoalData(const Ref<RotatingEventRewardStaticModel>& reward, int goal);

    PrizeData Prize() const override;
    eState State() const override;
    int GoalValue() const override { return _goal; }
    bool HasReachedGoal() const override;
    bool IsTrackOwned() const override;

private:
    // Filled through Describe and not by the constructor, so Prize() works only after injection.
    Inject<IPrizeUIService> _prizeUIService;
    Ref<RotatingEventRewardStaticModel> _reward;
    // In points; progress equal to it already counts as reached.
    int _goal;
};

} // namespace game
