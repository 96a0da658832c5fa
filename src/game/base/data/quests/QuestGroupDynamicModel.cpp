/*
 * Registers the dates and quest ids of a user's quest group as described fields.
 */
#include "game/base/data/quests/QuestGroupDynamicModel.h"

namespace game {

DESCRIBE(QuestGroupDynamicModel) {
    FIELDS(id, template_id, start_date, end_date, quests);
}

} // namespace game
