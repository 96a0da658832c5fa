/*
 * Plays through the sheets of the park's facilities: rides, security lanes, car park, toilets and
 * entrance. A test typically launches the game, sets up money or levels through the services,
 * finds a building with Visit, and presses the buttons of its sheet by name. Results are then read
 * from the market's models rather than from the screen, except where the text, the bar or the
 * camera is the point. The helpers read services of the running game, so they can be used only
 * after Launch.
 */
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/render/text/WorldLabel.h"
#include "engine/scene/Scene.h"
#include "engine/ui/controls/Slider.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/hud/MainMenu.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/ProgressGoalsExtraDataModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/park/ui/ride/IRideMenuUIService.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/park/ui/ride/RideProgressBarWidget.h"
#include "game/park/ui/widgets/GeneratorStatWidget.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingUsageDisplayer.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/BothWays.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

constexpr const char* FirstRide = "SHOOTING_GALLERY";
constexpr const char* SecondRide = "FERRIS_WHEEL";
constexpr double Fortune = 1e12;
constexpr double SettleSeconds = 1;
constexpr double BuildAnimationSeconds = 15;
constexpr Vec2 ScreenMiddle{270, 420};
constexpr float DragPixels = 120;
// Bounds the search in Visit, so that a building which cannot be brought into view ends the loop
// instead of holding it forever.
constexpr int MostDrags = 12;

class FacilityMenusTest : public support::PlayTest {
protected:
    static MarketSystem& Market() { return *Service<MarketSystem>(); }
    static GalvoraUISystem& UI() { return *Service<GalvoraUISystem>(); }
    static Ref<GeneratorModelBase> Building(const std::string& zone) { return Market().FindModel(zone); }
    static float Zoom() { return Service<CameraZoomController>()->CurrentZoomFactor(); }
    static void Have(const std::string& currency, double amount) {
        Service<ICurrenciesSystem>()->SetAmount(currency, amount);
    }

    // The market takes a number of levels to add and not a target, hence the subtraction: from
    // level 1 to 50 it is asked for 49. A failed assertion here ends the helper but not the test
    // that called it.
    static void Level(const std::string& zone, int level) {
        ASSERT_TRUE(Market().TryToLevelUpGenerator(zone, true, true, 0, level - Building(zone)->Level()));
    }

    // Looks for the slider below the progress bar's own node, so that another slider in the same
    // menu cannot be read by mistake. A menu with such a bar has to be open.
    static float FillOfBar() {
        const Node& bar = UI().CurrentMenu()->GetNode().GetComponentInChildren<RideProgressBarWidget>()->GetNode();
        return bar.GetComponentInChildren<Slider>()->Value();
    }

    void LaunchRich() {
        Launch();
        Have(CurrencyIds::Money, Fortune);
        player->Wait(SettleSeconds);
    }

    /// Drags the park until a building is in view, and taps it.
    void Visit(const std::string& zone) {
        const Camera& camera = *Service<CameraMovementController>()->CurrentCamera();
        for (int drags = 0; drags < MostDrags && !player->CanTap(zone); ++drags) {
            // The offset to the building is projected on the camera's right and up axes, which
            // leaves its direction as seen on the screen. The upward part is negated because the y
            // of a drag grows downwards.
            const Vec3 toBuilding = Market().FindView(zone)->GetNode().Position() - camera.GetNode().Position();
            const Vec2 onScreen{glm::dot(toBuilding, camera.GetNode().Right()),
                                -glm::dot(toBuilding, camera.GetNode().Up())};
            // The finger moves away from the building, which pulls the park, and the building with
            // it, towards the middle. For one that lies straight to the right the direction is (1,
            // 0), so the drag runs from (270, 420) to (150, 420).
            player->Drag(ScreenMiddle, ScreenMiddle - glm::normalize(onScreen) * DragPixels);
            player->Wait(SettleSeconds);
        }
        Press(zone);
    }

