// Not built yet: the office's page of premium rides. It is empty.

#include "game/ui/shop/premium_generators/PremiumGeneratorOfficeManagerSubmenu.h"

namespace game::ui {

REGISTER(PremiumGeneratorOfficeManagerSubmenu);

void PremiumGeneratorOfficeManagerSubmenu::Refresh() {}

} // namespace game::ui
