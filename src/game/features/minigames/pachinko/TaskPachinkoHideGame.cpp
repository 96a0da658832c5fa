/*
 * Hides the main menu and completes only when the UI service calls back.
 */
#include "game/features/minigames/pachinko/TaskPachinkoHideGame.h"

#include "game/features/minigames/pachinko/ui/PachinkoGameUIService.h"

namespace game {

DESCRIBE(TaskPachinkoHideGame) {
    INJECT(_uiService);
}

void TaskPachinkoHideGame::DoStart() {
    _uiService->HideMainMenu({this, &Task::Complete});
}

} // namespace game
