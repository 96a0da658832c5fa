/*
 * Debug commands that start, play, print and leave a duck game by hand. Apart from the start, they
 * go through FindGame, which logs an error when no duck game is in play, so they then do nothing
 * more.
 */
#include "game/features/minigames/ducks/DuckMinigameShortcuts.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ducks/DuckGameController.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"

namespace game {

DESCRIBE(DuckMinigameShortcuts) {
    INJECT(_minigamesSystem);
    FIELDS(slotIndex);
    METHODS(InitializeDuckGame, DiscoverSlot, PrintLogs, ExitPiratesGame);
}

void DuckMinigameShortcuts::InitializeDuckGame() {
    const Ref<IMinigameController> minigame =
        _minigamesSystem->CreateMinigame(MinigamesConstants::DUCKS_ID, "SHORTCUT");
    StartLastingRoutine(_minigamesSystem->LoadMinigame(minigame->Id()));
    PrintLogs();
}

// Calls the controller directly, so the shot ignores a pause and costs no ticket. The slot comes
// from the slotIndex field, which has to be set beforehand.
void DuckMinigameShortcuts::DiscoverSlot() {
    if (const Ref<DuckGameController> game = FindGame()) {
        game->DiscoverSlot(slotIndex);
        game->PrintLogs();
    }
}

void DuckMinigameShortcuts::PrintLogs() {
    if (const Ref<DuckGameController> game = FindGame()) {
        game->PrintLogs();
    }
}

// Another minigame in play is left alone, since FindGame accepts only the ducks.
void DuckMinigameShortcuts::ExitPiratesGame() {
    if (FindGame()) {
        StartLastingRoutine(_minigamesSystem->UnloadMinigame());
    }
}

Ref<DuckGameController> DuckMinigameShortcuts::FindGame() const {
    const auto ducks = _minigamesSystem->PlayingMinigame().As<DucksMinigameController>();
    // The minigame can be the right one and still have no game inside, so both are checked.
    if (!ducks || !ducks->DucksGame()) {
        Debug::LogError("Ducks game not initialized");
        return nullptr;
    }
    return ducks->DucksGame();
}

} // namespace game
