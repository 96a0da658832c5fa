// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowOrdersMenu() {}

} // namespace game
