// Value changes hands once or not at all, however the line and the game fail on the way.

#include "backend/storage/Changes.h"
#include "engine/core/Content.h"
#include "engine/scene/Scene.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/device/Http.h"
#include "play/endurance/ClaimExamples.h"
#include "play/endurance/RandomPlayer.h"
#include "play/endurance/Scaled.h"
#include "support/SavedParkTest.h"
#include "support/ServerClient.h"

namespace game {
namespace {

using backend::Access;
using backend::Command;
using backend::Commands;
using support::ClaimExample;
using support::Holdings;
using support::Scaled;

// The commands that need an example and a claim's name: those that move value by a claim or by a
// store's receipt.
bool IsClaim(const Command& command) {
    return command.access == Access::Claim || command.access == Access::Receipt;
}

/// A call that has moved value, as the server remembers it.
using Claim = backend::PlayerStore::Claim;

/// Lets each answer take its time.
class SlowLine : public platform::HttpTransport {
public:
    SlowLine(std::shared_ptr<HttpTransport> line, double seconds) : _line(std::move(line)), _seconds(seconds) {}

    std::unique_ptr<platform::HttpExchange> Start(const platform::HttpRequest& request) override {
        // The request goes on to the real line at once. Only the answer is held back, so the
        // server may have moved the value long before the park hears of it.
        return std::make_unique<Exchange>(_line->Start(request), Time::SinceStart() + _seconds);
    }

private:
    struct Exchange : platform::HttpExchange {
        Exchange(std::unique_ptr<HttpExchange> exchange, double end) : exchange(std::move(exchange)), end(end) {}

        std::optional<platform::HttpResponse> Poll() override {
            // Until its time has come, the inner exchange is not even polled.
            return Time::SinceStart() < end ? std::nullopt : exchange->Poll();
        }

        std::unique_ptr<HttpExchange> exchange;
        double end;
    };

    std::shared_ptr<HttpTransport> _line;
    double _seconds;
};

/// The built-in server, on a line that can garble an answer.
class Line : public backend::LocalServer {
public:
    /// `safeClaims` get those that the server forgets, since its copy of the park holds their goods.
    Line(const backend::LocalServerOptions& options, List<Claim>& safeClaims)
        : LocalServer(options), _safeClaims(safeClaims) {}

    void GarbleNextReply(const std::string& command) { _garbled = command; }

protected:
    platform::HttpResponse Answer(const platform::HttpRequest& request) override {
        // This must come before the server answers. The save makes it forget the claims whose
        // goods the copy holds, and afterwards they could no longer be looked up.
        if (request.url.ends_with("Save/SaveData")) {
            NoteSafeClaims(Server().Open(*request.form));
        }
        platform::HttpResponse response = LocalServer::Answer(request);
        // The server has done its work by now, and the answer arrives, but cut in half: 300 bytes
        // become 150. The name is cleared, so that the next try gets a whole answer.
        if (!_garbled.empty() && request.url.ends_with(_garbled)) {
            response.body.resize(response.body.size() / 2);
            _garbled.clear();
        }
        return response;
    }

private:
    void NoteSafeClaims(const Json& call) {
        backend::PlayerStore& store = Server().Store();
        if (const auto holder = store.FindBySession(call["session"].AsText())) {
            const Json save = Json::Parse(call["body"].AsText());
            for (const Json& name : save["claims"].Items()) {
                // A claim that the store no longer knows is passed over, so a later save with the
                // same name does not add it twice.
                if (const auto claim = store.FindClaim(holder->Id(), name.AsText())) {
                    _safeClaims.Add(*claim);
                }
            }
        }
    }

    // The list belongs to the test and has to outlive the line. There is a new line at each start,
    // while the list of safe claims goes on across them.
    List<Claim>& _safeClaims;
    std::string _garbled;
};

void Merge(const Json& addition, Json& state) {
    // Objects are merged member by member, a null removes the member, and anything else replaces
    // it whole, lists included. `{"a": {"b": 1, "c": null}}` merged into `{"a": {"c": 2, "d": 3}}`
    // leaves `b` and `d` in `a`.
    for (const auto& [key, value] : addition.Members()) {
        if (value.IsObject() && state[key].IsObject()) {
            Merge(value, state.GetOrAdd(key));
        } else if (value.IsNull()) {
            state.Remove(key);
        } else {
            state.Set(key, value);
        }
    }
}

class LedgerTest : public support::SavedParkTest {
protected:
    enum class Mishap { AllAnswersLost, GameKilled, PutAwayAndKilled, GameQuit, OneAnswerGarbled };

