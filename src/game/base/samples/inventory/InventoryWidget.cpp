/*
 * Keeps a list of slot widgets in step with the slots of an inventory. `Enable` sets the
 * inventory, and `RefreshSlots`, which needs it, then matches the number of slots and the item in
 * each. `InventorySlotWidget::SetItem` sets both links between a slot and its item widget.
 */
#include "game/base/samples/inventory/InventoryWidget.h"

#include "game/base/data/items/Inventory.h"
#include "game/base/data/items/Item.h"
#include "game/base/data/items/ItemSystem.h"
#include "game/base/samples/inventory/InventoryItemWidget.h"
#include "game/base/samples/inventory/ItemInfoWidget.h"

namespace game::basic {

REGISTER(InventorySlotWidget);

void InventorySlotWidget::SetItem(const Ref<InventoryItemWidget>& widget) {
    itemWidget = widget;
    if (widget) {
        widget->slot = this;
        widget->ReturnToSlot();
    }
}

void InventorySlotWidget::SwapItems(InventorySlotWidget& other) {
    // Held here, because the first `SetItem` overwrites `itemWidget`.
    const Ref<InventoryItemWidget> own = itemWidget;
    SetItem(other.itemWidget);
    other.SetItem(own);
}

bool InventorySlotWidget::CanStoreItem(const Item& item) const {
    return inventoryWidget->inventory->IsValidSlot(slotId, item);
}

void InventorySlotWidget::Empty() {
    // The slot lets go of the widget before its node is destroyed, and an empty slot is left
    // alone.
    if (const Ref<InventoryItemWidget> widget = std::exchange(itemWidget, nullptr)) {
        Destroy(widget->GetNode());
    }
}

void InventorySlotWidget::Disable() {
    GetNode().SetActive(false);
    inventoryWidget = nullptr;
    slotId = -1;
    Empty();
}

DESCRIBE(InventoryWidget) {
    FIELDS(draggingItemTransform, slotsContainer, slotTemplate, itemTemplate, itemInfoWidget);
    INJECT(itemSystem);
}

void InventoryWidget::Enable(const Ref<Inventory>& shown) {
    // Holds until an inventory is set, so the slots already in the container are taken over once
    // and not added again at a later showing.
    if (!inventory) {
        for (const Ref<Node>& child : slotsContainer->Children()) {
            AddSlot(child->GetComponent<InventorySlotWidget>());
        }
    }
    inventory = shown;
    GetNode().SetActive(true);
    itemInfoWidget->GetNode().SetActive(false);
    RefreshSlots();
}

void InventoryWidget::AddSlot(const Ref<InventorySlotWidget>& slot) {
    slot->inventoryWidget = this;
    // Read before the slot is added, so the id equals its index: the first slot gets 0.
    slot->slotId = slotWidgets.Count();
    slotWidgets.Add(slot);
}

void InventoryWidget::RefreshSlots() {
    // Trimmed from the end, so the remaining ids still match their indexes. With 12 slots and a
    // size of 10, ids 11 and 10 go.
    while (slotWidgets.Count() > inventory->Size()) {
        const Ref<InventorySlotWidget> surplus = slotWidgets.TakeAt(slotWidgets.Count() - 1);
        surplus->Disable();
        Destroy(surplus->GetNode());
    }
    while (slotWidgets.Count() < inventory->Size()) {
        AddSlot(Instantiate(slotTemplate, slotsContainer));
    }
    for (const Ref<InventorySlotWidget>& slot : slotWidgets) {
        slot->GetNode().SetActive(true);
        const Ref<Item> item = inventory->GetItemBySlotPosition(slot->slotId);
        if (!item) {
            slot->Empty();
            continue;
        }
        // A widget that is already there is reused, and is put back in its place in the slot.
        slot->SetItem(slot->itemWidget ? slot->itemWidget : Instantiate(itemTemplate, &slot->GetNode()));
        slot->itemWidget->SetItem(item);
    }
}

} // namespace game::basic
