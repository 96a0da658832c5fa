/*
 * Reads the gachapon's multipliers from the player's researches. One research type raises the
 * rewards; the other serves both the ticket maximum and the ticket wait.
 */
#include "game/features/gachapon/GachaponBonusService.h"

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"

namespace game {

DESCRIBE(GachaponBonusService) {
    INJECT(_researches);
}

double GachaponBonusService::GetRewardMultiplierBonus() const {
    return _researches->GetResearchMultiplier(eResearchType::DOUBLE_GACHAPON);
}

double GachaponBonusService::GetMaxGachaponTicketsBonus() const {
    return _researches->GetResearchMultiplier(eResearchType::FAST_TICKETS);
}

double GachaponBonusService::GetGachaponTicketRegenerationBonus() const {
    // FAST_TICKETS carries two values. Without the secondary flag this would return the multiplier
    // of the ticket maximum and apply it to the wait.
    return _researches->GetResearchMultiplier(eResearchType::FAST_TICKETS, {}, /*simulateNextLevel=*/false,
                                              PremiumResearchSystem::CurrentLevel, /*secondaryBonus=*/true);
}

} // namespace game
