/*
 * Lists what the current island sells, sorted by price for each share of income gained, and tells
 * what the next evolution or island costs. CurrentOffers builds a Survey, whose constructor walks
 * the zones and hands those that are open to NoteBuild, NoteParking or NoteUpgrades. These pass
 * their finds to Note, which settles the gain and stores the offer. The wanted statistics and the
 * island's income are read once, before the walk. No result is kept between calls, so a purchase
 * calls for a new list.
 */
#include "drive/library/Offers.h"

#include "drive/library/ParkProbe.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace drive {

using namespace game;

namespace {

// Of the building's own income.
constexpr double LevelGain = 0.04;
constexpr double SpeedGain = 0.025;

// Of the island's income.
constexpr double NewRideGain = 0.5;
// These shares only rank offers against each other. A price of 600 feels like 7,500 at CrowdGain,
// 20,000 at QuestGain and 600,000 at LeastGain.
constexpr double CrowdGain = 0.08;
constexpr double QuestGain = 0.03;
constexpr double ComfortGain = 0.005;
constexpr double LeastGain = 0.001;

/// A player adds a lane once the entrance has less than this many times the pace of the arrivals.
constexpr double EntranceHeadroom = 1.25;
constexpr double VisitorsPerCar = 3;

MarketSystem& Market() {
    return *ParkProbe::Service<MarketSystem>();
}

IslandModel& Island() {
    return *Market().CurrentIslandModel();
}

// An event island has no successor, and neither has an island whose next one has been reached
// already.
bool HasNextIsland() {
    return !Market().IsCurrentIslandEventIsland() &&
           !Market().HasReachedIsland(Market().GetIslandParkId(Market().CurrentParkIndex() + 1));
}

// Evolutions come first, and the next island only counts after the last of them. With neither left
// the list is empty, which reads the same as all conditions met.
List<MarketSystem::ConditionModel> PendingConditions() {
    if (!Island().LastEvolutionReached()) {
        return Market().GetEvolutionPendingConditions(Island().evolution + 1);
    }
    return HasNextIsland() ? Market().GetIslandPendingConditions(Market().CurrentParkIndex() + 1)
                           : List<MarketSystem::ConditionModel>();
}

List<std::string> StatisticsAskedFor() {
    List<std::string> statistics = PendingConditions().Select([](const auto& each) { return each.ParameterId; });
    MarketQuestSystem& quests = *ParkProbe::Service<MarketQuestSystem>();
    // The island's quests are left out on an event island, where only the conditions of the next
    // stage count.
    if (!Market().IsCurrentIslandEventIsland()) {
        for (const Ref<CurrentQuestModel>& quest : quests.GetActiveQuests(quests.GetIslandQuestGroup())) {
            // A place in the list may hold no quest.
            if (quest) {
                statistics.Add(quest->statistic);
            }
        }
    }
    return statistics;
}

/// Goes round the island's buildings and notes what each of them sells.
class Survey {
public:
    Survey() {
        for (const auto& [zone, generator] : Island().zones) {
            if (generator->IsGeneratorPremium() || generator->IsLockedByEvolution() ||
                generator->IsConstructionInProgress()) {
                continue;
            }
            if (!generator->IsBuilt()) {
                NoteBuild(generator);
            } else if (generator->IsParking()) {
                NoteParking(generator);
            } else {
                NoteUpgrades(generator);
            }
        }
    }

    List<Offer> offers;

private:
    using enum Offer::Kind;

    // The statistic is a prefix, because what is asked for may carry more text after it. Offers
    // without a statistic never count as asked for.
    void Note(Offer offer, const std::string& statistic = {}) {
        offer.isAskedFor =
            !statistic.empty() && _asked.Any([&](const std::string& asked) { return asked.starts_with(statistic); });
        // A wish can only raise the gain: 0.01 becomes 0.03, while 0.5 stays. The floor of
        // LeastGain also keeps FeltPrice from dividing by zero.
        offer.gain = std::max(offer.gain, offer.isAskedFor ? QuestGain : LeastGain);
        offers.Add(offer);
    }

    // While the island earns nothing, a building counts as the whole income, which avoids a
    // division by zero and keeps first upgrades attractive.
    double ShareOf(const Ref<GeneratorModelBase>& generator) const {
        return _income > 0 ? Island().GetShopProfit(generator) / _income : 1;
    }

    static bool IsEntranceCrowded() {
        // With a parking production of 40, 120 visitors arrive, and the entrance is crowded while
        // it handles fewer than 150.
        const double arrivals = VisitorsPerCar * Market().parkingController()->GetProduction();
        return ParkProbe::Service<CheckoutSystem>()->GetCheckoutsClientPerMin() < EntranceHeadroom * arrivals;
    }

