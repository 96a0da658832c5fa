/*
 * Binds the event's fields to their names in the data; id and duration keep the names they have
 * here.
 */
#include "game/features/season_pass/calendars/RepeatableEventStaticModel.h"

namespace game {

DESCRIBE(RepeatableEventStaticModel) {
    FIELDS(id, duration);
    FIELD_AS(firstActivationTimestamp, "first_activation");
    FIELD_AS(previewDuration, "preview_duration");
    FIELD_AS(timeBetweenActivations, "time_between_activations");
    FIELD_AS(isForcedInactive, "force_inactive");
}

} // namespace game
