/*
 * Describes an in-app's currencies, their amounts and its discount.
 */
#include "game/modules/offers/sales/GalvoraInAppStaticModel.h"

namespace game::modules {

DESCRIBE(GalvoraInAppStaticModel) {
    FIELDS(currencies, currencies_amount, discount);
}

} // namespace game::modules
