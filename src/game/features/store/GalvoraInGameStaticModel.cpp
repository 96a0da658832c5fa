#include "game/features/store/GalvoraInGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraInGameStaticModel) {
    FIELDS(item, item_amount, icon, currencies, currencies_amount, shop_section);
}

} // namespace game
