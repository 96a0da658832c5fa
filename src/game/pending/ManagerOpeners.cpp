// Not built yet: the menus of the managers and the gachapon. Asking for one opens nothing.

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::ui {

void GalvoraUISystem::ShowGeneratorManagersMenu(eGeneratorManagersSubMenu subMenu) {}

// Nothing is added to the sequence, but the caller still gets one to chain on or wait for. The
// manager's id is not read.
Sequence GalvoraUISystem::ShowGeneratorManagerHireMenu(const std::string& managerId) {
    return NewSequence();
}

void GalvoraUISystem::ShowGeneratorManagerAutomatizationMenu(const std::string& managerId) {}

// Each call makes its own sequence, so callers do not share one. The result is the same whether
// showEvent is true or false.
Sequence GalvoraUISystem::ShowBuyManagersPackMenu(bool showEvent) {
    return NewSequence();
}

void GalvoraUISystem::ShowManagerEventsInfoMenu() {}

Sequence GalvoraUISystem::ShowGachaponMenu() {
    return NewSequence();
}

void GalvoraUISystem::ShowFiguresPurchaseMenu() {}

void GalvoraUISystem::ShowOrdersMenu() {}

// These popups return no value, so a caller cannot learn from them that nothing was opened.
void PopupsSystem::ShowGachaponTicketsVideoPopup() {}

void PopupsSystem::ShowManagersPackConfirmationPopup(const std::string& managerPackSpinId) {}

void PopupsSystem::ShowGeneratorManagerInfoPopup(const std::string& managerId) {}

} // namespace game::ui
