#pragma once

#include "game/park/currencies/costs/EvolutionCostsMultiplierCalculator.h"

namespace game {

/// The rows of the table that apply in an evolution.
class IEvolutionCostsMultiplierStaticModelProvider : public virtual Object {
public:
    virtual List<Ref<IEvolutionCostsMultiplierStaticModel>>
    GetCostsMultipliersForEvolution(const std::string& evolutionId) const = 0;
};

/// Makes the calculator of a row; none for a row of an unknown type.
class IEvolutionCostsMultiplierCalculatorFactory : public virtual Object {
public:
    virtual Ref<IEvolutionCostsMultiplierCalculator>
    Create(const Ref<IEvolutionCostsMultiplierStaticModel>& staticModel) = 0;
};

/// The multiplier of one evolution.
class IEvolutionCostsMultiplierController : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void LoadPersistentData(const Ref<EvolutionCostsMultiplierPersistentData>& record) = 0;
    virtual void CalculateMultiplier() = 0;
    virtual float GetMultiplier() const = 0;
    virtual void CacheCurrentData() = 0;
    virtual Ref<EvolutionCostsMultiplierPersistentData> GeneratePersistentData() const = 0;
    virtual void Dispose() = 0;
};

/// Sums up the calculators of the evolution that was current when it was initialised.
class EvolutionCostsMultiplierController : public IEvolutionCostsMultiplierController {
public:
    static void Describe(Type<EvolutionCostsMultiplierController>& type);

    void Initialize() override;
    void LoadPersistentData(const Ref<EvolutionCostsMultiplierPersistentData>& record) override;
    void CalculateMultiplier() override;
    float GetMultiplier() const override { return _multiplier; }
    void CacheCurrentData() override;
    Ref<EvolutionCostsMultiplierPersistentData> GeneratePersistentData() const override;
    void Dispose() override { _calculators.Clear(); }

private:
    Inject<IEvolutionCostsMultiplierStaticModelProvider> _staticModelProvider;
    Inject<IEvolutionCostsMultiplierCalculatorFactory> _calculatorFactory;
    Inject<IEvolutionCostsMultiplierEvolutionService> _evolutionService;
    Map<std::string, Ref<IEvolutionCostsMultiplierCalculator>> _calculators;
    float _multiplier = 1;
};

} // namespace game
