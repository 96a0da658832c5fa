/*
 * Plays the game in development mode and works its tools as a tester would, by holding hidden
 * spots, pressing named controls and typing amounts. There are two ways in: a long hold on the
 * version label opens the cheats menu, and one on the income label opens the overlay. What a tool
 * did is then read from the game's services, the local server's records, the preferences or the
 * log. Options count from the next launch, so they are set before Launch or Relaunch. Some tools
 * restart the game, after which services have to be fetched anew.
 */
#include "backend/LocalServer.h"
#include "engine/core/JsonMapper.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/frameworks/overlay/GameEditor.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/ServerCallDebugModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/developer_tools/ParkEvolutionUtility.h"
#include "game/features/developer_tools/shortcuts/MultipliersShortcuts.h"
#include "game/features/developer_tools/shortcuts/TokenGeneratorSlotShortcuts.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankModel.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"
#include "support/FirstSession.h"
#include "support/PlayTest.h"
#include "support/ServerClient.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;

// Comfortably over the threshold of the hidden button, which a hold of 0.8 seconds must not reach.
constexpr double LongPressSeconds = 1.2;
constexpr Vec2 IncomeLabel{115, 80}; ///< A press there does nothing else.
// A long hold here puts the overlay away again.
constexpr Vec2 EdgeOfTheBar{7, 7};
// The keys that the overlay's two delete buttons must clear between them.
constexpr const char* SalePreferences[] = {"PersistentSales", "ADS_SEEN", "NO_ADS_OFFER_SHOWN"};

class DeveloperToolsTest : public support::PlayTest {
protected:
    // Set in the constructor so that it holds from a test's first launch; a test can still turn it
    // off before a relaunch.
    DeveloperToolsTest() { options.isDevelopment = true; }

    // Does not check which menu came of it, so it also serves the tests where the cheats must stay
    // shut.
    void HoldHiddenButton(double seconds = LongPressSeconds) {
        Press("SettingsButton");
        player->Hold("Version", seconds);
        player->Wait(1);
    }

    // Expects the cheats to be the only open menu, so a test hides whatever popped up by itself
    // first. A failed assertion leaves only this helper, and the test goes on.
    void OpenCheats(const std::string& tab) {
        HoldHiddenButton();
        ASSERT_THAT(player->Menus(), ElementsAre("HacksMenu"));
        Press(tab);
    }

    // Entries go by their position, counted from 0, so callers look the index up in the table that
    // fills the list.
    void Choose(const std::string& dropdown, int index) {
        Press(dropdown);
        Press(fmt::format("Item {}", index));
    }

    // Call it right after the tap that starts the restart. It holds the present market system
    // weakly and waits for it to be destroyed; called too late, it would watch the new system and
    // run into the limit of 10.
    void AwaitRestart() {
        const Weak<MarketSystem> before = Service<MarketSystem>();
        ASSERT_TRUE(player->WaitUntil([&] { return !before; }, 10));
        player->Ready();
    }

    void ExpectToBeAt(const std::string& island, int evolution) {
        EXPECT_EQ(player->State()["island"].AsText(), island);
        EXPECT_EQ(player->State()["evolution"].AsInt(), evolution);
    }

    /// Collects the log's lines from now on.
    void ListenToTheLog() {
        Log::Written().Add(
            Unowned([this](LogLevel, const std::string& line, const std::string&) { log += line + "\n"; }));
    }

    // Empty until ListenToTheLog is called. Each entry ends with a line break, so a check can
    // include the end of a line.
    std::string log;
};

