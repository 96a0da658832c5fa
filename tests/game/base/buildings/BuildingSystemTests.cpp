#include "engine/core/Content.h"
#include "engine/scene/Assets.h"
#include "game/base/buildings/BuildingSystem.h"
#include "game/base/data/buildings/BuildingsEventsDispatcher.h"
#include "game/base/data/characters/Character.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/boot/start/TaskInitWarehouses.h"
#include "support/ConnectedClient.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using support::ConnectedClient;
using testing::Contains;
using testing::ElementsAre;

constexpr int Done = ErrorCodes::BuildingsNone;
constexpr const char* Hall = "MAIN_BUILDING";

constexpr const char* TownTables = R"({
    "characters": {"MAIN_PLAYER": {"id": "MAIN_PLAYER", "hp": [1, 1]}},
    "resources": {
        "time": {"id": "time", "premium_conversion_range": [1], "premium_conversion_value": [3]},
        "wood": {"id": "wood", "initial": 100, "min_warehouse_capacity": 100,
                 "premium_conversion_range": [1], "premium_conversion_value": [1]},
        "builder": {"id": "builder", "initial": 1}},
    "buildings": {
        "MAIN_BUILDING": {"id": "MAIN_BUILDING", "name": "Hall", "worker_required": "none",
            "build_resource_1": ["none"], "build_cost_1": [0], "build_duration": [0]},
        "MILL": {"id": "MILL", "name": "Mill", "worker_required": "builder", "max_per_main_building_level": [1],
            "build_resource_1": ["wood", "wood", "wood"], "build_cost_1": [10, 20, 30],
            "build_duration": [5, 60, 60], "experience_reward": [1, 10, 100],
            "resource_produced": ["wood"], "resource_production": [60], "resource_storage": [500],
            "produce_when_full": true, "boost_cost": [7], "boost_duration": 600, "boost_factor": 2}}})";

/// A player of the local server who has built the hall, and holds 100 wood, 50 gems and a builder.
class BuildingService : public testing::Test {
protected:
    BuildingService() {
        LogIn();
        EXPECT_EQ(_system->Create(_system->GetNewBuildingId(Hall), Hall), Done);
        ConnectedClient::Settle();
    }

    template <class T>
    static Ref<T> Get() {
        return ConnectedClient::Get<T>();
    }

    /// Starts the app anew on the same device.
    void LogIn() {
        _client.reset();
        _server.reset();
        EngineOptions options = Engine::Current().Options();
        options.steppedClockStart = Time::UnixNow();
        _run.emplace(options);
        support::UseSampleTables();
        Content::Provide("tables/town.json", TownTables);
        _server = backend::LocalServer::Install();
        _client.emplace(Instantiate(Assets::ParsePrefab(R"(<CoreData active="false" as="DIServerCallsInstaller
            DIBuildingServiceInstaller DIInventoryServiceInstaller DIItemServiceInstaller"/>)")));
        Container::App().Bind<TaskManagerSettings>();
        ASSERT_EQ(_client->Enter().successes, 1);

        const Ref<TaskInitWarehouses> task = Node::Create("Task")->AddComponent<TaskInitWarehouses>();
        Container::App().InjectInto(*task);
        task->WaitDependencies();
        Engine::Current().Run(0.2);
        _system = Get<BuildingSystem>();
        _system->Init();
    }

    static void Pass(int seconds) {
        ConnectedClient::Settle();
        Engine::Current().SkipTime(seconds);
        Engine::Current().Step();
    }

    /// The wood, gems and builders, once the server has answered.
    static List<int> Balances() {
        ConnectedClient::Settle();
        return List<std::string>{"wood", "gems", "builder"}.Select(
            [](const std::string& resource) { return Get<UserController>()->GetResourceAmount(resource); });
    }

    static Ref<Building> Mill() { return Get<BuildingWarehouse>()->Find("mill"); }
    static int Experience() { return Get<IGameDynamicModel>()->GetMainCharacter()->Xp(); }
    const List<std::string>& Events() const { return _client->analytics->lines; }

    std::optional<Engine> _run;
    std::shared_ptr<backend::LocalServer> _server;
    std::optional<ConnectedClient> _client;
    Ref<BuildingSystem> _system;
};