    /// On a Friday, when a minigame's event is on, in a park in which a rotating event and a pass run. A day has
    /// passed.
    void SetUp() override {
        // In UTC this is half past eleven at night. The absence of 3700 seconds below leads past
        // midnight, to at least 00:31:40 on Friday.
        constexpr double ThursdayNight = 1744932600;
        constexpr double SecondsUntilFirstEvent = 3700;
        options.steppedClockStart = ThursdayNight;
        options.variables = {"arcade_center_evolution=0"};
        Launch();
        Market().SetStatistic("REACH_EVOLUTION_MAIN", 3);
        Market().BuyEvolution(3, /*forceBuy=*/true);
        AwaitOtherPark();
        QuitFor(SecondsUntilFirstEvent);
        Return();
    }

    void StartOnLine() {
        Start();
        Content::Provide("tables/claim_examples.json", support::ClaimExampleTables);
        // The line brings a server of its own, which does not see `options.variables`. The same
        // variable has to be given here and in `SetUp`, or the two would differ.
        line =
            std::make_shared<Line>(backend::LocalServerOptions{.variables = {"arcade_center_evolution=0"}}, safeClaims);
        // The transport is changed after `Start`, and `Return` calls `Ready` only after that.
        platform::Http::SetTransport(line);
    }

    void Return() {
        StartOnLine();
        player->Ready();
        ReturnToPark();
    }

    void ReturnToPark() {
        support::RandomPlayer visitor(1);
        ASSERT_TRUE(visitor.ReturnToPark(*player)) << support::RandomPlayer::Obstacle(*player);
    }

    backend::PlayerStore& Store() const { return line->Server().Store(); }

    /// What the store's receipts have brought. They are never taken back.
    List<Claim> Receipts() const {
        // A receipt is put into the form of a claim, so that `ExpectBalance` can treat both alike.
        // Its change says that the gems went from 0 to the pack's amount, which `Undo` can take
        // back, and its reply is the receipt itself with the prizes in it.
        return PlayerOnServer().Notes("receipts").Members().Select([](const JsonMember& receipt) {
            const int gems = Service<MarketGameStaticModel>()->GetInApp(receipt.value["inApp"].AsText())->amount1;
            const Json change = Json::MakeObject(
                {{"path", Json::MakeArray({"profile", "resources", "gems"})}, {"from", 0}, {"to", gems}});
            return Claim{std::string(receipt.key), Json::MakeArray({change}).ToString(), receipt.value.ToString()};
        });
    }

    /// All that has been claimed since `NoteHoldings`, and not been taken back.
    List<Claim> ClaimsInForce() const {
        // Three sources together: what the server still remembers, what it forgot because its copy
        // has the goods, and the new receipts. A claim with an empty reply does not count, as it
        // brought nothing that is still in force.
        const std::string id = PlayerOnServer().Id();
        List<Claim> claims =
            Store().ListClaims(id).Select([&](const std::string& name) { return Store().FindClaim(id, name).value(); });
        claims.AddRange(safeClaims);
        claims.RemoveAll([](const Claim& claim) { return claim.reply.empty(); });
        claims.AddRange(Receipts().Where([&](const Claim& receipt) { return !oldReceipts.Contains(receipt.name); }));
        return claims;
    }

    /// What the server holds of all that can be won.
    static Json ServerHoldings(const Json& state) {
        // The test compares these parts as text, so their order must be the same on both sides.
        const Json& records = state["dynamicData"];
        return Json::MakeArray(
            {state["profile"]["resources"], records["items"], records["premiumResearches"], records["tokenEntities"]});
    }

