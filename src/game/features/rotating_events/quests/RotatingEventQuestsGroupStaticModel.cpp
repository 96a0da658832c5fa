/*
 * Registers the fields of a quest group's row: its rhythm, its amounts and its set reward.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsGroupStaticModel.h"

namespace game {

DESCRIBE(RotatingEventQuestsGroupStaticModel) {
    FIELDS(id, new_quests_rate, free_quests_amount, premium_quests_amount, generation_end_time_offset,
           quest_group_reward_spin, quest_group_reward_goal);
}

} // namespace game
