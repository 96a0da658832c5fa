// Not built yet: asking for this menu opens nothing.
#include "game/ui/GalvoraUISystem.h"
namespace game {
void GalvoraUISystem::ShowMinigameMissingResourcesMenu(const std::string& minigameId) {}
}
