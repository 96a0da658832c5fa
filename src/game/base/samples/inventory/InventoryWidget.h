#pragma once

#include "game/Game.h"

namespace game {
class Inventory;
class Item;
class ItemSystem;
} // namespace game

namespace game::basic {

class InventoryItemWidget;
class InventoryWidget;
class ItemInfoWidget;

/// A slot of an `InventoryWidget`.
class InventorySlotWidget : public Component {
public:
    void SetItem(const Ref<InventoryItemWidget>& widget);
    void SwapItems(InventorySlotWidget& other);
    bool CanStoreItem(const Item& item) const;
    /// Destroys the item's widget, if there is one.
    void Empty();
    void Disable();

    Ref<InventoryItemWidget> itemWidget;
    Weak<InventoryWidget> inventoryWidget;
    int slotId = -1; ///< -1 while it belongs to no inventory.
};

/// An inventory, slot by slot.
class InventoryWidget : public Component {
public:
    static void Describe(Type<InventoryWidget>& type);

    void Enable(const Ref<Inventory>& shown);
    void Disable() { GetNode().SetActive(false); }
    void RefreshSlots();

    Ref<Node> draggingItemTransform;
    Ref<ItemInfoWidget> itemInfoWidget;
    List<Ref<InventorySlotWidget>> slotWidgets;
    Ref<Inventory> inventory;
    Inject<ItemSystem> itemSystem;

private:
    void AddSlot(const Ref<InventorySlotWidget>& slot);

    Ref<Node> slotsContainer;
    Ref<InventorySlotWidget> slotTemplate;
    Ref<InventoryItemWidget> itemTemplate;
};

} // namespace game::basic
