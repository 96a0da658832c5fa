/*
 * Draws a day of the calendar from its model. The day widget picks one of three looks, fills just
 * that one with the rewards and hides the other two. The look hands one reward to each of its
 * slots, and the slot sets the icon, the amount and the amount's icon.
 */
#include "game/features/daily_prizes/ui/DailyPrizeWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/daily_prizes/ui/DailyPrizeWidgetModel.h"

namespace game {

DESCRIBE(DailyPrizeRewardWidget) {
    FIELDS(_icon, _amountIcon, _amount);
}

void DailyPrizeRewardWidget::Refresh(const IDailyPrizeRewardWidgetModel& model) {
    const Ref<Sprite> amountIcon = model.AmountIcon();
    _icon->SetSprite(model.Icon());
    _amountIcon->SetSprite(amountIcon);
    // The node is hidden when there is no sprite, so no blank image stands beside the amount.
    _amountIcon->GetNode().SetActive(static_cast<bool>(amountIcon));
    _amount->SetText(model.Amount());
}

DESCRIBE(DailyPrizeWidgetState) {
    FIELDS(_rewards);
}

void DailyPrizeWidgetState::Refresh(const List<Ref<IDailyPrizeRewardWidgetModel>>& rewards) {
    for (int slot = 0; slot < _rewards.Count(); ++slot) {
        // With three slots and two rewards, the third slot is hidden. This also clears slots that
        // an earlier refresh had shown.
        _rewards[slot]->GetNode().SetActive(rewards.HasIndex(slot));
        if (rewards.HasIndex(slot)) {
            _rewards[slot]->Refresh(*rewards[slot]);
        }
    }
}

DESCRIBE(DailyPrizeWidget) {
    FIELDS(_claimedState, _completedState, _pendingState, _day);
}

void DailyPrizeWidget::Refresh(const IDailyPrizeWidgetModel& model) {
    _day->SetText(model.Title());
    // Claimed is asked first, so it wins if a day is both claimed and completed.
    const Ref<DailyPrizeWidgetState> look = model.Claimed()        ? _claimedState
                                            : model.CanBeClaimed() ? _completedState
                                                                   : _pendingState;
    look->Refresh(model.Rewards());
    for (const Ref<DailyPrizeWidgetState>& state : {_claimedState, _completedState, _pendingState}) {
        state->GetNode().SetActive(state == look);
    }
}

} // namespace game
