// After a journey, an expansion or a prestige, each menu shows what it shows after a restart.

#include "engine/core/Text.h"
#include "engine/scene/Scene.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/model/IslandModel.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/submenus/MarketToggleButton.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"
#include "play/endurance/Scaled.h"
#include "support/SavedParkTest.h"

#include <regex>

namespace game {
namespace {

// The id of the event's island. It serves wherever an island id does, in TravelTo as in
// AddMoneyAmount.
constexpr const char* Carnival = "eventQuest";

/// A text or an icon on the screen. Its figures stand apart, since in a park that runs they never stand still.
struct Sight {
    std::string place;
    std::string words;
    // One for each figure that became a "#" in words, in the same order. An icon has none.
    std::vector<double> figures;

    // Splits a label into wording and figures, so that IsLike can be strict with one and lenient
    // with the other. "1.5K / 20" becomes the words "# / #" with the figures 1500 and 20. Times go
    // first: "3h 59m" turns into "(time)" and leaves no figures behind.
    static Sight Of(const Label& label) {
        // Lower-case units only, so "5M" is left for the next pattern as five million. A space
        // after the time is swallowed too, which does no harm as both sides of a comparison pass
        // through here.
        static const std::regex time(R"((\d+[dhms] ?)+)");
        static const std::regex figure(R"((\d[\d,.]*)([KMBT]?))");
        // The place of a unit is its power of 1000. The leading space moves K to 1 and M to 2.
        static const std::string units = " KMBT";

        Sight sight{label.GetNode().Path(), std::regex_replace(label.PlainText(), time, "(time)"), {}};
        for (std::sregex_iterator each(sight.words.begin(), sight.words.end(), figure), end; each != end; ++each) {
            // std::stod stops at a comma and would read "1,234" as 1.
            const double number = std::stod(Replace(each->str(1), ",", ""));
            sight.figures.push_back(each->str(2).empty() ? number : number * std::pow(1000, units.find(each->str(2))));
        }
        // Not before the loop has ended, since its iterators point into this string.
        sight.words = std::regex_replace(sight.words, figure, "#");
        return sight;
    }

    /// The same, but for what a minute of play changes: some more guests, and income that waits for a full car park.
    bool IsLike(const Sight& other) const {
        // Near means that one figure is zero, that they differ by 12 at most, or that the larger
        // is within a factor of the smaller: 3 below 1000, and 1000 from there on. So 40 and 110
        // are near, 40 and 130 are not, and 900 and 2000 are again.
        const auto isNear = [](double one, double another) {
            constexpr double LeastMoney = 1000;
            const auto [less, more] = std::minmax(one, another);
            return less == 0 || more - less <= 12 || more <= less * (more < LeastMoney ? 3 : 1000);
        };
        // Place and words must be the same to the letter. Lists of figures that differ in length
        // are unequal, whatever is in them.
        return place == other.place && words == other.words && std::ranges::equal(figures, other.figures, isNear);
    }

    std::string ToString() const { return fmt::format("{}: {} {}", place, words, testing::PrintToString(figures)); }
};

/// What is on each page that the player has seen.
using Sights = Map<std::string, std::vector<Sight>>;

class AfterJourneys : public support::SavedParkTest {
protected:
    static constexpr int FramesOfAPhone = 30;

    static GalvoraUISystem& Ui() { return *Service<GalvoraUISystem>(); }

    /// A player who has come far, on the first island, while an event runs.
    void SetUp() override {
        options.seed = support::Seed();
        constexpr int SecondsUntilFirstEvent = 3700;
        Launch();
        Market().SetStatistic("REACH_EVOLUTION_MAIN", 2);
        Market().BuyEvolution(2, /*forceBuy=*/true);
        // The purchase leads to another park. Settle can close what greets the player there only
        // once that park has come.
        AwaitOtherPark();
        Settle();
        Market().CreateNewIsland("water");
        Market().CreateNewIsland("terror");
        WinLegendaryRides();
        // The relaunch does two things: the game meets the rides that were just stored on the
        // server, and time moves on to where the event runs.
        Relaunch(SecondsUntilFirstEvent);
        Settle();
        // This is one of the rides from WinLegendaryRides, so the slot is filled after the
        // relaunch and not before it.
        Service<ITokenGeneratorSlotSystem>()->AssignGeneratorToSlot("TOKEN_1", "STAR_CAROUSEL");
    }

