// The game under rough treatment. These tests are short; GALVORA_ENDURANCE=100 makes each a hundred times as long.

#include "backend/LocalServer.h"
#include "engine/core/Text.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "platform/device/Http.h"
#include "platform/device/Preferences.h"
#include "play/endurance/RandomPlayer.h"
#include "support/SavedParkTest.h"

#include <sys/wait.h>
#include <unistd.h>

namespace game {
namespace {

namespace files = platform::files;
using drive::ParkProbe;
using platform::HttpRequest;
using platform::HttpResponse;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::ThrowsMessage;

int Scaled(int count) {
    const char* factor = std::getenv("GALVORA_ENDURANCE");
    return count * (factor ? ParseInt(factor).value() : 1);
}

/// A line to the built-in server on which one request in five comes to grief.
class BadLine : public platform::ImmediateHttpTransport {
public:
    BadLine(backend::GameServer& server, std::mt19937& chance) : _server(server), _chance(chance) {}

    /// What the server holds for the player.
    Json PlayerState() const {
        const auto player = _server.Store().FindById(platform::Preferences::GetString("lpid"));
        return player ? player->State() : Json();
    }

protected:
    HttpResponse Answer(const HttpRequest& request) override {
        if (_failuresLeft == 0 && _chance() % 5 == 0) {
            _mishap = static_cast<Mishap>(_chance() % 3);
            _failuresLeft = _mishap != Mishap::ArrivesTwice && _chance() % 2 == 0 ? TriesOfACall : 1;
        }
        if (_failuresLeft == 0) {
            return Deliver(request);
        }
        --_failuresLeft;
        if (_mishap == Mishap::ArrivesTwice) {
            Deliver(request);
            return Deliver(request);
        }
        if (_mishap == Mishap::ReplyIsLost) {
            Deliver(request);
        }
        return {.connectionError = "The line is bad"};
    }

private:
    enum class Mishap { NeverArrives, ReplyIsLost, ArrivesTwice };
    static constexpr int TriesOfACall = 3;

    HttpResponse Deliver(const HttpRequest& request) {
        const std::string path = request.url.substr(request.url.find('/', std::strlen("https://")));
        const bool isRepeat = request.form && std::exchange(_lastForm, request.form) == request.form;
        const Json before = isRepeat ? PlayerState() : Json();
        const HttpResponse response = _server.Handle({path, request.form});
        if (isRepeat) {
            EXPECT_EQ(PlayerState().ToString(), before.ToString()) << "a repeat of " << path;
        }
        return response;
    }

    backend::GameServer& _server;
    std::mt19937& _chance;
    Mishap _mishap = Mishap::NeverArrives;
    int _failuresLeft = 0;
    std::optional<platform::HttpForm> _lastForm;
};

class EnduranceTest : public support::SavedParkTest, public testing::WithParamInterface<unsigned> {
protected:
    EnduranceTest() {
        options.seed = GetParam();
        showsSales = true;
    }

    /// On a bad line the login may fail, and the player tries again.
    void Enter() {
        do {
            if (player) {
                QuitFor(30);
            }
            Start();
            if (hasBadLine) {
                line = std::make_shared<BadLine>(player->Server().Server(), chance);
                platform::Http::SetTransport(line);
            }
            player->WaitUntil([] { return ParkProbe::IsPlayable() || ParkProbe::ErrorScreen(); }, 120);
        } while (MustEnterAgain());
        ASSERT_TRUE(ParkProbe::IsPlayable()) << ParkProbe::DescribeBoot();
    }

    bool MustEnterAgain() const { return player->HasQuit() || (hasBadLine && ParkProbe::ErrorScreen()); }

    void PlayAtRandom(int inputs) {
        constexpr int InputsBetweenReturns = 100;
        constexpr int InputsOfOnePark = 5000;
        support::RandomPlayer monkey(GetParam());
        for (int input = 1; input <= inputs; ++input) {
            monkey.Act(*player);
            if (input % InputsBetweenReturns == 0) {
                ASSERT_TRUE(monkey.ReturnToPark(*player) || MustEnterAgain())
                    << support::RandomPlayer::Obstacle(*player) << ". " << monkey.RecentInputs();
            }
            if (input % InputsOfOnePark == 0) {
                QuitFor(30);
                std::filesystem::remove_all(options.dataFolder);
            }
            if (!player || MustEnterAgain()) {
                ASSERT_NO_FATAL_FAILURE(Enter());
            } else if (input % InputsBetweenReturns == 0) {
                monkey.MaybeMoveOn();
            }
            ASSERT_THAT(Faults::Take(), IsEmpty()) << monkey.RecentInputs();
        }
        fmt::print("{}\n", monkey.Summary());
    }

