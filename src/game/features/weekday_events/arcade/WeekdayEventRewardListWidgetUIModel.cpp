/*
 * Turns a weekday event into the models that its reward list and progress bar read. The list model
 * gives every reward, together with the shared controller, to a row model, and hands the event's
 * own model to the bar. Claims and progress are asked of the event at each call, while a milestone
 * keeps the answer it was made with.
 */
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidgetUIModel.h"

#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

namespace game {

DESCRIBE(WeekdayEventRewardWidgetUIModel) {
    INJECT(_container);
}

WeekdayEventRewardWidgetUIModel::WeekdayEventRewardWidgetUIModel(Ref<IWeekdayEventController> event,
                                                                 Ref<IWeekdayEventRewardStaticModel> reward)
    : _event(std::move(event)), _reward(std::move(reward)) {}

IWeekdayEventRewardWidgetUIModel::eState WeekdayEventRewardWidgetUIModel::State() const {
    return _event->IsRewardClaimed(_reward->Id()) ? eState::CLAIMED : eState::NOT_CLAIMED;
}

std::string WeekdayEventRewardWidgetUIModel::RewardPoints() const {
    return NumberUtils::ToReadableValue(_reward->Goal());
}

List<Ref<IRewardInfoWidgetModel>> WeekdayEventRewardWidgetUIModel::CreateMinigamesRewardInfoWidgetModels() const {
    // The popup's model serves only to translate the reward into info models and is not kept.
    return _container->Create<MinigamesRewardInfoPopupModel>(_reward)->Rewards();
}

MinigameRewardMilestoneUIModel::MinigameRewardMilestoneUIModel(int points, bool isReached)
    : _points(points), _isReached(isReached) {}

MinigameRewardMilestonesProgressBarUIModel::MinigameRewardMilestonesProgressBarUIModel(Ref<IWeekdayEventModel> event)
    : _event(std::move(event)) {}

List<Ref<IMilestoneUIModel>> MinigameRewardMilestonesProgressBarUIModel::Milestones() const {
    return _event->StaticModel()->Rewards().Select([this](const auto& reward) -> Ref<IMilestoneUIModel> {
        // A goal counts as reached once the points equal it: at 100 points, goals of 50 and 100
        // are reached and 150 is not.
        return New<MinigameRewardMilestoneUIModel>(reward->Goal(), reward->Goal() <= CurrentPoints());
    });
}

double MinigameRewardMilestonesProgressBarUIModel::CurrentPoints() const {
    return _event->Progress();
}

DESCRIBE(WeekdayEventRewardListWidgetUIModel) {
    INJECT(_container);
}

WeekdayEventRewardListWidgetUIModel::WeekdayEventRewardListWidgetUIModel(Ref<IWeekdayEventController> event)
    : _event(std::move(event)) {}

List<Ref<IWeekdayEventRewardWidgetUIModel>>
WeekdayEventRewardListWidgetUIModel::CreateWeekdayEventRewardWidgetModels() const {
    // The order of the static rewards carries meaning, since the list widget takes the last model
    // as the final reward.
    return _event->Model()->StaticModel()->Rewards().Select(
        [this](const auto& reward) -> Ref<IWeekdayEventRewardWidgetUIModel> {
            return _container->Create<WeekdayEventRewardWidgetUIModel>(_event, reward);
        });
}

Ref<IMilestonesProgressBarUIModel> WeekdayEventRewardListWidgetUIModel::ProgressBarModel() const {
    // New at each call, yet it copies no points: it asks the event's model for them when read.
    return New<MinigameRewardMilestonesProgressBarUIModel>(_event->Model());
}

} // namespace game
