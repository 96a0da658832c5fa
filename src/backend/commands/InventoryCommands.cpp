// Confirms what the player has done with the slots of an inventory. Only the sample menus have such inventories.

#include "backend/Commands.h"

namespace backend {
namespace {

// The same key names the player's inventory records and the table of their templates, so changing
// it redirects both lookups.
constexpr const char* Inventories = "inventories";

/// A slot of one of the player's inventories.
struct Place {
    std::string inventoryId;
    int position;
};

// Refuses an id for which the player has no record, so callers can read the result's members
// without a check of their own.
const Json& InventoryOf(Request& request, const std::string& id) {
    const Json& inventory = request.GetPlayer().DynamicData()[Inventories][id];
    Require(inventory.IsObject(), Code::InventoryInvalidInstanceId, "the player has no such inventory");
    return inventory;
}

// Reads a slot from two request parameters and refuses one beyond the inventory's end. The
// template's size list is indexed by the inventory's level, counted from 0: with sizes 4 and 6 at
// level 1, position 5 passes and 6 is refused.
Place NamedPlace(Request& request, const char* inventoryParameter, const char* slotParameter) {
    const Place place{request.Text(inventoryParameter), request.Amount(slotParameter)};
    const Json& inventory = InventoryOf(request, place.inventoryId);
    const Json& sizes = request.tables.Row(Inventories, TextOf(inventory["templateId"]))["size"];
    Require(place.position < IntOf(sizes.Items()[IntOf(inventory["level"])]), Code::InventoryInvalidSlot,
            "the inventory has no such slot");
    return place;
}

/// Null when no slot that holds an item has this value.
Json SlotWith(Request& request, const std::string& inventoryId, const char* member, const Json& value) {
    const auto matches = [&](const Json& slot) { return slot[member] == value; };
    return InventoryOf(request, inventoryId)["slots"].Items().FindOrDefault(matches);
}

/// Empty for an empty slot.
std::string ItemAt(Request& request, const Place& place) {
    return TextOf(SlotWith(request, place.inventoryId, "position", place.position)["itemId"]);
}

/// An empty id empties the slot.
void Put(Request& request, const Place& place, const std::string& itemId) {
    Json& inventory = request.GetPlayer().EditRecord(Inventories, place.inventoryId);
    List<Json> slots = inventory["slots"].Items();
    // The old entry goes first, so a position never gets a second entry here; SlotWith hands back
    // a single match.
    slots.RemoveAll([&](const Json& slot) { return IntOf(slot["position"]) == place.position; });
    if (!itemId.empty()) {
        slots.Add(Json::MakeObject({{"position", place.position}, {"itemId", itemId}}));
    }
    // The changes were made to a separate list, so the record keeps its old slots until this line.
    inventory.Set("slots", Json::MakeArray(slots));
}

// Both places are checked before either slot is written, so a refusal leaves the slots as they
// were.
void Exchange(Request& request, const char* targetInventoryParameter) {
    const Place source = NamedPlace(request, "dynamicInventoryId", "sourceSlotId");
    const Place target = NamedPlace(request, targetInventoryParameter, "targetSlotId");
    // Must be read before the first Put, which overwrites the source slot.
    const std::string itemId = ItemAt(request, source);
    Require(!itemId.empty(), Code::InventoryInvalidSlot, "the slot is empty");
    // An empty target yields an empty id, which clears the source slot and makes the exchange a
    // plain move.
    Put(request, source, ItemAt(request, target));
    Put(request, target, itemId);
}

// The target may lie in another inventory. If its slot is taken, that item goes back to the source
// slot.
void Move(Request& request) {
    Exchange(request, "targetInventoryId");
}

// Naming the same parameter for both places keeps the exchange within one inventory.
void Swap(Request& request) {
    Exchange(request, "dynamicInventoryId");
}

void Remove(Request& request) {
    const std::string inventoryId = request.Text("dynamicInventoryId");
    const std::string itemId = request.Text("dynamicItemId");
    const Json slot = SlotWith(request, inventoryId, "itemId", itemId);
    Require(!slot.IsNull(), Code::ItemsInvalidInstanceId, "the inventory has no such item");

    Json& item = request.GetPlayer().EditRecord("items", itemId);
    const int quantityLeft = IntOf(item["quantity"]) - request.Amount("quantity");
    Require(quantityLeft >= 0, Code::ItemsNoQuantity, "the player has too few of it");
    item.Set("quantity", quantityLeft);
    // The slot is cleared only when nothing is left: of 5, removing 3 leaves 2 in place, removing
    // 5 empties the slot, and removing 6 was refused above.
    if (quantityLeft == 0) {
        Put(request, {inventoryId, IntOf(slot["position"])}, "");
    }
}

const Commands Registered = {
    {"InventoryService/Move", Move, Access::Claim},
    {"InventoryService/Swap", Swap, Access::Claim},
    {"InventoryService/Remove", Remove, Access::Claim},
};

} // namespace
} // namespace backend
