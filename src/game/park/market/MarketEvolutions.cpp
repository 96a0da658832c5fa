// What the island's next evolution asks and costs, and its purchase.

#include "engine/core/locale/Localization.h"
#include "game/base/data/goals/IGoalsSystem.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/GalvoraGoalHelper.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/PriceFormulas.h"
#include "game/park/market/MarketMilestones.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

/// The discovery points in what is being built.
double PointsUnderConstruction(const GeneratorModelBase& ride) {
    int points = 0;
    int seconds = 0;
    // A milestone in progress takes precedence. A first build counts only while it has an end time
    // and the ride still requires it, so a ride with neither gives 0.
    if (ride.constructionMilestoneInProgressLevel != GeneratorModelBase::NoLevel) {
        ride.TryGetConstructionMilestoneData(ride.constructionMilestoneInProgressLevel, points, seconds);
    } else if (ride.firstBuildConstructionEndTimestamp > 0 && ride.RequiresFirstBuildConstruction()) {
        points = ride.staticModel->first_build_research_token_cost;
    }
    // A negative value becomes 0, so the refund in BuyEvolution can never take points away.
    return std::max(points, 0);
}

} // namespace

// The level is looked up in the table of the current island, since the same level stands for a
// different evolution on another island.
Ref<MarketEvolutionModel> MarketSystem::CurrentEvolutionModel() const {
    return GetEvolutionModelByLevel(CurrentIslandModel()->evolution);
}

Ref<MarketEvolutionModel> MarketSystem::GetEvolutionModelByLevel(int level) const {
    return _staticModelProvider->GetEvolutionModelByLevel(_model->currentIslandId, level);
}

// A level above the island's maximum gives null instead of a table lookup, so callers may ask for
// the level after the current one. There is no lower bound here.
Ref<MarketEvolutionModel> MarketSystem::GetEvolutionModel(int evolutionLevel) const {
    return evolutionLevel <= MaxEvolutionLevel() ? GetEvolutionModelByLevel(evolutionLevel) : nullptr;
}

// Measured on the island that owns the evolution, not on the current one. With an evolution index
// of 3, that island must have been reached and stand at 3 or higher; at 2 the answer is false.
bool MarketSystem::HasReachedEvolution(const std::string& evolutionId) const {
    const Ref<IslandStaticModel> island = _staticModelProvider->GetIslandStaticModelFromEvolutionId(evolutionId);
    return island && HasReachedIsland(island->id) &&
           GetIslandModel(island->id)->evolution >=
               _staticModelProvider->GetMarketEvolutionFor(evolutionId)->evolutionIndex;
}

// The table entry is dereferenced without a check, so the level must exist on the current island.
List<std::string> MarketSystem::GetNewGenerators(int evolutionLevel) const {
    return GetEvolutionModelByLevel(evolutionLevel)->newGenerator;
}

Ref<GeneratorModelBase> MarketSystem::GetGeneratorModelByEvolutionID(const std::string& islandId,
                                                                     const std::string& evolutionId) const {
    // An evolution may open several generators; the first in its list represents it. An unknown
    // evolution or an empty list gives null.
    const Ref<MarketEvolutionModel> evolution = _staticModelProvider->GetMarketEvolutionFor(evolutionId);
    return evolution && !evolution->newGenerator.IsEmpty() ? FindModel(islandId, evolution->newGenerator.First())
                                                           : nullptr;
}

// Conditions.

List<MarketSystem::ConditionModel> MarketSystem::GetEvolutionPendingConditions(int evolutionLevel) const {
    const Ref<MarketEvolutionModel> evolution = GetEvolutionModel(evolutionLevel);
    // A level beyond the last one gives an empty list, the same answer as when all conditions are
    // met. Callers who need to tell these apart must check for the last evolution themselves.
    if (!evolution) {
        return {};
    }
    return GetPendingConditions(evolution->unlock_parameters, evolution->unlock_goals, evolution->navigation_type,
                                evolution->navigation_id);
}

// The navigation arguments stay empty because only the emptiness of the list matters here, not
// where a pending condition would lead the player.
bool MarketSystem::EvolutionMeetParameterGoals(const Ref<MarketEvolutionModel>& model) const {
    return GetPendingConditions(model->unlock_parameters, model->unlock_goals, {}, {}).IsEmpty();
}

// On the last evolution this is true, as nothing is left to meet. CanPurchaseEvolution answers
// false in that case, which keeps CanEvolveMarket false as well.
bool MarketSystem::NextEvolutionMeetParameterGoals() const {
    return CurrentIslandModel()->LastEvolutionReached() ||
           GetEvolutionPendingConditions(CurrentEvolutionModel()->evolutionIndex + 1).IsEmpty();
}

std::string MarketSystem::GetEvolutionProgressGoalMessage(int evolutionLevel) const {
    const Ref<MarketEvolutionModel> evolution = GetEvolutionModel(evolutionLevel);
    if (!evolution || evolution->unlock_parameters.IsEmpty() || evolution->unlock_goals.IsEmpty()) {
        return {};
    }
    // Only the first condition makes the message. Removing the prefix from the statistic's name
    // leaves the zone, which is the key of the ride's name in the shops sheet.
    const std::string zone = Replace(evolution->unlock_parameters.First(), QuestConstants::REACHLEVEL_PREFIX, "");
    return Localization::GetFormatted("UI_REACH_LEVEL_FORMAT", evolution->unlock_goals.First(),
                                      Localization::Get(zone, LanguageConstants::SHEET_SHOPS));
}

// The price.

