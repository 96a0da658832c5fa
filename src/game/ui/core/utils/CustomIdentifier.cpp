/*
 * Declares `_id` as the described field of `CustomIdentifier`.
 */
#include "game/ui/core/utils/CustomIdentifier.h"

namespace game::ui {

DESCRIBE(CustomIdentifier) {
    FIELDS(_id);
}

} // namespace game::ui
