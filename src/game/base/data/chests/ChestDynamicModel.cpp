/*
 * Registers the fields of a held chest's record, timestamps included.
 */
#include "game/base/data/chests/ChestDynamicModel.h"

namespace game {

DESCRIBE(ChestDynamicModel) {
    FIELDS(id, templateId, arena, isOpening, startOpenTime, finishOpenTime);
}

} // namespace game
