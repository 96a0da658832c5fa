/*
 * Registers a running quest group's template, dates and quests with its type.
 */
#include "game/data/quests/QuestGroupDynamicModel.h"

namespace game::data {

DESCRIBE(QuestGroupDynamicModel) {
    FIELDS(id, template_id, start_date, end_date, quests);
}

} // namespace game::data
