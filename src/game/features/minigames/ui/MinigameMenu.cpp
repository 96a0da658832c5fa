/*
 * Runs the frame around a minigame from opening to return. PreShow fetches the model and fills the
 * widgets, PostShow launches the game behind the curtain, and the launch callback opens it. On the
 * way out ReturnToPark brings back the main menu and closes the game, and _isAwayFromPark keeps
 * that to one time. The progress bar has its own path, where an animated fill that reaches the
 * goal ends in a claim.
 */
#include "game/features/minigames/ui/MinigameMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/ui/MinigameMenuUIModel.h"
#include "game/features/minigames/ui/MinigameMenuUIService.h"
#include "game/features/minigames/ui/MinigameNextRewardWidget.h"
#include "game/features/minigames/ui/MinigameProgressBarWidget.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigameTicketEffectsWidget.h"
#include "game/features/minigames/ui/SpecificTicketResourceWidget.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {
namespace {

constexpr const char* HasToOpen = "HasToOpen";
constexpr float HudFadeSeconds = 0.2f;

// Of the curtain's state "Leaving".
constexpr float LeavingClosedAt = 0.3f;
// Longer than LeavingClosedAt, so the swap to the park happens before the sequence ends.
constexpr float LeavingSeconds = 0.65f;

} // namespace

DESCRIBE(PivotSetting) {
    FIELDS(context, pivot);
}

DESCRIBE(MinigameMenu) {
    INJECT(_menuService);
    FIELDS(_window, _nameLabel, _loadingAnimator, _barFillTime, defaultPivot, pivotSettings);
    PARTS(_backgroundPattern, _infoButton, _rewardsButton, _progressBar, _nextRewardWidget, _generalTicketsTracker,
          _specificTicketResourceWidget, _ticketEffectsWidget, _premiumBoostWidget);
}

void MinigameMenu::Refresh() {
    _nameLabel->SetText(_model->Name());
    ShowModel(*_nextRewardWidget, _model->Rewards());
    RefreshTickets();
    ShowModel(*_premiumBoostWidget, _model->PremiumBoostModel());
}

void MinigameMenu::RefreshTickets() {
    // The tickets listener calls this from outside, so it must cope with a menu that has no model
    // yet.
    if (_model) {
        ShowModel(*_generalTicketsTracker, _model->GeneralTicketsTracker());
        ShowModel(*_specificTicketResourceWidget, _model->SpecificTicketsResourceModel());
    }
}

Sequence MinigameMenu::RefreshProgressBar(bool startReseted, bool instantly) {
    // The maximum is shown while rewards remain; with 5 of 5 collected it goes away.
    _progressBar->SetShowMaxValue(_model->Rewards()->RewardsCollected() < _model->Rewards()->TotalRewardsAmount());
    // A fill on its way to a reward, or a claim under way, must not be redrawn; the caller gets an
    // empty sequence.
    if (_willProgressBarReachReward || _menuService->IsClaimingReward()) {
        return NewSequence();
    }
    const Ref<IProgressBarLabelModel> progress = _model->ProgresBarModel();
    if (instantly) {
        ShowModel(*_progressBar, progress);
        return NewSequence();
    }
    // Puts the bar at its reset state first, so that the fill is animated from there.
    if (startReseted) {
        ShowModel(*_progressBar, _model->ProgresBarResetModel());
    }
    _progressBar->SetData(progress);
    // At 10 of 10 the flag goes up, blocks further refreshes, and makes OnProgressBarFilled claim;
    // at 9 of 10 the fill ends without a claim. The instant path returns before this, so it claims
    // nothing.
    _willProgressBarReachReward = progress->CurrentAmount() >= progress->MaxAmount();
    return _progressBar->RefreshAnimated(_barFillTime).AppendCallback({this, &MinigameMenu::OnProgressBarFilled});
}

Node& MinigameMenu::GetFxOriginPivot(const std::string& context) const {
    const int index = pivotSettings.FindIndex([&](const PivotSetting& setting) { return setting.context == context; });
    // A context with no setting of its own falls back to the default pivot.
    return index >= 0 ? *pivotSettings[index].pivot : *defaultPivot.pivot;
}

