#pragma once

#include "game/Game.h"

namespace game {

class GeneratorStaticModelBase;
class MarketModel;

/// The price of leaving a speed level.
class IGeneratorSpeedLevelUpPriceService : public virtual Object {
public:
    /// With the record's multiplier for the current evolution.
    virtual double GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                                const GeneratorStaticModelBase& staticModel,
                                                const MarketModel& marketModel, double researchMultiplier) const = 0;
    virtual double GetSpeedLevelUpPrice(int level, const std::string& generatorId,
                                        const GeneratorStaticModelBase& staticModel, const MarketModel& marketModel,
                                        double researchMultiplier, float baseCostMultiplier) const = 0;
};

/// Speed prices grow geometrically.
class GeneratorSpeedLevelUpPriceService : public IGeneratorSpeedLevelUpPriceService {
public:
    double GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                        const GeneratorStaticModelBase& staticModel, const MarketModel& marketModel,
                                        double researchMultiplier) const override;
    double GetSpeedLevelUpPrice(int level, const std::string& generatorId, const GeneratorStaticModelBase& staticModel,
                                const MarketModel& marketModel, double researchMultiplier,
                                float baseCostMultiplier) const override;
};

} // namespace game
