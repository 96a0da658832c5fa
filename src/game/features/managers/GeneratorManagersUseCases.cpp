/*
 * Tells whether a manager can be levelled up, what is still lacking and what bonus it gives, and
 * carries out the level-up. The checks build on one another: LevelUpManager relies on CanLevelUp,
 * which adds the price in discovery points to the test of fragments and maximum level. Models are
 * fetched by id at each call, so the answers follow the current state.
 */
#include "game/features/managers/GeneratorManagersUseCases.h"

#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"

namespace game {

namespace {

std::string DiscoveryPointsId() {
    return ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS);
}

} // namespace

DESCRIBE(GeneratorManagersUseCases) {
    INJECT(_currenciesSystem, _managersSystem, _conversorsUseCases);
}

bool GeneratorManagersUseCases::HasEnoughtFragmentsToLevelUp(const std::string& managerId) const {
    const Ref<IGeneratorManagerModel> manager = FindModel(managerId);
    // False at the maximum level too, however many fragments are held.
    return manager && manager->CanLevelUp() && manager->HasEnoughtFragmentsToLevelUp();
}

bool GeneratorManagersUseCases::CanLevelUp(const std::string& managerId) const {
    // The first test fails for an unknown manager, so the model on the next line is read only when
    // there is one.
    return HasEnoughtFragmentsToLevelUp(managerId) &&
           _currenciesSystem->GetAmount(DiscoveryPointsId()) >= FindModel(managerId)->DiscoveryPointsLevelUpCost();
}

void GeneratorManagersUseCases::LevelUpManager(const std::string& managerId) {
    if (!CanLevelUp(managerId)) {
        return;
    }
    const Ref<IGeneratorManagerController> manager = _managersSystem->Find(managerId);
    // Both prices are taken before LevelUp, while the model still stands at the level being paid
    // for; LevelUp itself charges nothing.
    _currenciesSystem->Subtract(DiscoveryPointsId(), manager->Model()->DiscoveryPointsLevelUpCost(),
                                {managerId, "LEVEL"});
    manager->RemoveFragments(ToInt(manager->Model()->FragmentsLevelUpCost()));
    manager->LevelUp();
}

int GeneratorManagersUseCases::GetGemsCostToLevelUp(const std::string& managerId) const {
    const Ref<IGeneratorManagerModel> manager = FindModel(managerId);
    if (!manager) {
        return 0;
    }
    Map<std::string, double> fragments;
    // Only a shortfall is entered. With 14 of 20 fragments and 650 of 500 points, the fragments
    // map holds 6 under the manager's id and the resources map stays empty.
    if (const double missing = manager->FragmentsLevelUpCost() - manager->Fragments(); missing > 0) {
        fragments.Add(managerId, missing);
    }
    Map<eResource, double> resources;
    const double pointsOwned = _currenciesSystem->GetAmount(DiscoveryPointsId());
    if (const double missing = manager->DiscoveryPointsLevelUpCost() - pointsOwned; missing > 0) {
        resources.Add(eResource::DISCOVERY_POINTS, missing);
    }
    return _conversorsUseCases->CalculateConvertPrize(fragments, resources);
}

float GeneratorManagersUseCases::GetCurrentTotalBonus(const std::string& managerId) const {
    const Ref<IGeneratorManagerModel> manager = FindModel(managerId);
    return manager ? manager->BonusValue() : 0;
}

float GeneratorManagersUseCases::GetNextTotalBonus(const std::string& managerId) const {
    const Ref<IGeneratorManagerModel> manager = FindModel(managerId);
    // For a manager not yet hired, at level 0, this is the bonus of level 1.
    return manager ? manager->GetBonusValue(manager->Level() + 1) : 0;
}

Ref<IGeneratorManagerModel> GeneratorManagersUseCases::FindModel(const std::string& managerId) const {
    const Ref<IGeneratorManagerController> manager = _managersSystem->Find(managerId);
    return manager ? manager->Model() : nullptr;
}

} // namespace game
