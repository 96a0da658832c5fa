#include "game/ui/shop/premium_generators/PremiumGeneratorOfficeManagerSubmenu.h"

namespace game::ui {

REGISTER(PremiumGeneratorOfficeManagerSubmenu);

void PremiumGeneratorOfficeManagerSubmenu::Refresh() {}

} // namespace game::ui
