/*
 * Lets an item's widget be dragged out of its slot and dropped on another slot or on a place that
 * removes it. A press notes where the item was grabbed, dragging moves it on a separate layer, and
 * the end of the drag decides by what lies under the pointer. The `ItemSystem` is asked first, and
 * the slots change only when it agrees.
 */
#include "game/base/samples/inventory/InventoryItemWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/items/Inventory.h"
#include "game/base/data/items/Item.h"
#include "game/base/data/items/ItemSystem.h"
#include "game/base/samples/inventory/InventoryWidget.h"
#include "game/base/samples/inventory/ItemInfoWidget.h"
#include "game/base/server/ErrorCodes.h"

namespace game::basic {

REGISTER(RemoveItemSlotWidget);

DESCRIBE(InventoryItemWidget) {
    type.Requires<CanvasGroup>();
    FIELDS(icon, quantityLabel);
}

void InventoryItemWidget::SetItem(const Ref<Item>& shown) {
    item = shown;
    quantityLabel->SetText(std::to_string(item->Quantity()));
}

void InventoryItemWidget::ReturnToSlot() {
    GetNode().SetParent(&slot->GetNode());
    // Scale and position are relative to the parent, so they are set after it.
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
    // The grab point in the item's own space. Grabbed at (10, 5), with the pointer at (200, 100)
    // on the layer, the item is put at (190, 95).
    _pointerOffset = UISpace::ScreenToLocal(GetNode(), event.position).value_or(Vec2(0));
}

void InventoryItemWidget::OnDrag(PointerEvent& event) {
    const Ref<Node>& layer = Owner().draggingItemTransform;
    GetNode().SetParent(layer);
    // Otherwise the pointer would hit the dragged item itself, and `hovered` would not give the
    // slot below.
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
    // A slot that cannot store the item ends the matter: removal is tried only where there is no
    // slot.
    const bool hasLeft = target ? target->CanStoreItem(*item) && MoveTo(*target)
                                : below->GetComponentInParent<RemoveItemSlotWidget>() && Remove();
    if (!hasLeft) {
        ReturnToSlot();
    }
}

bool InventoryItemWidget::MoveTo(InventorySlotWidget& target) {
    if (target.itemWidget && target.itemWidget->item == item) {
        return false;
    }
    // Fetched before the swap, which repoints `slot` and with it what `Owner` returns.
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
    if (Owner().itemSystem->Remove(Owner().inventory->Id(), slot->slotId, item->Quantity()) != ErrorCodes::ItemsNone) {
        return false;
    }
    // This destroys the widget's own node, so the result must keep `OnEndDrag` from moving it
    // back.
    slot->Empty();
    return true;
}

} // namespace game::basic
