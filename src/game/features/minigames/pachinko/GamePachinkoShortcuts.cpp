/*
 * Starts and leaves the pachinko through the minigames system, as routines.
 */
#include "game/features/minigames/pachinko/GamePachinkoShortcuts.h"

#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"

namespace game {

DESCRIBE(GamePachinkoShortcuts) {
    INJECT(_minigamesSystem);
    METHODS(StartGame, ExitGame);
}

void GamePachinkoShortcuts::StartGame() {
    // Each call creates a new minigame first, since loading goes by the id of the one just made.
    StartLastingRoutine(_minigamesSystem->LoadMinigame(
        _minigamesSystem->CreateMinigame(MinigamesConstants::PACHINKO_ID, "SHORTCUT")->Id()));
}

void GamePachinkoShortcuts::ExitGame() {
    StartLastingRoutine(_minigamesSystem->UnloadMinigame());
}

REGISTER(MinigamePachinkoShortcuts);

} // namespace game
