#pragma once

#include "game/features/managers/IGeneratorManagersSystem.h"

namespace game {

class IBonusesSystem;

/// Ties the managers to the park's bonuses.
class IGeneratorManagerBonusService : public virtual Object {
public:
    /// What the rest of the game multiplies a manager's bonus by.
    virtual float GetExternalBonus(const std::string& managerId) const = 0;
    virtual void ApplyIndependentBonus(const std::string& managerId) = 0;
    virtual void UnapplyIndependentBonus(const std::string& managerId) = 0;
};

/// Makes each independent manager a source of the global bonus that its rarity names.
class GeneratorManagerBonusService : public IGeneratorManagerBonusService {
public:
    static void Describe(Type<GeneratorManagerBonusService>& type);

    float GetExternalBonus(const std::string& managerId) const override;
    void ApplyIndependentBonus(const std::string& managerId) override;
    void UnapplyIndependentBonus(const std::string& managerId) override;

private:
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IBonusesSystem> _bonusesSystem;
};

} // namespace game