TEST_F(DeveloperToolsTest, AnOrdinaryRunKeepsEverythingShut) {
    Launch();
    options.isDevelopment = false;
    // The variables ask for the cheats, yet without development mode the same long hold must end
    // in the plain settings.
    options.variables = {"enable_hacks=true", "hacks_android_version=1.0"};
    Relaunch();

    HoldHiddenButton();
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));
    EXPECT_FALSE(GameEditor::instance()->isShown());
    EXPECT_TRUE(ServerCallDebugModel::instance().calls.IsEmpty());

    backend::GameServer& server = player->Server().Server();
    support::ServerClient client(server);
    for (const char* cheat :
         {"ABTests/ForceABTest", "ScheduledEvents/ForceTestEvent", "PremiumResearches/ForceLevelHack"}) {
        // The server refuses by itself too, so a client that sends the cheat calls without the
        // menu gets nowhere.
        EXPECT_EQ(client.ErrorOf(cheat), -1) << cheat;
    }
    const std::string list = "/index.php/ABTests/GetData?p=";
    // The list needs two things at once: cheats allowed and the right token. The token alone gives
    // 403, permission with a wrong token gives 403, and only both together give the list.
    EXPECT_EQ(server.Handle({list + server.GetProtocol().geoIpToken}).status, 403);
    server.Settings().allowsCheats = true;
    EXPECT_EQ(server.Handle({list + "guess"}).status, 403);
    EXPECT_THAT(server.Handle({list + server.GetProtocol().geoIpToken}).body, HasSubstr("season_pass_menu/classic"));
}

TEST_F(DeveloperToolsTest, TheCheatsNeedALongHoldAndTheRightVersion) {
    Launch();
    HoldHiddenButton(0.8);
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));

    // This time the hold is long enough, so it is the version that keeps the cheats shut.
    options.variables = {"hacks_android_version=0.9"};
    Relaunch();
    HoldHiddenButton();
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));
}

TEST_F(DeveloperToolsTest, TheOverlayAddsMoneyEchoesAndWalksItsPages) {
    Launch();
    player->Hold(IncomeLabel, 3);
    Press("Resources");
    EXPECT_FALSE(player->CanTap("RouletteButton")) << "it lies under the pane";
    // Finds the button by the start of its name, so the test does not depend on the rest of the
    // label.
    Press(player->Controls().FindOrDefault([](const drive::Target& at) { return at.name.starts_with("Add "); }).name);
    EXPECT_GE(Money(), 1e13);

    Press("CoreServer");
    EXPECT_TRUE(player->Shows("Not sent"));
    Press("Echo");
    EXPECT_TRUE(player->Shows("echo success"));
    const ServerCallDebugEntry echo = ServerCallDebugModel::instance().calls.FindOrDefault(
        [](const ServerCallDebugEntry& entry) { return entry.route == "echo"; });
    EXPECT_EQ(echo.resultCode, 1);
    const std::string session = Service<CoreServerSettings>()->session();
    // The page shows these entries to whoever looks at the screen, so the session must appear in
    // neither the calls nor the answers.
    for (const ServerCallDebugEntry& entry : ServerCallDebugModel::instance().calls) {
        EXPECT_THAT(entry.call + entry.response(), Not(HasSubstr(session))) << entry.route;
    }

    Press("TestUI");
    Press("TestUI2");
    EXPECT_TRUE(player->Shows("Test Settings 2"));
    // Back returns from the second test page to the first, which is known by its MarketController
    // entry.
    Press("Back");
    EXPECT_TRUE(player->Shows("MarketController"));
    // Pressing the tab of the open page closes the pane, and the button that lay under it can be
    // tapped again.
    Press("TestUI");
    EXPECT_TRUE(player->CanTap("RouletteButton"));

    // The keys are written first, or their absence afterwards would say nothing about the delete
    // buttons.
    for (const char* key : SalePreferences) {
        platform::Preferences::SetInt(key, 1);
    }
    Press("Delete Persistent Season Sales");
    Press("Delete NoAds Prefs");
    for (const char* key : SalePreferences) {
        EXPECT_FALSE(platform::Preferences::HasKey(key)) << key;
    }

    player->Hold(EdgeOfTheBar, LongPressSeconds);
    EXPECT_FALSE(player->CanTap("Resources"));
}

