/*
 * Lists the fields that describe a draft booster's table row.
 */
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"

namespace game {

DESCRIBE(DraftBoosterStaticModel) {
    FIELDS(id, group, booster_type, booster_multiplier);
}

} // namespace game
