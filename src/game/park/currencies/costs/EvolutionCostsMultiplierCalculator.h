#pragma once

#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"

namespace game {

class GameEvolutionCostsMultiplierStaticModel;
class IGeneratorManagersSystem;

enum class eEvolutionCostMultiplierType { NONE, MANAGER };
ENUM_NAMES(eEvolutionCostMultiplierType, NONE, MANAGER);

/// One thing that makes certain evolutions dearer.
class IEvolutionCostsMultiplierStaticModel : public virtual Object {
public:
    /// For the manager type, the manager's id.
    virtual const std::string& ID() const = 0;
    virtual const Map<std::string, float>& CostFactorPerEvolution() const = 0;
    virtual eEvolutionCostMultiplierType Type() const = 0;
};

/// A row of the table "evolutionCostsMultipliers". One whose lists differ in length is logged and has no factors.
class EvolutionCostsMultiplierStaticModel : public IEvolutionCostsMultiplierStaticModel {
public:
    explicit EvolutionCostsMultiplierStaticModel(const GameEvolutionCostsMultiplierStaticModel& record);

    const std::string& ID() const override { return _id; }
    const Map<std::string, float>& CostFactorPerEvolution() const override { return _factors; }
    eEvolutionCostMultiplierType Type() const override { return _type; }

private:
    std::string _id;
    eEvolutionCostMultiplierType _type;
    Map<std::string, float> _factors;
};

/// Knows which evolution is being played.
class IEvolutionCostsMultiplierEvolutionService : public virtual Object {
public:
    virtual std::string GetCurrentEvolutionId() const = 0;
};

/// Works out what one row of the table adds to the multiplier.
class IEvolutionCostsMultiplierCalculator : public virtual Object {
public:
    using Record = EvolutionCostsMultiplierCalculatorPersistentData;

    virtual const Ref<IEvolutionCostsMultiplierStaticModel>& StaticModel() const = 0;
    virtual float CalculateFactor() const = 0;
    virtual void CacheCurrentData() = 0;
    virtual Ref<Record> GeneratePersistentData() const = 0;

    /// Ignores the record of another row.
    virtual void LoadPersistentData(const Ref<Record>& record) = 0;
};

/// What all calculators share: they add nothing in an evolution that their row does not list.
class EvolutionCostsMultiplierCalculator : public IEvolutionCostsMultiplierCalculator {
public:
    static void Describe(Type<EvolutionCostsMultiplierCalculator>& type);

    explicit EvolutionCostsMultiplierCalculator(const Ref<IEvolutionCostsMultiplierStaticModel>& staticModel)
        : _staticModel(staticModel) {}

    const Ref<IEvolutionCostsMultiplierStaticModel>& StaticModel() const override { return _staticModel; }
    std::string EvolutionId() const { return _evolutionService->GetCurrentEvolutionId(); }
    float CalculateFactor() const override;
    void CacheCurrentData() override { CacheCurrentDataInternal(); }
    void LoadPersistentData(const Ref<Record>& record) override;

protected:
    virtual void CacheCurrentDataInternal() = 0;
    virtual void LoadPersistentDataInternal(const Ref<Record>& record) = 0;
    virtual float CalculateFactorWithCachedData(float factor) const = 0;

private:
    Ref<IEvolutionCostsMultiplierStaticModel> _staticModel;
    Inject<IEvolutionCostsMultiplierEvolutionService> _evolutionService;
};

/// Adds a share of the bonus that a manager gave at its captured level.
class ManagerEvolutionCostsMultiplierCalculator : public EvolutionCostsMultiplierCalculator {
public:
    using EvolutionCostsMultiplierCalculator::EvolutionCostsMultiplierCalculator;

    static void Describe(Type<ManagerEvolutionCostsMultiplierCalculator>& type);

    Ref<Record> GeneratePersistentData() const override;

protected:
    void CacheCurrentDataInternal() override;
    void LoadPersistentDataInternal(const Ref<Record>& record) override;
    float CalculateFactorWithCachedData(float factor) const override;

private:
    Inject<IGeneratorManagersSystem> _managersSystem;
    int _cachedManagerLevel = 0;
};

} // namespace game
