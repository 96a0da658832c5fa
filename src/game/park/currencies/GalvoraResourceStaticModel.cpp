/*
 * Describes the one field this row adds, under the key gacha_icon.
 */
#include "game/park/currencies/GalvoraResourceStaticModel.h"

namespace game {

DESCRIBE(GalvoraResourceStaticModel) {
    FIELD_AS(gachaIcon, "gacha_icon");
}

} // namespace game