TEST_F(DeveloperToolsTest, TheOverlayWorksUnderATutorialAndThroughARestartAsANewUser) {
    options.skipsTutorials = false;
    Launch();
    const std::string firstUser = Service<IGameStaticModel>()->LocalUserId();
    // Waits for the tutorial's hand, so that the overlay is opened while a tutorial really is
    // guiding the player.
    ASSERT_TRUE(player->WaitUntil([&] { return player->Hand().has_value(); }, 10));
    player->Hold(IncomeLabel, LongPressSeconds);
    Press("Player");
    player->Tap("Register");
    // Registering replaces the user by way of a restart; the overlay comes back with its player
    // page open, showing the new id.
    AwaitRestart();

    const std::string secondUser = Service<IGameStaticModel>()->LocalUserId();
    EXPECT_NE(secondUser, firstUser);
    EXPECT_TRUE(player->Shows("ID: " + secondUser));
    player->Tap("Relogin"); // Its field still holds the id from when the page was opened.
    AwaitRestart();
    EXPECT_TRUE(player->Shows("ID: " + firstUser));
    Press("Resources");
    EXPECT_TRUE(player->Shows("Money: "));
}

TEST_F(DeveloperToolsTest, TheCheatsRaiseTheRides) {
    options.variables = {"construction_time=false"}; // No cheat skips a construction.
    Launch();
    const Ref<GeneratorModelBase> gallery = Service<MarketSystem>()->GetGeneratorModel("SHOOTING_GALLERY");
    const auto& looks = gallery->StaticModel()->bonus_at_level;
    OpenCheats("ParkTab");

    Press("NextVisual");
    // The next look is at the first listed level above 1. With looks at 1, 10 and 25, for
    // instance, one press would take the gallery to 10.
    EXPECT_EQ(gallery->Level(), looks.FindOrDefault([](int level) { return level > 1; }));
    Press("MaxLevel");
    EXPECT_EQ(gallery->Level(), gallery->MaxLevel());
    EXPECT_GT(LevelOf("FERRIS_WHEEL"), 1);
    EXPECT_GT(LevelOf("PARKING"), 1);
    // A ride still at level 0 is left alone: the cheat raises what stands in the park and builds
    // nothing.
    EXPECT_EQ(LevelOf("VIKING_RIDE"), 0);
    player->Wait(5);
}

TEST_F(DeveloperToolsTest, TheCheatsAddTheChosenCurrencyAndKeepItFinite) {
    Launch();
    const int gems = Gems();
    // The dropdown lists the currencies in the order of this table's keys, which is what turns a
    // name into an index.
    const List<std::string> resources = Service<MarketGameStaticModel>()->resources.Keys();
    OpenCheats("ParkTab");

    Choose("Currency", resources.IndexOf("gems"));
    Press("AddCurrency");
    EXPECT_EQ(Gems(), gems + 200);

    // Added twice so that the sum would pass the largest double. It has to stop at that value,
    // because JSON has no number for infinity and the amount must survive the save and the
    // relaunch.
    for (const std::string currency : {"money", "discovery_points"}) {
        Choose("Currency", resources.IndexOf(currency));
        Press("AddCurrency");
        Press("AddCurrency");
    }
    EXPECT_THAT(ToJson(*Service<SaveSystem>()->GenerateSaveModel()).ToString(), Not(HasSubstr("Infinity")));
    Relaunch();
    EXPECT_EQ(Money(), std::numeric_limits<double>::max());
    EXPECT_EQ(Service<ICurrenciesSystem>()->GetAmount("discovery_points"), std::numeric_limits<double>::max());
}

