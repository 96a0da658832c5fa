#pragma once

#include "game/Game.h"

namespace game {

/// A minigame: its difficulties, its price and the ways to earn its tickets.
class MinigameGameStaticModel : public virtual Object {
public:
    static void Describe(Type<MinigameGameStaticModel>& type);

    std::string id;
    std::string prefab_name;
    Array<int> difficulty_progress;
    Array<float> difficulty_game_points_amount;
    std::string resource_cost_type;
    int ticket_cost_per_try = 0;
    Array<std::string> ticket_events;
    Array<int> ticket_events_goals;
    Array<int> ticket_events_amounts;
    Array<int> power_up_gems_cost;
};

} // namespace game
