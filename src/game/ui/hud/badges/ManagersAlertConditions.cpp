/*
 * Drives badges from the number of managers that can be upgraded. One condition checks several
 * rarities for at least one such manager; the other returns the count for the single rarity set in
 * its field.
 */
#include "game/ui/hud/badges/ManagersAlertConditions.h"

#include "game/park/common/TestABUtils.h"
#include "game/ui/managers/IGeneratorManagersUIService.h"

namespace game::ui {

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
    // Event managers count only while CarnivalRevamp is on. If they are the only upgradeable ones
    // and it is off, the badge stays hidden.
    return has(eGeneratorManagerRarity::COMMON) || has(eGeneratorManagerRarity::LEGENDARY) ||
           (TestABUtils::CarnivalRevamp() && has(eGeneratorManagerRarity::EVENT));
}

int GeneratorManagersAlertCondition::GetAlertAmount() {
    return _managersUIService->UpgradeableManagersCount(rarity);
}

} // namespace game::ui
