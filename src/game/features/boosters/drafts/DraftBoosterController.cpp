#include "game/features/boosters/drafts/DraftBoosterController.h"

#include "game/base/data/items/ItemStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/InventoryService.h"

namespace game {

float DraftBoosterModel::Multiplier() const {
    return StaticModel ? StaticModel->booster_multiplier : 0;
}

int DraftBoosterModel::Duration() const {
    return ItemStaticModel ? ItemStaticModel->timeAmount : 0;
}

std::string DraftBoosterModel::Icon() const {
    return ItemStaticModel ? ItemStaticModel->iconName : "";
}

int DraftBoosterModel::ShopGroup() const {
    return StaticModel ? StaticModel->group : -1;
}

DESCRIBE(DraftBoosterController) {
    INJECT(_system, _inventoryService, _eventsListener);
}

int DraftBoosterController::GetBoosterAmount() const {
    return _model.ItemStaticModel ? _inventoryService->GetItemsAmountById(DraftBoosterId()) : 0;
}

bool DraftBoosterController::IsBoosterActive() const {
    return _system->GroupOf(_system->GetCurrentPark(), _model.Multiplier()).IsActive();
}

std::string DraftBoosterController::GetBoosterDurationFormatted() const {
    return ToShortReadableTime(GetBoosterDuration(), 1);
}

void DraftBoosterController::UseBooster() {
    _system->GroupOf(_system->GetCurrentPark(), _model.Multiplier()).remainingTime += _model.Duration();
    SetBoosterRecentlyAdquired(false);
    _eventsListener->OnBoosterUsed(*this);
}

} // namespace game
