// What the game leaves in its folder, and how it starts when some of that is lost or damaged.

#include "app/shared/CommandLine.h"
#include "backend/LocalServer.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "platform/device/Preferences.h"
#include "platform/kits/KitLog.h"
#include "support/SavedParkTest.h"
#include "support/TemporaryFolder.h"

#include <spawn.h>
#include <sys/wait.h>

#include <csignal>
#include <thread>

namespace game {
namespace {

namespace files = platform::files;
using testing::HasSubstr;
using testing::Not;

// A test plays once to fill the folder, damages files while the game is down, launches again and
// compares the park with what was noted before.
class DataFolderTest : public support::SavedParkTest {
protected:
    // Leaves a park whose gallery is at 12 and notes the player's id before quitting, so that
    // later launches have both to be measured against.
    void PlayAndQuit() {
        Launch();
        RaiseGalleryTo(12);
        id = PlayerId();
        QuitFor(5);
    }

    static std::string PlayerId() { return platform::Preferences::GetString("lpid"); }
    // A file that cannot be read gives an empty text, so a check on it fails as a comparison
    // instead of throwing.
    std::string Read(const char* name) const { return files::Read(DataFile(name)).value_or(""); }

    std::string id;
};

TEST_F(DataFolderTest, TheSpareKeepsThePlayerWhenThePreferencesAreLost) {
    PlayAndQuit();
    // The second round covers a file that is still valid JSON but holds no object, which a test
    // for a missing or unparsable file would let through.
    for (const bool isMissing : {true, false}) {
        // The cast drops the bool that remove returns, since both branches must have the same
        // type.
        isMissing ? void(std::filesystem::remove(DataFile("preferences.json")))
                  : files::WriteAtomically(DataFile("preferences.json"), "null");
        Launch();
        EXPECT_EQ(PlayerId(), id);
        QuitFor(5);
    }
}

TEST_F(DataFolderTest, TheBuiltInServerTakesItsPlayerBackAfterLosingItsDatabase) {
    PlayAndQuit();
    Launch();
    const int gems = 1234;
    // The gems are changed in the server's own store, and the relaunch lets the game start from
    // them before the database is copied and damaged.
    Json state = PlayerOnServer().State();
    state.GetOrAdd("profile").GetOrAdd("resources").Set("gems", gems);
    player->Server().Server().Store().Store(backend::Player(state));
    Relaunch();
    QuitFor(5);
    const std::string whole = Read("server/players.sqlite");
    // An empty file, a real database cut to its first third (3000 of 9000 bytes, say) and bytes
    // that are no database. The junk comes last because its copy is looked for below.
    for (const std::string& rest : {std::string(), whole.substr(0, whole.size() / 3), std::string(5000, 'x')}) {
        files::WriteAtomically(DataFile("server/players.sqlite"), rest);
        Launch();
        EXPECT_EQ(PlayerId(), id);
        EXPECT_EQ(LevelOf(Gallery), 12);
        EXPECT_EQ(Gems(), gems);
        QuitFor(5);
    }
    // A file set aside must not overwrite one kept earlier, hence the number, and its bytes stay
    // as they were.
    EXPECT_EQ(Read("server/players.sqlite.unreadable-2"), std::string(5000, 'x'));
    EXPECT_THAT(Read("galvora.log"), HasSubstr("players.sqlite.unreadable-2"));
}

TEST_F(DataFolderTest, ADownloadThatIsNoSaveHasFailed) {
    PlayAndQuit();
    // An empty body, JSON that breaks off and a network's login page. All come with status 200, so
    // only the content can show that the download failed.
    for (const char* body : {"", R"({"islands": {"ma)", "<html>Sign in to this network</html>"}) {
        std::filesystem::remove(SaveFile());
        Start();
        // The answer is queued between Start and Ready, before the game has finished loading
        // without its local save.
        player->Server().AnswerNext("user_data/", {200, body});
        player->Ready();
        EXPECT_EQ(LevelOf(Gallery), 12) << body;
        QuitFor(5);
    }
}

TEST_F(DataFolderTest, ASaveOfUnknownThingsGivesWayToTheServersCopyOrIsExplained) {
    PlayAndQuit();
    const std::string good = ReadSave().ToString();
    // Both saves parse well and differ from a good one in a single name, so the refusal has to
    // come from looking up the island or the ride.
    const List<std::string> foreign{Replace(good, R"("main")", R"("moon")"),
                                    Replace(good, R"("templateId":"FERRIS_WHEEL")", R"("templateId":"UFO")")};
    for (const std::string& save : foreign) {
        files::WriteAtomically(SaveFile(), save);
        Launch();
        EXPECT_EQ(LevelOf(Gallery), 12);
        QuitFor(5);
    }
    EXPECT_EQ(Read("Save/Save.bytes.unreadable-2"), foreign.Last());

    // Now the folder and the server hold the same foreign save, so there is no good copy to fall
    // back on and the player must be told.
    files::WriteAtomically(SaveFile(), foreign.First());
    Start();
    player->Server().Server().Store().StoreSave(id, "Save", foreign.First());
    EXPECT_ANY_THROW(player->Ready());
    player->Wait(1);
    EXPECT_TRUE(player->Shows("another version"));
}

TEST_F(DataFolderTest, AConstructionBegunAYearAheadTakesNoLongerThanItShould) {
    constexpr double Year = 365 * 24 * 3600;
    PlayAndQuit();
    Json save = ReadSave();
    const std::string ended = R"("firstBuildConstructionEndTimestamp":)";
    // A 0 for the end of construction becomes the clock's start plus 31,536,000 seconds, as if the
    // device's clock had been a year ahead when building began.
    WriteSave(Json::Parse(
        Replace(save.ToString(), ended + "0", ended + std::to_string(ToInt(*options.steppedClockStart + Year)))));
    Launch();
    const Ref<GeneratorModelBase> wheel = Market().FindModel("FERRIS_WHEEL");
    // The end may lie at most one full construction after the present, whatever the save says.
    EXPECT_LE(wheel->firstBuildConstructionEndTimestamp,
              Time::UnixNow() + wheel->staticModel->first_build_construction_duration_seconds);
}

TEST_F(DataFolderTest, AQuitKeepsTheGameEventsThatAreLeft) {
    options.variables = {"BI_GAME_EVENT_SYSTEM_ACTIVE=true"};
    PlayAndQuit();
    // Parsed twice, because the preferences hold the queue as a text that is itself JSON.
    const Json queue = Json::Parse(Json::Parse(Read("preferences.json"))["BI_GAME_EVENT_PERSISTENCE"].AsText());
    const Json& playTime = queue["sessionData"].Items().First();
    EXPECT_EQ(playTime["$type"].AsText(), "Nuvaro.Galvora.Game.BiGameEvent.GalvoraBiGameEventModel, Parkmodule");

    Launch();
    player->Quit();
    // The event left by the first run must reach the server exactly once: no row means it was
    // lost, two that it was sent again.
    const auto reports = player->Server().Server().Store().GetDatabase().Run(
        R"(SELECT body FROM reports WHERE kind = 'events' AND body LIKE '%"playtime"%')", {});
    EXPECT_EQ(reports.size(), 1);
}

TEST_F(DataFolderTest, TheLogsOfANormalRunHoldNoErrorAndNoCredential) {
    options.isDevelopment = true;
    Launch();
    id = PlayerId();
    player->Away(30);
    // The kits must have logged something, or the search for forbidden words below would prove
    // nothing.
    EXPECT_THAT(platform::KitLog::Lines("support.Login"), Not(testing::IsEmpty()));
    EXPECT_THAT(platform::KitLog::Lines("cloud."), Not(testing::IsEmpty()));
    QuitFor(5);
    for (const char* log : {"galvora.log", "kits.log"}) {
        for (const std::string& line : Split(Read(log), '\n')) {
            ASSERT_THAT(line, Not(testing::AnyOf(HasSubstr(id), HasSubstr(" error: "), HasSubstr("SendError"))));
        }
    }
}

TEST(DataFolder, EachServerHasOneHoweverItsAddressIsSpelled) {
    const support::TemporaryFolder home;
    // Keeps both the new folders and the search for old ones inside the temporary home.
    setenv("XDG_DATA_HOME", home.Path().c_str(), 1);
    // The texts are copies because argv needs characters that may be written to.
    const auto folderFor = [](std::string url) {
        std::string program = "galvora";
        std::string option = "--server";
        char* arguments[] = {program.data(), option.data(), url.data()};
        return app::ParseCommandLine(app::Program::Game, std::ssize(arguments), arguments).dataFolder;
    };
    const std::string folder = folderFor("http://park.example:8460");
    EXPECT_EQ(folderFor("HTTP://Park.example:8460/"), folder);
    EXPECT_EQ(folderFor("park.example:8460"), folder);
    // Case, scheme and a closing slash make no difference, but another port is another server.
    EXPECT_NE(folderFor("http://park.example:8461"), folder);

    // Earlier versions named it after the address as it was typed.
    const std::string oldFolder = home.Path() + "/galvora/servers/park_example_8460";
    std::filesystem::create_directories(oldFolder);
    EXPECT_EQ(folderFor("http://park.example:8460"), oldFolder);
    unsetenv("XDG_DATA_HOME");
}

TEST(DataFolder, ALoneWordIsNoServer) {
    char program[] = "galvora";
    char option[] = "--server";
    // A word with neither dot nor port, a scheme without a host, and a scheme other than http.
    for (std::string address : {"foo", "http://", "ftp://park.example"}) {
        char* arguments[] = {program, option, address.data()};
        // The parser ends the process on a bad address, so it runs in a child whose exit status
        // and error output are checked.
        EXPECT_EXIT(
            app::ParseCommandLine(app::Program::Game, std::ssize(arguments), arguments),
            [](int status) { return status != 0; }, "give it as in http://")
            << address;
    }
}

/// The real program, with a window that nobody sees.
TEST_F(DataFolderTest, TheGameSavesWhenItsTerminalIsClosed) {
    std::string program = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "galvora";
    std::string folderOption = "--data-dir=" + options.dataFolder;
    std::string sizeOption = "--size=200x200";
    char* const arguments[] = {program.data(), folderOption.data(), sizeOption.data(), nullptr};
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    setenv("ALSOFT_DRIVERS", "null", 1);
    setenv("ASAN_OPTIONS", "intercept_tls_get_addr=0", 1); // The leak check can crash on a graphics driver's threads.
    // An ignored signal stays ignored in a spawned program, so a test run under nohup would
    // otherwise never end the game this way.
    std::signal(SIGHUP, SIG_DFL);
    pid_t game = 0;
    ASSERT_EQ(posix_spawn(&game, program.c_str(), nullptr, nullptr, arguments, environ), 0);

    // The park reports its progress once it has started.
    for (int tries = 0; tries < 1200 && !engine::Contains(Read("kits.log"), "PROGRESSGOALREACHED"); ++tries) {
        // With 1200 tries this waits two minutes at most.
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
    }
    // With the old save gone, the one read at the end must have been written after this point.
    std::filesystem::remove(SaveFile());
    kill(game, SIGHUP);
    int status = -1;
    waitpid(game, &status, 0);

    // Zero means a normal exit with code 0; a game killed by the signal itself would give another
    // status.
    EXPECT_EQ(status, 0);
    EXPECT_TRUE(ReadSave()["islands"].Has("main"));
}

} // namespace
} // namespace game