TEST_F(BuildingService, ABuildingLivesThroughEveryOperationAndANewLogin) {
    ASSERT_EQ(_system->Create("mill", "MILL"), Done);
    EXPECT_EQ(Get<UserController>()->GetResourceAmount("wood"), 90);
    EXPECT_THAT(Balances(), ElementsAre(90, 50, 0));
    EXPECT_EQ(_system->FinishBuild("mill"), ErrorCodes::BuildingsInvalidOperation);
    Pass(5);
    ASSERT_EQ(_system->FinishBuild("mill"), Done);
    EXPECT_EQ(Experience(), 1);
    EXPECT_THAT(Balances(), ElementsAre(90, 50, 1));

    ASSERT_EQ(_system->Build("mill", 0), Done);
    EXPECT_THAT(Balances(), ElementsAre(70, 50, 0));
    ASSERT_EQ(_system->CancelBuild("mill"), Done);
    EXPECT_THAT(Balances(), ElementsAre(90, 50, 1));

    ASSERT_EQ(_system->Build("mill", 0), Done);
    ASSERT_EQ(_system->FinishBuildInstantly("mill"), Done);
    EXPECT_THAT(Balances(), ElementsAre(70, 47, 1));
    ASSERT_EQ(_system->BuildInstantly("mill", 1), Done);
    ASSERT_EQ(_system->BoostProduction("mill"), Done);
    EXPECT_THAT(Balances(), ElementsAre(70, 36, 1));

    Pass(1205);
    EXPECT_EQ(_system->ProduceAndCollectResources("mill"), 20 + 10);
    EXPECT_THAT(Balances(), ElementsAre(100, 36, 1));
    EXPECT_THAT(Events(), testing::IsSupersetOf({"Mill 4 gems", "BOOST-Mill 7 gems", "MILL 30 wood"}));
    EXPECT_THAT(Events(), testing::Not(Contains(testing::HasSubstr("FAILED"))));

    LogIn();
    ASSERT_EQ(_system->buildings.Count(), 2);
    EXPECT_EQ(Mill()->Level(), 2);
    EXPECT_THAT(Balances(), ElementsAre(100, 36, 1));
    EXPECT_EQ(Experience(), 111);
    EXPECT_EQ(_system->Create("second", "MILL"), ErrorCodes::BuildingsMaxQuantityReached);
}

TEST_F(BuildingService, APlayerWithoutAHallIsRefusedEveryOtherBuilding) {
    support::ServerClient newcomer(_server->Server());
    Json state = newcomer.Stored().State();
    state.GetOrAdd("dynamicData").GetOrAdd("buildings").Set(Hall, Json()); // As older servers left it.
    _server->Server().Store().Store(backend::Player(state));
    for (const char* command : {"BuildingService/Create", "BuildingService/CreateInstantly"}) {
        EXPECT_EQ(newcomer.ErrorOf(command, {{"Id", "mill"}, {"templateId", "MILL"}, {"Time", ToInt(Time::UnixNow())}}),
                  ErrorCodes::BuildingsMainBuildingMissing);
    }
}

TEST_F(BuildingService, ACancelledFirstConstructionIsGoneForGood) {
    ASSERT_EQ(_system->Create("mill", "MILL"), Done);
    ASSERT_EQ(_system->CancelBuild("mill"), Done);
    EXPECT_THAT(Balances(), ElementsAre(100, 50, 1));
    EXPECT_FALSE(Mill());
    EXPECT_FALSE(Get<IGameDynamicModel>()->GetBuilding("mill"));
    EXPECT_EQ(_system->buildings.Count(), 1);

    LogIn();
    EXPECT_EQ(_system->Create(_system->GetNewBuildingId("MILL"), "MILL"), Done);
    EXPECT_THAT(Balances(), ElementsAre(90, 50, 0));
}

TEST_F(BuildingService, ARefundFillsTheCapacityAndNeverLowersABalance) {
    ASSERT_EQ(_system->CreateInstantly("mill", "MILL"), Done);
    for (const auto& [harvest, afterRefund] : {std::pair(10, 100), std::pair(40, 120)}) {
        Pass(harvest * 60 + 5);
        ASSERT_EQ(_system->CollectResources("mill"), harvest);
        ConnectedClient::Settle();
        ASSERT_EQ(_system->Build("mill", 0), Done);
        ASSERT_EQ(_system->CancelBuild("mill"), Done);
        EXPECT_EQ(Get<UserController>()->GetResourceAmount("wood"), afterRefund);
        EXPECT_EQ(Balances().First(), afterRefund);
    }
}

