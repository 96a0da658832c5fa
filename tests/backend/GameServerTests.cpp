/*
 * Plays a client's calls against a game server that keeps its data in the folder of the test, and
 * checks the error codes, the answers and the stored player. Many tests hand their calls straight
 * to the server; the later ones put an HTTP front before it and use real sockets on this machine.
 * A new player owns 50 gems, and the sums in the tests start from there. Days pass by skipping the
 * engine's clock, not by waiting.
 */
#include "backend/HttpFront.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "platform/device/Device.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"

#include <netinet/in.h>
#include <poll.h>
#include <unistd.h>

using namespace backend;
using platform::HttpForm;
using platform::HttpResponse;
using support::ServerClient;

namespace {

constexpr double Day = 24 * 60 * 60;

// A base and not a member, because bases are constructed first: the tables are in place by the
// time the fixture makes its server.
struct WithSampleTables {
    WithSampleTables() { support::UseSampleTables(); }
};

class GameServerTest : public testing::Test, WithSampleTables {
protected:
    // Leaves the client's own session as it was. After this call the client still sends the old
    // one, which some tests rely on and others avoid by storing the new session themselves.
    Json LogIn(bool continuesSession = false) {
        return client.Send("User/Login",
                           {{"id_user", client.id}, {"lang", "EN"}, {"ignore_session_increase", continuesSession}});
    }

    // Declared before the client, which refers to it and so has to be destroyed first.
    GameServer server{platform::Device::DataFolder()};
    ServerClient client{server};
};

TEST_F(GameServerTest, APlayerOutlastsTheServerAndEachLoginEndsTheLastSession) {
    EXPECT_THAT(client.id, testing::MatchesRegex("index[0-9a-f]{32}"));
    client.Call("User/UsePremium", {{"amount", 8}});
    // A second server on the same folder finds both the player and the session, so neither may
    // live in memory alone. The gems are 50 - 8 = 42.
    GameServer restarted(platform::Device::DataFolder());
    EXPECT_EQ(restarted.Store().FindBySession(client.session)->AmountOf("gems"), 42);

    // Without a language this login does not begin a new session, and the old one stays valid. The
    // full login below ends it, and calls that still use it get 100.
    client.Send("User/Login", {{"id_user", client.id}});
    EXPECT_EQ(client.ErrorOf("Sales/Refresh"), 0) << "a sign of life keeps the session";

    EXPECT_EQ(LogIn()["first_session_of_day"], false);
    EXPECT_EQ(client.ErrorOf("Sales/Refresh"), 100);
    Engine::Current().SkipTime(Day);
    const Json login = LogIn(true);
    EXPECT_EQ(login["first_session_of_day"], true);
    EXPECT_EQ(login["dynamicData"]["statistics"]["NUM_SESSIONS"]["int_value"], 2);
    EXPECT_EQ(login["player"]["resources"].ToString(), R"({"gems":42})");
    EXPECT_EQ(client.Send("User/Login", {{"id_user", "index' OR 1=1 --"}})["errorCode"], 400);
}

TEST_F(GameServerTest, WhatAPlayerEarnsSpendsAndWatchesIsCounted) {
    client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 20}, {"ads_viewed", 3}});
    // The number of watched ads is the client's running total and not an increment: 3 and then 4
    // are stored as 4, not as 7.
    client.Call("User/UsePremium", {{"amount", 8}, {"ads_viewed", 4}});
    client.Send("User/Login", {{"id_user", client.id}, {"lang", "EN"}, {"version", 1.5}});
    client.Send("User/Login", {{"id_user", client.id}, {"lang", "EN"}, {"version", 1.6}});
    const backend::Player stored = client.Stored();
    const Json& statistics = stored.DynamicData()["statistics"];
    EXPECT_EQ(statistics["EARNED_gems"]["int_value"], 20);
    EXPECT_EQ(statistics["SPENT_gems"]["int_value"], 8);
    EXPECT_EQ(statistics["VIEWED_ADS"]["int_value"], 4);
    EXPECT_EQ(statistics["FIRST_CLIENT_VERSION"]["float_value"], 1.5);
}

TEST_F(GameServerTest, ARepeatGetsTheFirstAnswerAndChangesNothing) {
    // Both bodies ask for the same amount, yet the second must not pass for a repeat of the first.
    // The test therefore needs `Body` to make a different text each time.
    const std::string spend = client.Body({{"amount", 30}});
    const std::string refused = client.Body({{"amount", 30}});
    const Json first = client.Post("User/UsePremium", spend);
    // Only 50 - 30 = 20 gems are left, too few for another 30.
    EXPECT_EQ(client.Post("User/UsePremium", refused)["errorCode"], 802);
    client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 100}});

    // By now the refused call could be paid for, but a repeat gets the answer of its first
    // arrival. The balance stays at 20 + 100 = 120.
    EXPECT_EQ(client.Post("User/UsePremium", spend), first);
    EXPECT_EQ(client.Post("User/UsePremium", refused)["errorCode"], 802);
    EXPECT_EQ(client.Gems(), 120);

    // A registration has no session yet, so the same text sent twice has to lead to the same
    // player and not to two.
    const std::string registration = R"({"device":"phone","ts":1,"login":"newcomer"})";
    EXPECT_EQ(client.Post("User/Register", registration), client.Post("User/Register", registration));
}

