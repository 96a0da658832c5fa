/*
 * Maps the server's record onto the fields, reading templateID from "template_id".
 */
#include "game/features/rotating_events/RotatingEventDynamicModel.h"

namespace game {

DESCRIBE(RotatingEventDynamicModel) {
    FIELDS(id, startTimestamp, showTimestamp, finishTimestamp);
    FIELD_AS(templateID, "template_id");
}

} // namespace game
