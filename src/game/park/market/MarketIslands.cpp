// The chain of islands: opening one, travelling to it and setting it up.

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallUserController.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/GeneratorSaveModel.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/prestige/PrestigeModel.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/StatisticsConstants.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

namespace {

// Copies a zone's record into a newly created generator. Two fields change their name on the way:
// productIndex becomes the tier index, and researchLevel becomes the queue level.
void RestoreGenerator(GeneratorModelBase& generator, const GeneratorSaveModel& record) {
    generator.id = record.id;
    generator.SetLevel(record.level);
    generator.SetTierIndex(record.productIndex);
    generator.employeesBought = record.employeesBought;
    generator.employeesGifted = record.employeesGifted;
    generator.speedMultiplier = record.speedMultiplier;
    generator.costMultiplier = record.costMultiplier;
    generator.productionMultiplier = record.productionMultiplier;
    generator.queueLevel = record.researchLevel;
    generator.manager = record.manager;

    generator.firstBuildResearchCompleted = record.firstBuildResearchCompleted;
    generator.firstBuildConstructionEndTimestamp = record.firstBuildConstructionEndTimestamp;
    generator.constructionMilestonesResearched = record.constructionMilestonesResearched;
    generator.constructionMilestoneInProgressLevel = record.constructionMilestoneInProgressLevel;
    generator.constructionMilestoneEndTimestamp = record.constructionMilestoneEndTimestamp;

    // Only this kind of generator has cameras and security; for the others these two counts in the
    // record are left unread.
    if (auto* common = dynamic_cast<GeneratorModelCommon*>(&generator)) {
        common->camerasBought = record.camerasBought;
        common->securityBought = record.securityBought;
    }
}

// Covers the island's own values only. Its zones are filled by CreateNewIsland, as they have to be
// made by the generator factory.
void RestoreIsland(IslandModel& island, const IslandSaveModel& record) {
    island.id = record.id;
    island.evolution = record.evolution;
    island.evolutionMultiplier = record.evolutionMultiplier;
    island.currentArena = record.currentArena;
    island.money = record.money;
    // The record amount is kept at or above the present one: a record of 300 with 500 in hand is
    // restored as 500.
    island.recordMoney = std::max(record.recordMoney, record.money);
    island.accumulatedMoney = record.accumulatedMoney;
    island.lastTimeVisited = record.lastTimeVisited;
    island.shopsBuilded = record.shopsBuilded;
    island.customersServed = record.customersServed;
}

} // namespace

// Places in the chain.

int MarketSystem::GetNonEventIndexIslandPark(const std::string& islandId) const {
    // Positions count the non-event islands alone, in table order. An event island has none, which
    // callers recognise by a negative index.
    return _staticModelProvider->GetNoEventIslands().Keys().IndexOf(islandId);
}

int MarketSystem::MaxIslandPark() const {
    // An index, not a count: with five islands in the chain this is 4, and with none it is -1.
    return _staticModelProvider->GetNoEventIslands().Count() - 1;
}

std::string MarketSystem::GetIslandParkId(int islandParkIndex) const {
    return ArrayUtils::SafeGet(_staticModelProvider->GetNoEventIslands().Keys(), islandParkIndex);
}

std::string MarketSystem::GetIslandParkImage(int islandParkIndex) const {
    return GetIslandParkImage(GetIslandParkId(islandParkIndex));
}

std::string MarketSystem::GetIslandParkImage(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    return island ? island->icon : "";
}

int MarketSystem::GetStartEvolutionForIsland(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    // An unknown island is reported as -1, so callers should test for it before using the result
    // as an evolution index.
    return island ? island->evolution_start_index : -1;
}

// The last match in the map's iteration order wins, so the answer depends on islands being kept in
// the order they were opened. It is empty when no such island has been reached.
std::string MarketSystem::GetLastNonEventIslandUnlockedId() const {
    std::string lastId;
    for (const auto& [id, island] : _model->islands) {
        if (!island->staticModel->is_event_island) {
            lastId = id;
        }
    }
    return lastId;
}

