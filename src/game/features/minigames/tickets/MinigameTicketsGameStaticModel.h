#pragma once

#include "game/Game.h"

namespace game {

/// How the minigames' tickets come back with time.
class MinigameTicketsGameStaticModel : public virtual Object {
public:
    static void Describe(Type<MinigameTicketsGameStaticModel>& type);

    int max_tickets = 0;
    int initial_tickets = 0;
    int new_ticket_time = 0;
    int generation_amount = 0;
    int max_generation_cap = 0;
};

} // namespace game
