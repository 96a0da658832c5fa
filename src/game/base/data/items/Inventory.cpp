/*
 * Joins the slots of an owned inventory with the items in the warehouse. The slots carry only item
 * ids, so item lookups go from the slot record to the warehouse, and adding an item goes from the
 * category check to either a stack or a new slot.
 */
#include "game/base/data/items/Inventory.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/kernel/collections/ArrayUtils.h"

namespace game {

DESCRIBE(Inventory) {
    INJECT(_itemWarehouse, _dynamicModel);
}

Inventory::Inventory(const Ref<InventoryStaticModel>& staticModel, const Ref<InventoryDynamicModel>& data) {
    Init(staticModel, data);
}

void Inventory::Init(const Ref<InventoryStaticModel>& staticModel, const Ref<InventoryDynamicModel>& data) {
    Template = staticModel;
    Data = data;
    CategoriesAllowed.Clear();
    // The last size is that of the highest level: {4, 6, 8} gives 8 entries whatever the current
    // level. Without sizes there are no slots, and IsValidSlot refuses every index.
    const int slotCount = Template->size.IsEmpty() ? 0 : Template->size.Last();
    for (int slot = 0; slot < slotCount; ++slot) {
        CategoriesAllowed.Add(ItemCategory::Parse(ArrayUtils::SafeGet(Template->slot_groups, slot)));
    }
}

bool Inventory::IsValidSlot(int slotIndex, const Item& item) const {
    // Also turns the -1 of FindFreeValidSlotForItem into a refusal when AddItem passes it on.
    if (!CategoriesAllowed.HasIndex(slotIndex)) {
        return false;
    }
    const ItemCategory& allowed = CategoriesAllowed[slotIndex];
    if (allowed != ItemCategory::ALL && !item.Categories.Contains(allowed)) {
        return false;
    }
    const Ref<Item> held = GetItemBySlotPosition(slotIndex);
    return !held || held->TemplateId() == item.TemplateId();
}

// The lowest valid slot wins, even if the template already lies in a later one. DoAddItemAtSlot
// then stacks there and leaves the slot found here as it was.
int Inventory::FindFreeValidSlotForItem(const Item& item) const {
    for (int slot = 0; slot < CategoriesAllowed.Count(); ++slot) {
        if (IsValidSlot(slot, item)) {
            return slot;
        }
    }
    return -1;
}

List<Ref<Item>> Inventory::GetItems() const {
    List<Ref<Item>> items;
    for (const Slot& slot : Data->Slots()) {
        // Slots whose item the warehouse does not know are left out.
        if (const Ref<Item> item = _itemWarehouse->Find(slot.itemId)) {
            items.Add(item);
        }
    }
    return items;
}

Ref<Item> Inventory::GetItemById(const std::string& itemId) const {
    // The warehouse also knows items that lie elsewhere, so the slots are asked first.
    return Contains(itemId) ? _itemWarehouse->Find(itemId) : nullptr;
}

Ref<Item> Inventory::GetItemBySlotPosition(int position) const {
    return _itemWarehouse->Find(Data->GetSlotByPosition(position).itemId);
}

Ref<Item> Inventory::GetitemByTemplate(const std::string& templateName) const {
    Ref<Item> found;
    for (const Ref<Item>& item : GetItems()) {
        if (item->TemplateId() != templateName) {
            continue;
        }
        // Quantities 0, 0, 4 give the third item; 0, 0 give the second.
        if (item->Quantity() > 0) {
            return item;
        }
        found = item;
    }
    return found;
}

int Inventory::GetSlotPostion(Item& item) {
    if (const Ref<Item> held = GetitemByTemplate(item.TemplateId())) {
        return GetSlotPostion(held->Id());
    }
    // Registering fills no slot, so the answer is still -1 unless a slot already carries this id.
    _itemWarehouse->Register(item.Id(), item);
    return GetSlotPostion(item.Id());
}

bool Inventory::DoAddItemAtSlot(int position, Item& item) {
    if (Contains(item.Id())) {
        return false;
    }
    if (const Ref<Item> stack = GetitemByTemplate(item.TemplateId())) {
        // An incoming quantity below 1 counts as one: 3 and 0 make 4. The position is not used
        // here.
        stack->SetQuantity(stack->Quantity() + std::max(item.Quantity(), 1));
    } else {
        Data->SetSlot(position, item.Id());
    }
    return true;
}

void Inventory::RemoveSlot(int position) {
    // A copy, so the item id can still be read once the slot is gone.
    const Slot slot = Data->GetSlotByPosition(position);
    if (slot == Slot::NullSlot()) {
        return;
    }
    Data->RemoveSlot(slot);
    _itemWarehouse->Unregister(slot.itemId);
    _dynamicModel->RemoveItem(slot.itemId);
}

} // namespace game