    // Writes the rides into the player's record on the server, past the running game. SetUp
    // relaunches after it.
    void WinLegendaryRides() {
        backend::PlayerStore& store = player->Server().Server().Store();
        // The edits are made on this local player and reach the server with the call to Store
        // below.
        backend::Player stored = PlayerOnServer();
        for (const std::string ride : {"STAR_CAROUSEL", "BALLOON_RACE"}) {
            stored.EditRecord("tokenEntities", ride) =
                Json::MakeObject({{"templateId", ride}, {"level", 2}, {"tokens", 1}});
        }
        store.Store(stored);
    }

    /// Closes what greets the player, until nothing more comes.
    void Settle() {
        constexpr int QuietSeconds = 4;
        // Four quiet seconds must come in a row. A menu that appears after three sets the count
        // back to 0. The 60 rounds keep a menu that always returns from holding the test forever.
        for (int quiet = 0, left = 60; quiet < QuietSeconds && left > 0; --left) {
            // Asked before the menus are, since the name is typed and confirmed here, while
            // anything else is left with Back.
            if (player->CanTap("NickInput")) {
                player->Type("Marta");
                Press("ConfirmButton");
            } else if (!player->Menus().IsEmpty()) {
                player->Back();
            }
            quiet = player->Menus().IsEmpty() ? quiet + 1 : 0;
            player->Wait(1);
        }
        // A failed ASSERT leaves this method but not its caller. That is why the tests wrap
        // TravelTo in ASSERT_NO_FATAL_FAILURE.
        ASSERT_THAT(player->Menus(), testing::IsEmpty());
    }

    void TravelTo(const std::string& island) {
        Market().ChangeIsland(island);
        AwaitOtherPark();
        Settle();
        // Without this, a journey that never happened would let the tests compare the old island
        // with itself.
        ASSERT_EQ(Market().CurrentIslandModel()->id, island);
    }

    /// So that there is something to buy and to claim, and to forget.
    void Prosper() {
        IslandModel& island = *Market().CurrentIslandModel();
        Market().AddMoneyAmount(1e15, island.id, {"TEST"});
        ASSERT_TRUE(Market().TryToLevelUpGenerator(island.shops.First()->id, true, true, 0, 20));
        if (Market().IsCurrentIslandEventIsland()) {
            for (const auto& quest : Service<IRotatingEventQuestsSystem>()->Quests()) {
                const RotatingEventQuestData& data = quest->Model()->QuestData();
                // Adds the whole goal on top of what is there already, so the statistic reaches
                // the goal from any progress: with 20 of 50 it becomes 70.
                Market().AddToStatistic(data.goalParameter, data.goalValue, /*ignoreEvent=*/true);
            }
        }
    }

    // Labels come first, then icons, each in the order in which the node returns them. ExpectAlike
    // compares by position, so this order has to be the same in both looks.
    static std::vector<Sight> LookAt(const Node& node) {
        std::vector<Sight> sights;
        for (const Ref<Label>& label : node.GetComponentsInChildren<Label>()) {
            sights.push_back(Sight::Of(*label));
        }
        for (const Ref<Image>& image : node.GetComponentsInChildren<Image>()) {
            // An image without a sprite is left out. The others are known by the name of their
            // sprite, so a changed icon counts as changed words.
            if (image->GetSprite()) {
                sights.push_back({image->GetNode().Path(), image->GetSprite()->Name(), {}});
            }
        }
        return sights;
    }

