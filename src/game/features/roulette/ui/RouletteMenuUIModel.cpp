/*
 * Answers the menu's questions from the live roulette system and keeps no values of its own, so a
 * model fetched once stays current while the menu is open.
 */
#include "game/features/roulette/ui/RouletteMenuUIModel.h"

#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"
#include "game/features/roulette/RouletteStaticModelsRepository.h"
#include "game/features/roulette/ui/UIRouletteModel.h"

namespace game {

DESCRIBE(RouletteMenuUIModel) {
    INJECT(_container, _rouletteSystem);
}

// Makes a new wheel model on each call, so a caller that needs the same one again has to keep it.
Ref<IUIRouletteModel> RouletteMenuUIModel::rouletteModel() const {
    return _container->Create<UIRouletteModel>();
}

bool RouletteMenuUIModel::IsAvailable() const {
    return _rouletteSystem->IsAvailable();
}

bool RouletteMenuUIModel::HasPaidSpin() const {
    return _rouletteSystem->HasPaidSpin();
}

float RouletteMenuUIModel::GemsCost() const {
    const Ref<IRouletteTierStaticModel> tier = _rouletteSystem->GetCurrentTierTemplate();
    // Finds the gem entry by its type, then asks for the price under that entry's own name. If it
    // is the second entry and the amounts are 1 and 50, the result is 50.
    const auto isGems = [](const std::string& name) {
        return RoulettePurchaseUtils::ToPurchaseType(name) == eRoulettePurchaseType::Gems;
    };
    return tier ? _rouletteSystem->GetActivationCost(tier->ResourceNameActivationCost().FindOrDefault(isGems)) : 0;
}

// With 5 wheels and index 2 there are 3 left, and at index 5 there are none.
int RouletteMenuUIModel::AvailableSpins() const {
    return TotalSpins() - _rouletteSystem->CurrentTierIndex();
}

int RouletteMenuUIModel::TotalSpins() const {
    return _rouletteSystem->TotalTierIndex();
}

int RouletteMenuUIModel::TimeToNextRefresh() const {
    return _rouletteSystem->GetSecondsToNextSpin();
}

bool RouletteMenuUIModel::HasPurchaseType(eRoulettePurchaseType kind) const {
    const Ref<IRouletteTierStaticModel> tier = _rouletteSystem->GetCurrentTierTemplate();
    // Works the other way round from GemsCost: the kind becomes a table id, which is then looked
    // up among the tier's names.
    return tier && tier->ResourceNameActivationCost().Contains(RoulettePurchaseUtils::ToStaticId(kind));
}

} // namespace game
