/*
 * Works out, from one evolution id, what a page's panel shows and offers. No answer is cached: the
 * island and the index are looked up from the id on each call, and progress is read live from the
 * market system. State() is the hub. It picks the case, and the two bar getters call it again to
 * choose which bar to make. The getters for costs, icons and colours don't check the state, so a
 * caller has to ask for those that fit it.
 */
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/world_map/ui/WorldMapUISettings.h"
#include "game/features/world_map/ui/page/WorldMapProgressBarUIModels.h"
#include "game/park/currencies/eResource.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(WorldMapEvolutionInfoWidgetUIModel) {
    INJECT(_container, _staticModelProvider, _marketSystem, _evolutionUIService, _resourcesUIService, _settings);
}

WorldMapEvolutionInfoWidgetUIModel::eState WorldMapEvolutionInfoWidgetUIModel::State() const {
    // Settled first, because the island model is dereferenced just below without a null check.
    if (!_marketSystem->HasReachedIsland(IslandId())) {
        return eState::ISLAND_LOCKED;
    }
    const IslandModel& island = *_marketSystem->GetIslandModel(IslandId());
    const int index = EvolutionIndex();
    const bool isNewestIsland = _marketSystem->GetLastNonEventIslandUnlockedId() == island.id;
    // Both halves are needed: the page has to show the evolution the island stands at, and that
    // evolution has to be the island's last.
    const bool isApex = index == island.evolution && island.LastEvolutionReached();

    // With the active island at evolution 3, index 4 is the next step and goes on to
    // NextEvolutionState(), while index 5 falls through to EVOLUTION_LOCKED. On an island that
    // isn't active, index 4 is locked as well.
    if (IsEvolutionFromActiveIsland() && index == island.evolution + 1) {
        return NextEvolutionState();
    }
    // Tested before the next-island case, so that an apex already left behind, or one on the last
    // island, doesn't offer a move onwards.
    if (isApex && (!isNewestIsland || _evolutionUIService->IsLastIsland())) {
        return eState::PREV_ISLAND_APEX_EVOLUTION;
    }
    // By now an apex belongs to the newest island, and that island isn't the last.
    if (isApex && IsEvolutionFromActiveIsland()) {
        return NextIslandState();
    }
    // The apex of the newest island also ends up here when another island is the active one.
    if (isNewestIsland && index == island.evolution) {
        return eState::NEWEST_EVOLUTION;
    }
    // With the island at evolution 3, index 2 is completed and index 4 is locked. Index 3 itself
    // counts as completed when the island isn't the newest.
    return index > island.evolution ? eState::EVOLUTION_LOCKED : eState::COMPLETED_EVOLUTION;
}

std::string WorldMapEvolutionInfoWidgetUIModel::EvolutionId() const {
    return _evolutionId;
}

std::string WorldMapEvolutionInfoWidgetUIModel::IslandId() const {
    return Island().id;
}

bool WorldMapEvolutionInfoWidgetUIModel::IsEvolutionFromActiveIsland() const {
    return _marketSystem->CurrentIslandModel()->id == IslandId();
}

Ref<IProgressBarLabelModel> WorldMapEvolutionInfoWidgetUIModel::InaugurateEvolutionProgressBarModel() const {
    // The kind of bar is fixed at this moment. When the state moves on, a new model has to be
    // asked for.
    if (State() == eState::INAUGURABLE_EVOLUTION_REQUIREMENT_IN_PROGRESS) {
        return _container->Create<WorldMapInaugurateEvolutionRequirementProgressBarUIModel>();
    }
    return _container->Create<WorldMapInaugurateEvolutionProgressBarUIModel>();
}

Ref<IResourceUIModel> WorldMapEvolutionInfoWidgetUIModel::CostInaugurateEvolution() const {
    return Money(_marketSystem->GetEvolutionCost(EvolutionIndex()).First().Amount);
}

double WorldMapEvolutionInfoWidgetUIModel::NextInaugurableEvolutionMultiplier() const {
    return _evolutionUIService->GetNextEvolutionMultiplier();
}

