/*
 * Registers the fields that make up a quest template's row in the tables.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"

namespace game {

DESCRIBE(RotatingEventQuestStaticModel) {
    FIELDS(id, tier, is_premium, goal_context, goal_parameter, goal_value, reward, navigation_type, navigation_id,
           localization_key, icon);
}

} // namespace game
