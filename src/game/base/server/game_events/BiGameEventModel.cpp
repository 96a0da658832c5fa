/*
 * Describes the fields of a record and combines records of the same event by adding up their
 * values.
 */
#include "game/base/server/game_events/BiGameEventModel.h"

namespace game {

DESCRIBE(BiGameEventModel) {
    FIELDS(event_name, event_time, event_values, event_params, custom_event_data, current_goal, current_subgoals, noads,
           ads_viewed, player_tags, current_resources);
}

bool BiGameEventModel::CanBeMerged(const BiGameEventModel& other) const {
    return IsMergeable() && event_name == other.event_name && event_params == other.event_params &&
           current_goal == other.current_goal && current_subgoals == other.current_subgoals;
}

void BiGameEventModel::Merge(const BiGameEventModel& other) {
    // Values beyond the shorter list stay as they are: {1, 2} merged with {3} gives {4, 2}. The
    // time is left to the caller.
    for (int index = 0; index < std::min(event_values.Count(), other.event_values.Count()); ++index) {
        event_values[index] += other.event_values[index];
    }
}

} // namespace game
