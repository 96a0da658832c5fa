/*
 * Forwards the board's start, loading and disposal straight to the injected board system, keeping
 * no state and adding no checks of its own.
 */
#include "game/features/minigames/pachinko/board/PachinkoBoardService.h"

#include "game/features/minigames/pachinko/board/BoardSystem.h"

namespace game {

DESCRIBE(PachinkoBoardService) {
    INJECT(_boardSystem);
}

void PachinkoBoardService::Initialize() {
    _boardSystem->Initialize();
}

void PachinkoBoardService::Dispose() {
    _boardSystem->Dispose();
}

void PachinkoBoardService::LoadBoard() {
    _boardSystem->LoadBoard();
}

} // namespace game
