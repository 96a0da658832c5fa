/*
 * Sends calls through the client's queue to a local server that can be told to fail, refuse or
 * lose replies. The first tests guard the player's gems: a payment is taken once, or taken back
 * when its caller is told that it failed. Others follow the stages a call announces, its retries,
 * its place in the queue and its callbacks. The last group checks the analytics events that travel
 * with calls, which are merged, sent in batches and removed on delivery.
 */
#include "game/base/server/CallEvents.h"
#include "game/base/server/calls/CallSpinLaunch.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/base/server/errors/ErrorHandler.h"
#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/park/visitors/vip/InvestorCalls.h"
#include "platform/device/Http.h"
#include "support/ConnectedClient.h"
#include "support/SampleTables.h"

using namespace game;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// Being a client itself, the fixture can use Send, Settle, Get and Enter directly.
class WebCallTest : public testing::Test, public support::ConnectedClient {
protected:
    // The server must be there before the client enters. The stages are recorded after that, so
    // the calls of the login are not among them.
    WebCallTest() {
        support::UseSampleTables();
        // The blanks and capitals are part of the setting: it must still count as on, or the event
        // tests below would have nothing to deliver. The limit of two makes more than two events
        // need several batches.
        server = backend::LocalServer::Install(
            {.variables = {"BI_GAME_EVENT_SYSTEM_ACTIVE= TRUE ", "BI_MAX_EVENTS_TO_SEND=2"}});
        Enter();
        Record<CallStartedEvent>("started");
        Record<CallSuccessEvent>("success");
        Record<CallServerErrorEvent>("server error");
        Record<CallClientErrorEvent>("client error");
        Record<CallProxyErrorEvent>("proxy error");
    }

    // Keeps the pointer and not a copy, so the name must outlive the subscription; the tests pass
    // literals.
    template <class T>
    void Record(const char* name) {
        Get<IMessageBus>()->Subscribe<T>(Unowned([this, name] { stages.Add(name); }));
    }

    // Creates the call without sending it, so that a test can still change it or choose how to
    // send it.
    static Ref<CallEcho> Echo(const std::string& voice = "hello") {
        const Ref<CallEcho> call = Get<CallFactory>()->Create<CallEcho>();
        call->SetVoice(voice);
        return call;
    }

    /// False when that has failed.
    static bool Pay(int gems) {
        const Ref<CallUsePremium> call = Get<CallFactory>()->Create<CallUsePremium>();
        call->SetAmount(gems);
        return Send(*call).successes == 1;
    }

    /// Payments that never reach the server, and a last one that does, but whose answers are lost.
    void FailToPay(int payments, int gemsOfLast) {
        server->SetDown(true);
        for (int payment = 0; payment < payments; ++payment) {
            EXPECT_FALSE(Pay(1));
        }
        server->SetDown(false);
        // A call is tried three times, so three lost replies use up every try: the server has
        // taken the gems, yet the caller is told that it failed.
        for (int tries = 0; tries < 3; ++tries) {
            server->LoseNextReply("UsePremium");
        }
        EXPECT_FALSE(Pay(gemsOfLast));
    }

    std::shared_ptr<backend::LocalServer> server;
    List<std::string> stages;
};

TEST_F(WebCallTest, APaymentWhoseReplyIsLostIsMadeOnce) {
    // The first try fails, the second is carried out but its reply is lost, and the third gets the
    // answer. The gems go from 50 to 40; charging the second and third tries separately would
    // leave 30.
    server->FailNext("UsePremium", 1);
    server->LoseNextReply("UsePremium");
    const Ref<CallUsePremium> call = Get<CallFactory>()->Create<CallUsePremium>();
    call->SetAmount(10);

    EXPECT_EQ(Send(*call).successes, 1);
    EXPECT_EQ(Get<UserModel>()->Resources().At("gems")->Value(), 40);
    EXPECT_THAT(stages, ElementsAre("started", "started", "started", "success"));
    // After three tries each parameter is there once, so a retry must not add its parameters
    // again.
    EXPECT_THAT(call->callParameters.Members().Select([](const JsonMember& member) { return member.key; }),
                ElementsAre("session", "amount", "version", "protocol_version", "os", "ts", "time_zone_diff", "claim"));
}

