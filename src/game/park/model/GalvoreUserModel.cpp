/*
 * Describes the boosters_converted flag as a field of the user.
 */
#include "game/park/model/GalvoreUserModel.h"

namespace game {

DESCRIBE(GalvoreUserModel) {
    FIELDS(boosters_converted);
}

} // namespace game
