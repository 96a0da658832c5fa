#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// What one calculator has captured. The save names each record's class.
class EvolutionCostsMultiplierCalculatorPersistentData : public virtual Object {
public:
    static void Describe(Type<EvolutionCostsMultiplierCalculatorPersistentData>& type);

    std::string id;
};

/// The level that a manager had when the evolution was bought.
class ManagerEvolutionCostsMultiplierCalculatorPersistentData
    : public EvolutionCostsMultiplierCalculatorPersistentData {
public:
    static void Describe(Type<ManagerEvolutionCostsMultiplierCalculatorPersistentData>& type);

    int managerInternalLevel = 0;
};

/// What all calculators have captured, as the park's save holds it.
class EvolutionCostsMultiplierPersistentData : public virtual Object {
public:
    static void Describe(Type<EvolutionCostsMultiplierPersistentData>& type);

    List<Ref<EvolutionCostsMultiplierCalculatorPersistentData>> calculators;
};

/// The share of the cost multiplier that the managers' levels bring. The levels are captured when an evolution is
/// bought, so prices do not move while it is played.
class IEvolutionCostsMultiplierSystem : public virtual Object {
public:
    /// Keeps the record for the next `Initialize`.
    virtual void LoadPersistentData(const Ref<EvolutionCostsMultiplierPersistentData>& record) = 0;

    /// Takes up the current evolution.
    virtual void Initialize() = 0;
    virtual void CalculateMultiplier() = 0;
    virtual float GetMultiplier() const = 0;

    /// Captures the levels as they are now.
    virtual void CacheCurrentData() = 0;
    virtual Ref<EvolutionCostsMultiplierPersistentData> GeneratePersistentData() const = 0;
    virtual void Dispose() = 0;
};

/// The multiplier as prices feel it.
class EvolutionCostsMultiplierUseCases : public virtual Object {
public:
    static void Describe(Type<EvolutionCostsMultiplierUseCases>& type);

    /// At least 1, and just 1 on an event island.
    float GetCostsMultiplier() const;

private:
    Inject<IEvolutionCostsMultiplierSystem> _system;
    Inject<MarketSystem> _marketSystem;
};

/// Binds the evolution-cost multiplier.
struct EvolutionCostsMultiplierModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
