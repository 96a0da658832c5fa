/*
 * Registers the definition of a quest, with its goal arrays and its rewards, as described fields.
 */
#include "game/base/data/quests/QuestStaticModel.h"

namespace game {

DESCRIBE(QuestStaticModel) {
    FIELDS(id, resolved_at_server, description, reward_resource, money_type, reward_amount, goal_check, goal_context,
           goal_parameter, goal_value, goal_value_float, reward_gacha, reward_chest, xp);
}

} // namespace game
