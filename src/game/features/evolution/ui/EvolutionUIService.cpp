/*
 * Turns the state of the market and its static tables into what evolution screens show: indices,
 * prices, names, pictures and the requirement that still blocks the next step. Nothing is cached,
 * so an answer reflects the market at the moment of the call. Two branches recur: on an island's
 * last evolution the next step becomes the following island, and on an event island many names and
 * pictures come from the rotating event service instead of the tables. The requirement getters end
 * in FirstUnmet, which compares live statistics with the goals of an evolution or island.
 */
#include "game/features/evolution/ui/EvolutionUIService.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

namespace {

// Removing this prefix from a statistic leaves a ride's id, which FirstUnmet looks up in the
// market and GetNextRequirementGeneratorName translates.
constexpr std::string_view LevelStatisticPrefix = QuestConstants::REACHLEVEL_PREFIX;

// The upper bound is applied before the zero, so an empty table, whose maxIndex is -1, yields 0
// and not -1. With maxIndex 4, an index of 7 becomes 4 and -2 becomes 0.
int Clamped(int index, int maxIndex) {
    return std::max(std::min(index, maxIndex), 0);
}

// Empty both for a null evolution and for one that brings no ride. Callers test for emptiness to
// choose their fallback, so they need no null check of their own.
std::string FirstNewRideOf(const Ref<MarketEvolutionModel>& evolution) {
    return evolution && !evolution->newGenerator.IsEmpty() ? evolution->newGenerator.First() : "";
}

} // namespace

BIND_UI_SERVICE(IEvolutionUIService, EvolutionUIService);

DESCRIBE(EvolutionUIService) {
    INJECT(_marketSystem, _marketStaticModelProvider, _assetProvider, _questRelatedRotatingEventUIService);
}

float IEvolutionUIService::GetRequirementValueToUnlockEvolution(int evolutionIndex) const {
    return GetRequirementToUnlockEvolution(evolutionIndex).goal;
}

double IEvolutionUIService::GetRequirementEvolutionCurrentValue(int evolutionIndex) const {
    return GetRequirementToUnlockEvolution(evolutionIndex).currentValue;
}

float IEvolutionUIService::GetRequirementValueToUnlockIsland(int islandIndex) const {
    return GetRequirementToUnlockIsland(islandIndex).goal;
}

double IEvolutionUIService::GetRequirementIslandCurrentValue(int islandIndex) const {
    return GetRequirementToUnlockIsland(islandIndex).currentValue;
}

int EvolutionUIService::CurrentEvolutionIndex() const {
    return _marketSystem->CurrentIslandModel()->evolution;
}

int EvolutionUIService::CurrentIslandIndex() const {
    return _marketSystem->GetCurrentIndexIslandPark();
}

// The last index and not the count: five islands give 4, and an empty table gives -1, which
// Clamped later turns into 0.
int EvolutionUIService::MaxIslandIndex() const {
    return _marketStaticModelProvider->GetNoEventIslands().Count() - 1;
}

int EvolutionUIService::MaxIslandReachedIndex() const {
    return _marketSystem->GetNonEventIndexIslandPark(_marketSystem->GetLastNonEventIslandUnlockedId());
}

bool EvolutionUIService::IsLastIsland() const {
    return CurrentIslandIndex() >= MaxIslandIndex();
}

// Decides whether cost, icon and requirement refer to the next evolution or to the next island.
// MaxEvolutionLevel is used as an index, so it must stay the last valid one and not become a
// count.
bool EvolutionUIService::IsLastEvolutionFromCurrentPark() const {
    return CurrentEvolutionIndex() == _marketSystem->MaxEvolutionLevel();
}

bool EvolutionUIService::IsNextEvolutionReady() const {
    return _marketSystem->CanEvolveMarket();
}

// With a maximum of 4, index 3 leads to 4 and index 4 starts again at 0.
int EvolutionUIService::GetNextEvolutionIndex(int referenceIndex) const {
    return referenceIndex < _marketSystem->MaxEvolutionLevel() ? referenceIndex + 1 : 0;
}

