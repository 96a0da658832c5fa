// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowWeekdayEventRewardMenu(const std::string& minigameId) {}

Sequence GalvoraUISystem::ShowArcadeCenterMenu() {
    return NewSequence();
}

void GalvoraUISystem::ShowMinigamesCollectionMenu() {}

} // namespace game
