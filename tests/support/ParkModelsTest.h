/*
 * Builds a market on small tables written as JSON, so that tests can check the models' arithmetic
 * without running the game. The constructor fills the tables, binds them with the player's data
 * and the market, builds the container, and then gives the market a model standing on "main".
 * Tests add generators, researches, bonuses and variables through the helpers, which write into
 * the same objects that the services hold. A table row therefore has to be in place before the
 * model that reads it is created. The teardown retires the market and then checks the faults
 * gathered on the way.
 */
#pragma once

#include "engine/core/JsonMapper.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/frameworks/statistics/StatisticsSystem.h"
#include "game/base/kernel/json/JsonSystem.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/bonuses/BonusesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/model/GeneratorLockedService.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace support {

using namespace game;

/// A cost multiplier that a test sets.
class FixedCosts : public ICostRebalanceService {
public:
    double GetCostMultiplier() const override { return multiplier; }
    std::string PrintCostRebalance() override { return {}; }
    void SaveRebalanceData() override {}
    void SavePayerDiscount() override {}
    Ref<CostRebalancePersistentData> GeneratePersistentData() const override { return nullptr; }
    void LoadPersistentData(const Ref<CostRebalancePersistentData>&) override {}

    // At 1, costs stay as the tables give them. Changing it later takes effect at the next query,
    // since the bound service is this object.
    double multiplier = 1;
};

/// The server's statistics as a test sets them.
class ServerCounts : public IStatisticsProvider {
public:
    // Amounts add up for each id, so 2 and then 3 make 5.
    void AddProgress(const std::string& id, int amount) override { _counts.GetOrAdd(id) += amount; }
    int GetProgressValue(const std::string& id, int fallback) override { return _counts.GetOr(id, fallback); }
    // Text queries ignore the counts and return what the caller passed as fallback.
    std::string GetProgressValueAsString(const std::string&, const std::string& fallback) override { return fallback; }
    std::string GetProgressMessage(const std::string&, const std::string& fallback) override { return fallback; }

private:
    Map<std::string, int> _counts;
};

/// The market and its models on small tables of a test's own, without scene, visitors or menus. Two islands are known,
/// of which "main" has been reached. Whatever needs a service that is not bound here throws.
class ParkModelsTest : public testing::Test {
protected:
    ParkModelsTest() {
        // The evolution index starts again at 0 on each island, and every multiplier differs, so a
        // result shows which evolution it was computed from.
        AddTables(R"({
            "islands_b": {
                "main": {"id": "main", "index": 0, "evolutions": ["M0", "M1", "M2"], "golden_gate": ["GATES"]},
                "water": {"id": "water", "index": 1, "evolutions": ["W0", "W1"]}},
            "evolutions_b": {
                "M0": {"id": "M0", "evolution_index": 0, "multiplier": 1},
                "M1": {"id": "M1", "evolution_index": 1, "multiplier": 2},
                "M2": {"id": "M2", "evolution_index": 2, "multiplier": 3},
                "W0": {"id": "W0", "evolution_index": 0, "multiplier": 5},
                "W1": {"id": "W1", "evolution_index": 1, "multiplier": 7}}})");

        Container& app = Container::App();
        app.BindInstance(tables);
        // The concrete type and the interface lead to the same object, so data added through the
        // fixture reaches services that ask for either.
        app.Bind<MarketGameDynamicModel, IGameDynamicModel>().ToInstance(player);
        app.Bind<ICostRebalanceService>().ToInstance(costs);
        app.BindInstance(market);
        app.Bind<IBonusesSystem>().To<BonusesSystem>();
        app.Bind<IStatisticsProvider>().To<ServerCounts>();
        app.Bind<GeneratorModelFactory>();
        app.Bind<PremiumResearchSystem>();
        app.Bind<DraftBoosterSystem>();
        app.Bind<TutorialSystem>();
        app.Install<GalvoraStaticModelInstaller>();
        app.Install<GeneratorModelServicesInstaller>();
        app.Bind<RotatingEventsService>();
        app.Install<VipCampaignModuleInstaller>();
        app.Build({market});
        TestABUtils::Initialize(player, New<JsonSystem>());

