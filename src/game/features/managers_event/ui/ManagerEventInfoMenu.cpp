/*
 * Registers the menu and opens it through the UI system, with no data to set first.
 */
#include "game/features/managers_event/ui/ManagerEventInfoMenu.h"

#include "game/ui/GalvoraUISystem.h"

namespace game {

REGISTER(ManagerEventInfoMenu);

void GalvoraUISystem::ShowManagerEventsInfoMenu() {
    ShowMenu(GetMenu<ManagerEventInfoMenu>());
}

} // namespace game
