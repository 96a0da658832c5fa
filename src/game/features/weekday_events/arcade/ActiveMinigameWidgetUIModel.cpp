/*
 * Answers the card's questions by asking the event controller and the minigames UI service at each
 * call, so the values are current without being copied here. Name, description and illustration
 * are looked up by the template id, while playing needs the id of the running controller. The
 * rewards model is made once, after injection, and shared; the models for the bar, the tickets and
 * the reward list are made anew on each call.
 */
#include "game/features/weekday_events/arcade/ActiveMinigameWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidgetUIModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(ActiveMinigameProgressBarUIModel) {
    INJECT(_uiService);
}

ActiveMinigameProgressBarUIModel::ActiveMinigameProgressBarUIModel(Ref<IWeekdayEventModel> event)
    : _event(std::move(event)) {}

double ActiveMinigameProgressBarUIModel::CurrentAmount() const {
    // The service is asked at each call, so a bar model that is kept for a while still reports the
    // present progress.
    return _uiService->GetCurrentProgressToNextGoalToClaim(*_event, false);
}

double ActiveMinigameProgressBarUIModel::MaxAmount() const {
    return _uiService->GetRequiredProgressToNextGoalToClaim(*_event);
}

// Hands over the function itself; the bar calls it to turn amounts into text without decimals.
NumberToText ActiveMinigameProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValueNoDecimals;
}

DESCRIBE(ActiveMinigameWidgetUIModel) {
    INJECT(_container, _uiService);
}

ActiveMinigameWidgetUIModel::ActiveMinigameWidgetUIModel(Ref<MinigameEventController> event)
    : _event(std::move(event)) {}

// Creating the rewards needs _container, which is injected and so can't be used in the
// constructor. Until this has run, Rewards returns null.
void ActiveMinigameWidgetUIModel::OnInject() {
    _rewards = _container->Create<MinigameRewardsUIModel>(_event);
}

std::string ActiveMinigameWidgetUIModel::MinigameTemplateId() const {
    return _event->Model()->StaticModel()->Minigame();
}

std::string ActiveMinigameWidgetUIModel::MinigameId() const {
    // Needs an event that has its minigame controller. ArcadeCenterMenuUIModel::ActiveMinigames
    // leaves out events without one before it creates this model.
    return _event->MinigameController()->Id();
}

int ActiveMinigameWidgetUIModel::TimeLeft() const {
    return _event->TimeLeft();
}

Ref<IProgressBarLabelModel> ActiveMinigameWidgetUIModel::ProgresBarModel() const {
    // The bar gets the event's model rather than the controller, as it needs nothing but the
    // progress.
    return _container->Create<ActiveMinigameProgressBarUIModel>(_event->Model());
}

Ref<Sprite> ActiveMinigameWidgetUIModel::Illustration() const {
    return _uiService->GetMinigameIllustration(MinigameTemplateId());
}

std::string ActiveMinigameWidgetUIModel::Name() const {
    return _uiService->GetName(MinigameTemplateId());
}

std::string ActiveMinigameWidgetUIModel::Description() const {
    return _uiService->GetDescription(MinigameTemplateId());
}

Ref<IMinigameRewardsUIModel> ActiveMinigameWidgetUIModel::Rewards() const {
    return _rewards;
}

Ref<ITicketsTrackerWidgetUIModel> ActiveMinigameWidgetUIModel::TicketsTracker() const {
    return _container->Create<TicketsTrackerWidgetUIModel>();
}

Ref<IWeekdayEventRewardListWidgetUIModel> ActiveMinigameWidgetUIModel::WeekdayEventRewardListWidgetModel() const {
    return _container->Create<WeekdayEventRewardListWidgetUIModel>(_event);
}

} // namespace game
