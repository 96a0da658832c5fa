#pragma once

#include "game/features/managers/IGeneratorManagersSystem.h"

namespace game {

/// The tables of the managers. An unknown id answers nothing.
class IGeneratorManagersRepository : public virtual Object {
public:
    virtual List<std::string> GetGeneratorManagerIds() const = 0;
    virtual List<Ref<GeneratorManagerStaticModel>> GetGeneratorManagersStaticModels() const = 0;
    virtual Ref<GeneratorManagerStaticModel> GetGeneratorManagerStaticModel(const std::string& id) const = 0;
    virtual List<Ref<GeneratorManagerRarityStaticModel>> GetRaritiesStaticModel() const = 0;
    virtual Ref<GeneratorManagerRarityStaticModel> GetRarityStaticModel(const std::string& rarity) const = 0;
};

/// Makes the right kind of controller for a manager's record.
class IGeneratorManagerControllerFactory : public virtual Object {
public:
    virtual Ref<IGeneratorManagerController> Create(const std::string& staticId) = 0;
};

/// Ties the managers to the park's bonuses.
class IGeneratorManagerBonusService : public virtual Object {
public:
    /// What the rest of the game multiplies a manager's bonus by.
    virtual float GetExternalBonus(const std::string& managerId) const = 0;
    virtual void ApplyIndependentBonus(const std::string& managerId) = 0;
    virtual void UnapplyIndependentBonus(const std::string& managerId) = 0;
};

/// Lends out the managers' figures.
class IGeneratorManagerViewPoolService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// Empty for a manager that has no figure.
    virtual Ref<GeneratorManagerView> Spawn(const std::string& managerId) = 0;
    virtual void Despawn(const Ref<GeneratorManagerView>& view) = 0;
};

/// Tells the rides, the statistics and the menus what has happened to a manager.
class IGeneratorManagersEventsEmitter : public virtual Object {
public:
    virtual void OnGeneratorManagerFragmentsAdded(IGeneratorManagerController& manager, int amount) = 0;
    virtual void OnGeneratorManagerFragmentsRemoved(IGeneratorManagerController& manager, int amount) = 0;
    virtual void OnGeneratorManagerUnlocked(IGeneratorManagerController& manager) = 0;
    virtual void OnGeneratorManagerLevelUp(IGeneratorManagerController& manager) = 0;
    virtual void OnGeneratorManagerReset(IGeneratorManagerController& manager) = 0;
    virtual void OnFeaturedGeneratorsChanged() = 0;
};

/// Binds these to the park.
struct GeneratorManagersServiceInstaller {
    static void InstallBindings(Container& container);

private:
    // Each stands in the file of what it binds.
    static void InstallEventsEmitter(Container& container);
    static void InstallViewPools(Container& container);
};

} // namespace game
