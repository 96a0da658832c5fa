/*
 * Drives the clan and combat log systems against a local server whose next replies are scripted by
 * the tests. The fixture builds the client, logs in, runs the warehouse task and then resolves the
 * systems. A test queues a reply, calls a system and reads the collected outcomes, which settles
 * the pending calls first. Checks made by the client and refusals by the server end up in the same
 * list, so one assertion covers both and their order.
 */
#include "engine/scene/Assets.h"
#include "game/base/data/characters/Character.h"
#include "game/base/data/model/ConfigurationStaticModel.h"
#include "game/base/frameworks/clans/ClanSystem.h"
#include "game/base/frameworks/combat_log/CombatLogSystem.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/start/TaskInitWarehouses.h"
#include "support/ConnectedClient.h"
#include "support/SampleTables.h"

#include <gmock/gmock.h>

namespace game {

namespace {

using support::ConnectedClient;
using testing::Contains;
using testing::ElementsAre;
using enum EClanOperationError;

/// The data of a game that has clans and fights.
class FightersModel : public GameDynamicModel, public IClansContainer, public ICombatLogContainer {
public:
    // The clans container is inherited and not declared here, so its key is handed to ReadClans,
    // while fights is a plain field of this class.
    static void Describe(Type<FightersModel>& type) {
        FIELDS(fights);
        type.Property("clans", nullptr, &FightersModel::ReadClans);
    }

    List<Ref<CombatLogEntryDynamicModel>> CombatLog() const override { return fights.Values(); }
    void ReadClans(const Json& json) { ReadJson(json, clans); }

    RecordTable<CombatLogEntryDynamicModel> fights;
};
REGISTER(FightersModel);

/// A logged-in player of such a game, whose server says what the test tells it to.
class Fighters : public testing::Test {
protected:
    // The order matters: tables and server must be in place before the client is built, which is
    // why _client is an optional that is filled in the body and not a plain member.
    Fighters() {
        support::UseSampleTables();
        Content::Provide("tables/hero.json", R"({"characters": {"MAIN_PLAYER": {"id": "MAIN_PLAYER", "hp": [1, 1]}}})");
        _server = backend::LocalServer::Install();
        _client.emplace(Instantiate(Assets::ParsePrefab(
                            R"(<CoreData active="false" as="DIServerCallsInstaller DIInventoryServiceInstaller
                               DIItemServiceInstaller DiClanSystemInstaller DiCombatLogInstaller"/>)")),
                        New<FightersModel>());
        Container::App().Bind<TaskManagerSettings>();
        EXPECT_EQ(_client->Enter().successes, 1);
        // The task is run by hand as the boot would not run it here: it gets its dependencies,
        // starts waiting for them and has 0.2 seconds to finish. The systems are resolved after
        // that.
        const Ref<TaskInitWarehouses> task = Node::Create("Task")->AddComponent<TaskInitWarehouses>();
        Container::App().InjectInto(*task);
        task->WaitDependencies();
        Engine::Current().Run(0.2);
        _clans = ConnectedClient::Get<IClanSystem>();
        _user = ConnectedClient::Get<UserModel>();
        _rules = ConnectedClient::Get<IGameStaticModel>()->GetConfiguration();
    }

    // Wraps a fragment of JSON members into a successful reply and queues it for the next call to
    // the path. The fragment must not be empty, as a comma precedes it: "dynamicData": {} becomes
    // {"result": 1, "errorCode": 99, "dynamicData": {}}. ME stands for the user's id, so a
    // fragment must not use these capitals for anything else. The body is encrypted when the
    // settings ask for encrypted calls, since the client then expects it so.
    void AcceptNext(const std::string& path, const std::string& more) {
        const std::string reply = R"({"result": 1, "errorCode": 99, )" + Replace(more, "ME", _user->id_user) + "}";
        const Ref<CoreServerSettings> settings = ConnectedClient::Get<CoreServerSettings>();
        _server->AnswerNext(path,
                            {.status = 200, .body = settings->encryptedCalls() ? settings->Encrypt(reply) : reply});
    }

    /// The outcomes since the last asking, once the server has answered.
    List<EClanOperationError> Outcomes() {
        ConnectedClient::Settle();
        return std::exchange(_outcomes, {});
    }

    static int Now() { return ConnectedClient::Get<ServerTimeController>()->GetServerTimestamp(); }

