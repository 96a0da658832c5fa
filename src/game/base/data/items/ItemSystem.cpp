/*
 * Crafts, improves, moves and removes items, first on the client and then on the server. An
 * operation checks the request before it spends or moves anything, applies the change to the local
 * models at once, and sends a call. Its return value therefore tells only whether the local step
 * was accepted. The server's verdict comes later: a refusal, or for moves and removals a state
 * that does not match the expected one, raises a SyncErrorEvent, and nothing is rolled back here.
 */
#include "game/base/data/items/ItemSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/InventoryCalls.h"
#include "game/base/server/calls/ItemCalls.h"

namespace game {

namespace {

// Changes nothing, so that a craft or an improvement can be refused before anything is spent.
int CheckMaterials(const Item& item, const Inventory& inventory) {
    const List<std::string>& materials = item.CraftingMaterials();
    // Only the first entry is tested, in any case and anywhere in the text. An item with "None"
    // there, or with no materials at all, cannot be made.
    if (materials.IsEmpty() || Contains(ToLower(materials.First()), "none")) {
        return ErrorCodes::ItemsInvalidOperation;
    }
    for (int index = 0; index < materials.Count(); ++index) {
        // A used-up material is still found if its slot remains, so it is reported as insufficient
        // rather than as not found.
        const Ref<Item> material = inventory.GetitemByTemplate(materials[index]);
        if (!material) {
            return ErrorCodes::ItemsSourceItemNotFound;
        }
        // With 2 in stock and 3 needed the whole operation is refused.
        if (material->Quantity() < item.CraftingAmount()[index]) {
            return ErrorCodes::ItemsCraftingInsufficientItems;
        }
    }
    return ErrorCodes::ItemsNone;
}

/// Answers the materials that are now used up.
List<Ref<Item>> SpendMaterials(const Item& item, const Inventory& inventory) {
    // Must follow a successful CheckMaterials with the same arguments: the materials are used here
    // without a null check. Only quantities change, and the slots are left to the caller. A stock
    // of 5 less 3 keeps 2 and is not listed; a stock of 3 less 3 is.
    List<Ref<Item>> usedUp;
    for (int index = 0; index < item.CraftingMaterials().Count(); ++index) {
        const Ref<Item> material = inventory.GetitemByTemplate(item.CraftingMaterials()[index]);
        material->SetQuantity(material->Quantity() - item.CraftingAmount()[index]);
        if (material->Quantity() == 0) {
            usedUp.Add(material);
        }
    }
    return usedUp;
}

// The map gives the exact quantity expected for each item id, so a surplus fails just as a
// shortage or a missing item does. An empty map passes.
bool HasQuantities(const Inventory& inventory, const Map<std::string, int>& quantities) {
    return std::ranges::all_of(quantities, [&](const auto& expected) {
        const Ref<Item> item = inventory.GetItemById(expected.key);
        return item && item->Quantity() == expected.value;
    });
}

// The inventories are tested first because the later checks use them. The source slot must hold an
// item, while the target slot only has to exist and may be empty. Swap passes one inventory as
// both.
int CheckMove(const Ref<Inventory>& source, int sourceSlotId, const Ref<Inventory>& target, int targetSlotId) {
    if (!source || !target) {
        return ErrorCodes::InventoryInvalidInstanceId;
    }
    const Ref<Item> item = source->GetItemBySlotPosition(sourceSlotId);
    if (!item || !target->CategoriesAllowed.HasIndex(targetSlotId)) {
        return ErrorCodes::InventoryInvalidSlot;
    }
    return item->Quantity() < 1 ? ErrorCodes::ItemsNoQuantity : ErrorCodes::ItemsNone;
}

// No item becomes an empty id, which SetOrRemoveSlot takes as the order to clear a slot.
std::string IdOf(const Ref<Item>& item) {
    return item ? item->Id() : std::string();
}

} // namespace

DESCRIBE(ItemSystem) {
    INJECT(userController, _staticModel, _dynamicModel, _itemWarehouse, _inventoryWarehouse, _messageBus, _serverTime,
           _callFactory, _itemFactory);
}

// The item is only built here; entering it into the dynamic model and the warehouse is up to
// FinItemValidInstance. An unknown template gives null.
Ref<Item> ItemSystem::CreateNewItem(const std::string& templateId) {
    const Ref<ItemStaticModel> staticModel = _staticModel->GetItem(templateId);
    if (!staticModel) {
        return nullptr;
    }
    const auto data = New<ItemDynamicModel>();
    data->templateId = templateId;
    data->quantity = 1;
    // Draws again for as long as the dynamic model already has an item with that id.
    do {
        data->id = RandomIdGenerator::GenerateNewId();
    } while (_dynamicModel->GetItem(data->id));
    return _itemFactory->Create(staticModel, data);
}

Ref<Item> ItemSystem::FinItemValidInstance(const std::string& itemId, const std::string& templateId,
                                           const Ref<Item>& item) {
    // A registered item wins over the one passed in, so that one id does not end up with two
    // objects. A new item is made only when both are absent.
    if (const Ref<Item> registered = _itemWarehouse->Find(itemId)) {
        return registered;
    }
    if (item) {
        return item;
    }
    const Ref<Item> created = CreateNewItem(templateId);
    if (created) {
        // Both places need it: the id check in CreateNewItem and the slot validation read the
        // dynamic model, while inventories find their items through the warehouse.
        _dynamicModel->SetItem(created->Id(), created->Data);
        _itemWarehouse->Register(created->Id(), created);
    }
    return created;
}

int ItemSystem::CraftItem(const Item& item, Inventory& resourcesInventory, const Action<bool>& onFinish, int quantity) {
    return Craft(item.Id(), item.TemplateId(), resourcesInventory, onFinish, quantity);
}

int ItemSystem::CraftItem(const std::string& templateId, Inventory& resourcesInventory, const Action<bool>& onFinish,
                          int quantity) {
    // When the inventory holds none of the template the id is empty, and FinItemValidInstance is
    // left to create the item.
    return Craft(IdOf(resourcesInventory.GetitemByTemplate(templateId)), templateId, resourcesInventory, onFinish,
                 quantity);
}

int ItemSystem::Craft(const std::string& itemId, const std::string& templateId, Inventory& resourcesInventory,
                      const Action<bool>& onFinish, int quantity) {
    const Ref<Item> item = FinItemValidInstance(itemId, templateId, nullptr);
    if (!item) {
        return ErrorCodes::ItemsInvalidInstanceId;
    }
    // Currency and materials are both checked before either is spent, so a refusal costs the
    // player nothing.
    if (userController->GetResourceAmount(item->GetCraftingCurrency()) < item->GetCraftingCost()) {
        return ErrorCodes::ItemsCraftingNotEnoughResources;
    }
    if (const int problem = CheckMaterials(*item, resourcesInventory); problem != ErrorCodes::ItemsNone) {
        return problem;
    }

    userController->SpendResource(item->GetCraftingCurrency(), item->GetCraftingCost());
    // Used-up materials give up their slots before AddItem looks for one, so the crafted item can
    // take a place that has just been freed. They leave only the inventory and stay in the
    // warehouse.
    for (const Ref<Item>& material : SpendMaterials(*item, resourcesInventory)) {
        resourcesInventory.Remove(*material);
    }
    resourcesInventory.AddItem(*item);
    ConfirmCraft(*item, templateId, resourcesInventory, quantity, onFinish);
    return ErrorCodes::ItemsNone;
}

// Runs after the local craft is complete. `onFinish` is copied into the handlers because the reply
// arrives after this method has returned, and it hears true or false according to the server.
void ItemSystem::ConfirmCraft(const Item& item, const std::string& templateId, const Inventory& inventory, int quantity,
                              const Action<bool>& onFinish) {
    const auto call = _callFactory->Create<CallCraftItem>();
    call->SetTime(_serverTime->GetServerTimestamp());
    call->SetStaticItemId(templateId);
    call->SetDynamicItemId(item.Id());
    call->SetTargetInventory(inventory.Id());
    call->SetQuantity(quantity);
    const auto onRefused = [this, onFinish](CallBase& reply) {
        SendSyncErrorEvent(reply.errorCode);
        onFinish(false);
    };
    call->Call(Unowned([onFinish] { onFinish(true); }), {this, onRefused});
}

// Works only on an item that the warehouse knows; unlike Craft, it does not create one.
int ItemSystem::ImproveItem(const std::string& itemId, Inventory& resourcesInventory, const Action<bool>& callback) {
    const Ref<Item> item = _itemWarehouse->Find(itemId);
    if (!item) {
        return ErrorCodes::ItemsInvalidInstanceId;
    }
    if (const int problem = CheckMaterials(*item, resourcesInventory); problem != ErrorCodes::ItemsNone) {
        return problem;
    }

    SpendMaterials(*item, resourcesInventory);
    // The new level is in place before the server has agreed, and a refusal reaches the caller
    // through `callback(false)`.
    item->LevelUp();

    const auto call = _callFactory->Create<CallImproveItem>();
    call->SetTime(_serverTime->GetServerTimestamp());
    call->SetDynamicItemId(itemId);
    const auto onRefused = [this, callback](CallBase& reply) {
        callback(false);
        SendSyncErrorEvent(reply.errorCode);
    };
    call->Call(Unowned([callback] { callback(true); }), {this, onRefused});
    return ErrorCodes::ItemsNone;
}

int ItemSystem::MoveOrSwap(const std::string& sourceInventoryId, int sourceSlotId, const std::string& targetInventoryId,
                           int targetSlotId) {
    // Exchanges within one inventory and between two use different server calls, so the ids decide
    // which one is sent.
    if (sourceInventoryId == targetInventoryId) {
        return Swap(sourceInventoryId, sourceSlotId, targetSlotId);
    }
    return Move(sourceInventoryId, sourceSlotId, targetInventoryId, targetSlotId);
}

int ItemSystem::Swap(const std::string& inventoryId, int sourceSlotId, int targetSlotId) {
    const Ref<Inventory> inventory = _inventoryWarehouse->Find(inventoryId);
    if (const int problem = CheckMove(inventory, sourceSlotId, inventory, targetSlotId);
        problem != ErrorCodes::ItemsNone) {
        return problem;
    }

    // Both ids are read before either slot is written, since the first write replaces what the
    // source slot held.
    const std::string itemId = IdOf(inventory->GetItemBySlotPosition(sourceSlotId));
    const std::string otherId = IdOf(inventory->GetItemBySlotPosition(targetSlotId));
    // With item A in slot 2 and slot 5 empty, the empty id clears slot 2 and A goes into slot 5.
    inventory->SetOrRemoveSlot(sourceSlotId, otherId);
    inventory->SetOrRemoveSlot(targetSlotId, itemId);

    const auto call = _callFactory->Create<CallSwap>();
    call->SetTime(_serverTime->GetServerTimestamp());
    call->SetSourceInventoryId(inventoryId);
    call->SetSourceSlotID(std::to_string(sourceSlotId));
    call->SetTargetSlotID(std::to_string(targetSlotId));
    // Captures by value, as the check runs once the reply is there. The two ids are those from
    // before the swap.
    Confirm(*call, [=, this] { return ValidateSwap(inventoryId, sourceSlotId, targetSlotId, itemId, otherId); });
    return ErrorCodes::ItemsNone;
}

int ItemSystem::Move(const std::string& sourceInventoryId, int sourceSlotId, const std::string& targetInventoryId,
                     int targetSlotId) {
    const Ref<Inventory> source = _inventoryWarehouse->Find(sourceInventoryId);
    // Either lookup may fail; CheckMove tests both results before they are used.
    const Ref<Inventory> target = _inventoryWarehouse->Find(targetInventoryId);
    if (const int problem = CheckMove(source, sourceSlotId, target, targetSlotId); problem != ErrorCodes::ItemsNone) {
        return problem;
    }

    // The two items just change places. Stacking one as well would count its quantity twice.
    const std::string itemId = IdOf(source->GetItemBySlotPosition(sourceSlotId));
    const std::string otherId = IdOf(target->GetItemBySlotPosition(targetSlotId));
    // An empty target slot gives an empty id, so the source slot is cleared rather than filled.
    source->SetOrRemoveSlot(sourceSlotId, otherId);
    target->SetOrRemoveSlot(targetSlotId, itemId);

    const auto call = _callFactory->Create<CallMove>();
    call->SetTime(_serverTime->GetServerTimestamp());
    call->SetSourceInventoryId(sourceInventoryId);
    call->SetSourceSlotID(std::to_string(sourceSlotId));
    call->SetTargetInventoryId(targetInventoryId);
    call->SetTargetSlotID(std::to_string(targetSlotId));
    Confirm(*call, [=, this] {
        return ValidateMove(sourceInventoryId, sourceSlotId, targetInventoryId, targetSlotId, itemId, otherId);
    });
    return ErrorCodes::ItemsNone;
}

int ItemSystem::Remove(const std::string& inventoryId, int slotId, int quantity) {
    const Ref<Inventory> inventory = _inventoryWarehouse->Find(inventoryId);
    if (!inventory) {
        return ErrorCodes::InventoryInvalidInstanceId;
    }
    const Ref<Item> item = inventory->GetItemBySlotPosition(slotId);
    if (!item) {
        return ErrorCodes::InventoryInvalidSlot;
    }
    // Holding 5, a request for 6 is refused. A request for 0 passes and leaves the quantity
    // unchanged.
    if (quantity < 0 || item->Quantity() < quantity) {
        return ErrorCodes::ItemsNoQuantity;
    }

    // Taking 2 of 5 leaves 3 on the item. Taking all 5 leaves 0, and the slot goes together with
    // its item, so that no stack of nothing remains.
    const int quantityLeft = item->Quantity() - quantity;
    if (quantityLeft == 0) {
        inventory->RemoveSlot(slotId);
    } else {
        item->SetQuantity(quantityLeft);
    }

    const auto call = _callFactory->Create<inventory_calls::CallRemove>();
    call->SetTime(_serverTime->GetServerTimestamp());
    call->SetSourceInventoryId(inventoryId);
    call->SetItemId(item->Id());
    call->SetQuantity(quantity);
    // What is checked is the quantity that should be left, not the quantity taken.
    Confirm(*call, [=, this] { return ValidateRemove(inventoryId, slotId, item->Id(), quantityLeft); });
    return ErrorCodes::ItemsNone;
}

// Sends a call whose local effect has already been applied. `isInStep` is not evaluated now but on
// an accepted reply, so it judges the dynamic model as it stands then. A failed call raises the
// event without asking it.
void ItemSystem::Confirm(CallBase& call, const std::function<bool()>& isInStep) {
    const auto onAccepted = [this, isInStep](CallBase& reply) {
        if (!isInStep()) {
            SendSyncErrorEvent(reply.errorCode);
        }
    };
    call.Call({this, onAccepted}, {this, [this](CallBase& reply) { SendSyncErrorEvent(reply.errorCode); }});
}

bool ItemSystem::ValidateSwap(const std::string& inventoryId, int sourceSlotId, int targetSlotId,
                              const std::string& sourceItemId, const std::string& targetItemId) const {
    // A swap is a move whose source and target inventories are the same.
    return ValidateMove(inventoryId, sourceSlotId, inventoryId, targetSlotId, sourceItemId, targetItemId);
}

bool ItemSystem::ValidateMove(const std::string& sourceInventoryId, int sourceSlotId,
                              const std::string& targetInventoryId, int targetSlotId, const std::string& sourceItemId,
                              const std::string& targetItemId) const {
    // The ids are crossed on purpose: if A lay in the source and B in the target, the source must
    // now hold B and the target A. For a target that was empty, the source must now be empty.
    return SlotHolds(sourceInventoryId, sourceSlotId, targetItemId) &&
           SlotHolds(targetInventoryId, targetSlotId, sourceItemId);
}

bool ItemSystem::ValidateRemove(const std::string& inventoryId, int slotId, const std::string& itemId,
                                int quantityLeft) const {
    if (quantityLeft == 0) {
        // A position without a slot answers with an empty item id, so comparing with "" asks
        // whether the slot is free.
        return SlotHolds(inventoryId, slotId, "");
    }
    const Ref<ItemDynamicModel> item = _dynamicModel->GetItem(itemId);
    // The same item must still lie in the slot, and its record must show exactly the remaining
    // quantity.
    return SlotHolds(inventoryId, slotId, itemId) && item && item->quantity == quantityLeft;
}

// `newLevel` counts from 1 like Item::Level, so a stored level of 2 matches 3. `usedMaterials`
// maps item ids to the quantities that should remain, not to those that were spent.
bool ItemSystem::ValidateImproveItem(const std::string& itemId, int newLevel,
                                     const Map<std::string, int>& usedMaterials,
                                     const Inventory& resourcesInventory) const {
    const Ref<ItemDynamicModel> item = _dynamicModel->GetItem(itemId);
    return item && item->level + 1 == newLevel && HasQuantities(resourcesInventory, usedMaterials);
}

// `newResourceAmount` is the balance expected after payment, in the currency that the crafted item
// names.
bool ItemSystem::ValidateCraftItem(const std::string& templateId, const Map<std::string, int>& usedMaterials,
                                   const Inventory& resourcesInventory, int newResourceAmount, int slotPostion) const {
    const Ref<Item> item = resourcesInventory.GetitemByTemplate(templateId);
    return item && userController->GetResourceAmount(item->GetCraftingCurrency()) == newResourceAmount &&
           HasQuantities(resourcesInventory, usedMaterials);
}

// Reads the inventory record in the dynamic model rather than the Inventory object. An unknown
// inventory fails the check, even when an empty slot is expected.
bool ItemSystem::SlotHolds(const std::string& inventoryId, int slotId, const std::string& itemId) const {
    const Ref<InventoryDynamicModel> inventory = _dynamicModel->GetInventory(inventoryId);
    return inventory && inventory->GetSlotByPosition(slotId).itemId == itemId;
}

// The one way by which refusals and mismatches leave this class; listeners on the bus receive just
// the error code.
void ItemSystem::SendSyncErrorEvent(int errorCode) {
    _messageBus->Notify(SyncErrorEvent{errorCode});
}

void DIItemInstaller::InstallBindings(Container& container) {
    container.Bind<Item::Factory>();
    container.Bind<ItemSystem>();
}

} // namespace game
