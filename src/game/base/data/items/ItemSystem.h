#pragma once

#include "game/base/data/items/Inventory.h"

namespace game {

class CallBase;
class CallFactory;
class IGameStaticModel;
class IMessageBus;
class ServerTimeController;
class UserController;

/// The user's actions on items. Each is made on the local models at once and then confirmed by the server; when that
/// disagrees, a `SyncErrorEvent` restarts the game. Each answers an error code, `ItemsNone` for success.
class ItemSystem : public virtual Object {
public:
    static void Describe(Type<ItemSystem>& type);

    /// One of a template, registered nowhere. Empty for an unknown template.
    Ref<Item> CreateNewItem(const std::string& templateId);

    /// The registered item of that id, or else the given one, or else a new one that is then registered.
    Ref<Item> FinItemValidInstance(const std::string& itemId, const std::string& templateId, const Ref<Item>& item);

    /// The materials come from `resourcesInventory`, and the item goes there. Only the server reads `quantity`.
    int CraftItem(const Item& item, Inventory& resourcesInventory, const Action<bool>& onFinish, int quantity = 1);
    int CraftItem(const std::string& templateId, Inventory& resourcesInventory, const Action<bool>& onFinish,
                  int quantity = 1);
    int ImproveItem(const std::string& itemId, Inventory& resourcesInventory, const Action<bool>& callback);

    int MoveOrSwap(const std::string& sourceInventoryId, int sourceSlotId, const std::string& targetInventoryId,
                   int targetSlotId);
    int Swap(const std::string& inventoryId, int sourceSlotId, int targetSlotId);
    int Move(const std::string& sourceInventoryId, int sourceSlotId, const std::string& targetInventoryId,
             int targetSlotId);
    int Remove(const std::string& inventoryId, int slotId, int quantity);

    // Whether the models, after a reply, are as the action left them. The item ids are those from before it.
    bool ValidateSwap(const std::string& inventoryId, int sourceSlotId, int targetSlotId,
                      const std::string& sourceItemId, const std::string& targetItemId) const;
    bool ValidateMove(const std::string& sourceInventoryId, int sourceSlotId, const std::string& targetInventoryId,
                      int targetSlotId, const std::string& sourceItemId, const std::string& targetItemId) const;
    bool ValidateRemove(const std::string& inventoryId, int slotId, const std::string& itemId, int quantityLeft) const;
    bool ValidateImproveItem(const std::string& itemId, int newLevel, const Map<std::string, int>& usedMaterials,
                             const Inventory& resourcesInventory) const;
    bool ValidateCraftItem(const std::string& templateId, const Map<std::string, int>& usedMaterials,
                           const Inventory& resourcesInventory, int newResourceAmount, int slotPostion) const;

    void SendSyncErrorEvent(int errorCode);

private:
    int Craft(const std::string& itemId, const std::string& templateId, Inventory& resourcesInventory,
              const Action<bool>& onFinish, int quantity);
    void ConfirmCraft(const Item& item, const std::string& templateId, const Inventory& inventory, int quantity,
                      const Action<bool>& onFinish);
    bool SlotHolds(const std::string& inventoryId, int slotId, const std::string& itemId) const;

    /// Sends the call; a refusal, or a reply after which `isInStep` fails, is a synchronisation error.
    void Confirm(CallBase& call, const std::function<bool()>& isInStep);

    Inject<UserController> userController;
    Inject<IGameStaticModel> _staticModel;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<IWarehouse<Item>> _itemWarehouse;
    Inject<IWarehouse<Inventory>> _inventoryWarehouse;
    Inject<IMessageBus> _messageBus;
    Inject<ServerTimeController> _serverTime;
    Inject<CallFactory> _callFactory;
    Inject<Item::Factory> _itemFactory;
};

/// Binds the items.
struct DIItemInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
