#pragma once

#include "game/features/managers/GeneratorManagerRarityStaticModel.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"

namespace game {

class GeneratorManagerView;

/// The ids of the usual rarities.
struct GeneratorManagersConstants {
    static constexpr const char* COMMON_RARITY = "COMMON";
    static constexpr const char* RARE_RARITY = "RARE";
    static constexpr const char* EPIC_RARITY = "EPIC";
};

/// One manager in the save.
class GeneratorManagerPersistentData : public virtual Object {
public:
    static void Describe(Type<GeneratorManagerPersistentData>& type);

    std::string id;
    int level = 0;
    int fragments = 0;
    std::optional<std::string> assignedTo; ///< No longer used.
};

/// The managers in the save.
class GeneratorManagersPersistentData : public virtual Object {
public:
    static void Describe(Type<GeneratorManagersPersistentData>& type);

    List<Ref<GeneratorManagerPersistentData>> managers;
};

/// The state of a manager, and the numbers that follow from its rarity. At level 0 it has not been hired.
class IGeneratorManagerModel : public virtual Object {
public:
    virtual Ref<IGeneratorManagerStaticModel> StaticModel() const = 0;
    virtual Ref<IGeneratorManagerRarityStaticModel> RarityStaticModel() const = 0;
    virtual int Level() const = 0;
    virtual int Fragments() const = 0;

    bool IsUnlocked() const { return Level() > 0; }
    int CurrentMaxLevel() const { return RarityStaticModel()->MaxLevel(); }
    bool CanLevelUp() const { return Level() < CurrentMaxLevel(); }
    virtual double FragmentsLevelUpCost() const = 0;
    virtual double DiscoveryPointsLevelUpCost() const = 0;
    bool HasEnoughtFragmentsToLevelUp() const { return FragmentsLevelUpCost() <= Fragments(); }

    std::string BonusId() const { return RarityStaticModel()->BonusId(); }
    virtual float GetBonusValue(int level) const = 0;
    float BonusValue() const { return GetBonusValue(Level()); }
};

/// One manager, and its figure.
class IGeneratorManagerController : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<IGeneratorManagerModel> Model() const = 0;

    /// The rarity that visitors take it for, which a perk can change.
    virtual std::string GetForcedRarity() const = 0;

    virtual void AddFragments(int amount) = 0;
    virtual bool HaveEnoughFragments(int amount) const = 0;
    virtual void RemoveFragments(int amount) = 0;

    /// Free of charge: the use cases take the price.
    virtual void LevelUp() = 0;

    /// Takes its level and fragments. Bonus and figure stay until they are next refreshed.
    virtual void ResetLevel() = 0;

    virtual Ref<GeneratorManagerView> View() const = 0;
    virtual bool IsSpawned() const = 0;
    virtual void SpawnInWorld(const Ref<Node>& origin) = 0;
    virtual void RefreshWorldPivot(const Ref<Node>& origin) = 0;
    virtual void DespawnFromWorld() = 0;

    virtual Ref<GeneratorManagerPersistentData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const GeneratorManagerPersistentData& record) = 0;
};

/// The managers that the player can collect. Most belong to a ride and raise its income; the independent ones stand at
/// a point of the park and raise a global bonus.
class IGeneratorManagersSystem : public virtual Object {
public:
    /// Makes every manager anew, at level 0. The save is loaded after this.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// Brings the independent managers into the park, once it stands.
    virtual void InitializeManagers() = 0;
    virtual void DisposeManagers() = 0;

    virtual const List<Ref<IGeneratorManagerController>>& Managers() const = 0;
    virtual Ref<IGeneratorManagerController> Find(const std::string& id) const = 0;
    virtual int CurrentFragmentsAmount(const std::string& rarity) const = 0;

    virtual Ref<GeneratorManagersPersistentData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<GeneratorManagersPersistentData>& record) = 0;
};

/// Binds the managers.
struct GeneratorManagersModuleInstaller {
    /// Names the node that the figures stand under. It comes before the installation.
    static void SetPoolContainer(const Ref<Node>& poolContainer);
    static void InstallBindings(Container& container);
};

} // namespace game
