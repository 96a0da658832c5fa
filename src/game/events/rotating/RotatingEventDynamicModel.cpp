/*
 * Registers a rotating event's timestamps, and its `templateID` under the name `template_id`.
 */
#include "game/events/rotating/RotatingEventDynamicModel.h"

namespace game::events {

DESCRIBE(RotatingEventDynamicModel) {
    FIELDS(id, startTimestamp, showTimestamp, finishTimestamp);
    FIELD_AS(templateID, "template_id");
}

} // namespace game::events