    int GemsOnServer() const { return line->PlayerState()["profile"]["resources"]["gems"].AsInt(); }

    std::mt19937 chance{GetParam()};
    bool hasBadLine = false;
    std::shared_ptr<BadLine> line;
};

INSTANTIATE_TEST_SUITE_P(Seeds, EnduranceTest, testing::Values(1, 2, 3));

TEST_P(EnduranceTest, RandomInputsGiveNoFaultAndNeverShutThePlayerOut) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    PlayAtRandom(Scaled(400));
}

TEST_P(EnduranceTest, OnABadLineNothingHappensTwiceAndNoWaitingPopupStays) {
    hasBadLine = true;
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(PlayAtRandom(Scaled(200)));

    Enter();
    player->WaitUntil([] { return Service<IWebCallEngine>()->IsLazy(); }, 60);
    EXPECT_EQ(Gems(), GemsOnServer());
}

TEST_P(EnduranceTest, OnABadLineEachPurchaseIsChargedAndGrantedAtMostOnce) {
    constexpr int Purchases = 40;
    constexpr const char* Points = "discovery_points"; // One costs a gem.
    hasBadLine = true;
    ASSERT_NO_FATAL_FAILURE(Enter());

    for (int purchase = 0; purchase < Purchases; ++purchase) {
        const int gems = GemsOnServer();
        const double points = Service<ICurrenciesSystem>()->GetAmount(Points);
        Service<ConversorsUseCases>()->Convert({}, {{eResource::DISCOVERY_POINTS, 1}}, {});
        ASSERT_TRUE(player->WaitUntil([] { return Service<IWebCallEngine>()->IsLazy(); }, 60));
        player->Wait(1);

        const int charged = gems - GemsOnServer();
        EXPECT_LE(charged, 1);
        EXPECT_LE(Service<ICurrenciesSystem>()->GetAmount(Points) - points, charged);
        ASSERT_TRUE(support::RandomPlayer(purchase).ReturnToPark(*player));
    }
    EXPECT_GT(Service<ICurrenciesSystem>()->GetAmount(Points), Purchases / 2);
}

/// Plays in a process of its own, which counts its saves in the park and tells of each once it is written.
class KillTest : public support::SavedParkTest {
protected:
    static constexpr const char* Counter = "SAVES";

    [[noreturn]] void SaveForever(int reports) noexcept {
        Launch();
        for (int count = RoundToInt(Market().GetStatistic(Counter)) + 1;; ++count) {
            Market().SetStatistic(Counter, count);
            Saves().Save(/*forceServerSave=*/count % 3 == 0);
            write(reports, &count, sizeof count);
            player->Wait(0.05);
        }
    }

