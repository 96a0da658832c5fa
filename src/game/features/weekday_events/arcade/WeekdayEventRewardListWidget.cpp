/*
 * Fills a scrollable list with an event's rewards and lines a progress bar up with them. A refresh
 * splits the models between two pools, so that the last reward gets a pool of its own, and then
 * puts the rows in order. The rectangles which that step returns tell the bar where its milestones
 * belong, so the order of the steps matters.
 */
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidget.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/weekday_events/arcade/MinigameRewardMilestonesProgressBarWidget.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardWidget.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

DESCRIBE(WeekdayEventRewardListWidget) {
    FIELDS(_currentPointsLabel, _scrollView);
    PARTS(_rewardWidgetPool, _finalRewardWidgetPool, _milestonesProgressBar);
}

void WeekdayEventRewardListWidget::RefreshInternal() {
    List<Ref<IWeekdayEventRewardWidgetUIModel>> rewards = _model->CreateWeekdayEventRewardWidgetModels();
    List<Ref<IWeekdayEventRewardWidgetUIModel>> finalReward;
    if (!rewards.IsEmpty()) {
        // Taking the last model out keeps it from being shown twice: of five rewards, four go to
        // the first pool and one to the final pool. Without rewards, both pools are given an empty
        // list.
        finalReward.Add(rewards.TakeLast());
    }
    _rewardWidgetPool->ShowWidgets(rewards);
    _finalRewardWidgetPool->ShowWidgets(finalReward);
    RefreshBar(PutInOrder());
    _scrollView->SetNormalizedPosition({0, 1});
}

List<Ref<RectTransform>> WeekdayEventRewardListWidget::PutInOrder() {
    List<Ref<WeekdayEventRewardWidget>> rows = _rewardWidgetPool->Widgets();
    rows.AddRange(_finalRewardWidgetPool->Widgets());
    // Sending each row to the end in turn leaves the siblings in list order, the final reward
    // after the others.
    for (const Ref<WeekdayEventRewardWidget>& row : rows) {
        row->GetNode().SetAsLastSibling();
    }
    return rows.Select([](const auto& row) { return row->PointsLayout(); });
}

void WeekdayEventRewardListWidget::RefreshBar(const List<Ref<RectTransform>>& goals) {
    const Ref<IMilestonesProgressBarUIModel> progress = _model->ProgressBarModel();
    const bool isColumn = _milestonesProgressBar->IsVerticalSlider();
    _milestonesProgressBar->GetNode().SetAsLastSibling();
    _milestonesProgressBar->SetData(progress);
    _milestonesProgressBar->SetMilestonesPositions(goals, isColumn, !isColumn);
    _milestonesProgressBar->Refresh();
    _currentPointsLabel->SetText(NumberUtils::ToReadableValue(progress->CurrentPoints()));
}

} // namespace game
