/*
 * Reduces the progress of the park to one state for the track, and passes on the figures which
 * that state needs. State is worked out anew on each call from the evolution service and the
 * player's currencies, and nothing is cached. The other methods forward to the service, with the
 * cost turned into resource models for display.
 */
#include "game/features/evolution/ui/EvolutionTrackUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(EvolutionTrackUIModel) {
    INJECT(_evolutionUIService, _currenciesSystem, _resourcesUIService);
}

// The order of the checks sets their priority: the end of the content, then an island already
// reached, then an unmet requirement, and the price last.
eEvolutionTrackState EvolutionTrackUIModel::State() const {
    if (IsLastEvolutionFromCurrentPark() && _evolutionUIService->IsLastIsland()) {
        return eEvolutionTrackState::COMING_SOON;
    }
    // On island 1 with island 3 already reached, the player can travel whatever the cost. On
    // island 3 itself this fails, and the next island has to be earned through the checks below.
    if (IsLastEvolutionFromCurrentPark() &&
        _evolutionUIService->CurrentIslandIndex() < _evolutionUIService->MaxIslandReachedIndex()) {
        return eEvolutionTrackState::TRAVEL;
    }
    // An empty name means that no requirement is left.
    if (!_evolutionUIService->GetNextRequirementToAccomplish().empty()) {
        return eEvolutionTrackState::REQUIREMENT;
    }
    return _currenciesSystem->HasAmount(_evolutionUIService->GetNextEvolutionCost()) ? eEvolutionTrackState::AVAILABLE
                                                                                     : eEvolutionTrackState::PRICE;
}

std::string EvolutionTrackUIModel::RequirementTitle() const {
    return _evolutionUIService->GetNextRequirementGeneratorName();
}

int EvolutionTrackUIModel::RequirementGoal() const {
    return _evolutionUIService->GetCurrentRequirementGoal();
}

int EvolutionTrackUIModel::PresentLevel() const {
    return _evolutionUIService->GetCurrentRequirementProgressAmount();
}

float EvolutionTrackUIModel::RequirementProgress() const {
    return _evolutionUIService->GetCurrentRequirementProgress();
}

List<Ref<IResourceUIModel>> EvolutionTrackUIModel::NextEvolutionCost() const {
    return ToResourceModels(_evolutionUIService->GetNextEvolutionCost(), *_resourcesUIService);
}

Ref<Sprite> EvolutionTrackUIModel::NextEvolutionIcon() const {
    return _evolutionUIService->GetNextEvolutionIcon();
}

bool EvolutionTrackUIModel::IsLastEvolutionFromCurrentPark() const {
    return _evolutionUIService->IsLastEvolutionFromCurrentPark();
}

} // namespace game
