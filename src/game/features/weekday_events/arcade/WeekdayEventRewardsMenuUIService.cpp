/*
 * Finds the event that belongs to a minigame and wraps its controller in a model for the rewards
 * menu. The model hands the same controller to the models of the big reward and of the list. Thus
 * every part of the menu describes one event.
 */
#include "game/features/weekday_events/arcade/WeekdayEventRewardsMenuUIService.h"

#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidgetUIModel.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(WeekdayEventRewardsMenuUIModel) {
    INJECT(_container);
}

WeekdayEventRewardsMenuUIModel::WeekdayEventRewardsMenuUIModel(Ref<MinigameEventController> event)
    : _event(std::move(event)) {}

int WeekdayEventRewardsMenuUIModel::TimeLeft() const {
    return _event->TimeLeft();
}

Ref<IMinigameRewardsUIModel> WeekdayEventRewardsMenuUIModel::Rewards() const {
    return _container->Create<MinigameRewardsUIModel>(_event);
}

Ref<IWeekdayEventRewardListWidgetUIModel> WeekdayEventRewardsMenuUIModel::RewardListWidgetModel() const {
    return _container->Create<WeekdayEventRewardListWidgetUIModel>(_event);
}

DESCRIBE(WeekdayEventRewardsMenuUIService) {
    INJECT(_container, _eventUseCases);
}

// The model is bound to the controller found at this moment, so a caller that keeps it stays with
// that event until it asks again.
Ref<IWeekdayEventRewardsMenuUIModel>
WeekdayEventRewardsMenuUIService::GetMenuUIModel(const std::string& minigameId) const {
    return _container->Create<WeekdayEventRewardsMenuUIModel>(
        _eventUseCases->GetWeekdayEventControllerForMinigame(minigameId));
}

BIND_UI_SERVICE(IWeekdayEventRewardsMenuUIService, WeekdayEventRewardsMenuUIService);

} // namespace game
