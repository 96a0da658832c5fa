/*
 * Pops up a text for each amount and returns it to the pool when its clip ends. The combo widget
 * spawns the text and hands it a callback; the text plays its clip and calls back from
 * `OnAnimationEnd`. Hurrying only speeds the clip up, so a hurried text takes the same way back.
 */
#include "game/features/managers_event/ui/hud/WeekdayComboWidget.h"

#include "engine/animation/Animator.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(WeekdayComboNewAmountWidget) {
    FIELDS(_forcedSpeedMultiplier, _visibilityAnimation, _amountLabel, _animator);
    METHODS(OnAnimationEnd);
}

void WeekdayComboNewAmountWidget::ShowAmount(int amount, const Action<>& onEnd) {
    // A pooled text may have been hurried in its last use, so its speed is reset.
    _animator->SetSpeed(1);
    _amountLabel->SetText(ToDotSeparated(amount));
    _visibilityAnimation->Show();
    _onEnd = onEnd.Weakly();
}

void WeekdayComboNewAmountWidget::ForceFinish() {
    _animator->SetSpeed(_forcedSpeedMultiplier);
}

void WeekdayComboNewAmountWidget::OnAnimationEnd() {
    // The field is emptied before the callback runs, so one clip's callback is not kept for the
    // next.
    std::exchange(_onEnd, {})();
}

void WeekdayComboNewAmountWidget::InitializeInternal() {
    _visibilityAnimation->Initialize();
}

void WeekdayComboNewAmountWidget::DisposeInternal() {
    _visibilityAnimation->Dispose();
}

REGISTER(WeekdayComboNewAmountWidgetsPool);

DESCRIBE(WeekdayComboWidget) {
    FIELDS(_maxTextsAmount);
    PARTS(_textsPool);
}

void WeekdayComboWidget::AddAmount(int amount) {
    // The pool still counts hurried texts until they are despawned, so the limit is not a hard
    // cap. With a limit of 3 and three texts up, a fourth hurries the third and appears at once,
    // which makes four for a moment.
    if (_textsPool->Widgets().Count() >= _maxTextsAmount && !_shownTexts.IsEmpty()) {
        _shownTexts.TakeLast()->ForceFinish();
    }
    const Ref<WeekdayComboNewAmountWidget> text = _textsPool->SpawnWidget(true);
    text->Refresh();
    text->GetNode().SetAsLastSibling();
    _shownTexts.Add(text);

    // The text stores this callback, so it is captured weakly to avoid the text holding itself. A
    // hurried text has already left `_shownTexts` by then.
    const auto putAway = [this, ended = Weak<WeekdayComboNewAmountWidget>(text)] {
        _shownTexts.Remove(Ref<WeekdayComboNewAmountWidget>(ended));
        _textsPool->DespawnWidget(ended);
    };
    text->ShowAmount(amount, {this, putAway});
}

} // namespace game
