// Starting and restarting the whole game, and looking around the real island.

#include "backend/HttpFront.h"
#include "backend/LocalServer.h"
#include "drive/library/Commands.h"
#include "engine/input/Input.h"
#include "engine/render/Camera.h"
#include "engine/ui/events/EventSystem.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/base/server/ErrorCodes.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/features/evolution/EvolutionAnimationController.h"
#include "platform/device/Http.h"
#include "support/Fingers.h"
#include "support/SavedParkTest.h"

#include <sys/wait.h>
#include <unistd.h>

namespace game {
namespace {

namespace files = platform::files;
using testing::ElementsAre;

class StartTest : public support::SavedParkTest {
protected:
    /// The server refuses a call that has nothing to do with what the player does.
    void MeetError(int code) {
        // The refusal has to be in place before the load is asked for, or the call could get its
        // normal answer.
        player->Server().RefuseNext("Save/LoadData", code);
        Saves().ServerLoad({}, {});
    }
};

TEST_F(StartTest, TheParkRestartsAfterEachSyncErrorAndAfterALostSession) {
    Launch();
    for (int restarts = 1; restarts <= 3; ++restarts) {
        // The level differs in each round, 2, 3 and then 4, so a park restored from an earlier
        // round would be noticed.
        RaiseGalleryTo(1 + restarts);
        Saves().Save();
        player->Wait(10);
        // The first two rounds restart through a sync error, the third through a save that the
        // server refuses for want of a session.
        if (restarts < 3) {
            Service<IMessageBus>()->Notify(SyncErrorEvent{});
        } else {
            player->Server().RefuseNext("Save/SaveData", ErrorCodes::ResultSessionNotFound);
            Saves().Save(true);
        }
        AwaitOtherPark();
        // The count equals the round, so each restart logs in exactly once more.
        EXPECT_EQ(player->Server().CountOf("User/Login"), restarts);
        EXPECT_EQ(LevelOf(Gallery), 1 + restarts);
    }
    const double money = Money();
    // The last park must be alive and not just loaded, so its money has to grow by itself.
    EXPECT_TRUE(player->WaitUntil([&] { return Money() > money; }, 30));
}

TEST_F(StartTest, ALongAbsenceOrIdlenessRestartsTheGameAndLosesNothing) {
    Launch();
    RaiseGalleryTo(5);
    player->Away(600);
    // Right after the return nothing may be pressed, since the park on screen is about to be
    // replaced.
    EXPECT_THAT(player->Controls(), testing::IsEmpty());
    AwaitOtherPark();
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
    EXPECT_EQ(LevelOf(Gallery), 5);

    RaiseGalleryTo(9);
    // With the limit lowered and no input from here on, only idleness can bring the next restart.
    Service<KernelSettings>()->maxInactivityDuration = 10;
    AwaitOtherPark();
    EXPECT_EQ(LevelOf(Gallery), 9);
}

TEST_F(StartTest, AFingerThatRestsOnAButtonDuringARestartClicksNothing) {
    Launch();
    RaiseGalleryTo(5);
    player->Wait(3);
    const auto isClaim = [](const PressableControl& control) { return control.node->Name() == "ClaimButton"; };
    // Only the point is kept, because the control itself belongs to the park that the restart
    // replaces. The finger goes down in the old park and up at the same place in the new one.
    const Vec2 claim = EventSystem::PressableControls().Where(isClaim).First().point;
    fingers::Down(claim);
    Service<IMessageBus>()->Notify(SyncErrorEvent{});
    AwaitOtherPark();
    fingers::Up(claim);
    player->Wait(3);
    EXPECT_EQ(player->Server().CountOf("Quests/Claim"), 0);
    // A proper tap does claim, which shows that the zero above was not due to a button that could
    // not work.
    player->Tap("ClaimButton");
    player->Wait(3);
    EXPECT_EQ(player->Server().CountOf("Quests/Claim"), 1);
}

/// A computer may sleep under the running game, which then only finds a gap between two frames.
TEST_F(StartTest, ADeviceThatSleepsInThePlayersHandIsAnAbsenceToo) {
    constexpr double Night = 8 * 3600;
    Launch();
    RaiseGalleryTo(5);
    const double money = Money();
    // The clock jumps by 28800 seconds without a call to Away, so the game has to notice the gap
    // on its own.
    Engine::Current().SkipTime(Night);
    Saves().Save(/*forceServerSave=*/true);
    AwaitOtherPark();
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
    EXPECT_EQ(LevelOf(Gallery), 5);
    Relaunch();
    // The night's earnings must be large, and must still be there after one more launch.
    EXPECT_GT(Money(), 100 * money);
}

TEST_F(StartTest, AnAbsenceThatBeginsAsTheParkLoadsIsPaidOnce) {
    Launch();
    player->Wait(60);
    const double money = Money();
    QuitFor(5);
    // Start returns before the park is ready, so the hour away falls into the loading. Launch
    // would be too late for that.
    Start();
    player->Away(3600);
    player->Ready();
    player->Wait(5);
    player->Ready();
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
    EXPECT_LT(Money(), 2 * money) << "The hour's earnings wait in the menu.";
}

TEST_F(StartTest, EveryRestartTakesAlongWhatWasNotYetSaved) {
    Launch();
    RaiseGalleryTo(9);
    // No save is asked for between the raise and the error, so the restart itself has to carry the
    // new level along. Maintenance waits for the player to accept, whereas the lost session below
    // restarts without a tap.
    MeetError(ErrorCodes::ServerUnderMaintenance);
    player->Wait(1);
    player->Tap("AcceptButton");
    AwaitOtherPark();
    EXPECT_EQ(LevelOf(Gallery), 9);

    RaiseGalleryTo(12);
    MeetError(ErrorCodes::ResultSessionNotFound);
    AwaitOtherPark();
    EXPECT_EQ(LevelOf(Gallery), 12);
}

TEST_F(StartTest, AfterALostSessionTheNewerParkOfAnotherDeviceWins) {
    Launch();
    RaiseGalleryTo(5);
    Saves().Save(true);
    player->Wait(30);
    // The other device's park is a copy of this one with the gallery at 9 and the present time,
    // written straight into the server's store under the same player.
    Json theirs = ReadSave();
    theirs.GetOrAdd("islands").GetOrAdd("main").GetOrAdd("zones").GetOrAdd(Gallery).Set("level", 9);
    theirs.Set("timestamp", ToInt(Time::UnixNow()));
    player->Server().Server().Store().StoreSave(platform::Preferences::GetString("lpid"), "Save", theirs.ToString());

    player->Wait(10);
    // This park goes on to a higher level than the other one, so the 9 expected below shows that
    // the higher level does not decide.
    RaiseGalleryTo(15);
    MeetError(ErrorCodes::ResultSessionNotFound);
    AwaitOtherPark();
    EXPECT_EQ(LevelOf(Gallery), 9);
}

TEST_F(StartTest, AParkThatCannotBeOpenedSaysSoAndCanBeTriedAgain) {
    Launch();
    RaiseGalleryTo(5);
    QuitFor(5);
    Start();
    // The controller has to exist before it can be removed, and it has to go before Ready finishes
    // the loading. Hence the wait between Start and Ready.
    ASSERT_TRUE(player->WaitUntil([] { return Scenes::FindComponent<EvolutionAnimationController>() != nullptr; }, 10));
    DestroyNow(Scenes::FindComponent<EvolutionAnimationController>()->GetNode());
    EXPECT_ANY_THROW(player->Ready());
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("LoginErrorPopup"));
    // Exactly one fault may be recorded, and it must name the step that failed.
    EXPECT_THAT(Faults::Take(), ElementsAre(testing::HasSubstr("Loading the park")));
    Picture("StartError");
    player->Tap("TryAgainButton");
    player->Wait(1);
    player->Ready();
    EXPECT_EQ(LevelOf(Gallery), 5);
}

TEST_F(StartTest, AFailedLoginStopsOnItsScreenAndLeavesTheSaveAlone) {
    // Not an answer of the server, but the mark for the case in which it is down.
    constexpr int ServerDown = -1;
    const std::pair<int, const char*> cases[] = {{ServerDown, "LoginErrorPopup"},
                                                 {ErrorCodes::ClientVersionRequireUpdate, "NewVersionPopup"},
                                                 {ErrorCodes::ServerUnderMaintenance, "MaintenanceSplashMenu"}};
    Launch();
    QuitFor(5);
    // Read only after quitting, so that whatever the game writes on its way out is already
    // included.
    const std::optional<std::string> save = files::Read(SaveFile());
    for (const auto& [code, screen] : cases) {
        Start();
        // Set in every round, so the server that was down in the first case is up again for the
        // others.
        player->Server().SetDown(code == ServerDown);
        player->Server().RefuseNext("User/Login", code);
        EXPECT_ANY_THROW(player->Ready());
        player->Wait(2);
        EXPECT_THAT(player->Menus(), ElementsAre(screen));
        // A server that is down is tried three times, while a refusal is an answer and is not
        // asked for again.
        EXPECT_EQ(player->Server().CountOf("User/Login"), code == ServerDown ? 3 : 1);
        Picture(screen);
        QuitFor(5);
        // Compares the whole content, so even a rewrite with other values after a failed login
        // would show.
        EXPECT_EQ(files::Read(SaveFile()), save);
    }
}

TEST_F(StartTest, AnAnswerThatCannotBeReadStopsTheStartAndCanBeTriedAgain) {
    Launch();
    RaiseGalleryTo(5);
    Saves().Save(/*forceServerSave=*/true);
    player->Wait(2);
    QuitFor(5);
    for (const char* command : {"User/Login", "Save/LoadData"}) {
        SCOPED_TRACE(command);
        // Without the local file, level 5 can only come back from the server, which got it through
        // the forced save above.
        std::filesystem::remove(SaveFile());
        Start();
        // Both answers report HTTP success, so only their content is at fault. Each replaces just
        // one answer, which is why the second try gets through.
        player->Server().AnswerNext("user_data/", {200, ""});
        player->Server().AnswerNext(command, {200, R"({"result":1,"errorCode":99,"player":[],"body":[]})"});
        EXPECT_ANY_THROW(player->Ready());
        player->Wait(2);
        ASSERT_THAT(player->Menus(), ElementsAre("LoginErrorPopup"));
        Picture("Unreadable");
        player->Tap("TryAgainButton");
        player->Wait(1);
        player->Ready();
        EXPECT_EQ(LevelOf(Gallery), 5);
        QuitFor(5);
    }
}

/// A game server on a port, in a process of its own.
class RemoteServer {
public:
    // Starts the child and waits for its port number, which arrives through the pipe. The read
    // blocks until the child is listening, so Url is usable as soon as the constructor returns.
    RemoteServer() {
        int port[2];
        EXPECT_EQ(pipe(port), 0);
        _process = fork();
        // Only the child sees 0 here. Serve does not return, so the child never runs on into the
        // test.
        if (_process == 0) {
            Serve(port[1]);
        }
        // While this end stayed open, a child that died before writing would leave the read below
        // waiting forever. Once it is closed, the read ends and the check fails.
        close(port[1]);
        EXPECT_EQ(read(port[0], &_port, sizeof _port), sizeof _port);
        close(port[0]);
    }

