// Currencies, costs and their presentation in the running game.

#include "backend/LocalServer.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/currencies/costs/GameEvolutionCostsMultiplierStaticModel.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/presentation/MarketLocalNotificationGenerator.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/widgets/stats/IncomePerMinuteWidget.h"
#include "support/PlayTest.h"

namespace {

using namespace game;

constexpr const char* Points = "discovery_points";

class CurrencyPlay : public support::PlayTest {
protected:
    CurrencyPlay() {
        // Set before the launch, so that the park already starts with it.
        options.variables = {"construction_time=false"};
        Launch();
    }

    static ICurrenciesSystem& Currencies() { return *Service<ICurrenciesSystem>(); }

    // Searches the whole tree below the market's root node, so the count covers every such
    // component in the park.
    template <class T>
    static List<Ref<T>> FindInPark() {
        return Service<MarketSystem>()->GetNode().Root().GetComponentsInChildren<T>();
    }
};

// The balance goes from 0 to 30 and then to 20. Taking 21 is more than is left and a negative
// addition is no valid change, so both leave 20 standing.
TEST_F(CurrencyPlay, LocalCurrenciesRefuseBadChangesAndSurviveARelaunch) {
    const int gems = Gems();
    Currencies().Add(Points, 30, {"TEST"});
    Currencies().Subtract(Points, 10, {"TEST"});
    Currencies().Subtract(Points, 21, {});
    Currencies().Add(Points, -5, {});
    // Gems are not a local currency: the server keeps them, and an addition made here must leave
    // no trace.
    Currencies().Add("gems", 5, {});

    Relaunch();
    EXPECT_EQ(Currencies().GetAmount(Points), 20);
    EXPECT_EQ(Currencies().GetRecordAmount(Points), 30);
    EXPECT_EQ(Currencies().GetAmount("gems"), gems);
    // A list of costs is covered only if each of its entries is. Having exactly the amount is
    // enough, and one point too many fails the whole list even beside a cost of 0.
    EXPECT_TRUE(Currencies().HasAmount({{Points, 20}, {"money", Money()}}));
    EXPECT_FALSE(Currencies().HasAmount({{Points, 21}, {"money", 0}}));
}

TEST_F(CurrencyPlay, GemsBuyResourcesOnlyWhenTheServerTakesThem) {
    const int gems = Gems();
    List<int> outcomes;
    const auto buy = [&](double points) {
        Service<ConversorsUseCases>()->Convert({}, {{eResource::DISCOVERY_POINTS, points}},
                                               Unowned([&](bool isBought) { outcomes.Add(isBought); }));
        // Gives the server time to answer before the next purchase begins.
        player->Wait(1);
    };

    buy(10);
    buy(100000);
    player->Server().RefuseNext("User/UsePremium", 1);
    buy(10);

    // Three purchases leave two outcomes, so one of the failed ones ends without calling back.
    // Only the first purchase moved anything: 10 points came in and 10 gems went out.
    EXPECT_EQ(outcomes, (List<int>{true, false}));
    EXPECT_EQ(Currencies().GetAmount(Points), 10);
    EXPECT_EQ(Gems(), gems - 10);
}

// One ticket buys three duck tickets. The first round spends the only ticket, and the second fails
// and leaves the three as they are.
TEST_F(CurrencyPlay, TicketsAreExchangedWhileTheyLast) {
    Currencies().SetAmount("minigames_tickets", 1);
    Currencies().SetAmount("duck_tickets", 0);
    for (const bool isAffordable : {true, false}) {
        ConversionResult result;
        Service<ConversorsUseCases>()->ConvertNonPremiumResources(
            "minigames_tickets", "duck_tickets", 3, Unowned([&](const ConversionResult& ended) { result = ended; }));
        // The result is read without any wait, as the callback runs within the call. The failed
        // exchange still reports the one ticket that it would have cost.
        EXPECT_EQ(result.Success, isAffordable);
        EXPECT_EQ(result.SinkAmount, 1);
        EXPECT_EQ(Currencies().GetAmount("duck_tickets"), 3);
    }
}

// The manager gains two levels, but the costs are captured after the first. Saving, loading and
// calculating must use the captured bonus: with a bonus of 0.2 and the factor 0.5, prices rise by
// 1.1, whatever the second level adds.
TEST_F(CurrencyPlay, PricesFollowTheManagersLevelAsItWasCaptured) {
    const auto manager = Service<IGeneratorManagersSystem>()->Managers().First();
    const auto row = New<GameEvolutionCostsMultiplierStaticModel>();
    row->id = manager->Model()->StaticModel()->Id();
    row->type = "MANAGER";
    // The ids and the factors are parallel lists, so both get one entry, here for the evolution
    // being played.
    row->evolution_ids.Add(Service<MarketSystem>()->CurrentEvolutionModel()->id);
    row->evolution_factor.Add(0.5f);
    Service<MarketGameStaticModel>()->evolutionCostsMultipliers.Set(row->id, row);
    const auto costs = Service<IEvolutionCostsMultiplierSystem>();
    // Taken before the new row is put to use, as the base that the expected price is built on.
    const double plain = Service<ICostRebalanceService>()->GetCostMultiplier();

    costs->Initialize();
    manager->LevelUp();
    costs->CacheCurrentData();
    const float capturedBonus = manager->Model()->BonusValue();
    manager->LevelUp();
    costs->LoadPersistentData(costs->GeneratePersistentData());
    costs->Initialize();
    costs->CalculateMultiplier();

    // With a bonus of 0 the comparison below would hold even if the manager were ignored.
    ASSERT_GT(capturedBonus, 0);
    EXPECT_FLOAT_EQ(Service<ICostRebalanceService>()->GetCostMultiplier(), plain * (1 + capturedBonus * 0.5f));
}

TEST_F(CurrencyPlay, AnEvolutionTakesBackAPartOfTheLegendaryManagersBonus) {
    const auto costs = Service<IEvolutionCostsMultiplierSystem>();
    Service<IGeneratorManagersSystem>()->Find("MANAGER_MAXIMUS_JR")->LevelUp();
    // Raising the manager alone leaves prices alone; the multiplier moves only with the evolution.
    EXPECT_EQ(costs->GetMultiplier(), 1);

    Service<MarketSystem>()->BuyEvolution(1, /*forceBuy=*/true);
    ASSERT_TRUE(player->WaitUntil([&] { return costs->GetMultiplier() > 1; }, 30));
    // 0.1 times 0.2 adds 0.02, so the multiplier becomes 1.02.
    EXPECT_FLOAT_EQ(costs->GetMultiplier(), 1 + 0.1f * 0.2f);
}

// A purchase and one evolution leave a discount of 0.0625, which must survive the relaunch. Buying
// an island then counts as the second step and ends it.
TEST_F(CurrencyPlay, ThePayersDiscountFadesOverTwoEvolutions) {
    const auto discount = [] { return Service<ICostRebalanceService>()->GeneratePersistentData()->payerDiscount; };
    Service<ICostRebalanceListener>()->OnPurchase();
    Service<ICostRebalanceListener>()->OnBuyEvolution();
    Relaunch();
    EXPECT_EQ(discount(), 0.0625);
    Service<ICostRebalanceListener>()->OnBuyIsland();
    EXPECT_EQ(discount(), 0);
}

// Consuming needs the item in the inventory, while applying pays without one. The statistic ends
// at 1, so the failed attempt was not counted either.
TEST_F(CurrencyPlay, ATimeWarpPaysAndOneThatIsNotHeldDoesNot) {
    constexpr double Pay = 1e9;
    Service<TimeWarpService>()->ConsumeTimeWarpItem("TIME_WARP_1H", Pay);
    player->Wait(1);
    EXPECT_LT(Money(), Pay);

    Service<TimeWarpService>()->ApplyMoneyTimeWarp("TIME_WARP_1H", Pay);
    player->Wait(3);
    // Not an exact comparison, because the park may earn money of its own during the wait.
    EXPECT_GE(Money(), Pay);
    EXPECT_EQ(Service<MarketSystem>()->GetStatistic("USED_TIME_WARPS"), 1);
}

TEST_F(CurrencyPlay, IncomeLabelsFollowTheRidesAndTheRememberedSwitch) {
    const auto labels = [] { return FindInPark<IncomePerMinuteWidget>().Count(); };
    // Enough money for the ride below. It must not make any label appear by itself.
    Currencies().SetAmount("money", 1e9);
    EXPECT_EQ(labels(), 0);

    Service<IProfitsWorldViewSystem>()->Toggle();
    // Counted after the switch is on, since rides that already stand may show labels of their own.
    const int before = labels();
    ASSERT_TRUE(Service<MarketSystem>()->TryToLevelUpGenerator("FERRIS_WHEEL"));
    player->Wait(8);
    EXPECT_EQ(labels(), before + 1);

    Relaunch();
    EXPECT_EQ(labels(), before + 1);
    Service<IProfitsWorldViewSystem>()->Toggle();
    EXPECT_EQ(labels(), 0);
}

TEST_F(CurrencyPlay, ThePlayerIsRemindedWhenTheParkStopsEarning) {
    const auto reminders = FindInPark<MarketLocalNotificationGenerator>().First()->GenerateNotifications();

    ASSERT_EQ(reminders.Count(), 1);
    EXPECT_EQ(reminders[0].trackingType, "MANAGER");
    EXPECT_EQ(reminders[0].subTitle, "Your park is waiting for you");
    // Built only to turn the delay into a date in the same way as the reminder does. The two are
    // made at slightly different moments, hence the tolerance of ten seconds.
    const PendingNotification expected("", "", "", "", MarketSystem::FREE_MANAGER_TIME);
    EXPECT_NEAR((reminders[0].date - expected.date).TotalSeconds(), 0, 10);
}

} // namespace
