/*
 * Registers a chest's template, arena and opening state with its type description.
 */
#include "game/data/chests/ChestDynamicModel.h"

namespace game::data {

DESCRIBE(ChestDynamicModel) {
    FIELDS(id, templateId, arena, isOpening, startOpenTime, finishOpenTime);
}

} // namespace game::data