    ~RemoteServer() {
        // A failed fork leaves -1, and kill would take that as every process it may signal.
        if (_process > 0) {
            // SIGKILL also ends a child that is stalled. The wait then collects it, so no zombie
            // remains.
            kill(_process, SIGKILL);
            waitpid(_process, nullptr, 0);
        }
    }

    std::string Url() const { return fmt::format("http://127.0.0.1:{}", _port); }

    /// While it is stalled, calls neither fail nor get an answer.
    void SetStalled(bool isStalled) const { kill(_process, isStalled ? SIGSTOP : SIGCONT); }

private:
    // Runs in the child only. As it is noexcept, an exception ends the child instead of unwinding
    // into its copy of the test runner.
    [[noreturn]] void Serve(int portPipe) noexcept {
        backend::GameServer server(_folder.Path());
        // Port 0 lets the system choose a free one, which Port then reports.
        backend::HttpFront front(server, "127.0.0.1", 0);
        _port = front.Port();
        const pid_t test = getppid();
        // The port is written once, before the first round. If the test process dies, the child
        // gets another parent and the loop ends, so no server is left behind.
        for (write(portPipe, &_port, sizeof _port); getppid() == test;) {
            front.Serve(std::chrono::milliseconds(50));
        }
        // Leaves without the exit handlers and static destructors that the child inherited from
        // the test process.
        _exit(0);
    }

