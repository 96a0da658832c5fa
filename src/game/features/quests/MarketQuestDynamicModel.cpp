#include "game/features/quests/MarketQuestDynamicModel.h"

namespace game {

DESCRIBE(MarketQuestDynamicModel) {
    FIELDS(timerId);
}

} // namespace game
