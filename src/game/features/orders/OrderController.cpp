/*
 * Takes one order from pending through started and finished to claimed, and counts the work done
 * on it. Tick only adds time: the owner must ask IsReadyToFinishByTimer and then call Finish.
 * Rewards are paid from GetUnpaidRewards, each reported with OnRewardPaid, before ClaimRewards
 * closes the order.
 */
#include "game/features/orders/OrderController.h"

#include "engine/core/locale/Format.h"
#include "game/features/orders/OrderBonusesService.h"

namespace game {

DESCRIBE(OrderPersistentData) {
    FIELDS(id, state, timer, characterIndex, rewardsPaid);
}

DESCRIBE(OrderController) {
    INJECT(_bonusesService);
}

OrderController::OrderController(const Ref<IOrderStaticModel>& staticModel)
    : _model{.staticModel = staticModel, .characterIndex = Random::Range(0, OrderModel::MAX_CHARACTER_INDEX)} {}

bool OrderController::Start() {
    if (!ChangeState(eOrderState::PENDING, eOrderState::STARTED)) {
        return false;
    }
    // Cancel leaves the timer as it was, so without this a restarted order would begin partly
    // done.
    _model.timer = 0;
    return true;
}

// Changes nothing unless the order is in the expected state, so a repeated Finish or ClaimRewards
// returns false.
bool OrderController::ChangeState(eOrderState from, eOrderState to) {
    if (_model.state != from) {
        return false;
    }
    _model.state = to;
    return true;
}

void OrderController::Tick(float seconds) {
    if (_model.state != eOrderState::STARTED) {
        return;
    }
    // A long absence may outlast the booster.
    const float boostedSeconds = std::max(std::min(_bonusesService->GetSpeedBonusTimeLeft(), seconds), 0.0f);
    // With a bonus of 2, 10 seconds of booster left and 30 to add, the timer gains 2 * 10 + 20 =
    // 40.
    _model.timer += _bonusesService->GetSpeedBonus() * boostedSeconds + (seconds - boostedSeconds);
}

float OrderController::GetFinishRemainingTime() const {
    // Can be negative while started, as the timer may overshoot: 65 seconds of work on a 60-second
    // order give -5.
    return _model.state == eOrderState::STARTED ? _model.staticModel->FinishTime() - _model.timer : 0;
}

bool OrderController::IsReadyToFinishByTimer() const {
    return _model.state == eOrderState::STARTED && GetFinishRemainingTime() <= 0;
}

OrderRewards OrderController::GetUnpaidRewards() const {
    const OrderRewards rewards = _model.staticModel->Rewards();
    OrderRewards unpaid;
    // Counts on the rewards keeping their order: with three rewards and one paid, the second and
    // third remain. A count past the end gives an empty list.
    for (int index = _model.rewardsPaid; index < rewards.Count(); ++index) {
        unpaid.Add(rewards[index]);
    }
    return unpaid;
}

Ref<OrderPersistentData> OrderController::GeneratePersistentData() const {
    const auto record = New<OrderPersistentData>();
    record->id = Id();
    record->state = EnumName(_model.state);
    record->timer = _model.timer;
    record->characterIndex = _model.characterIndex;
    record->rewardsPaid = _model.rewardsPaid;
    return record;
}

void OrderController::LoadPersistentData(const OrderPersistentData& record) {
    // An unreadable state falls back to pending, and Start then clears the loaded timer.
    _model.state = ParseEnum<eOrderState>(record.state).value_or(eOrderState::PENDING);
    _model.timer = record.timer;
    // The maximum is exclusive, so a saved 4 becomes 3.
    _model.characterIndex = std::clamp(record.characterIndex, 0, OrderModel::MAX_CHARACTER_INDEX - 1);
    _model.rewardsPaid = std::max(record.rewardsPaid, 0);
}

std::string OrderController::ToString() const {
    return Format("Id: {0}\nState: {1}\nTimer: {2}\nFinishTime: {3}\nCost: {4}", Id(), EnumName(_model.state),
                  _model.timer, _model.staticModel->FinishTime(), _model.staticModel->StartCost());
}

} // namespace game