        // The model has to be set before an island is reached, because reaching one adds it to the
        // model's islands.
        market->SetModel(New<MarketModel>());
        market->Model()->currentIslandId = "main";
        island = ReachIsland("main");
    }

    void TearDown() override {
        // Retiring comes before the faults are taken, so that faults raised by it are checked too.
        Retire(*market); // It stands in no scene that would end it, and its generators refer back to it.
        for (const std::string& fault : Faults::Take()) {
            // Faults about missing bindings are expected in this reduced container. Any other
            // fault fails the test.
            EXPECT_THAT(fault, testing::StartsWith("Nothing is bound to"));
        }
    }

    template <class T>
    static Ref<T> Service() {
        return Container::App().Resolve<T>();
    }

    // Populate writes into the existing object, so tables from earlier calls, such as the islands,
    // stay.
    void AddTables(std::string_view json) { Populate(Json::Parse(json), *tables); }
    void AddPlayerData(std::string_view json) { Populate(Json::Parse(json), *player); }

    void SetVariable(const std::string& name, const std::string& value) {
        // The value is stored as text even when it is a number. Setting "x" to "5" adds
        // {"gameVariables": {"x": {"type": "string", "value": "5"}}} to the player's data.
        const Json variable = Json::MakeObject({{"type", "string"}, {"value", value}});
        Populate(Json::MakeObject({{"gameVariables", Json::MakeObject({{name, variable}})}}), *player);
    }

    void SetBonus(const std::string& id, float value) {
        Service<IBonusesSystem>()->UpdateGlobalBonus(id, "test", value);
    }

    Ref<IslandModel> ReachIsland(const std::string& id) {
        // The island has to be in the tables already. "water" is known from the start, but counts
        // as reached only once this has been called for it.
        const Ref<IslandModel> reached = New<IslandModel>(tables->islandModels.At(id));
        reached->id = id;
        return market->Model()->islands.Add(id, reached);
    }

    /// Puts a generator on "main". `members` are those of its record, over those of a plain ride.
    Ref<GeneratorModelCommon> AddGenerator(const std::string& id, std::string_view members = {}, int level = 1) {
        // These are the values of a plain ride, which the given members are then written over.
        const Ref<GeneratorStaticModelCommon> record = FromJson<Ref<GeneratorStaticModelCommon>>(Json::Parse(R"({
            "category": "SHOP", "max_level": 100, "initial_employees": 1, "seats_per_cabin": 2,
            "build_cost_evolution_multi": [1], "base_cost_evolution_multi": [1],
            "visual_level_prefab": ["p"], "visual_level_change": [0], "ui_visual_level_change": [0]})"));
        // The format only puts braces around the members, so "max_level": 5 becomes {"max_level":
        // 5}, and no members become an empty object that changes nothing.
        Populate(Json::Parse(fmt::format("{{{}}}", members)), *record);
        record->id = id;
        // The factory below is given only the id, so the record has to be in the tables first.
        // Using an id again replaces its record.
        tables->generatorStaticModelsCommon.Set(id, record);

        const Ref<GeneratorModelBase> generator = Service<GeneratorModelFactory>()->Create(id, island);
        generator->id = id;
        generator->SetLevel(level);
        // The tier follows from the level, so a generator that starts at a higher level also
        // starts in the matching tier.
        generator->SetTierIndex(generator->FindIndexForLevel(level));
        island->zones.Set(id, generator);
        // The cache is made anew after the zone is set, so that it takes the new generator into
        // account.
        island->CreateShopsCache();
        return generator.Cast<GeneratorModelCommon>();
    }

    /// Adds a premium research that the player owns at a level; below 0, one that the player does not own.
    void AddResearch(const std::string& id, std::string_view members, int level) {
        // For "SPEED" with the member "tier": 1 this gives {"premiumResearches": {"SPEED": {"id":
        // "SPEED", "max_level": 3, "tier": 1}}}. The members follow a comma, so there has to be at
        // least one.
        AddTables(
            fmt::format(R"({{"premiumResearches": {{"{0}": {{"id": "{0}", "max_level": 3, {1}}}}}}})", id, members));
        // Level 0 is still owned. For -1 only the table row is written and the player's data stays
        // as it is.
        if (level >= 0) {
            AddPlayerData(
                fmt::format(R"({{"premiumResearches": {{"{0}": {{"templateId": "{0}", "level": {1}}}}}}})", id, level));
        }
        // The system was set up before this row existed, so it is initialized and refreshed again
        // after each addition.
        Service<PremiumResearchSystem>()->Initialize();
        Service<PremiumResearchSystem>()->RefreshAll();
    }

    // These objects exist before the constructor's body runs, and the container is bound to them
    // rather than to copies.
    Ref<MarketGameStaticModel> tables = New<MarketGameStaticModel>();
    Ref<MarketGameDynamicModel> player = New<MarketGameDynamicModel>();
    Ref<FixedCosts> costs = New<FixedCosts>();
    Ref<MarketSystem> market = New<MarketSystem>();
    Ref<IslandModel> island;
};

} // namespace support
