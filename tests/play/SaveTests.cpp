// The save from one run of the whole game to the next.

#include "backend/LocalServer.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "platform/device/Preferences.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

namespace files = platform::files;

// The request that the tests let fail to put the server's copy out of reach. Save/LoadData is a
// second way to it, so both have to fail before the copy is really gone.
constexpr const char* ServerCopy = "user_data/";

// Each test begins with the shooting gallery at level 12. That level is the mark of the saved
// park: a fresh or reset one does not have it, so finding it again tells which save was loaded.
class SaveTest : public support::SavedParkTest {
protected:
    void SetUp() override {
        Launch();
        RaiseGalleryTo(12);
    }

    // Missing members are created on the way, so a misspelt id yields an empty record and no
    // error. The reference points into the given save and is good only as long as that is.
    static Json& IslandIn(Json& save, const std::string& id) { return save.GetOrAdd("islands").GetOrAdd(id); }
    static Json& ZonesIn(Json& save) { return IslandIn(save, "main").GetOrAdd("zones"); }
    static int Evolution() { return Market().CurrentIslandModel()->evolution; }

    // Launches in two steps, because the switch has to be set after the start and before the game
    // gets ready, when it decides about the conversion.
    void LaunchWithConversion() {
        Start();
        MarketConfigurationStaticModel::Tuning().migrationEnabled = true;
        player->Ready();
    }
};

TEST_F(SaveTest, ARelaunchBringsBackEverythingThatWasSaved) {
    Market().CurrentIslandModel()->money = 1e6;
    Market().BuyEmployeeToGenerator(Gallery);
    Market().LevelUpResearch(Gallery);
    Service<ICurrenciesSystem>()->Add("discovery_points", 77, {"TEST"});
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction("FERRIS_WHEEL"));
    Service<BoostersSystem>()->ClaimBoosterReward(BoosterType::Attractions);
    player->Wait(30);
    // No time passes between the quit and the next launch, so there are no earnings for an absence
    // to blur the comparison.
    QuitFor(0);
    Json before = ReadSave();

    Launch();
    // No registration means that the player was recognized and the park was not started anew.
    EXPECT_EQ(player->Server().CountOf("User/Register"), 0);
    EXPECT_NEAR(Money(), IslandIn(before, "main")["money"].AsDouble(), 1000);
    QuitFor(0);
    Json after = ReadSave();
    for (Json* save : {&before, &after}) { // The wheel's vault fills meanwhile.
        ZonesIn(*save).GetOrAdd("FERRIS_WHEEL").Set("vaultSeconds", 0);
    }
    EXPECT_EQ(ZonesIn(after).ToString(), ZonesIn(before).ToString());
    // These count the clock or the takings of the second between the two saves.
    const List<std::string> movingOn{"gachapon",        "timestamp", "islands", "statistics", "progressGoalsExtraData",
                                     "minigamesTickets"};
    // Only members of the first save are compared, so one that is new in the second goes
    // unnoticed. The islands are left out as a whole, which is why the zones of the main one were
    // compared on their own above.
    for (const auto& [member, value] : before.Members()) {
        EXPECT_TRUE(movingOn.Contains(member) || after[member].ToString() == value.ToString())
            << member << " was " << value.ToString() << " and is " << after[member].ToString();
    }
}

TEST_F(SaveTest, TheServersCopyReplacesADeletedFile) {
    QuitFor(5);
    // With the local file gone, level 12 can only come from the server.
    std::filesystem::remove(SaveFile());
    Launch();
    EXPECT_EQ(LevelOf(Gallery), 12);
}

TEST_F(SaveTest, TheServersCopyReplacesADamagedFileWhichIsKept) {
    QuitFor(5);
    const std::string whole = *files::Read(SaveFile());
    int number = 0;
    // Four kinds of damage: cut off after 4096 bytes, the first seven bytes missing, an empty
    // file, and valid JSON that holds no park. The last shows that being readable is not enough.
    for (const std::string& damaged : {whole.substr(0, 4096), whole.substr(7), std::string(), std::string("{}")}) {
        files::WriteAtomically(SaveFile(), damaged);
        Launch();
        EXPECT_EQ(LevelOf(Gallery), 12);
        QuitFor(5);
        // Each damaged text is kept under a number of its own, from 1 to 4, so a later failure
        // does not overwrite what an earlier one put aside.
        EXPECT_EQ(files::Read(fmt::format("{}.unreadable-{}", SaveFile().string(), ++number)), damaged);
    }
}

