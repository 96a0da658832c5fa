/*
 * Plays the world map in a launched game by taps, drags and waits, then compares the screen with
 * the market's model and the nodes of the globe. Where a test needs progress, it writes that into
 * the model, before or while the map is open, and goes through the buttons from there. Services
 * are looked up anew by the helpers, which matters to the test that relaunches the game midway. A
 * node's point on the screen moves as the globe turns, so it is asked for again after a turn. The
 * money bar's test at the end needs no running game.
 */
#include "backend/LocalServer.h"
#include "drive/library/Bot.h"
#include "engine/input/Input.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/scene/Scene.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/features/evolution/ui/FinishIslandRewardMenuUIService.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionController.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionModel.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"
#include "game/features/world_map/globe/WorldGlobeIslandController.h"
#include "game/features/world_map/ui/WorldEvolutionTrackWidgetUIModel.h"
#include "game/features/world_map/ui/WorldMapMenu.h"
#include "game/features/world_map/ui/page/WorldMapCustomFillProgressBar.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "support/PlayTest.h"

#include <gmock/gmock.h>

namespace game {

namespace {

using enum eWorldGlobeEvolutionState;
using testing::ElementsAre;

// Launches the game before a test and holds the shortcuts that the tests share. The static helpers
// keep nothing between calls, so waits can use them from lambdas that capture nothing.
class WorldMapTest : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        player->Wait(2);
    }

    static MarketSystem& Market() { return *Service<MarketSystem>(); }
    static IWorldGlobeSystem& Globe() { return *Service<IWorldGlobeSystem>(); }
    static WorldMapMenu& MapMenu() { return Service<GalvoraUISystem>()->GetMenu<WorldMapMenu>(); }
    static bool IsGlobeLoaded() { return static_cast<bool>(Scenes::FindLoaded("WorldGlobeTest")); }

    // Reads the nodes' models in the order of the evolutions, not the picture, so a change in the
    // market can be checked without a wait. The island is an index on the globe: 0 is Sunny
    // Island, 1 Splash Bay and 2 Spooky Rock.
    static List<eWorldGlobeEvolutionState> NodeStates(int island) {
        return Globe().Islands()[island]->Evolutions().Select([](const auto& node) { return node->Model()->State(); });
    }

    // Projects the node's pivot through the globe's camera and turns y over, because the camera
    // and the player's taps count it from opposite edges: on a screen 800 high, 300 becomes 500.
    // The view goes away when the map closes, so call this only while the globe stands.
    static Vec2 PointOfNode(int evolution, int island = 0) {
        const Vec3 pivot = Globe().Islands()[island]->Evolutions()[evolution]->View()->PivotPosition();
        const Vec3 point = Globe().View()->GameCamera()->WorldToScreenPoint(pivot);
        return {point.x, Screen::Size().y - point.y};
    }

    // Writes 1000 as the level reached in each zone, above the 150 that the journey to Splash Bay
    // asks for, and adds 1e12 money, above its 22.00B. It writes statistics only and sets no level
    // on a generator; a test that needs real levels must set them itself.
    static void EarnNextStep() {
        for (const std::string& zone : Market().CurrentIslandModel()->zones.Keys()) {
            Market().SetStatistic("REACHLEVEL_" + zone, 1000);
        }
        Market().AddMoneyAmount(1e12, Market().CurrentIslandModel()->id, {});
    }

    // A failed assertion ends this helper but not the test that called it. After 30 seconds in
    // vain the test goes on without the press, so the first failure, which carries the control's
    // name, is the one to read.
    void PressWhenItComes(const std::string& name) {
        ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap(name); }, 30)) << name;
        player->Wait(0.5);
        Press(name);
    }

    void OpenMap() { Press("WorldEvolutionTrackButton"); }

    // The means are earned before the map opens, so that the button can be pressed at once. With a
    // globe, the flight is still under way when this returns, and callers have to wait for the new
    // evolution or the next screen.
    void Inaugurate() {
        EarnNextStep();
        OpenMap();
        Press("InaugurateButton");
    }
};