TEST_F(GameServerTest, ALoginThatArrivesLateChangesNothing) {
    // Built without `client.Body`, so that the same name and predecessor give the same text again,
    // as in a call that is repeated.
    const auto bodyOf = [this](const char* name, const char* earlier) {
        return Json::MakeObject({{"id_user", client.id},
                                 {"lang", "EN"},
                                 {"claims", Json::MakeArray()},
                                 {"saved_at", 100},
                                 {"login", name},
                                 {"earlier_logins", Json::MakeArray({earlier})}})
            .ToString();
    };
    const auto logIn = [&](const char* name, const char* earlier) {
        const Json answer = client.Post("User/Login", bodyOf(name, earlier));
        client.session = answer["session"].AsText();
        client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 100}, {"claim", name}});
        // With a day between them, a repeat that was carried out anew would count as the first
        // session of another day and change the state.
        Engine::Current().SkipTime(Day);
        return answer;
    };
    const Json answer = logIn("first", "none");
    const Json state = client.Stored().State();
    // The restarted server has to give the same answer, so answers to logins must outlast the
    // process.
    GameServer restarted(platform::Device::DataFolder());
    for (GameServer* each : {&server, &restarted}) {
        EXPECT_EQ(Json::Parse(each->Handle({"/index.php/User/Login", client.Form(bodyOf("first", "none"))}).body),
                  answer);
    }
    EXPECT_EQ(client.Stored().State(), state);

    logIn("second", "never answered");
    // The first has been answered long ago. The other never arrived, but the second login has
    // named it as an earlier one, which is enough to refuse it.
    for (const char* late : {"first", "never answered"}) {
        EXPECT_EQ(client.Post("User/Login", bodyOf(late, "none"))["errorCode"], 100) << late;
    }
    EXPECT_EQ(client.ErrorOf("Sales/Refresh"), 0) << "the second one's session goes on";
    // 50 + 100 from the first login makes 150. The second brings no claims, which takes that gift
    // back, and then adds its own 100. A late login that was carried out would have taken this one
    // back too and left 50.
    EXPECT_EQ(client.Gems(), 150);
}

TEST_F(GameServerTest, ListsThatWouldKeepItBusyAreRefused) {
    Json names = Json::MakeArray();
    // Far more names than a game would send. Both kinds of list are refused with 11, and the
    // refused login must not end the running session.
    for (int number = 0; number < 20'000; ++number) {
        names.Add(std::to_string(number));
    }
    EXPECT_EQ(client.ErrorOf("Sales/Refresh", {{"given_up", names}}), 11);
    const Json login =
        client.Send("User/Login", {{"id_user", client.id}, {"lang", "EN"}, {"login", "x"}, {"earlier_logins", names}});
    EXPECT_EQ(login["errorCode"], 11);
    EXPECT_EQ(client.ErrorOf("Sales/Refresh"), 0) << "the session goes on";

    // The time inside the save is a list and not a number. No copy time may be noted from it, and
    // the next login has to go through all the same.
    client.Call("Save/SaveData", {{"data_name", "Save"}, {"data_time", 1}, {"body", R"({"timestamp": [1, 2]})"}});
    const ServerClient next(server, client.id);
    EXPECT_FALSE(next.session.empty());
    EXPECT_TRUE(next.Stored().Notes("saves")["copyTime"].IsNull()) << "each later call would read the list";
}

TEST_F(GameServerTest, ABalanceThatIsFullRefusesNoPrize) {
    // 50 + INT_MAX does not fit into an int. The sum stops at the largest value, and a further
    // gift succeeds without changing it.
    client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", INT_MAX}});
    client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 5}});
    EXPECT_EQ(client.Gems(), INT_MAX);
}