    // Created before the fork, so both processes know the same path.
    support::TemporaryFolder _folder;
    pid_t _process = 0;
    int _port = 0;
};

TEST_F(StartTest, PlaysAgainstAServerOverHttpWhichKeepsThePark) {
    const RemoteServer server;
    options.serverUrl = server.Url();
    const auto awaitAnswers = [this] {
        ASSERT_TRUE(player->WaitUntil([] { return Service<IWebCallEngine>()->IsLazy(); }, 30));
    };
    Launch();
    RaiseGalleryTo(7);
    awaitAnswers(); // While one copy is on its way, no other is sent.
    Saves().Save(/*forceServerSave=*/true);
    // The forced save must be answered before the game quits, or the server might not have level 7
    // yet.
    awaitAnswers();
    QuitFor(5);

    // With the local save gone, the level can only come from the remote server.
    std::filesystem::remove(SaveFile());
    Launch();
    EXPECT_EQ(LevelOf(Gallery), 7);
    // No server data of the game's own may appear beside the save when a remote server is used.
    EXPECT_FALSE(std::filesystem::exists(DataFile("server")));
    // The server is a local of this test and is gone before the fixture is torn down, so the game
    // quits while it still runs.
    QuitFor(0);
}

TEST_F(StartTest, ARestartThatWaitsForABadLineSaysSo) {
    const RemoteServer server;
    options.serverUrl = server.Url();
    Launch();
    RaiseGalleryTo(5);
    // An answer that is already on its way would arrive all the same, and leave the restart nothing to wait for.
    ASSERT_TRUE(player->WaitUntil([] { return !platform::Http::IsBusy(); }, 30));
    server.SetStalled(true);
    player->Away(600);
    player->Wait(5);
    EXPECT_THAT(player->Menus(), ElementsAre("WaitingServerResponsePopup"));

    // The restart is waiting for an answer, so the server has to run again before the new park can
    // be awaited.
    server.SetStalled(false);
    AwaitOtherPark();
    EXPECT_EQ(LevelOf(Gallery), 5);
    QuitFor(0);
}

TEST_F(StartTest, TheDriverAnswersEveryLineAndRefusesWhatItCannotDo) {
    // The order matters: ready comes first because the test only calls Start, and quit comes last.
    // Among the refused lines are a negative time, a word in place of a number, controls that do
    // not exist and a drag that lacks a coordinate.
    const std::pair<const char*, bool> lines[] = {{"ready", true},
                                                  {"wait 1.5", true},
                                                  {"screen", true},
                                                  {"tap 270 900", true},
                                                  {"drag 270 500 280 520", true},
                                                  {"away 30", true},
                                                  {"type hello", true},
                                                  {"back", true},
                                                  {"state", true},
                                                  {"wait -1", false},
                                                  {"wait soon", false},
                                                  {"tap Nothing", false},
                                                  {"hold Nothing 1", false},
                                                  {"drag 1 2 3", false},
                                                  {"dance", false},
                                                  {"quit", true}};
    Start();
    for (const auto& [line, isOk] : lines) {
        const Json answer = drive::Execute(*player, line);
        EXPECT_EQ(answer["ok"].AsBool(), isOk) << line;
        // An error is present exactly when ok is false, so a caller may rely on either.
        EXPECT_EQ(answer.Has("error"), !isOk) << line;
    }
    EXPECT_TRUE(player->HasQuit());
}

class IslandCameraTest : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        player->Wait(1);
    }

    static CameraMovementController& Movement() { return *Service<CameraMovementController>(); }
    static Vec3 Focus() { return CameraMovementController::CalculateFocusedPoint(*Movement().CurrentCamera()); }

    // Drags from the middle of the screen by the given pixels. On a screen of 540 by 960, {0, 80}
    // goes from (270, 480) to (270, 560).
    void Swipe(Vec2 pixels) { player->Drag(Screen::Size() / 2.0f, Screen::Size() / 2.0f + pixels); }
};