TEST_F(WorldMapTest, ThePlayerTurnsTheGlobeTapsANodePagesAndReadsWhatIsLocked) {
    OpenMap();
    // The map opens on the evolution to come, not on the one the park has: at evolution 0 the
    // focus is MAIN_1, while MAIN_0 is CURRENT.
    EXPECT_EQ(MapMenu().FocusEvolutionId(), "MAIN_1");
    EXPECT_THAT(NodeStates(0), ElementsAre(CURRENT, NEXT_EVOLUTION, LOCKED, LOCKED));
    EXPECT_TRUE(player->Shows("Level up the Shooting Gallery"));

    // Also used further down: the globe brings the node of the page in focus to this x, whichever
    // node it is.
    const float before = PointOfNode(1).x;
    player->Drag({200, 480}, {260, 480});
    player->Wait(2);
    EXPECT_GT(PointOfNode(1).x, before + 30);

    player->Tap(PointOfNode(0));
    player->Wait(1);
    EXPECT_EQ(MapMenu().FocusEvolutionId(), "MAIN_0");
    EXPECT_FALSE(player->CanTap("PrevPageButton"));
    Press("NextPageButton");
    Press("NextPageButton");
    EXPECT_TRUE(player->Shows("Expand Sunny Island to Funfair first."));
    // Two pages on from MAIN_0 is MAIN_2, and its node must now stand where MAIN_1 stood at first.
    // The drag in between must leave no offset behind.
    EXPECT_NEAR(PointOfNode(2).x, before, 1);

    Press("Island_water/IslandButton");
    EXPECT_TRUE(player->Shows("Fully expand Sunny Island to fly to Splash Bay."));
    EXPECT_FALSE(player->CanTap("Island_water/IslandButton"));
    player->Tap("BackButton");
    // The order matters: the view disappears while the curtain still hides the globe, and the
    // scene is unloaded within the next second. Without the curtain the player would see the globe
    // vanish.
    ASSERT_TRUE(player->WaitUntil([] { return !Globe().View(); }, 1));
    EXPECT_GT(CanvasGroup::AlphaAt(*MapMenu().GetNode().Find("Curtain")), 0.9f) << "The globe goes behind its curtain";
    player->Wait(1);
    EXPECT_FALSE(IsGlobeLoaded());
    EXPECT_TRUE(player->CanTap("WorldEvolutionTrackButton"));
}

TEST_F(WorldMapTest, TheGlobeCoastsAfterASwipeButNotOnceANodeTakesTheViewOver) {
    OpenMap();
    // Gives how far the node moved while the finger was down. What the globe coasts afterwards is
    // not part of it.
    const auto swipe = [this] {
        const float before = PointOfNode(1).x;
        player->Drag({200, 480}, {280, 480});
        return PointOfNode(1).x - before;
    };
    const float turned = swipe();
    const float lifted = PointOfNode(1).x;
    player->Wait(2);
    EXPECT_GT(PointOfNode(1).x, lifted + 20);

    // Goes back to MAIN_0, sets the globe coasting and pages on to MAIN_1, where the first swipe
    // began. The same drag must then move the node equally far, within 0.5, whereas a coast left
    // over from the second swipe would show as a difference.
    Press("PrevPageButton", 2);
    swipe();
    Press("NextPageButton", 2);
    EXPECT_NEAR(swipe(), turned, 0.5) << "It jumps to where it would have coasted";
}

TEST_F(WorldMapTest, AnExpansionSaysWhatItTakesAlsoIfItsMoneyComesWhileTheMapIsOpen) {
    OpenMap();
    EXPECT_FALSE(player->CanTap("InaugurateButton"));
    // The means arrive with the map already open, so the menu has to notice them by itself.
    // Opening it afterwards would not test that.
    EarnNextStep();
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("InaugurateButton"));
    EXPECT_TRUE(player->Shows("Park and money start over"));
}

TEST_F(WorldMapTest, TheNextIslandsPageSaysWhatItAsksOfAFullyExpandedOne) {
    // With no expansion left on the current island, the page of the next one names the price of
    // the journey instead of asking for the expansions first.
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
    OpenMap();
    Press("Island_water/IslandButton");
    EXPECT_TRUE(player->Shows(
        "Fly to Splash Bay from Sunny Island: raise the Shooting Gallery to level 150 and save up 22.00B."));
}

