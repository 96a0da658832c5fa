/*
 * Drives the client's data systems against a local server in the same process and checks balances,
 * records, error codes and the calls that arrive. The fixture prepares tables, server and client
 * in that order; a test then usually calls EnterWith to log in and fill the warehouses, acts
 * through a system, and calls Settle or runs the engine so that replies come in. Replies that a
 * test needs are queued on the server beforehand. Disagreements between client and server show up
 * in the shared counter _syncErrors, which a bus subscription raises.
 */
#include "engine/core/Content.h"
#include "engine/render/Bitmap.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "game/base/data/authentication/TaskAuthenticate.h"
#include "game/base/data/chests/ChestSystem.h"
#include "game/base/data/gacha/GachaSpinSystem.h"
#include "game/base/data/items/ItemSystem.h"
#include "game/base/data/players/Player.h"
#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/data/rankings/RankingController.h"
#include "game/base/data/seasons/SeasonSystem.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/data/variables/GameVariableImageHelper.h"
#include "game/base/data/variables/GameVariableModel.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/server/CallSecuritySigner.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/start/TaskInitWarehouses.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/device/Preferences.h"
#include "platform/kits/CloudServices.h"
#include "platform/kits/PlayerAccount.h"
#include "support/ConnectedClient.h"
#include "support/SampleTables.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using platform::Preferences;
using support::ConnectedClient;
using testing::ElementsAre;

