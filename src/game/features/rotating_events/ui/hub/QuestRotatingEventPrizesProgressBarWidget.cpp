/*
 * Measures progress between two neighbouring goals of the current event instead of from zero, and
 * shows it on a bar with separate nodes for the running and the finished case. The model derives
 * amount and maximum from the event's progress, and the widget asks that same model for completion
 * on each refresh.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"

#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

REGISTER(QuestRotatingEventPrizesProgressBarUIModel);

double QuestRotatingEventPrizesProgressBarUIModel::CurrentAmount() const {
    const IRotatingEventsProgressSubController& progress = *CurrentEvent().Progress;
    // With a previous goal of 100, a next goal of 250 and 180 points, this gives 80 of 150. Once
    // completed it equals the maximum, so the bar stays full.
    return IsCompleted() ? MaxAmount() : progress.CurrentProgress() - progress.PreviousGoal();
}

double QuestRotatingEventPrizesProgressBarUIModel::MaxAmount() const {
    if (!IsCompleted()) {
        return CurrentEvent().Progress->NextGoal() - CurrentEvent().Progress->PreviousGoal();
    }
    // The last step is measured from the last two goals: 100, 250 and 400 give 150. With fewer
    // than two goals the result is 0.
    const List<float>& goals = CurrentEvent().model->staticModel->rewardGoals;
    return goals.Count() < 2 ? 0 : goals.Last() - goals[goals.Count() - 2];
}

NumberToText QuestRotatingEventPrizesProgressBarUIModel::NumberToTextMethod() const {
    return [](double points) { return NumberUtils::ToReadableValueNoDecimals(points); };
}

DESCRIBE(QuestRotatingEventPrizesProgressBarWidget) {
    FIELDS(_progressCompleted, _progressUncompleted, _targetFX);
    PARTS(_fillPattern);
}

void QuestRotatingEventPrizesProgressBarWidget::SetDataInternal(const Ref<IProgressBarLabelModel>& model) {
    ProgressBarLabelWidget::SetDataInternal(model);
    _progressBarModel = model.As<IQuestRotatingEventPrizesProgressBarModel>();
}

void QuestRotatingEventPrizesProgressBarWidget::RefreshInternal(double currentAmount, double maxAmount) {
    ProgressBarLabelWidget::RefreshInternal(currentAmount, maxAmount);
    // Without a model of the expected type the bar counts as not completed.
    const bool isCompleted = _progressBarModel && _progressBarModel->IsCompleted();
    _progressCompleted->SetActive(isCompleted);
    _progressUncompleted->SetActive(!isCompleted);
}

} // namespace game
