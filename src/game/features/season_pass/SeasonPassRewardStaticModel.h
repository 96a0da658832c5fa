#pragma once

#include "game/Game.h"

namespace game {

enum class ePrizeType;

/// A reward on one of the tracks of a season pass.
class SeasonPassRewardStaticModel : public virtual Object {
public:
    static void Describe(Type<SeasonPassRewardStaticModel>& type);

    ePrizeType Kind() const;

    std::string id;
    int goal = 0;
    std::string type;
    int amount = 0;
    std::string internalId;
    bool isPremium = false;
    bool isElite = false;
};

} // namespace game