/// The data model as the boot scene has it, logged in to a server with the sample tables.
class CoreData : public testing::Test {
protected:
    // The tables and the server must be in place before the client is made. The recipe for SWORD,
    // 3 IRON and 50 gems, matches what the crafting test has to spend.
    CoreData() {
        support::UseSampleTables();
        Content::Provide("tables/things.json", R"({
            "characters": {"MAIN_PLAYER": {"id": "MAIN_PLAYER", "hp": [1, 1]}},
            "chests": {"WOOD": {"time_to_open": 60}},
            "inventories": {"BAG": {"size": [2, 4], "slot_groups": ["ALL"]}},
            "items": {"IRON": {"type": "CRAFTING"},
                      "SWORD": {"type": "ITEM", "crafting_materials": ["IRON"], "crafting_amount": [3],
                                "crafting_currency": "gems", "crafting_cost": 50}}})");
        _server = backend::LocalServer::Install();
        _client.emplace(Instantiate(Assets::ParsePrefab(R"(<CoreData active="false"
            as="DIServerCallsInstaller DIInventoryServiceInstaller DIItemServiceInstaller"/>)")));
        Container::App().Bind<TaskManagerSettings>();
        Get<IMessageBus>()->Subscribe<SyncErrorEvent>(Unowned([this] { ++_syncErrors; }));
    }

    template <class T>
    static Ref<T> Get() {
        return ConnectedClient::Get<T>();
    }

    // Runs a task outside the boot scene: dependencies are injected by hand before the task waits
    // for them, then the engine gets 0.2 seconds. The task is returned even if it is not done by
    // then, so callers check its completed flag.
    template <class T>
    static Ref<T> RunTask() {
        const Ref<T> task = Node::Create("Task")->AddComponent<T>();
        Container::App().InjectInto(*task);
        task->WaitDependencies();
        Engine::Current().Run(0.2);
        return task;
    }

    // Logs in, lays the given records over the model and only then builds the warehouses, which
    // take their objects from those records. A failed ASSERT leaves just this helper, not the test
    // that called it.
    void EnterWith(std::string_view dynamicData = "{}") {
        ASSERT_EQ(_client->Enter().successes, 1);
        Populate(Json::Parse(dynamicData), *Get<IGameDynamicModel>());
        ASSERT_TRUE(RunTask<TaskInitWarehouses>()->completed);
    }

    // Queues a successful reply for the next call to the path, enciphered if the settings ask for
    // it. The text in more is spliced in before the closing brace, so it must start with a comma.
    void AcceptNext(const std::string& path, const std::string& more = "") {
        const std::string reply = R"({"result": 1, "errorCode": 99)" + more + "}";
        const Ref<CoreServerSettings> settings = Get<CoreServerSettings>();
        _server->AnswerNext(path,
                            {.status = 200, .body = settings->encryptedCalls() ? settings->Encrypt(reply) : reply});
    }

    static int Gems() { return Get<UserController>()->GetResourceAmount("gems"); }

    // Declared before the client, so it is destroyed after it.
    std::shared_ptr<backend::LocalServer> _server;
    std::optional<ConnectedClient> _client;
    int _syncErrors = 0;
};

TEST_F(CoreData, OnlyAnIntactBundleIsCachedOrTakenFromTheCache) {
    const Ref<IGameStaticModel> model = Get<IGameStaticModel>();
    const std::string bundle = R"({"resources": {"gems": {"id": "gems", "premium": true}}})";
    const std::string crc = Get<ISecuritySigner>()->Md5(bundle);
    ASSERT_TRUE(model->SetAndSave(*model, "data", "", bundle));

    // Three bodies that are no bundle: broken JSON, a bare null, and an object without tables.
    // Each must be refused without spoiling the copy saved above, which is read back below.
    UserModel holderOfNoTables;
    for (const char* errorPage : {"<html>502</html>", "null", R"({"error": "not found"})"}) {
        EXPECT_FALSE(model->SetAndSave(holderOfNoTables, "data", "", errorPage)) << errorPage;
    }
    // Emptying the model first proves that the premium id read below comes from the cache. The
    // name counts as well as the checksum: "other" fails with the same crc.
    model->Clear();
    EXPECT_FALSE(model->UseBundleInCache(*model, "other", crc));
    EXPECT_TRUE(model->UseBundleInCache(*model, "data", crc));
    EXPECT_EQ(model->GetPremiumResourceId(), "gems");

    // Earlier versions kept the content among the preferences.
    Preferences::SetString("gdf", "{}");
    // What the preferences hold goes before the good file, so "{}" fails the checksum. The right
    // bundle passes and leaves the preferences, and the next call still succeeds without it.
    EXPECT_FALSE(model->UseBundleInCache(*model, "data", crc));
    Preferences::SetString("gdf", bundle);
    EXPECT_TRUE(model->UseBundleInCache(*model, "data", crc));
    EXPECT_FALSE(Preferences::HasKey("gdf"));
    EXPECT_TRUE(model->UseBundleInCache(*model, "data", crc));
    platform::files::WriteAtomically(platform::Device::DataFolder() / "tables.json", "{}");
    EXPECT_FALSE(model->UseBundleInCache(*model, "data", crc));
    const Ref<CoreServerSettings> settings = Get<CoreServerSettings>();
    const bool isEnciphered = settings->encryptedBundle();
    // With the cached file spoilt, the bundle shipped with the content is the last resort. Its
    // name carries the checksum, and "-v2" when it is enciphered.
    Content::Provide(fmt::format("data_bundles/data{}-{}.txt", isEnciphered ? "-v2" : "", crc),
                     isEnciphered ? settings->Encrypt(bundle) : bundle);
    EXPECT_TRUE(model->UseBundleInCache(*model, "data", crc));

    EXPECT_FALSE(model->GetConfiguration());
    EXPECT_THAT(_client->analytics->lines,
                testing::Contains("MISSING_STATIC Missing static of type Configuration with id config"));
}

// Subscribing reports the current 50 at once, and spending 10 gives 40. Spending 1000 is more than
// is left, so it adds no balance and causes the one sync error. The gem added after unsubscribing
// is not heard.
TEST_F(CoreData, SpentGemsFallOnceAndOnlyWhenTheServerAgrees) {
    EnterWith();
    List<int> balances;
    const auto subscription =
        Get<UserController>()->SubscribeLocal("gems", Unowned([&](int gems) { balances.Add(gems); }));
    Get<UserController>()->SpendPremiumCurrency(10);
    Get<UserController>()->SpendPremiumCurrency(1000);
    ConnectedClient::Settle();
    Get<UserController>()->UnSubscribeLocal(subscription);
    Get<UserController>()->AddResourceAmount("gems", 1);

    EXPECT_THAT(balances, ElementsAre(50, 40));
    EXPECT_EQ(_syncErrors, 1);
}

// Template GONE is not in the chest table, so two chest records yield one object. A player record
// without owned items gets an empty list.
TEST_F(CoreData, TheWarehousesHoldAnObjectForEachRecordWithATemplate) {
    EnterWith(R"({"players": {"ana": {"ownedItemsId": ["x"]}, "bo": {}},
                  "playerChests": {"0": {"id": "c", "templateId": "WOOD"}, "1": {"id": "d", "templateId": "GONE"}}})");
    EXPECT_EQ(Get<UserController>()->GetUserCurrentLevel(), 0);
    EXPECT_THAT(Get<IWarehouse<game::Player>>()->Find("ana")->Data->ownedItemsId, ElementsAre("x"));
    EXPECT_TRUE(Get<IWarehouse<game::Player>>()->Find("bo")->Data->ownedItemsId.IsEmpty());
    EXPECT_EQ(Get<IWarehouse<ChestModel>>()->All().Count(), 1);
}

