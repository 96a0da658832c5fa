/*
 * Adds up what the rows of one evolution contribute. `Initialize` builds the calculators,
 * `LoadPersistentData` or `CacheCurrentData` gives them their levels, and `CalculateMultiplier`
 * stores the sum that `GetMultiplier` returns. New levels do not show in the multiplier until it
 * is calculated again.
 */
#include "game/park/currencies/costs/EvolutionCostsMultiplierController.h"

namespace game {

DESCRIBE(EvolutionCostsMultiplierController) {
    INJECT(_staticModelProvider, _calculatorFactory, _evolutionService);
}

void EvolutionCostsMultiplierController::Initialize() {
    const std::string evolutionId = _evolutionService->GetCurrentEvolutionId();
    for (const auto& staticModel : _staticModelProvider->GetCostsMultipliersForEvolution(evolutionId)) {
        // The factory returns null for a type it does not know, and that row is left out.
        if (const auto calculator = _calculatorFactory->Create(staticModel)) {
            _calculators.Add(staticModel->ID(), calculator);
        }
    }
}

void EvolutionCostsMultiplierController::LoadPersistentData(const Ref<EvolutionCostsMultiplierPersistentData>& record) {
    if (!record) {
        return;
    }
    for (const auto& entry : record->calculators) {
        // Records are matched by id, so one whose row does not apply in this evolution is skipped.
        if (const auto calculator = _calculators.GetOr(entry->id)) {
            calculator->LoadPersistentData(entry);
        }
    }
}

void EvolutionCostsMultiplierController::CalculateMultiplier() {
    // Starting from 1 makes the contributions add up instead of multiplying: 0.5 and 0.25 give
    // 1.75.
    _multiplier = 1;
    for (const auto& [id, calculator] : _calculators) {
        _multiplier += calculator->CalculateFactor();
    }
}

void EvolutionCostsMultiplierController::CacheCurrentData() {
    for (const auto& [id, calculator] : _calculators) {
        calculator->CacheCurrentData();
    }
}

Ref<EvolutionCostsMultiplierPersistentData> EvolutionCostsMultiplierController::GeneratePersistentData() const {
    const auto record = New<EvolutionCostsMultiplierPersistentData>();
    for (const auto& [id, calculator] : _calculators) {
        record->calculators.Add(calculator->GeneratePersistentData());
    }
    return record;
}

} // namespace game
