#pragma once

#include "game/park/visitors/people/PeopleTierStaticModel.h"

namespace game {

class GeneratorModelBase;
class IPeopleTierStaticModelService;
class MarketSystem;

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
