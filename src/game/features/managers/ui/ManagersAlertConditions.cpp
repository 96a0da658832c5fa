/*
 * Decides on badges by asking the managers' UI service how many managers can be levelled up right
 * now.
 */
#include "game/features/managers/ui/ManagersAlertConditions.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"

namespace game {

DESCRIBE(NewManagersAlertCondition) {
    INJECT(_managersUIService);
}

DESCRIBE(GeneratorManagersAlertCondition) {
    INJECT(_managersUIService);
    FIELDS(rarity);
}

bool NewManagersAlertCondition::ShouldBadgeBeVisible() {
    const auto has = [this](eGeneratorManagerRarity rarity) {
        return _managersUIService->UpgradeableManagersCount(rarity) > 0;
    };
    // Stops at the first rarity with a match. Event managers light the badge only while
    // CarnivalRevamp is on; GeneratorManagersAlertCondition counts them regardless.
    return has(eGeneratorManagerRarity::COMMON) || has(eGeneratorManagerRarity::LEGENDARY) ||
           (TestABUtils::CarnivalRevamp() && has(eGeneratorManagerRarity::EVENT));
}

int GeneratorManagersAlertCondition::GetAlertAmount() {
    return _managersUIService->UpgradeableManagersCount(rarity);
}

} // namespace game