TEST_F(CoreData, ASpinIsCheckedBeforeItIsSent) {
    EnterWith();
    List<int> errors;
    GachaPrizes won;
    const auto launch = [&](const char* spin) {
        Get<GachaSpinSystem>()->LaunchSpin(spin, Unowned([&](const GachaPrizes& prizes) { won = prizes; }),
                                           Unowned([&](int error) { errors.Add(error); }));
        ConnectedClient::Settle();
    };
    // Five launches give four errors and a single Spin/Launch call, so refused spins stay on the
    // client. One BOX spin goes through and takes the gems from 50 to 20. Settling after each
    // launch lets the next one see its outcome.
    for (const char* spin : {"NONE", "OFF", "OVER", "BOX", "BOX"}) {
        launch(spin);
    }
    EXPECT_THAT(errors, ElementsAre(703, 705, 706, 704));
    EXPECT_EQ(_server->CountOf("Spin/Launch"), 1);
    EXPECT_EQ(won.First()->value, 4);
    EXPECT_EQ(Gems(), 20);
}

// The left bag holds exactly the 3 IRON that a SWORD needs; the right one is one short.
constexpr const char* TwoBags = R"({
    "items": {"i": {"id": "i", "templateId": "IRON", "quantity": 3}, "j": {"id": "j", "templateId": "IRON", "quantity": 2}},
    "inventories": {"left": {"id": "left", "templateId": "BAG", "slots": [{"position": 0, "itemId": "i"}]},
                    "right": {"id": "right", "templateId": "BAG", "slots": [{"position": 0, "itemId": "j"}]}}})";

TEST_F(CoreData, CraftingSpendsNothingUnlessEverythingIsThere) {
    EnterWith(TwoBags);
    const Ref<Inventory> left = Get<IWarehouse<Inventory>>()->Find("left");
    const Ref<Inventory> right = Get<IWarehouse<Inventory>>()->Find("right");
    EXPECT_EQ(Get<ItemSystem>()->CraftItem("SWORD", *right, {}), ErrorCodes::ItemsCraftingInsufficientItems);
    EXPECT_EQ(Gems(), 50);

    // The result is checked before Settle, so the client applies the craft without waiting for the
    // server: the gems drop from 50 to 0, the IRON is used up and the SWORD takes slot 0.
    EXPECT_EQ(Get<ItemSystem>()->CraftItem("SWORD", *left, {}), ErrorCodes::ItemsNone);
    EXPECT_EQ(Gems(), 0);
    EXPECT_EQ(left->GetItems().Count(), 1);
    EXPECT_EQ(left->GetItemBySlotPosition(0)->TemplateId(), "SWORD");

    // This still catches the craft made above, because its call is answered only while settling.
    // The refusal then counts as a sync error.
    _server->RefuseNext("Item/Craft", ErrorCodes::ItemsInvalidOperation);
    ConnectedClient::Settle();
    EXPECT_EQ(_syncErrors, 1);
}

