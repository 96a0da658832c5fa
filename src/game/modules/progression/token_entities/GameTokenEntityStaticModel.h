#pragma once

#include "game/Game.h"

namespace game::modules {

/// Something that levels up with tokens. Entry i of each table is the price of leaving level i.
class GameTokenEntityStaticModel : public virtual Object {
public:
    static void Describe(Type<GameTokenEntityStaticModel>& type);

    std::string id;
    std::string type;
    bool autoLevelUp = false;
    Array<int> levelUpTokens;
    Array<Array<std::string>> levelUpResources;
    Array<Array<int>> levelUpResourcesAmounts;
    std::string leftoverTokensResource;
    int leftoverTokensResourceAmount = 0;
    int tokenToGems = 0;
};

} // namespace game::modules
