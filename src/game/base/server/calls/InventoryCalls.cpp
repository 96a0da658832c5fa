/*
 * Maps the inventory replies' fields and registers an installer that binds three calls and a
 * factory of inventories.
 */
#include "game/base/server/calls/InventoryCalls.h"

#include "game/base/data/items/Inventory.h"
#include "game/base/server/CallFactory.h"

namespace game {

DESCRIBE(InventoryCall) {
    FIELDS(message, inventoryId);
}

REGISTER(DIInventoryServiceInstaller);

void DIInventoryServiceInstaller::InstallBindings(Container& container) {
    // The namespace tells this CallRemove from the one in friend_calls.
    BindCalls<CallSwap, CallMove, inventory_calls::CallRemove>(container);
    container.Bind<engine::Factory<Inventory>>();
}

} // namespace game
