#include "game/features/quests/CurrentQuestModel.h"

namespace game {

DESCRIBE(CurrentQuestModel) {
    FIELDS(currentQuestId, context, progress, visualProgress, statistic, startCounter, objective, statisticValue,
           progressOffsetAfterPrestige, moneyPrize);
}

} // namespace game
