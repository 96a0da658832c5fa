/*
 * Describes the saved record by a single field, named "*".
 */
#include "game/pending/PendingRecord.h"

namespace game {

DESCRIBE(PendingRecord) {
    FIELD_AS(_otherMembers, "*");
}

} // namespace game
