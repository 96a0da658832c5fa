#pragma once

#include "game/Game.h"

namespace game {

/// A place in an inventory, and the item in it.
struct Slot {
    static void Describe(Type<Slot>& type);

    /// What a lookup answers when it finds no slot.
    static Slot NullSlot() { return {}; }

    bool operator==(const Slot&) const = default;

    int position = -1;
    std::string itemId;
};

/// An inventory that the user owns. Only the slots that hold an item exist.
class InventoryDynamicModel : public virtual Object {
public:
    static void Describe(Type<InventoryDynamicModel>& type);

    Array<Slot> Slots() const { return _slots.Values(); }
    void SetSlots(const Array<Slot>& slots);
    int Count() const { return _slots.Count(); }

    Slot GetSlotByPosition(int position) const { return _slots.GetOr(position); }
    Slot GetSlotByItemId(const std::string& itemId) const;

    void SetSlot(int position, const std::string& itemId) { _slots.Set(position, {position, itemId}); }
    void RemoveSlot(int position) { _slots.Remove(position); }
    void RemoveSlot(const Slot& slot) { RemoveSlot(slot.position); }

    /// An empty id removes the slot.
    void SetOrRemoveSlot(int position, const std::string& itemId);

    std::string id;
    std::string templateId;
    int level = 0;

private:
    Map<int, Slot> _slots;
};

} // namespace game
