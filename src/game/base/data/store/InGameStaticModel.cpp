/*
 * Names the fields of an in-game purchase for the type system.
 */
#include "game/base/data/store/InGameStaticModel.h"

namespace game {

DESCRIBE(InGameStaticModel) {
    FIELDS(id, code, resource, amount, result_resource, amount_result, gacha, event_name);
}

} // namespace game
