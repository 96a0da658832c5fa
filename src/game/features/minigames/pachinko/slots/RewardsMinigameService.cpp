/*
 * Advances the minigame's round for the slots by passing the call on to the use cases, with no
 * state of its own.
 */
#include "game/features/minigames/pachinko/slots/RewardsMinigameService.h"

#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"

namespace game {

DESCRIBE(RewardsMinigameService) {
    INJECT(_pachinkoUseCases);
}

void RewardsMinigameService::AdvanceRound(const IPachinkoRewardModel& reward) {
    _pachinkoUseCases->AdvanceRound();
}

} // namespace game