TEST_F(CoreData, MovingKeepsQuantitiesAndNoticesAServerThatDisagrees) {
    EnterWith(TwoBags);
    const Ref<ItemSystem> items = Get<ItemSystem>();
    // Positions start at 0, so 4 lies outside even the larger bag size of 4. A negative quantity
    // is refused too.
    EXPECT_EQ(items->MoveOrSwap("left", 0, "right", 4), ErrorCodes::InventoryInvalidSlot);
    EXPECT_EQ(items->Remove("left", 0, -1), ErrorCodes::ItemsNoQuantity);

    AcceptNext("InventoryService/Move");
    EXPECT_EQ(items->MoveOrSwap("left", 0, "right", 1), ErrorCodes::ItemsNone);
    ConnectedClient::Settle();
    const auto quantities = Get<IWarehouse<Inventory>>()->Find("right")->GetItems().Select(
        [](const auto& item) { return item->Quantity(); });
    // The moved stack of 3 stays apart from the 2 already there, though both are IRON.
    EXPECT_THAT(quantities, ElementsAre(2, 3));
    EXPECT_EQ(_syncErrors, 0);

    // Removing 1 of 3 leaves 2 on the client while this reply says 3, and that mismatch is the
    // sync error expected below.
    AcceptNext("InventoryService/Remove", R"(, "dynamicData": {"items": {"i": {"quantity": 3}}})");
    EXPECT_EQ(items->Remove("right", 1, 1), ErrorCodes::ItemsNone);
    ConnectedClient::Settle();
    EXPECT_EQ(_syncErrors, 1);
}

// The errors come in call order: starting a chest that is already opening gives 1816, and
// finishing a second early gives 1850. Once the second has passed, the instant finish is refused
// with 1850 but the plain one works. It removes the chest, so repeating it gives 1813.
TEST_F(CoreData, AChestOpensFromItsFinishingSecondOn) {
    EnterWith(R"({"playerChests": {"0": {"id": "c", "templateId": "WOOD", "isOpening": true}}})");
    Get<IGameDynamicModel>()->GetPlayerChest("0")->finishOpenTime =
        Get<ServerTimeController>()->GetServerTime().AddSeconds(1);
    List<int> errors;
    const Action<int> onError = Unowned([&](int error) { errors.Add(error); });
    const Ref<ChestSystem> chests = Get<ChestSystem>();
    chests->StartOpen("c", {}, onError);
    chests->FinishOpen("c", "0", {}, onError);
    Engine::Current().SkipTime(1);
    chests->FinishOpenInstantly("c", "0", {}, onError);

    AcceptNext("ChestsService/FinishOpen");
    chests->FinishOpen("c", "0", {}, onError);
    ConnectedClient::Settle();
    chests->FinishOpen("c", "0", {}, onError);
    EXPECT_THAT(errors, ElementsAre(1816, 1850, 1850, 1813));
    EXPECT_EQ(Get<IGameDynamicModel>()->GetPlayerChestsCount(), 0);
}

TEST_F(CoreData, ASeasonPaysTheFirstRewardThatThePlayersRankEarns) {
    for (const char* record :
         {R"({"id": "cup_elo", "min_elo": 90, "max_elo": 99})", R"({"id": "cup_top", "position": 2})",
          R"({"id": "cup_half", "percent": 50})", R"({"id": "other", "percent": 100})"}) {
        const auto reward = New<SeasonReward>();
        reward->AssociateWith(FromJson<Ref<SeasonRewardStaticModel>>(Json::Parse(record)));
        Get<SeasonRewardsWarehouse>()->Register(reward->Id(), reward);
    }
    const auto season = New<Season>();
    season->AssociateWith(FromJson<Ref<SeasonStaticModel>>(
        Json::Parse(R"({"id": "s", "prizes_prefix": "cup", "start": "weekly", "pre_season_duration": 3600})")));
    Get<SeasonsWarehouse>()->RegisterAndResolve("s", season);
    Populate(Json::Parse(R"({"rankings": {"r": {"ranking": [{"id_user": "a", "ranking_score": 95}, {"id_user": "b"},
        {"id_user": "c"}, {"id_user": "d"}, {"id_user": "e"}]}}})"),
             *Get<IRankingController>());

    const Ref<SeasonSystem> seasons = Get<SeasonSystem>();
    // Player a scores 95 and is also in the top half, but the elo reward was registered first.
    // Third of five still counts as the top half; fourth does not. Player d gets nothing, as
    // "other" lacks the season's prefix "cup", and a stranger has no rank at all.
    for (const auto& [user, id] : Map<std::string, std::string>{
             {"a", "cup_elo"}, {"b", "cup_top"}, {"c", "cup_half"}, {"d", ""}, {"stranger", ""}}) {
        const Ref<ISeasonReward> reward = seasons->SelectReward(user, "r", "s");
        EXPECT_EQ(reward ? reward->Id() : "", id) << user;
    }
    // A week of 604800 seconds less the pre-season of 3600 gives 601200.
    EXPECT_EQ(seasons->CalculateDuration("s", false), 7 * 86400 - 3600);

    EXPECT_FALSE(Get<IRankingController>()->IsRankingExpired("r"));
    Engine::Current().SkipTime(1801);
    EXPECT_TRUE(Get<IRankingController>()->IsRankingExpired("r"));
}

