/*
 * Decides whether a generator's badge is lit. SetData comes first, as it stores the generator and
 * research category that ShouldBadgeBeVisible asks about. The badge lights when one matching
 * research can be upgraded or, failing that, when a bonus of the generator can be bought.
 */
#include "game/features/offers/premium_bonuses/ui/PremiumUpgradesAlertCondition.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"

namespace game {

DESCRIBE(PremiumUpgradesAlertCondition) {
    INJECT(_epicResearchesUIService, _premiumBonusesSystem, _premiumBonusesUIService);
    FIELDS(_countsBonuses);
}

void PremiumUpgradesAlertCondition::SetData(const std::string& generatorId, eResearchCategory category) {
    _generatorId = generatorId;
    _category = category;
}

bool PremiumUpgradesAlertCondition::ShouldBadgeBeVisible() {
    const auto canUpgrade = [this](const std::string& id) {
        return _epicResearchesUIService->CanUpgradePremiumResearch(id);
    };
    // The test switch is part of the match, so with it off no bonus matches and only researches
    // can light the badge.
    const auto canBuy = [this](const IPremiumBonusController& bonus) {
        const Ref<IPremiumBonusStaticModel> record = bonus.Model()->StaticModel();
        return TestABUtils::PremiumBonuses() && record->GeneratorId() == _generatorId &&
               _premiumBonusesUIService->CanBuyPremiumBonus(record->Id());
    };
    // Bonuses are searched only if no research qualifies and _countsBonuses is set.
    return _epicResearchesUIService->GetResearchIDsByCategory(_category, _generatorId).Any(canUpgrade) ||
           (_countsBonuses && _premiumBonusesSystem->FindFirst(canBuy));
}

} // namespace game