// The reverse of GetNextEvolutionIndex: with a maximum of 4, index 0 leads back to 4.
int EvolutionUIService::GetPrevEvolutionIndex(int referenceIndex) const {
    return referenceIndex > 0 ? referenceIndex - 1 : _marketSystem->MaxEvolutionLevel();
}

List<CurrencyAmount> EvolutionUIService::GetNextEvolutionCost() const {
    return IsLastEvolutionFromCurrentPark() ? _marketSystem->GetIslandParkCost(CurrentIslandIndex() + 1)
                                            : _marketSystem->GetEvolutionCost(CurrentEvolutionIndex() + 1);
}

Ref<Sprite> EvolutionUIService::GetNextEvolutionIcon() const {
    return IsLastEvolutionFromCurrentPark() ? GetIslandIcon(GetIslandId(CurrentIslandIndex() + 1))
                                            : GetEvolutionIcon(CurrentEvolutionIndex() + 1);
}

double EvolutionUIService::GetNextEvolutionMultiplier() const {
    return _marketSystem->GetEvolutionMultiplier(GetNextEvolutionIndex(CurrentEvolutionIndex()));
}

std::string EvolutionUIService::GetEvolutionName(int evolutionIndex) const {
    return GetEvolutionName(CurrentIslandId(), evolutionIndex);
}

// Tries the world name when that test is on, then the name of the first new ride, and last the
// evolution's own title.
std::string EvolutionUIService::GetEvolutionName(const std::string& islandId, int evolutionIndex) const {
    const Ref<MarketEvolutionModel> evolution =
        _marketStaticModelProvider->GetEvolutionModelByLevel(islandId, evolutionIndex);
    // The null check guards the use of the id. A null evolution falls through, which
    // FirstNewRideOf accepts. An id of "evo_2" would be looked up as "EVO_2_WORLD_NAME".
    if (evolution && TestABUtils::WorldMap()) {
        return Localization::Get(ToUpper(evolution->id) + WORLD_NAME_SUFFIX, "EVOLUTIONS");
    }
    const std::string ride = FirstNewRideOf(evolution);
    return ride.empty() ? GetEvolutionIslandName(evolutionIndex) : Localization::Get(ToUpper(ride), "SHOPS");
}

// On an event island the index plays no part, since the name is that of the event's ride.
// Elsewhere an index out of range gives the title of the nearest evolution.
std::string EvolutionUIService::GetEvolutionIslandName(int evolutionIndex) const {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        return _questRelatedRotatingEventUIService->GetRideName(EventRideId());
    }
    return Localization::Get(TITLE_PREFIX + ToUpper(ClampedEvolution(evolutionIndex)->id), "EVOLUTIONS");
}

// An evolution without a new ride has a description only on an event island; otherwise the text is
// empty.
std::string EvolutionUIService::GetEvolutionDescription(int evolutionIndex) const {
    if (const std::string ride = FirstNewRideOf(ClampedEvolution(evolutionIndex)); !ride.empty()) {
        return Localization::Get(Format(EVOLUTION_DESC_FORMAT, ToUpper(ride)), "PRODUCTS");
    }
    return _marketSystem->IsCurrentIslandEventIsland() ? _questRelatedRotatingEventUIService->GetRideDesc(EventRideId())
                                                       : "";
}

// Looks for the ride before anything else, so it still names the ride under the world map test,
// where GetEvolutionName would give the world's name.
std::string EvolutionUIService::GetNewRideNameForEvolution(const std::string& islandId, int evolutionIndex) const {
    const std::string ride =
        FirstNewRideOf(_marketStaticModelProvider->GetEvolutionModelByLevel(islandId, evolutionIndex));
    return ride.empty() ? GetEvolutionName(islandId, evolutionIndex) : Localization::Get(ToUpper(ride), "SHOPS");
}

