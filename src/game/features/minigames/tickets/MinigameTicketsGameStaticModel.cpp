/*
 * Names the fields through which a tickets record's settings are filled in.
 */
#include "game/features/minigames/tickets/MinigameTicketsGameStaticModel.h"

namespace game {

DESCRIBE(MinigameTicketsGameStaticModel) {
    FIELDS(max_tickets, initial_tickets, new_ticket_time, generation_amount, max_generation_cap);
}

} // namespace game
