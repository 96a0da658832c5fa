#pragma once

#include "game/Game.h"

namespace game {

/// A quest's goals and rewards. The `goal_` arrays have one entry for each goal.
class QuestStaticModel : public virtual Object {
public:
    static void Describe(Type<QuestStaticModel>& type);

    std::string id;
    bool resolved_at_server = false;
    std::string description;
    Array<std::string> reward_resource;
    std::string money_type;
    Array<int> reward_amount;
    Array<std::string> goal_check;
    Array<std::string> goal_context;
    Array<std::string> goal_parameter;
    Array<int> goal_value;
    Array<double> goal_value_float;
    std::string reward_gacha;
    std::string reward_chest;
    int xp = 0;
};

} // namespace game
