/*
 * Turns one row of the table into the number it adds to the cost multiplier. The static model
 * pairs evolution ids with factors, and the base calculator looks up the factor of the current
 * evolution and hands it to its subclass. The manager subclass multiplies it by the bonus of a
 * captured level, which comes either from `CacheCurrentData` or from a saved record. Until one of
 * them has supplied a level it is 0, and the row adds nothing.
 */
#include "game/park/currencies/costs/EvolutionCostsMultiplierCalculator.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/currencies/costs/GameEvolutionCostsMultiplierStaticModel.h"

namespace game {

EvolutionCostsMultiplierStaticModel::EvolutionCostsMultiplierStaticModel(
    const GameEvolutionCostsMultiplierStaticModel& record)
    : _id(record.id),
      _type(ParseEnum<eEvolutionCostMultiplierType>(record.type).value_or(eEvolutionCostMultiplierType::NONE)) {
    // A type name that does not parse ends up as `NONE` too, and such a row keeps an empty factor
    // map.
    if (_type == eEvolutionCostMultiplierType::NONE) {
        return;
    }
    if (record.evolution_factor.Count() != record.evolution_ids.Count()) {
        Debug::LogErrorFormat(
            "#EvolutionCosts# Evolution factor({0}) and evolution IDs({1}) arrays do not have same length",
            record.evolution_factor.Count(), record.evolution_ids.Count());
        return;
    }
    // The lists are paired by position: ids {a, b} with factors {0.5, 0.2} give a 0.5 and b 0.2.
    for (int index = 0; index < record.evolution_ids.Count(); ++index) {
        _factors.Set(record.evolution_ids[index], record.evolution_factor[index]);
    }
}

DESCRIBE(EvolutionCostsMultiplierCalculator) {
    INJECT(_evolutionService);
}

float EvolutionCostsMultiplierCalculator::CalculateFactor() const {
    const float* factor = _staticModel->CostFactorPerEvolution().Find(EvolutionId());
    return factor ? CalculateFactorWithCachedData(*factor) : 0;
}

// The subclass hook can rely on a record that is not null and carries this row's id.
void EvolutionCostsMultiplierCalculator::LoadPersistentData(const Ref<Record>& record) {
    if (record && record->id == _staticModel->ID()) {
        LoadPersistentDataInternal(record);
    }
}

DESCRIBE(ManagerEvolutionCostsMultiplierCalculator) {
    INJECT(_managersSystem);
}

// Saves the captured level rather than the manager's present one, so a reload leads to the same
// multiplier.
Ref<EvolutionCostsMultiplierCalculatorPersistentData>
ManagerEvolutionCostsMultiplierCalculator::GeneratePersistentData() const {
    const auto record = New<ManagerEvolutionCostsMultiplierCalculatorPersistentData>();
    record->id = StaticModel()->ID();
    record->managerInternalLevel = _cachedManagerLevel;
    return record;
}

void ManagerEvolutionCostsMultiplierCalculator::CacheCurrentDataInternal() {
    const Ref<IGeneratorManagerController> manager = _managersSystem->Find(StaticModel()->ID());
    if (!manager) {
        // Overwrites an earlier capture, so a manager that is not found counts as level 0.
        _cachedManagerLevel = 0;
        return;
    }
    _cachedManagerLevel = manager->Model()->Level();
    Debug::LogFormat("Cached current data: <color=#00FF00>generator manager level cached as {0}</color>",
                     _cachedManagerLevel);
}

void ManagerEvolutionCostsMultiplierCalculator::LoadPersistentDataInternal(const Ref<Record>& record) {
    const auto managerRecord = record.As<ManagerEvolutionCostsMultiplierCalculatorPersistentData>();
    if (!managerRecord) {
        Debug::LogError("#ManagerEvolutionCosts# Could not cast persistent data to correct type.");
        return;
    }
    _cachedManagerLevel = managerRecord->managerInternalLevel;
}

// The manager is still needed here, because its model turns the captured level into a bonus. A
// bonus of 2 at that level with a factor of 0.5 adds 1, however far the manager has risen since.
float ManagerEvolutionCostsMultiplierCalculator::CalculateFactorWithCachedData(float factor) const {
    const Ref<IGeneratorManagerController> manager = _managersSystem->Find(StaticModel()->ID());
    if (!manager) {
        return 0;
    }
    if (_cachedManagerLevel == 0) {
        Debug::Log("Cached calculated multiplier: <color=#FF0000> cached manager level = 0</color>");
        return 0;
    }
    const float multiplier = manager->Model()->GetBonusValue(_cachedManagerLevel) * factor;
    Debug::LogFormat("Cached calculated multiplier: <color=#00FFFF> multiplier {0}</color>", multiplier);
    return multiplier;
}

} // namespace game
