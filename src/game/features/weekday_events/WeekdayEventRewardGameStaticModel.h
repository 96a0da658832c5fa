#pragma once

#include "game/Game.h"

namespace game {

/// What reaching one goal of a weekday event pays.
class WeekdayEventRewardGameStaticModel : public virtual Object {
public:
    static void Describe(Type<WeekdayEventRewardGameStaticModel>& type);

    std::string id;
    bool is_premium = false;
    int goal = 0;
    std::string type;
    std::string reward;
    int amount = 0;
};

} // namespace game
