/*
 * Decides whether the player has met the goals of a piggy bank, by comparing market statistics
 * with the values that the bank asks for.
 */
#include "game/features/offers/piggy_bank/PiggyBankAvailabilityService.h"

#include "game/features/offers/piggy_bank/IPiggyBankStaticModel.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PiggyBankAvailabilityService) {
    INJECT(_marketSystem);
}

bool PiggyBankAvailabilityService::IsAvailable(const Ref<IPiggyBankStaticModel>& bank) const {
    if (!bank) {
        return false;
    }
    // Goals pair up by index. An entry without a partner is ignored, and with no goals the bank is
    // available.
    for (int goal = 0; goal < std::min(bank->GoalParameter().Count(), bank->GoalValue().Count()); ++goal) {
        if (_marketSystem->GetStatistic(bank->GoalParameter()[goal]) < bank->GoalValue()[goal]) {
            return false;
        }
    }
    return true;
}

} // namespace game