TEST_F(SaveTest, NoFreshParkStartsWhileTheOnlyGoodCopyIsOutOfReach) {
    QuitFor(5);
    files::WriteAtomically(SaveFile(), "damaged");
    Start();
    // Both ways to the server's copy fail, and the local file is useless. The launch must then
    // stop with an error, since a fresh park could be saved over the good copy.
    player->Server().FailNext(ServerCopy);
    player->Server().FailNext("Save/LoadData");
    EXPECT_ANY_THROW(player->Ready());
    EXPECT_THAT(player->Menus(), testing::Contains("LoginErrorPopup"));
    QuitFor(5);

    Start();
    // Now only one way fails and the other has to do. Level 12 also shows that the failed start
    // before left the server's copy alone.
    player->Server().FailNext(ServerCopy);
    player->Ready();
    EXPECT_EQ(LevelOf(Gallery), 12);
}

TEST_F(SaveTest, TheNewerCopyWinsAndTheServerGetsOneOnlyWhenItIsDue) {
    // This save is forced up to the server. The plain one that follows shortly after must stay
    // local, which the unchanged number of uploads shows.
    Saves().Save(true);
    player->Wait(2);
    const int uploads = player->Server().CountOf("Save/SaveData");
    const Json older = ReadSave();
    RaiseGalleryTo(15);
    Saves().Save();
    player->Wait(2);
    EXPECT_EQ(player->Server().CountOf("Save/SaveData"), uploads);

    // A crash and not a quit, so the newer park exists only in the local file while the server
    // still has level 12. The local copy has to win.
    CrashFor(5);
    Launch();
    EXPECT_EQ(LevelOf(Gallery), 15);

    QuitFor(5);
    // The reverse case: the local file goes back to level 12, so level 15 can only come from the
    // server.
    WriteSave(older);
    Launch();
    EXPECT_EQ(LevelOf(Gallery), 15);
}

TEST_F(SaveTest, ARecordIsMendedToFitTheTables) {
    QuitFor(5);
    Json save = ReadSave();
    // Each change breaks another rule of the tables: an evolution too high, a missing zone, a zone
    // that does not exist, and levels below and above their range. They are written after the
    // quit, which would otherwise overwrite them.
    IslandIn(save, "main").Set("evolution", 99);
    Json& zones = ZonesIn(save);
    zones.Remove("FERRIS_WHEEL");
    zones.Set("CLOSED_RIDE", Json::Parse(R"({"id": "CLOSED_RIDE", "templateId": "CLOSED_RIDE", "level": 4})"));
    zones.GetOrAdd("JUNGLE_RIDE").Set("level", -3);
    zones.GetOrAdd(Gallery).Set("level", 1'000'000);
    zones.GetOrAdd("TOILET").Set("speedLevel", 7);
    WriteSave(save);

    Launch();
    // Values too high come down to the maximum, a negative or missing level becomes 0, and the
    // unknown ride is dropped. None of this may cost the player the rest of his park.
    EXPECT_EQ(Evolution(), Market().MaxEvolutionLevel());
    EXPECT_EQ(LevelOf("FERRIS_WHEEL"), 0);
    EXPECT_FALSE(player->State()["levels"].Has("CLOSED_RIDE"));
    EXPECT_EQ(LevelOf("JUNGLE_RIDE"), 0);
    EXPECT_EQ(LevelOf(Gallery), Market().FindModel(Gallery)->staticModel->max_level);
    EXPECT_EQ(Market().FindModel("TOILET")->SpeedLevel(), 1);
}

TEST_F(SaveTest, AOneIslandSaveIsConvertedAndItsTextBackedUp) {
    CrashFor(5);
    Json old =
        Json::Parse(R"({"evolution": 1, "money": 5000, "statistics": {"OLD": 3}, "activeQuests": [null, null, null],
        "zones": {"SHOOTING_GALLERY": {"id": "SHOOTING_GALLERY", "templateId": "SHOOTING_GALLERY", "level": 9},
                  "SECURITY1": {"id": "SECURITY1", "templateId": "SECURITY1", "level": 1},
                  "PARKING": {"id": "PARKING", "templateId": "PARKING", "level": 1}}})");
    // Stamped with the time at which the next run starts, so the old save is not taken for one
    // from long ago.
    old.Set("timestamp", ToInt(*options.steppedClockStart));
    WriteSave(old);
    // The server's data and the preferences go as well. Otherwise a newer copy could be loaded
    // instead of the old text that is to be converted.
    std::filesystem::remove_all(DataFile("server"));
    std::filesystem::remove(DataFile("preferences.json"));

    Launch();
    EXPECT_EQ(Evolution(), 1);
    EXPECT_EQ(LevelOf(Gallery), 9);
    EXPECT_GE(Money(), 5000);
    EXPECT_EQ(Market().GetStatistic("OLD"), 3);
    const std::string playerId = platform::Preferences::GetString("lpid");
    // The backup must be the very text of the old save, taken before the conversion. The player's
    // id is read only now, since the preferences that held it were deleted.
    EXPECT_EQ(player->Server().Server().Store().FindSave(playerId, "Backup_main"), old.ToString());

    QuitFor(5);
    EXPECT_EQ(ReadSave()["mode"].AsInt(), 0);
    // A park with one island is converted during the launch itself, without asking the player. The
    // next test covers the one that has to ask.
    LaunchWithConversion();
    EXPECT_EQ(Service<IParkModesSystem>()->CurrentMode(), eParkModes::INCREMENTAL);
    EXPECT_EQ(LevelOf(Gallery), 9);
}

