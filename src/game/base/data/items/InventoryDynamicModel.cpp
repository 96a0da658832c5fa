/*
 * Stores an inventory's filled slots in a map keyed by position, while the data sees them as a
 * plain array named "slots".
 */
#include "game/base/data/items/InventoryDynamicModel.h"

namespace game {

DESCRIBE(Slot) {
    FIELDS(position, itemId);
}

DESCRIBE(InventoryDynamicModel) {
    FIELDS(id, templateId, level);
    type.Property("slots", &InventoryDynamicModel::Slots, &InventoryDynamicModel::SetSlots);
}

void InventoryDynamicModel::SetSlots(const Array<Slot>& slots) {
    _slots.Clear();
    for (const Slot& slot : slots) {
        _slots.Set(slot.position, slot);
    }
}

Slot InventoryDynamicModel::GetSlotByItemId(const std::string& itemId) const {
    // Searches slot by slot; without a match the position is -1, on which Inventory::Contains
    // relies.
    return Slots().FindOrDefault([&](const Slot& slot) { return slot.itemId == itemId; });
}

void InventoryDynamicModel::SetOrRemoveSlot(int position, const std::string& itemId) {
    if (itemId.empty()) {
        RemoveSlot(position);
    } else {
        SetSlot(position, itemId);
    }
}

} // namespace game
