// What the rules' own self-checks leave out.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"

#include <gmock/gmock.h>

namespace game {
namespace {

TEST(ResourcesWarehouse, PricesByStepsOrAlongALine) {
    ResourcesWarehouse warehouse;
    warehouse.Init(R"([
        {"id": "steps", "premium_conversion_range": [0, 60, 3600], "premium_conversion_value": [1, 5, 20]},
        {"id": "twin", "premium_conversion_range": [0, 5, 5], "premium_conversion_value": [1, 2, 3]},
        {"id": "line", "interpolate_conversion": true,
         "premium_conversion_range": [0, 60, 3600], "premium_conversion_value": [0, 5, 20]},
        {"id": "point", "interpolate_conversion": true,
         "premium_conversion_range": [10], "premium_conversion_value": [7]},
        {"id": "priceless"}])");
    const List<std::tuple<const char*, int, int>> prices = {
        {"steps", 0, 1},     {"steps", 59, 1},   {"steps", 60, 5},   {"steps", 7140, 20}, {"steps", -1, 0},
        {"twin", 5, 3},      {"line", 0, 0},     {"line", 30, 3},    {"line", 60, 5},     {"line", 61, 6},
        {"line", 1830, 13},  {"line", 3600, 20}, {"line", 7140, 35}, {"point", 5, 4},     {"point", 10, 0},
        {"priceless", 9, 0}, {"none", 9, 0}};
    for (const auto& [resource, amount, price] : prices) {
        EXPECT_EQ(warehouse.CalculateConversionToPremium(resource, amount), price) << amount << " " << resource;
    }
    EXPECT_THROW(warehouse.CalculateConversionToPremium("unknown", 1), Error);
}

/// The self-checks' fixtures, with plenty of everything.
class BuildingRules : public testing::Test {
protected:
    BuildingRules() {
        buildings::test::UnitTests suite;
        suite.setup();
        _rules = suite.controller;
        _tavern = _rules->GetTemplate("TAVERN");
        _rules->resources->Set("wood", 1000);
        _rules->resources->Set("gems", 20);
    }

    std::string LastFailure() const {
        const BuildingOperationRecord& record = *_rules->lastOperation;
        return record.success ? "" : fmt::format("{} {}", record.errorCode, record.message.value());
    }