TEST_F(SaveTest, AParkWithTwoIslandsIsConvertedOnlyOnceThePlayerHasTakenTheGift) {
    Market().CreateNewIsland("water");
    // Puts the park back into the default mode, since only from there is there something to
    // convert.
    Service<IParkModesSystem>()->LoadPersistentData(eParkModes::DEFAULT);
    QuitFor(5);
    LaunchWithConversion();
    ASSERT_TRUE(Service<SaveModeConverter>()->HasConversionAvailable());
    const int gems = Gems();

    player->Wait(2);
    EXPECT_TRUE(player->Shows("Locked"));
    // The server refuses the gift the first time, so the first tap must leave everything as it
    // was. The second one converts the park, and the gems must have been added exactly once.
    player->Server().RefuseNext("User/AddPremium", 11);
    player->Tap("AcceptMigrationButton");
    player->Wait(1);
    player->Back();
    player->Wait(1);
    player->Tap("AcceptMigrationButton");
    AwaitOtherPark();
    EXPECT_EQ(Gems(), gems + SaveModeConverter::GEMS_REWARD);
    EXPECT_FALSE(Service<SaveModeConverter>()->HasConversionAvailable());
    EXPECT_FALSE(Market().HasReachedIsland("water"));
    EXPECT_EQ(LevelOf(Gallery), 12);
}

TEST_F(SaveTest, AConversionKeepsTheSecondIslandWhenItsPopupSaysSo) {
    Market().CreateNewIsland("water");
    // One step below the highest evolution the popup no longer says that the second island will be
    // locked, and after the conversion the player finds himself on it.
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel() - 1;
    Service<IParkModesSystem>()->LoadPersistentData(eParkModes::DEFAULT);
    QuitFor(5);
    LaunchWithConversion();
    player->Wait(2);
    EXPECT_FALSE(player->Shows("Locked"));

    player->Tap("AcceptMigrationButton");
    AwaitOtherPark();

    EXPECT_EQ(Market().CurrentIslandModel()->id, "water");
}

TEST_F(SaveTest, TwoMinutesAwayAreGreetedAndLessIsPaidSilently) {
    for (const int secondsAway : {119, 120}) {
        QuitFor(0);
        Json save = ReadSave();
        const Json& island = IslandIn(save, "main");
        // Counts from the last visit in the save and not from the time of the quit, so the absence
        // is exact to the second on both sides of the limit.
        options.steppedClockStart = island["lastTimeVisited"].AsInt() + secondsAway;
        Launch();

        const bool isGreeted = secondsAway == 120;
        EXPECT_EQ(player->Menus().Contains("WelcomeBackMenu"), isGreeted);
        // The two cases exclude each other: after 119 seconds the money is already there, after
        // 120 it waits in the menu. The margin of 100 leaves room for what comes in during the
        // launch.
        EXPECT_EQ(Money() > island["money"].AsDouble() + 100, !isGreeted);
    }
}

TEST_F(SaveTest, EarningsThatWereNotCollectedYetOutlastAQuit) {
    Relaunch(3600);
    const double earned = Market().CurrentIslandModel()->moneyPending.GetTotalProduction();
    const double money = Money();
    // The earnings must dwarf the money, or losing them would not show. With 1,000 in hand and
    // 200,000 earned, the check below allows 10,000 either way, and a loss would miss it by far.
    ASSERT_GT(earned, 100 * money);

    Relaunch();
    EXPECT_NEAR(Money(), money + earned, earned / 20);
}

TEST_F(SaveTest, AnEvolutionResetsTheIslandWheneverThePlayerLeavesItsShow) {
    QuitFor(0);
    const Json unevolved = ReadSave();
    // Leaves the show at different points, 0 frames being at once and 15 a quarter of a second.
    // The steps are closest around 15 to 18.
    for (const int frames : {0, 1, 10, 15, 16, 17, 18, 60, 600}) {
        SCOPED_TRACE(fmt::format("after {} frames", frames));
        Json save = unevolved;
        // Each turn goes back to the same park. One second more on its timestamp makes it newer
        // than what the turn before left on the server, which would win otherwise.
        save.Set("timestamp", ToInt(*options.steppedClockStart) + 1);
        WriteSave(save);
        Launch();
        ASSERT_EQ(LevelOf(Gallery), 12);
        Market().CurrentIslandModel()->money = 1e9;

        Market().BuyEvolution(1, /*forceBuy=*/true);
        player->Wait(frames / 60.0);
        Relaunch();
        EXPECT_EQ(Evolution(), 1);
        EXPECT_EQ(LevelOf(Gallery), 1);
        EXPECT_GT(Money(), Market().CurrentEvolutionModel()->evolution_money);
        // The billion given above must be gone: the money is that of the new evolution plus a
        // little income.
        EXPECT_LT(Money(), 1e8);
        QuitFor(0);
    }
}