TEST_F(DeveloperToolsTest, TheTesterJumpsToAnotherIslandAndAddsPassPointsThere) {
    Launch();
    OpenCheats("ParkTab");
    Choose("Island", Service<MarketGameStaticModel>()->islandModels.Keys().IndexOf("water"));
    // The level chosen here is the evolution that the player's state shows after the jump.
    Choose("Level", 2);
    Press("Go");
    player->Wait(15);
    ExpectToBeAt("water", 2);
    EXPECT_TRUE(player->CanTap("ManagementButton"));
    // The jump has to be in the save as well, not just in the running game.
    Relaunch();
    ExpectToBeAt("water", 2);

    support::MoveFirstSessionBack();
    player->Wait(35);
    const int points = Service<SeasonPassPointsUseCases>()->GetCurrentSeasonPassPointsWithCache();
    const double videos = Service<MarketSystem>()->GetStatistic("ADS_SEEN");
    // Menus that opened by themselves during the wait would break the check in OpenCheats that its
    // menu is the only one.
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    player->Wait(1);
    OpenCheats("PlayerTab");
    // With no amount typed the button adds 1, and with 25 typed it adds 25, which makes the 26
    // expected below. The pass points use the same field.
    Press("AddAdsSeen");
    Press("Amount");
    player->Type("25");
    Press("AddAdsSeen");
    Press("AddPassPoints");
    EXPECT_TRUE(player->Shows(fmt::format("Ads seen: {}", videos + 1 + 25)));
    EXPECT_EQ(Service<SeasonPassPointsUseCases>()->GetCurrentSeasonPassPointsWithCache(), points + 25);

    const Ref<IPiggyBankModel> bank = Service<IPiggyBankSystem>()->Model();
    Press("FillPiggy");
    EXPECT_GT(bank->AccumulatedAmount(), 0);
    Press("EmptyPiggy");
    EXPECT_EQ(bank->AccumulatedAmount(), 0);
}

TEST_F(DeveloperToolsTest, ForcingAVariantRestartsIntoItAfterAPatientDownload) {
    Launch();
    ListenToTheLog();
    const std::string token = Service<CoreServerSettings>()->GeoIpToken();
    // The error text carries the token on purpose: the failure has to be logged, but with the
    // token taken out.
    player->Server().AnswerNext("ABTests/GetData", {.connectionError = "No way to GetData?p=" + token});
    OpenCheats("ServerTab");
    player->Wait(1);
    // One second after the failure there is still just the one request, so the retry is not
    // immediate. The list must arrive within the wait that follows.
    EXPECT_EQ(player->Server().CountOf("ABTests/GetData"), 1);
    EXPECT_THAT(log, testing::AllOf(HasSubstr("Unable to obtain ab tests:"), Not(HasSubstr(token))));
    ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("Variant"); }, 10));

    // The revamp has to be on beforehand, or its being off after the restart would not show that
    // the variant was forced.
    ASSERT_TRUE(TestABUtils::SeasonPassRevamp());
    Choose("Variant", 1);
    player->Tap("ForceVariant");
    AwaitRestart();
    EXPECT_FALSE(TestABUtils::SeasonPassRevamp());
}

TEST_F(DeveloperToolsTest, ForcingAWeekdayEventRestartsIntoIt) {
    Launch();
    Service<MarketSystem>()->BuyEvolution(2, /*forceBuy=*/true);
    Relaunch();
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    player->Wait(1);
    OpenCheats("ServerTab");
    Choose("Schedule", 1);
    Press("Countdown");
    player->Type("1");
    player->Tap("ForceEvent");
    AwaitRestart();
    // Outlasts the countdown of one second, so that the event itself is running when it is looked
    // up.
    player->Wait(3);

    const Json sent = player->Server().LastParametersOf("ForceTestEvent");
    EXPECT_EQ(sent["countdown_end_timestamp"].AsInt() - sent["start_timestamp"].AsInt(), 1);
    // The event lasts an hour after its countdown: 1 + 3600 = 3601 seconds from the start.
    EXPECT_EQ(sent["end_timestamp"].AsInt() - sent["start_timestamp"].AsInt(), 3601);
    const Ref<IWeekdayEventController> event = Service<IWeekdayEventsSystem>()->Find(sent["event_id"].AsText());
    ASSERT_TRUE(event);
    EXPECT_TRUE(event->IsActive());
    // The tolerance of 30 covers the time that the restart and the wait have used up.
    EXPECT_NEAR(event->TimeLeft(), 3600, 30);
}

