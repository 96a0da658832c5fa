#include "game/park/generators/model/PriceFormulas.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "support/ParkModelsTest.h"

namespace {

using namespace game;
using GeneratorPrices = support::ParkModelsTest;
using GeneratorModels = support::ParkModelsTest;

TEST_F(GeneratorPrices, HaveThreeFiguresWithHalvesToEven) {
    const std::pair<double, double> cases[] = {
        {0, 0}, {12'345, 12'300}, {1'234'567, 1'230'000}, {0.012345, 0.0123}, {1'235, 1'240}, {1'245, 1'240}, {-5, 0}};
    for (const auto& [price, rounded] : cases) {
        EXPECT_DOUBLE_EQ(RoundPrice(price), rounded) << price;
    }
}

TEST_F(GeneratorPrices, GrowByLevelAndEvolutionAndOnlyTheBuildIsNotRounded) {
    const auto ride = AddGenerator("RIDE", R"("build_cost": [1234.5], "build_cost_evolution_multi": [1, 2],
        "base_cost": [1234.5, 2000], "base_cost_evolution_multi": [1, 3], "grow_cost": [0.1])");
    const struct {
        int evolution;
        int level;
        double price;
    } cases[] = {{0, 0, 1234.5}, {0, 1, 1230}, {0, 3, 1490}, {1, 0, 2469}, {1, 1, 6000}, {2, 2, 6600}};
    for (const auto& [evolution, level, price] : cases) {
        island->evolution = evolution;
        EXPECT_DOUBLE_EQ(ride->GetLevelUpPriceForLevel(level), price) << evolution << " " << level;
    }
}

TEST_F(GeneratorPrices, DiscountsStopAtTheFirstLevelsPriceAndSpareTheBuildUnlessSwitchedOn) {
    const auto ride = AddGenerator("RIDE", R"("build_cost": [1000], "base_cost": [100], "grow_cost": [1])");
    costs->multiplier = 0.5;
    EXPECT_EQ(ride->BuildCost(), 1000);
    EXPECT_EQ(ride->GetLevelUpPriceForLevel(1), 100);
    EXPECT_EQ(ride->GetLevelUpPriceForLevel(4), 400);

    SetVariable("SHOULD_APPLY_COST_REDUCTION_LEVEL_0", "TRUE");
    EXPECT_EQ(ride->BuildCost(), 500);

    SetBonus("GENERAL_COST_REDUCTION", 1.5f);
    EXPECT_EQ(ride->GetLevelUpPriceForLevel(9), 100);
    EXPECT_EQ(ride->BuildCost(), 100);
}

TEST_F(GeneratorPrices, TheGeneralReductionIsSubtractedForLevelsAndMultipliedForUpgrades) {
    const auto ride = AddGenerator("RIDE", R"("base_cost": [10], "grow_cost": [9], "speed_base_cost": 10,
        "speed_grow_cost": 9, "employee_price": [1000], "salary_price": [1000])");
    AddResearch("LEVELS", R"("type": "SHOP_COST_MULT", "shop": ["RIDE"], "bonus_per_level": 0.5)", 1);
    AddResearch("CABINS", R"("type": "EMPLOYEE_COST_MULT", "bonus_per_level": 0.5)", 1);
    AddResearch("QUEUES", R"("type": "SALARY_COST_MULT", "bonus_per_level": 0.5)", 1);
    SetBonus("GENERAL_COST_REDUCTION", 0.25f);

    EXPECT_EQ(ride->GetLevelUpPriceForLevel(3), 250);
    EXPECT_EQ(ride->GetSpeedLevelUpPriceForLevel(3), 250);
    EXPECT_EQ(ride->GetCostNextEmployee(), 375);
    EXPECT_EQ(ride->NextLevelQueueCost(), 375);

    ride->employeesBought = 1;
    ride->queueLevel = 1;
    EXPECT_EQ(ride->GetCostNextEmployee(), std::numeric_limits<double>::max());
    EXPECT_EQ(ride->NextLevelQueueCost(), std::numeric_limits<double>::max());
}

TEST_F(GeneratorPrices, OnlyTheCarParkHasExtrasAndOnlyRidesHaveSpeed) {
    const std::string extras = R"("speed_base_cost": 5, "salary_price": [0.25, 0.5, 123456789, 123456789])";
    const auto parking = AddGenerator("PARKING", extras + R"(, "category": "PARKING")");
    costs->multiplier = 2;

    EXPECT_EQ(parking->GetCamerasBonus(), 0.25f);
    EXPECT_EQ(parking->GetSecurityBonus(), 0.5f);
    EXPECT_EQ(parking->GetCamerasPrice(), 246'913'578);
    EXPECT_EQ(parking->GetSecurityPrice(), 246'913'584);
    EXPECT_EQ(parking->GetSpeedLevelUpPrice(), 0);
    EXPECT_EQ(AddGenerator("RIDE", extras)->GetCamerasPrice(), 0);
}

TEST_F(GeneratorModels, CapacityRoundsUp) {
    const auto ride = AddGenerator("RIDE", R"("employee_price": [1, 2, 3])");
    ride->employeesBought = 2;
    EXPECT_EQ(ride->GetClientsCapacity(), 6);
    EXPECT_EQ(ride->attractionEmployees.Count(), 4);

    Service<IBonusesSystem>()->UpdateLocalBonus("RIDE", "CAPACITY_BONUS", "test", 0.1f);
    EXPECT_EQ(ride->GetClientsCapacity(), 7);
}

TEST_F(GeneratorModels, EachCategoryReadsTheQueueTableInItsOwnWay) {
    const struct {
        const char* category;
        int queueLevel;
        float bonus;
        int extra;
    } cases[] = {{"SHOP", 0, 4, 2},    {"SHOP", 1, 6, 3},     {"SHOP", 2, 9, 3},
                 {"SHOP", 7, 9, 3},    {"CHECKOUT", 0, 0, 0}, {"TOILET", 1, 4, 0},
                 {"PARKING", 0, 4, 0}, {"PARKING", 2, 6, 0},  {"PARKING", 9, 9, 0}};
    for (const auto& [category, queueLevel, bonus, extra] : cases) {
        const auto generator =
            AddGenerator("ZONE", fmt::format(R"("category": "{}", "salary_bonus": [4, 6, 9])", category));
        generator->queueLevel = queueLevel;
        EXPECT_EQ(generator->CurrentQueueLevelBonus(), bonus) << category << queueLevel;
        EXPECT_EQ(generator->NextLevelRideExtraQueue(), extra) << category << queueLevel;
    }
}

TEST_F(GeneratorModels, TiersMultiplyAndLevelsAddUp) {
    const auto ride = AddGenerator("RIDE", R"("bonus_at_level": [1, 10, 25], "bonus_parameter": [[1, 2, 3], [4]],
        "start_sell_price": [10], "grow_production": [0.5], "max_level_by_island": [30])",
                                   25);
    EXPECT_EQ(ride->GetCurrentProductionForLevel(0), 0);
    EXPECT_EQ(ride->GetCurrentProductionForLevel(5), 30);
    EXPECT_EQ(ride->GetBonusWithLevel(24), 2);
    EXPECT_EQ(ride->GetBonusWithLevel(25), 6);
    EXPECT_EQ(ride->LevelForNextTier(), -1);
    EXPECT_EQ(ride->MaxLevel(), 30);