    /// Answers the menu that a tap on its words opens.
    List<std::string> MenuBehind(const Node& sign) {
        // Aims at the words and not at the node of the sign, whose origin may lie elsewhere. The
        // camera is centred on them first, so that the tap lands on the screen and clear of its
        // edges.
        const Vec3 words = sign.GetComponentInChildren<WorldLabel>()->GetNode().Position();
        CameraMovementController& movement = *Service<CameraMovementController>();
        movement.FocusOnWorldPointAnimated(words, 0.1f);
        player->Wait(SettleSeconds);
        const Vec2 point = movement.CurrentCamera()->WorldToScreenPoint(words);
        // The projected point and the tap count y from opposite edges of the screen, so it is
        // turned over here.
        player->Tap(Vec2(point.x, Screen::Size().y - point.y));
        player->Wait(SettleSeconds);
        // The names are taken before the menus are closed, and closing them leaves the park free
        // for the next sign.
        const List<std::string> menus = player->Menus();
        CloseMenus();
        return menus;
    }
};

using FacilityMenusBothWaysTest = support::BothWays<FacilityMenusTest>;
// The TEST_P cases below run once for each way, and HasVariables() tells them which one they are
// in.
PLAY_BOTH_WAYS(FacilityMenusBothWaysTest);

TEST_P(FacilityMenusBothWaysTest, ARideIsLevelledByHoldingAndTheCameraComesBack) {
    LaunchRich();
    // Read before the sheet opens, as the value to which the camera has to come back exactly at
    // the end.
    const float zoom = Zoom();
    Visit(FirstRide);
    ASSERT_THAT(player->Menus(), ElementsAre("RideMenu"));
    EXPECT_FALSE(UI().GetMainMenu().IsVisible());
    EXPECT_NE(Zoom(), zoom);

    const float fill = FillOfBar();
    player->Hold("UpgradeProductButton", 2);
    player->Wait(SettleSeconds);
    const int level = LevelOf(FirstRide);
    // One press buys one level, so a level above 5 shows that holding the button repeats the
    // purchase.
    EXPECT_GT(level, 5);
    EXPECT_LT(Money(), Fortune);
    EXPECT_GT(FillOfBar(), fill);
    if (HasVariables()) {
        Press("UpgradeSpeedButton");
        EXPECT_EQ(Building(FirstRide)->SpeedLevel(), 2);
    }
    Press("UpgradeCapacityButton");
    // Capacity is counted in employees. The level, and the text that shows it, must stay as the
    // hold left them.
    EXPECT_EQ(Building(FirstRide)->employeesBought, 1);
    EXPECT_EQ(LevelOf(FirstRide), level);
    EXPECT_TRUE(player->Shows(fmt::format("Level {}", level)));

    Press("RideLevelsButton");
    // Menus() names the topmost menu first. Both of these have a BackButton, so the next press
    // gives the path of the one that is meant.
    EXPECT_THAT(player->Menus(), ElementsAre("RideLevelsInfoMenu", "RideMenu"));
    Press("RideLevelsInfoMenu/BackButton");
    Press("BackButton");
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_TRUE(UI().GetMainMenu().IsVisible());
    EXPECT_EQ(Zoom(), zoom);
}

TEST_F(FacilityMenusTest, AHoldEndsAtTheLevelThatTheNextStageAsksForAndTheNextOneGoesOn) {
    LaunchRich();
    // A goal of 6 is low enough to be reached well within the first hold. That hold has to stop
    // exactly there although the finger stays down, and only a new hold may go past it.
    Market().GetEvolutionModel(1)->unlock_goals = {6};
    Visit(FirstRide);
    player->Hold("UpgradeProductButton", 3);
    EXPECT_EQ(LevelOf(FirstRide), 6);
    player->Hold("UpgradeProductButton", 1);
    EXPECT_GT(LevelOf(FirstRide), 7);
}

