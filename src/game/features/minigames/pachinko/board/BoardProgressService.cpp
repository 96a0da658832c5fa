/*
 * Answers which difficulty is due by asking the use cases on each call, and stores nothing itself.
 */
#include "game/features/minigames/pachinko/board/BoardProgressService.h"

#include "game/features/minigames/pachinko/PachinkoUseCases.h"

namespace game {

DESCRIBE(BoardProgressService) {
    INJECT(_pachinkoUseCases);
}

int BoardProgressService::GetDifficulty() const {
    return _pachinkoUseCases->GetPachinkoDifficulty();
}

} // namespace game