TEST_F(WebCallTest, APaymentForWhichTheSystemHasNoThreadIsMadeOnceAndTheNextOneToo) {
    // Passes the request to the real server first and throws afterwards, once. The payment has
    // then been made although the client sees the start fail, so a retry must not charge it again:
    // 50 - 10 - 1 = 39.
    struct BusySystem : platform::HttpTransport {
        std::unique_ptr<platform::HttpExchange> Start(const platform::HttpRequest& request) override {
            auto answer = server->Start(request);
            return std::exchange(isBusy, false) ? throw std::runtime_error("No thread") : std::move(answer);
        }

        std::shared_ptr<HttpTransport> server;
        bool isBusy = true;
    };
    const auto system = std::make_shared<BusySystem>();
    system->server = server;
    platform::Http::SetTransport(system);

    EXPECT_TRUE(Pay(10));
    EXPECT_TRUE(Pay(1));
    EXPECT_EQ(Get<UserModel>()->Resources().At("gems")->Value(), 39);
}

TEST_F(WebCallTest, APaymentThatIsRefusedAfterALostReplyIsTakenBack) {
    server->LoseNextReply("UsePremium");
    // The try after the lost reply is refused, so the caller hears of a failure although the
    // server has already taken 10. Those must come back: 50 - 1 = 49.
    server->RefuseNext("UsePremium", ErrorCodes::ServerUnderMaintenance);
    EXPECT_FALSE(Pay(10));
    EXPECT_TRUE(Pay(1));
    EXPECT_EQ(Get<UserModel>()->Resources().At("gems")->Value(), 49);
}

TEST_F(WebCallTest, EveryPaymentOfHoursWithoutALineIsTakenBack) {
    // 1100 payments never arrive and the last one of 10 does. None of them may cost anything in
    // the end, so only the twelve that succeed afterwards count.
    FailToPay(1100, /*gemsOfLast=*/10);
    for (int payments = 0; payments < 12; ++payments) {
        EXPECT_TRUE(Pay(1));
    }
    EXPECT_EQ(Get<UserModel>()->Resources().At("gems")->Value(), 50 - 12);
}

TEST_F(WebCallTest, WhatALostPaymentHasTakenIsThereForTheNextOne) {
    // The lost payment has taken 45 of the 50 gems. The next one needs 10, so the 45 must be
    // returned before its price is checked and not after.
    FailToPay(150, /*gemsOfLast=*/45);
    EXPECT_TRUE(Pay(10));
    EXPECT_EQ(Get<UserModel>()->Resources().At("gems")->Value(), 40);
}

TEST_F(WebCallTest, GivesUpAfterThreeTries) {
    server->SetDown(true);
    Echo()->Call(nullptr, Unowned([&](CallBase& call) { stages.Add(fmt::format("failed {}", call.errorCode)); }));
    Settle();
    // The caller's failure action runs before the event for the server error goes out.
    EXPECT_THAT(stages, ElementsAre("started", "started", "started", "failed 4", "server error"));
}

TEST_F(WebCallTest, ClassifiesRepliesAndAsksAgainOnlyForGarbledOnes) {
    // Each row gives a reply and what must come of it; the defaults stand for one failure told to
    // the caller and one try. Every reply has status 502, so the body decides. Garbled ones are
    // tried three times, readable ones once. Two rows stand out: code 200 announces a success
    // although the caller hears of a failure, and code 101 tells the caller nothing.
    const struct {
        const char* reply;
        const char* stage;
        int errorCode;
        int failures = 1;
        int tries = 1;
    } cases[] = {
        {"  {broken", "client error", -1, 1, 3},
        {"<HTML>", "proxy error", 7, 1, 3},
        {"<Html>", "server error", 4, 1, 3},
        {"", "server error", 4, 1, 3},
        {"{}", "server error", -1},
        {R"({"result":2,"errorCode":200})", "success", 200},
        {R"({"result":1,"errorCode":99,"message":[]})", "client error", 99},
        {R"({"result":2,"errorCode":101})", "server error", 101, 0},
    };
    for (const auto& expected : cases) {
        stages.Clear();
        for (int answers = 0; answers < expected.tries; ++answers) {
            // Every try takes one prepared answer, so there must be as many as tries.
            server->AnswerNext("echo", {502, expected.reply});
        }
        const Outcome outcome = Send(*Echo());
        // Each try announces a start, and one closing stage follows: three tries make four stages.
        EXPECT_EQ(stages.Count(), expected.tries + 1) << expected.reply;
        EXPECT_EQ(stages.Last(), expected.stage) << expected.reply;
        EXPECT_EQ(outcome.errorCode, expected.errorCode) << expected.reply;
        EXPECT_EQ(outcome.failures, expected.failures) << expected.reply;
        EXPECT_EQ(outcome.successes, 0) << expected.reply;
    }
}

