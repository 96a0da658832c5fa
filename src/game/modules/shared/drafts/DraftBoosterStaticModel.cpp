/*
 * Describes a draft booster: its group, type and multiplier.
 */
#include "game/modules/shared/drafts/DraftBoosterStaticModel.h"

namespace game::modules {

DESCRIBE(DraftBoosterStaticModel) {
    FIELDS(id, group, booster_type, booster_multiplier);
}

} // namespace game::modules
