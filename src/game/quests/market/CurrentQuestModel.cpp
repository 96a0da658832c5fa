/*
 * Names the fields of a running quest, from its counters and objective to its money prize, for the
 * type description.
 */
#include "game/quests/market/CurrentQuestModel.h"

namespace game::quests {

DESCRIBE(CurrentQuestModel) {
    FIELDS(currentQuestId, context, progress, visualProgress, statistic, startCounter, objective, statisticValue,
           progressOffsetAfterPrestige, moneyPrize);
}

} // namespace game::quests