// Picks between the evolution's own small picture and the icon of the ride it brings. The result
// is null when the island is unknown or neither picture can be found, so callers must allow for
// that.
Ref<Sprite> EvolutionUIService::GetEvolutionIcon(const std::string& islandId, int evolutionIndex) const {
    const Ref<IslandStaticModel> island = _marketStaticModelProvider->GetIslandStaticModel(islandId);
    if (!island) {
        return nullptr;
    }
    // Asks about the island passed in, which need not be the one the player is on.
    if (island->is_event_island) {
        return _questRelatedRotatingEventUIService->GetEventRideSmallSprite(EventRideId());
    }
    // The limit comes from this island's own evolutions. ClampedEvolution would not do here,
    // because it works with the current island's maximum.
    const Ref<MarketEvolutionModel> evolution = _marketStaticModelProvider->GetEvolutionModelByLevel(
        islandId, Clamped(evolutionIndex, island->evolutions.Count() - 1));
    // Normally the new ride stands for the evolution. The evolution's own picture takes over when
    // the world map test is on or when there is no ride to show.
    const bool showsItself = TestABUtils::WorldMap() || evolution->newGenerator.IsEmpty();
    if (showsItself && !evolution->smallIcon.empty()) {
        // A picture that fails to load is no dead end: control goes on to the ride's icon below.
        if (Ref<Sprite> icon = _assetProvider->ProvideResourceByName(evolution->smallIcon)) {
            return icon;
        }
    }
    const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModelByEvolutionID(islandId, evolution->id);
    return ride ? _assetProvider->ProvideResourceByName(ride->IconName()) : nullptr;
}

Ref<Sprite> EvolutionUIService::GetEvolutionIcon(int evolutionIndex) const {
    return GetEvolutionIcon(CurrentIslandId(), evolutionIndex);
}

// Uses the evolution's icon field, where GetEvolutionIcon uses smallIcon, and the event's full
// sprite in place of the small one.
Ref<Sprite> EvolutionUIService::GetEvolutionDioramaIcon(int evolutionIndex) const {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        return _questRelatedRotatingEventUIService->GetEventRideSprite(EventRideId());
    }
    return _assetProvider->ProvideResourceByName(ClampedEvolution(evolutionIndex)->icon);
}

// The order of the table's keys defines the island indices. Changing that order would shift the
// islands that every index in this service refers to.
std::string EvolutionUIService::GetIslandId(int islandIndex) const {
    const List<std::string> ids = _marketStaticModelProvider->GetNoEventIslands().Keys();
    return ids.HasIndex(islandIndex) ? ids[islandIndex] : "";
}

// Clamps first, so an index past either end gives the name of the first or last island.
std::string EvolutionUIService::GetIslandName(int islandIndex) const {
    return GetIslandName(GetIslandId(Clamped(islandIndex, MaxIslandIndex())));
}

// The world map test builds the key from the id alone, without consulting the table. Otherwise the
// table's name field is itself the localization key, and an unknown island gives an empty name.
std::string EvolutionUIService::GetIslandName(const std::string& islandId) const {
    if (TestABUtils::WorldMap()) {
        return Localization::Get(ToUpper(islandId) + WORLD_NAME_SUFFIX, "ISLANDS");
    }
    const Ref<IslandStaticModel> island = _marketStaticModelProvider->GetIslandStaticModel(islandId);
    return island ? Localization::Get(island->name) : "";
}

Ref<Sprite> EvolutionUIService::GetIslandIllustration(int islandIndex) const {
    return GetIslandIllustration(GetIslandId(Clamped(islandIndex, MaxIslandIndex())));
}

// The island's icon name completes the illustration's path, so renaming the icon in the table
// changes which illustration is loaded as well.
Ref<Sprite> EvolutionUIService::GetIslandIllustration(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = _marketStaticModelProvider->GetIslandStaticModel(islandId);
    return island ? _assetProvider->ProvideResourceByName(PARK_ILLUSTRATION_PREFIX + island->icon) : nullptr;
}

Ref<Sprite> EvolutionUIService::GetIslandIcon(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = _marketStaticModelProvider->GetIslandStaticModel(islandId);
    return island ? _assetProvider->ProvideResourceByName(island->icon) : nullptr;
}

int EvolutionUIService::GetCurrentRequirementGoal() const {
    return ToInt(NextRequirement().goal);
}

int EvolutionUIService::GetCurrentRequirementProgressAmount() const {
    return ToInt(NextRequirement().currentValue);
}

// Level 5 of a goal of 20 gives 0.25. A goal of 0 means nothing is missing, so the result is 1,
// which also avoids a division by zero.
float EvolutionUIService::GetCurrentRequirementProgress() const {
    const int goal = GetCurrentRequirementGoal();
    return goal > 0 ? static_cast<float>(GetCurrentRequirementProgressAmount()) / static_cast<float>(goal) : 1;
}

