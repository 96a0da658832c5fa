/*
 * Names the fields of a quest template for the type description: client rewards, required
 * statistics and where the quest leads the player.
 */
#include "game/quests/market/MarketQuestStaticModel.h"

namespace game::quests {

DESCRIBE(MarketQuestStaticModel) {
    FIELDS(clientRewardResource, clientRewardAmount, icon, statisticsRequired, statisticsRequiredValues, variant,
           navigationType, navigationId, showGoButton, island, rewards);
}

} // namespace game::quests
