// The timed constructions, as the menus reach them through the market.

#include "game/park/construction/ConstructionTimeUseCases.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

// Goes to the timer system by zone and needs no generator model, where the two queries below read
// the model and therefore answer false for a zone without one.
bool MarketSystem::IsAnyConstructionInProgress(const std::string& zone) const {
    return _constructionTimeSystem->IsConstructionInProgress(zone);
}

bool MarketSystem::IsFirstBuildConstructionInProgress(const std::string& zone) const {
    // The result is null for a zone without a generator, so the test below has to come before the
    // call on it.
    const Ref<GeneratorModelBase> generator = GetGeneratorModel(zone);
    return generator && generator->IsFirstBuildConstructionInProgress();
}

bool MarketSystem::IsConstructionMilestoneInProgress(const std::string& zone) const {
    const Ref<GeneratorModelBase> generator = GetGeneratorModel(zone);
    return generator && generator->IsConstructionMilestoneInProgress();
}

bool MarketSystem::RequiresFirstBuildConstruction(const std::string& zone) const {
    const Ref<GeneratorModelBase> generator = GetGeneratorModel(zone);
    return generator && generator->RequiresFirstBuildConstruction();
}

int MarketSystem::GetGeneratorLevel(const std::string& zone) const {
    const Ref<GeneratorModelBase> generator = GetGeneratorModel(zone);
    // A zone without a generator reads as 0, so a caller cannot tell it from a generator whose
    // level is 0.
    return generator ? generator->Level() : 0;
}

bool MarketSystem::CanPurchaseStartConstruction(const std::string& zone) const {
    // These are the same arguments as in the purchase below, so that the check and the purchase
    // concern the same single level. Change both together.
    return _constructionTimeUseCases->CanPurchaseStartConstruction(zone, /*setPrice=*/false, 0, /*levelsAmount=*/1);
}

bool MarketSystem::TryToPurchaseStartConstruction(const std::string& zone) {
    return _constructionTimeUseCases->TryToPurchaseStartConstruction(zone, /*setPrice=*/false, 0, /*levelsAmount=*/1);
}

int MarketSystem::GetConstructionRemainingTime(const std::string& zone) const {
    return _constructionTimeSystem->GetConstructionRemainingTime(zone);
}

int MarketSystem::GetConstructionGemsCost(const std::string& zone) const {
    return _constructionTimeSystem->GetConstructionGemsCost(zone);
}

void MarketSystem::FinishConstructionWithGems(const std::string& zone, const Action<>& onSuccess,
                                              const Action<>& onFail) {
    // Nothing is returned here: both callbacks are handed on, and the caller learns the outcome
    // through them.
    _constructionTimeUseCases->FinishConstructionWithGems(zone, onSuccess, onFail);
}

} // namespace game
