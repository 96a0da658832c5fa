/*
 * Wraps orders to the game system as task steps. The base calls the subclass's Order and completes
 * straight after, so a following step can rely on the order having been carried out.
 */
#include "game/features/minigames/pachinko/PachinkoGameTask.h"

#include "game/features/minigames/pachinko/PachinkoGameSystem.h"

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
    // Stops the ticks only; the modules stay initialized.
    game.Pause();
}

REGISTER(TaskPachinkoDisposeGame);

void TaskPachinkoDisposeGame::Order(PachinkoGameSystem& game) {
    game.Dispose();
}

} // namespace game
