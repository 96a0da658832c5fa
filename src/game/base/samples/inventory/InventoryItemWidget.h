#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {
class Item;
} // namespace game

namespace game::basic {

class InventorySlotWidget;
class InventoryWidget;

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

} // namespace game::basic
