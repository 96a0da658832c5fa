/*
 * Works out how many stars the vault can hold and buys its next level. The settings table gives
 * the base capacity and a list of spins, while the premium research gives the current level and
 * its bonus. That level is also the index of the spin that pays for the next one, so cost,
 * resource and purchase all go through the same lookup. A purchase launches the spin and then
 * reports the larger capacity.
 */
#include "game/features/orders/OrderStarsService.h"

#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/features/figures/PremiumResearchController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/orders/OrderEventEmitter.h"
#include "game/features/orders/OrderStaticModelsRepository.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(OrderStarsService) {
    INJECT(_repository, _emitter, _premiumResearchSystem, _staticModel, _spinsAdapter);
}

int OrderStarsService::GetStartStars() const {
    return _repository->GetOrderSettingsStaticModel()->OrderStartStars();
}

int OrderStarsService::GetStarBaseCapacity() const {
    return _repository->GetOrderSettingsStaticModel()->OrderBaseStarCapacity();
}

int OrderStarsService::GetBonusCapacity(int levelsAhead) const {
    const Ref<PremiumResearchController> research = FindResearch();
    const int level = research ? research->CurrentLevel() + levelsAhead : 0;
    // At level 2, one level ahead asks for the bonus of level 3. Level 0 has no bonus, and neither
    // has a missing research, however far ahead one looks.
    return level > 0 ? RoundToInt(research->GetBonusInLevel(level)) : 0;
}

int OrderStarsService::GetStarCapacityLevel() const {
    const Ref<PremiumResearchController> research = FindResearch();
    return research ? research->CurrentLevel() : 0;
}

bool OrderStarsService::IsCapacityAtMaxLevel() const {
    const Ref<PremiumResearchController> research = FindResearch();
    return research && research->IsAtMaxLevel();
}

bool OrderStarsService::CanExpandCapacity() const {
    // With no spin left, the cost is 0 and the resource is empty, so expansion is refused here
    // too.
    return FindResearch() && !IsCapacityAtMaxLevel() && GetCurrentExpandCapacityCost() >= 1 &&
           !GetCurrentExpandCapacityResource().empty();
}

int OrderStarsService::GetCurrentExpandCapacityCost() const {
    const Ref<GachaSpinStaticModel> spin = FindCurrentSpin();
    return spin ? spin->amount : 0;
}

std::string OrderStarsService::GetCurrentExpandCapacityResource() const {
    const Ref<GachaSpinStaticModel> spin = FindCurrentSpin();
    return spin ? spin->resource : "";
}

void OrderStarsService::ExpandCapacity(const Action<>& onSuccess, const Action<>& onFail) {
    const Ref<GachaSpinStaticModel> spin = FindCurrentSpin();
    // Without a spin for this level the caller hears of the failure at once, and nothing is
    // launched.
    if (!spin) {
        onFail();
        return;
    }
    const auto onExpanded = [this, onSuccess](const GalvoraSpinsAdapter::Prizes&) {
        // The caller's callback runs before the emitter refreshes the board and the building.
        onSuccess();
        _emitter->OnStarCapacityExpanded();
    };
    // The spin reports failure with a number, which is dropped, as the caller's callback takes
    // none.
    _spinsAdapter->LaunchSpin(spin->id, {this, onExpanded}, {this, [onFail](int) { onFail(); }});
}

Ref<PremiumResearchController> OrderStarsService::FindResearch() const {
    const Ref<ResearchTypeController> researches =
        _premiumResearchSystem->GetResearchTypeController(eResearchType::ORDER_STAR_CAPACITY);
    return researches ? researches->FindResearch("") : nullptr;
}

Ref<GachaSpinStaticModel> OrderStarsService::FindCurrentSpin() const {
    const List<std::string> spins = _repository->GetOrderSettingsStaticModel()->OrderStarCapacitySpins();
    const int level = GetStarCapacityLevel();
    // With two spins, level 0 takes the first, level 1 the second, and level 2 gives null. The
    // level is 0 without a research, which takes the first spin.
    return level < spins.Count() ? _staticModel->GetGachaSpin(spins[level]) : nullptr;
}

} // namespace game
