#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"

#include "game/ui/utils/NumberUtils.h"

namespace game {

REGISTER(QuestRotatingEventPrizesProgressBarUIModel);

double QuestRotatingEventPrizesProgressBarUIModel::CurrentAmount() const {
    const IRotatingEventsProgressSubController& progress = *CurrentEvent().Progress;
    return IsCompleted() ? MaxAmount() : progress.CurrentProgress() - progress.PreviousGoal();
}

double QuestRotatingEventPrizesProgressBarUIModel::MaxAmount() const {
    if (!IsCompleted()) {
        return CurrentEvent().Progress->NextGoal() - CurrentEvent().Progress->PreviousGoal();
    }
    const List<float>& goals = CurrentEvent().model->staticModel->rewardGoals;
    return goals.Count() < 2 ? 0 : goals.Last() - goals[goals.Count() - 2];
}

NumberToText QuestRotatingEventPrizesProgressBarUIModel::NumberToTextMethod() const {
    return [](double points) { return NumberUtils::ToReadableValueNoDecimals(points); };
}

DESCRIBE(QuestRotatingEventPrizesProgressBarWidget) {
    FIELDS(_progressCompleted, _progressUncompleted, _targetFX);
}

void QuestRotatingEventPrizesProgressBarWidget::RefreshInternal(double currentAmount, double maxAmount) {
    ProgressBarLabelWidget::RefreshInternal(currentAmount, maxAmount);
    const auto prizes = _model.As<IQuestRotatingEventPrizesProgressBarModel>();
    const bool isCompleted = prizes && prizes->IsCompleted();
    _progressCompleted->SetActive(isCompleted);
    _progressUncompleted->SetActive(!isCompleted);
}

} // namespace game
