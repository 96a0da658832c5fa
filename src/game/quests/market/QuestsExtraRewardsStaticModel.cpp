/*
 * Names the four fields of the quests' extra rewards for the type description.
 */
#include "game/quests/market/QuestsExtraRewardsStaticModel.h"

namespace game::quests {

DESCRIBE(QuestsExtraRewardsStaticModel) {
    FIELDS(id, duration, milestones, gachas);
}

} // namespace game::quests
