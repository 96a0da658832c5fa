/*
 * Registers a quest group's configured dates, quests and manager with its type description.
 */
#include "game/data/quests/QuestGroupStaticModel.h"

namespace game::data {

DESCRIBE(QuestGroupStaticModel) {
    FIELDS(id, start_date, end_date, active_on_register, active_quests, manager, quests, manager_parameter);
}

} // namespace game::data
