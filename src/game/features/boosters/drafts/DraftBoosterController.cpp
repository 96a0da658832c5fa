/*
 * Answers for one kind of booster by joining its model with the inventory, which knows the amount,
 * and DraftBoosterSystem, which holds the timers.
 */
#include "game/features/boosters/drafts/DraftBoosterController.h"

#include "game/base/data/items/ItemStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/inventory/InventoryService.h"

namespace game {

DESCRIBE(DraftBoosterController) {
    INJECT(_system, _inventoryService, _eventsListener);
}

int DraftBoosterController::GetBoosterAmount() const {
    // Without an item row the amount is 0, so ConsumeBoosterItem turns back.
    return _model.ItemStaticModel ? _inventoryService->GetItemsAmountById(DraftBoosterId()) : 0;
}

Ref<DraftBoosterGroupModel> DraftBoosterController::GroupModel() const {
    // Timers are found by multiplier, so kinds with equal multipliers share one.
    return _system->FindGroup(_system->GetCurrentPark(), _model.Multiplier());
}

bool DraftBoosterController::IsBoosterActive() const {
    const Ref<DraftBoosterGroupModel> group = GroupModel();
    return group && group->IsActive();
}

std::string DraftBoosterController::GetBoosterDurationFormatted() const {
    return ToShortReadableTime(GetBoosterDuration(), 1);
}

void DraftBoosterController::UseBooster() {
    _system->Lengthen(_model.Multiplier(), _model.Duration());
    SetBoosterRecentlyAdquired(false);
    // Comes last because the listener may save, and the save must hold the lengthened timer.
    _eventsListener->OnBoosterUsed(*this);
}

} // namespace game