TEST_F(SaveTest, AQuestionThatOpensAsAJourneyBeginsNeverGetsStuck) {
    Market().CreateNewIsland("water");
    for (int frames = 1; frames < 30; frames += 3) {
        Market().ChangeIsland(Market().Model()->currentIslandId == "main" ? "water" : "main", true);
        player->Wait(frames / 60.0);
        player->Back();
        player->Wait(3);
        // The menus are counted once and closed one by one. A further step back on an empty screen
        // could open a question again and spoil the check.
        for (int open = player->Menus().Count(); open > 0; --open) {
            player->Back();
            player->Wait(1);
        }
        ASSERT_TRUE(player->CanTap("SettingsButton")) << "after " << frames << " frames";
    }
}

TEST_F(SaveTest, SavesDuringAPrestigeResetCannotBringTheOldIslandBack) {
    Market().GetIslandStaticModel("main")->allows_prestige = true;
    Service<ICurrenciesSystem>()->Add("money", 1e12, {});
    bool isDone = false;
    Service<PrestigeUseCases>()->ResetToIncreasePrestigePoints(Unowned([&] { isDone = true; }));
    // Saves in both ways each time it is asked, so that saves fall into as many moments of the
    // reset as possible until the callback reports its end.
    const auto saveUntilDone = [&] {
        Saves().Save();
        Saves().LocalSave();
        return isDone;
    };
    ASSERT_TRUE(player->WaitUntil(saveUntilDone, 20));

    Relaunch();
    EXPECT_GT(Service<IPrestigeService>()->GetCurrentPrestigePoints(), 0);
    EXPECT_EQ(LevelOf(Gallery), 1);
}

TEST_F(SaveTest, EachIslandKeepsItsMoneyAcrossJourneysAndRelaunches) {
    const double price = Market().GetIslandParkCost(1).First().Amount;
    // Leaves exactly 777,000 on the main island once the second one is paid for, an amount that is
    // easy to recognize after the relaunch.
    Market().CurrentIslandModel()->money = price + 777'000;
    Market().PayIslandUnlockCost("water");
    player->Wait(0.1);
    // Comes a tenth of a second after the payment, so the journey may still be under way. The new
    // run must start on the new island.
    Relaunch();
    EXPECT_EQ(player->State()["island"].AsText(), "water");
    EXPECT_EQ(Market().GetMoney("main"), 777'000);
    // The new island has its own small sum. A larger one would mean that money of the main island
    // had come along.
    EXPECT_LT(Money(), 100'000);

    Market().CurrentIslandModel()->money = 55'000'000;
    Market().ChangeIsland("main", true);
    AwaitOtherPark();
    Relaunch();
    EXPECT_EQ(player->State()["island"].AsText(), "main");
    EXPECT_EQ(LevelOf(Gallery), 12);
    EXPECT_EQ(Market().GetMoney("water"), 55'000'000);
}

TEST(SaveChoice, TheNewerModeGoesBeforeTheNewerTime) {
    using enum eParkModes;
    // A newer mode beats a later time in either direction, and on a full tie the local save stays.
    // The last case is the exception: a local time of 0 loses even with the newer mode.
    const struct {
        eParkModes localMode;
        int localTime;
        eParkModes remoteMode;
        int remoteTime;
        bool isRemoteBetter;
    } cases[] = {{INCREMENTAL, 100, DEFAULT, 200, false},
                 {DEFAULT, 200, INCREMENTAL, 100, true},
                 {DEFAULT, 100, DEFAULT, 100, false},
                 {INCREMENTAL, 0, DEFAULT, 100, true}};
    const auto make = [](eParkModes mode, int time) {
        const Ref<MarketSaveModel> save = New<MarketSaveModel>();
        save->mode = mode;
        save->timestamp = time;
        return save;
    };
    for (const auto& each : cases) {
        EXPECT_EQ(SaveSystem::IsRemoteSaveBetter(make(each.remoteMode, each.remoteTime),
                                                 *make(each.localMode, each.localTime)),
                  each.isRemoteBetter);
    }
}

} // namespace
} // namespace game
