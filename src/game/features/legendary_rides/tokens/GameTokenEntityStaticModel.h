#pragma once

#include "game/Game.h"

namespace game {

/// Something that levels up with tokens. Entry i of each table is the price of leaving level i.
class GameTokenEntityStaticModel : public virtual Object {
public:
    static void Describe(Type<GameTokenEntityStaticModel>& type);

    /// Gives each table that was left out a free first level, and works out `maxLevel`. Only the first call counts.
    void EnsureInitialized();

    std::string id;
    std::string type;
    bool autoLevelUp = false;
    Array<int> levelUpTokens;
    Array<Array<std::string>> levelUpResources;
    Array<Array<int>> levelUpResourcesAmounts;
    std::string leftoverTokensResource;
    int leftoverTokensResourceAmount = 0;
    int tokenToGems = 0;

    int maxLevel = 0;
    bool isInitialized = false;
};

} // namespace game
