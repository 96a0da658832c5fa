// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowGeneratorManagersMenu(eGeneratorManagersSubMenu subMenu) {}

Sequence GalvoraUISystem::ShowGeneratorManagerHireMenu(const std::string& managerId) {
    return NewSequence();
}

void GalvoraUISystem::ShowGeneratorManagerAutomatizationMenu(const std::string& managerId) {}

Sequence GalvoraUISystem::ShowBuyManagersPackMenu(bool showEvent) {
    return NewSequence();
}

void PopupsSystem::ShowManagersPackConfirmationPopup(const std::string& managerPackSpinId) {}

void PopupsSystem::ShowGeneratorManagerInfoPopup(const std::string& managerId) {}

} // namespace game
