/*
 * Carries out the parts of a slot that need more than a line: defaults for an empty slot, the
 * passing of time, the save record and the debug text. Calls about the order are handed to the
 * order controller if there is one.
 */
#include "game/features/orders/OrderSlotController.h"

#include "engine/core/locale/Format.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"

namespace game {

DESCRIBE(OrderSlotPersistentData) {
    FIELDS(id, order, videoTimer);
}

int OrderSlotController::GetStartCost() const {
    return _order ? _order->Model().staticModel->StartCost() : std::numeric_limits<int>::max();
}

OrderRewards OrderSlotController::GetRewards() const {
    return _order ? _order->Model().staticModel->Rewards() : OrderRewards();
}

void OrderSlotController::Tick(float seconds) {
    if (_order) {
        _order->Tick(seconds);
    }
    // The video wait runs down even in an empty slot. From 0.1, a tick of 0.25 leaves -0.15, and
    // the countdown then stops.
    if (_model.videoTimer > 0) {
        _model.videoTimer -= seconds;
    }
}

void OrderSlotController::AddToTimer(float seconds) {
    if (_order) {
        _order->AddToTimer(seconds);
    }
}

Ref<OrderSlotPersistentData> OrderSlotController::GeneratePersistentData() const {
    const auto record = New<OrderSlotPersistentData>();
    record->id = Id();
    // A null order in the record marks an empty slot.
    record->order = _order ? _order->GeneratePersistentData() : nullptr;
    record->videoTimer = _model.videoTimer;
    return record;
}

std::string OrderSlotController::ToString() const {
    const std::string slot =
        Format("Order Slot with id: {0}\nVideo timer {1}\n", Id(), ToShortReadableTime(_model.videoTimer));
    return _order ? slot + Format("Current order: {0}", _order->ToString()) : slot;
}

} // namespace game
