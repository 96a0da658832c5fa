/*
 * Pins down the rules by which the market turns its tables into multipliers, prices, unlock
 * conditions, ride order, remote switches, decoration scenes and offline income. Nearly all of the
 * tests share a fixture that supplies the market, its tables and an island. A test changes a few
 * records, bonuses or variables and then asks again, so the answers have to follow the current
 * data. The last test needs no fixture and builds its offline segments by hand.
 */
#include "engine/core/Content.h"
#include "engine/scene/Scene.h"
#include "game/park/market/MarketDecorationService.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "support/ParkModelsTest.h"

namespace {

using namespace game;
using Market = support::ParkModelsTest;

TEST_F(Market, TheMultiplierCountsEveryEvolutionUpToTheFurthestIsland) {
    island->evolution = 1;
    EXPECT_EQ(market->GetMarketMultiplier(), 2);
    EXPECT_EQ(market->GetPrevMarketMultiplier(), 1);

    ReachIsland("water");
    // Factors multiply across islands: reaching the further one brings in the evolutions before
    // it, so 2 * 3 * 5 = 30.
    EXPECT_EQ(market->GetMarketMultiplier(), 2 * 3 * 5);

    AddResearch("BRAND", R"("type": "EVOLUTION_MULT", "bonus_per_level": 1)", 1);
    // One research level adds 1 to a factor that starts at 1, which doubles 30 to 60. Passing true
    // counts one level more, hence 30 * 3.
    EXPECT_EQ(market->GetMarketMultiplier(), 30 * 2);
    EXPECT_EQ(market->GetMarketMultiplier(true), 30 * 3);
    // An index past the end still yields a real factor, and an unknown island yields the neutral
    // 1.
    EXPECT_EQ(market->GetEvolutionMultiplier(99), 3);
    EXPECT_EQ(market->GetEvolutionMultiplier("nowhere", 0), 1);
}

TEST_F(Market, AnEvolutionsMoneyPriceIsDiscountedAndThenRounded) {
    MarketEvolutionModel& evolution = *tables->evolutions.At("M1");
    evolution.price_type = {"money", "gems"};
    // Rounding comes after the multiplier and the discount. In the third row 123456 * 2 * (1 -
    // 0.25) = 185184, which becomes 185000.
    const struct {
        double price;
        double costMultiplier;
        float reduction;
        double cost;
    } cases[] = {{123'456, 1, 0, 123'000}, {125'500, 1, 0, 126'000}, {123'456, 2, 0.25f, 185'000}};
    for (const auto& [price, costMultiplier, reduction, cost] : cases) {
        evolution.price = {price, 1234};
        costs->multiplier = costMultiplier;
        SetBonus("GENERAL_COST_REDUCTION", reduction);
        const List<CurrencyAmount> amounts = market->GetEvolutionCost(1);
        EXPECT_EQ(amounts[0].Amount, cost);
        // The gems price passes through without multiplier, discount or rounding.
        EXPECT_EQ(amounts[1].Amount, 1234);
    }
}

TEST_F(Market, AnIslandsPriceTakesOnlyItsOwnBonus) {
    tables->islandModels.At("water")->unlock_cost = {1'000'000};
    tables->islandModels.At("water")->unlock_cost_type = {"money"};
    // This multiplier would triple an evolution's price, but an island ignores it: 1000000 * (1 +
    // 0.25) = 1250000.
    costs->multiplier = 3;
    SetBonus("GENERATOR_ISLAND_COST_BONUS", 0.25f);
    // Indexes out of range are clamped, so 99 means the last island and -1 the first.
    EXPECT_EQ(market->GetIslandParkCost(99).First().Amount, 1'250'000);
    EXPECT_EQ(market->GetIslandParkId(-1), "main");
    EXPECT_FALSE(market->CanChangePark());
}

TEST_F(Market, AStatisticThatWasNeverWrittenMeetsAConditionButNoRequirement) {
    MarketEvolutionModel& evolution = *tables->evolutions.At("M1");
    // The lists are matched by position. The third parameter has no goal at its index, so it can't
    // hold the evolution back even at 0.
    evolution.unlock_parameters = {"UNKNOWN", "LOW", "WITHOUT_GOAL"};
    evolution.unlock_goals = {5, 5};
    evolution.navigation_type = {"BUILD", "GENERATOR"};
    market->Model()->statistics = {{"LOW", 4}, {"WITHOUT_GOAL", 0}};

    const auto pending = market->GetEvolutionPendingConditions(1);
    ASSERT_EQ(pending.Count(), 1);
    EXPECT_EQ(pending[0].ParameterId, "LOW");
    // LOW is second among the parameters, so it takes the second navigation type. No navigation
    // ids were set, which must give an empty id rather than a read past the end.
    EXPECT_EQ(pending[0].NavigationType, "GENERATOR");
    EXPECT_EQ(pending[0].NavigationId, "");
    EXPECT_FALSE(market->NextEvolutionMeetParameterGoals());

    market->Model()->statistics.Set("LOW", 5);
    EXPECT_TRUE(market->NextEvolutionMeetParameterGoals());
    // The surplus goal 9 has no parameter and is ignored.
    EXPECT_TRUE(market->UserMeetRequirements({"LOW"}, {5, 9}));
    EXPECT_FALSE(market->UserMeetRequirements({"UNKNOWN"}, {1}));

    // Once written, the statistic counts like the others: 2 is below its goal of 5, so the
    // condition that was met by absence now blocks the evolution.
    Service<IStatisticsProvider>()->AddProgress("UNKNOWN", 2);
    EXPECT_EQ(market->GetStatistic("UNKNOWN", 7), 2);
    EXPECT_FALSE(market->NextEvolutionMeetParameterGoals());
}

TEST_F(Market, RidesStandInTheOrderOfTheirArenas) {
    // The rides are added out of order on purpose, and B stays at level 0, which means not built.
    // The built order is therefore A, C, and the parking is left out of it.
    const auto third = AddGenerator("C", R"("arena": 3)", 25);
    AddGenerator("B", R"("arena": 2)", 0);
    const auto first = AddGenerator("A", R"("arena": 1)", 50);
    AddGenerator("PARKING", R"("category": "PARKING", "employee_price": [1, 2, 3, 4])", 1);

    EXPECT_EQ(island->ShopsBuiltCount(), 2);
    // An index past the last built ride is clamped to that ride.
    EXPECT_EQ(island->GetShopIdByIndex(10), "C");
    EXPECT_EQ(island->GetBuiltIndexOfGenerator("C"), 1);
    EXPECT_TRUE(island->GetNextBuiltShop(first) == third);
    EXPECT_TRUE(island->GetPreviousBuiltShop(third) == first);
    EXPECT_FALSE(island->GetNextBuiltShop(third));
    EXPECT_FALSE(island->GetPreviousBuiltShop(first));
    // Unbuilt rides still weigh on the progress: (25 + 0 + 50) / 300 = 0.25, with 100 levels for
    // each of the three rides and the parking not counted.
    EXPECT_EQ(island->CalculateIslandProgress(), 0.25f);
}

TEST_F(Market, LevelsEndAtTheHighestOne) {
    const auto ride = AddGenerator("RIDE", "", 99);
    EXPECT_TRUE(market->CanPerformLevelUpWithoutConstructionCheck(ride, 1));
    EXPECT_FALSE(market->CanPerformLevelUpWithoutConstructionCheck(ride, 2));
    // Adding this to level 99 would overflow an int, so the check must refuse it without wrapping
    // to a negative level.
    EXPECT_FALSE(market->CanPerformLevelUpWithoutConstructionCheck(ride, std::numeric_limits<int>::max()));
}

TEST_F(Market, SwitchesAreOffUnlessTheySayTrue) {
    EXPECT_TRUE(TestABUtils::ShowSpecialQuests());
    EXPECT_EQ(TestABUtils::AutomationPortion(), 0.5f);
    // Case doesn't matter, but the word does: "1" counts as off.
    for (const auto& [text, isOn] : {std::pair{"TRUE", true}, {"1", false}, {"false", false}}) {
        SetVariable("orders", text);
        EXPECT_EQ(TestABUtils::Orders(), isOn) << text;
    }
}

TEST_F(Market, TheOfflineGradientHoldsItsLastStepAndIgnoresABrokenVariable) {
    SetVariable("welcome_back_multiplier_dictionary", R"({"offline_income_gradient": [
        {"time_offline": 60, "income_multiplier": 2}, {"time_offline": 3600, "income_multiplier": 1.5}]})");
    // A step covers the times below its own limit, so 59 seconds still earn 2 while exactly 60
    // already belong to the next step.
    for (const auto& [seconds, multiplier] : {std::pair{59, 2.0}, {60, 1.5}, {3599, 1.5}, {10'000, 1.5}}) {
        EXPECT_EQ(TestABUtils::GetOffilineIncomeGradient().GetMultiplier(seconds), multiplier) << seconds;
    }
    SetVariable("welcome_back_multiplier_dictionary", "{broken");
    EXPECT_EQ(TestABUtils::GetOffilineIncomeGradient().GetMultiplier(59), 1);
}

TEST_F(Market, ANewBundleReplacesTheEvolutionsButAddsToTheIslands) {
    AddTables(
        R"({"evolutions_b": {"M0": {"id": "M0"}}, "islands_b": {"fair": {"id": "fair", "index": 9, "is_event_island": true}}})");
    // The bundle's evolutions take the place of the old ones, whereas its island joins the two
    // that were there.
    EXPECT_EQ(tables->evolutions.Keys(), List<std::string>{"M0"});
    EXPECT_EQ(tables->islandModels.Count(), 3);
    // The new island has the higher index, but event islands are skipped when the last one is
    // looked up.
    EXPECT_EQ(Service<GalvoraGameStaticModelProvider>()->GetLastNoEventIsland(), "water");
}

TEST_F(Market, DecorationsAreSwappedOnlyForAnotherScene) {
    Content::Provide("scenes/Meadow.xml", R"(<Scene name="Meadow"/>)");
    Content::Provide("scenes/Beach.xml", R"(<Scene name="Beach"/>)");
    tables->evolutions.At("M0")->scene = tables->evolutions.At("M1")->scene = "Meadow";
    tables->evolutions.At("M2")->scene = "Beach";
    const auto decorations = Container::App().Create<MarketDecorationService>();
    int completions = 0;
    const auto load = [&](const char* evolution) {
        StartRoutine(*decorations, decorations->TryLoadDecorations(evolution, Unowned([&] { ++completions; })));
        Engine::Current().Run(0.2);
    };

    load("M0");
    // The reference is weak so that the test doesn't keep the scene alive itself. If it survives
    // the second load, the scene was kept and not loaded afresh.
    const Weak<Scene> meadow = Scenes::FindLoaded("Meadow");
    load("M1");
    EXPECT_TRUE(meadow);
    load("M2");
    EXPECT_FALSE(Scenes::FindLoaded("Meadow"));
    EXPECT_TRUE(Scenes::FindLoaded("Beach"));
    // Completion is reported for the second load as well, although it had no scene to swap; a
    // caller waiting for it would otherwise hang.
    EXPECT_EQ(completions, 3);
}

TEST(OfflineSegments, ApplyTheirMultipliersAndRoundTheirStarsOneByOne) {
    MarketProductionSimulationModel first;
    first.AddRideProduction("A", 60, 0, 1);
    first.AddRideProduction("A", 40, 10, 1.5f);
    first.SetBonusMultiplier(0.25f);
    first.SetResearchMultiplier(0.25f);
    // Stars stay at 0 until the segment gets its multipliers.
    EXPECT_EQ(first.GetTotalStarsProduction(), 0);
    first.SetSegmentMultiplier(2, 1);
    // The two bonuses are summed before they multiply: (60 + 40) * (1 + 0.25 + 0.25) * 2 = 300.
    EXPECT_EQ(first.GetRideClientUseProduction("A"), 300);
    EXPECT_EQ(first.GetRideProduction("B"), 0);

    MarketProductionSimulationModel second;
    second.AddRideProduction("A", 70, 0, 3.5f);
    second.SetSegmentMultiplier(1, 1);
    MarketProductionSimulationModelList pending;
    pending.Add({first, second});
    // The segments hold 2.5 and 3.5 stars. Ties go to the even number, so they count as 2 and 4.
    EXPECT_EQ(pending.GetTotalStars(), 2 + 4);

    pending.AddToGlobalMultiplier(2);
    pending.AddToGlobalMultiplier(3);
    // The first segment makes 300 + 10 * 1.5 * 2 = 330 and the second 70, which is 400 before the
    // global factor of 6.
    EXPECT_EQ(pending.GetTotalProduction(), 6 * 400);
    EXPECT_EQ(pending.GetTotalRidesAutomationProduction(), 6 * 30);
}

} // namespace