    std::shared_ptr<backend::LocalServer> _server;
    std::optional<ConnectedClient> _client;
    Ref<IClanSystem> _clans;
    Ref<UserModel> _user;
    Ref<ConfigurationStaticModel> _rules;
    // Both handlers append here, and Outcomes empties it, so an assertion sees just the calls made
    // since the previous one.
    List<EClanOperationError> _outcomes;
    Ref<IClan> _clan;
    // The handlers capture the fixture itself, so a call must have settled before the test ends.
    IClanSystem::Handler _onDone = Unowned([this](EClanOperationError error) { _outcomes.Add(error); });
    IClanSystem::ClanHandler _onClan = Unowned([this](Ref<IClan> clan, EClanOperationError error) {
        _clan = clan;
        _outcomes.Add(error);
    });
};

TEST_F(Fighters, AClanIsFoundedManagedAndLeft) {
    _rules->clan_creation_resource = "gems";
    // The price is tried from both sides. At 51 gems the resources fail, although the level of 9
    // is out of reach too, so resources are checked first. At 50 the price can be paid and the
    // level is what fails.
    _rules->clan_creation_resource_amount = 51;
    _rules->clan_creation_min_level = 9;
    EXPECT_FALSE(_clans->Create("Owls", "", {}, _onClan));
    _rules->clan_creation_resource_amount = 50;
    _clans->Create("Owls", "", {}, _onClan);
    _clans->Leave("any", _onDone);
    _rules->clan_creation_min_level = 0;
    // The server's code 1702 must reach the handler as NameAlreadyInUse. By now price and level
    // are satisfied, so the call gets as far as the server.
    _server->RefuseNext("Clan/CreateClan", 1702);
    _clans->Create("Owls", "", {}, _onClan);
    EXPECT_THAT(Outcomes(), ElementsAre(NotEnoughResources, NotEnoughLevel, NotInClan, NameAlreadyInUse));
    EXPECT_THAT(_client->analytics->lines,
                Contains("CLAN_CREATION_FAILED Failed to create clan with error NameAlreadyInUse"));

    // The scripted reply has to name the clan before it is created, so the id is put together from
    // the user and the server's current second. No engine step may come between this and Create,
    // or the second could change.
    const std::string id = fmt::format("CLAN_{}_{}", _user->id_user, Now());
    AcceptNext("Clan/CreateClan", Replace(R"("player": {"clanId": "ID"}, "dynamicData": {"clans": {"ID":
        {"id": "ID", "leaderId": "ME", "members": {"ME": {"nick": "Ann"}, "bob": {}}}}})",
                                          "ID", id));
    EXPECT_TRUE(_clans->Create("Owls", "Night", {{"flag", "red"}}, _onClan));
    ASSERT_THAT(Outcomes(), ElementsAre(None));
    ASSERT_TRUE(_clan);
    EXPECT_EQ(_clan->Leader()->nick, "Ann");
    EXPECT_THAT(_client->analytics->lines, Contains("Creation 50 gems"));

    _clans->Create("Again", "", {}, _onClan);
    AcceptNext("Clan/UpdateClanVisuals", R"("dynamicData": {})");
    _clans->UpdateVisuals({{"flag", "blue"}}, _onClan);
    // This reply does two things: bob is missing from the members, and the leadership passes to
    // eve. The second is what makes the later UpdateDescription fail with NotEnoughPermissions.
    AcceptNext("Clan/KickPlayer",
               R"("dynamicData": {"clans": {")" + id + R"(": {"leaderId": "eve", "members": {"ME": {}}}}})");
    _clans->KickPlayer(id, "bob", _onDone);
    EXPECT_THAT(Outcomes(), ElementsAre(AlreadyInClan, None, None));
    // An update of the visuals sends no description, so it can't overwrite the existing one.
    EXPECT_FALSE(_server->LastParametersOf("Clan/UpdateClanVisuals").Has("description"));
    EXPECT_FALSE(_clans->IsMember("bob", id));

    _clans->UpdateDescription("Mine", _onClan);
    // The player's clanId of "none" is what ends the membership on the client.
    AcceptNext("Clan/LeaveClan", R"("player": {"clanId": "none"})");
    _clans->Leave(id, _onDone);
    EXPECT_THAT(Outcomes(), ElementsAre(NotEnoughPermissions, None));
    EXPECT_FALSE(_clans->IsMember());
}

