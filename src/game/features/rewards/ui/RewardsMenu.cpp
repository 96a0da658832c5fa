/*
 * Walks through the rewards of a model and gives each to the child widget of its type. The data
 * has to be set before the show, because PreShow takes the number of rewards from it; PostShow
 * then starts the first reward, and the later ones wait for a tap. A change is one sequence: the
 * old widget leaves, the new one is filled, the background plays and the widget appears. After it
 * the widget's own animation runs in a second sequence, and a tap acts on whichever of the two is
 * active.
 */
#include "game/features/rewards/ui/RewardsMenu.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/rewards/ui/RewardsBackgroundWidget.h"
#include "game/features/rewards/ui/widgets/RewardWidget.h"
#include "game/hud/header/Header.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr float AdmireSeconds = 0.5f;
constexpr float InputBlockSeconds = 0.25f;

} // namespace

DESCRIBE(RewardsMenu) {
    FIELDS(_backgroundWidget, _amountLabel, _touchToContinue);
}

void RewardsMenu::SetData(const Ref<IRewardsMenuModel>& model) {
    _uiModel = model;
    _backgroundWidget->SetData(model);
    // Lets the background pick its state now, since ChangeToReward later uses the current state
    // without checking that there is one.
    _backgroundWidget->Refresh();
}

void RewardsMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Inactive widgets have to be found too, because PreShow turns them off until their reward
    // comes.
    _specificRewardWidgets = GetNode().GetComponentsInChildren<RewardWidget>(Inactive::Include);
    ForEachWidget(&BaseWidget::Initialize);
}

void RewardsMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    ForEachWidget(&BaseWidget::Dispose);
}

void RewardsMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    ForEachWidget(&BaseWidget::SubscribeToEvents);
}

void RewardsMenu::UnSubscribeToEventsInternal() {
    MarketMenu::UnSubscribeToEventsInternal();
    ForEachWidget(&BaseWidget::UnSubscribeToEvents);
}

void RewardsMenu::ForEachWidget(void (BaseWidget::*step)()) {
    ((*_backgroundWidget).*step)();
    for (const Ref<RewardWidget>& widget : _specificRewardWidgets) {
        ((*widget).*step)();
    }
}

void RewardsMenu::PreShow() {
    MarketMenu::PreShow();
    _isRunning = true;
    _isSeen = false;
    ShowHints(false);

    _rewardIndex = 0;
    // Without a model the count is 0, which keeps SkipRewardsWithoutWidget from reading one.
    _maxRewardIndex = _uiModel ? _uiModel->Rewards().Count() : 0;
    // Having no current widget marks the next reward as the first, which gets the background's
    // start animation and has nothing to hide.
    _currentRewardWidget = nullptr;
    for (const Ref<RewardWidget>& widget : _specificRewardWidgets) {
        widget->GetNode().SetActive(false);
    }
}

void RewardsMenu::PostShow() {
    MarketMenu::PostShow();
    ShowReward();
}

Sequence RewardsMenu::HideInternal() {
    const Sequence sequence = NewSequence();
    if (_currentRewardWidget) {
        sequence.Append(_currentRewardWidget->Hide());
    }
    return sequence.Append(MarketMenu::HideInternal());
}

void RewardsMenu::HideInstantlyInternal() {
    // Runs the callbacks that are still due, so a reward caught in the middle of its change is
    // still filled and reported to the listener.
    _sequence.Complete(Callbacks::Run);
    if (_currentRewardWidget) {
        _currentRewardWidget->Hide().Complete(Callbacks::Run);
    }
    MarketMenu::HideInstantlyInternal();
}

void RewardsMenu::PostHide() {
    MarketMenu::PostHide();
    _isRunning = false;
}

void RewardsMenu::SetShowsHeader(bool isShown) {
    _showsHeader = isShown;
    UiSystem->RefreshHeader();
}

void RewardsMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _backgroundWidget->Tick(deltaTime);
    if (_currentRewardWidget) {
        _currentRewardWidget->Tick(deltaTime);
    }
}

// With two rewards whose animations have run out, the first tap shows the second reward and the
// next one closes the menu. A tap during an animation is used up by ending it.
void RewardsMenu::OnCloseButtonClicked() {
    if (!_isRunning) {
        return;
    }
    if (_sequence.IsActive()) {
        SkipToEnd(_sequence);
    } else if (_rewardSequence.IsActive()) {
        SkipToEnd(_rewardSequence);
    } else if (_rewardIndex < _maxRewardIndex) {
        ShowReward();
    } else {
        Close();
    }
}

void RewardsMenu::Close() {
    // CanClose refuses until this is set, so it must come before the base class handles the close.
    _isSeen = true;
    MarketMenu::OnCloseButtonClicked();
}

// Completing a change runs FillCurrentWidget, which turns input on again, so the block has to come
// after it. It keeps a quick double tap from ending the animation and moving on at once.
void RewardsMenu::SkipToEnd(const Sequence& sequence) {
    sequence.Complete(Callbacks::Run);
    StartRoutine(BlockInputTemporaly());
}

