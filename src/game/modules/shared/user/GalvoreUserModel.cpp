#include "game/modules/shared/user/GalvoreUserModel.h"

namespace game::modules {

DESCRIBE(GalvoreUserModel) {
    FIELDS(boosters_converted);
}

} // namespace game::modules
