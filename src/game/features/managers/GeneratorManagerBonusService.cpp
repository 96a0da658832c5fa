/*
 * Adds a manager's global bonus and takes it away again, using the manager's id as its source.
 */
#include "game/features/managers/GeneratorManagerBonusService.h"

#include "game/park/bonuses/IBonusesSystem.h"

namespace game {

DESCRIBE(GeneratorManagerBonusService) {
    INJECT(_managersSystem, _bonusesSystem);
}

float GeneratorManagerBonusService::GetExternalBonus(const std::string& managerId) const {
    // A neutral factor: the manager's model multiplies its table value by this, so 0.5 stays 0.5.
    return 1;
}

void GeneratorManagerBonusService::ApplyIndependentBonus(const std::string& managerId) {
    // The managers system must know the id, since the result of Find is used unchecked.
    const Ref<IGeneratorManagerModel> manager = _managersSystem->Find(managerId)->Model();
    _bonusesSystem->UpdateGlobalBonus(manager->BonusId(), managerId, manager->BonusValue());
}

void GeneratorManagerBonusService::UnapplyIndependentBonus(const std::string& managerId) {
    _bonusesSystem->RemoveGlobalBonus(_managersSystem->Find(managerId)->Model()->BonusId(), managerId);
}

} // namespace game
