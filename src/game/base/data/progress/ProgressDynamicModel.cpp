/*
 * Registers the id and level of a progress record as described fields.
 */
#include "game/base/data/progress/ProgressDynamicModel.h"

namespace game {

DESCRIBE(ProgressDynamicModel) {
    FIELDS(id, currentLevel);
}

} // namespace game