    void NoteBuild(const Ref<GeneratorModelBase>& generator) {
        const std::string& zone = generator->id;
        const double price = generator->GetLevelUpPriceForLevel(0);
        if (generator->IsEntrance()) {
            // Only the first unbuilt lane without a premium is offered, however many there are.
            // The premium test comes first, so that a premium lane does not use up the flag.
            if (!generator.Cast<GeneratorModelCommon>()->IsPremium() && !std::exchange(_hasNotedNewLane, true)) {
                Note({Level, zone, price, IsEntranceCrowded() ? CrowdGain : LeastGain});
            }
        } else if (Market().CanPerformLevelUp(generator)) {
            Note({Level, zone, price, generator->IsToilet() ? CrowdGain : NewRideGain}, "BUILD_" + zone);
        } else if (ParkProbe::Service<ICurrenciesSystem>()->GetAmount("discovery_points") >=
                   generator->StaticModel()->first_build_research_token_cost) {
            // The kind is Construction here, for a building that cannot take its first level
            // directly but whose research tokens are at hand. The price is still that of the first
            // level.
            Note({Construction, zone, price, NewRideGain}, "BUILD_" + zone);
        }
    }

    void NoteParking(const Ref<GeneratorModelBase>& generator) {
        const GeneratorModelCommon& parking = *generator.Cast<GeneratorModelCommon>();
        if (parking.CanLevelUpParking()) {
            Note({Level, parking.id, parking.GetCostNextEmployee(), CrowdGain}, "REACHPARKING_LEVEL");
        }
        if (parking.securityBought == 0) {
            // Guards and cameras are offered until bought. With the car park at 0.4 of the income
            // and a bonus of 0.5, the gain is 0.2.
            Note({Guards, parking.id, parking.GetSecurityPrice(), ShareOf(generator) * parking.GetSecurityBonus()});
        }
        if (parking.camerasBought == 0) {
            Note({Cameras, parking.id, parking.GetCamerasPrice(), ShareOf(generator) * parking.GetCamerasBonus()});
        }
    }

    void NoteUpgrades(const Ref<GeneratorModelBase>& generator) {
        const std::string& zone = generator->id;
        const bool isRide = generator->IsAttractionRide();
        const double share = ShareOf(generator);
        if (Market().CanPerformLevelUp(generator)) {
            // A ride with a quarter of the income gains 0.25 * 0.04 = 0.01 by a level. A toilet
            // earns by keeping visitors content, so it gets a fixed share instead.
            const double gain = generator->IsToilet() ? ComfortGain : share * LevelGain;
            Note({Level, zone, generator->GetLevelUpPrice(), gain}, "REACHLEVEL_" + zone);
        } else if (Market().CanPurchaseStartConstruction(zone) && generator->CanLevelUp()) {
            // A price of 0 makes the felt price 0, so this sorts ahead of whatever costs money.
            Note({Construction, zone, 0, NewRideGain});
        }
        if (!generator->IsEntrance() && generator->CanBuyEmployees() && generator->HasLevelToBuyEmployee()) {
            // One more cabin is taken to add what each present one brings: a ride with 0.3 of the
            // income and 3 employees gains 0.1.
            const double gain = isRide ? share / generator->TotalEmployees() : ComfortGain;
            Note({Cabin, zone, generator->GetCostNextEmployee(), gain}, "BUILD_CABIN_" + zone);
        }
        // The manager may hold the speed below the building's own maximum, so the lower of the two
        // limits decides.
        const int topSpeed = std::min(generator->MaxSpeedLevel(), generator->SpeedLevelLockedByManager());
        if (isRide && generator->SpeedLevel() < topSpeed) {
            Note({Speed, zone, generator->GetSpeedLevelUpPrice(), share * SpeedGain});
        }
    }

    // Both members are set before the constructor's body runs, and the Note methods rely on that.
    const List<std::string> _asked = StatisticsAskedFor();
    const double _income = Island().TotalProductionPerMinute();
    bool _hasNotedNewLane = false;
};

} // namespace

List<Offer> CurrentOffers() {
    List<Offer> offers = Survey().offers;
    // The lowest felt price comes first. Offers that feel equal keep the order of the survey, so
    // the same park gives the same list.
    std::ranges::stable_sort(offers, {}, &Offer::FeltPrice);
    return offers;
}

double NextStage::Price() {
    if (!Island().LastEvolutionReached()) {
        return Market().GetEvolutionCost(Island().evolution + 1).First().Amount;
    }
    return HasNextIsland() ? Market().GetIslandParkCost(Market().CurrentParkIndex() + 1).First().Amount
                           : GeneratorModelBase::SoldOutPrice;
}

// This is also true when no stage is left. Price then gives SoldOutPrice, so the two have to be
// read together.
bool NextStage::AreConditionsMet() {
    return PendingConditions().IsEmpty();
}

} // namespace drive