    Ref<BuildingsController> _rules;
    Ref<BuildingStaticModel> _tavern;
};

TEST_F(BuildingRules, RefusalsComeInOrderAndSayWhy) {
    const auto refusalOfCreating = [&](const std::string& id, const std::string& templateId = "TAVERN") {
        EXPECT_FALSE(_rules->CreateInternal(id, templateId, true, false));
        return LastFailure();
    };
    EXPECT_EQ(refusalOfCreating("01", "X"),
              "214 Id 01 is not valid for new buildings. It should contain at least a letter.");
    EXPECT_THAT(refusalOfCreating("MAIN_BUILDING", "X"), testing::StartsWith("215 Id MAIN_BUILDING is already in use"));
    EXPECT_EQ(refusalOfCreating("{a}", "X"), "211 Missing template with id X");

    // Each new obstacle hides those before it.
    _tavern->worker_required = "mason";
    EXPECT_EQ(refusalOfCreating("a"),
              "217 Building a with template TAVERN needs a worker but there is none available.");
    _tavern->build_cost_1[0] = 1001;
    EXPECT_EQ(refusalOfCreating("a"), "201 Not enough resource to build a with template TAVERN");
    _tavern->build_duration[0] = -1;
    EXPECT_EQ(refusalOfCreating("a"), "203 Building construction definition with template TAVERN is invalid.");
    _tavern->main_building_requeriment = {1};
    EXPECT_EQ(refusalOfCreating("a"), "205 Main building level requirement not met by a with template TAVERN");
    _tavern->max_per_main_building_level[0] = 0;
    EXPECT_EQ(refusalOfCreating("a"), "206 Max amount of buildings of type TAVERN when building a");
    _rules->RemoveData("MAIN_BUILDING");
    EXPECT_EQ(refusalOfCreating("a"), "204 Missing main building to build a with template TAVERN");

    EXPECT_EQ(_rules->QuantityOf("TAVERN"), 0);
    EXPECT_EQ(_rules->resources->Get("wood"), 1000);
    EXPECT_EQ(_rules->GenerateMissingTemplateError(std::nullopt, 0)->message, "Missing template with id null");
}

TEST_F(BuildingRules, TwoCostsInOneResourceMustBothBeCovered) {
    _tavern->build_resource_2[0] = "wood";
    _tavern->build_cost_2[0] = 901;
    EXPECT_FALSE(_rules->Create("a", "TAVERN"));
    _tavern->build_cost_2[0] = 900;
    EXPECT_TRUE(_rules->Create("a", "TAVERN"));
    EXPECT_EQ(_rules->resources->Get("wood"), 0);
}

TEST_F(BuildingRules, TheGuildLimitsWorkersOnlyWhenAsked) {
    _tavern->worker_required = "builder";
    _tavern->max_per_main_building_level[0] = 3;
    _rules->resources->Set("builder", 3);
    ASSERT_TRUE(_rules->Create("a", "TAVERN"));
    EXPECT_TRUE(_rules->IsWorkerAvailable("builder", true));
    ASSERT_TRUE(_rules->Create("b", "TAVERN"));
    EXPECT_TRUE(_rules->IsWorkerAvailable("builder"));
    EXPECT_FALSE(_rules->IsWorkerAvailable("builder", true));
    EXPECT_EQ(LastFailure(),
              "218 There are 2/2 workers being used, so no more workers can be used. (Workers in resources = 1");
}

TEST_F(BuildingRules, ABoostPaysForItsWindowAndEndsAfterItsLastSecond) {
    _tavern->resource_production[0] = 3600;
    _tavern->resource_storage[0] = 1000;
    _rules->UpdateTime(100);
    ASSERT_TRUE(_rules->CreateInstantly("a", "TAVERN", false));
    ASSERT_TRUE(_rules->BoostProduction("a"));
    EXPECT_FALSE(_rules->BoostProduction("a"));
    EXPECT_EQ(_rules->resources->GetPremium(), 15);
    EXPECT_EQ(_rules->CalculateRemainingBoostTime("a"), 30);

    _rules->UpdateTime(130);
    EXPECT_TRUE(_rules->UpdateBoostState("a"));
    _rules->UpdateTime(160);
    EXPECT_FALSE(_rules->UpdateBoostState("a"));
    EXPECT_EQ(_rules->ProduceResources("a"), 60 + 30);

    ASSERT_TRUE(_rules->BoostProduction("a"));
    ASSERT_TRUE(_rules->Build("a", 1));
    EXPECT_EQ(_rules->GetData("a")->bIsBoosted, 0);
}

TEST_F(BuildingRules, ProducingAgainAndAgainUnderABoostYieldsNoMore) {
    _tavern->boost_duration = 3600;
    ASSERT_TRUE(_rules->CreateInstantly("a", "TAVERN", false));
    ASSERT_TRUE(_rules->BoostProduction("a"));

    _rules->UpdateTime(3000); // 16.7 units, at twice 10 an hour.
    for (int repeat = 0; repeat < 5; ++repeat) {
        _rules->ProduceResources("a");
    }
    EXPECT_EQ(_rules->CollectResources("a"), 16);
    _rules->UpdateTime(3070);
    EXPECT_EQ(_rules->ProduceResources("a"), 1);
}

TEST_F(BuildingRules, DestroyingMakesRoomButGivesNothingBack) {
    _tavern->worker_required = "builder";
    ASSERT_TRUE(_rules->Create("a", "TAVERN"));
    EXPECT_TRUE(_rules->Destroy("a"));
    EXPECT_EQ(_rules->QuantityOf("TAVERN"), 0);
    EXPECT_EQ(_rules->resources->Get("wood"), 900);
    EXPECT_EQ(_rules->resources->Get("builder"), 0);
    EXPECT_FALSE(_rules->Destroy("a"));
    EXPECT_EQ(LastFailure(), "213 Missing instance with id a");
}

TEST_F(BuildingRules, BadTemplatesLoadNothing) {
    for (const char* text : {"[", "null", R"({"id": "A"})", R"([{"id": "A"}, {"name": "B"}])"}) {
        EXPECT_THROW(_rules->Init(text), JsonError) << text;
        EXPECT_FALSE(_rules->GetTemplate("A"));
    }
}

} // namespace
} // namespace game
