/*
 * Wraps the stages of entering, pausing and leaving the pachinko scene as tasks. The four that
 * order the game system about share PachinkoGameTask::DoStart, which calls their Order and
 * completes in the same call. Loading the board and showing the menu also complete at once, while
 * hiding the menu and reloading balls complete later.
 */
#include "game/features/minigames/pachinko/PachinkoTasks.h"

#include "game/features/minigames/pachinko/PachinkoGameSystem.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/board/PachinkoBoardService.h"
#include "game/features/minigames/pachinko/slots/PachinkoGameRewardsService.h"
#include "game/features/minigames/pachinko/ui/PachinkoGameUIService.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PachinkoGameTask) {
    INJECT(_gameSystem);
}

void PachinkoGameTask::DoStart() {
    Order(*_gameSystem);
    Complete();
}

REGISTER(TaskPachinkoInitializeGame);

void TaskPachinkoInitializeGame::Order(PachinkoGameSystem& game) {
    game.Initialize();
}

REGISTER(TaskPachinkoStartGame);

void TaskPachinkoStartGame::Order(PachinkoGameSystem& game) {
    game.StartGame();
}

REGISTER(TaskPachinkoPauseGame);

void TaskPachinkoPauseGame::Order(PachinkoGameSystem& game) {
    game.Pause();
}

REGISTER(TaskPachinkoDisposeGame);

void TaskPachinkoDisposeGame::Order(PachinkoGameSystem& game) {
    game.Dispose();
}

DESCRIBE(TaskPachinkoInitialBoardLoad) {
    INJECT(_boardService, _rewardsService);
}

void TaskPachinkoInitialBoardLoad::DoStart() {
    _boardService->LoadBoard();
    _rewardsService->LoadRewards();
    Complete();
}

DESCRIBE(TaskPachinkoShowMainMenu) {
    INJECT(_uiService);
}

void TaskPachinkoShowMainMenu::DoStart() {
    _uiService->ShowMainMenu();
    Complete();
}

DESCRIBE(TaskPachinkoHideGame) {
    INJECT(_uiService);
}

void TaskPachinkoHideGame::DoStart() {
    // Completion is handed over as the callback, so the task stays open until the UI service calls
    // it.
    _uiService->HideMainMenu({this, &Task::Complete});
}

DESCRIBE(TaskPachinkoReloadBalls) {
    INJECT(_uiSystem, _pachinkoUseCases);
}

void TaskPachinkoReloadBalls::DoStart() {
    StartRoutine(ReloadWhenOpen());
}

Routine TaskPachinkoReloadBalls::ReloadWhenOpen() {
    // Looked up once, before the wait. Without a visible frame there is no loading to wait for,
    // and the reload goes ahead at once.
    const Ref<MinigameMenu> frame = _uiSystem->FindVisibleMenu<MinigameMenu>();
    co_await Until([&] { return !frame || !frame->IsLoading; });
    _pachinkoUseCases->TryReloadBalls();
    Complete();
}

} // namespace game
