// Not built yet: asking for this menu opens nothing.
#include "game/ui/GalvoraUISystem.h"

namespace game {

Sequence GalvoraUISystem::ShowBuyManagersPackMenu(bool showEvent) {
    return NewSequence();
}

} // namespace game