std::string EvolutionUIService::GetNextRequirementToAccomplish() const {
    return NextRequirement().statistic;
}

// A statistic without the level prefix is used whole as the localization key. The early return
// keeps an empty statistic from being looked up.
std::string EvolutionUIService::GetNextRequirementGeneratorName() const {
    const std::string statistic = GetNextRequirementToAccomplish();
    if (statistic.empty()) {
        return {};
    }
    return Localization::Get(statistic.starts_with(LevelStatisticPrefix) ? statistic.substr(LevelStatisticPrefix.size())
                                                                         : statistic,
                             "SHOPS");
}

// An evolution that does not exist gives the same empty result as one whose requirements are met,
// so callers cannot tell the two apart.
OpenRequirement EvolutionUIService::GetRequirementToUnlockEvolution(int evolutionIndex) const {
    const Ref<MarketEvolutionModel> evolution = _marketSystem->GetEvolutionModel(evolutionIndex);
    return evolution ? FirstUnmet(evolution->unlock_parameters, evolution->unlock_goals) : OpenRequirement();
}

OpenRequirement EvolutionUIService::GetRequirementToUnlockIsland(int islandIndex) const {
    const Ref<IslandStaticModel> island =
        _marketStaticModelProvider->GetNoEventIslands().GetOr(GetIslandId(islandIndex));
    return island ? FirstUnmet(island->unlock_parameters, island->unlock_goals) : OpenRequirement();
}

std::string EvolutionUIService::CurrentIslandId() const {
    return _marketSystem->CurrentIslandModel()->id;
}

std::string EvolutionUIService::EventRideId() const {
    return _questRelatedRotatingEventUIService->GetCurrentEventTokenGeneratorId();
}

// Takes any index and brings it into the range of the current island before asking the market.
Ref<MarketEvolutionModel> EvolutionUIService::ClampedEvolution(int evolutionIndex) const {
    return _marketSystem->GetEvolutionModel(Clamped(evolutionIndex, _marketSystem->MaxEvolutionLevel()));
}

// With a last evolution of 4, a park at 2 is checked against evolution 3, and a park at 4 against
// the next island. The scan runs anew on each call, so goal and progress read one after the other
// come from two scans.
OpenRequirement EvolutionUIService::NextRequirement() const {
    return IsLastEvolutionFromCurrentPark() ? GetRequirementToUnlockIsland(CurrentIslandIndex() + 1)
                                            : GetRequirementToUnlockEvolution(CurrentEvolutionIndex() + 1);
}

// The two lists are paired by position, and surplus entries of the longer one are ignored. The
// scan stops at the first gap: with goals 10 and 25 and values 12 and 7, the result has position 1
// and goal 25. Requirements are therefore presented in the order of the table.
OpenRequirement EvolutionUIService::FirstUnmet(const List<std::string>& statistics, const List<float>& goals) const {
    for (int position = 0; position < std::min(statistics.Count(), goals.Count()); ++position) {
        // The lowest double is below any ordinary goal, so a statistic that comes back as this
        // second argument counts as unmet, even against a goal of 0.
        const double value = _marketSystem->GetStatistic(statistics[position], std::numeric_limits<double>::lowest());
        if (value < goals[position]) {
            // The first ride of an expansion stands there without having been levelled up.
            const Ref<GeneratorModelBase> ride =
                _marketSystem->FindModel(Replace(statistics[position], LevelStatisticPrefix, ""));
            return {statistics[position], position, goals[position], ride ? ride->Level() : value};
        }
    }
    // The defaults matter: the empty statistic says nothing is missing, and the goal of 0 makes
    // GetCurrentRequirementProgress return 1.
    return {};
}

// Keeps the order of the cost, one model for each currency in it.
List<Ref<IResourceUIModel>> ToResourceModels(const List<CurrencyAmount>& cost, const IResourcesUIService& resources) {
    return cost.Select([&](const CurrencyAmount& part) {
        return resources.GetResourceUIModel(ResourceUtils::ToResource(part.CurrencyType), part.Amount);
    });
}

} // namespace game
