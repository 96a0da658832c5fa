/*
 * Fills the gaps in a token entity's price tables after loading, so that each has a first entry to
 * read, and derives the highest level from them.
 */
#include "game/features/legendary_rides/tokens/GameTokenEntityStaticModel.h"

namespace game {

DESCRIBE(GameTokenEntityStaticModel) {
    FIELDS(id, type, autoLevelUp, levelUpTokens, levelUpResources, levelUpResourcesAmounts, leftoverTokensResource,
           leftoverTokensResourceAmount, tokenToGems);
}

void GameTokenEntityStaticModel::EnsureInitialized() {
    if (isInitialized) {
        return;
    }
    if (levelUpTokens.IsEmpty()) {
        levelUpTokens.Add(0);
    }
    if (levelUpResources.IsEmpty()) {
        // Adds an empty row, which the loop below then gives its one blank resource.
        levelUpResources.Add({});
    }
    for (Array<std::string>& resources : levelUpResources) {
        if (resources.IsEmpty()) {
            resources.Add("");
        }
    }
    if (levelUpResourcesAmounts.IsEmpty()) {
        levelUpResourcesAmounts.Add({0});
    }
    // The shortest table decides: with 5 token prices, 5 resource rows and amounts left out, the
    // result is 1.
    maxLevel = std::min({levelUpTokens.Count(), levelUpResources.Count(), levelUpResourcesAmounts.Count()});
    isInitialized = true;
}

} // namespace game