TEST_F(IslandCameraTest, ADragGlidesOnButNoneMovesItFromAButton) {
    const Vec3 start = Focus();
    // The drag begins on a control and ends in the open. The camera may not move at all, hence the
    // exact comparison.
    player->Drag(player->Controls().First().point, Screen::Size() / 2.0f);
    player->Wait(1);
    EXPECT_EQ(Focus(), start);

    Swipe({0, 80});
    const Vec3 released = Focus();
    player->Wait(3);
    EXPECT_GT(glm::distance(released, start), 1);
    // The focus must travel on by more than 0.1 after the finger is lifted, and the movement must
    // have ended within the three seconds.
    EXPECT_GT(glm::distance(Focus(), start), glm::distance(released, start) + 0.1f);
    EXPECT_EQ(Movement().Status(), CameraMovementController::enumStatus::NONE);
}

TEST_F(IslandCameraTest, ItStopsAtTheIslandsBoundsAtEveryZoom) {
    const CameraZoomController& zoom = *Movement().GetComponent<CameraZoomController>();
    // A hundred notches are meant to overshoot the zoom range, so the factor rests exactly on its
    // end, 0 or 1, and can be compared without a tolerance.
    for (const auto& [notches, factor] : {std::pair{100.0f, 0.0f}, std::pair{-100.0f, 1.0f}}) {
        Input::FeedWheel(notches, Screen::Size() / 2.0f);
        player->Wait(1);
        EXPECT_EQ(zoom.CurrentZoomFactor(), factor);

        for (const Vec2 direction : {Vec2(250, 0), Vec2(0, 250), Vec2(-250, 0), Vec2(0, -250)}) {
            // Twenty-five swipes of 250 pixels ask for 6250 pixels in one direction, and the wait
            // lets the glide run out.
            const auto swipeFar = [&] {
                for (int swipes = 0; swipes < 25; ++swipes) {
                    Swipe(direction);
                }
                player->Wait(2);
                return Focus();
            };
            const Vec3 edge = swipeFar();
            // Swiping just as far again must hardly move the focus, which shows that the first run
            // had reached the edge. The limit below catches an edge that lies much too far out.
            EXPECT_LT(glm::distance(swipeFar(), edge), 1);
            EXPECT_LT(glm::length(edge), 150);
        }
    }
}

} // namespace
} // namespace game
