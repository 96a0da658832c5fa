/*
 * Registers the definition of a quest group, including its manager, as described fields.
 */
#include "game/base/data/quests/QuestGroupStaticModel.h"

namespace game {

DESCRIBE(QuestGroupStaticModel) {
    FIELDS(id, start_date, end_date, active_on_register, active_quests, manager, quests, manager_parameter);
}

} // namespace game