TEST_F(BuildingService, ABoostCanBeBoughtAgainWhenItHasRunOut) {
    ASSERT_EQ(_system->CreateInstantly("mill", "MILL"), Done);
    ASSERT_EQ(_system->BoostProduction("mill"), Done);
    Pass(601);
    EXPECT_FALSE(_system->UpdateBoostState("mill"));
    ASSERT_EQ(_system->BoostProduction("mill"), Done);
    ConnectedClient::Settle();

    LogIn();
    EXPECT_THAT(Balances(), ElementsAre(100, 50 - 4 - 7 - 7, 1));
    EXPECT_TRUE(Mill()->IsBoosted());
}

TEST_F(BuildingService, AnUnknownBuildingSendsNothing) {
    const int sent = _server->CountOf("BuildingService");
    EXPECT_THAT((List<int>{_system->CancelBuild("x"), _system->FinishBuild("x"), _system->FinishBuildInstantly("x"),
                           _system->Build("x", 0), _system->BuildInstantly("x", 0), _system->BoostProduction("x")}),
                testing::Each(ErrorCodes::BuildingsInvalidInstanceId));
    EXPECT_EQ(_system->CollectResources("x"), 0);
    EXPECT_EQ(_system->ProduceAndCollectResources("x"), 0);
    ConnectedClient::Settle();
    EXPECT_EQ(_server->CountOf("BuildingService"), sent);
}

TEST_F(BuildingService, TheServersRefusalIsReportedAndUndoesNothing) {
    ASSERT_EQ(_system->CreateInstantly("mill", "MILL"), Done);
    ConnectedClient::Settle();
    _server->RefuseNext("LevelUp", ErrorCodes::BuildingsNoResources);
    ASSERT_EQ(_system->Build("mill", 0), Done);
    ConnectedClient::Settle();
    EXPECT_THAT(
        Events(),
        Contains("BUILDING_CREATE_FAILED Failed to upgrade building mill(MILL) to level 0 with error code 201"));
    EXPECT_TRUE(Mill()->IsBuilding());
}

TEST_F(BuildingService, TheDispatcherAnnouncesAFinishOnlyWhenTheRulesAllowIt) {
    ASSERT_EQ(_system->CreateInstantly("mill", "MILL"), Done);
    ASSERT_EQ(_system->Build("mill", 0), Done);
    int finishes = 0;
    Get<IMessageBus>()->Subscribe<BuildingFinishedEvent>(Unowned([&] { ++finishes; }));
    Get<BuildingsEventsDispatcher>()->Enable();

    // It tries after the 5 seconds of the level that stands, long before the 60 of the next are over.
    Engine::Current().Run(10);
    EXPECT_EQ(finishes, 0);
    Pass(50);
    Engine::Current().Run(5);
    EXPECT_EQ(finishes, 1);
    EXPECT_EQ(Mill()->Level(), 1);
}

TEST_F(BuildingService, TheServerKeepsToTheRulesAndToItsOwnClock) {
    support::ServerClient cheat(_server->Server());
    const int now = FloorToInt(Time::UnixNow());
    const auto errorOf = [&](const std::string& command, int time) {
        return cheat.ErrorOf("BuildingService/" + command, {{"Id", "mill"}, {"templateId", "MILL"}, {"Time", time}});
    };
    EXPECT_EQ(errorOf("Create", now), ErrorCodes::BuildingsMainBuildingMissing);
    EXPECT_EQ(errorOf("CreateMainBuilding", now - 3600), ErrorCodes::BuildingsInvalidTime);
    EXPECT_EQ(errorOf("CreateMainBuilding", now), 0);
    EXPECT_EQ(errorOf("Create", now - 60), ErrorCodes::BuildingsInvalidTime);
    EXPECT_EQ(errorOf("Create", now), 0);
    EXPECT_EQ(errorOf("FinishLevelUp", now), ErrorCodes::BuildingsInvalidOperation);
    EXPECT_EQ(errorOf("FinishLevelUp", now + 3600), ErrorCodes::BuildingsInvalidTime);
}

} // namespace
} // namespace game