TEST_P(FacilityMenusBothWaysTest, TheArrowsPageThroughTheRides) {
    LaunchRich();
    Press("ManagementButton");
    Press(HasVariables() ? "StartConstructionFERRIS_WHEELButton" : "BuildFERRIS_WHEELButton");
    ASSERT_TRUE(player->WaitUntil([] { return Market().IsShopBuilt(SecondRide); }, 30));
    // The shop counts as built before its animation is over, and the park can be dragged and
    // tapped reliably only afterwards.
    player->Wait(BuildAnimationSeconds);
    Visit(FirstRide);
    // The first ride has none before it and, with two rides built, the second has none after it,
    // so one arrow is missing at each end.
    EXPECT_FALSE(player->CanTap("PrevRideButton"));

    Press("NextRideButton");
    EXPECT_EQ(UI().GetMenu<RideMenu>().RideId(), SecondRide);
    EXPECT_FALSE(player->CanTap("NextRideButton"));
    player->Hold("UpgradeProductButton", 5);
    const int milestone = Building(SecondRide)->StaticModel()->construction_milestone_levels.First();
    // One comparison covers both ways: with variables the hold must stay below the milestone,
    // without them it must reach or pass it.
    EXPECT_EQ(LevelOf(SecondRide) < milestone, HasVariables()) << "Only constructions make it stop there";
    // The hold came after paging, so an unchanged first ride shows that the buttons act on the
    // ride now shown.
    EXPECT_EQ(LevelOf(FirstRide), 1);
    Picture("SecondRide");

    // If this call did switch the sheet to the first ride, there would be no arrow back and the
    // next press would fail.
    UI().ShowRideMenu(*Building(FirstRide)); // Too late: it is open already.
    Press("PrevRideButton");
    Press("UpgradeProductButton");
    EXPECT_EQ(LevelOf(FirstRide), 2);
}

TEST_F(FacilityMenusTest, OnlyAQueueThatWasPaidIsReported) {
    // Generates the figures anew at each call and picks the count that is kept for the queue's
    // type, so it can be compared before and after a purchase.
    const auto reported = [] {
        const auto figures = Service<IProgressGoalsExtraDataSystem>()->GeneratePersistentData();
        return figures->videoRewardId.GetOr(eVideoType::LEVEL_UP_QUEUE);
    };
    options.startsWithoutVariables = true;
    LaunchRich();
    Level(FirstRide, 50);
    Visit(FirstRide);
    Have(CurrencyIds::Money, 0);

    // Goes straight to the service, so that the purchase is attempted with no money whatever state
    // the button is in.
    Service<IRideMenuUIService>()->UpgradeGenerator(FirstRide, "RIDE_QUEUE");
    EXPECT_EQ(reported(), 0);

    Have(CurrencyIds::Money, Fortune);
    player->Wait(SettleSeconds);
    Press("UpgradeQueueButton");
    EXPECT_EQ(Building(FirstRide)->queueLevel, 1);
    EXPECT_EQ(reported(), 1);
}

TEST_F(FacilityMenusTest, ARideIsFinishedForFreeLevelledWithGemsAndEvolved) {
    LaunchRich();
    Have("discovery_points", 100);
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(SecondRide));
    player->Wait(SettleSeconds);
    Picture("FreeWorks");
    // Serves two checks: finishing for free must leave this number as it is, and the levels bought
    // later must lower it.
    const int gems = Gems();
    Press("CompleteFreeButton");
    EXPECT_EQ(LevelOf(SecondRide), 1);
    EXPECT_EQ(Gems(), gems);
    player->Wait(BuildAnimationSeconds);

    const int milestone = Building(FirstRide)->StaticModel()->construction_milestone_levels.First();
    // Three below the milestone leaves two levels for the gems to buy. With a milestone of 25 the
    // ride would start at 22 and end at 24.
    Level(FirstRide, milestone - 3);
    Visit(FirstRide);
    Picture("GemLevels");
    Press("LevelUpTierButton");
    player->Wait(SettleSeconds);
    EXPECT_EQ(LevelOf(FirstRide), milestone - 1);
    EXPECT_LT(Gems(), gems);
    // One level below the milestone the ordinary upgrade is gone, and only the evolution leads
    // further.
    EXPECT_FALSE(player->CanTap("UpgradeProductButton"));

    Press("EvolveRideButton");
    ASSERT_TRUE(Building(FirstRide)->IsConstructionInProgress());
    Picture("Works");
    Press("CompleteSHOOTING_GALLERYButton");
    player->Wait(SettleSeconds);
    // The evolution itself grants the milestone level, so no upgrade has to be pressed after the
    // works are finished.
    EXPECT_EQ(LevelOf(FirstRide), milestone);
}

