/*
 * Waits until the minigame frame, if one is visible, has stopped loading, then reloads balls,
 * refreshes the main menu and completes.
 */
#include "game/features/minigames/pachinko/TaskPachinkoReloadBalls.h"

#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(TaskPachinkoReloadBalls) {
    INJECT(_uiSystem, _pachinkoUISystem, _pachinkoUseCases);
}

void TaskPachinkoReloadBalls::DoStart() {
    StartRoutine(ReloadWhenOpen());
}

Routine TaskPachinkoReloadBalls::ReloadWhenOpen() {
    const Ref<MinigameMenu> frame = _uiSystem->FindVisibleMenu<MinigameMenu>();
    co_await Until([&] { return !frame || !frame->IsLoading; });
    _pachinkoUseCases->TryReloadBalls();
    // Comes after TryReloadBalls, because a payout there sets the points to 0.
    _pachinkoUISystem->GetPachinkoMainMenu().Refresh();
    Complete();
}

} // namespace game