TEST_F(WorldMapTest, AnIslandIsPagedByItsOwnLengthThoughThePlayerStandsOnAShorterOne) {
    // Leaves the current island with pages 0 and 1 only. If its length also bounded the pages of
    // Splash Bay, paging there would end at WATER_1 and the loop would fail at WATER_2.
    Market().CurrentIslandModel()->staticModel->evolutions = List<std::string>{"MAIN_0", "MAIN_1"};
    OpenMap();
    Press("Island_water/IslandButton");

    for (const char* page : {"WATER_1", "WATER_2", "WATER_3"}) {
        Press("NextPageButton");
        EXPECT_EQ(MapMenu().FocusEvolutionId(), page);
    }
}

TEST_F(WorldMapTest, TheChestShowsAnIslandsRewardWhileItIsHeldEvenIntoAQuit) {
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
    Market().CreateNewIsland("water");
    OpenMap();
    const auto isChest = [](const drive::Target& control) { return control.name == "RewardButton"; };
    const Vec2 chest = player->Controls().FindOrDefault(isChest).point;

    // Fed as a raw touch that is never lifted, because a tap would also release the chest. The
    // control's point counts y as the player's taps do, so it is turned over for the input.
    Input::FeedTouchDown(0, {chest.x, Screen::Size().y - chest.y});
    player->Wait(1);

    EXPECT_TRUE(player->Shows("150"));
    Picture("chest");
    // The finger is still down here. Nothing is checked after this line: the quit itself has to
    // get through with the chest held.
    player->Quit();
}

TEST_F(WorldMapTest, ATapOnTheChestShowsItsRewardUntilAnotherPageComes) {
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
    Market().CreateNewIsland("water");
    OpenMap();
    Press("RewardButton");
    EXPECT_TRUE(player->Shows("150"));
    Press("PrevPageButton", 0.2);
    EXPECT_FALSE(player->Shows("150"));
}

TEST_F(WorldMapTest, TheParkIsDrawnUntilTheCurtainHasFallen) {
    // Taken before the map opens, so that both checks look at the park's own camera even if
    // another one has become the main camera by then.
    const Ref<Camera> park = Camera::Main();
    player->Tap("WorldEvolutionTrackButton");
    player->Wait(0.1);
    EXPECT_TRUE(park->IsComponentEnabled());
    player->Wait(1);
    EXPECT_FALSE(park->IsComponentEnabled());
}

TEST_F(WorldMapTest, ClosingAtAnyMomentOfTheOpeningLeavesNoGlobe) {
    // Tries every second frame from 3 to 29, which at 60 frames a second is from 0.05 to about
    // 0.48 seconds after the tap.
    for (int frames = 3; frames < 30; frames += 2) {
        player->Tap("WorldEvolutionTrackButton");
        player->Wait(frames / 60.0);
        player->Back();
        player->Wait(0.8);
        // The next round starts with a tap in the bare park, so a menu or globe left over ends the
        // test here, with the frame count that caused it.
        ASSERT_TRUE(player->Menus().IsEmpty()) << frames;
        ASSERT_FALSE(IsGlobeLoaded()) << frames;
    }

    // Without the map, a despawn right after the spawn must still answer the caller, exactly once
    // and with false. A missing answer would leave a caller waiting, and a second one would make
    // the list too long.
    List<bool> answers;
    Globe().SpawnWorldGlobe(Unowned([&](bool isSpawned) { answers.Add(isSpawned); }));
    Globe().DespawnWorldGlobe();
    player->Wait(1);
    EXPECT_THAT(answers, ElementsAre(false));
    EXPECT_FALSE(IsGlobeLoaded());
}

TEST_F(WorldMapTest, WithoutItsSceneTheMapStillOpensAndInaugurates) {
    // Takes the globe's scene out of the settings, so that it cannot be loaded. There is then no
    // flight to wait for, and the evolution must have changed as soon as the button has been
    // pressed.
    Service<KernelSettings>()->scenes.RemoveAll([](const auto& scene) { return scene->sceneName == "WorldGlobeTest"; });

    Inaugurate();

    EXPECT_EQ(Market().CurrentIslandModel()->evolution, 1);
}