// The account is provided before the task runs, and the login comes after. The refused CheckLink
// says that no link exists, which leads to UpdateLink with the account's id. The second login
// event must not start another check.
TEST_F(CoreData, ASignedInAccountIsLinkedAfterTheLogin) {
    platform::PlayerAccount::Local().Provide("account-7");
    EXPECT_TRUE(RunTask<TaskAuthenticate>()->completed);
    EnterWith();
    _server->RefuseNext("User/CheckLink", ErrorCodes::SocialNetworkLinkDoesNotExist);
    Get<IMessageBus>()->Notify(LoginOkEvent{});
    Get<IMessageBus>()->Notify(LoginOkEvent{});
    Engine::Current().Run(1);

    EXPECT_EQ(_server->CountOf("User/CheckLink"), 1);
    EXPECT_EQ(_server->LastParametersOf("User/UpdateLink")["id"], "account-7");
}

TEST_F(CoreData, ThePushTokenIsSentOnceForEachVersion) {
    EnterWith();
    Get<FirebaseMessagingController>()->Initialize({});
    Get<IMessageBus>()->Notify(LoginOkEvent{});
    Get<IMessageBus>()->Notify(EventRequestToken{});
    // Returns the running total of sends, not those of this token. A new token under the same
    // version adds none, while the same token after a version change adds one.
    const auto sendsAfterToken = [&](const std::string& token) {
        platform::CloudServices::Default().tokenReceived.Invoke(token);
        ConnectedClient::Settle();
        return _server->CountOf("User/UpdateToken");
    };
    EXPECT_EQ(sendsAfterToken("first"), 1);
    EXPECT_EQ(sendsAfterToken("second"), 1);
    Get<GameSettings>()->APP_VERSION += 1;
    EXPECT_EQ(sendsAfterToken("second"), 2);
}

TEST_F(CoreData, AVariablesImageIsDownloadedUntilItArrivesWhole) {
    const std::filesystem::path file = platform::Device::DataFolder() / "source.png";
    Bitmap(6, 4).SavePng(file);
    const auto helper = Scenes::FindComponent<GameVariableImageHelper>();
    // Each download uses a new variable, so a sprite cannot be left over from the one before. The
    // HTML body arrives with status 200 yet gives no sprite, and the next try asks again. The
    // third has no queued reply and makes no request: the image comes from what the second kept.
    const auto download = [&] {
        const auto variable =
            FromJson<Ref<GameVariableModel>>(Json::Parse(R"({"type": "image", "value": "a/banner.png"})"));
        helper->StartRoutine(helper->Download(variable));
        Engine::Current().Run(0.2);
        return variable->GetAsSprite();
    };
    _server->AnswerNext("banner.png", {.status = 200, .body = "<html>"});
    EXPECT_FALSE(download());
    _server->AnswerNext("banner.png", {.status = 200, .body = *platform::files::Read(file)});
    EXPECT_EQ(download()->Size(), Vec2(6, 4));
    EXPECT_TRUE(download());
    EXPECT_EQ(_server->CountOf("banner.png"), 2);
}

} // namespace
} // namespace game
