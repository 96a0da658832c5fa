/*
 * Prices a step in a generator's speed behind an interface, with one implementation whose prices
 * grow geometrically. One method takes the base cost multiplier from the record by the island's
 * evolution, the other has it passed in; the first ends in the second, so they agree whenever the
 * multipliers do.
 */
#pragma once

#include "game/Game.h"

namespace game {

// Both types are only passed by reference here, so their names are enough; code that reads their
// fields needs the full headers.
class GeneratorStaticModelBase;
class IslandModel;

/// The price of leaving a speed level.
class IGeneratorSpeedLevelUpPriceService : public virtual Object {
public:
    /// With the record's multiplier for the island's evolution.
    virtual double GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                                const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                                double researchMultiplier) const = 0;
    // With a base cost multiplier of the caller's choice in place of the record's own. The
    // island's `costMultiplier` still applies, and a level below 1 costs 0.
    virtual double GetSpeedLevelUpPrice(int level, const std::string& generatorId,
                                        const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                        double researchMultiplier, float baseCostMultiplier) const = 0;
};

/// Speed prices grow geometrically.
class GeneratorSpeedLevelUpPriceService : public IGeneratorSpeedLevelUpPriceService {
public:
    double GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                        const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                        double researchMultiplier) const override;
    double GetSpeedLevelUpPrice(int level, const std::string& generatorId, const GeneratorStaticModelBase& staticModel,
                                const IslandModel& island, double researchMultiplier,
                                float baseCostMultiplier) const override;
};

} // namespace game
