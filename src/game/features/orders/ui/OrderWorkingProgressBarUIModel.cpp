/*
 * Gives a progress bar the remaining and total time of one order slot, with the remaining time as
 * the current amount, so the value falls as work goes on.
 */
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/orders/OrderSlotController.h"

namespace game {

std::string ToOrderTime(double seconds) {
    return ToCountdown(seconds);
}

OrderWorkingProgressBarUIModel::OrderWorkingProgressBarUIModel(const Ref<IOrderSlotController>& slot) : _slot(slot) {}

double OrderWorkingProgressBarUIModel::CurrentAmount() const {
    // Without a slot, this and MaxAmount both give 0.
    return _slot ? _slot->GetFinishRemainingTime() : 0;
}

double OrderWorkingProgressBarUIModel::MaxAmount() const {
    return _slot ? _slot->GetFinishTime() : 0;
}

} // namespace game
