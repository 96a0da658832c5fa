/*
 * Works out how far the player is through the current level and shows it as a bar. The model turns
 * total points into an amount within the level, by subtracting the goal of the step before. The
 * widget leaves the drawing of the amounts to its base class, then swaps its content once the pass
 * is complete.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassProgressBarWidget.h"

#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

// No step counts as a goal of 0, so the first level is measured from zero points.
int GoalOf(const Ref<IRewardStepController>& step) {
    return step ? step->Goal() : 0;
}

} // namespace

DESCRIBE(NewSeasonPassProgressBarUIModel) {
    INJECT(_pointsUseCases);
}

DESCRIBE(NewSeasonPassProgressBarWidget) {
    FIELDS(_completedContent, _uncompletedContent, _fillPattern, DurationFullLevel);
}

double NewSeasonPassProgressBarUIModel::CurrentAmount() const {
    // An override wins even over a completed pass, and an override of 0 counts as set.
    if (_currentAmountOverride) {
        return *_currentAmountOverride;
    }
    if (IsCompleted()) {
        return MaxAmount();
    }
    // Both terms must come from the cached reading. With 180 shown points and a previous goal of
    // 100 this gives 80; a previous step taken from newer points could make it negative.
    return _pointsUseCases->GetSeasonPassPointsWithCache(Pass()) -
           GoalOf(_pointsUseCases->GetPrevRewardWithCache(Pass()));
}

double NewSeasonPassProgressBarUIModel::MaxAmount() const {
    if (_maxAmountOverride) {
        return *_maxAmountOverride;
    }
    const int goal =
        IsCompleted() ? Pass().GetLastRewardStep() : GoalOf(_pointsUseCases->GetNextRewardWithCache(Pass()));
    // The length of the level: goals of 100 and 250 give 150. A completed pass keeps the length of
    // its last level, which CurrentAmount returns too, so the bar is full.
    return goal - GoalOf(Pass().GetPreviousReward(goal));
}

NumberToText NewSeasonPassProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValueNoDecimals;
}

void NewSeasonPassProgressBarWidget::InitializeInternal() {
    ProgressBarLabelWidget::InitializeInternal();
    _fillPattern->Initialize();
}

void NewSeasonPassProgressBarWidget::TickInternal(float deltaTime) {
    _fillPattern->Tick(deltaTime);
}

void NewSeasonPassProgressBarWidget::RefreshInternal(double currentAmount, double maxAmount) {
    ProgressBarLabelWidget::RefreshInternal(currentAmount, maxAmount);
    const bool isCompleted = _model.Cast<INewSeasonPassProgressBarModel>()->IsCompleted();
    _completedContent->SetActive(isCompleted);
    _uncompletedContent->SetActive(!isCompleted);
}

} // namespace game