TEST_F(GameServerTest, BadCallsAreRefusedAndChangeNothing) {
    // Compared at the very end, so that any refused call that leaves a trace in the player fails
    // the test.
    const Json before = client.Stored().State();
    const auto errorOf = [&](const HttpForm& form) {
        return Json::Parse(server.Handle({"/index.php/User/UsePremium", form}).body)["errorCode"];
    };
    // A second field that does not match the data gives 10; one that is absent gives 11.
    EXPECT_EQ(errorOf({{"data", client.Body({{"amount", 1}})}, {"data2", std::string(32, '0')}}), 10);
    EXPECT_EQ(errorOf({{"data", "{}"}}), 11);
    // An object that is cut off, a list where an object is due, and a nesting so deep that a
    // parser which recurses without a limit would run out of stack.
    for (const std::string& broken : {std::string(R"({"amount":)"), std::string("[]"), std::string(100'000, '[')}) {
        EXPECT_EQ(errorOf(client.Form(broken)), 11);
    }
    EXPECT_EQ(errorOf(client.Form(R"({"amount":1,"session":"foreign"})")), 100);
    // A negative number, a fraction, a text, null, a number beyond 32 bits and a list: an amount
    // has to be a whole number that fits.
    for (const Json& amount : {Json(-1), Json(1.5), Json("many"), Json(), Json(int64_t{1} << 40), Json::MakeArray()}) {
        EXPECT_EQ(client.ErrorOf("User/UsePremium", {{"amount", amount}}), 11) << amount.ToString();
    }
    EXPECT_EQ(client.ErrorOf("User/AddPremium", {{"currency", "money"}, {"amount", 1}}), 902);
    EXPECT_EQ(client.ErrorOf("Buy/InGame", {{"inGame", "BROKEN"}}), 311) << "paid first, refused later";
    EXPECT_EQ(client.ErrorOf("User/UsePremium", {{"amount", 1}, {"version", 0.09}}), 12);
    EXPECT_EQ(client.ErrorOf("Friends/Refresh"), -1);
    EXPECT_EQ(client.ErrorOf("PremiumResearches/ForceLevelHack", {{"dict", R"({"SPEED":3})"}}), -1);
    // Has to come last: from here on even a call with a valid amount gets 13.
    server.Settings().isUnderMaintenance = true;
    EXPECT_EQ(client.ErrorOf("User/UsePremium", {{"amount", 1}}), 13);
    EXPECT_EQ(client.Stored().State(), before);
}

TEST_F(GameServerTest, KeepsTheSaveAndServesItOnlyUnderItsPlayersId) {
    EXPECT_EQ(client.ErrorOf("Save/LoadData", {{"data_name", "Save"}}), 5);
    client.Call("Save/SaveData", {{"data_time", "77"}, {"data_name", "Save"}, {"body", R"({"park":"é"})"}});
    client.Call("Save/SaveData", {{"data_time", "99"}, {"data_name", "Backup_main"}, {"body", R"({"old":1})"}});
    // The body breaks off within a text. It is refused before it can replace the good save.
    EXPECT_EQ(client.ErrorOf("Save/SaveData", {{"data_time", "99"}, {"data_name", "Save"}, {"body", "{\"cut"}}), 11);

    EXPECT_EQ(client.Call("Save/LoadData", {{"data_name", "Save"}})["body"], R"({"park":"é"})");
    // 77 and not 99: neither the backup nor the refused save touches the time of the save.
    EXPECT_EQ(client.Stored().Profile()["data_save_time"], 77);

    // Made before the next save but posted after it. The server reports success, so that the
    // client stops sending it, and keeps the newer park.
    const std::string givenUp =
        client.Body({{"data_time", "80"}, {"data_name", "Save"}, {"body", R"({"park":"old"})"}});
    client.Call("Save/SaveData", {{"data_time", "81"}, {"data_name", "Save"}, {"body", R"({"park":"é"})"}});
    EXPECT_EQ(client.Post("Save/SaveData", givenUp)["result"], 1) << "it arrives late, and changes nothing";
    EXPECT_EQ(client.Stored().Profile()["data_save_time"], 81);
    // The folders between `user_data` and the id play no part in finding the save; another test
    // asks with different ones. The id itself must be that of a player.
    EXPECT_EQ(server.Handle({"/files/index/user_data/a/ab/abc/abcd/" + client.id + "/Save"}).body, R"({"park":"é"})");
    EXPECT_EQ(server.Handle({"/files/index/user_data/a/ab/abc/abcd/index/Save"}).status, 404);
}

TEST_F(GameServerTest, SellsAtItsOwnPricesAndKeepsItems) {
    // The call names no price. The server takes 20 gems by its own tables, which leaves 30.
    const Json bought = client.Call("Buy/InGame", {{"inGame", "WARPS"}});
    EXPECT_EQ(bought["prizes"].ToString(), R"([{"type":"ITEM","json":"WARP","value":2,"highlight":false}])");
    EXPECT_EQ(bought["player"]["resources"]["gems"], 30);

    // Asking for more than the player has takes nothing, so both warps are still there for the
    // next call. An item that is used up stays listed with a quantity of 0.
    EXPECT_EQ(client.ErrorOf("Item/Consume", {{"item_id", "WARP"}, {"amount", 3}}), 304);
    EXPECT_EQ(
        client.Call("Item/Consume", {{"item_id", "WARP"}, {"amount", 2}})["dynamicData"]["items"]["WARP"]["quantity"],
        0);

    // A refused amount does not use up the token: the right one is still granted afterwards, and
    // only the third call gets 302.
    EXPECT_EQ(client.ErrorOf("User/GiveItemOnce", {{"token", "welcome"}, {"data", R"({"WARP":99})"}}), 11);
    EXPECT_EQ(client.ErrorOf("User/GiveItemOnce", {{"token", "welcome"}, {"data", R"({"WARP":1})"}}), 0);
    EXPECT_EQ(client.ErrorOf("User/GiveItemOnce", {{"token", "welcome"}, {"data", R"({"WARP":1})"}}), 302);

    // The client names the amount, but it must agree with the server's tables. 3 is refused and 2
    // is paid, which makes 30 + 2 = 32.
    EXPECT_EQ(client.ErrorOf("User/GiveReward", {{"id", "gems"}, {"type", "Gems"}, {"amount", 3}, {"variant", 1}}), 11);
    EXPECT_EQ(client.ErrorOf("User/GiveReward", {{"id", "gems"}, {"type", "Gems"}, {"amount", 2}, {"variant", 1}}), 0);
    EXPECT_EQ(client.Gems(), 32);
}

TEST_F(GameServerTest, TokensFromSpinsAndPurchasesRaiseAResearch) {
    EXPECT_EQ(client.ErrorOf("Spin/Launch", {{"spin", "OVER"}}), 706);
    EXPECT_EQ(client.ErrorOf("Spin/Launch", {{"spin", "OFF"}}), 705);
    const Json spun = client.Call("Spin/Launch", {{"spin", "BOX"}});
    EXPECT_EQ(spun["dynamicData"]["premiumResearches"].ToString(),
              R"({"SPEED":{"templateId":"SPEED","level":2,"tokens":1}})");
    // The first spin cost 30 of the 50 gems, and the remaining 20 do not pay for another.
    EXPECT_EQ(client.ErrorOf("Spin/Launch", {{"spin", "BOX"}}), 704);

    const auto buy = [&](int price) {
        return client.ErrorOf(
            "User/GetPremiumResearch",
            {{"researchId", "SPEED"}, {"researchAmount", 6}, {"currencyType", "gems"}, {"currencyAmount", price}});
    };
    // The client sends the price it has shown, and the server refuses one that differs from its
    // own sum.
    EXPECT_EQ(buy(1), 11);
    EXPECT_EQ(buy(12), 0) << "12.5 rounds to even";
    EXPECT_EQ(client.Gems(), 8);
    // The spin left one token at level 2. With the six bought ones that makes seven, which the
    // step to level 3 uses up.
    EXPECT_EQ(client.Stored().DynamicData()["premiumResearches"]["SPEED"].ToString(),
              R"({"templateId":"SPEED","level":3,"tokens":0})");
}

TEST_F(GameServerTest, AClaimIsPaidOnceAndAnsweredAgain) {
    const Json paid = client.Call("Spin/Launch", {{"spin", "BOX"}, {"claim", "SPIN_BOX_0"}});
    // A new call with the same claim, not a repeat of the same body. The claim alone has to make
    // the server answer with the first prizes.
    const Json again = client.Call("Spin/Launch", {{"spin", "BOX"}, {"claim", "SPIN_BOX_0"}});
    EXPECT_EQ(again["prizes"].ToString(), paid["prizes"].ToString());
    EXPECT_EQ(again["dynamicData"]["premiumResearches"].ToString(),
              paid["dynamicData"]["premiumResearches"].ToString());
    // 50 - 30 = 20, so one spin was paid for. The next claim is a new spin, and 20 gems are too
    // few for it.
    EXPECT_EQ(client.Gems(), 20);
    EXPECT_EQ(client.ErrorOf("Spin/Launch", {{"spin", "BOX"}, {"claim", "SPIN_BOX_1"}}), 704);
}

TEST_F(GameServerTest, AClaimThatNoSaveHoldsIsTakenBack) {
    const auto spin = [&](const char* claim) { client.Call("Spin/Launch", {{"spin", "BOX"}, {"claim", claim}}); };
    const auto logIn = [&](const Json& claims, int savedAt) {
        client.session =
            client
                .Send("User/Login",
                      {{"id_user", client.id}, {"lang", "EN"}, {"claims", claims}, {"saved_at", savedAt}})["session"]
                .AsText();
    };
    const auto tokens = [&] { return client.Stored().DynamicData()["premiumResearches"]["SPEED"].ToString(); };
    // The balance goes from 50 to 150, then to 120 and 90 with the two spins. The extra gems are
    // there so that both can be paid.
    client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 100}, {"claim", "gift"}});
    spin("first");
    const std::string drawn = tokens();
    spin("second");
    EXPECT_EQ(client.Gems(), 90);
    // The device's save does not hold the second spin, so its price comes back and its tokens go:
    // 90 + 30 = 120.
    logIn(Json::MakeArray({"gift", "first"}), 100);
    EXPECT_EQ(client.Gems(), 120);
    EXPECT_EQ(tokens(), drawn);

    // One that was given up before it arrived comes too late, and the server's copy of the park ends those that it has.
    client.Call("Sales/Refresh", {{"given_up", Json::MakeArray({"first", "late"})}});
    // The first spin is undone too, 120 + 30 = 150, and with it goes the last of the research. The
    // other name is unknown so far, but is remembered, so that the spin is refused when it comes.
    EXPECT_EQ(client.Gems(), 150);
    EXPECT_EQ(tokens(), "null");
    EXPECT_NE(client.ErrorOf("Spin/Launch", {{"spin", "BOX"}, {"claim", "late"}}), 0);
    client.Call("Save/SaveData",
                {{"data_name", "Save"}, {"data_time", 200}, {"body", R"({"timestamp": 200, "claims": ["gift"]})"}});
    // Costs 30 again, which leaves 120. The login below claims it from a save of time 150, but the
    // copy of time 200 decides, and the 30 come back.
    spin("third");
    logIn(Json::MakeArray({"third"}), /*savedAt=*/150);
    EXPECT_EQ(client.Gems(), 150) << "the copy is newer than the device's save, and does not hold the third";
}

