/*
 * Switches one step mark between its reached and not reached looks. SetAsReached works from its
 * argument alone, so it can be repeated on each refresh, while Animate only fires a trigger and
 * leaves the colours and icons as they are.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankGemsStepWidget.h"

#include "engine/animation/Animator.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(PiggyBankGemsStepWidget) {
    FIELDS(_backgroundTab, _amountLabel, _coinIconReached, _coinIconNotReached, _animator);
    FIELDS(_reachedColor, _notReachedColor, _reachedTabColor, _notReachedTabColor);
}

void PiggyBankGemsStepWidget::SetAsReached(bool isReached) {
    _backgroundTab->SetColor(isReached ? _reachedTabColor : _notReachedTabColor);
    _amountLabel->SetColor(isReached ? _reachedColor : _notReachedColor);
    _coinIconReached->SetActive(isReached);
    _coinIconNotReached->SetActive(!isReached);
}

void PiggyBankGemsStepWidget::Animate() {
    _animator->SetTrigger("reached");
}

} // namespace game
