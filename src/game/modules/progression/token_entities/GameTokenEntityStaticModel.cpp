/*
 * Describes an entity's level-up prices in tokens and resources, and the settings for leftover
 * tokens and gems.
 */
#include "game/modules/progression/token_entities/GameTokenEntityStaticModel.h"

namespace game::modules {

DESCRIBE(GameTokenEntityStaticModel) {
    FIELDS(id, type, autoLevelUp, levelUpTokens, levelUpResources, levelUpResourcesAmounts, leftoverTokensResource,
           leftoverTokensResourceAmount, tokenToGems);
}

} // namespace game::modules
