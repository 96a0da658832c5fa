// What can happen to a data folder.

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "play/endurance/RandomPlayer.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

namespace files = platform::files;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::ThrowsMessage;

/// A park that has come some way, in a folder that is then mistreated.
class MishapTest : public support::SavedParkTest {
protected:
    // Gallery level 8 is the mark the tests look for later: a start that loses the park would show
    // another level.
    void SetUp() override {
        Launch();
        RaiseGalleryTo(8);
    }
};

TEST_F(MishapTest, DamagedPreferencesAreKeptAndThePlayerStaysTheSame) {
    const std::string playerId = Service<UserModel>()->id_user;
    QuitFor(5);
    // The text breaks off inside a string, so it is no valid JSON. It is put there between
    // quitting and launching, so that the next start is the one that meets it.
    files::WriteAtomically(DataFile("preferences.json"), "{\"lpid\":\"ind");

    Launch();
    EXPECT_EQ(Service<UserModel>()->id_user, playerId);
    EXPECT_EQ(LevelOf(Gallery), 8);
    EXPECT_EQ(files::Read(DataFile("preferences.json.unreadable-1")), "{\"lpid\":\"ind");
}

TEST_F(MishapTest, ASecondCopyOnTheFolderIsTurnedAwayAndTheFirstPlaysOn) {
    // The second driver gets the same options, and so the same folder, while the first still runs.
    EXPECT_THAT([&] { drive::Driver second(options); }, ThrowsMessage<std::exception>(HasSubstr("already running")));
    // The first copy must still own the folder after the refusal: it makes progress, and the
    // relaunch shows that this was kept.
    RaiseGalleryTo(9);
    Relaunch();
    EXPECT_EQ(LevelOf(Gallery), 9);
}

TEST_F(MishapTest, AFolderThatCannotBeMadeIsNamed) {
    QuitFor(5);
    // The save is a regular file, so no folder can be made below it, whatever the rights.
    options.dataFolder = SaveFile() / "park";
    EXPECT_THAT([&] { Start(); }, ThrowsMessage<std::exception>(HasSubstr(options.dataFolder)));
}

TEST_F(MishapTest, PreferencesThatCannotBeReadAreNamed) {
    QuitFor(5);
    // The file has to go first, as a directory cannot be created under a name that a file holds.
    std::filesystem::remove(DataFile("preferences.json"));
    std::filesystem::create_directory(DataFile("preferences.json")); // Access rights would not stop root.
    options.skipsTutorials = false;
    EXPECT_THAT([&] { Start(); }, ThrowsMessage<std::exception>(HasSubstr("preferences.json")));
}

TEST_F(MishapTest, WhileTheSaveCannotBeWrittenTheOldFileStaysAndTheServerKeepsThePark) {
    // The park is saved and given time to reach the disk before its bytes are read, so that
    // lastGood is a finished save to compare with.
    Saves().Save(true);
    player->Wait(2);
    const std::optional<std::string> lastGood = files::Read(SaveFile());
    std::filesystem::create_directory(DataFile("Save/Save.bytes.new")); // Access rights would not stop root.

    Market().BuyEvolution(1, /*forceBuy=*/true);
    AwaitOtherPark();
    RaiseGalleryTo(4);
    Saves().Save();
    player->Wait(1);
    // A crash gives the game no chance to save on its way out. The file still holds the park from
    // before the evolution, so evolution 1 and level 4 after the launch must come from the server.
    CrashFor(5);
    EXPECT_EQ(files::Read(SaveFile()), lastGood);

    Launch();
    EXPECT_EQ(player->State()["evolution"].AsInt(), 1);
    EXPECT_EQ(LevelOf(Gallery), 4);
    // Each alone would also accept an empty list, so Not(IsEmpty()) demands that the failure was
    // reported at all.
    EXPECT_THAT(Faults::Take(), testing::AllOf(testing::Not(IsEmpty()), testing::Each(HasSubstr("Save.bytes"))));
}

TEST_F(MishapTest, APackThatCouldBeSavedNowhereArrivesAtTheNextStart) {
    const auto points = [] { return Service<ICurrenciesSystem>()->GetAmount("discovery_points"); };
    // Blocks both ways to keep the pack, the file by a directory in its place and the server by
    // failing calls, so that the receipt has to stay unfinished. The obstacle is gone again when
    // it returns.
    const auto buy = [this] {
        std::filesystem::create_directory(DataFile("Save/Save.bytes.new"));
        player->Server().FailNext("Save/SaveData", 30);
        Service<IGalvoraInAppPurchaseAdapter>()->Purchase("midweek_small", {"TEST"}, {}, {});
        Press("PayButton", 5);
        EXPECT_EQ(Service<InAppSystem>()->UnfinishedReceipts().Count(), 1);
        std::filesystem::remove(DataFile("Save/Save.bytes.new"));
    };
    const double before = points();
    buy();
    CrashFor(5);
    Launch();
    ASSERT_TRUE(support::RandomPlayer(1).ReturnToPark(*player));
    // One pack is worth 60 points. The crash lost what was in memory, so these come from the
    // receipt, and delivering it twice would give 120.
    EXPECT_EQ(points(), before + 60);

    buy();
    player->Wait(70); // The next save works.
    EXPECT_THAT(Service<InAppSystem>()->UnfinishedReceipts(), IsEmpty());
    // Without a crash the second pack is already in memory. Finishing its receipt must not pay
    // again, so the sum is 120 and not 180.
    EXPECT_EQ(points(), before + 120);
    EXPECT_THAT(Faults::Take(), testing::Each(HasSubstr("Save.bytes")));
}

