#pragma once

#include "game/park/visitors/people/PeopleTierStaticModel.h"

namespace game {

class GeneratorModelBase;
class MarketGameStaticModel;
class MarketSystem;

/// The table of the visitors' tiers.
class IPeopleTierStaticModelService : public virtual Object {
public:
    /// Empty when there is none of that number.
    virtual Ref<PeopleTierStaticModel> GetTier(int tier) const = 0;
    virtual List<Ref<PeopleTierStaticModel>> GetTiers() const = 0;
};

/// Reads it from the game's static data.
class PeopleTierStaticModelService : public IPeopleTierStaticModelService {
public:
    static void Describe(Type<PeopleTierStaticModelService>& type);

    Ref<PeopleTierStaticModel> GetTier(int tier) const override;
    List<Ref<PeopleTierStaticModel>> GetTiers() const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

/// Tells which kinds of visitors the current island has unlocked.
class PeopleTierService : public virtual Object {
public:
    static void Describe(Type<PeopleTierService>& type);

    bool IsTierUnlocked(int tier) const;

    /// A tier's kinds come once for each generator that unlocks it, which makes them that much likelier.
    List<std::string> GetUnlockedPeople() const;

    /// Empty when nothing on this island unlocks the kind.
    std::string GetReadableRequirementForUnlockingPeople(const std::string& kind) const;

private:
    List<Ref<GeneratorModelBase>> GeneratorsOnIsland(const PeopleTierStaticModel& tier) const;
    int CountUnlockingGenerators(const PeopleTierStaticModel& tier) const;

    Inject<IPeopleTierStaticModelService> _tiers;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