    // Tells the controls that turn a menu's pages from those that lead elsewhere. Two kinds of
    // component mark a tab.
    static bool IsTab(const PressableControl& control) {
        return control.node->GetComponent<TabButton>() || control.node->GetComponent<MarketToggleButton>();
    }

    /// If that opens a menu, looks at all its pages.
    void Open(const drive::Target& target, Sights& seen) {
        player->Tap(target.point);
        player->Wait(1);
        if (player->Menus().IsEmpty()) {
            return;
        }
        // The button is part of the key, so a menu that two buttons open is kept as two pages.
        const std::string menu = target.name + " > " + player->Menus().First();
        seen.Set(menu, LookAt(Ui().CurrentMenu()->GetNode()));
        for (const PressableControl& tab : EventSystem::PressableControls().Where(IsTab)) {
            // The event system counts y from the opposite edge to the one that Tap counts from. On
            // a screen 1000 high, 100 becomes 900.
            player->Tap(Vec2(tab.point.x, Screen::Size().y - tab.point.y));
            player->Wait(1);
            seen.Set(menu + " > " + tab.node->Name(), LookAt(Ui().CurrentMenu()->GetNode()));
        }
        CloseMenus();
        // Taken after the menu has closed, so that a fault raised by closing it is reported under
        // its name as well.
        EXPECT_THAT(Faults::Take(), testing::IsEmpty()) << menu;
    }

    /// Opens all that the HUD and the buildings open.
    Sights LookAround() {
        player->SetWaitingFramesPerSecond(FramesOfAPhone);
        Sights seen;
        // The HUD is looked at first, before a menu has been opened over it.
        seen.Set("HUD", LookAt(Ui().MainMenuNode()));
        for (const drive::Target& button : player->Controls()) {
            if (button.name != "ExitEventButton") { // It leads to another island.
                Open(button, seen);
            }
        }
        // Names of the buildings that have had their turn. A name goes in before the building is
        // tried, so of several alike the first one stands for the rest.
        std::set<std::string> known;
        for (const Ref<SelectController>& building : Scenes::FindComponents<SelectController>()) {
            constexpr float GlideSeconds = 0.05f;
            const bool isCheckout = building->type == SelectController::eType::CHECKOUT; // They share a menu.
            if (!known.insert(isCheckout ? "checkout" : building->GetNode().Name()).second) {
                continue;
            }
            Ui().WorldCameraMovement().FocusOnWorldPointAnimated(building->GetNode().Position(), GlideSeconds);
            // Longer than the glide, so the camera has come to rest before the building's place on
            // the screen is read.
            player->Wait(0.2);
            const std::string path = building->GetNode().Path();
            const auto inReach = player->Objects().Where([&](const auto& each) { return each.path == path; });
            // A building that cannot be tapped adds no page. Should that happen in just one of the
            // two looks, the comparison of the keys shows it.
            if (!inReach.IsEmpty()) {
                Open(inReach.First(), seen);
            }
        }
        return seen;
    }

    /// Looks around, and then once more after the same moment has come by a restart.
    void ExpectWhatARestartShows() {
        const support::TemporaryFolder memory;
        const auto copyAll =
            std::filesystem::copy_options::recursive | std::filesystem::copy_options::overwrite_existing;
        // The save, the copy and the clock are all taken before the first look, because looking
        // around can itself change the game. Both looks thus begin from one state at one moment.
        Prosper();
        player->Wait(5);
        Saves().Save();
        player->Wait(0.1);
        std::filesystem::copy(options.dataFolder, memory.Path(), copyAll);
        // Takes effect with the Launch below, which then starts at the moment when the first look
        // began.
        options.steppedClockStart = Time::UnixNow();
        const Sights seen = LookAround();

        player->Quit();
        player.reset();
        // Drops what the first look and the quitting have written. The game is released before its
        // folder is emptied and filled from the copy.
        std::filesystem::remove_all(options.dataFolder);
        std::filesystem::copy(memory.Path(), options.dataFolder, copyAll);
        Launch();
        Settle();
        const Sights fresh = LookAround();

        EXPECT_THAT(seen.Keys(), testing::UnorderedElementsAreArray(fresh.Keys()));
        for (const auto& [page, sights] : fresh) {
            // A page that is missing here has been reported by the comparison of the keys, so only
            // shared pages are compared.
            if (const std::vector<Sight>* old = seen.Find(page)) {
                ExpectAlike(*old, sights, page);
            }
        }
    }

