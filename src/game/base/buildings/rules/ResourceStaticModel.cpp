/*
 * Names the fields through which a resource definition is described to the engine's type system.
 */
#include "game/base/buildings/rules/ResourceStaticModel.h"

namespace game {

DESCRIBE(ResourceStaticModel) {
    FIELDS(id, resource, is_worker, initial, premium, is_primary, interpolate_conversion, premium_conversion_range,
           premium_conversion_value, icon, min_warehouse_capacity);
}

} // namespace game