    /// The delay counts from the first save, or from the start. Answers the last save that was reported, if any.
    std::optional<int> PlayUntilKilled(bool awaitsFirstSave, int delayMicroseconds) {
        int reports[2];
        const pid_t game = pipe(reports) == 0 ? fork() : -1;
        if (game < 0) {
            throw Error("Cannot start a process");
        }
        if (game == 0) {
            close(reports[0]);
            SaveForever(reports[1]);
        }
        close(reports[1]);

        std::optional<int> lastSave;
        const auto readReport = [&] {
            int count = 0;
            const bool wasRead = read(reports[0], &count, sizeof count) == sizeof count;
            lastSave = wasRead ? count : lastSave;
            return wasRead;
        };
        EXPECT_TRUE(!awaitsFirstSave || readReport());
        usleep(delayMicroseconds);
        kill(game, SIGKILL);
        waitpid(game, nullptr, 0);
        while (readReport()) {
        }
        close(reports[0]);
        return lastSave;
    }
};

TEST_F(KillTest, AKillAtAnyMomentLosesOnlyThePlaySinceTheLastSave) {
    Launch();
    const std::string playerId = Service<UserModel>()->id_user;
    QuitFor(5);

    std::mt19937 chance(1);
    int saved = 0;
    for (int round = 0; round < Scaled(6); ++round) {
        const bool isDuringPlay = round % 3 != 0;
        saved = PlayUntilKilled(isDuringPlay, chance() % (isDuringPlay ? 40'000 : 250'000)).value_or(saved);

        *options.steppedClockStart += 60;
        Launch();
        const int loaded = RoundToInt(Market().GetStatistic(Counter));
        ASSERT_THAT(loaded, testing::AnyOf(saved, saved + 1)) << "in round " << round;
        ASSERT_EQ(Service<UserModel>()->id_user, playerId);
        saved = loaded;
        QuitFor(5);
    }
    EXPECT_FALSE(std::filesystem::exists(DataFile("Save/Save.bytes.unreadable-1")));
}

/// A park that has come some way, in a folder that is then mistreated.
class MishapTest : public support::SavedParkTest {
protected:
    void SetUp() override {
        Launch();
        RaiseGalleryTo(8);
    }
};

TEST_F(MishapTest, DamagedPreferencesAreKeptAndThePlayerStaysTheSame) {
    const std::string playerId = Service<UserModel>()->id_user;
    QuitFor(5);
    files::WriteAtomically(DataFile("preferences.json"), "{\"lpid\":\"ind");

    Launch();
    EXPECT_EQ(Service<UserModel>()->id_user, playerId);
    EXPECT_EQ(LevelOf(Gallery), 8);
    EXPECT_EQ(files::Read(DataFile("preferences.json.unreadable-1")), "{\"lpid\":\"ind");
}

TEST_F(MishapTest, ASecondCopyOnTheFolderIsTurnedAwayAndTheFirstPlaysOn) {
    EXPECT_THAT([&] { drive::Driver second(options); }, ThrowsMessage<std::exception>(HasSubstr("already running")));
    RaiseGalleryTo(9);
    Relaunch();
    EXPECT_EQ(LevelOf(Gallery), 9);
}

TEST_F(MishapTest, AFolderThatCannotBeMadeIsNamed) {
    QuitFor(5);
    options.dataFolder = SaveFile() / "park";
    EXPECT_THAT([&] { Start(); }, ThrowsMessage<std::exception>(HasSubstr(options.dataFolder)));
}

TEST_F(MishapTest, WhileTheSaveCannotBeWrittenTheOldFileStaysAndTheServerKeepsThePark) {
    Saves().Save(true);
    player->Wait(2);
    const std::optional<std::string> lastGood = files::Read(SaveFile());
    std::filesystem::create_directory(DataFile("Save/Save.bytes.new")); // Access rights would not stop root.

    Market().BuyEvolution(1, /*forceBuy=*/true);
    AwaitOtherPark();
    RaiseGalleryTo(4);
    Saves().Save();
    player->Wait(1);
    CrashFor(5);
    EXPECT_EQ(files::Read(SaveFile()), lastGood);

    Launch();
    EXPECT_EQ(player->State()["evolution"].AsInt(), 1);
    EXPECT_EQ(LevelOf(Gallery), 4);
    EXPECT_THAT(Faults::Take(), testing::AllOf(testing::Not(IsEmpty()), testing::Each(HasSubstr("Save.bytes"))));
}

TEST_F(MishapTest, AClockSetBackNeitherPaysNorTakesNorBringsAnOlderSaveBack) {
    constexpr double Day = 86'400;
    const double money = Money();
    Relaunch(-Day);
    EXPECT_NEAR(Money(), money, 100);
    EXPECT_THAT(player->Menus(), testing::Not(testing::Contains("WelcomeBackMenu")));

    player->Away(-Day);
    player->Wait(5);
    Engine::Current().SkipTime(-Day);
    RaiseGalleryTo(11);
    Saves().Save();
    EXPECT_TRUE(player->WaitUntil([&] { return Money() > money + 100; }, 60));
    CrashFor(5);

    Launch();
    EXPECT_EQ(LevelOf(Gallery), 11);
}

} // namespace
} // namespace game
