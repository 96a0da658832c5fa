/*
 * Exposes both members of the pair through the type's description.
 */
#include "game/ui/animations/PairStringTransform.h"

namespace game {

DESCRIBE(PairStringTransform) {
    FIELDS(Key, Value);
}

} // namespace game
