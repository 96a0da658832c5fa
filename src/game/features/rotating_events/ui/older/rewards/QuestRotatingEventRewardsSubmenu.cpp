/*
 * Shows the reward rows of the progress menu with their milestones and veil. Each show fetches a
 * new model from the menu service, and Refresh asks that model for its rows and its bar. The row
 * widgets then serve as the source for everything else: milestone positions, the count of reached
 * rows and the scroll target. Claims go back to the same service, which tests them.
 */
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingEventRewardsSubmenu.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/RotatingEventMilestonesProgressBarUIModel.h"
#include "game/features/rotating_events/ui/TrackVeil.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuService.h"
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingRewardRowUIModel.h"
#include "game/features/rotating_events/ui/older/rewards/RotatingMilestonesProgressBarWidget.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

REGISTER(QuestRotatingEventRewardsSubmenuModel);

List<Ref<IQuestRotatingRewardRowUIModel>> QuestRotatingEventRewardsSubmenuModel::RewardRows() const {
    // Must come before CurrentEvent() is read. Without an event the page simply has no rows.
    if (!_rotatingEventsService->hasEvent()) {
        return {};
    }
    const RotatingEventModel& event = *CurrentEvent().model;
    List<Ref<IQuestRotatingRewardRowUIModel>> rows;
    // The index ties each regular reward to its goal and its pass reward, so both other lists need
    // at least as many entries.
    for (int index = 0; index < event.rewards.Count(); ++index) {
        const int goal = ToInt(event.staticModel->rewardGoals[index]);
        rows.Add(_diContainer->Create<QuestRotatingRewardRowUIModel>(goal, event.rewards[index],
                                                                     event.rewardsPremium[index]));
    }
    return rows;
}

Ref<IMilestonesProgressBarUIModel> QuestRotatingEventRewardsSubmenuModel::ProgressBarModel() const {
    return _diContainer->Create<RotatingEventMilestonesProgressBarUIModel>();
}

DESCRIBE(QuestRotatingEventRewardsSubmenu) {
    INJECT(_menuService);
    FIELDS(_patterns, _rewardRowWidgetsPool, _milestonesProgressBar, _scrollRect, _veil);
}

// Refreshes at once, so the model has to be ready to answer when it is handed over.
void QuestRotatingEventRewardsSubmenu::SetData(const Ref<IQuestRotatingEventRewardsSubmenuModel>& model) {
    _model = model;
    Refresh();
}

void QuestRotatingEventRewardsSubmenu::Refresh() {
    _rewardRowWidgetsPool->ShowWidgets(_model->RewardRows());
    // The new rows have to be laid out before their positions are read for the bar and the veil.
    Layout::RebuildNow(_scrollRect->Content()->GetNode());

    const auto& rows = _rewardRowWidgetsPool->Widgets();
    _milestonesProgressBar->SetData(_model->ProgressBarModel());
    // The milestones line up with each row's goal marker and not with the row as a whole, and only
    // vertically.
    _milestonesProgressBar->SetMilestonesPositions(rows.Select([](const auto& row) { return row->GoalMarker(); }),
                                                   /*ignorePosX=*/true, /*ignorePosY=*/false);
    _milestonesProgressBar->Refresh();

    // Used as an index, the count points to the first row not yet reached. Once all are reached it
    // is past the end, and the veil gets null.
    const int reached = CountReachedRows();
    PlaceVeil(*_veil, rows.HasIndex(reached) ? rows[reached]->RectTransf() : nullptr);
}

void QuestRotatingEventRewardsSubmenu::Tick(float deltaTime) {
    // The patterns move only while this is called; they have no other source of time here.
    for (const Ref<ParallaxEffect>& pattern : _patterns) {
        pattern->Tick(deltaTime);
    }
}

void QuestRotatingEventRewardsSubmenu::OnQuestRotatingRewardButtonClicked(const std::string& rewardId) {
    _menuService->ClaimReward(rewardId);
}

void QuestRotatingEventRewardsSubmenu::InitializeInternal() {
    for (const Ref<ParallaxEffect>& pattern : _patterns) {
        pattern->Initialize();
    }
    _rewardRowWidgetsPool->Initialize();
    _rewardRowWidgetsPool->SetListener(this);
    _milestonesProgressBar->Initialize();
}

void QuestRotatingEventRewardsSubmenu::DisposeInternal() {
    _rewardRowWidgetsPool->Dispose();
    _milestonesProgressBar->Dispose();
}

void QuestRotatingEventRewardsSubmenu::SubscribeToEventsInternal() {
    _rewardRowWidgetsPool->SubscribeToEvents();
    _milestonesProgressBar->SubscribeToEvents();
}

void QuestRotatingEventRewardsSubmenu::UnSubscribeToEventsInternal() {
    _rewardRowWidgetsPool->UnSubscribeToEvents();
    _milestonesProgressBar->UnSubscribeToEvents();
}

void QuestRotatingEventRewardsSubmenu::PreShow() {
    // SetData also builds the rows, which the scroll on the next line searches.
    SetData(_menuService->GetSubmenuRewardsModel());
    ScrollToAvailableRewards();
}

void QuestRotatingEventRewardsSubmenu::PostHide() {
    _rewardRowWidgetsPool->DespawnWidgets();
}

// Counts the rows on show whose goal the points have met, an exact hit included. With goals of
// 100, 200 and 300, 200 points give 2. The callers use the result as a position, which holds only
// while goals rise from row to row. After PostHide there are no widgets to count.
int QuestRotatingEventRewardsSubmenu::CountReachedRows() const {
    const double points = _model->ProgressBarModel()->CurrentPoints();
    return _rewardRowWidgetsPool->Widgets().CountIf(
        [&](const auto& row) { return row->Model()->GoalValue() <= points; });
}

void QuestRotatingEventRewardsSubmenu::ScrollToAvailableRewards() {
    const auto& rows = _rewardRowWidgetsPool->Widgets();
    const int claimable = rows.FindIndex([](const auto& row) { return row->HasClaimableReward(); });
    // The first claimable row wins; otherwise the last reached one, so a count of 2 gives index 1.
    const int target = claimable >= 0 ? claimable : CountReachedRows() - 1;
    // Nothing reached and nothing to claim gives -1, and an empty list has no valid index at all.
    // Both go to the fixed position below.
    if (rows.HasIndex(target)) {
        ScrollToCenter(*_scrollRect, *rows[target]->RectTransf());
    } else {
        _scrollRect->SetVerticalNormalizedPosition(1);
    }
}

} // namespace game