    island->evolution = 2;
    EXPECT_EQ(ride->GetBonusWithLevel(25), 64);
    EXPECT_EQ(ride->MaxLevel(), 100);
}

TEST_F(GeneratorModels, SpeedGrowsWithItsLevelUpToTheHighestAndDoublesInABoost) {
    const auto ride =
        AddGenerator("RIDE", R"("speed_base_animation": 2, "speed_grow_animation": 0.25, "max_speed_level": 3)");
    EXPECT_EQ(ride->GetAnimationSpeed(), 2);
    ride->SetSpeedLevel(9);
    EXPECT_EQ(ride->GetAnimationSpeed(), 3);
    ride->boostRemainingTime = 1;
    EXPECT_EQ(ride->GetAnimationSpeed(), 6);
}

TEST_F(GeneratorModels, TemplatesFollowTierLevelOrEmployees) {
    const struct {
        const char* members;
        int level;
        const char* name;
        int index;
    } cases[] = {
        {R"("bonus_at_level": [1, 10])", 0, "p0", 0},
        {R"("bonus_at_level": [1, 10])", 1, "p1", 1},
        {R"("bonus_at_level": [1, 10, 20], "visual_level_change": [0, 1, 5])", 20, "p3", 5},
        {R"("category": "CHECKOUT", "is_premium": true)", 20, "ppremium_3", 3},
        {R"("category": "CHECKOUT")", 200, "p10", 10},
        {R"("category": "PARKING", "initial_employees": 12)", 12, "p9", 9},
        {R"("category": "TOILET", "bonus_at_level": [5, 10])", 1, "p1", 1},
        {R"("category": "TOILET", "bonus_at_level": [5, 10])", 10, "p2", 2},
    };
    for (const auto& [members, level, name, index] : cases) {
        const auto generator = AddGenerator("ZONE", members, level);
        EXPECT_EQ(generator->CurrentLevelTemplate(), name) << members;
        EXPECT_EQ(generator->CurrentIndexTemplate(), index) << members;
    }

    const auto ride = AddGenerator(
        "RIDE", R"("override_id": "Big_Wheel", "ui_visual_level_change": [3], "queue_visual_level": [1, 3])");
    EXPECT_EQ(ride->TierNameKey(), "BIG_WHEEL_NAME_3");
    EXPECT_EQ(ride->IconName(), "icon_big_wheel");
    EXPECT_EQ(ride->FindQueueIndexForLevel(1), 0);
    EXPECT_EQ(ride->FindQueueIndexForLevel(2), 1);
}

