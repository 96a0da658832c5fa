/*
 * Describes the fields of the inventory calls, and binds the swap, move and remove calls.
 */
#include "game/server/calls/InventoryCalls.h"

#include "game/data/items/Inventory.h"
#include "game/server/CallFactory.h"

namespace game::server {

DESCRIBE(InventoryCall) {
    FIELDS(message, inventoryId);
}

REGISTER(DIInventoryServiceInstaller);

void DIInventoryServiceInstaller::InstallBindings(Container& container) {
    BindCalls<CallSwap, CallMove, inventory_calls::CallRemove>(container);
    // Besides the calls, the container gets a factory for inventories from this installer.
    container.Bind<engine::Factory<Inventory>>();
}

} // namespace game::server