TEST_F(MishapTest, ADiskThatStaysFullIsMentionedOnce) {
    const std::filesystem::path obstacle = DataFile("Save/Save.bytes.new");
    // The second round checks that a save that worked in between makes the message due again.
    // Within a round it may appear once, although a later save fails and the game restarts.
    for (int time = 0; time < 2; ++time) {
        std::filesystem::create_directory(obstacle);
        Saves().Save();
        player->Wait(2);
        EXPECT_TRUE(player->Shows("Your park is not saved"));
        player->Back();
        player->Wait(70); // The next save fails, too.
        EXPECT_FALSE(player->Shows("Your park is not saved"));
        Service<RestartManager>()->Restart();
        AwaitOtherPark();
        player->Wait(2);
        EXPECT_FALSE(player->Shows("Your park is not saved"));

        std::filesystem::remove(obstacle);
        Saves().Save();
        player->Wait(1);
    }
    EXPECT_THAT(Faults::Take(), testing::Each(HasSubstr("Save.bytes")));
}

TEST_F(MishapTest, WhileTheSavesCannotBeReachedTheServersCopyOpens) {
    QuitFor(5);
    std::filesystem::remove_all(DataFile("Save"));
    // The relative target is looked up beside the link, which is the link again, so every path
    // below it fails to resolve. Level 8 can then come only from the server.
    std::filesystem::create_directory_symlink("Save", DataFile("Save")); // It leads to itself.
    Launch();
    EXPECT_EQ(LevelOf(Gallery), 8);
    QuitFor(5);
    EXPECT_THAT(Faults::Take(), testing::Each(HasSubstr("Error Saving")));
}

TEST_F(MishapTest, AClockSetBackNeitherPaysNorTakesNorBringsAnOlderSaveBack) {
    constexpr double Day = 86'400;
    const double money = Money();
    Relaunch(-Day);
    EXPECT_NEAR(Money(), money, 100);
    EXPECT_THAT(player->Menus(), testing::Not(testing::Contains("WelcomeBackMenu")));

    // The clock goes back in three situations: between two runs above, while the player is away
    // here, and during play below.
    player->Away(-Day);
    player->Wait(5);
    Engine::Current().SkipTime(-Day);
    RaiseGalleryTo(11);
    Saves().Save();
    EXPECT_TRUE(player->WaitUntil([&] { return Money() > money + 100; }, 60));
    CrashFor(5);

    Launch();
    // This save bears an earlier time than those made before the clock changed. If the latest time
    // decided, the park with level 8 would return.
    EXPECT_EQ(LevelOf(Gallery), 11);
}

/// Folders that the first version of the game wrote, each beside a record of what its player had.
class OldFolderTest : public support::SavedParkTest, public testing::WithParamInterface<std::string> {
protected:
    static std::filesystem::path Kept(const std::string& name) {
        return std::filesystem::canonical(Engine::Current().Options().contentFolder) /
               "../tests/play/endurance/old_folders" / name;
    }
};

TEST_P(OldFolderTest, OpensAndPlaysOnWithItsMoneyGemsAndLevels) {
    const Json had = Json::Parse(files::Read(Kept(GetParam() + ".json")).value());
    std::filesystem::copy(Kept(GetParam()), options.dataFolder, std::filesystem::copy_options::recursive);
    // The clock starts 5 seconds after the recorded moment, so hardly any income from an absence
    // can blur the comparison of money.
    options.steppedClockStart = had["now"].AsDouble() + 5;
    options.skipsTutorials = false;
    Launch();

    for (const char* member : {"island", "evolution", "gems"}) {
        EXPECT_EQ(player->State()[member].ToString(), had[member].ToString()) << member;
    }
    for (const auto& [zone, level] : had["levels"].Members()) {
        EXPECT_EQ(LevelOf(zone), level.AsInt()) << zone;
    }
    // Compares a ratio, because the sums differ greatly between folders: a recorded 1,000,000
    // allows 900,000 to 1,100,000.
    EXPECT_NEAR(Money() / had["money"].AsDouble(), 1, 0.1);

    support::RandomPlayer newcomer(1);
    ASSERT_TRUE(newcomer.ReturnToPark(*player)) << support::RandomPlayer::Obstacle(*player);
    const double money = Money();
    player->Wait(30);
    EXPECT_GT(Money(), money);
    Relaunch();
    EXPECT_EQ(player->State()["island"].AsText(), had["island"].AsText());
}

// Each value names a folder, its record with .json added, and the test itself, so it must be
// unique and consist of letters, digits and underscores.
INSTANTIATE_TEST_SUITE_P(At, OldFolderTest, testing::Values("start", "evolved", "third_island"),
                         [](const auto& folder) { return folder.param; });

} // namespace
} // namespace game
