/*
 * Describes a global with single and list forms of four value types.
 */
#include "game/modules/shared/globals/GlobalStaticModel.h"

namespace game::modules {

DESCRIBE(GlobalStaticModel) {
    FIELDS(id, boolValue, floatValue, intValue, stringValue, boolValues, floatValues, intValues, stringValues);
}

} // namespace game::modules