Node& MinigameMenu::FxTarget() const {
    return _progressBar->FxTarget();
}

Node& MinigameMenu::GeneralTicketsTarget() const {
    return _generalTicketsTracker->TicketIcon();
}

Node& MinigameMenu::SpecificTicketsTarget() const {
    return _specificTicketResourceWidget->TicketIcon();
}

MinigameTicketEffectsWidget& MinigameMenu::TicketEffects() const {
    return *_ticketEffectsWidget;
}

MinigameProgressBarWidget& MinigameMenu::ProgressBar() const {
    return *_progressBar;
}

void MinigameMenu::OnBuyMinigameBoosterButtonClicked(const std::string& minigameId) {
    _menuService->BuyPremiumBooster(minigameId);
}

void MinigameMenu::OnBuyMinigameBoosterWithoutResources(int costAmount) {
    UiSystem->Popups->ShowBuyTokensPopup(costAmount);
}

void MinigameMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _premiumBoostWidget->SetListener(this);
}

void MinigameMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_infoButton->onClick, {this, [this] { UiSystem->ShowMinigameInfoMenu(_model->MinigameTemplateId()); }});
    Listen(_rewardsButton->onClick, {this, [this] { UiSystem->ShowWeekdayEventRewardMenu(_minigameId); }});
}

void MinigameMenu::PreShow() {
    MarketMenu::PreShow();
    _isAwayFromPark = true;
    _window->SetActive(true);
    _loadingAnimator->SetBool(HasToOpen, false);
    _model = _menuService->GetMenuUIModel(_minigameId);
    // A flag left over from an earlier showing would make the refresh below return before drawing
    // the bar.
    _willProgressBarReachReward = false;
    RefreshProgressBar(false, true);
    Refresh();
    UiSystem->HideMainMenu(HudFadeSeconds);
}

void MinigameMenu::PostShow() {
    MarketMenu::PostShow();
    for (const Ref<FinishReporter>& reporter : _loadingAnimator->GetBehaviours<FinishReporter>()) {
        // The reporters get their listener before the launch, so that the report that ends
        // IsLoading has somewhere to go.
        reporter->listener = this;
    }
    IsLoading = true;
    _menuService->LaunchMinigame(_model->MinigameId(), {this, &MinigameMenu::OnMinigameLaunched});
}

void MinigameMenu::PreHide() {
    MarketMenu::PreHide();
    _menuService->PreHideMinigame();
}

/// The curtain closes before the game, and opens on the park.
Sequence MinigameMenu::HideInternal() {
    return NewSequence()
        .AppendCallback({this, [this] { _loadingAnimator->Play("Leaving"); }})
        .InsertCallback(LeavingClosedAt, {this, &MinigameMenu::ReturnToPark})
        .AppendInterval(LeavingSeconds);
}

void MinigameMenu::PostHide() {
    MarketMenu::PostHide();
    // Covers a hide that did not get as far as the callback in HideInternal; otherwise the flag
    // makes this call do nothing.
    ReturnToPark();
}

void MinigameMenu::ReturnToPark() {
    // Cleared as it is read, so a second call finds false and the game is closed once per showing.
    if (std::exchange(_isAwayFromPark, false)) {
        _window->SetActive(false);
        UiSystem->ShowMainMenu(HudFadeSeconds);
        _menuService->CloseMinigame();
    }
}

void MinigameMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _generalTicketsTracker->Refresh();
}

void MinigameMenu::OnMinigameLaunched() {
    _loadingAnimator->SetBool(HasToOpen, true);
}

void MinigameMenu::OnProgressBarFilled() {
    // Cleared before the claim, so the flag no longer holds back bar refreshes; a fill short of
    // the goal finds it false and claims nothing.
    if (std::exchange(_willProgressBarReachReward, false)) {
        _menuService->TryClaimReward();
    }
}

void GalvoraUISystem::ShowMinigameMenu(const std::string& minigameId) {
    MinigameMenu& menu = GetMenu<MinigameMenu>();
    // Stored before the menu is shown, because PreShow fetches the model by this id.
    menu.SetData(minigameId);
    ShowMenuInstantly(menu);
}

} // namespace game
