/*
 * Fills the piggy bank menu from its model and passes a purchase on to the UI service. PreShow
 * fetches a new model and draws everything, PostShow turns to the particles use cases for the
 * cached gems, and each tick renews the time left. RefreshProgress remembers whether the minimum
 * and the maximum were reached, and RefreshProgressAnimated compares with that to celebrate a step
 * when it is crossed.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankMenu.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Localization.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/piggy_bank/PiggyBankParticlesUseCases.h"
#include "game/features/offers/piggy_bank/ui/IPiggyBankUIService.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankGemsStepWidget.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankMenuModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

constexpr float PulseScale = 1.2f;
constexpr float PulseSeconds = 0.1f;

void Pulse(Node& node) {
    // Starts from 1 even if an earlier pulse left the node enlarged, so repeated pulses do not add
    // up.
    node.SetLocalScale(Vec3(1));
    // The first loop grows the node to 1.2 and the second plays that backwards to 1.
    Tweens::Scale(node, PulseScale, PulseSeconds).SetLoops(2, LoopKind::Yoyo);
}

} // namespace

DESCRIBE(PiggyBankMenu) {
    INJECT(_uiService, _piggyBankParticlesUseCases);
    FIELDS(_parallax, _animator, _fxOrigin, _fxTarget, _timeLeftTab, _timeLeftLabel, _levelLabel, _levelMaxColor,
           _levelNormalColor, _currentAmountLabel);
    FIELDS(_progressSlider, _progressLabel, _minProgressGemsLabel, _maxProgressGemsLabel, _minStepWidget,
           _maxStepWidget);
    FIELDS(_notReachedTab, _saveAtLeastLabel, _priceLabel, _discountLabel, _buyInfoLabel, _bottomInfoLabel, _infoTab,
           _infoLabel, _fullInfoLabel);
    PARTS(_buyButton, _infoButton, _piggyBankInfoWidget);
}

void GalvoraUISystem::ShowPiggyBankMenu(const Action<>& onClosed) {
    PiggyBankMenu& menu = GetMenu<PiggyBankMenu>();
    ShowMenu(menu);
    // The menu keeps the callback only if it did enter the stack. Otherwise there will be no
    // closing to wait for, so it runs at once and the caller can go on.
    if (IsInStack(menu)) {
        menu.SetOnClosed(onClosed);
    } else {
        onClosed();
    }
}

void PopupsSystem::ShowPiggyBankInfoPopup() {
    ShowLabelPopup("UI_PIGGY_BANK_TITLE", "UI_PIGGY_BANK_STORY");
}

void PiggyBankMenu::SetData(const Ref<IPiggyBankMenuModel>& model) {
    Model = model;
    _piggyBankInfoWidget->SetData(model);
    _piggyBankInfoWidget->Refresh();
    _timeLeftLabel->SetText(Model->TimeLeft());
    _timeLeftTab->SetActive(Model->HasTimeLeftActive());
    _priceLabel->SetText(Model->PurchasePrice());
    _saveAtLeastLabel->SetText(Model->SaveAtLeastText());
    // Hiding the menu while the panel is open goes through HideInstantly, which does not call
    // OnInfoWidgetHide, so the button could still be disabled from the last time.
    _infoButton->SetInteractable(true);
    RefreshProgress();
}

void PiggyBankMenu::RefreshProgress() {
    _infoLabel->SetActive(!Model->HasReachedMax());
    _fullInfoLabel->SetActive(Model->HasReachedMax());
    _levelLabel->SetText(Model->Level());
    _levelLabel->SetColor(Model->HasReachedMaxLevel() ? _levelMaxColor : _levelNormalColor);
    _currentAmountLabel->SetText(Model->CurrentGemsAmount());
    RefreshBar();
    RefreshOffer();
    // Kept for the next RefreshProgressAnimated. As SetData comes through here too, steps that
    // were already reached when the menu opens are not celebrated.
    _lastMinIsReached = Model->HasReachedMin();
    _lastMaxIsReached = Model->HasReachedMax();
}

void PiggyBankMenu::RefreshProgressAnimated() {
    // Both comparisons have to come before RefreshProgress, which overwrites the flags. A jump
    // from below the minimum to the maximum celebrates both steps.
    if (!_lastMinIsReached && Model->HasReachedMin()) {
        Pulse(_buyButton->GetNode());
        _minStepWidget->Animate();
    }
    if (!_lastMaxIsReached && Model->HasReachedMax()) {
        Pulse(*_infoTab);
        _maxStepWidget->Animate();
        _animator->SetTrigger("completed");
    }
    RefreshProgress();
}

void PiggyBankMenu::OnInfoWidgetHide() {
    _infoButton->SetInteractable(true);
}

void PiggyBankMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _parallax->Initialize();
    // The menu is its own panel's listener, which is how the info button becomes clickable again.
    _piggyBankInfoWidget->SetListener(this);
}

void PiggyBankMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &PiggyBankMenu::OnBuyButtonClicked});
    Listen(_infoButton->onClick, {this, &PiggyBankMenu::OnInfoButtonClicked});
}

void PiggyBankMenu::PreShow() {
    MarketMenu::PreShow();
    // TickInternal and the refreshes use Model without a null check, so it has to be set before
    // they run.
    SetData(_uiService->GetPiggyBankMenuModel());
}

void PiggyBankMenu::PostShow() {
    MarketMenu::PostShow();
    _piggyBankParticlesUseCases->TryShowCache();
}

void PiggyBankMenu::PreHide() {
    MarketMenu::PreHide();
    // Leaves the panel closed for the next time the menu is shown.
    _piggyBankInfoWidget->HideInstantly();
}

void PiggyBankMenu::PostHide() {
    MarketMenu::PostHide();
    // The member is emptied before the call, so the callback runs once, and one that shows the
    // menu again can store a new callback without losing it.
    std::exchange(_onClosed, {})();
}

void PiggyBankMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    // Only the text follows the clock; whether the tab is visible stays as SetData decided.
    _timeLeftLabel->SetText(Model->TimeLeft());
    _parallax->Tick(deltaTime);
}

void PiggyBankMenu::RefreshBar() {
    _progressSlider->SetValue(Model->Progress());
    _progressLabel->SetText(Model->ProgressString());
    _minProgressGemsLabel->SetText(Model->MinGems());
    _maxProgressGemsLabel->SetText(Model->MaxGems());
    _minStepWidget->SetAsReached(Model->HasReachedMin());
    _maxStepWidget->SetAsReached(Model->HasReachedMax());
}

void PiggyBankMenu::RefreshOffer() {
    const bool canGrow = !Model->HasReachedMaxLevel();
    // The tab and the buy button take turns in one condition: below the minimum the tab shows,
    // from the minimum on the button does.
    _notReachedTab->SetActive(!Model->HasReachedMin());
    _buyButton->GetNode().SetActive(Model->HasReachedMin());
    _discountLabel->SetText(Model->Discount());
    _buyInfoLabel->SetText(Localization::Get(canGrow ? "UI_OPEN_AND_LEVEL_UP" : "UI_OPEN_TRUE"));
    _bottomInfoLabel->GetNode().SetActive(canGrow);

    RectTransform& button = *_buyButton->GetNode().GetComponent<RectTransform>();
    // The button is 500 wide while the level can still rise and 335 at the highest level; its
    // height is kept.
    button.SetSizeDelta({canGrow ? BUY_BUTTON_BIG_SIZE : BUY_BUTTON_SMALL_SIZE, button.SizeDelta().y});
}

void PiggyBankMenu::OnBuyButtonClicked() {
    // The base menu's close handling comes first. The purchase goes on in the service, which does
    // not need this menu.
    MarketMenu::OnCloseButtonClicked();
    _uiService->PurchasePiggyBank();
}

void PiggyBankMenu::OnInfoButtonClicked() {
    _piggyBankInfoWidget->Show();
    // Stays disabled until the panel reports its closing through OnInfoWidgetHide.
    _infoButton->SetInteractable(false);
}

} // namespace game
