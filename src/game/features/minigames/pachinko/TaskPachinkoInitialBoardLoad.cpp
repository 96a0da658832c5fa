/*
 * Loads the board and then the slot rewards, and completes in the same call, so both load calls
 * have returned before the task ends.
 */
#include "game/features/minigames/pachinko/TaskPachinkoInitialBoardLoad.h"

#include "game/features/minigames/pachinko/board/PachinkoBoardService.h"
#include "game/features/minigames/pachinko/slots/PachinkoGameRewardsService.h"

namespace game {

DESCRIBE(TaskPachinkoInitialBoardLoad) {
    INJECT(_boardService, _rewardsService);
}

void TaskPachinkoInitialBoardLoad::DoStart() {
    _boardService->LoadBoard();
    _rewardsService->LoadRewards();
    Complete();
}

} // namespace game