TEST_F(WebCallTest, UrgentCallsOvertakeWaitingOnesAndStopDropsTheRest) {
    List<std::string> answered;
    const CallAction note = Unowned([&](CallBase& call) { answered.Add(call.As<CallEcho>().message); });
    Echo("first")->Call(note);
    Echo("second")->Call(note);
    // Steps until the first call has started. It can no longer be overtaken, so the urgent call
    // passes just the second.
    while (stages.IsEmpty()) {
        Engine::Current().Step();
    }
    const Ref<CallEcho> urgent = Echo("urgent");
    urgent->priority = ePriority::PRIORITY_URGENT;
    urgent->Call(note);
    Settle();

    // Both actions are given, to show that Stop calls neither of them for a call that it drops.
    // The engine must still take the next call.
    Echo("dropped")->Call(note, note);
    Get<IWebCallEngine>()->Stop();
    EXPECT_TRUE(Get<IWebCallEngine>()->IsLazy());
    Echo("later")->Call(note);
    Settle();
    EXPECT_THAT(answered, ElementsAre("first", "urgent", "second", "later"));
}

TEST_F(WebCallTest, ThrowingActionsAreFaultsAndTheQueueGoesOn) {
    Get<ErrorHandler>()->SetUserAsIdentified();
    // An exception in the success action leads to the failure action, and when that throws as well
    // both are recorded. The following call shows that the queue has not stuck.
    Echo()->Call([] { throw Error("in success"); }, [] { throw Error("in failure"); });
    EXPECT_EQ(Send(*Echo()).successes, 1);
    EXPECT_THAT(Faults::Take(), ElementsAre(HasSubstr("in success"), HasSubstr("in failure")));
}

TEST_F(WebCallTest, ASpinAnnouncesItsPrizesBeforeItsCallerHears) {
    Record<EventGachaCallSuccessful>("prizes");
    const Ref<CallSpinLaunch> call = Get<CallFactory>()->Create<CallSpinLaunch>();
    call->SetSpin("BOX");
    // The event with the prizes comes before the caller's action, so the caller can rely on
    // whatever its listeners have done; the general success event comes last.
    call->Call(Unowned([&] { stages.Add("caller"); }));
    Settle();
    EXPECT_THAT(stages, ElementsAre("started", "prizes", "caller", "success"));
    EXPECT_EQ(call->prizes.First()->Type(), GachaType::RESEARCH);
    EXPECT_EQ(call->prizes.First()->value, 4);
}

TEST_F(WebCallTest, TheFactoryKnowsOnlyBoundCallsAndKeepsThemWhenTheirSceneEnds) {
    // A call that no container has bound gives null and not an exception.
    EXPECT_FALSE(Get<CallFactory>()->Create<CallDroneKill>());
    const Ref<Container> scene = New<Container>(&Container::App());
    BindCalls<CallDroneKill, CallArenaSpinLaunch>(*scene);
    scene->Install<FactoryArenaSpinLaunch>();
    scene->Build();
    // The scene's container is gone before the calls are created, so the factory must not depend
    // on it any more.
    scene->Dispose();
    EXPECT_EQ(Send(*Get<CallFactory>()->Create<CallDroneKill>()).successes, 1);
    // The factory installed by the scene still decides what a plain spin call becomes.
    EXPECT_EQ(Get<CallFactory>()->Create<CallSpinLaunch>()->command, "/Spin/LaunchArena");
}

/// A player at the first goal.
class Situation : public IBiGameEventModelProvider {
public:
    std::string GetCurrentGoal() override { return "FIRST"; }
    List<std::string> GetCurrentSubGoals() override { return {}; }
    bool GetNoAds() override { return false; }
    int GetAdsViewed() override { return 0; }
    List<std::string> GetPlayerTags() override { return {}; }
    int GetVariant() override { return 0; }
    Map<std::string, double> GetCurrentResources() override { return {}; }
    Ref<BiGameEventModel> CreateDataModelBase() override { return New<BiGameEventModel>(); }
    bool ShouldStoreUniqueEvent(const std::string&) override { return true; }
};