// On the latest island itself the evolution decides; otherwise only the place in the chain does.
// With the latest at position 2, an island at position 1 counts as passed whatever evolution is
// asked, and one at position 3 does not.
bool MarketSystem::HasComeAsFarAs(const std::string& islandId, int evolution) const {
    const std::string latest = GetLastNonEventIslandUnlockedId();
    return latest == islandId ? GetIslandModel(latest)->evolution >= evolution
                              : GetNonEventIndexIslandPark(latest) > GetNonEventIndexIslandPark(islandId);
}

// Event islands have no chain order, so the one visited most recently is taken. None at all gives
// an empty id.
std::string MarketSystem::GetLastEventIslandUnlockedId() const {
    List<Ref<IslandModel>> islands =
        _model->islands.Values().Where([](const auto& island) { return island->staticModel->is_event_island; });
    islands.SortByDescending([](const auto& island) { return island->lastTimeVisited; });
    return islands.IsEmpty() ? "" : islands.First()->id;
}

// Conditions and price.

List<MarketSystem::ConditionModel> MarketSystem::GetIslandPendingConditions(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    // An unknown island yields an empty list, which looks the same as an island with nothing
    // pending.
    if (!island) {
        return {};
    }
    return GetPendingConditions(island->unlock_parameters, island->unlock_goals, island->navigation_type,
                                island->navigation_id);
}

List<MarketSystem::ConditionModel> MarketSystem::GetIslandPendingConditions(int islandParkIndex) const {
    return GetIslandPendingConditions(GetIslandParkId(islandParkIndex));
}

bool MarketSystem::IsIslandUnlockedByIslandParkIndex(int index) const {
    // The bound is checked first, so asking for the island after the last one is answered with
    // false and needs no id.
    return index <= MaxIslandPark() && IsIslandUnlocked(GetIslandParkId(index));
}

int MarketSystem::GetIslandParkMaxLevelRides(int islandParkIndex) const {
    const IslandStaticModel& island = *GetIslandStaticModel(GetIslandParkId(islandParkIndex));
    // Conditions and goals are parallel lists, so the position of the first reach-level condition
    // is also that of its goal. Without such a condition the index is not valid in the goals, and
    // the result is 0.
    const int index = island.unlock_parameters.FindIndex(
        [](const std::string& statistic) { return statistic.starts_with(QuestConstants::REACHLEVEL_PREFIX); });
    return island.unlock_goals.HasIndex(index) ? FloorToInt(island.unlock_goals[index]) : 0;
}

List<CurrencyAmount> MarketSystem::GetIslandParkCost(int islandParkIndex) const {
    const IslandStaticModel& island = *GetIslandStaticModel(GetIslandParkId(islandParkIndex));
    // The bonus is added to 1, unlike the reduction in the evolution price, which is subtracted. A
    // bonus of -0.1 therefore turns 1000 into about 900. The amount is not rounded here.
    const float moneyMultiplier = 1 + _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERATOR_ISLAND_COST_BONUS);

    List<CurrencyAmount> cost;
    for (int index = 0; index < std::min(island.unlock_cost.Count(), island.unlock_cost_type.Count()); ++index) {
        CurrencyAmount& entry = cost.Add({island.unlock_cost_type[index], island.unlock_cost[index]});
        if (entry.CurrencyType == CurrencyIds::Money) {
            entry.Amount *= moneyMultiplier;
        }
    }
    return cost;
}

bool MarketSystem::CanChangePark() const {
    const int index = CurrentParkIndex();
    // The order matters. The first test rules out a current island outside the chain, and the
    // unlock test rejects an index past the end before GetIslandParkCost dereferences that
    // island's entry.
    return index >= 0 && CurrentIslandModel()->LastEvolutionReached() && IsIslandUnlockedByIslandParkIndex(index + 1) &&
           !HasReachedIsland(GetIslandParkId(index + 1)) && _currenciesSystem->HasAmount(GetIslandParkCost(index + 1));
}

// The purchase and the journey.

