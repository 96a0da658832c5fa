/*
 * Fills a minigame card from its model and hands the play click to the listener. A refresh sets
 * the texts and the picture, then goes through RefreshTimeLeft and RefreshRewards for the parts
 * that change with play. Each tick repeats just the countdown and the ticket counter, so new
 * progress or a newly collected reward reaches the card with the next full refresh.
 */
#include "game/features/weekday_events/arcade/ActiveMinigameWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/minigames/ui/MinigameNextRewardWidget.h"
#include "game/features/minigames/ui/MinigameProgressBarWidget.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidget.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

constexpr float BarSeconds = 0.1f;

} // namespace

DESCRIBE(ActiveMinigameWidget) {
    FIELDS(_illustrationImage, _timeLeftLabel, _nameLabel, _descLabel, _rewardsCollectedLabel);
    PARTS(_playButton, _ticketsTrackerWidget, _weekdayEventRewardListWidget, _progressBar, _bigRewardInfoPopupLeft,
          _nextRewardWidget);
}

void ActiveMinigameWidget::SubscribeToEventsInternal() {
    // The lambda reads _model at the click, not at the subscription, so a card that has since been
    // given another model sends the id of the new one.
    Listen(_playButton->onClick, {this, [this] { _listener->PlayMinigame(_model->MinigameId()); }});
}

void ActiveMinigameWidget::RefreshInternal() {
    GetNode().SetName(_model->MinigameTemplateId());
    ShowModel(*_ticketsTrackerWidget, _model->TicketsTracker());
    _illustrationImage->SetSprite(_model->Illustration());
    _nameLabel->SetText(_model->Name());
    _descLabel->SetText(_model->Description());
    RefreshTimeLeft();
    RefreshRewards(_model->Rewards());
}

void ActiveMinigameWidget::TickInternal(float deltaTime) {
    RefreshTimeLeft();
    _ticketsTrackerWidget->Refresh();
}

void ActiveMinigameWidget::RefreshTimeLeft() {
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
}

void ActiveMinigameWidget::RefreshRewards(const Ref<IMinigameRewardsUIModel>& rewards) {
    // The maximum is shown while rewards remain: with 3 of 5 collected it is visible, with 5 of 5
    // it is not.
    _progressBar->SetShowMaxValue(rewards->RewardsCollected() < rewards->TotalRewardsAmount());
    _progressBar->SetData(_model->ProgresBarModel());
    // Comes after the flag and the data, so that the animation runs towards the new values.
    _progressBar->RefreshAnimated(BarSeconds);
    _rewardsCollectedLabel->SetText(Localization::GetFormatted(
        "UI_REWARDS_COLLECTED_FORMAT", rewards->RewardsCollected(), rewards->TotalRewardsAmount()));
    // The next reward and the big reward are both read from the rewards object passed in, so they
    // agree with the collected count above.
    ShowModel(*_nextRewardWidget, rewards);
    ShowModel(*_bigRewardInfoPopupLeft, rewards->BigRewardInfoModel());
    ShowModel(*_weekdayEventRewardListWidget, _model->WeekdayEventRewardListWidgetModel());
}

REGISTER(ActiveMinigameWidgetPool);

} // namespace game
