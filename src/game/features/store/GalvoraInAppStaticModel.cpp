#include "game/features/store/GalvoraInAppStaticModel.h"

namespace game {

DESCRIBE(GalvoraInAppStaticModel) {
    FIELDS(currencies, currencies_amount, discount);
}

} // namespace game
