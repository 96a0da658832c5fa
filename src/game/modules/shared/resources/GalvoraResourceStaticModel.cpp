/*
 * Maps the gacha icon to its snake_case key, gacha_icon.
 */
#include "game/modules/shared/resources/GalvoraResourceStaticModel.h"

namespace game::modules {

DESCRIBE(GalvoraResourceStaticModel) {
    FIELD_AS(gachaIcon, "gacha_icon");
}

} // namespace game::modules
