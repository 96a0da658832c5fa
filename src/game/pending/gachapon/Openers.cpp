// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

Sequence GalvoraUISystem::ShowGachaponMenu() {
    return NewSequence();
}

void PopupsSystem::ShowGachaponTicketsVideoPopup() {}

} // namespace game