Ref<IProgressBarLabelModel> WorldMapEvolutionInfoWidgetUIModel::InaugurateIslandProgressBarModel() const {
    // A pending requirement uses the same bar model as an evolution does; otherwise the bar
    // measures money against the next park's cost.
    if (State() == eState::INAUGURABLE_ISLAND_REQUIREMENT_IN_PROGRESS) {
        return _container->Create<WorldMapInaugurateEvolutionRequirementProgressBarUIModel>();
    }
    return _container->Create<WorldMapInaugurateIslandProgressBarUIModel>();
}

Ref<IResourceUIModel> WorldMapEvolutionInfoWidgetUIModel::CostInaugurateIsland() const {
    // Prices the park after the current one, just as WorldMapInaugurateIslandProgressBarUIModel
    // does for its maximum, so the price and the full bar agree.
    return Money(_marketSystem->GetIslandParkCost(_marketSystem->CurrentParkIndex() + 1).First().Amount);
}

Color WorldMapEvolutionInfoWidgetUIModel::NextIslandBackgroundColor() const {
    return NextIslandLook().islandTabColor;
}

Ref<Sprite> WorldMapEvolutionInfoWidgetUIModel::NextIslandIcon() const {
    return NextIslandLook().brandIcon;
}

bool WorldMapEvolutionInfoWidgetUIModel::HasClaimIslandCompletedReward() const {
    return _marketSystem->GetIslandModel(IslandId())->claimedFinishReward;
}

Ref<Sprite> WorldMapEvolutionInfoWidgetUIModel::NextEvolutionIcon() const {
    return _evolutionUIService->GetEvolutionIcon(EvolutionIndex());
}

std::string WorldMapEvolutionInfoWidgetUIModel::NextEvolutionRequirementLocalized() const {
    return Localization::GetFormatted("UI_LEVEL_UP_GENERATOR", _evolutionUIService->GetNextRequirementGeneratorName());
}

WorldMapEvolutionInfoWidgetUIModel::eState WorldMapEvolutionInfoWidgetUIModel::NextEvolutionState() const {
    // Being able to evolve wins over both waiting states. Failing that, met parameter goals mean
    // waiting for money, and unmet ones mean waiting for the requirement.
    if (_marketSystem->CanEvolveMarket()) {
        return eState::INAUGURABLE_EVOLUTION;
    }
    return _marketSystem->NextEvolutionMeetParameterGoals() ? eState::INAUGURABLE_EVOLUTION_IN_PROGRESS
                                                            : eState::INAUGURABLE_EVOLUTION_REQUIREMENT_IN_PROGRESS;
}

WorldMapEvolutionInfoWidgetUIModel::eState WorldMapEvolutionInfoWidgetUIModel::NextIslandState() const {
    if (_marketSystem->CanChangePark()) {
        return eState::INAUGURABLE_ISLAND;
    }
    // From park 2 this asks about park 3: if it is unlocked the state is in progress, otherwise
    // its requirement is still pending.
    return _marketSystem->IsIslandUnlockedByIslandParkIndex(_marketSystem->CurrentParkIndex() + 1)
               ? eState::INAUGURABLE_ISLAND_IN_PROGRESS
               : eState::INAUGURABLE_ISLAND_REQUIREMENT_IN_PROGRESS;
}

const IslandStaticModel& WorldMapEvolutionInfoWidgetUIModel::Island() const {
    // Dereferenced unchecked, so the id must belong to an evolution the provider knows.
    return *_staticModelProvider->GetIslandStaticModelFromEvolutionId(_evolutionId);
}

int WorldMapEvolutionInfoWidgetUIModel::EvolutionIndex() const {
    // A position in the island's whole list, the same scale as island.evolution, which State()
    // compares it with.
    return Island().evolutions.IndexOf(_evolutionId);
}

const IslandUISettings& WorldMapEvolutionInfoWidgetUIModel::NextIslandLook() const {
    // Counts on from this page's island, not from the current park as CostInaugurateIsland() does.
    return *_settings->GetIslandSettings(_marketSystem->GetIslandParkId(Island().index + 1));
}

Ref<IResourceUIModel> WorldMapEvolutionInfoWidgetUIModel::Money(double amount) const {
    return _resourcesUIService->GetResourceUIModel(eResource::MONEY, amount);
}

} // namespace game
