/*
 * Sums the amounts that arrive while the total is on screen, and starts again from zero once the
 * clip has called `OnAnimationEnd`.
 */
#include "game/features/managers_event/ui/hud/WeekdayComboTotalAmountWidget.h"

#include "engine/animation/Animator.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(WeekdayComboTotalAmountWidget) {
    FIELDS(_visibilityAnimation, _amountLabel, _animator);
    METHODS(OnAnimationEnd);
}

void WeekdayComboTotalAmountWidget::AddAmount(int amount) {
    _accumulatedAmount += amount;
    _amountLabel->SetText(ToDotSeparated(_accumulatedAmount));
    // The flag's old value picks the animation: 50 and then 30 show the widget with 50, and then
    // play the increase with 80.
    if (std::exchange(_isVisible, true)) {
        _animator->Play("IncreaseAmount");
    } else {
        _visibilityAnimation->Show();
    }
}

void WeekdayComboTotalAmountWidget::OnAnimationEnd() {
    _accumulatedAmount = 0;
    _isVisible = false;
}

void WeekdayComboTotalAmountWidget::InitializeInternal() {
    _visibilityAnimation->Initialize();
}

void WeekdayComboTotalAmountWidget::DisposeInternal() {
    _visibilityAnimation->Dispose();
}

} // namespace game
