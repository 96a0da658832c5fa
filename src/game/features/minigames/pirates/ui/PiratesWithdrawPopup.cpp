/*
 * Shows where the event's progress would stand if the player withdrew now, previews the next
 * reward, and withdraws on request. SetData fetches one model and fills the labels from it before
 * the popup is shown, and keeps it to supply the big reward's details later. The result label
 * pulses from then until the popup has hidden.
 */
#include "game/features/minigames/pirates/ui/PiratesWithdrawPopup.h"

#include "engine/tween/Ease.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/pirates/ui/PiratesMenuUIService.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

constexpr float PulseScale = 1.2f;
constexpr float PulseSeconds = 1.2f;

} // namespace

DESCRIBE(PiratesWithdrawPopup) {
    INJECT(_piratesMenuUIService);
    FIELDS(_resultLabel, _totalLabel, _pointsLabel, _nextReward, _nextRewardIcon, _amountTab, _nextRewardAmount,
           _magnifierTab);
    PARTS(_withdrawButton, _bigRewardButton, _bigRewardInfoPopup);
}

void PiratesWithdrawPopup::SetData() {
    _model = _piratesMenuUIService->GetWithdrawPopupUIModel();
    // There is no model to read unless the pirates are being played.
    if (!_model) {
        return;
    }
    _resultLabel->SetText(_model->ResultPointsFormatted());
    _totalLabel->SetText(_model->TotalPointsFormatted());
    _pointsLabel->SetText(_model->CurrentPointsFormatted());
    StartPulsing();
    if (const Ref<IMinigameRewardsUIModel> rewards = _model->Rewards()) {
        ShowNextReward(*rewards);
    }
}

void PiratesWithdrawPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_withdrawButton->onClick, {this, &PiratesWithdrawPopup::OnWithdrawClicked});
    // The details stay up only while the button is held: the press shows them and the release
    // hides them.
    Listen(_bigRewardButton->onClickStarted, {this, &PiratesWithdrawPopup::ShowBigReward});
    Listen(_bigRewardButton->onClickReleasedImmediately, {this, [this] { _bigRewardInfoPopup->Hide(); }});
}

void PiratesWithdrawPopup::PostHide() {
    PopupMenu::PostHide();
    // The pulse loops forever and would not end by itself.
    _pulse.Kill();
}

void PiratesWithdrawPopup::StartPulsing() {
    // SetData can run again on the same popup. Without stopping the old pulse and restoring the
    // scale, the new one would start from a partly grown label and swing between that size and
    // 1.2.
    _pulse.Kill();
    _resultLabel->GetNode().SetLocalScale(Vec3(1));
    // Yoyo plays every second loop backwards, so the label grows from 1 to 1.2 in 1.2 seconds and
    // shrinks back in the next 1.2.
    _pulse = Tweens::Scale(_resultLabel->GetNode(), PulseScale, PulseSeconds)
                 .SetEase(Ease::InOutSine)
                 .SetLoops(Tween::Forever, LoopKind::Yoyo);
}

void PiratesWithdrawPopup::ShowNextReward(const IMinigameRewardsUIModel& rewards) {
    // With 4 of 5 rewards collected the preview is shown; with 5 of 5 nothing is left to preview.
    _nextReward->SetActive(rewards.RewardsCollected() < rewards.TotalRewardsAmount());
    _nextRewardIcon->SetSprite(rewards.NextRewardIcon());
    _nextRewardAmount->SetText(rewards.NextRewardDescription());
    // The amount and the magnifier exclude each other. On the last reward the magnifier replaces
    // the amount, and only then does the button respond.
    _amountTab->SetActive(!rewards.IsOnLastReward());
    _magnifierTab->SetActive(rewards.IsOnLastReward());
    _bigRewardButton->SetInteractable(rewards.IsOnLastReward());
}

void PiratesWithdrawPopup::ShowBigReward() {
    ShowModel(*_bigRewardInfoPopup, _model->Rewards()->BigRewardInfoModel());
    _bigRewardInfoPopup->Show(_bigRewardButton->GetNode());
}

void PiratesWithdrawPopup::OnWithdrawClicked() {
    _piratesMenuUIService->Withdraw();
    // Withdrawing may have brought another menu to the top, and hiding the current popup could
    // then close the wrong one.
    if (UiSystem->TopMostMenu() == this) {
        UiSystem->Popups->HideCurrentPopup();
    }
}

void PopupsSystem::ShowPiratesWithdrawPopup() {
    PiratesWithdrawPopup& popup = _uiSystem->GetMenu<PiratesWithdrawPopup>();
    popup.SetData();
    ShowPopup(popup);
}

} // namespace game