TEST_F(GameServerTest, ASaveWithGoodsThatAnotherDeviceHasGivenBackLosesToTheCopy) {
    const auto logIn = [&](const Json& claims) {
        const Json reply =
            client.Send("User/Login", {{"id_user", client.id}, {"lang", "EN"}, {"claims", claims}, {"saved_at", 300}});
        client.session = reply["session"].AsText();
        return reply["save_has_lost_goods"];
    };
    // The copy on the server is older than the saves of both devices, which say 300, and holds no
    // claims.
    client.Call("Save/SaveData", {{"data_name", "Save"}, {"data_time", 200}, {"body", R"({"timestamp": 200})"}});
    client.Call("Spin/Launch", {{"spin", "BOX"}, {"claim", "bought"}});
    // This save does not know the purchase, so it is taken back and 20 gems become 50 again. The
    // save itself has lost nothing.
    EXPECT_EQ(logIn(Json::MakeArray()), false) << "the second device";
    EXPECT_EQ(client.Gems(), 50);
    // This save still holds goods whose price has been returned. The answer has to stay the same
    // until the device logs in without them, as nothing shows that it has heard the first one.
    EXPECT_EQ(logIn(Json::MakeArray({"bought"})), true) << "the first one again";
    EXPECT_EQ(logIn(Json::MakeArray({"bought"})), true) << "it was killed before it had saved";
    EXPECT_EQ(logIn(Json::MakeArray()), false) << "it has gone on from the copy since";
    EXPECT_EQ(client.Gems(), 50);
}

