// The market in the running game, on the real first island.

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/employees/EmployeeModel.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "platform/device/Preferences.h"
#include "support/PlayTest.h"

namespace {

using namespace game;

constexpr const char* Gallery = "SHOOTING_GALLERY";
constexpr const char* Wheel = "FERRIS_WHEEL";

class MarketPlay : public support::PlayTest {
protected:
    // The options are filled before Launch because the game starts inside the constructor. By the
    // time a test body runs, the island is already live and its fields can be changed directly.
    MarketPlay() {
        options.variables = {"construction_time=false", "world_map=false"};
        Launch();
    }

    static MarketSystem& Market() { return *Service<MarketSystem>(); }
    // Looks the model up again on every call. Tests write its fields straight through this
    // reference, which sets up a state without going through the market's own methods.
    static IslandModel& Island() { return *Market().CurrentIslandModel(); }
};

TEST_F(MarketPlay, SpendingLowersOnlyTheBalance) {
    Island().money = 50;
    Island().recordMoney = 120;
    Island().accumulatedMoney = 1000;
    const double earned = Market().GetStatistic("REACH_MONEY");

    Market().AddMoneyAmount(100, "main", {});
    // A negative gift is expected to be ignored: 50 + 100 - 100 leaves 50, where counting the -5
    // would leave 45. The 5 for "water" must not show up in the totals read here either.
    Market().AddMoneyAmount(-5, "main", {});
    Market().AddMoneyAmount(5, "water", {});
    Market().SubstractMoneyAmonut(100, "main", {});

    EXPECT_EQ(Market().GetMoney(), 50);
    // The record follows the highest balance, 50 + 100 = 150, and keeps it after the 100 is spent
    // again. The accumulated money only takes the gain, from 1000 to 1100.
    EXPECT_EQ(Market().GetRecordMoney(), 150);
    EXPECT_EQ(Market().GetAccumulatedMoney(), 1100);
    EXPECT_EQ(Market().GetStatistic("REACH_MONEY"), earned + 100);
}

TEST_F(MarketPlay, EveryPurchaseCostsItsPriceAndIsRefusedWithLess) {
    MarketSystem& market = Market();
    const GeneratorModelBase& gallery = *market.FindModel(Gallery);
    const GeneratorModelCommon& parking = *market.GetParkingModel();
    // All prices are read while this table is built, before anything is bought, so no purchase may
    // change the price of a later row. The bought lambdas read the live models, so they see the
    // effect of each purchase.
    const struct {
        double price;
        std::function<void()> buy;
        std::function<int()> bought;
    } cases[] = {
        {gallery.GetLevelUpPrice(), [&] { market.TryToLevelUpGenerator(Gallery); }, [&] { return gallery.Level(); }},
        {gallery.GetCostNextEmployee(), [&] { market.BuyEmployeeToGenerator(Gallery); },
         [&] { return gallery.TotalEmployees(); }},
        {gallery.NextLevelQueueCost(), [&] { market.LevelUpResearch(Gallery); }, [&] { return gallery.queueLevel; }},
        {gallery.GetSpeedLevelUpPrice(), [&] { market.LevelUpSpeed(Gallery); }, [&] { return gallery.SpeedLevel(); }},
        {parking.GetCostNextEmployee(), [&] { market.TryToLevelUpGenerator("PARKING"); },
         [&] { return parking.TotalEmployees(); }},
        {parking.GetCamerasPrice(), [&] { market.BuyParkingCameras(); }, [&] { return parking.camerasBought; }},
    };
    for (const auto& [price, buy, bought] : cases) {
        const int before = bought();
        // One coin short must change nothing, then the exact price must buy one step and leave 0.
        // The price is printed on failure because it is what tells the rows apart.
        Island().money = price - 1;
        buy();
        EXPECT_EQ(bought(), before) << price;

        Island().money = price;
        buy();
        EXPECT_EQ(bought(), before + 1) << price;
        EXPECT_EQ(market.GetMoney(), 0) << price;
    }

    // Money is no longer the obstacle, so the refusals below have to come from the state of the
    // park. The unchanged balance at the end shows that a refused purchase takes nothing.
    Island().money = 1e12;
    // The parking purchase in the table did more than add an employee: it must also have brought
    // the queue level and its statistic to 2.
    EXPECT_EQ(parking.queueLevel, 2);
    EXPECT_EQ(market.GetStatistic("REACHPARKING_LEVEL"), 2);
    // The cameras were bought in the table above, and they can't be bought a second time.
    EXPECT_FALSE(market.BuyParkingCameras());
    EXPECT_FALSE(market.LevelUpSpeed("TOILET"));
    EXPECT_FALSE(market.TryToLevelUpGenerator("VIKING_RIDE"));
    EXPECT_EQ(market.GetMoney(), 1e12);
}

TEST_F(MarketPlay, ABuildIsCountedAndAnnounced) {
    int builds = 0;
    Market().MessageBus()->Subscribe<ShopBuildEvent>(Unowned([&] { ++builds; }));
    Island().money = 1e6;
    EXPECT_TRUE(Market().CanBuildNewCommonGenerator());

    // The first call builds the wheel and the second, made while the build animation is still on,
    // raises it to level 2. Only the first may send the event and raise the build statistic, so
    // both stay at 1 while the level statistic reads 2.
    ASSERT_TRUE(Market().TryToLevelUpGenerator(Wheel));
    EXPECT_TRUE(Market().IsBuildAnimationOn());
    ASSERT_TRUE(Market().TryToLevelUpGenerator(Wheel));

    EXPECT_EQ(builds, 1);
    EXPECT_EQ(Market().GetAvaiableZones(), 2);
    EXPECT_EQ(Market().GetStatistic("BUILD_FERRIS_WHEEL_MAIN_0"), 1);
    EXPECT_EQ(Market().GetStatistic("REACHLEVEL_FERRIS_WHEEL"), 2);
}

TEST_F(MarketPlay, TicketsTakeTheMultipliersThatAreSwitchedOn) {
    const GeneratorModelBase& gallery = *Market().FindModel(Gallery);
    const double base = gallery.StaticModel()->GetStartSellPrice(0);
    EXPECT_EQ(gallery.GetCurrentProduction(), base);
    // The wheel has not been built yet, so it earns nothing.
    EXPECT_EQ(Market().FindModel(Wheel)->GetCurrentProduction(), 0);
    const double toilet = Market().FindModel("TOILET")->GetCurrentProduction();

    IBonusesSystem& bonuses = *Service<IBonusesSystem>();
    // A bonus value is added to 1 before it multiplies: 1, 2 and 4 give factors of 2, 3 and 5, so
    // 30 times the base. The general ticket bonus of 1 would double that to 60, and is expected to
    // have no effect here.
    bonuses.UpdateLocalBonus(Gallery, "MANAGER_MONEY_BOOSTER", "test", 1);
    bonuses.UpdateGlobalBonus("GLOBAL_MANAGER_MONEY_BOOSTER", "test", 2);
    bonuses.UpdateLocalBonus(Gallery, "SPECIFIC_TICKET_PRICE_MULTIPLIER", "test", 4);
    bonuses.UpdateGlobalBonus("GENERAL_TICKET_PRICE_MULTIPLIER", "test", 1);
    EXPECT_EQ(gallery.GetCurrentProduction(), base * 2 * 3 * 5);
    // Leaving the manager category out drops the local and the global manager booster, 2 * 3, and
    // keeps only the factor of 5.
    EXPECT_EQ(gallery.GetCurrentProduction({.categoryConfig = {.generatorManager = false}}), base * 5);
    // Even the global manager booster must leave the toilet's production as it was.
    EXPECT_EQ(Market().FindModel("TOILET")->GetCurrentProduction(), toilet);
}

TEST_F(MarketPlay, EachOpenEntranceCountsWithItsOwnPrice) {
    const double first = Island().CalculateEntryProfits();
    Market().TryToLevelUpGenerator("SECURITY3", true, true, 0); // As a golden one opens behind closed ones.
    // The newly opened entrance brings in as much as the first one did.
    EXPECT_DOUBLE_EQ(Island().CalculateEntryProfits(), 2 * first);
    Market().TryToLevelUpGenerator("SECURITY3", true, true, 0, 9);
    // The first entrance still gives its own share, so the raised one must now account for 3 *
    // first. Applying one entrance's price to both would give a different total.
    EXPECT_DOUBLE_EQ(Island().CalculateEntryProfits(), 4 * first);
}

TEST_F(MarketPlay, ABoosterRaisesAllOfTheIncomeThatIsShown) {
    const double income = Island().TotalProductionPerMinute();
    // The first argument is the factor by which the shown income is expected to grow.
    Service<DraftBoosterSystem>()->Lengthen(10, 60);
    EXPECT_DOUBLE_EQ(Island().TotalProductionPerMinute(), 10 * income);
}

TEST_F(MarketPlay, ARideIsHandedTheFirstVisitorWhoIsThereAndHasNotBeenOnIt) {
    constexpr int Zone = 5;
    constexpr int Gone = 9999;
    const Ref<IPeopleController> rider = Service<PeopleSystem>()->CreateNormalClient();
    const Ref<IPeopleController> newcomer = Service<PeopleSystem>()->CreateNormalClient();
    rider->MarkHasVisited(Zone);
    // Empties the queue of the running park, so that the ids added below are all there is to
    // choose from.
    Island().queueNextZone.Clear();
    // The rider has been to the zone and Gone is an id without a visitor, so the newcomer in third
    // place is the first who fits. The rider is added twice, but must be left in the queue only
    // once.
    for (int id : {rider->GetId(), Gone, newcomer->GetId(), rider->GetId()}) {
        Market().AddToWaitingZoneQueue(id);
    }

    EXPECT_TRUE(Market().GetCustomer(Zone) == newcomer);
    EXPECT_FALSE(Market().GetCustomer(Zone));
    // Being passed over does not remove an entry: the rider and the unknown id keep their places,
    // and only the newcomer has been taken out.
    EXPECT_EQ(Island().queueNextZone, (List<int>{rider->GetId(), Gone}));
}

TEST_F(MarketPlay, OfflineARideServesItsWholeRunsAndKeepsTheRest) {
    const GeneratorModelBase& gallery = *Market().FindModel(Gallery);
    const float run = Market().FindController(Gallery)->GetRideDuration(false);
    EmployeeModel& cabin = *gallery.attractionEmployees.First();
    constexpr int Seconds = 100;
    // Leaves 100 - (100 - 2.3 runs) = 2.3 runs of riding time. Two whole runs are served, and the
    // remaining 0.3 of a run is written back to the same field.
    cabin.timeToEndProduction = Seconds - 2.3f * run;
    // The map is changed by the call, which takes the served visitors out of it. With 1000
    // waiting, the cabin's time sets the limit and not the number of visitors.
    Map<std::string, int> visitorsLeft{{Gallery, 1000}};

    const auto production = Market().CalculateProduction(Seconds, visitorsLeft, false);

    const int served = 2 * gallery.GetClientsCapacity();
    EXPECT_EQ(visitorsLeft.At(Gallery), 1000 - served);
    // Offline visitors pay half of the current ticket.
    EXPECT_EQ(production.GetTotalProduction(), served * gallery.GetCurrentProduction() / 2);
    EXPECT_NEAR(cabin.timeToEndProduction, 0.3f * run, 0.001);
}

TEST_F(MarketPlay, OfflineSegmentsFollowTheGradientAndEndWithTheManagedTime) {
    // The first number of a step is its end, counted from the start, and not its length: the
    // second step covers 3600 to 7200. The next number scales the income, so the first hour pays
    // twice as much as the second.
    const OfflineIncomeGradient gradient{{{3600, 2, 1}, {7200, 1, 1}}};
    const double halfTicket = Market().FindModel(Gallery)->GetCurrentProduction() / 2;
    const int servedBefore = Island().customersServed;

    const auto segments = Market().SimulateSegmentedMarketProduction(1000, 11'000, gradient);

    // Two full hours are served. Integer division by 2 drops an odd visitor left over from the
    // last segment.
    const int visitorsPerHour = (Island().customersServed - servedBefore) / 2;
    EXPECT_EQ(visitorsPerHour, FloorToInt(2 * 60 * Market().GetParkingModel()->CurrentQueueLevelBonus()));
    ASSERT_EQ(segments.Count(), 3);
    EXPECT_EQ(segments[0].GetTotalProduction(), 2 * visitorsPerHour * halfTicket);
    EXPECT_EQ(segments[1].GetTotalProduction(), visitorsPerHour * halfTicket);
    // The simulated time runs on past the end of the gradient at 7200 seconds, and that last
    // segment yields just one visitor's half ticket.
    EXPECT_EQ(segments[2].GetTotalProduction(), halfTicket);
}

TEST_F(MarketPlay, AnEvolutionNeedsItsLevelAndItsPriceAndIsPaidOnce) {
    const double price = Market().GetEvolutionCost(1).First().Amount;
    Island().money = 3 * price;
    Market().TryToLevelUpGenerator(Gallery, true, true, 0);
    // There is money for three evolutions, but the gallery's level is still too low, so nothing
    // may happen.
    Market().BuyEvolution(1);
    EXPECT_EQ(Island().evolution, 0);

    Market().TryToLevelUpGenerator(Gallery, true, true, 0, Market().FindModel(Gallery)->MaxLevel() - 2);
    Market().BuyEvolution(1);
    // Asking for the next evolution straight away must neither raise the count to 2 nor charge
    // again: of 3 * price, 2 * price is left.
    Market().BuyEvolution(2, true);
    EXPECT_EQ(Island().evolution, 1);
    EXPECT_TRUE(Island().readyToEvolve);
    EXPECT_EQ(Market().GetMoney(), 2 * price);
    EXPECT_TRUE(platform::Preferences::GetBool("REACH_EVOLUTION_1"));
    EXPECT_TRUE(platform::Preferences::GetBool("LEVEL_ACHIEVED_1_2"));
}

TEST_F(MarketPlay, AnIslandIsPaidFromTheCurrentOneAndStartsWithItsOwnMoney) {
    const double price = Market().GetIslandParkCost(1).First().Amount;
    // One coin short of the price must not open the island. With price + 7 it opens, and exactly 7
    // stays on the island that paid.
    Island().money = price - 1;
    Market().PayIslandUnlockCost("water");
    EXPECT_FALSE(Market().HasReachedIsland("water"));

    Island().money = price + 7;
    Island().currentArena = 3;
    Market().PayIslandUnlockCost("water");
    const IslandModel& water = *Market().GetIslandModel("water");
    EXPECT_EQ(Market().GetMoney("main"), 7);
    // The new island's balance comes from its static model and not from what is left on the paying
    // island. The arena number, on the other hand, is carried over.
    EXPECT_EQ(water.money, water.staticModel->initial_money);
    EXPECT_EQ(water.currentArena, 3);
    EXPECT_EQ(water.ShopsBuiltCount(), 1);
    EXPECT_EQ(Market().Model()->islandToGo, "water");
    EXPECT_EQ(Market().GetStatistic("MANAGER_ISLAND_PROGRESS"), 1);
}

} // namespace
