#pragma once

#include "game/Game.h"

namespace game {

class GeneratorStaticModelBase;
class IBonusesSystem;
class ICostRebalanceService;
class IslandModel;

/// An entry of `salary_price` at the island's evolution: a queue level, or an extra of the car park.
class IGeneratorSalaryPriceService : public virtual Object {
public:
    virtual double GetSalaryPrice(int index, const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                                  bool applyCostMultiplier) const = 0;
};

/// Queue prices are listed one by one.
class GeneratorSalaryPriceService : public IGeneratorSalaryPriceService {
public:
    static void Describe(Type<GeneratorSalaryPriceService>& type);

    double GetSalaryPrice(int index, const GeneratorStaticModelBase& staticModel, const IslandModel& island,
                          bool applyCostMultiplier) const override;

private:
    Inject<ICostRebalanceService> _costRebalanceService;
    Inject<IBonusesSystem> _bonusesSystem;
};

} // namespace game