List<CurrencyAmount> MarketSystem::GetEvolutionCost(int evolutionLevel) const {
    const MarketEvolutionModel& evolution = *GetEvolutionModelByLevel(evolutionLevel);
    const double research = _premiumResearchSystem->GetResearchMultiplier(eResearchType::EVOLUTION_COST_MULT);
    const float reduction = _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERAL_COST_REDUCTION_BONUS_ID);

    List<CurrencyAmount> cost;
    // Prices and currencies are parallel lists, and the shorter one sets the length: three prices
    // with two types give two entries.
    for (int index = 0; index < std::min(evolution.price.Count(), evolution.price_type.Count()); ++index) {
        // A reference into the list, so the change below reaches the returned cost and not a copy.
        CurrencyAmount& entry =
            cost.Add({evolution.price_type[index], evolution.price[index], _model->currentIslandId});
        if (entry.CurrencyType == CurrencyIds::Money) {
            // Only money is scaled; other currencies keep the table's amount. For example, 1000
            // with a research factor of 0.9, a cost multiplier of 1 and a reduction of 0.2 gives
            // about 720 before rounding.
            entry.Amount =
                RoundPrice(entry.Amount * research * _costRebalanceService->GetCostMultiplier() * (1 - reduction));
        }
    }
    return cost;
}

bool MarketSystem::CanPurchaseEvolution() const {
    // Must come first: GetEvolutionCost dereferences the entry of the next level, which the last
    // evolution does not have.
    if (CurrentIslandModel()->LastEvolutionReached()) {
        return false;
    }
    // The world map opens an evolution without payment, once the island has held its price.
    const List<CurrencyAmount> cost = GetEvolutionCost(CurrentIslandModel()->evolution + 1);
    return TestABUtils::WorldMap() ? _currenciesSystem->HasRecordAmount(cost) : _currenciesSystem->HasAmount(cost);
}

bool MarketSystem::CanEvolveMarket() const {
    return NextEvolutionMeetParameterGoals() && CanPurchaseEvolution();
}

// The purchase.

void MarketSystem::BuyEvolution(int evolutionIndex, bool forceBuy, const std::string& islandID) {
    _marketQuestSystem->RefreshActiveQuestsProgress();
    IslandModel& island = *(islandID.empty() ? CurrentIslandModel() : GetIslandModel(islandID));
    // While the flag is set a further call does nothing, so a repeated request neither pays nor
    // advances again.
    if (island.readyToEvolve) {
        return;
    }
    // An index out of range is moved to the nearest end: 7 on an island whose maximum is 5 buys
    // evolution 5.
    const int index = Clamp(evolutionIndex, 0, island.MaxEvolutionLevel());
    const Ref<MarketEvolutionModel> evolution = _staticModelProvider->GetEvolutionModelByLevel(island.id, index);
    // A forced purchase skips the conditions as well as the payment. This is the last test that
    // can refuse, since PayEvolution already takes the currencies when it succeeds.
    if (!forceBuy && !PayEvolution(evolution, index)) {
        return;
    }

    // These close the books of the evolution that ends.
    _evolutionCostsMultiplierSystem->CacheCurrentData();
    _biGameEvents->EnqueueGoalDurationEvent();
    _progressGoalsAdapter->SendEvolutionCompleted(CurrentParkIndex(), island.evolution);
    _costRebalanceListener->OnBuyEvolution();

    // From here on the island holds the new index. The progress report above needs the old one, so
    // it has to stay before this line.
    island.evolution = index;
    island.readyToEvolve = true;
    for (const auto& [zone, generator] : island.zones) {
        // All else that was paid for the ride goes with the old park.
        _currenciesSystem->Add(ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS),
                               PointsUnderConstruction(*generator), {zone, "ABANDONED_CONSTRUCTION"}, std::nullopt,
                               /*skipEventProgressCheck=*/true);
        // Comes after the refund, because PointsUnderConstruction reads the generator's
        // construction fields.
        generator->AbandonConstruction();
    }
    OnEvolutionBought(island, *evolution);
}

// Both checks come before the subtraction, so a false result means that nothing was taken. Each
// refusal is logged with the evolution's id.
bool MarketSystem::PayEvolution(const Ref<MarketEvolutionModel>& evolution, int evolutionIndex) {
    if (!EvolutionMeetParameterGoals(evolution)) {
        Debug::LogError(evolution->id + " not meet parameters goals");
        return false;
    }
    if (!CanPurchaseEvolution()) {
        Debug::LogError("NOT ENOUGHT RESOURCES TO BUY EVOLUTION  " + evolution->id);
        return false;
    }
    _currenciesSystem->Subtract(GetEvolutionCost(evolutionIndex), {evolution->id, "EVOLUTION"});
    return true;
}

void MarketSystem::OnEvolutionBought(const IslandModel& island, const MarketEvolutionModel& evolution) {
    // An event island has no place in the chain and gives a negative index, so no level is
    // reported for it.
    if (const int islandIndex = GetNonEventIndexIslandPark(island.id); islandIndex >= 0) {
        MarketMilestones::SendLevelAchieved(islandIndex, island.evolution);
    }
    // Starts at 1 every time, so a jump also covers the steps between: going from 1 to 3 unlocks
    // EVOLUTION_2 too. Those already unlocked are skipped by the helper.
    for (int reached = 1; reached <= island.evolution; ++reached) {
        SendAchievementIfNotUnlocked(fmt::format("EVOLUTION_{}", reached));
    }
    _goalsSystem->Reach(GalvoraGoalHelper::GetReachedIslandGoal(evolution.id));
    _uiSystem->OnBuyEvolution();
    MarketMilestones::OnEvolutionReached(island.evolution);
    _customDimensionsService->UpdateDimension02();
    // Sent last, so listeners run after the goal, the menus and the custom dimension have been
    // brought up to date.
    _messageBus->Notify(MarketEvolvedEvent{island.evolution});
}

} // namespace game
