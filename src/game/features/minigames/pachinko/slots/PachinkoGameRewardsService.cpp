/*
 * Passes the slots' start and end on to the rewards system, while LoadRewards has it generate the
 * current set of rewards.
 */
#include "game/features/minigames/pachinko/slots/PachinkoGameRewardsService.h"

#include "game/features/minigames/pachinko/slots/RewardsSystem.h"

namespace game {

DESCRIBE(PachinkoGameRewardsService) {
    INJECT(_rewardsSystem);
}

void PachinkoGameRewardsService::Initialize() {
    _rewardsSystem->Initialize();
}

void PachinkoGameRewardsService::Dispose() {
    _rewardsSystem->Dispose();
}

void PachinkoGameRewardsService::LoadRewards() {
    _rewardsSystem->GenerateCurrentRewards();
}

} // namespace game
