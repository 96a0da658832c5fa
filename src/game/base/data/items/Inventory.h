#pragma once

#include "game/base/data/items/InventoryDynamicModel.h"
#include "game/base/data/items/InventoryStaticModel.h"
#include "game/base/data/items/Item.h"

namespace game {

class IGameDynamicModel;

/// An inventory that the user owns, joined with its template. Items of one template stack in one slot.
class Inventory : public IModel {
public:
    using Factory = engine::Factory<Inventory>;

    static void Describe(Type<Inventory>& type);

    Inventory(const Ref<InventoryStaticModel>& staticModel, const Ref<InventoryDynamicModel>& data);
    void Init(const Ref<InventoryStaticModel>& staticModel, const Ref<InventoryDynamicModel>& data);

    std::string Id() const override { return Data->id; }
    void SetId(const std::string& id) override { Data->id = id; }
    const std::string& TemplateId() const { return Data->templateId; }
    int Level() const { return Data->level; }
    bool IsOwnerAffected() const { return Template->affect_owner; }
    int Size() const { return Template->size[Level()]; }
    int UpgradeCost() const { return Template->upgrade_cost[Level()]; }

    /// The slot takes the item's category, and is empty or holds the same template.
    bool IsValidSlot(int slotIndex, const Item& item) const;

    /// -1 when there is none.
    int FindFreeValidSlotForItem(const Item& item) const;
    bool CanStoreItem(const Item& item) const { return FindFreeValidSlotForItem(item) >= 0; }

    bool Contains(const std::string& itemId) const { return GetSlotPostion(itemId) >= 0; }
    List<Ref<Item>> GetItems() const;
    Ref<Item> GetItemById(const std::string& itemId) const;
    Ref<Item> GetItemBySlotPosition(int position) const;

    /// The first of that template that is not used up, or else the last.
    Ref<Item> GetitemByTemplate(const std::string& templateName) const;

    /// -1 when no slot holds it.
    int GetSlotPostion(const std::string& itemId) const { return Data->GetSlotByItemId(itemId).position; }

    /// Where the item's template lies. An item of a template that is not here is registered in the warehouse.
    int GetSlotPostion(Item& item);

    bool AddItem(Item& item) { return AddItemAtSlot(FindFreeValidSlotForItem(item), item); }
    bool AddItemAtSlot(int position, Item& item) {
        return IsValidSlot(position, item) && DoAddItemAtSlot(position, item);
    }

    /// Stacks the item onto one of its template if there is one. False when the inventory holds it already.
    bool DoAddItemAtSlot(int position, Item& item);
    void SetOrRemoveSlot(int position, const std::string& itemId) { Data->SetOrRemoveSlot(position, itemId); }

    /// Empties a slot; the item goes on existing.
    void Remove(const Item& item) { Remove(Data->GetSlotByItemId(item.Id())); }
    void Remove(const Slot& slot) { Data->RemoveSlot(slot); }

    /// Empties a slot and does away with its item.
    void RemoveSlot(int position);

    Ref<InventoryStaticModel> Template;
    Ref<InventoryDynamicModel> Data;
    List<ItemCategory> CategoriesAllowed; ///< For each slot of the highest level.

private:
    Inject<IWarehouse<Item>> _itemWarehouse;
    Inject<IGameDynamicModel> _dynamicModel;
};

class InventoryWarehouse : public DataWarehouse<Inventory> {};

} // namespace game
