/*
 * Answers the machine's display questions straight from the gachapon service and keeps no copy, so
 * a refresh picks up the current bonus.
 */
#include "game/features/gachapon/ui/machine/GachaponMachineUIModel.h"

#include "game/features/gachapon/IGachaponService.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"

namespace game {

DESCRIBE(GachaponMachineUIModel) {
    INJECT(_gachaponService);
}

bool GachaponMachineUIModel::HasPremiumMachine() const {
    return _gachaponService->HasRewardsMultiplierBonus();
}

int GachaponMachineUIModel::Multiplier() const {
    // Rounded, not truncated: a bonus of 2.9 shows as 3.
    return RoundToInt(static_cast<float>(_gachaponService->RewardsMultiplierBonus()));
}

} // namespace game
