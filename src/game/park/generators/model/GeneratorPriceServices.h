#pragma once

// The formulas of prices that need only a generator's record and the island. The model adds researches and floors.

#include "game/Game.h"

namespace game {

class GeneratorStaticModelBase;
class IBonusesSystem;
class ICostRebalanceService;
class MarketModel;
class MarketSystem;

/// Rounds to three significant figures, so that a price reads well: 12,345 becomes 12,300.
double RoundPrice(double price);

/// The price of leaving a level. That of level 0, the build, is not rounded.
class IGeneratorLevelUpPriceService : public virtual Object {
public:
    /// With the record's multipliers for the current evolution.
    virtual double GetLevelUpPriceForLevel(int level, const std::string& generatorId,
                                           const GeneratorStaticModelBase& staticModel, const MarketModel& marketModel,
                                           double researchMultiplier) const = 0;
    virtual double GetLevelUpPrice(int level, const std::string& generatorId,
                                   const GeneratorStaticModelBase& staticModel, const MarketModel& marketModel,
                                   double researchMultiplier, float buildCostMultiplier,
                                   float baseCostMultiplier) const = 0;
};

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

/// An entry of `salary_price` at the current evolution: a queue level, or an extra of the car park.
class IGeneratorSalaryPriceService : public virtual Object {
public:
    virtual double GetSalaryPrice(int index, const GeneratorStaticModelBase& staticModel,
                                  bool applyCostMultiplier) const = 0;
};

/// Level prices grow geometrically.
class GeneratorLevelUpPriceService : public IGeneratorLevelUpPriceService {
public:
    double GetLevelUpPriceForLevel(int level, const std::string& generatorId,
                                   const GeneratorStaticModelBase& staticModel, const MarketModel& marketModel,
                                   double researchMultiplier) const override;
    double GetLevelUpPrice(int level, const std::string& generatorId, const GeneratorStaticModelBase& staticModel,
                           const MarketModel& marketModel, double researchMultiplier, float buildCostMultiplier,
                           float baseCostMultiplier) const override;
};

/// So do speed prices.
class GeneratorSpeedLevelUpPriceService : public IGeneratorSpeedLevelUpPriceService {
public:
    double GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                        const GeneratorStaticModelBase& staticModel, const MarketModel& marketModel,
                                        double researchMultiplier) const override;
    double GetSpeedLevelUpPrice(int level, const std::string& generatorId, const GeneratorStaticModelBase& staticModel,
                                const MarketModel& marketModel, double researchMultiplier,
                                float baseCostMultiplier) const override;
};

/// Queue prices are listed one by one.
class GeneratorSalaryPriceService : public IGeneratorSalaryPriceService {
public:
    static void Describe(Type<GeneratorSalaryPriceService>& type);

    double GetSalaryPrice(int index, const GeneratorStaticModelBase& staticModel,
                          bool applyCostMultiplier) const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<ICostRebalanceService> _costRebalanceService;
    Inject<IBonusesSystem> _bonusesSystem;
};

} // namespace game
