/*
 * Shows inventories as grids of slots whose items can be inspected, dragged between slots or
 * dropped on a removal area. The menu finds each inventory and enables its widget, which matches
 * its slots to the inventory's size and fills them. A drop first asks the item system to change
 * the inventory, and the widgets follow only if that succeeds. Slot and item widgets point at each
 * other, and `InventorySlotWidget::SetItem` keeps the two links in step.
 */
#include "game/base/samples/SampleInventory.h"

#include "engine/input/Input.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/items/Inventory.h"
#include "game/base/data/items/Item.h"
#include "game/base/data/items/ItemSystem.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/server/ErrorCodes.h"

namespace game {

namespace basic {

DESCRIBE(ItemInfoWidget) {
    FIELDS(nameLabel, typeLabel, categoriesLabel, descriptionLabel);
}

void ItemInfoWidget::Enable(const Ref<Item>& shown) {
    item = shown;
    GetNode().SetActive(true);
    nameLabel->SetText(item->Id());
    typeLabel->SetText(item->Type.ToString());
    categoriesLabel->SetText(
        Join(item->Categories.Select([](const ItemCategory& category) { return category.ToString(); }), ", "));
    descriptionLabel->SetText(item->DescriptionKey());
}

void ItemInfoWidget::OnUpdate() {
    // A press anywhere closes the panel, not only one on the panel itself.
    if (Input::WasPressed()) {
        GetNode().SetActive(false);
    }
}

REGISTER(RemoveItemSlotWidget);

DESCRIBE(InventoryItemWidget) {
    type.Requires<CanvasGroup>();
    FIELDS(icon, quantityLabel);
}

void InventoryItemWidget::SetItem(const Ref<Item>& shown) {
    item = shown;
    quantityLabel->SetText(std::to_string(item->Quantity()));
}

// Snaps the widget back to the centre of whichever slot it now belongs to, undoing the parent and
// position that a drag gave it.
void InventoryItemWidget::ReturnToSlot() {
    GetNode().SetParent(&slot->GetNode());
    GetNode().SetLocalScale(Vec3(1));
    GetNode().SetLocalPosition(Vec3(0));
}

InventoryWidget& InventoryItemWidget::Owner() const {
    return *slot->inventoryWidget;
}

void InventoryItemWidget::OnPointerClick(PointerEvent& event) {
    Owner().itemInfoWidget->Enable(item);
}

void InventoryItemWidget::OnPointerDown(PointerEvent& event) {
    // Remembers where inside the widget it was grabbed. `OnDrag` subtracts this, so the widget
    // does not jump to put its origin under the pointer.
    _pointerOffset = UISpace::ScreenToLocal(GetNode(), event.position).value_or(Vec2(0));
}

void InventoryItemWidget::OnDrag(PointerEvent& event) {
    const Ref<Node>& layer = Owner().draggingItemTransform;
    GetNode().SetParent(layer);
    // Without this the dragged widget would catch the raycast itself, and `hovered` would not name
    // what lies beneath it at the drop.
    GetComponent<CanvasGroup>()->SetBlocksRaycasts(false);
    if (const std::optional<Vec2> pointer = UISpace::ScreenToLocal(*layer, event.position)) {
        GetNode().SetLocalPosition(Vec3(*pointer - _pointerOffset, 0));
    }
}

void InventoryItemWidget::OnEndDrag(PointerEvent& event) {
    GetComponent<CanvasGroup>()->SetBlocksRaycasts(true);
    const Ref<Node> below = event.hovered;
    if (!below) {
        return;
    }
    const Ref<InventorySlotWidget> target = below->GetComponentInParent<InventorySlotWidget>();
    // Over a slot, the slot must accept the item and the move must succeed; elsewhere only a
    // removal area takes it. Any other outcome sends the widget home.
    const bool hasLeft = target ? target->CanStoreItem(*item) && MoveTo(*target)
                                : below->GetComponentInParent<RemoveItemSlotWidget>() && Remove();
    if (!hasLeft) {
        ReturnToSlot();
    }
}

bool InventoryItemWidget::MoveTo(InventorySlotWidget& target) {
    // The item was dropped on its own slot, so there is nothing to move, and false makes the
    // caller snap it back.
    if (target.itemWidget && target.itemWidget->item == item) {
        return false;
    }
    // Both inventories are taken before the swap, because `Owner()` follows `slot` and would name
    // the target's inventory afterwards.
    InventoryWidget& from = Owner();
    InventoryWidget& to = *target.inventoryWidget;
    const int code = from.itemSystem->MoveOrSwap(from.inventory->Id(), slot->slotId, to.inventory->Id(), target.slotId);
    if (code != ErrorCodes::ItemsNone) {
        Log::Error(fmt::format("errorCode: {}", code));
        return false;
    }
    slot->SwapItems(target);
    // Items of one template may have become one stack.
    from.RefreshSlots();
    to.RefreshSlots();
    return true;
}

bool InventoryItemWidget::Remove() {
    // The full quantity is passed, so the whole stack goes.
    if (Owner().itemSystem->Remove(Owner().inventory->Id(), slot->slotId, item->Quantity()) != ErrorCodes::ItemsNone) {
        return false;
    }
    // This destroys the widget's own node, so the caller must not return it to a slot; the true
    // result prevents that.
    slot->Empty();
    return true;
}

REGISTER(InventorySlotWidget);

// Null only clears the slot's link. It does not destroy the widget that was there, which
// `SwapItems` relies on when it hands a widget over.
void InventorySlotWidget::SetItem(const Ref<InventoryItemWidget>& widget) {
    itemWidget = widget;
    if (widget) {
        widget->slot = this;
        widget->ReturnToSlot();
    }
}

void InventorySlotWidget::SwapItems(InventorySlotWidget& other) {
    // Kept aside because the next line overwrites it. If the other slot is empty, the swap amounts
    // to a move.
    const Ref<InventoryItemWidget> own = itemWidget;
    SetItem(other.itemWidget);
    other.SetItem(own);
}

bool InventorySlotWidget::CanStoreItem(const Item& item) const {
    return inventoryWidget->inventory->IsValidSlot(slotId, item);
}

void InventorySlotWidget::Empty() {
    // The link is cleared before the node is destroyed, so a second call finds nothing to do.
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
    // With no inventory set so far, the slots already placed under the container are adopted
    // before any are made from the template.
    if (!inventory) {
        for (const Ref<Node>& child : slotsContainer->Children()) {
            AddSlot(child->GetComponent<InventorySlotWidget>());
        }
    }
    // Must be set before `RefreshSlots`, which reads its size and items.
    inventory = shown;
    GetNode().SetActive(true);
    itemInfoWidget->GetNode().SetActive(false);
    RefreshSlots();
}

void InventoryWidget::AddSlot(const Ref<InventorySlotWidget>& slot) {
    slot->inventoryWidget = this;
    // Taken before the slot is added, so the id equals its index: the first slot gets 0. The
    // inventory is asked for items by this number.
    slot->slotId = slotWidgets.Count();
    slotWidgets.Add(slot);
}

void InventoryWidget::RefreshSlots() {
    // Surplus slots go from the end, so the remaining ids stay unbroken: with 12 slots and a size
    // of 10, ids 11 and 10 go.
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
        // An existing widget is reused, and setting it again also brings it back to its place in
        // the slot.
        slot->SetItem(slot->itemWidget ? slot->itemWidget : Instantiate(itemTemplate, &slot->GetNode()));
        slot->itemWidget->SetItem(item);
    }
}

DESCRIBE(InventoryMenu) {
    FIELDS(equipmentWidget, inventoryWidget);
    INJECT(_inventoryWarehouse, _dynamicModel);
}

void InventoryMenu::InitializeInternal() {
    // An enable that comes before this point shows nothing; later ones fill the widgets again
    // after `OnDisable`.
    _isSetUp = true;
    ShowInventories();
}

void InventoryMenu::OnEnable() {
    if (_isSetUp) {
        ShowInventories();
    }
}

void InventoryMenu::OnDisable() {
    inventoryWidget->Disable();
    equipmentWidget->Disable();
}

void InventoryMenu::ShowInventories() {
    const auto show = [this](const std::string& templateId, InventoryWidget& widget) {
        // The saved record gives the id by which the warehouse finds the inventory. If either is
        // missing, the widget is not enabled.
        const Ref<InventoryDynamicModel> record = _dynamicModel->GetInventoryByTemplateId(templateId);
        if (const Ref<Inventory> inventory = record ? _inventoryWarehouse->Find(record->id) : nullptr) {
            widget.Enable(inventory);
        }
    };
    show("PLAYERBASE", *inventoryWidget);
    show("EQUIPMENT", *equipmentWidget);
}

} // namespace basic

} // namespace game
