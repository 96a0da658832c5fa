#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/menus/BasicMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class Inventory;
class Item;
class ItemSystem;

namespace basic {

class InventorySlotWidget;
class InventoryWidget;

/// What is known of an item. Any press hides it.
class ItemInfoWidget : public Component {
public:
    static void Describe(Type<ItemInfoWidget>& type);

    void Enable(const Ref<Item>& shown);

    Ref<Item> item;

protected:
    void OnUpdate() override;

private:
    Ref<Label> nameLabel;
    Ref<Label> typeLabel;
    Ref<Label> categoriesLabel;
    Ref<Label> descriptionLabel;
};

/// An item that is dropped here is done away with.
class RemoveItemSlotWidget : public Component {};

/// An item, which can be dragged from its slot.
class InventoryItemWidget : public Component,
                            public IPointerClickHandler,
                            public IPointerDownHandler,
                            public IDragHandler {
public:
    static void Describe(Type<InventoryItemWidget>& type);

    void SetItem(const Ref<Item>& shown);
    void ReturnToSlot();

    void OnPointerClick(PointerEvent& event) override;
    void OnPointerDown(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

    Ref<Item> item;
    Weak<InventorySlotWidget> slot;

private:
    // Each is false when the item stays in its slot.
    bool MoveTo(InventorySlotWidget& target);
    bool Remove();
    InventoryWidget& Owner() const;

    Ref<Image> icon;
    Ref<Label> quantityLabel;
    Vec2 _pointerOffset{0};
};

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

/// A sample of how a game drives the `ItemSystem`: items are dragged within and between two inventories.
class InventoryMenu : public BasicMenu {
public:
    static void Describe(Type<InventoryMenu>& type);

protected:
    void InitializeInternal() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void ShowInventories();

    Ref<InventoryWidget> equipmentWidget;
    Ref<InventoryWidget> inventoryWidget;
    Inject<IWarehouse<Inventory>> _inventoryWarehouse;
    Inject<IGameDynamicModel> _dynamicModel;
    bool _isSetUp = false;
};

} // namespace basic

} // namespace game
