#pragma once

// The calls that confirm what the player did in an inventory.

#include "engine/scene/Scene.h"
#include "game/base/server/CallBase.h"

namespace game {

/// A base for the calls about one inventory.
class InventoryCall : public CallBase {
public:
    static void Describe(Type<InventoryCall>& type);

    void SetSourceInventoryId(const std::string& sourceInventoryId) {
        AddParameter("dynamicInventoryId", sourceInventoryId);
    }
    void SetTime(int time) { AddParameter("time", std::to_string(time)); }

    std::string message;
    std::string inventoryId;

protected:
    explicit InventoryCall(std::string command)
        : CallBase(std::move(command), Session::WhenMade, FillsDynamicData | MovesValue) {}
};

/// Moves an item to a slot of another inventory.
class CallMove : public InventoryCall {
public:
    CallMove() : InventoryCall("/InventoryService/Move") {}

    void SetSourceSlotID(const std::string& slot) { AddParameter("sourceSlotId", slot); }
    void SetTargetInventoryId(const std::string& targetInventoryId) {
        AddParameter("targetInventoryId", targetInventoryId);
    }
    void SetTargetSlotID(const std::string& slot) { AddParameter("targetSlotId", slot); }
};

/// Exchanges two slots.
class CallSwap : public InventoryCall {
public:
    CallSwap() : InventoryCall("/InventoryService/Swap") {}

    void SetSourceSlotID(const std::string& slot) { AddParameter("sourceSlotId", slot); }
    void SetTargetSlotID(const std::string& slot) { AddParameter("targetSlotId", slot); }
};

namespace inventory_calls {

/// Throws a quantity of an item away.
class CallRemove : public InventoryCall {
public:
    CallRemove() : InventoryCall("/InventoryService/Remove") {}

    void SetQuantity(int quantity) { AddParameter("quantity", std::to_string(quantity)); }
    void SetItemId(const std::string& itemId) { AddParameter("dynamicItemId", itemId); }
};

} // namespace inventory_calls

/// Binds the inventory calls and the factory of inventories.
class DIInventoryServiceInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