TEST_F(GeneratorModels, TheFirstMilestoneThatIsNotResearchedBlocks) {
    const auto ride = AddGenerator("RIDE", R"("construction_milestone_levels": [25, 50, 100],
        "construction_milestone_research_token_costs": [1, 2, 3], "construction_milestone_duration_seconds": [4, 5, 6])");
    ride->constructionMilestonesResearched = {50};
    EXPECT_EQ(ride->GetBlockingConstructionMilestoneLevel(20, 60), -1) << "while constructions are switched off";
    SetVariable("construction_time", "true");
    EXPECT_EQ(ride->GetBlockingConstructionMilestoneLevel(20, 60), 25);
    EXPECT_EQ(ride->GetBlockingConstructionMilestoneLevel(30, 60), -1);
    EXPECT_EQ(ride->GetBlockingConstructionMilestoneLevel(100, 30), 100);
}

TEST(GeneratorRecords, ReportTheFirstProblemOfTheirMilestones) {
    const struct {
        List<int> levels;
        List<int> durations;
        const char* problem;
    } cases[] = {{{5, 10}, {1, 1}, ""},
                 {{5}, {1, 1}, "length mismatch"},
                 {{5, 5}, {1, 1}, "level 5 is duplicated"},
                 {{10, 5}, {1, 1}, "Previous=10, current=5"},
                 {{5, 5}, {1, -1}, "non-negative"}};
    for (const auto& [levels, durations, problem] : cases) {
        GeneratorStaticModelBase record;
        record.construction_milestone_levels = levels;
        record.construction_milestone_research_token_costs = {1, 1};
        record.construction_milestone_duration_seconds = durations;
        std::string error;
        EXPECT_EQ(record.ValidateConstructionMilestones(error), *problem == 0);
        EXPECT_THAT(error, testing::HasSubstr(problem));
    }
}

TEST(ShopRating, IsCutToTwoDecimalsAndSurvivesWhatCannotBeImproved) {
    EXPECT_EQ(ShopRatingSystem::CalculateRating(1, 1, 0, 50, 6, 5, 3000), 1);
    EXPECT_EQ(ShopRatingSystem::CalculateRating(50, 6, 5, 50, 6, 5, 3000), 5);
    EXPECT_EQ(ShopRatingSystem::CalculateRating(50, 6, 5, 50, 6, 5, 2000), 5);
    EXPECT_EQ(ShopRatingSystem::CalculateRating(4, 1, 0, 5, 6, 5, 2000), 4);
    EXPECT_EQ(ShopRatingSystem::CalculateRating(4096, 1, 0, 4097, 6, 5, 2000), 4.99f);
    EXPECT_EQ(ShopRatingSystem::CalculateRating(1, 1, 0, 1, 1, 0, 0), 1);
}

} // namespace
