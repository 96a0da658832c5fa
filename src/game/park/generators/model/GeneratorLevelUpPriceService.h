/*
 * Declares the service that prices a ride's build and its later levels. One method takes the
 * evolution multipliers from the record, the other takes them from the caller; both get the level
 * that the ride is at now, not the one it will reach.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GeneratorStaticModelBase;
class IslandModel;

/// The price of leaving a level. That of level 0, the build, is not rounded.
class IGeneratorLevelUpPriceService : public virtual Object {
public:
    /// With the record's multipliers for the island's evolution.
    virtual double GetLevelUpPriceForLevel(int level, const std::string& generatorId,
                                           const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                           double researchMultiplier) const = 0;
    // The caller's two multipliers replace those of the record, but the costs themselves still
    // come from the record for the island's evolution. Only one of the two counts in a call:
    // buildCostMultiplier at level 0, baseCostMultiplier at other levels.
    virtual double GetLevelUpPrice(int level, const std::string& generatorId,
                                   const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                   double researchMultiplier, float buildCostMultiplier,
                                   float baseCostMultiplier) const = 0;
};

/// Level prices grow geometrically.
class GeneratorLevelUpPriceService : public IGeneratorLevelUpPriceService {
public:
    double GetLevelUpPriceForLevel(int level, const std::string& generatorId,
                                   const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                   double researchMultiplier) const override;
    double GetLevelUpPrice(int level, const std::string& generatorId, const GeneratorStaticModelBase& staticModel,
                           const IslandModel& island, double researchMultiplier, float buildCostMultiplier,
                           float baseCostMultiplier) const override;
};

} // namespace game