TEST_F(FacilityMenusTest, AnEvolutionIsFinishedFromTheSheetAfterAQuestion) {
    LaunchRich();
    Have("discovery_points", 100);
    const int milestone = Building(FirstRide)->StaticModel()->construction_milestone_levels.First();
    Level(FirstRide, milestone - 1);
    Visit(FirstRide);
    Press("EvolveRideButton");
    // Opens the sheet again while the works go on. Finishing from here asks first, whereas the
    // test above presses the button of the same name without this visit and gets no question.
    Visit(FirstRide);
    Press("CompleteSHOOTING_GALLERYButton");
    ASSERT_THAT(player->Menus(), ElementsAre("PurchaseConfirmationMenu", "RideMenu"));
    Picture("Question");
    Press("BuyButton");
    player->Wait(SettleSeconds);
    EXPECT_EQ(LevelOf(FirstRide), milestone);
}

TEST_F(FacilityMenusTest, AllConstructionsAreFinishedAtOnce) {
    LaunchRich();
    Have("discovery_points", 100);
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(SecondRide));
    player->Wait(SettleSeconds);
    // The menu is opened after the construction has started, so that it has something to finish,
    // and it must close by itself once that is done.
    UI().ShowCompleteBuildingRidesMenu();
    player->Wait(SettleSeconds);
    Picture("CompleteAll");
    Press("CompleteAllButton");
    player->Wait(SettleSeconds);
    EXPECT_EQ(LevelOf(SecondRide), 1);
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(FacilityMenusTest, TheBarSpansTheLastTier) {
    Launch();
    const Ref<GeneratorModelBase> ride = Building(FirstRide);
    const auto bar = drive::ParkProbe::ParkContainer().Create<RideProgressBarUIModel>(ride);
    // The last tier begins at level 10, so the bar counts from there: level 30 gives 30 - 10 = 20,
    // and the maximum is the ride's top level less the same 10.
    ride->StaticModel()->bonus_at_level = {1, 10};
    ride->SetTierIndex(1);

    ride->SetLevel(30);
    EXPECT_EQ(bar->CurrentAmount(), 20);
    EXPECT_EQ(bar->MaxAmount(), ride->MaxLevel() - 10);
    ride->SetLevel(ride->MaxLevel());
    EXPECT_EQ(bar->CurrentAmount(), bar->MaxAmount());
}

TEST_P(FacilityMenusBothWaysTest, LanesPlacesGuardsAndStallsAreBought) {
    LaunchRich();
    const IslandStaticModel& island = *Market().CurrentIslandModel()->staticModel;
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);

    Visit(island.security[0]);
    Press("HireLaneButton");
    Press("x5");
    Press("UpgradeAllButton");
    // The second lane has just been hired at level 1, and x5 adds five levels to both with a
    // single press.
    EXPECT_EQ(LevelOf(island.security[0]), 6);
    EXPECT_EQ(LevelOf(island.security[1]), 6);
    player->Hold("UpgradeAllButton", 1);
    // One more purchase would give 6 + 5 = 11, so anything above that shows that the hold has
    // bought at least twice.
    EXPECT_GT(LevelOf(island.security[0]), 11) << "It goes on buying";
    EXPECT_EQ(LevelOf(island.security[1]), LevelOf(island.security[0]));
    Picture("Lanes");
    Press("BackButton");

    const int parkingLevel = Market().GetParkingModel()->TotalEmployees();
    Visit(island.parking);
    Press("UpgradeParkingButton");
    Press("UpgradeGuardsButton");
    EXPECT_EQ(Market().GetParkingModel()->TotalEmployees(), parkingLevel + 1);
    EXPECT_TRUE(Market().GetParkingModel()->securityBought);
    // The guards are bought once and for all, unlike the level of the car park, so their button
    // has to go.
    EXPECT_FALSE(player->CanTap("UpgradeGuardsButton"));
    Picture("Guards");
    Press("BackButton");

    Visit(island.toilet);
    Press("BuyWcButton");
    Press("UpgradeProductButton");
    // Another cubicle and a higher level are separate purchases with counters of their own, and
    // one press of each must move just its own.
    EXPECT_EQ(Building(island.toilet)->employeesBought, 1);
    EXPECT_EQ(LevelOf(island.toilet), 2);
}