TEST_F(WorldMapTest, AnIslandLeftBehindShowsThatItHasARewardUntilThatIsClaimed) {
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
    Market().CreateNewIsland("water");
    const auto promisesReward = [](const Ref<Node>& place) {
        return place->FindDescendant("Reward")->IsActiveInHierarchy();
    };
    // The same flag is checked at two places, at the island on the map and on the widget in the
    // park, and both must follow it within one run of the game.
    for (const bool isClaimed : {false, true}) {
        Market().CurrentIslandModel()->claimedFinishReward = isClaimed;
        OpenMap();
        EXPECT_EQ(promisesReward(MapMenu().GetNode().FindDescendant("Island_main")), !isClaimed);
        CloseMenus();
        EXPECT_EQ(promisesReward(Scenes::FindNode("WorldEvolutionTrackWidget")), !isClaimed);
    }
}

TEST_F(WorldMapTest, InaugurationsLeadToTheNextIslandAndTheFirstPaysItsRewardOnce) {
    for (int evolution = 1; evolution <= 3; ++evolution) {
        Inaugurate();
        // The model changes only after the flight, so right after the press it still holds the
        // previous evolution: 0 in the first round, 1 in the second.
        EXPECT_EQ(Market().CurrentIslandModel()->evolution, evolution - 1) << "the helicopter is still flying";
        Picture("flight");
        ASSERT_TRUE(player->WaitUntil([&] { return player->Shows("Grand reopening!"); }, 10));
        player->Wait(3);
        // The bonus shown triples with each expansion: 3, 9 and 27.
        EXPECT_TRUE(player->Shows(fmt::format("{}", std::pow(3, evolution))));
        Picture("brand_bonus");
        PressWhenItComes("ContinueButton");
        player->Wait(1);
        // This tells most after the third round, when no expansion stands before the journey. The
        // levels earned for the old park must not count for the new one, or the next island would
        // open at once.
        EXPECT_FALSE(Market().IsIslandUnlocked("water")) << "The rides have begun again";
    }

    // Both are read before the journey, since it changes them. The income on the new island must
    // then be exactly the old one times what the widget had promised.
    const double promised = Service<IMainMenuUIService>()->GetWorldEvolutionTrackModel()->NextPrestigeMultiplier();
    const double income = Market().GetMarketMultiplier();
    Inaugurate();
    ASSERT_TRUE(player->WaitUntil([&] { return player->Shows("A new island!"); }, 10));
    player->Wait(0.5);
    Picture("new_island");
    EXPECT_TRUE(player->WaitUntil([&] { return player->Shows("Grand opening!"); }, 20));
    player->Wait(3);
    Picture("grand_opening");
    PressWhenItComes("NextButton");
    PressWhenItComes("ContinueButton");
    ASSERT_EQ(Market().CurrentIslandModel()->id, "water");
    EXPECT_EQ(Market().GetMarketMultiplier(), income * promised);

    player->Wait(1);
    OpenMap();
    Picture("water");
    EXPECT_THAT(NodeStates(0), ElementsAre(COMPLETED, COMPLETED, COMPLETED, IN_PROGRESS));
    Press("Island_main/IslandButton");
    Picture("left_behind");
    Press("EnterButton");
    player->Wait(4);
    ASSERT_EQ(Market().CurrentIslandModel()->id, "main");
    // A menu may come up by itself on arrival. It is closed only if there is one, because going
    // back in the bare park is not wanted here.
    if (!player->Menus().IsEmpty()) {
        player->Back();
    }

    const int gems = Gems();
    // Real levels are needed here, not statistics: the reward for finishing the island is offered
    // once its generators stand at their maximum.
    for (const auto& [zone, generator] : Market().CurrentIslandModel()->zones) {
        generator->SetLevel(generator->MaxLevel());
    }
    OpenMap();
    Picture("maxed");
    player->Back();
    // The server refuses the claim, so the player gets a popup, can close it and has no gems from
    // it. The reward must stay open for the next launch.
    player->Server().RefuseNext("Spin/Launch", 11);
    PressWhenItComes("FinishIslandRewardMenu/ClaimButton");
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup"));
    player->Back();
    player->Wait(3);
    EXPECT_THAT(player->Menus(), testing::IsEmpty()) << "A player without a server can go on";
    EXPECT_EQ(Gems(), gems);

    Relaunch();
    ASSERT_TRUE(player->WaitUntil([this] { return player->CanTap("FinishIslandRewardMenu/ClaimButton"); }, 60));
    const auto reward = Service<IFinishIslandRewardMenuUIService>();
    // Both calls go out before an answer can come, and together they may pay only once: 150 gems,
    // not 300.
    reward->ClaimReward();
    reward->ClaimReward(); // A second tap, before the server has answered.
    player->Wait(2);
    EXPECT_EQ(Gems(), gems + 150);
    // After another launch the state comes from what was stored, so this shows that the claim has
    // been kept and is neither offered nor paid again.
    Relaunch();
    EXPECT_FALSE(Market().CanClaimFinishRewardForCurrentIsland());
    EXPECT_EQ(Gems(), gems + 150);
}

