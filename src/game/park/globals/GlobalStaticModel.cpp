#include "game/park/globals/GlobalStaticModel.h"

namespace game {

DESCRIBE(GlobalStaticModel) {
    FIELDS(id, boolValue, floatValue, intValue, stringValue, boolValues, floatValues, intValues, stringValues);
}

} // namespace game
