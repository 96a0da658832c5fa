/*
 * Names the timer's id as the field that this type describes itself.
 */
#include "game/quests/market/MarketQuestDynamicModel.h"

namespace game::quests {

DESCRIBE(MarketQuestDynamicModel) {
    FIELDS(timerId);
}

} // namespace game::quests
