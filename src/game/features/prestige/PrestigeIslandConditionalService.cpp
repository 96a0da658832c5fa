/*
 * Reads the flag from the current island's static model at each call, so the answer follows a
 * change of island.
 */
#include "game/features/prestige/PrestigeIslandConditionalService.h"

#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PrestigeIslandConditionalService) {
    INJECT(_marketSystem);
}

bool PrestigeIslandConditionalService::CanCurrentIslandApplyPrestige() const {
    return _marketSystem->CurrentIslandModel()->staticModel->allows_prestige;
}

} // namespace game
