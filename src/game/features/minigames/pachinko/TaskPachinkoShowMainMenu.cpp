/*
 * Asks the UI service to show the main menu and completes without waiting for it.
 */
#include "game/features/minigames/pachinko/TaskPachinkoShowMainMenu.h"

#include "game/features/minigames/pachinko/ui/PachinkoGameUIService.h"

namespace game {

DESCRIBE(TaskPachinkoShowMainMenu) {
    INJECT(_uiService);
}

void TaskPachinkoShowMainMenu::DoStart() {
    _uiService->ShowMainMenu();
    Complete();
}

} // namespace game
