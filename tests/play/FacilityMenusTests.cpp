#include "engine/render/Camera.h"
#include "game/kernel/cameras/CameraMovementController.h"
#include "game/kernel/cameras/CameraZoomController.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/facilities/FacilityPreviews.h"
#include "game/ui/facilities/camera/ICameraMenuUIService.h"
#include "game/ui/facilities/ride/RideMenu.h"
#include "game/ui/facilities/ride/RideProgressBarWidget.h"
#include "game/ui/facilities/widgets/GeneratorStatWidget.h"
#include "game/ui/hud/main/MainMenu.h"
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

class FacilityMenusTest : public support::PlayTest {
protected:
    static MarketSystem& Market() { return *Service<MarketSystem>(); }
    static GalvoraUISystem& UI() { return *Service<GalvoraUISystem>(); }
    static Ref<GeneratorModelBase> Building(const std::string& zone) { return Market().FindModel(zone); }
    static float Zoom() { return Service<CameraZoomController>()->CurrentZoomFactor(); }
    static void Have(const std::string& currency, double amount) {
        Service<ICurrenciesSystem>()->SetAmount(currency, amount);
    }

    static void Level(const std::string& zone, int level) {
        ASSERT_TRUE(Market().TryToLevelUpGenerator(zone, true, true, 0, level - Building(zone)->Level()));
    }

    void LaunchRich() {
        Launch();
        Have(CurrencyIds::Money, Fortune);
        player->Wait(SettleSeconds);
    }

    void Press(const std::string& name) {
        player->Tap(name);
        player->Wait(SettleSeconds);
    }

    /// Brings a building into view, and taps it.
    void Visit(const std::string& zone) {
        LookAt(zone);
        Press(zone);
    }

    void LookAt(const std::string& zone) {
        Service<ICameraMenuUIService>()->CenterCameraOnGenerator(zone, 0.5f);
        Service<ICameraMenuUIService>()->ResetCenterCamera();
        player->Wait(SettleSeconds);
    }

    void Picture(const std::string& name) {
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            player->Shot(fmt::format("{}/{}.png", folder, name));
        }
    }
};

TEST_F(FacilityMenusTest, ARideIsLevelledByHoldingAndTheCameraComesBack) {
    LaunchRich();
    const float zoom = Zoom();
    Visit(FirstRide);
    ASSERT_THAT(player->Menus(), ElementsAre("RideMenu"));
    EXPECT_FALSE(UI().GetMainMenu().IsVisible());
    EXPECT_NE(Zoom(), zoom);

    player->Hold("UpgradeProductButton", 3);
    const int level = LevelOf(FirstRide);
    EXPECT_GT(level, 10);
    EXPECT_LT(Money(), Fortune);
    Press("UpgradeSpeedButton");
    Press("UpgradeCapacityButton");
    EXPECT_EQ(Building(FirstRide)->SpeedLevel(), 2);
    EXPECT_EQ(Building(FirstRide)->employeesBought, 1);
    EXPECT_EQ(LevelOf(FirstRide), level);
    EXPECT_TRUE(player->Shows(fmt::format("Level {}", level)));

    Press("RideLevelsButton");
    EXPECT_THAT(player->Menus(), ElementsAre("RideLevelsInfoMenu", "RideMenu"));
    Press("RideLevelsInfoMenu/CloseButton");
    Press("CloseButton");
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_TRUE(UI().GetMainMenu().IsVisible());
    EXPECT_EQ(Zoom(), zoom);
}

TEST_F(FacilityMenusTest, WithoutVariablesTheArrowsPageThroughRidesThatHaveQueues) {
    options.startsWithoutVariables = true;
    LaunchRich();
    Level(SecondRide, 1);
    player->Wait(BuildAnimationSeconds);
    Visit(FirstRide);
    EXPECT_FALSE(player->CanTap("PrevRideButton"));

    Press("NextRideButton");
    EXPECT_EQ(UI().GetMenu<RideMenu>().RideId(), SecondRide);
    EXPECT_FALSE(player->CanTap("NextRideButton"));
    player->Hold("UpgradeProductButton", 5);
    EXPECT_GT(LevelOf(SecondRide), Building(SecondRide)->StaticModel()->construction_milestone_levels.First());
    Press("UpgradeQueueButton");
    EXPECT_EQ(Building(SecondRide)->queueLevel, 1);
    EXPECT_EQ(LevelOf(FirstRide), 1);
    Picture("SecondRide");

    Press("PrevRideButton");
    Press("UpgradeProductButton");
    EXPECT_EQ(LevelOf(FirstRide), 2);
}