TEST_F(Fighters, OnlyAWholeAndFreshClanComesFromTheCache) {
    // The server names three clans but sends data for two. The result keeps the order of clanIds,
    // not that of the data, and drops "gone": b, a.
    AcceptNext("Clan/FindClan",
               R"("clanIds": ["b", "gone", "a"], "dynamicData": {"clans": {"a": {"id": "a"}, "b": {"id": "b"}}})");
    List<std::string> found;
    _clans->Find("ow", Unowned([&](List<Ref<IClan>> clans, EClanOperationError) {
                     found = clans.Select([](const Ref<IClan>& clan) { return clan->Id(); });
                 }));
    ConnectedClient::Settle();
    EXPECT_THAT(found, ElementsAre("b", "a"));

    // Two rounds with two askings each. In round one the first asking goes to the server, although
    // the search has already brought "a", because a search result does not count as whole. The
    // second asking is served from the cache, so the count stays at 1. After the time skip the
    // copy is stale and round two raises the count to 2.
    for (const int requests : {1, 2}) {
        AcceptNext("Clan/GetClanInfo", R"("dynamicData": {})");
        for (int asking = 0; asking < 2; ++asking) {
            _clans->GetClan("a", _onClan);
            EXPECT_THAT(Outcomes(), ElementsAre(None));
        }
        EXPECT_EQ(_server->CountOf("Clan/GetClanInfo"), requests);
        Engine::Current().SkipTime(61);
        Engine::Current().Step();
    }
}

TEST_F(Fighters, EqualDelaysStillKeepAPlayerFromJoining) {
    // Both delays are one hour and both dates are now, so neither is longer than the other and
    // 3600 seconds must still remain.
    _rules->clan_join_min_hours = _rules->clan_expel_min_hours = 1;
    _user->clanLeaveDate = _user->clanExpelDate = Now();
    EXPECT_EQ(_clans->CalculateRemainigTimeToJoin(), 3600);
    _clans->Join("a", _onClan);

    // With both dates exactly 3600 seconds back, nothing remains and Join goes to the server. The
    // reply carries no clan "a", hence NoClanFound instead of ExitDelayNotExpired.
    _user->clanLeaveDate = _user->clanExpelDate = Now() - 3600;
    AcceptNext("Clan/JoinClan", R"("dynamicData": {})");
    _clans->Join("a", _onClan);
    EXPECT_THAT(Outcomes(), ElementsAre(ExitDelayNotExpired, NoClanFound));
}

TEST_F(Fighters, ARefreshBringsTheFightsThatTheFiltersSort) {
    const Ref<ICombatLogSystem> log = ConnectedClient::Get<ICombatLogSystem>();
    // The selection is made while there are no fights yet and read after the refresh. It must
    // filter when it is read, not when it is made.
    const CombatLogSelection wonAttacks = log->FindEntries("", EVictoryFilter::Victory, ETypeFilter::Attack);
    List<bool> replies;
    // The replies are used in the order they were queued: the first refresh is refused and gives
    // false, the second brings the fights and gives true.
    _server->RefuseNext("CombatLog/RefreshData", 3);
    AcceptNext("CombatLog/RefreshData", R"("gameData": {"fights": {
        "1": {"id": "1", "context": "pvp", "isVictory": true}, "2": {"id": "2", "isVictory": true, "isDefense": true},
        "3": {"id": "3", "context": "pvp", "isDefense": true}}})");
    for (int attempt = 0; attempt < 2; ++attempt) {
        log->RefreshData(Unowned([&](bool isOk) { replies.Add(isOk); }));
        ConnectedClient::Settle();
    }
    EXPECT_THAT(replies, ElementsAre(false, true));

    const auto ids = [](const CombatLogSelection& selection) {
        return selection.ToList().Select([](const Ref<ICombatLogEntry>& entry) { return entry->Id(); });
    };
    // Fight 1 is a won attack, 2 a won defence and 3 a lost defence. The empty context lets fight
    // 1 through despite its "pvp", so it does not filter.
    EXPECT_THAT(ids(wonAttacks), ElementsAre("1"));
    EXPECT_THAT(ids(log->FindEntries("pvp", EVictoryFilter::None, ETypeFilter::Defense)), ElementsAre("3"));
    // Contexts are compared with their case, so "PVP" finds none of the "pvp" fights. None leaves
    // victory and type unfiltered.
    EXPECT_THAT(ids(log->FindEntries("PVP", EVictoryFilter::None, ETypeFilter::None)), ElementsAre());
}

} // namespace

} // namespace game
