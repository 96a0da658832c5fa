/*
 * Lists the fields that make up the extra rewards track.
 */
#include "game/features/quests/QuestsExtraRewardsStaticModel.h"

namespace game {

DESCRIBE(QuestsExtraRewardsStaticModel) {
    FIELDS(id, duration, milestones, gachas);
}

} // namespace game