TEST_F(GameServerTest, TheInvestorPaysEachOfferOnceAndOnlySoOftenADay) {
    EXPECT_NE(client.ErrorOf("User/DroneClaim"), 0);
    // Makes an offer, and the claim after it pays that offer out. Without an open offer, before
    // this call or after the payment, a claim fails.
    EXPECT_EQ(client.Call("User/DroneKill")["prizeGems"], 3);
    EXPECT_EQ(client.ErrorOf("User/DroneClaim"), 0);
    EXPECT_NE(client.ErrorOf("User/DroneClaim"), 0);
    EXPECT_EQ(client.Gems(), 53);
    // The sample tables allow one paid offer a day. Later ones are still answered, but with no
    // gems, until the next day.
    EXPECT_EQ(client.Call("User/DroneKill")["prizeGems"], 0);
    Engine::Current().SkipTime(Day);
    EXPECT_EQ(client.Call("User/DroneKill")["prizeGems"], 3);
}

TEST_F(GameServerTest, ANickOrAnAccountBelongsToOnePlayer) {
    ServerClient rival(server);
    EXPECT_EQ(client.ErrorOf("User/UpdateNick", {{"nick", "Zoë"}}), 0);
    // The same nick in capitals, also beyond ASCII, then a forbidden one, a blank one and one with
    // markup.
    for (const char* nick : {"ZOË", "Admin", " ", "<b>x</b>"}) {
        EXPECT_EQ(rival.ErrorOf("User/UpdateNick", {{"nick", nick}}), 900) << nick;
    }
    // A new nick frees the old one for others.
    client.Call("User/UpdateNick", {{"nick", "Zed"}});
    EXPECT_EQ(rival.ErrorOf("User/UpdateNick", {{"nick", "Zoë"}}), 0);

    EXPECT_EQ(client.ErrorOf("User/CheckLink", {{"id", "g1"}}), 1902);
    EXPECT_EQ(client.ErrorOf("User/UpdateLink", {{"id", "g1"}, {"idUser", client.id}, {"socialNetwork", "Play"}}), 0);
    EXPECT_EQ(rival.ErrorOf("User/UpdateLink", {{"id", "g1"}, {"idUser", rival.id}, {"socialNetwork", "Play"}}), 1901);
    // The account is linked by now, so the check succeeds. The player in its answer is the one who
    // asks and not the owner of the link.
    EXPECT_EQ(rival.Call("User/CheckLink", {{"id", "g1"}})["player"]["id_user"], rival.id);
}