TEST_F(FacilityMenusTest, ARideIsFinishedForFreeLevelledWithGemsAndEvolved) {
    LaunchRich();
    Have("discovery_points", 100);
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(SecondRide));
    player->Wait(SettleSeconds);
    Picture("FreeWorks");
    const int gems = Gems();
    Press("CompleteFreeButton");
    EXPECT_EQ(LevelOf(SecondRide), 1);
    EXPECT_EQ(Gems(), gems);
    player->Wait(BuildAnimationSeconds);

    const int milestone = Building(SecondRide)->StaticModel()->construction_milestone_levels.First();
    Level(SecondRide, milestone - 3);
    Visit(SecondRide);
    Picture("GemLevels");
    Press("LevelUpTierButton");
    player->Wait(SettleSeconds);
    EXPECT_EQ(LevelOf(SecondRide), milestone - 1);
    EXPECT_LT(Gems(), gems);
    EXPECT_FALSE(player->CanTap("UpgradeProductButton"));

    Press("EvolveRideButton");
    ASSERT_TRUE(Building(SecondRide)->IsConstructionInProgress());
    Picture("Works");
    Press("CompleteFERRIS_WHEELButton");
    player->Wait(SettleSeconds);
    EXPECT_EQ(LevelOf(SecondRide), milestone);
}

TEST_F(FacilityMenusTest, AnEvolutionIsFinishedFromTheSheetAfterAQuestion) {
    LaunchRich();
    Have("discovery_points", 100);
    const int milestone = Building(FirstRide)->StaticModel()->construction_milestone_levels.First();
    Level(FirstRide, milestone - 1);
    Visit(FirstRide);
    Press("EvolveRideButton");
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
    ride->StaticModel()->bonus_at_level = {1, 10};
    ride->SetTierIndex(1);

    ride->SetLevel(30);
    EXPECT_EQ(bar->CurrentAmount(), 20);
    EXPECT_EQ(bar->MaxAmount(), ride->MaxLevel() - 10);
    ride->SetLevel(ride->MaxLevel());
    EXPECT_EQ(bar->CurrentAmount(), bar->MaxAmount());
}

TEST_F(FacilityMenusTest, LanesPlacesGuardsAndStallsAreBought) {
    LaunchRich();
    const IslandStaticModel& island = *Market().CurrentIslandModel()->staticModel;
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);

    Visit(island.security[0]);
    Press("HireLaneButton");
    Press("x5");
    Press("UpgradeAllButton");
    EXPECT_EQ(LevelOf(island.security[0]), 6);
    EXPECT_EQ(LevelOf(island.security[1]), 6);
    Picture("Lanes");
    Press("CloseButton");

    const int parkingLevel = Market().GetParkingModel()->TotalEmployees();
    Visit(island.parking);
    Press("UpgradeParkingButton");
    Press("UpgradeGuardsButton");
    EXPECT_EQ(Market().GetParkingModel()->TotalEmployees(), parkingLevel + 1);
    EXPECT_TRUE(Market().GetParkingModel()->securityBought);
    EXPECT_FALSE(player->CanTap("UpgradeGuardsButton"));
    Picture("Guards");
    Press("CloseButton");

    Visit(island.toilet);
    Press("BuyWcButton");
    Press("UpgradeProductButton");
    EXPECT_EQ(Building(island.toilet)->employeesBought, 1);
    EXPECT_EQ(LevelOf(island.toilet), 2);
}

TEST_F(FacilityMenusTest, RowsFollowThePlayerToAnotherIsland) {
    LaunchRich();
    const auto stalls = [&] {
        UI().ShowToiletMenu();
        player->Wait(SettleSeconds);
        return UI().CurrentMenu()->GetNode().GetComponentInChildren<GeneratorStatWidget>()->Model();
    };
    const Ref<IGeneratorStatWidgetUIModel> atHome = stalls();
    Press("CloseButton");
    Market().PayIslandUnlockCostByIslandParkIndex(1, /*forceBuy=*/true);
    player->Wait(15);
    UI().HideAllMenusInstantly();

    EXPECT_NE(stalls(), atHome);
    Have(CurrencyIds::Money, Fortune);
    player->Wait(SettleSeconds);
    Press("BuyWcButton");
    EXPECT_EQ(Building(Market().CurrentIslandModel()->staticModel->toilet)->employeesBought, 1);
}

TEST_F(FacilityMenusTest, TheCameraStaysWhenThereIsNothingToReturnFrom) {
    Launch();
    const Node& camera = Service<CameraMovementController>()->CurrentCamera()->GetNode();
    player->Wait(SettleSeconds);
    const Vec3 position = camera.Position();
    const float zoom = Zoom();
    LookAt("NO_SUCH_ZONE");
    EXPECT_EQ(camera.Position(), position);
    EXPECT_EQ(Zoom(), zoom);
}

} // namespace
} // namespace game
