/*
 * Draws the managers event's screen from one model and passes the player's clicks on to the menu
 * service. PreShow fetches the model of the active event, draws it and scrolls to a useful row;
 * after that, each tick updates only the remaining time. In a redraw the reward rows come first,
 * since the progress bar, the veil and the scroll target are all derived from the row widgets.
 */
#include "game/features/managers_event/ui/WeekdayEventMenu.h"

#include "engine/tween/Tween.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/managers_event/ui/WeekdayEventMenuModel.h"
#include "game/features/managers_event/ui/WeekdayEventMenuService.h"
#include "game/features/managers_event/ui/WeekdayEventMilestoneProgressBarWidget.h"
#include "game/features/rotating_events/ui/TrackVeil.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

constexpr const char* InfoShownKey = "EVENT_INFO_SHOWN";

} // namespace

DESCRIBE(WeekdayEventMenu) {
    INJECT(_menuService, _tutorialSystem);
    FIELDS(_titleLabel, _headerImage, _timeLeftLabel, _vipShadow, _scrollRect, _veil);
    PARTS(_patterns, _perksDeckButton, _infoButton, _vipWidget, _rewardRowsPool, _progressBar);
}

Sequence GalvoraUISystem::ShowWeekdayEventMenu() {
    return ShowMenu(GetMenu<WeekdayEventMenu>());
}

void WeekdayEventMenu::ShowMenu() {
    UiSystem->ShowWeekdayEventMenu();
}

void WeekdayEventMenu::SetData(const Ref<IWeekdayEventMenuModel>& model) {
    _model = model;
    Refresh();
    RefreshTimeLeft();
}

void WeekdayEventMenu::Refresh() {
    // The service gives no model when no managers event is active, and the widgets are then left
    // as they are.
    if (!_model) {
        return;
    }
    _titleLabel->SetText(_model->Title());
    _headerImage->SetSprite(_model->HeaderIllustration());
    _vipWidget->GetNode().SetActive(!_model->HasVipPass());
    _vipShadow->SetActive(!_model->HasVipPass());

    _rewardRowsPool->ShowWidgets(_model->RewardRows());
    // The markers and the veil are placed from the rows' positions, so the layout has to be
    // settled first. Otherwise they could be read before the new rows have moved into place.
    Layout::RebuildNow(_scrollRect->Content()->GetNode());
    RefreshProgressBar();

    const auto& rows = _rewardRowsPool->Widgets();
    // The count of reached rows is also the index of the first unreached one, because the rows
    // follow their goals. With goals 10, 20 and 30 and 20 points, two rows are reached and index 2
    // is the row for 30. With 30 points, index 3 does not exist and the veil gets no row.
    const int firstUnreached = CountReachedRows();
    PlaceVeil(*_veil, rows.HasIndex(firstUnreached) ? rows[firstUnreached]->RectTransf() : nullptr);
}

void WeekdayEventMenu::OnQuestRotatingRewardButtonClicked(const std::string& rewardId) {
    _menuService->ClaimReward(_model->EventId(), rewardId);
}

void WeekdayEventMenu::OnVipButtonClicked() {
    UiSystem->ShowWeekdayEventVipOfferMenu();
}

void WeekdayEventMenu::OnPerkRewardClicked(const std::string& perkRewardId) {
    _menuService->ClaimPerk(_model->EventId(), perkRewardId);
}

void WeekdayEventMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _progressBar->SetListener(this);
    _rewardRowsPool->SetListener(this);
    _vipWidget->SetListener(this);
}

void WeekdayEventMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_perksDeckButton->onClick, {this, [this] { _menuService->ShowPerksDeckMenu(); }});
    Listen(_infoButton->onClick, {this, [this] { _menuService->ShowInfoMenu(); }});
}

void WeekdayEventMenu::PreShow() {
    MarketMenu::PreShow();
    SetData(_menuService->GetMenuModel(_menuService->GetActiveEventId()));
    ScrollToAvailableRewards();
}

void WeekdayEventMenu::PostShow() {
    MarketMenu::PostShow();
    // While a tutorial runs, the flag stays unset, so the explanation waits for a later opening.
    if (!platform::Preferences::GetBool(InfoShownKey) && !_tutorialSystem->IsAnyTutorialRunning()) {
        platform::Preferences::SetBool(InfoShownKey, true);
        _menuService->ShowInfoMenu();
    }
}

void WeekdayEventMenu::PostHide() {
    MarketMenu::PostHide();
    // Rows of this showing must not linger into one that has no model, because CountReachedRows
    // reads the model for each row it finds.
    _rewardRowsPool->DespawnWidgets();
}

void WeekdayEventMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    RefreshTimeLeft();
}

void WeekdayEventMenu::RefreshProgressBar() {
    const auto markers = _rewardRowsPool->Widgets().Select([](const auto& row) { return row->GoalMarker(); });
    // The rewards go in first because the milestone pool pairs them with the milestones as it
    // spawns them. Of the rows' goal markers only the vertical position is used.
    _progressBar->SetRewards(_model->PerkRewards());
    _progressBar->SetData(_model->ProgressBarModel());
    _progressBar->SetMilestonesPositions(markers, /*ignorePosX=*/true, /*ignorePosY=*/false);
    _progressBar->Refresh();
}

void WeekdayEventMenu::RefreshTimeLeft() {
    if (_model) {
        _timeLeftLabel->SetText(_model->TimeLeft());
    }
}

void WeekdayEventMenu::ScrollToAvailableRewards() {
    const auto& rows = _rewardRowsPool->Widgets();
    const int claimable = rows.FindIndex([](const auto& row) {
        return row->Model()->RewardRegular()->State() == eQuestRotatingRewardState::CLAIMABLE ||
               row->Model()->RewardPremium()->State() == eQuestRotatingRewardState::CLAIMABLE;
    });
    // The first claimable row wins, then the last reached one: with three rows reached and nothing
    // to claim, the target is index 2. With no row reached it is -1, and the list goes to its
    // fixed start position.
    if (const int target = claimable >= 0 ? claimable : CountReachedRows() - 1; target >= 0) {
        ScrollToCenter(*_scrollRect, *rows[target]->RectTransf());
    } else {
        _scrollRect->SetVerticalNormalizedPosition(0);
    }
}

int WeekdayEventMenu::CountReachedRows() const {
    // A goal equal to the current points counts as reached.
    return _rewardRowsPool->Widgets().CountIf(
        [this](const auto& row) { return row->Model()->GoalValue() <= _model->ProgressBarModel()->CurrentPoints(); });
}

} // namespace game
