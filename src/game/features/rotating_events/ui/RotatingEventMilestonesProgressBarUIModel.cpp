/*
 * Turns the event's reward goals and progress into milestones and a points total for a progress
 * bar.
 */
#include "game/features/rotating_events/ui/RotatingEventMilestonesProgressBarUIModel.h"

namespace game {

REGISTER(RotatingEventMilestonesProgressBarUIModel);

List<Ref<IMilestoneUIModel>> RotatingEventMilestonesProgressBarUIModel::Milestones() const {
    // CurrentEvent() dereferences the controller, so this check has to come first.
    if (!_rotatingEventsService->hasEvent()) {
        return {};
    }
    const double points = CurrentEvent().Progress->CurrentProgress();
    return CurrentEvent().model->staticModel->rewardGoals.Select([&](float goal) -> Ref<IMilestoneUIModel> {
        // Compares untruncated points: 99.5 misses a goal of 100, and CurrentPoints() then gives
        // 99.
        return New<RotatingEventMilestoneUIModel>(ToInt(goal), points >= goal);
    });
}

double RotatingEventMilestonesProgressBarUIModel::CurrentPoints() const {
    return _rotatingEventsService->hasEvent() ? std::trunc(CurrentEvent().Progress->CurrentProgress()) : 0;
}

} // namespace game
