/*
 * Shows the event's card and turns progress, unclaimed rewards and finished tasks into labels and
 * switched nodes. Show() wakes the card, gives it a model from the UI service and starts the
 * shine. The two buttons claim nothing themselves; they open the progress menu on the page for
 * rewards or for tasks.
 */
#include "game/features/rotating_events/ui/hud/QuestRotatingEventMainMenuWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/effects/UIEffects.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/utils/Parallax.h"

namespace game {

REGISTER(QuestRotatingEventMainMenuWidgetUIModel);

Ref<Sprite> QuestRotatingEventMainMenuWidgetUIModel::RideSprite() const {
    return _uiService->GetEventRideSprite(CurrentRideId());
}

bool QuestRotatingEventMainMenuWidgetUIModel::IsCompleted() const {
    // All three must hold. At full progress with nothing to claim but no premium pass, this is
    // false and the buttons stay.
    return _controller->Progress->HasReachMaxProgress() && !HasUnclaimedRewards() && _controller->HasPremiumPass();
}

DESCRIBE(QuestRotatingEventMainMenuWidget) {
    INJECT(_uiService, _uiSystem);
    FIELDS(_rideNameLabel, _rideIcon, _timeLeftLabel, _progressBar, _currentRewardsStep, _nextRewardsStep,
           _inProgressState, _claimState, _regularState, _completeState, _eventCompletedTab, _completedTasks, _shineFx);
    PARTS(_backgroundPattern, _rewardsButton, _tasksButton);
}

void QuestRotatingEventMainMenuWidget::Show() {
    // Initialization leaves the node switched off, so it is turned on before the model and the
    // effect are used.
    GetNode().SetActive(true);
    ShowModel(*this, _uiService->GetQuestrotatingEventMainMenuWidgetUIModel());
    _shineFx->Play();
}

void QuestRotatingEventMainMenuWidget::SubscribeToEventsInternal() {
    Listen(_rewardsButton->onClick,
           {this, [this] { _uiSystem->ShowQuestRotatingEventProgressMenu(eSubmenuType::REWARDS); }});
    Listen(_tasksButton->onClick,
           {this, [this] { _uiSystem->ShowQuestRotatingEventProgressMenu(eSubmenuType::TASKS); }});
}

void QuestRotatingEventMainMenuWidget::RefreshInternal() {
    _rideNameLabel->SetText(_model->RideName());
    _rideIcon->SetSprite(_model->RideSprite());

    // One answer drives three nodes, so the completed tab stands in for both buttons and isn't
    // seen beside them.
    const bool isCompleted = _model->IsCompleted();
    _eventCompletedTab->SetActive(isCompleted);
    _rewardsButton->GetNode().SetActive(!isCompleted);
    _tasksButton->GetNode().SetActive(!isCompleted);

    _progressBar->SetValue(_model->CurrentStepPercentage());
    _currentRewardsStep->SetText(ToDotSeparated(_model->CurrentProgress(), "N0"));
    _nextRewardsStep->SetText(ToDotSeparated(_model->NextGoal(), "N0"));
    // The two nodes take opposite answers, so one of them is on after a refresh: in progress
    // without rewards to claim, claim with them.
    _inProgressState->SetActive(!_model->HasUnclaimedRewards());
    _claimState->SetActive(_model->HasUnclaimedRewards());

    const int claimable = _model->TaskCompletedCount();
    _completedTasks->SetText(ToDotSeparated(claimable));
    // The tests complement each other: 0 shows the regular state, and 3 shows the complete one
    // with 3 in its label.
    _regularState->SetActive(claimable < 1);
    _completeState->SetActive(claimable > 0);
    // Fills in the countdown at once, so that it isn't blank or stale until the next tick. The
    // method doesn't use the delta, so 0 does no harm.
    TickInternal(0);
}

void QuestRotatingEventMainMenuWidget::TickInternal(float deltaTime) {
    // Time below zero is shown as 0.
    _timeLeftLabel->SetText(ToCountdown(std::max(_model->TimeLeft(), 0)));
}

} // namespace game