void MarketSystem::PayIslandUnlockCost(const std::string& islandId, bool forceBuy, int forcedEvolution) {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    // An island that was already reached is not sold again. A forced call goes on even then, and
    // ChangeIsland keeps the existing island rather than making a new one.
    if (!island || (HasReachedIsland(islandId) && !forceBuy)) {
        return;
    }
    if (!forceBuy) {
        const List<CurrencyAmount> cost = GetIslandParkCost(island->index);
        // Returning here leaves everything as it was, since the reports, the statistics and the
        // journey all come after the payment.
        if (!_currenciesSystem->HasAmount(cost)) {
            return;
        }
        _currenciesSystem->Subtract(cost, {"Island", islandId});
    }

    // Reports the evolution of the island being left, so it comes before ChangeIsland.
    _progressGoalsAdapter->SendEvolutionCompleted(CurrentParkIndex(), CurrentIslandModel()->evolution);
    IncreaseManagerIslandProgressStatistic();
    _costRebalanceListener->OnBuyIsland();
    SetStatistic(StatisticsConstants::ParkWelcomeDone(islandId), StatisticsConstants::WelcomeOwed,
                 /*ignoreEvent=*/true);
    // Replaces the whole set of flags: those not named here go back to their defaults.
    GameplaySystem::ArrivalFlags() = {.SendIslandReachedEvent = true, .ShowParkWelcome = true};
    ChangeIsland(islandId, /*sameSession=*/false, forcedEvolution);
}

void MarketSystem::PayIslandUnlockCostByIslandParkIndex(int index, bool forceBuy, int forcedEvolution) {
    PayIslandUnlockCost(GetIslandParkId(index), forceBuy, forcedEvolution);
}

void MarketSystem::IncreaseManagerIslandProgressStatistic() {
    // A value that tells a statistic never set from one that is 0. The first island bought sets 0,
    // the second makes it 1 and the third 2, so the number stays one behind the purchases.
    constexpr double Absent = -1;
    const std::string name = StatisticsConstants::MANAGER_ISLAND_PROGRESS;
    if (GetStatistic(name, Absent) == Absent) {
        SetStatistic(name, 0);
    } else {
        AddToStatistic(name, 1);
    }
    Debug::LogFormat("#STATS# Increased statistic {0}. New value is {1}", name, GetStatistic(name));
}

void MarketSystem::ChangeIsland(const std::string& islandId, bool sameSession, int forcedEvolution) {
    _biGameEvents->EnqueueGoalDurationEvent();
    _marketQuestSystem->RefreshActiveQuestsProgress();
    // Creation comes before the forced evolution below, which needs the island's model to exist.
    if (!HasReachedIsland(islandId)) {
        CreateNewIsland(islandId);
    }

    _callUserController->SetIgnoreSessionIncreaseFlag(sameSession);
    // Only the destination is noted. The current island id is not changed here, so the calls that
    // follow still see the old island as the current one.
    _model->islandToGo = islandId;
    if (forcedEvolution != NoForcedEvolution) {
        // Overwrites the evolution that the island had, whether it was just created or reached
        // earlier.
        GetIslandModel(islandId)->evolution = forcedEvolution;
    }
    TrySendRotatingEventEnterEvent(islandId);
    // Saved at the end, after the destination and any forced evolution have been set.
    _saveSystem->Save(false);
}

void MarketSystem::TrySendRotatingEventEnterEvent(const std::string& islandId) {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    if (!island || !island->is_event_island) {
        return;
    }
    const std::string visits = RotatingEventPrestigeConstants::ROTATING_EVENT_ENTER_STATISTIC;
    // The event carries the number of earlier visits, as the statistic is raised only afterwards:
    // with 2 stored, 2 is sent and 3 is kept.
    _biGameEvents->EnqueueUniqueObjectiveEvent(RotatingEventPrestigeConstants::ENTER_EVENT_UNIQUE_OBJECTIVE,
                                               {GetStatistic(visits)});
    AddToStatistic(visits, 1, /*ignoreEvent=*/true);
}

// Follows the furthest island of the chain, not the current one, so a stay on an event island does
// not move the goal.
void MarketSystem::SetCurrentProgressGoal() {
    const std::string islandId = GetLastNonEventIslandUnlockedId();
    _progressGoalsAdapter->SetCurrentProgressGoal(GetNonEventIndexIslandPark(islandId),
                                                  GetIslandModel(islandId)->evolution);
}

// New islands.

