#include "game/features/offers/sales/ui/SaleOfferMenu.h"

namespace game {

REGISTER(SaleOfferMenu);

} // namespace game
