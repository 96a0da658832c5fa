/*
 * Registers a progress entry's id and current level with its type description.
 */
#include "game/data/progress/ProgressDynamicModel.h"

namespace game::data {

DESCRIBE(ProgressDynamicModel) {
    FIELDS(id, currentLevel);
}

} // namespace game::data