Routine RewardsMenu::BlockInputTemporaly() {
    _surfaceGroup->SetIsInteractable(false);
    co_await Seconds(InputBlockSeconds);
    _surfaceGroup->SetIsInteractable(true);
}

void RewardsMenu::ShowReward() {
    // When no remaining reward has a widget, the index reaches the end, SanityCheck reports it and
    // the menu closes.
    SkipRewardsWithoutWidget();
    if (const std::string fault = SanityCheck(); !fault.empty()) {
        Debug::LogError("#REWARDS# " + fault);
        CloseSoon();
        return;
    }
    try {
        ChangeToReward(_uiModel->Rewards()[_rewardIndex]);
        // Moves on only after the change has been built, because the amount label reads the index
        // as the place of this reward.
        ++_rewardIndex;
    } catch (const std::exception& error) {
        Faults::Report("RewardsMenu::ShowReward", error);
        Debug::LogError(std::string("#REWARDS# Error inside rewards menu Msg: ") + error.what());
        CloseSoon();
    }
}

void RewardsMenu::CloseSoon() {
    // The stack listens for a close only once the show has ended, which is after the first reward was asked for.
    _sequence.Kill();
    _sequence = NewSequence().SetLink(*this).OnComplete({this, &RewardsMenu::Close});
}

void RewardsMenu::SkipRewardsWithoutWidget() {
    // Skipped rewards still count in the label: if the first of three has no widget, the menu
    // starts at "2/3".
    while (_rewardIndex < _maxRewardIndex && !FindWidget(*_uiModel->Rewards()[_rewardIndex])) {
        ++_rewardIndex;
    }
}

Ref<RewardWidget> RewardsMenu::FindWidget(const IRewardUIModel& reward) const {
    return _specificRewardWidgets.FindOrDefault(
        [&](const Ref<RewardWidget>& widget) { return widget->Type() == reward.Type(); });
}

std::string RewardsMenu::SanityCheck() const {
    if (!_uiModel) {
        return "_uiModel == null";
    }
    if (_rewardIndex >= _uiModel->Rewards().Count()) {
        return "_rewardIndex out of range == null";
    }
    // The listener is held weakly, so this also catches one that has gone since it was set.
    return _listener ? "" : "listener == null";
}

void RewardsMenu::ChangeToReward(const Ref<IRewardUIModel>& reward) {
    const bool isFirst = !_currentRewardWidget;
    // Input stays off until FillCurrentWidget runs, so that no tap lands while the old widget is
    // leaving.
    _surfaceGroup->SetIsInteractable(false);
    _backgroundWidget->SetReward(reward);
    SetRewardsAmountLabel();

    _sequence = NewSequence().SetLink(*this);
    if (!isFirst) {
        ShowHints(false);
        _sequence.Append(_currentRewardWidget->Hide());
    }
    _currentRewardWidget = FindWidget(*reward);
    // Two rewards of one type share a widget, so the new data waits until the old content has been
    // hidden.
    _sequence.AppendCallback({this, [this, reward] { FillCurrentWidget(reward); }});

    // Extra money belongs to the prize before it, and comes out of no ball of its own.
    if (reward->Type() != eRewardType::EXTRA_MONEY) {
        RewardsBackgroundBaseState& background = *_backgroundWidget->CurrentBackground();
        _sequence.Append(isFirst ? background.PlayStartAnimation() : background.PlayNextRewardAnimation());
    }
    if (_uiModel->Type() == eRewardsMenuType::BASIC) {
        _sequence.AppendCallback({this, [this] { _audioSystem->Play(Sounds::BallOpen); }});
    }
    _sequence.Append(_currentRewardWidget->Show())
        .AppendInterval(AdmireSeconds)
        .AppendCallback({this, &RewardsMenu::OnCurrentWidgetShown});
}

void RewardsMenu::FillCurrentWidget(const Ref<IRewardUIModel>& reward) {
    _surfaceGroup->SetIsInteractable(true);
    _currentRewardWidget->SetData(reward);
    _currentRewardWidget->Refresh();
    if (_maxRewardIndex > 1 || _uiModel->Type() != eRewardsMenuType::BASIC) {
        _currentRewardWidget->SetAsQueueReward();
    } else {
        _currentRewardWidget->SetAsUniqueReward();
    }
}

void RewardsMenu::OnCurrentWidgetShown() {
    // The listener hears of the reward before the widget's own animation starts. The hints appear
    // while that animation may still be running.
    _listener->OnRewardShowed(*_currentRewardWidget);
    _rewardSequence = _currentRewardWidget->PlayRewardAnimation();
    ShowHints(true);
}

void RewardsMenu::SetRewardsAmountLabel() {
    _amountLabel->SetText(_maxRewardIndex < 2 ? "" : fmt::format("{0}/{1}", _rewardIndex + 1, _maxRewardIndex));
}

void RewardsMenu::ShowHints(bool areShown) {
    _amountLabel->GetNode().SetActive(areShown);
    _touchToContinue->SetActive(areShown);
}

} // namespace game