    /// Once the server has a copy of the park, all earlier claims have ended.
    void NoteHoldings() {
        // Each try empties the list, takes the present receipts for old ones and asks for another
        // save to the server. Claims that such a save ends are put into `safeClaims`, and the next
        // try clears them. It is done once no claim is left from any source.
        ASSERT_TRUE(player->WaitUntil(
            [&] {
                safeClaims.Clear();
                oldReceipts = Receipts().Select([](const Claim& receipt) { return receipt.name; });
                Saves().Save(/*forceServerSave=*/true);
                return ClaimsInForce().IsEmpty();
            },
            10));
        serverBefore = ServerHoldings(PlayerOnServer().State());
        parkBefore = support::ParkHoldings();
    }

    /// The park has the goods of the claims that are in force on the server, and of no others.
    void ExpectBalance(const ClaimExample& example) {
        Json state = PlayerOnServer().State();
        Holdings expected = parkBefore;
        for (const Claim& claim : ClaimsInForce()) {
            // The claims are undone in a copy of the state, not in the store. What remains must be
            // the state from before them, so value that moved without a claim shows up here.
            backend::Undo(Json::Parse(claim.changes), state);
            for (const auto& [id, amount] : example.ownGoods) {
                expected.Set(id, expected.GetOr(id) + amount);
            }
            const Json reply = Json::Parse(claim.reply);
            for (const Json& prize : reply["prizes"].Items()) {
                // Only prizes that `ParkHoldings` knows are counted, since money is left out
                // there. With 10 cards before and one claim in force that has a prize of 3, the
                // park must have 13; if the claim was taken back, 10.
                if (const std::string id = prize["json"].AsText(); expected.Contains(id)) {
                    expected.Set(id, expected.At(id) + prize["value"].AsDouble());
                }
            }
        }
        EXPECT_EQ(ServerHoldings(state).ToString(), serverBefore.ToString());
        for (const auto& [id, amount] : support::ParkHoldings()) {
            EXPECT_EQ(amount, expected.At(id)) << id;
        }
    }

    void Prepare(const ClaimExample& example) {
        Json state = PlayerOnServer().State();
        const Json given = Json::Parse(example.given);
        Merge(given, state);
        // What is given goes to the server and into the running park alike, as otherwise the two
        // would disagree before the claim is made.
        Store().Store(backend::Player(state));
        Populate(given["dynamicData"], *Service<MarketGameDynamicModel>());
        example.earn();
        player->Wait(1);
        ReturnToPark();
        // This comes last, so that whatever `earn` has brought belongs to the holdings before the
        // claim.
        NoteHoldings();
    }

    void ClaimWith(Mishap mishap, const ClaimExample& example) {
        constexpr int TriesOfACall = 3;
        // Three lost answers use up all the tries of a call. Being put away and killed loses one,
        // as the comparison counts as 1, and the other mishaps lose none.
        const int lostAnswers = mishap == Mishap::AllAnswersLost ? TriesOfACall : mishap == Mishap::PutAwayAndKilled;
        for (int count = 0; count < lostAnswers; ++count) {
            line->LoseNextReply(example.command);
        }
        if (mishap == Mishap::OneAnswerGarbled) {
            line->GarbleNextReply(example.command);
        }
        example.claim();
        // An example from the store needs a tap on the button before anything is paid. For the
        // others no purchase is under way, and this is skipped.
        if (Service<IGalvoraInAppPurchaseAdapter>()->IsPurchasing() &&
            player->WaitUntil([this] { return player->CanTap("PayButton"); }, 2)) {
            player->Tap("PayButton");
        }
    }

    void Suffer(Mishap mishap, const ClaimExample& example) {
        // At most one frame less than the number given: 90 allows from 0 to 89 sixtieths of a
        // second, so the end may come before or after the answer.
        const auto passAMoment = [&](int mostFrames) { player->Wait(chance() % mostFrames / 60.0); };
        ClaimWith(mishap, example);
        // Two mishaps leave the game running and return from here. The other three go on to the
        // crash and the new start below.
        switch (mishap) {
        case Mishap::AllAnswersLost:
            player->Wait(1.5);
            Service<MarketQuestSystem>()->Refresh({}, {}); // The next call tells the server.
            player->Wait(0.5);
            return;
        case Mishap::OneAnswerGarbled:
            player->Wait(1.5);
            return;
        case Mishap::GameKilled:
            passAMoment(90);
            break;
        case Mishap::PutAwayAndKilled:
            passAMoment(30);
            // The pause gives the game its chance to save before it is killed.
            Scenes::NotifyPause(true);
            break;
        case Mishap::GameQuit:
            passAMoment(30);
            player->Quit();
            break;
        }
        CrashFor(5);
        Return();
    }