TEST_F(DeveloperToolsTest, AConfigurationComesAlongToAnEvolution) {
    Launch();
    // A ride's levels need three researches, and the game's rides have two.
    const auto researches = Service<PremiumResearchSystem>();
    // Changes the loaded table in place, so it must come before the configuration is applied and
    // is gone with the next launch.
    researches->GetResearchStaticModel("FIGURE_QUICK_FOX")->shop = {"FERRIS_WHEEL"};
    const auto tables = Service<MarketGameStaticModel>();
    const IslandStaticModel& water = *tables->islandModels.At("water");
    const std::filesystem::path folder = options.dataFolder + "/" + ParkEvolutionUtility::ConfigurationsFolder;
    std::filesystem::create_directories(folder);
    // A file is named after the island's index and the evolution: for index 3 and evolution 1 it
    // would be 3-1.json. NO_RIDE stands for a ride the game does not know, which must not stop the
    // rest from being applied.
    platform::files::WriteAtomically(folder / fmt::format("{}-1.json", water.index), R"({
        "RIDES_BONUS": {"FERRIS_WHEEL": {"managerLevel": 3, "incomeIncreaseLevel": 2}, "NO_RIDE": {}},
        "GLOBAL_BONUS": {"vipMoneyLevel": 1, "animatorBurgerLevel": 2, "islandPrestigeCostReductionLevel": 3,
                         "funCastlePrestigeMultiplierLevel": 4}})");
    platform::files::WriteAtomically(folder / fmt::format("{}-0.json", water.index), R"({"GLOBAL_BONUS": {}})");
    const auto utility = Service<ParkEvolutionUtility>();
    // The file for evolution 0 has no section for the rides, and loading reports that as a
    // failure.
    EXPECT_FALSE(utility->LoadParkConfiguration("water", water.evolutions[0]));

    utility->GoToIsland("atlantis", water.evolutions[1], true);
    utility->GoToIsland("water", water.evolutions[1], true);
    player->Wait(10);
    ExpectToBeAt("water", 1);
    // All the research levels travel in a single call, and the stop at the other island, which was
    // given no file, adds none.
    EXPECT_EQ(player->Server().CountOf("ForceLevelHack"), 1);
    // The four global levels, 1 to 4, arrive under the names of their researches. The ride's
    // income level of 2 goes to one of its figures and leaves the other at 0.
    const Map<std::string, int> levels{{"VIP_MONEY", 1},  {"ANIMATOR_BURGER", 2},      {"ISLAND_MINIATURE", 3},
                                       {"FUN_CASTLE", 4}, {"FIGURE_BALLOON_BUNNY", 2}, {"FIGURE_HANDY_BEAVER", 0}};
    for (const auto& [id, level] : levels) {
        EXPECT_EQ(researches->FindController(id)->CurrentLevel(), level) << id;
    }
    EXPECT_NEAR(researches->GetResearchMultiplier(eResearchType::EVOLUTION_MULT), 1.2, 1e-6);
    EXPECT_EQ(Service<IGeneratorManagersSystem>()->Find("MANAGER_FERRIS_WHEEL")->Model()->Level(), 3);
}