TEST_F(GameServerTest, VariablesAreTypedAndFollowThePlayersVariant) {
    // The type follows from the value: 3 is a long and 0.5 a float. A type after the name
    // overrides that, which makes the 2 a float as well.
    for (const char* assignment : {"colour=blue", "limit=3", "share=0.5", "rate:float=2"}) {
        server.Settings().SetVariable(assignment);
    }
    EXPECT_THROW(server.Settings().SetVariable("colour"), Error);
    // The variant of this test sets the colour to red, and that wins over the blue of the
    // settings.
    client.Call("ABTests/AssignClientSide", {{"abTest", "colours"}, {"campaign", "spring"}});

    const Json variables = LogIn()["dynamicData"]["gameVariables"];
    EXPECT_EQ(variables["generator_vault"].ToString(), R"({"name":"generator_vault","type":"string","value":"true"})");
    EXPECT_EQ(variables["colour"]["value"], "red");
    EXPECT_EQ(variables["limit"]["type"], "long");
    EXPECT_EQ(variables["share"]["type"], "float");
    EXPECT_EQ(variables["rate"]["type"], "float");
}

// The front answers such calls only while `Serve` runs, and this thread is also the one that
// waits. It therefore serves and polls in turn, as a plain wait would not end.
HttpResponse SendOverHttp(HttpFront& front, const std::string& path, const std::optional<HttpForm>& form) {
    const auto exchange =
        platform::HttpTransport::Network()->Start({fmt::format("http://127.0.0.1:{}{}", front.Port(), path), form});
    while (!exchange->Poll()) {
        front.Serve(std::chrono::milliseconds(1));
    }
    return *exchange->Poll();
}

TEST_F(GameServerTest, TakesNoLargerCallsThanAnyGameSends) {
    HttpFront front(server, "127.0.0.1", 0);
    const auto bodyOf = [this](const std::string& park) {
        return client.Body({{"data_time", 1}, {"data_name", "Save"}, {"body", R"({"park":)" + park + "}"}});
    };
    const auto bytes = [&](int count) { return client.Form(bodyOf('"' + std::string(count, 'x') + '"')); };
    // Builds a list of that many zeros: for 3, two commas become ",0,0" and the result is
    // "[0,0,0]".
    const auto listOf = [](int values) { return "[0" + Replace(std::string(values - 1, ','), ",", ",0") + "]"; };
    const auto values = [&](int count) { return client.Form(bodyOf(listOf(count))); };
    // Writes the commas as escapes, so that they do not appear as commas in the call itself. The
    // limit has to hold for the text once it is decoded.
    const auto escapedValues = [&](int count) {
        return client.Form(Replace(bodyOf(listOf(count)), ",0", R"(\u002c0)"));
    };
    // Pads the form with empty fields up to the count, which includes those that the call needs.
    const auto fields = [&](int count) {
        HttpForm form = client.Form(bodyOf("0"));
        form.resize(count, {"more", ""});
        return form;
    };
    // Each pair lies close to its limit on either side, so that a limit which moves much in either
    // direction is noticed.
    const struct {
        const char* limit;
        HttpForm taken;
        HttpForm refused;
    } Limits[] = {
        {"bytes", bytes(1'000'000), bytes(1'100'000)},
        {"values", values(49'000), values(50'000)},
        {"values in a text", escapedValues(49'000), escapedValues(50'000)},
        {"fields", fields(99), fields(100)},
    };
    // All calls go to the same front, so each one that is taken after a refusal also shows that
    // the refusal has not stopped it.
    for (const auto& [limit, taken, refused] : Limits) {
        const auto isTaken = [&](const HttpForm& form) {
            return SendOverHttp(front, "/index.php/Save/SaveData", form).body.starts_with(R"({"result":1)");
        };
        EXPECT_TRUE(isTaken(taken)) << limit;
        EXPECT_FALSE(isTaken(refused)) << limit;
    }
}