TEST_F(WorldMapTest, TheCardOfTheNextIslandFillsByWhatItsJourneyCanBePaidWith) {
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
    EarnNextStep();
    // Replaces the 1e12 from EarnNextStep by an amount below the price. The levels stay reached,
    // so the card is left with money as its only open demand and shows the price.
    Service<ICurrenciesSystem>()->SetAmount("money", 1e9);
    player->Wait(1.5);
    Picture("next_island_card");

    const Ref<IWorldEvolutionTrackWidgetUIModel> card = Service<IMainMenuUIService>()->GetWorldEvolutionTrackModel();
    ASSERT_EQ(card->State(), IWorldEvolutionTrackWidgetUIModel::eState::PRICE);
    const Ref<IProgressBarLabelModel> bar = card->MoneyProgressBarModel();
    EXPECT_EQ(bar->CurrentAmount(), Money());
    EXPECT_EQ(bar->MaxAmount(), Market().GetIslandParkCost(1).First().Amount);
}

TEST_F(WorldMapTest, TheNextIslandWaitsForWhatIsBeingBuilt) {
    Service<ICurrenciesSystem>()->Add("discovery_points", 100, {"TEST"});
    Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
    EarnNextStep();
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction("FERRIS_WHEEL"));
    OpenMap();
    Press("InaugurateButton");
    // With a ride under construction the press does not start the journey but puts a second menu
    // over the map. That menu closes by itself when the ride is done, and the button has to be
    // pressed again.
    EXPECT_THAT(player->Menus(), ElementsAre("CompleteBuildingRidesMenu", "WorldMapMenu"));
    Picture("finish_constructions");

    ASSERT_TRUE(player->WaitUntil([&] { return player->Menus().Count() == 1; }, 60));
    EXPECT_EQ(LevelOf("FERRIS_WHEEL"), 1);
    PressWhenItComes("InaugurateButton");
    EXPECT_TRUE(player->WaitUntil([] { return Market().CurrentIslandModel()->id == "water"; }, 30));

    PressWhenItComes("NewIslandMenu/NextButton");
    PressWhenItComes("NewIslandMenu/ContinueButton");
    // A wait that is meant to fail, so it always costs its full 15 seconds when the test passes.
    EXPECT_FALSE(player->WaitUntil([&] { return player->Shows("Now open!"); }, 15)) << "a ride of the other island";
}

TEST_F(WorldMapTest, AnExpansionStartsAtOnceWithoutWhatIsBeingBuiltAndReturnsThePointsInIt) {
    const auto currencies = Service<ICurrenciesSystem>();
    const auto gallery = Market().GetGeneratorModel("SHOOTING_GALLERY");
    currencies->Add("discovery_points", 100, {"TEST"});
    const double points = currencies->GetAmount("discovery_points");
    EarnNextStep();
    // One below the milestone at 25, so the purchase further down is the construction for that
    // milestone and not a plain level.
    gallery->SetLevel(24);
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction("FERRIS_WHEEL"));
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction("SHOOTING_GALLERY"));
    // Makes sure that the constructions have cost points. Otherwise the comparison after the
    // expansion would hold even if nothing were returned.
    ASSERT_LT(currencies->GetAmount("discovery_points"), points);

    OpenMap();
    Press("InaugurateButton");
    ASSERT_TRUE(player->WaitUntil([] { return Market().CurrentIslandModel()->evolution == 1; }, 10));
    EXPECT_EQ(currencies->GetAmount("discovery_points"), points);
    // Long enough for a construction that wrongly went on to finish and show up as a level or a
    // researched milestone in the new park.
    player->Wait(90);
    EXPECT_EQ(LevelOf("FERRIS_WHEEL"), 0);
    EXPECT_EQ(LevelOf("SHOOTING_GALLERY"), 1);
    EXPECT_FALSE(Market().GetGeneratorModel("SHOOTING_GALLERY")->IsConstructionMilestoneResearched(25));
}