TEST_F(DeveloperToolsTest, TheShortcutsAreCalledByName) {
    Launch();
    ListenToTheLog();
    const Ref<Node> shortcuts = Scenes::FindNode("ParkShortcuts");
    // Finds the method by its name at run time, so renaming a shortcut's method breaks this test
    // and not the build. The wait gives menus and log lines time to appear.
    const auto call = [&](const char* shortcut, const char* method) {
        CallMethod(*shortcuts->Find(shortcut)->Components().First(), method);
        player->Wait(1);
    };

    call("MultipliersShortcuts", "Test_DisableEverySingleProperty");
    EXPECT_THAT(log, HasSubstr("Disabled Property: categoryConfig.cashier </color>, TotalProduction: "));
    EXPECT_THAT(log, HasSubstr("Disabled Property: goal_perm_mult "));
    call("PiggyBankShortcuts", "PrintLevel");
    EXPECT_THAT(log, HasSubstr("#PIGGY BANK# Level "));

    const auto slots = Scenes::FindComponent<TokenGeneratorSlotShortcuts>();
    call("TokenGeneratorSlotShortcuts", "LevelUpAllGenerator");
    call("TokenGeneratorSlotShortcuts", "LevelUpAllGenerator");
    // Each call raises every generator by one, so two calls bring the last one from 0 to 2.
    EXPECT_EQ(slots->GetTokenEntityLevel(slots->GetGeneratorIds().Last()), 2);

    // The order matters: a selection has to be generated before a perk can be picked from it.
    call("PerksShortcuts", "GenerateSelection");
    EXPECT_THAT(log, HasSubstr("#PERKS TO SELECT# >\n - "));
    call("PerksShortcuts", "SelectPerk");
    EXPECT_THAT(log, HasSubstr(" - Amount 1\n"));
    call("PerksShortcuts", "AddAllPerk");
    // One perk is active already from the pick above, and adding all of them must not count it
    // twice.
    EXPECT_EQ(Service<IPerksSystem>()->ActivePerks().Count(), Service<MarketGameStaticModel>()->perks.Count());

    call("PerksShortcuts", "ResetPerks");
    EXPECT_TRUE(Service<IPerksSystem>()->ActivePerks().IsEmpty());

    call("SpinShortcuts", "LaunchSpin");
    EXPECT_THAT(player->Menus(), ElementsAre("RewardsMenu"));
    // The rewards menu is cleared away so that the shop is the only one left for the next check.
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    call("ShopShortcuts", "OpenShopMenuSection");
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));
}

TEST_F(DeveloperToolsTest, AShortcutSpinsOnceItsVideoHasBeenWatched) {
    Launch();
    CallMethod(*Scenes::FindNode("SpinShortcuts")->Components().First(), "LaunchSpin2");
    player->Wait(1);
    // No reward yet: it has to wait for the video to end, which gets up to 30 below.
    EXPECT_TRUE(player->Menus().IsEmpty());
    player->WaitUntil([&] { return !player->Menus().IsEmpty(); }, 30);
    EXPECT_THAT(player->Menus(), ElementsAre("RewardsMenu"));
}

TEST_F(DeveloperToolsTest, AShortcutPutsALegendaryRideIntoASlotAndTakesItOut) {
    Launch();
    // Looks the component up afresh at each use instead of holding on to one across the evolution
    // bought below.
    const auto shortcuts = [] { return Scenes::FindComponent<TokenGeneratorSlotShortcuts>(); };
    CallMethod(*shortcuts(), "LevelUpAllGenerator");
    Service<MarketSystem>()->BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(10);
    const std::string ride = shortcuts()->GetGeneratorIds().First();
    // Fills the component's fields by name, and both the assigning and the removing call work on
    // the slot and ride set here.
    Populate(Json::MakeObject({{"_slotId", shortcuts()->GetSlotsIds().First()}, {"_generatorId", ride}}), *shortcuts());

    CallMethod(*shortcuts(), "AssignGeneratorToSlot");
    player->Wait(1);
    EXPECT_TRUE(Service<ITokenGeneratorSlotSystem>()->IsGeneratorActive(ride));
    CallMethod(*shortcuts(), "RemoveGeneratorFromSlot");
    player->Wait(1);
    EXPECT_FALSE(Service<ITokenGeneratorSlotSystem>()->IsAnySlotAssigned());
}

} // namespace
} // namespace game
