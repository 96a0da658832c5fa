/*
 * Badges that hand their target to the condition beside them; SetData does not call Refresh, so
 * the caller does that afterwards.
 */
#include "game/ui/badges/TargetedAlertIndicators.h"

namespace game {

REGISTER(PremiumUpgradesAlertIndicator);
REGISTER(SeasonPassTierRewardsAlertIndicator);

void PremiumUpgradesAlertIndicator::SetData(const std::string& generatorId, eResearchCategory category) {
    GetComponent<IGeneratorBadgeConditional>()->SetData(generatorId, category);
}

void SeasonPassTierRewardsAlertIndicator::SetData(const std::string& tierId) {
    GetComponent<ITierBadgeConditional>()->SetData(tierId);
}

} // namespace game
