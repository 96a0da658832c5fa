/*
 * Takes a client through registration, login and the download of the game tables, and then checks
 * the analytics log, country lookup, server clock and save cipher. Most tests pair a client with a
 * local server whose next answers can be replaced, refused or counted. Restarts are played by
 * creating a new engine within the test, while what the client has stored stays for the next
 * round. Content and server are set up before the client enters.
 */
#include "backend/HttpFront.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/boot/saves/SaveDataEncoder.h"
#include "platform/device/Crypto.h"
#include "platform/device/Preferences.h"
#include "support/ConnectedClient.h"
#include "support/SampleTables.h"

using namespace game;
using backend::LocalServer;
using support::ConnectedClient;
using testing::HasSubstr;
using testing::Not;

namespace {

// One known table stands for the whole set: it is there after a successful login and absent after
// a failed one.
bool HasTables() {
    return ConnectedClient::Get<IGameStaticModel>()->inGames.Contains("WARPS");
}

int Gems() {
    return ConnectedClient::Get<UserModel>()->Resources().At("gems")->Value();
}

// Changes two settings and keeps the rest of the file. It has to run before the client is created,
// as the test below does.
void UseCiphers(bool forCalls, bool forBundle) {
    const std::string file = "settings/server/CoreServerSettings.json";
    Json settings = Content::ReadJson(file);
    settings.Set("_encryptedCalls", forCalls);
    settings.Set("_encryptedBundle", forBundle);
    Content::Provide(file, settings.ToString());
}

// One combination of transport and ciphers under which the login must work.
struct Connection {
    bool isOverHttp;
    bool enciphersCalls;
    bool enciphersBundle;
};

class LoginTest : public testing::TestWithParam<Connection> {};

TEST_P(LoginTest, TheFirstStartRegistersAndTheNextLogsIn) {
    std::string firstId;
    for (const bool isFirstStart : {true, false}) {
        // The nested engine plays a restart of the game with the same options. The second round
        // must find the user that the first one registered.
        Engine run(Engine::Current().Options());
        support::UseSampleTables();
        UseCiphers(GetParam().enciphersCalls, GetParam().enciphersBundle);
        // Over HTTP the server is created but not installed, so the client has to reach it through
        // the front. Otherwise it answers within the process.
        const auto local = GetParam().isOverHttp ? std::make_shared<LocalServer>(backend::LocalServerOptions())
                                                 : LocalServer::Install();
        // Port 0 lets the system choose a free port, which the client is then told.
        backend::HttpFront front(local->Server(), "127.0.0.1", 0);
        ConnectedClient client;
        client.Get<CoreServerSettings>()->UseServer(fmt::format("http://127.0.0.1:{}", front.Port()));

        // The callback serves the front in short turns while the client waits; this test has no
        // other thread to do it.
        ASSERT_EQ(client.Enter([&] { front.Serve(std::chrono::milliseconds(1)); }).successes, 1);
        EXPECT_TRUE(HasTables());
        EXPECT_EQ(Gems(), 50);
        EXPECT_EQ(client.Get<IGameDynamicModel>()->GetVariableString("generator_vault"), "true");
        EXPECT_EQ(client.Get<UserModel>()->isfirstSessionOfDay, isFirstStart);
        EXPECT_EQ(client.analytics->lines.Contains("START 50 gems"), isFirstStart);
        // Kept from the first round, so that the second is compared with it and not with itself.
        firstId = isFirstStart ? client.Get<IGameStaticModel>()->LocalUserId() : firstId;
        EXPECT_EQ(client.Get<UserModel>()->id_user, firstId);
        // The bundle is fetched as a file once, on the first start within the process. The second
        // start uses what was stored, and over HTTP no file is requested.
        EXPECT_EQ(local->CountOf("/files/"), isFirstStart && !GetParam().isOverHttp ? 1 : 0);
    }
}

INSTANTIATE_TEST_SUITE_P(Connections, LoginTest,
                         testing::Values(Connection{false, false, true}, Connection{false, true, false},
                                         Connection{true, false, true}, Connection{true, true, true}));

TEST(Login, TheBundleIsDownloadedAgainOnlyWhenTheTablesHaveChanged) {
    // The first start downloads, the second finds the same tables and does not, and the third
    // downloads because the speed has changed from 3 to 4.
    for (const auto& [speed, downloads] : {std::pair{3, 1}, std::pair{3, 0}, std::pair{4, 1}}) {
        Engine run(Engine::Current().Options());
        support::UseSampleTables();
        // The doubled braces are literal ones for fmt; for a speed of 3 the text ends in
        // "client_speed": 3 and three closing braces.
        Content::Provide("tables/speed.json",
                         fmt::format(R"({{"config": {{"config": {{"client_speed": {}}}}}}})", speed));
        const auto server = LocalServer::Install();
        ASSERT_EQ(ConnectedClient().Enter().successes, 1);
        EXPECT_EQ(server->CountOf("/files/"), downloads);
    }
}

TEST(Login, ABadDownloadFallsBackOnTheCallAndThenFails) {
    // An error status, a readable text and a body that cannot be turned into tables: each must be
    // treated as a failed download.
    const platform::HttpResponse downloads[] = {
        {404, R"({"error":"gone"})"}, {200, "no cipher text"}, {200, "AAAAAAAAAAAAAAAAAAAAAA=="}};
    for (const platform::HttpResponse& download : downloads) {
        Engine run(Engine::Current().Options());
        support::UseSampleTables();
        const auto server = LocalServer::Install();
        ConnectedClient client;

        server->AnswerNext("/files/", download);
        // With the fallback call failing as well, there is nowhere left to get the tables from.
        server->FailNext("GameData/Refresh");
        const ConnectedClient::Outcome failed = client.Enter();
        EXPECT_EQ(failed.failures, 1);
        EXPECT_EQ(failed.errorCode, ErrorCodes::ErrorDownloadingGameData);
        EXPECT_FALSE(HasTables());

        // The download is bad again, but this time the fallback call answers, so the same client
        // gets in.
        server->AnswerNext("/files/", download);
        EXPECT_EQ(client.Enter().successes, 1);
        EXPECT_TRUE(HasTables());
        // After this way in, nothing may be stored under the key.
        EXPECT_FALSE(platform::Preferences::HasKey("gdf"));
    }
}

TEST(Login, TheSessionTokenNeverReachesAnalytics) {
    support::UseSampleTables();
    const auto server = LocalServer::Install();
    ConnectedClient client;
    // The reply breaks off after the token, so it is not valid JSON, and the log must hide a token
    // even in text that cannot be parsed.
    server->AnswerNext("User/Register", {200, R"({"session":"half-a-token","time_reference":)"});
    client.Enter();
    client.Enter();
    const Ref<CallUsePremium> call = client.Get<CallFactory>()->Create<CallUsePremium>();
    // More than the player's 50 gems, so that the server refuses and the log gets a failed call
    // with its parameters.
    call->SetAmount(999);
    client.Send(*call);

    const std::string transcript = Join(client.analytics->lines, "\n");
    EXPECT_THAT(transcript, HasSubstr(R"(RESULT 2 ON CALL /User/UsePremium {"session":"***","amount":"999")"));
    EXPECT_THAT(transcript, HasSubstr("InGameInsufficientResources Server:Calls:Server Failure:USER_USEPREMIUM"));
    EXPECT_THAT(transcript, Not(HasSubstr("half-a-token")));
    // The real session is checked too, as the masked line above shows just one of the places where
    // it could appear.
    EXPECT_THAT(transcript, Not(HasSubstr(client.Get<CoreServerSettings>()->session())));
}

TEST(Login, AStoredCountryAnswersAtOnce) {
    support::UseSampleTables();
    const auto server = LocalServer::Install();
    ConnectedClient client;
    List<std::string> answers;
    const auto localize = [&] {
        client.Get<ICallGeoIp>()->Localize(Unowned([&](const GeoIpResult& geo) { answers.Add(*geo.country); }),
                                           Unowned([&] { answers.Add("failed"); }));
    };
    // The first lookup gets a page instead of JSON and fails. That must not be stored as an
    // answer, so the second one asks again and gets "US".
    server->AnswerNext("geoip", {200, "<html>"});
    for (int lookup = 0; lookup < 2; ++lookup) {
        localize();
        Engine::Current().Run(0.1);
    }
    // The answer must come before the call returns, as the engine does not run until after the
    // comparison.
    localize();
    EXPECT_THAT(answers, testing::ElementsAre("failed", "US", "US"));
    // A further run shows that the stored answer is not followed by a second one.
    Engine::Current().Run(0.1);
    EXPECT_EQ(answers.Count(), 3);
}

TEST(ServerClock, FollowsTheDeviceFromItsReferenceAndTicksOnceASecond) {
    ConnectedClient client;
    const Ref<ServerTimeController> clock = client.Get<ServerTimeController>();
    int ticks = 0;
    client.Get<IMessageBus>()->Subscribe<ServerTimeController::SecondElapsedEvent>(Unowned([&] { ++ticks; }));
    clock->SetServerReferenceTime(1'000'000);
    // The skipped hour counts for the time but brings no ticks: 1,000,000 + 3600 + 3 whole
    // seconds, and 3 ticks from the 3.5 seconds that were run.
    Engine::Current().SkipTime(3600);
    Engine::Current().Run(3.5);
    EXPECT_EQ(clock->GetServerTimestamp(), 1'003'603);
    EXPECT_EQ(ticks, 3);
}

TEST(SaveCipher, WritesTheBytesOfEveryEarlierVersion) {
    const AESDataEncoder encoder;
    // Fixed bytes mean that the same text is always enciphered alike. A change to the cipher would
    // leave existing saves unreadable, and this line would show it.
    EXPECT_EQ(platform::crypto::ToHex(encoder.EncodeData("{}")), "0628159c119e4ef59655a675961246b2");
    EXPECT_EQ(encoder.DecodeData(encoder.EncodeData("Zoë")), "Zoë");
    // Text that was not enciphered must throw and not pass through as a save.
    EXPECT_ANY_THROW(encoder.DecodeData(R"({"plain":"save"})"));
}

} // namespace
