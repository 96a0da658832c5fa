/*
 * Lists the fields of a minigame's static record for the type's description; a new field has to be
 * added to the list too.
 */
#include "game/features/minigames/MinigameGameStaticModel.h"

namespace game {

DESCRIBE(MinigameGameStaticModel) {
    FIELDS(id, prefab_name, difficulty_progress, difficulty_game_points_amount, resource_cost_type, ticket_cost_per_try,
           ticket_events, ticket_events_goals, ticket_events_amounts, power_up_gems_cost);
}

} // namespace game
