// Not built yet: the office's page of premium rides. It is empty.

#include "game/features/offers/premium_rides/ui/PremiumGeneratorOfficeManagerSubmenu.h"

namespace game {

REGISTER(PremiumGeneratorOfficeManagerSubmenu);

void PremiumGeneratorOfficeManagerSubmenu::Refresh() {}

} // namespace game