    void WalkThrough(const ClaimExample& example, const List<Mishap>& mishaps) {
        for (const Mishap mishap : mishaps) {
            SCOPED_TRACE(fmt::format("{}, mishap {}", example.command, static_cast<int>(mishap)));
            // Goods that are not for sale are prepared once, and the later mishaps ask for the
            // same claim again. What is for sale is prepared each time, which ends the earlier
            // claims. Either way exactly one claim must be in force at the end.
            if (example.isForSale || mishap == mishaps.First()) {
                Prepare(example);
            }
            Suffer(mishap, example);
            ReturnToPark();
            ExpectBalance(example);
        }
        EXPECT_EQ(ClaimsInForce().Count(), 1) << example.command;
    }

    // Must stay above `line`, which refers to it, so that it is destroyed later.
    List<Claim> safeClaims;
    List<std::string> oldReceipts;
    std::shared_ptr<Line> line;
    std::mt19937 chance{support::Seed()};
    Json serverBefore;
    Holdings parkBefore;
};

TEST_F(LedgerTest, EveryClaimIsPaidOnceOrNotAtAll) {
    for (int round = 0; round < Scaled(1); ++round) {
        if (round > 0) {
            // A further round begins with a new player, since most goods are paid just once.
            CrashFor(0);
            std::filesystem::remove_all(options.dataFolder);
            SetUp();
        }
        const List<ClaimExample> examples = support::ClaimExamples();
        for (const Command* command : Commands::All()) {
            const auto isOfCommand = [&](const ClaimExample& example) { return example.command == command->path; };
            EXPECT_TRUE(!IsClaim(*command) || examples.Any(isOfCommand))
                << command->path << " moves value. Add an example of it in tests/play/endurance/ClaimExamples.cpp";
        }
        for (const ClaimExample& example : examples) {
            // One of the three ways to end the game is drawn for each example, and stands between
            // the two mishaps that the game survives.
            const Mishap end = std::array{Mishap::GameKilled, Mishap::PutAwayAndKilled, Mishap::GameQuit}[chance() % 3];
            WalkThrough(example, {Mishap::AllAnswersLost, end, Mishap::OneAnswerGarbled});
        }
    }
}

/// Those that only the player makes. The gems that the piggy bank owes are claimed at every start by the game itself.
List<ClaimExample> ClaimsOfThePlayer() {
    return support::ClaimExamples().Where(
        [](const ClaimExample& example) { return example.command != std::string("User/AddPremium"); });
}

TEST_F(LedgerTest, ALostSaveFallsBackToTheServersCopyAndLosesNothing) {
    const List<ClaimExample> examples = ClaimsOfThePlayer();
    for (int round = 0; round < Scaled(2); ++round) {
        const ClaimExample& example = examples[chance() % examples.Count()];
        SCOPED_TRACE(example.command);
        Prepare(example);
        // `GameKilled` sets no fault on the line, so this is a plain claim. The kill itself is
        // done further down.
        ClaimWith(Mishap::GameKilled, example);
        player->Wait(1.5);
        EXPECT_EQ(ClaimsInForce().Count(), 1);
        CrashFor(120);
        // The file is removed after the crash, when no game is left that could write it again. The
        // balance then holds whether the claim was kept or taken back, as it is reckoned from the
        // claims in force.
        std::filesystem::remove(SaveFile());
        Return();
        ExpectBalance(example);
    }
}

/// Two devices have one player. The first one hears of the second with its next call, and starts again. Or it is
/// killed, and once more while it opens the server's copy.
TEST_F(LedgerTest, WhatASecondDeviceHasTakenBackIsGoneFromTheFirstOneToo) {
    // Receipts are left out because they are not taken back, and the test expects that no claim is
    // left at the end.
    const List<ClaimExample> examples = ClaimsOfThePlayer().Where(
        [](const ClaimExample& example) { return Commands::Find(example.command)->access == Access::Claim; });
    for (int round = 0; round < Scaled(2); ++round) {
        const ClaimExample& example = examples[chance() % examples.Count()];
        SCOPED_TRACE(example.command);
        Prepare(example);
        ClaimWith(Mishap::GameKilled, example);
        player->Wait(1.5);
        EXPECT_EQ(ClaimsInForce().Count(), 1);

        // The second device names no claims and has no save, so the server takes back what the
        // first one has just claimed.
        support::ServerClient(line->Server())
            .Send("User/Login",
                  {{"id_user", PlayerOnServer().Id()}, {"lang", "EN"}, {"claims", Json::MakeArray()}, {"saved_at", 0}});
        if (round % 2 == 0) {
            Service<MarketQuestSystem>()->Refresh({}, {});
            AwaitOtherPark();
            ReturnToPark();
        } else {
            CrashFor(5);
            StartOnLine();
            // Waits until the park's scene is there and kills the game then, before the player is
            // ready. The start after it has to finish the work.
            player->WaitUntil([] { return Scenes::FindLoaded("Market - Game") != nullptr; }, PatienceSeconds);
            CrashFor(5);
            Return();
        }
        EXPECT_EQ(ClaimsInForce().Count(), 0);
        EXPECT_TRUE(ReadSave()["claims"].Items().IsEmpty()) << "else the next start goes back to the copy again";
        ExpectBalance(example);
    }
}

/// Whatever ends the park waits for what is under way, and then the goods are there.
TEST_F(LedgerTest, AClaimOnASlowLineOutlastsARestartAJourneyAndAnExpansion) {
    constexpr double AnswerSeconds = 2;
    const auto leave = [this](const std::string& island) {
        Market().ChangeIsland(island, /*sameSession=*/true);
        AwaitOtherPark();
        ReturnToPark();
    };
    // The second island is unlocked beforehand, so that the journeys below need nothing more than
    // the change itself.
    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    AwaitOtherPark();
    ReturnToPark();
    leave("main");

    const List<ClaimExample> examples = support::ClaimExamples();
    for (int round = 0; round < Scaled(3); ++round) {
        const ClaimExample& example = examples[chance() % examples.Count()];
        SCOPED_TRACE(example.command);
        Prepare(example);
        // The slow line is set only after the example has been prepared, so the two seconds fall
        // on the claim and what follows it.
        platform::Http::SetTransport(std::make_shared<SlowLine>(line, AnswerSeconds));
        ClaimWith(Mishap::GameKilled, example);
        // From 0 to 149 sixtieths, which is just under two and a half seconds. Some departures
        // come before the answer and some after it.
        player->Wait(chance() % 150 / 60.0);
        if (round % 3 == 0) {
            Service<RestartManager>()->Restart();
            AwaitOtherPark();
        } else if (round % 3 == 1) {
            leave("water");
            leave("main");
        } else {
            Market().BuyEvolution(3, /*forceBuy=*/true);
            AwaitOtherPark();
        }
        platform::Http::SetTransport(line);
        ReturnToPark();
        ExpectBalance(example);
    }
}

/// Otherwise an answer that is lost could cost the player what it has moved.
TEST_F(LedgerTest, EveryCallOfAClaimCarriesItsName) {
    for (const Ref<CallBase>& call : Service<CallFactory>()->CreateAll()) {
        // A call may write its command with a slash in front, but the table has none. The
        // comparison gives 1 or 0, the number of characters to skip. Calls that the server doesn't
        // list are passed over.
        const Command* command = Commands::Find(std::string_view(call->command).substr(call->command.starts_with('/')));
        if (command && IsClaim(*command)) {
            // The name is among the parameters only once the call has been made.
            call->Call();
            EXPECT_TRUE(call->callParameters.Has("claim")) << call->command;
        }
    }
    Service<IWebCallEngine>()->Stop();
}

} // namespace
} // namespace game