void MarketSystem::CreateNewIsland(const std::string& islandId) {
    // A new island starts from an initial save record, which supplies both its own values and the
    // list of its zones.
    const Ref<IslandSaveModel> record = IslandSaveModel::CreateInitialModel(*_staticModelProvider, islandId);
    const Ref<IslandModel> island = New<IslandModel>(GetIslandStaticModel(islandId));
    RestoreIsland(*island, *record);
    if (const Ref<IslandModel> current = CurrentIslandModel()) {
        // The arena carries over and never starts lower than on the current island: 4 there and 1
        // in the record give 4. The current island may be null, in which case the record's value
        // stands.
        island->currentArena = std::max(island->currentArena, current->currentArena);
    }

    List<Ref<GeneratorModelBase>> generators;
    for (const auto& [zone, generatorRecord] : record->zones) {
        const Ref<GeneratorModelBase> generator = _generatorModelFactory->Create(generatorRecord->templateId, island);
        if (!generator) {
            // Thrown before the island is added to the model, so a failure leaves no partly filled
            // island behind.
            throw Error("The island {} has the zone {}, which has no record", islandId, zone);
        }
        RestoreGenerator(*generator, *generatorRecord);
        generators.Add(generator);
    }
    // Zones are added from the cheapest build to the dearest, priced at the evolution restored
    // above. Code that walks the zones in insertion order depends on this.
    generators.SortBy([&](const auto& generator) { return generator->StaticModel()->GetBuildCost(island->evolution); });
    for (const Ref<GeneratorModelBase>& generator : generators) {
        island->zones.Add(generator->id, generator);
    }

    island->CreateShopsCache();
    island->prestigeModel = New<PrestigeModel>();
    _model->islands.Add(islandId, island);
}

void MarketSystem::HandleEventsForIslandCreation() {
    for (const auto& [id, island] : _staticModelProvider->GetIslandsModels()) {
        // Islands already reached are skipped, so this can run after every ride built without
        // creating one twice.
        if (island->is_event_island && !HasReachedIsland(id) && IsIslandUnlocked(id)) {
            CreateNewIsland(id);
        }
    }
}

// Repeats the event-island check for rides that are built or that belong to an earlier evolution.
// With the island at evolution 3, a ride needing 2 counts even if unbuilt, and one needing 3 only
// if built. Generators that FindModel does not find are passed over.
void MarketSystem::SimulateEventsForIslandCreation() {
    for (const auto& [id, record] : _staticModelProvider->GetAllGenerators()) {
        const Ref<GeneratorModelBase> generator = FindModel(id);
        if (generator && generator->IsBuilt()) {
            Debug::Log("#Simulation# simulate event " + id + " because it's builded");
            HandleEventsForIslandCreation();
        } else if (generator && record->min_evolution_needed < CurrentIslandModel()->evolution) {
            Debug::Log("#Simulation# simulate event " + id + " because it's related to an old evolution");
            HandleEventsForIslandCreation();
        }
    }
}

// The reward for completing an island.

bool MarketSystem::CanClaimFinishRewardForIsland(const std::string& island) const {
    // The first test guards the second, which dereferences the island's model.
    return HasReachedIsland(island) && GetIslandModel(island)->CanClaimIslandFinishReward();
}

void MarketSystem::ClaimFinishRewardForIsland(const std::string& island, const Action<>& onSuccess,
                                              const Action<>& onError) {
    // A refusal is reported through onError before any spin is launched, so the callback can run
    // inside the caller's own call.
    if (!CanClaimFinishRewardForIsland(island)) {
        onError();
        return;
    }
    const std::string spin = GetIslandStaticModel(island)->finish_spin;
    const auto showPrizes = [=, this](const List<Ref<GachaPrizesModel>>& prizes) {
        // Checked once more because the prizes arrive through a callback, by which time the reward
        // may have been claimed. The flag is set before the save, and the save comes before the
        // prizes are shown.
        if (CanClaimFinishRewardForIsland(island)) {
            GetIslandModel(island)->claimedFinishReward = true;
        }
        _saveSystem->Save(false);
        _rewardsUIService->ShowRewards(prizes, onSuccess, eRewardsMenuType::BASIC);
    };
    // The claimed flag is left alone on failure, so the reward can still be claimed later.
    const auto reportError = [=] {
        onError();
        Debug::LogError("Error on claiming finish reward island " + island + " spin " + spin);
    };
    _spinsAdapter->LaunchSpin(spin, {this, showPrizes}, {this, reportError});
}

void MarketSystem::ClaimFinishRewardForCurrentIsland(const Action<>& onSuccess, const Action<>& onError) {
    ClaimFinishRewardForIsland(_model->currentIslandId, onSuccess, onError);
}

} // namespace game
