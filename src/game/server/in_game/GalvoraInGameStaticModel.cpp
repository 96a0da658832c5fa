/*
 * Names the fields of a store item, with its currencies and shop section.
 */
#include "game/server/in_game/GalvoraInGameStaticModel.h"

namespace game::server {

DESCRIBE(GalvoraInGameStaticModel) {
    FIELDS(item, item_amount, icon, currencies, currencies_amount, shop_section);
}

} // namespace game::server
