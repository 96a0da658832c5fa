/*
 * Logs the warnings a warehouse raises when an id is registered twice or is unknown on removal;
 * typeid on the polymorphic reference names the concrete warehouse, not its base.
 */
#include "game/base/data/warehouses/DataWarehouse.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

void WarnAlreadyRegistered(const std::string& id, const Object& warehouse) {
    Debug::LogWarning("#Warehouse# Model element with id " + id + " is already in warehouse " +
                      ClassName(typeid(warehouse)));
}

void WarnNotRegistered(const std::string& id, const Object& warehouse) {
    Debug::LogWarning("#Warehouse# Model elemen with id " + id + " is not registered in the warehouse " +
                      ClassName(typeid(warehouse)));
}

} // namespace game
