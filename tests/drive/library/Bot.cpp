#include "drive/library/Bot.h"

#include "drive/library/FollowTheHand.h"
#include "drive/library/ParkProbe.h"
#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vans/MoneyVanView.h"

namespace drive {

using namespace game;

namespace {

constexpr double TurnSeconds = 0.3;
constexpr double RetrySeconds = 60;

/// It stops shopping when the header's income would pay for the next stage within this time.
constexpr double SavingSeconds = 180;

constexpr double NewRideAppeal = 8;
constexpr double QuestAppeal = 4;
constexpr double CapacityAppeal = 3;
constexpr double Inertia = 2;

constexpr Vec3 VanRoof{0, 2.5f, 0};

MarketSystem& Market() {
    return *ParkProbe::Service<MarketSystem>();
}

IslandModel& Island() {
    return *Market().CurrentIslandModel();
}

MarketQuestSystem& Quests() {
    return *ParkProbe::Service<MarketQuestSystem>();
}

List<Ref<CurrentQuestModel>> OpenQuests() {
    return Quests().GetActiveQuests(Quests().GetIslandQuestGroup()).Where([](const auto& slot) {
        return static_cast<bool>(slot);
    });
}

bool HasNextIsland() {
    return !Market().HasReachedIsland(Market().GetIslandParkId(Market().CurrentParkIndex() + 1));
}

/// What the next evolution or island asks for besides its price.
List<MarketSystem::ConditionModel> PendingConditions() {
    if (!Island().LastEvolutionReached()) {
        return Market().GetEvolutionPendingConditions(Island().evolution + 1);
    }
    return HasNextIsland() ? Market().GetIslandPendingConditions(Market().CurrentParkIndex() + 1)
                           : List<MarketSystem::ConditionModel>();
}

double NextStagePrice() {
    if (!Island().LastEvolutionReached()) {
        return Market().GetEvolutionCost(Island().evolution + 1).First().Amount;
    }
    return HasNextIsland() ? Market().GetIslandParkCost(Market().CurrentParkIndex() + 1).First().Amount
                           : GeneratorModelBase::SoldOutPrice;
}

bool IsSavingUp() {
    return PendingConditions().IsEmpty() &&
           NextStagePrice() - Island().money < Island().TotalProductionPerSecond() * SavingSeconds;
}

bool IsAskedFor(const std::string& statistic) {
    return OpenQuests().Any([&](const auto& quest) { return quest->statistic.starts_with(statistic); }) ||
           PendingConditions().Any([&](const auto& condition) { return condition.ParameterId == statistic; });
}

double AppealOfLevel(const GeneratorModelBase& generator) {
    if (generator.IsParking()) {
        return IsAskedFor("REACHPARKING_LEVEL") ? CapacityAppeal * QuestAppeal : CapacityAppeal;
    }
    if (!generator.IsBuilt()) {
        return generator.IsAttractionRide() ? NewRideAppeal : CapacityAppeal;
    }
    return IsAskedFor("REACHLEVEL_" + generator.id) ? QuestAppeal : 1;
}

void AddLevelOffer(const Ref<GeneratorModelBase>& generator, List<Offer>& offers) {
    const std::string& zone = generator->id;
    const double price = Market().GetPriceToLevelUpGenerator(false, 0, generator, generator->Level());
    if (Market().CanPerformLevelUp(generator)) {
        offers.Add({Offer::Kind::Level, zone, price, AppealOfLevel(*generator)});
    } else if (generator->IsBuilt()) {
        if (Market().CanPurchaseStartConstruction(zone)) {
            offers.Add({Offer::Kind::Construction, zone});
        }
    } else if (ParkProbe::Service<ICurrenciesSystem>()->GetAmount("discovery_points") >=
               generator->StaticModel()->first_build_research_token_cost) {
        offers.Add({Offer::Kind::Construction, zone, price, NewRideAppeal});
    }
}

void AddUpgradeOffers(const GeneratorModelBase& generator, List<Offer>& offers) {
    const std::string& zone = generator.id;
    if (generator.CanBuyEmployees() && generator.HasLevelToBuyEmployee()) {
        const double appeal = IsAskedFor("BUILD_CABIN_" + zone) ? CapacityAppeal * QuestAppeal : CapacityAppeal;
        offers.Add({Offer::Kind::Cabin, zone, generator.GetCostNextEmployee(), appeal});
    }
    if (generator.IsAttractionRide() &&
        generator.SpeedLevel() < std::min(generator.MaxSpeedLevel(), generator.SpeedLevelLockedByManager())) {
        offers.Add({Offer::Kind::Speed, zone, generator.GetSpeedLevelUpPrice()});
    }
}

double FeltPrice(const Offer& offer) {
    return offer.price / offer.appeal;
}

/// The most tempting first.
List<Offer> Offers() {
    List<Offer> offers;
    for (const auto& [zone, generator] : Island().zones) {
        const bool isFromTheStore = generator.As<GeneratorModelPremium>() != nullptr;
        if (isFromTheStore || generator->IsLockedByEvolution() || generator->IsConstructionInProgress()) {
            continue;
        }
        AddLevelOffer(generator, offers);
        if (generator->IsBuilt() && (generator->IsAttractionRide() || generator->IsToilet())) {
            AddUpgradeOffers(*generator, offers);
        }
    }
    std::ranges::stable_sort(offers, {}, FeltPrice);
    return offers;
}

} // namespace

bool Bot::PlayUntil(const std::function<bool()>& condition, double mostSeconds) {
    _startTime = _startTime.value_or(Time::UnixNow());
    const double end = SecondsPlayed() + mostSeconds;
    while (!condition()) {
        if (SecondsPlayed() >= end) {
            return false;
        }
        TakeTurn();
        _driver.Wait(TurnSeconds);
    }
    return true;
}

void Bot::Play(double seconds) {
    PlayUntil([] { return false; }, seconds);
}

double Bot::SecondsPlayed() const {
    return _startTime ? Time::UnixNow() - *_startTime : 0;
}

std::string Bot::DescribePark() {
    List<std::string> facts;
    for (const auto& [zone, generator] : Island().zones) {
        if (generator->IsBuilt()) {
            facts.Add(fmt::format("{} {}", zone, generator->Level()));
        }
    }
    for (const Ref<CurrentQuestModel>& quest : OpenQuests()) {
        facts.Add(fmt::format("quest {} {}", quest->statistic, quest->visualProgress));
    }
    facts.Add(fmt::format("{} points", ParkProbe::Service<ICurrenciesSystem>()->GetAmount("discovery_points")));
    return Join(facts, ", ");
}

void Bot::TakeTurn() {
    if (!ParkProbe::IsPlayable() || FollowTheHand(_driver) || _hands.DismissInterruption()) {
        EndLull();
        return;
    }
    UpdateStage();
    if (Claim() || RunErrand() || MoveOn()) {
        EndLull();
        return;
    }
    Shop();
}

void Bot::UpdateStage() {
    const IslandModel& island = Island();
    const double now = SecondsPlayed();
    if (_stages.IsEmpty() || _stages.Last().island != island.id || _stages.Last().evolution != island.evolution) {
        _stages.Add({.island = island.id, .evolution = island.evolution, .start = now});
    }
    Stage& stage = _stages.Last();
    stage.end = now;
    stage.longestLull = std::max(stage.longestLull, now - _lullStart);
    stage.mostVisitors = std::max(stage.mostVisitors, ParkProbe::Service<PeopleSystem>()->ActivePeopleCount());
    for (const Ref<GeneratorModelBase>& ride : Market().GetShopsBuilt()) {
        if (!stage.ridesOpenedAt.Contains(ride->id)) {
            stage.ridesOpenedAt.Add(ride->id, now);
        }
    }
}

bool Bot::Claim() {
    if (Quests().HasQuestToClaim(Quests().GetIslandQuestGroup()) && _hands.ClaimQuest()) {
        return true;
    }
    if (Quests().ExtraRewards()->CanClaimAnyReward() && _hands.OpenChest()) {
        return true;
    }
    for (const Ref<GeneratorModelBase>& ride : Market().GetShopsBuilt()) {
        if (ParkProbe::Service<GeneratorVaultUseCases>()->CanCollect(ride->id) && _hands.EmptyVault(ride->id)) {
            return true;
        }
    }
    const Ref<MoneyVanView> van = ParkProbe::Service<MoneyVanSystem>()->GetFirstUsedView();
    return van && van->IsInteractable() && _hands.TapVan(van->VisualWorldPoint() + VanRoof);
}

bool Bot::RunErrand() {
    const int due = _errands.FindIndex([this](const Errand& errand) {
        return SecondsPlayed() >= _errandsPutOffUntil.GetOr(errand.name) && errand.isDue();
    });
    if (due < 0) {
        return false;
    }
    if (_errands[due].run(_hands)) {
        return true;
    }
    _errandsPutOffUntil.Set(_errands[due].name, SecondsPlayed() + RetrySeconds);
    return false;
}

bool Bot::MoveOn() {
    // The world map asks only that an evolution's price was once held.
    const bool isEnough = Market().CanPurchaseEvolution() || NextStagePrice() <= Island().money;
    return PendingConditions().IsEmpty() && isEnough && _hands.BuyNextStage();
}

void Bot::Shop() {
    const List<Offer> offers = Offers();
    const auto isAffordable = [](const Offer& offer) { return offer.price <= Island().money; };
    if (!offers.Any(isAffordable)) {
        return;
    }
    EndLull();
    if (IsSavingUp()) {
        return;
    }

    // It stays in a menu for as long as there is something fairly tempting in it.
    const double fairPrice = FeltPrice(offers.First()) * Inertia;
    const int nearby = offers.FindIndex([&](const Offer& offer) {
        return offer.zone == _lastZone && isAffordable(offer) && FeltPrice(offer) <= fairPrice;
    });
    const Offer& choice = offers[std::max(nearby, 0)];
    if (!isAffordable(choice)) {
        return;
    }
    _lastZone = choice.zone;
    if (!_hands.Buy(choice)) {
        ++_stages.Last().misses;
        return;
    }
    _firstPurchaseAt = _firstPurchaseAt.value_or(SecondsPlayed());
    ++_stages.Last().purchases;
}

void Bot::EndLull() {
    _lullStart = SecondsPlayed();
}

} // namespace drive