    static void ExpectAlike(const std::vector<Sight>& seen, const std::vector<Sight>& fresh, const std::string& page) {
        // Finds the first pair that is not alike, or the point where the shorter list ends. Both
        // iterators at their ends mean that the pages agree. If a page had five sights and has six
        // after the restart, its line says "less". Later differences on the page are not reported.
        const auto [one, other] = std::ranges::mismatch(seen, fresh, &Sight::IsLike);
        if (one != seen.end() || other != fresh.end()) {
            ADD_FAILURE() << page << "\n  shows          " << (one == seen.end() ? "less" : one->ToString())
                          << "\n  and restarted  " << (other == fresh.end() ? "less" : other->ToString());
        }
    }
};

// The parameter is the id of the island that the player travels to.
class AfterAJourney : public AfterJourneys, public testing::WithParamInterface<const char*> {};
INSTANTIATE_TEST_SUITE_P(To, AfterAJourney, testing::Values("water", "terror", Carnival));

TEST_P(AfterAJourney, AndBackEachMenuShowsWhatARestartShows) {
    // The menus are opened in each park before the next journey, so that whatever they keep from
    // it has a chance to show up later. What this look returns is not needed.
    LookAround();
    ASSERT_NO_FATAL_FAILURE(TravelTo(GetParam()));
    LookAround();
    ASSERT_NO_FATAL_FAILURE(TravelTo("main"));
    ASSERT_NO_FATAL_FAILURE(TravelTo(GetParam()));
    ExpectWhatARestartShows();
    // The comparison before this has left a restarted game behind, so the second one follows a
    // single journey from there.
    ASSERT_NO_FATAL_FAILURE(TravelTo("main"));
    ExpectWhatARestartShows();
}

TEST_F(AfterJourneys, AnExpandedParkShowsWhatARestartShows) {
    Prosper();
    LookAround();
    Market().BuyEvolution(3, /*forceBuy=*/true);
    AwaitOtherPark();
    Settle();
    ExpectWhatARestartShows();
}

TEST_F(AfterJourneys, APrestigeShowsWhatARestartShows) {
    ASSERT_NO_FATAL_FAILURE(TravelTo(Carnival));
    Prosper();
    Market().AddMoneyAmount(1e20, Carnival, {"TEST"});
    LookAround();
    Service<PrestigeUseCases>()->ResetToIncreasePrestigePoints();
    // The reset is not done when the call returns. The points tell when it is, and Settle must not
    // begin earlier.
    ASSERT_TRUE(player->WaitUntil([] { return Service<IPrestigeService>()->GetCurrentPrestigePoints() > 0; }, 30));
    Settle();
    ExpectWhatARestartShows();
}

TEST_F(AfterJourneys, PricesKeepTheManagersLevelsThatAnExpansionHasCaptured) {
    const auto multiplier = [] { return Service<IEvolutionCostsMultiplierSystem>()->GetMultiplier(); };
    // The level has to be there before the expansion, which is what captures it.
    Service<IGeneratorManagersSystem>()->Find("MANAGER_MAXIMUS_JR")->LevelUp();
    Market().BuyEvolution(3, /*forceBuy=*/true);
    AwaitOtherPark();
    Settle();
    const float captured = multiplier();
    // With a multiplier of 1, the comparison at the end would pass even if nothing had been
    // captured.
    ASSERT_GT(captured, 1);

    ASSERT_NO_FATAL_FAILURE(TravelTo(Carnival));
    ASSERT_NO_FATAL_FAILURE(TravelTo("main"));
    EXPECT_EQ(multiplier(), captured);
}

TEST_F(AfterJourneys, ThePlayerIsNotLedToARideThatWasLeftBehind) {
    // The journey cuts into the search at different moments, from the very tap to half a second
    // later.
    for (const double secondsLater : {0.0, 0.1, 0.2, 0.3, 0.5}) {
        SCOPED_TRACE(secondsLater);
        Press("StatsButtonWorld");
        player->Tap("SearchButton");
        player->Wait(secondsLater);
        // Goes back and forth, so that each round searches in one park and arrives in the other.
        ASSERT_NO_FATAL_FAILURE(TravelTo(Market().CurrentIslandModel()->id == "main" ? "water" : "main"));
        EXPECT_THAT(Faults::Take(), testing::IsEmpty());
    }
}

TEST_F(AfterJourneys, TheExpansionsOfAShorterIslandCanBeLookedAtAndLeft) {
    options.variables = {"world_map=false"};
    Relaunch();
    Settle();
    for (const char* island : {"main", Carnival, "main"}) {
        SCOPED_TRACE(island);
        // The first round finds the player on the main island already. The last one arrives there
        // from the event's island.
        if (Market().CurrentIslandModel()->id != island) {
            ASSERT_NO_FATAL_FAILURE(TravelTo(island));
        }
        Ui().ShowIncrementalEvolutionMenu();
        player->Wait(1);
        Picture(fmt::format("expansions_{}", island));
        Press("BackButton");
        EXPECT_THAT(player->Menus(), testing::IsEmpty());
    }
}

TEST_F(AfterJourneys, ARidesMenuBelowOthersDoesNotLookForItsRideInTheNextPark) {
    constexpr const char* Ride = "FERRIS_WHEEL"; // It has a page that the next park would take away.
    options.variables = {"premium_bonuses=true"};
    Relaunch();
    Market().TryToLevelUpGenerator(Ride, true, true, 0, 1);
    // One menu above is the settings, two are the settings and the shop.
    for (const int menusAbove : {1, 2}) {
        SCOPED_TRACE(menusAbove);
        Settle();
        Ui().ShowRideMenu(*Market().FindModel(Ride));
        Press("BonusesTab");
        Ui().ShowSettingsMenu();
        player->Wait(1);
        if (menusAbove > 1) {
            Ui().ShowShopMenu();
            player->Wait(1);
        }
        // Makes sure that the ride's menu is still open underneath: two menus in the first round,
        // three in the second.
        ASSERT_EQ(player->Menus().Count(), menusAbove + 1);
        ASSERT_NO_FATAL_FAILURE(TravelTo("water"));
        EXPECT_THAT(Faults::Take(), testing::IsEmpty());
        ASSERT_NO_FATAL_FAILURE(TravelTo("main"));
    }
}

TEST_F(AfterJourneys, TheOfficesFiguresBelowAnotherMenuDoNotAskForACarParkThatIsGone) {
    Ui().ShowOfficeManagerMenu(eOfficeManagerTab::Stats);
    player->Wait(1);
    Ui().ShowSettingsMenu();
    player->Wait(1);
    ASSERT_EQ(player->Menus().Count(), 2);

    // Not by TravelTo, which would close the office's menu, and the test needs it open while the
    // car park is gone.
    Market().ChangeIsland("water");
    ASSERT_TRUE(player->WaitUntil([] { return !Market().parkingController(); }, 30));
    EXPECT_THAT(player->Menus(), testing::ElementsAre("OfficeManagerMenu"));
    // Sent by hand, so that the tick surely comes between the two parks, while there is no parking
    // controller.
    Service<IMessageBus>()->Notify(ServerTimeController::SecondElapsedEvent{});
    EXPECT_THAT(Faults::Take(), testing::IsEmpty());
}

} // namespace
} // namespace game