TEST_F(FacilityMenusTest, TheGateOpensTheEntranceAndTheSignOfTheCarParkItsSheet) {
    Launch();
    EXPECT_THAT(MenuBehind(*Scenes::FindNode("ParkGate")), ElementsAre("EntryMenu"));
    EXPECT_THAT(MenuBehind(Market().parkingController()->UsageDisplayer()->GetNode()), ElementsAre("ParkingMenu"));
}

TEST_F(FacilityMenusTest, ATapOnTheParkClosesASheetUnlessItIsImpatient) {
    constexpr Vec2 Park{100, 250}; // Another building lies there once the sheet has gone.
    constexpr double ImpatientSeconds = 0.5;
    Launch();
    // The short wait makes the following tap come soon after the sheet has opened. Such a tap must
    // be ignored, or the next press would not find its button.
    Press(FirstRide, ImpatientSeconds);
    player->Tap(Park);
    Press("RideLevelsButton");
    Press("RideLevelsInfoMenu/BackButton", ImpatientSeconds);
    player->Tap(Park);
    player->Wait(SettleSeconds);
    // A drag moves the park and must not count as a tap that closes the sheet.
    player->Drag(Park, Park + Vec2(DragPixels, 0));
    Press("ProfitsButton");
    player->Hold(Park, ImpatientSeconds); // Its breakdown goes before the finger is lifted.
    player->Wait(SettleSeconds);
    EXPECT_THAT(player->Menus(), ElementsAre("RideMenu"));

    // The second tap falls while the sheet is on its way out. It must not reach the building
    // behind and open another sheet.
    player->Tap(Park);
    player->Wait(0.2);
    player->Tap(Park);
    player->Wait(SettleSeconds);
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(FacilityMenusTest, TheEntranceOpensOnTheLaneThatIsNotFinished) {
    LaunchRich();
    // Finishes the first three lanes, so the entrance has to skip them and open on a later one
    // that can still be hired.
    for (int lane = 0; lane < 3; ++lane) {
        const std::string& zone = Market().CurrentIslandModel()->staticModel->security[lane];
        Level(zone, Building(zone)->MaxLevel());
    }
    UI().ShowEntryMenu();
    player->Wait(SettleSeconds);
    EXPECT_TRUE(player->CanTap("HireLaneButton"));
}

TEST_F(FacilityMenusTest, RowsFollowThePlayerToAnotherIsland) {
    LaunchRich();
    const auto stalls = [&] {
        UI().ShowToiletMenu();
        player->Wait(SettleSeconds);
        return UI().CurrentMenu()->GetNode().GetComponentInChildren<GeneratorStatWidget>()->Model();
    };
    // Keeps the model that the row showed on the first island, to be compared with the row's model
    // after the move.
    const Ref<IGeneratorStatWidgetUIModel> atHome = stalls();
    Press("BackButton");
    Market().PayIslandUnlockCostByIslandParkIndex(1, /*forceBuy=*/true);
    player->Wait(15);
    // Menus that greet the player on arrival would otherwise lie over the sheet that is opened
    // next.
    UI().HideAllMenusInstantly();

    EXPECT_NE(stalls(), atHome);
    Have(CurrencyIds::Money, Fortune);
    player->Wait(SettleSeconds);
    Press("BuyWcButton");
    // The changed model alone would not prove much, so the purchase is made as well and must
    // arrive at the toilets of the new island.
    EXPECT_EQ(Building(Market().CurrentIslandModel()->staticModel->toilet)->employeesBought, 1);
}

TEST_F(FacilityMenusTest, TheCameraStaysWhenThereIsNothingToReturnFrom) {
    Launch();
    const Node& camera = Service<CameraMovementController>()->CurrentCamera()->GetNode();
    // The position is read only after the camera has come to rest, because it is compared exactly
    // further down.
    player->Wait(SettleSeconds);
    const Vec3 position = camera.Position();
    const float zoom = Zoom();
    // A zone that does not exist gives the camera nothing to centre on, so the reset that follows
    // must not move it to some remembered place.
    Service<ICameraMenuUIService>()->CenterCameraOnGenerator("NO_SUCH_ZONE", 0.5f);
    Service<ICameraMenuUIService>()->ResetCenterCamera();
    player->Wait(SettleSeconds);
    EXPECT_EQ(camera.Position(), position);
    EXPECT_EQ(Zoom(), zoom);
}

} // namespace
} // namespace game