TEST_F(GameServerTest, RefusesBadRequestsOverHttpAndGoesOn) {
    HttpFront front(server, "127.0.0.1", 0);
    const auto send = [&](const std::string& path, const std::optional<HttpForm>& form = {}) {
        return SendOverHttp(front, path, form);
    };
    EXPECT_EQ(send("/files/%2e%2e/players.sqlite").status, 404);
    // Handed over directly, because an HTTP client may resolve the dots before it sends the path.
    EXPECT_EQ(server.Handle({"/files/../players.sqlite"}).status, 403);
    EXPECT_EQ(send("/index.php/geoip/country?q=wrong").status, 403);

    // Has the characters that mean something in an encoded form, one beyond ASCII, and a length
    // that does not arrive in a single read.
    const std::string save = Json::MakeObject({{"park", "a=b&c+d%20é" + std::string(300'000, 'x')}}).ToString();
    send("/index.php/Save/SaveData",
         client.Form(client.Body({{"data_time", "1"}, {"data_name", "Save"}, {"body", save}})));
    // Compared outside the macro, so that a failure does not print 300,000 characters twice.
    EXPECT_TRUE(send("/files/index/user_data/a/b/c/d/" + client.id + "/Save").body == save);
    EXPECT_THROW(HttpFront(server, "127.0.0.1", front.Port()), Error);

    // SQLite's write-ahead log. While a link that points to itself lies in its place, opening it
    // fails, and the call gets a 500 instead of ending the server.
    const std::filesystem::path log = platform::Device::DataFolder() / "players.sqlite-wal";
    std::filesystem::rename(log, log.string() + ".aside");
    std::filesystem::create_symlink(log, log); // Cannot be opened.
    EXPECT_EQ(send("/index.php/Sales/Refresh", client.Form(client.Body({}))).status, 500);
    // The rename replaces the link with the real log, after which the same front has to work
    // again.
    std::filesystem::rename(log.string() + ".aside", log);
    EXPECT_EQ(send("/index.php/Sales/Refresh", client.Form(client.Body({}))).status, 200);
    // Takes the expected fault away, which would otherwise fail the test when it ends.
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("players.sqlite-wal")));
}

TEST_F(GameServerTest, OnlyOtherComputersAreAskedThroughAProxy) {
    // The front plays the proxy. Whatever it replies counts as an answer, even an error, because
    // only a failed connection shows that it was not asked.
    HttpFront proxy(server, "127.0.0.1", 0);
    setenv("http_proxy", fmt::format("http://127.0.0.1:{}", proxy.Port()).c_str(), 1);
    // Exceptions from the user's own environment could keep the calls from the proxy.
    unsetenv("no_proxy");
    unsetenv("NO_PROXY");
    const auto isAnswered = [&](const std::string& url) {
        const auto exchange = platform::HttpTransport::Network()->Start({url});
        while (!exchange->Poll()) {
            proxy.Serve(std::chrono::milliseconds(1));
        }
        return !exchange->Poll()->IsConnectionError();
    };
    EXPECT_TRUE(isAnswered("http://park.example/"));
    // Starts like an address of this machine but is a name, so it belongs to the proxy.
    EXPECT_TRUE(isAnswered("http://127.park.example/"));
    // Nothing is expected to listen on port 1. A direct call therefore fails, while one that went
    // through the proxy would be answered.
    for (const char* shutServer :
         {"http://127.0.0.1:1/", "http://localhost:1", "LocalHost:1/files", "http://[::1]:1"}) {
        EXPECT_FALSE(isAnswered(shutServer)) << shutServer;
    }
    // The variable belongs to the whole process and would redirect the calls of later tests.
    unsetenv("http_proxy");
}

TEST_F(GameServerTest, AFrontThatCanTakeNoMoreConnectionsSaysSo) {
    constexpr int MostOpenFiles = 1024;
    constexpr std::chrono::milliseconds Wait(10);
    HttpFront front(server, "127.0.0.1", 0);
    EXPECT_NO_THROW(front.Serve(Wait));
    // The front does not show its listening socket, so the test asks each descriptor for its port.
    // Those that are closed or no sockets make `getsockname` fail and are skipped.
    for (int file = 0; file < MostOpenFiles; ++file) {
        sockaddr_in address{};
        socklen_t size = sizeof address;
        if (getsockname(file, reinterpret_cast<sockaddr*>(&address), &size) == 0 &&
            ntohs(address.sin_port) == front.Port()) {
            // The descriptor stays open, so its number cannot go to another file, but the socket
            // accepts no more connections.
            shutdown(file, SHUT_RDWR);
        }
    }
    // The failure need not show in the first call. 500 tries of 10 ms give it about five seconds.
    const auto serveOn = [&] {
        for (int tries = 0; tries < 500; ++tries) {
            front.Serve(Wait);
        }
    };
    EXPECT_THROW(serveOn(), Error);
}

/// A connection that says what it likes.
class RawConnection {
public:
    RawConnection(int port, const std::string& text) : _socket(socket(AF_INET, SOCK_STREAM, 0)) {
        const sockaddr_in address{AF_INET, htons(static_cast<uint16_t>(port)), {htonl(INADDR_LOOPBACK)}};
        EXPECT_EQ(connect(_socket, reinterpret_cast<const sockaddr*>(&address), sizeof address), 0);
        // A server that has already hung up would otherwise end the test process with SIGPIPE.
        send(_socket, text.data(), text.size(), MSG_NOSIGNAL);
    }
    ~RawConnection() { close(_socket); }

    /// The start of the answer; empty when the server has hung up, and nothing when it is still listening.
    std::optional<std::string> Answer(int milliseconds) const {
        pollfd waited{_socket, POLLIN};
        // As long as the start of a status line, twelve characters, and `MSG_WAITALL` waits for
        // that many. Tests can therefore compare the answer with the status alone.
        std::string text(sizeof "HTTP/1.1 200" - 1, ' ');
        if (poll(&waited, 1, milliseconds) <= 0) {
            return std::nullopt;
        }
        return recv(_socket, text.data(), text.size(), MSG_WAITALL) > 0 ? text : "";
    }

private:
    int _socket;
};

TEST_F(GameServerTest, NoRequestTakesMuchMemoryOrHoldsUpTheOthers) {
    const HttpFront front(server, "127.0.0.1", 0);
    // A deque builds its elements in place and does not move them as it grows. A vector would copy
    // them, and the destructor of the old one would close the socket that its copy still uses.
    std::deque<RawConnection> slow;
    for (int count = 0; count < 12; ++count) {
        // The request line is never finished, so each of these keeps the server waiting for more.
        slow.emplace_back(front.Port(), "GET /");
    }
    // Answered while the twelve are still waiting, and without a call of `Serve`: the front deals
    // with such requests by itself.
    EXPECT_EQ(RawConnection(front.Port(), "POST /x HTTP/1.1\r\nContent-Encoding: gzip\r\n\r\n").Answer(3000),
              "HTTP/1.1 415");
    EXPECT_EQ(RawConnection(front.Port(), "PUT /x HTTP/1.1\r\n\r\n").Answer(3000), "HTTP/1.1 405");
    // True for any answer and also for a closed connection, since both give a value. Only silence
    // fails.
    EXPECT_TRUE(RawConnection(front.Port(), "GET /" + std::string(20'000, 'x')).Answer(3000));
    EXPECT_TRUE(slow.front().Answer(8000));
}

TEST_F(GameServerTest, ACrowdNeedNotKnockTwiceAndHoldsUpNoStop) {
    using Clock = std::chrono::steady_clock;
    // Optional, so that the test can end the front at a moment of its choosing and time it, with
    // the crowd still connected.
    std::optional<HttpFront> front(std::in_place, server, "127.0.0.1", 0);
    Clock::time_point start = Clock::now();
    std::deque<RawConnection> crowd;
    for (int count = 0; count < 300; ++count) {
        // Connects and says nothing. When the queue of waiting connections is full, the system
        // tries again only after a second or so, and that would show in the time below.
        crowd.emplace_back(front->Port(), "");
    }
    EXPECT_LT(Clock::now() - start, std::chrono::seconds(5)); // Those who are turned away would take ten.

    std::this_thread::sleep_for(std::chrono::milliseconds(500)); // The server lets them in.
    start = Clock::now();
    front.reset();
    EXPECT_LT(Clock::now() - start, std::chrono::seconds(9)); // Those who are being heard may take five.
}

TEST_F(GameServerTest, SendsForbiddenNicksAsPatterns) {
    // The table's plain word arrives as a pattern that ignores case, in the form that the client
    // is to match nicks with.
    EXPECT_THAT(LogIn()["invalid_nicks"].Items(), testing::Contains(Json("/admin/i")));
}

TEST(Tables, MergeTheirFilesAndKeepTheServersOwnOutOfTheBundle) {
    support::UseSampleTables();
    // Adds to tables that the samples have provided as well. The file causes one fault, yet its
    // item still has to reach the bundle, with an id that is not written here.
    Content::Provide("tables/z.json", R"({"items": {"WARP": {"type": "TimeWarp"}}, "spins": {"BOX": {"amount": 1}}})");
    const Tables tables;
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("tables/z.json:1")));
    const Json bundle = Json::Parse(tables.BundleText());
    EXPECT_EQ(bundle["gameData"]["items"].ToString(), R"({"WARP":{"id":"WARP","type":"TimeWarp"}})");
    // A limit that only the server applies, and which the clients' bundle therefore leaves out.
    EXPECT_THAT(tables.BundleText(), testing::Not(testing::HasSubstr("claims_per_day")));
}

} // namespace