TEST_F(WorldMapTest, TheGlobeShowsThePageHoweverQuicklyItIsTurned) {
    OpenMap();
    const float centre = PointOfNode(1).x;
    // The taps are 0.1 seconds apart, so the later ones can come while the globe is still on its
    // way. It must end at the last page, WATER_2, with that node where MAIN_1 stood in the centre.
    player->Tap("Island_water/IslandButton");
    player->Wait(0.1);
    player->Tap("NextPageButton");
    player->Wait(0.1);
    player->Tap("NextPageButton");
    player->Wait(4);
    Picture("quick");
    EXPECT_EQ(MapMenu().FocusEvolutionId(), "WATER_2");
    EXPECT_NEAR(PointOfNode(2, 1).x, centre, 1);
}

TEST_F(WorldMapTest, AnIslandThatWasLeftBehindPromisesNothingFalse) {
    // Finishes an island and opens the one after it, twice, until all three exist. The player has
    // not travelled to the last one, which is why its page speaks of travelling first.
    for (const std::string island : {"main", "water"}) {
        Market().CurrentIslandModel()->evolution = Market().MaxEvolutionLevel();
        EarnNextStep();
        Market().CreateNewIsland(island == "main" ? "water" : "terror");
    }
    OpenMap();
    Press("Island_terror/IslandButton");
    player->Wait(3);
    Picture("last_island");
    Press("NextPageButton");
    Picture("last_island_next");
    EXPECT_TRUE(player->Shows("Travel to Spooky Rock to expand it."));
    EXPECT_THAT(NodeStates(2), ElementsAre(CURRENT, NEXT_EVOLUTION, LOCKED, LOCKED));

    // Set while the map is open: the nodes must take their states from the island's present
    // evolution, not from the one it had when the globe was built.
    Market().GetIslandModel("terror")->evolution = 3;
    EXPECT_THAT(NodeStates(2), ElementsAre(COMPLETED, COMPLETED, COMPLETED, IN_PROGRESS));
}

TEST_F(WorldMapTest, TheBotFindsItsWayToTheNextIsland) {
    drive::Bot bot(*player);
    // The condition also helps the bot: whenever it is asked in a playable park, it hands out the
    // means for the next step. The bot is thus tested on finding the buttons, not on earning.
    const auto isOnNextIsland = [] {
        if (drive::ParkProbe::IsPlayable()) {
            EarnNextStep();
        }
        return Market().HasReachedIsland("water");
    };

    EXPECT_TRUE(bot.PlayUntil(isOnNextIsland, 180)) << drive::Bot::DescribePark();
}

TEST(WorldMapMoneyBarTest, FillsByOrdersOfMagnitude) {
    // A plain share would leave the bar almost empty for long: 1.25e6 of 2.5e9 is 0.0005, but the
    // bar shows 0.2071. The last cases are the edges: more than the maximum gives 1, a negative
    // amount 0, and a price of zero counts as paid.
    const struct {
        double amount, max, fill;
    } cases[] = {{1.25e6, 2.5e9, 0.2071}, {1e9, 2.5e9, 0.6482}, {3e9, 2.5e9, 1}, {7.5e9, 7.5e12, 0.5469},
                 {2.5e5, 5e5, 0.5},       {5e16, 5e40, 0.0192}, {-1, 5e5, 0},    {0, 0, 1}};
    const auto bar = Node::Create("Bar")->AddComponent<WorldMapInaugurateMoneyProgressBar>();

    for (const auto& [amount, max, fill] : cases) {
        EXPECT_NEAR(bar->GetProgressBarValue(amount, max), fill, 1e-4) << amount << " of " << max;
    }
}

} // namespace

} // namespace game
