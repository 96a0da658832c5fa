/*
 * Counts the held stars and their bonus up while a reward animation carries the new ones across. A
 * refresh zeroes the running delta and draws the starting figures. AnimateStarsObtained then
 * starts the flight with this widget as its listener, and each fragment that lands adds its amount
 * and redraws. When the animation ends, the stored callback goes on to the UI service.
 */
#include "game/features/prestige/ui/PrestigeInProgressWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(PrestigeInProgressWidget) {
    INJECT(_stellarPrestigeUIService, _currencyRewardsUseCases);
    FIELDS(_currentStarsLabel, _starsToObtainLabel, _currentBonusLabel, _starsOrigin, _starsTarget, _delayToHideMenu);
}

void PrestigeInProgressWidget::RefreshInternal() {
    _accumulatedDelta = 0;
    _starsToObtainLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->StarsToBeObtainedAmount()));
    ShowStars();
}

void PrestigeInProgressWidget::ShowStars() {
    // The model's count is the base and the landed stars come on top, so 10 held and 2.4 landed
    // show as 12. The bonus uses the same rounded number, which keeps the two labels in step.
    const double stars = Round(_model->CurrentStarsAmount() + _accumulatedDelta);
    _currentStarsLabel->SetText(NumberUtils::ToReadableValueNoDecimals(stars));
    _currentBonusLabel->SetText("+" + ToPercentage(stars * _model->BonusPerStarAmount()));
}

void PrestigeInProgressWidget::AnimateStarsObtained(const Action<>& onPrestigeProcessCompleted) {
    _onPrestigeProcessCompleted = onPrestigeProcessCompleted;
    _currencyRewardsUseCases->ShowCurrencyReward({.CurrencyType = "stars_prestige",
                                                  .Amount = _model->StarsToBeObtainedAmount(),
                                                  .Source = _starsOrigin,
                                                  .Target = _starsTarget,
                                                  .Listener = this});
}

void PrestigeInProgressWidget::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                 int fragmentIndex) {
    _accumulatedDelta += animation.GetCurrencyAmountInFragment(fragmentIndex);
    ShowStars();
}

void PrestigeInProgressWidget::OnAnimationFinished(ICurrencyRewardAnimation& animation) {
    // The exchange empties the member before the service is called, so a callback is handed over
    // once and a new one can be stored meanwhile.
    _stellarPrestigeUIService->OnPrestigeStarsAnimationFinished(std::exchange(_onPrestigeProcessCompleted, nullptr));
}

} // namespace game
