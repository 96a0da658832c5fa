#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;
class GeneratorStaticModelBase;
class IGeneratorManagersSystem;
class MarketGameStaticModel;
class MarketSystem;

/// What holds a generator back: the island's evolution, and the level of the generator's manager.
class IGeneratorLockedService : public virtual Object {
public:
    virtual bool IsShopLockedByEvolution(const GeneratorModelBase& generator) const = 0;

    /// The highest level that the manager allows.
    virtual int GetLevelLockedByManager(const GeneratorModelBase& generator) const = 0;

    /// The level that the manager must have for the generator to go beyond its own.
    virtual int GetNextManagerLevelNeededToLevelUp(const GeneratorModelBase& generator) const = 0;
    virtual int GetSpeedLevelLockedByManager(const GeneratorModelBase& generator) const = 0;
    virtual int GetNextManagerLevelNeededToLevelUpSpeed(const GeneratorModelBase& generator) const = 0;
    virtual bool HasManagerAssociated(const GeneratorModelBase& generator) const = 0;
};

/// Takes a ride's caps from the ride of the same arena on the furthest island, since the two share their manager.
class GeneratorLockedService : public IGeneratorLockedService {
public:
    static void Describe(Type<GeneratorLockedService>& type);

    bool IsShopLockedByEvolution(const GeneratorModelBase& generator) const override;
    int GetLevelLockedByManager(const GeneratorModelBase& generator) const override;
    int GetNextManagerLevelNeededToLevelUp(const GeneratorModelBase& generator) const override;
    int GetSpeedLevelLockedByManager(const GeneratorModelBase& generator) const override;
    int GetNextManagerLevelNeededToLevelUpSpeed(const GeneratorModelBase& generator) const override;
    bool HasManagerAssociated(const GeneratorModelBase& generator) const override;

private:
    // The highest level by the manager's level; empty when nothing is capped.
    List<int> GetMaxLevelPerManagerLevel(const GeneratorModelBase& generator) const;
    List<int> GetMaxSpeedLevelPerManagerLevel(const GeneratorModelBase& generator) const;

    Ref<GeneratorStaticModelBase> FindRecordWithCaps(const GeneratorModelBase& generator) const;
    int GetManagerIslandProgressStatistic() const;
    int GetCap(const GeneratorModelBase& generator, const List<int>& caps, int uncapped) const;

    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IGeneratorManagersSystem> _managersSystem;
};

/// Binds the services that the generator models ask for their caps and prices.
struct GeneratorModelServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
