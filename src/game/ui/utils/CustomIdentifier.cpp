/*
 * Binds the id, which other code can only read.
 */
#include "game/ui/utils/CustomIdentifier.h"

namespace game {

DESCRIBE(CustomIdentifier) {
    FIELDS(_id);
}

} // namespace game