// Adds a player's situation to the fixture and starts the queue. The queue is fetched after the
// base class has logged in, as members are initialized after their base.
class GameEventTest : public WebCallTest {
protected:
    GameEventTest() {
        queue->Initialize();
        queue->SetDataProvider(New<Situation>());
    }

    void Earn(double amount, const std::string& resource = "gems") {
        Get<BiGameEventUseCases>()->EnqueueResourceEvent(eResourceEventType::EARN, amount, resource);
    }

    /// Empties the queue, and lists the events that the server has ever got, with their values.
    List<std::string> Delivered() {
        Settle();
        // One call carries at most two events, so it may take several to empty the queue.
        while (queue->SerializedEvents() != "[]") {
            Send(*Echo());
        }
        List<std::string> events;
        // The rows are read in the order in which they arrived, and each holds one batch as a JSON
        // list. They stay in the store, so a second call would list them again.
        for (const auto& row : server->Server().Store().GetDatabase().Run("SELECT body FROM reports ORDER BY rowid")) {
            const Json batch = Json::Parse(row[0]);
            for (const Json& event : batch.Items()) {
                events.Add(event["event_name"].AsText() + event["event_values"].ToString());
            }
        }
        events.RemoveAt(0); // The trace of the registration.
        return events;
    }

    Ref<IBiGameEventSystem> queue = Get<IBiGameEventSystem>();
};

TEST_F(GameEventTest, AnEventIsNotMergedIntoOneOnItsWay) {
    Earn(1);
    Earn(2);
    // The first two amounts are merged into 3 and are on their way from here. The later ones must
    // start a new event, 30, since a change to the first would be lost or counted twice.
    queue->ForceSendEvents();
    Earn(10);
    Earn(20);
    EXPECT_THAT(Delivered(), ElementsAre("earn[3.0]", "earn[30.0]"));
}

TEST_F(GameEventTest, OnlyTheCallThatDeliversABatchRemovesIt) {
    Log::Error("reported in a call of its own, which succeeds");
    Earn(1);
    Earn(2, "money");
    Earn(3, "tickets");
    server->RefuseNext("echo", ErrorCodes::UnexpectedException);
    Send(*Echo());
    // There are four events and batches of two. The error's own call has delivered one batch; the
    // refused echo must leave the other in the queue, which makes two.
    EXPECT_EQ(Json::Parse(queue->SerializedEvents()).Items().Count(), 2);
    EXPECT_THAT(Delivered(), ElementsAre("error[]", "earn[1.0]", "earn[2.0]", "earn[3.0]"));
}

TEST_F(GameEventTest, TheLatestPlayTimeIsSavedAndSentOnceItsSessionIsOver) {
    Get<BiGameEventUseCases>()->EnqueueEndSessionEvent(5);
    // The later time replaces the earlier one, so 9 is sent and not 5 or 14.
    Get<BiGameEventUseCases>()->EnqueueEndSessionEvent(9);
    Send(*Echo());
    queue->SaveData();
    queue->Initialize();
    // The echo has not sent the play time, and after saving and loading it is still held back, as
    // its session goes on.
    EXPECT_EQ(queue->SerializedEvents(), "[]");

    Echo()->Call();
    // The session changes while a call is waiting, which marks the old one as over and frees its
    // play time for sending.
    Get<CoreServerSettings>()->SetSession("the next one");
    EXPECT_THAT(Delivered(), ElementsAre("playtime[9.0,1.0]"));
}

TEST_F(GameEventTest, SendsByItselfOnceAMinute) {
    Earn(1);
    // Time that passes before automatic sending is enabled does not count. After that 59 seconds
    // are too few, and the sixtieth starts the call.
    queue->Tick(61);
    queue->EnableAutoSend();
    queue->Tick(59);
    EXPECT_TRUE(Get<IWebCallEngine>()->IsLazy());
    queue->Tick(1);
    Settle();
    EXPECT_THAT(server->LastParametersOf("SendEvents")["analytics_events"].AsText(), HasSubstr("earn"));
}

} // namespace
