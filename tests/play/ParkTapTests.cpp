/*
 * Touches things in a running park and checks what comes of it in the money, the open menus and
 * the models. SetUp() empties the park of people before a test begins, so a change in Money() can
 * be put down to the tap. Things with a named control are tapped by that name, while cars, vans
 * and rides can also be tapped at a world point: LookAt() brings it into view and TapAt() projects
 * it through the camera as it stands then. Models and views are read directly to learn the
 * expected reward beforehand and the new state afterwards.
 */
#include "engine/audio/AudioPlayer.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/BusBoosterSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanStaticModel.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vip/VIPHelicopter.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/NumberUtils.h"
#include "platform/kits/KitLog.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

using testing::StartsWith;

// Waited after a tap on WatchVideoButton, so that the reward has been paid before the money is
// compared.
constexpr double VideoSeconds = 18;

/// What comes to the park and waits for a touch. No visitors come, so that nothing else moves the money.
class ParkTaps : public support::SavedParkTest {
protected:
    void SetUp() override {
        options.variables = {"construction_time=false", "world_map=false"};
        Launch();
        // Stopping the cars does not remove people who are already walking about, so the wait for
        // zero comes second. If they never leave, the fatal failure here keeps the test body from
        // running.
        Market().DisableCarSpawn();
        ASSERT_TRUE(player->WaitUntil([] { return Service<PeopleSystem>()->ActivePeopleCount() == 0; }, 200));
        RaiseGalleryTo(10);
    }

    // The wait is twice the length of the camera's move. A tap projected while the camera still
    // moves would land beside its target.
    void LookAt(Vec3 point) {
        Service<CameraMovementController>()->FocusOnWorldPointAnimated(point, 0.1f);
        player->Wait(0.2);
    }

    /// Looks once a second, as finding the controls is slow.
    void TapWhenItShows(const std::string& name, int mostSeconds) {
        // Running out of time is no failure here: the tap below is tried all the same. With
        // mostSeconds at 5 there are up to five waits of a second, plus one more for the control
        // to settle.
        for (int second = 0; second < mostSeconds && !player->CanTap(name); ++second) {
            player->Wait(1);
            if (player->Menus().Contains("NoAdsMenu")) {
                player->Back(); // It comes up by itself.
            }
        }
        player->Wait(1);
        player->Tap(name);
        player->Wait(1);
    }

    void TapAt(Vec3 point) {
        const Vec2 onScreen = Camera::Main()->WorldToScreenPoint(point);
        // The projected y counts from the opposite edge to the one that taps count from. On a
        // screen 640 high, a projected y of 600 is tapped at 40.
        player->Tap(Vec2(onScreen.x, Screen::Size().y - onScreen.y));
        player->Wait(1);
    }

    /// Has one drive to its bay, and taps it.
    Ref<CarController> MeetAnInvestorsCar() {
        const Ref<CarController> car = Market().CreateVIPCarWithPeople(1);
        // An EXPECT, since the ASSERT macros cannot be used in a function that returns a value.
        // The position is read only after parking, as the car moves until then.
        EXPECT_TRUE(player->WaitUntil([&] { return car->View()->IsParkingFinished(); }, 60));
        LookAt(car->View()->VisualWorldPoint());
        Picture("InvestorsCar");
        TapAt(car->View()->VisualWorldPoint() + Vec3(0, 1, 0));
        Picture("InvestorsOffer");
        // Lets the caller read the passenger's reward, or see that the view is gone while the
        // controller is still held.
        return car;
    }

    // Needs a music player that has a clip, as neither is checked for null.
    static std::string Music() {
        return Service<AudioSystem>()->GetAudioPlayers(AudioSystem::eCategory::Music).First()->clip->Name();
    }
};

TEST_F(ParkTaps, AVaultTakesThemOnlyWhileItIsFullAndInView) {
    constexpr const char* Wheel = "FERRIS_WHEEL";
    Market().GetGeneratorModel(Wheel)->SetLevel(20);
    // The level is set before the relaunch, so that the park comes up with the wheel already at
    // 20. The model is then looked up again rather than kept from before.
    Relaunch();
    const auto wheel = Market().GetGeneratorModel(Wheel).Cast<GeneratorModelCommon>();
    // Setting the state by hand spares the wait until the vault has filled.
    wheel->vaultState = eGeneratorVaultState::WAITING_FOR_COLLECT;
    player->Wait(2);
    EXPECT_FALSE(player->CanTap("Vault")) << "The HUD covers it";
    // Shifts the view by 100 across and 220 along y, which brings the vault out from under the
    // HUD.
    player->Drag({330, 300}, {230, 520});
    player->Wait(2);
    ASSERT_TRUE(player->CanTap("Vault"));

    const Node& bag = *Market().FindView(Wheel)->VisualElement()->FindDescendant("Vault")->FindDescendant("Content");
    Service<GalvoraUISystem>()->ShowRideMenu(*wheel);
    player->Wait(1);
    // The bag must be invisible and not merely out of reach, so its alpha is read from the node
    // found before the menu opened.
    EXPECT_EQ(CanvasGroup::AlphaAt(bag), 0) << "It calls for a tap that the open menu keeps from it";
    player->Back();
    player->Wait(1);

    player->Tap("Vault");
    player->Wait(2);
    // The state going from WAITING_FOR_COLLECT back to GENERATING is the proof that the vault took
    // the tap.
    EXPECT_EQ(wheel->vaultState, eGeneratorVaultState::GENERATING);
    EXPECT_FALSE(player->CanTap("Vault")) << "The taps are the wheel's again";
}

TEST_F(ParkTaps, AVanPaysOnce) {
    const Ref<MoneyVanSystem> vans = Service<MoneyVanSystem>();
    ASSERT_TRUE(player->WaitUntil([&] { return vans->IsAnyMoneyVanActive(); }, 300)) << "no van has come by itself";
    const Ref<MoneyVanView> van = vans->GetFirstUsedView();
    player->Wait(7);
    LookAt(van->VisualWorldPoint());
    // Worked out before the taps from the current production: 20 a second with a multiplier of 30
    // would make 600.
    const double reward = Market().CurrentIslandModel()->TotalProductionPerSecond() * van->Model()->Multiplier;
    const double before = Money();

    player->Tap("Van");
    // Follows with no wait between, to catch a van that could still be collected in that moment. A
    // second payment would leave the money at twice the reward above the start.
    player->Tap("Van");
    // With a reward of 0 the comparison below would hold even if the van paid nothing.
    EXPECT_GT(reward, 0);
    EXPECT_NEAR(Money(), before + reward, 0.01);
}

TEST_F(ParkTaps, AVanPaysBesideASheetWhichStaysOpen) {
    const Ref<MoneyVanView> van = Service<MoneyVanSystem>()->SpawnVan();
    player->Wait(7);
    Service<GalvoraUISystem>()->ShowRideMenu(*Market().GetGeneratorModel(Gallery));
    player->Wait(2);
    // Aims 9 units below the van, measured along the camera's up direction, so that the van stands
    // above the middle of the screen and clear of the open sheet.
    LookAt(van->VisualWorldPoint() - Camera::Main()->GetNode().Up() * 9.0f);
    const double before = Money();
    player->Tap("Van");
    player->Wait(1);
    EXPECT_GT(Money(), before);
    // ElementsAre wants exactly this list, so the tap may neither close the sheet nor open another
    // menu.
    EXPECT_THAT(player->Menus(), testing::ElementsAre("RideMenu"));
}

TEST_F(ParkTaps, OfTwoVansTheTappedOnePays) {
    const Ref<MoneyVanSystem> vans = Service<MoneyVanSystem>();
    const Ref<MoneyVanView> front = vans->SpawnVan();
    const Ref<MoneyVanView> behind = vans->SpawnVan();
    player->Wait(7);
    LookAt(behind->VisualWorldPoint());
    const Vec3 roof(0, 1.7f, 0);
    // Aimed at the roof of the van behind, where the one in front could wrongly catch the tap. A
    // van that has been collected is no longer interactable, which tells which of the two took it.
    TapAt(behind->VisualWorldPoint() + roof);
    EXPECT_FALSE(behind->IsInteractable());
    EXPECT_TRUE(front->IsInteractable());
    // The camera has not been moved for this van: TapAt() projects its roof from the view centred
    // on the other one.
    TapAt(front->VisualWorldPoint() + roof);
    EXPECT_FALSE(front->IsInteractable());
}

TEST_F(ParkTaps, ARideAnswersFromItsTopToItsFence) {
    constexpr const char* Wheel = "FERRIS_WHEEL";
    Market().GetGeneratorModel(Wheel)->SetLevel(20);
    Relaunch();
    const Vec3 place = Market().FindController(Wheel)->View()->GetNode().Position();
    // The first offset is high above the middle of the ride, the second low and out to one side.
    // Both have to open the same menu.
    for (const Vec3 part : {Vec3(0, 8.5f, 0), Vec3(-5.9f, 0.6f, -2)}) {
        LookAt(place);
        TapAt(place + part);
        // As gives null for a menu of another kind. The height printed with a failure tells which
        // of the two points missed.
        const Ref<RideMenu> menu = Service<GalvoraUISystem>()->CurrentMenu().As<RideMenu>();
        ASSERT_TRUE(menu) << part.y;
        EXPECT_EQ(menu->RideId(), Wheel) << part.y;
        CloseMenus();
    }
}

TEST_F(ParkTaps, AHelicopterPaysWhatItsPopupShowsAndFliesOff) {
    // Set before the helicopter is made, so that its offer is cash, which Money() can measure.
    Service<MarketGameStaticModel>()->MoneyVans().At("VIP")->cashProbability = 100;
    const Ref<VIPSystem> investors = Service<VIPSystem>();
    // One that is already there may have been made with the former probability, so it is replaced.
    investors->DestroyHelicopter();
    investors->CreateHelicopter();
    LookAt(investors->CurrentHelicopter()->GetNode().Position());
    const double reward = investors->GetCurrentHelicopterMoneyReward(true);
    const double before = Money();

    player->Wait(8);
    TapWhenItShows("Helicopter", 5);
    EXPECT_TRUE(player->Shows(NumberUtils::ToReadableValue(reward)));
    player->Tap("WatchVideoButton");
    player->Wait(VideoSeconds);
    EXPECT_DOUBLE_EQ(Money(), before + reward);
    EXPECT_FALSE(player->CanTap("VipRewardButton"));
    // The zone becoming available again shows that the helicopter has left, not just that its
    // button is gone.
    EXPECT_TRUE(player->WaitUntil([&] { return investors->IsVIPZoneAvailable(); }, 12));
}

TEST_F(ParkTaps, AnInvestorsCarPaysWhatItsPopupShowsAndMakesWayForTheHelicopter) {
    Service<MarketGameStaticModel>()->MoneyVans().At("VIP")->cashProbability = 100;
    // Serves both cars: the refused one must leave the money exactly as it was, so the second is
    // measured from the same amount.
    const double before = Money();
    const Ref<CarController> unwanted = MeetAnInvestorsCar();
    player->Back();
    player->Wait(10);
    // The test still holds the controller, so an empty view means that the car itself has been
    // removed.
    EXPECT_FALSE(unwanted->View());
    EXPECT_EQ(Money(), before);

    const Ref<CarController> car = MeetAnInvestorsCar();
    // The offer belongs to the passenger, not to the car, so the amount is read from the first
    // person inside.
    const double reward = car->Model()->peopleInside.First()->GetModel()->vipRewardAmount;
    EXPECT_GT(reward, 0);
    EXPECT_TRUE(player->Shows(NumberUtils::ToReadableValue(reward)));
    player->Tap("WatchVideoButton");
    player->Wait(VideoSeconds + 10);
    EXPECT_DOUBLE_EQ(Money(), before + reward);
    EXPECT_EQ(Service<PeopleSystem>()->ActivePeopleCount(), 0);

    const Ref<VIPSystem> investors = Service<VIPSystem>();
    // Makes the next visit due at once. The zone can then become occupied only if the car that was
    // paid for has given it up.
    investors->ElapsedTimeSinceLastVIPSpawn = investors->NextVIPSpawnDelay;
    EXPECT_TRUE(player->WaitUntil([&] { return !investors->IsVIPZoneAvailable(); }, 60));
}

TEST_F(ParkTaps, EachBoosterIsOfferedInTurnAndActsOnce) {
    const Ref<BoostersSystem> boosters = Service<BoostersSystem>();
    Market().SetStatistic("ATTENDEDCUSTOMERS_TOTAL", 1000);
    // Pairs each kind with a check of its own effect, so that a booster which is used up without
    // doing anything fails.
    const Map<BoosterType, std::function<bool()>> effects{
        {BoosterType::Visitors, [] { return Service<IBusBoosterSystem>()->IsBoosterActive(); }},
        {BoosterType::Attractions, [] { return Market().FindModel(Gallery)->IsBoosted(); }},
        {BoosterType::Entrances, [] { return Market().FindModel("SECURITY1")->IsBoosted(); }},
        {BoosterType::X2, [] { return Service<IVipCampaignService>()->IsVipCampaignActive(); }}};

    // One kind may come twice before another comes once, and then it takes a video.
    Map<BoosterType, int> taken;
    // Ends early once all four kinds have been taken. The limit of 20 offers keeps a kind that
    // never comes from holding the test up for good, and the count after the loop reports it.
    for (int offer = 0; offer < 20 && taken.Count() < effects.Count(); ++offer) {
        TapWhenItShows("BoosterButton", 300);
        // The button does not tell its kind, so the kind is found by asking which one is available
        // now.
        const BoosterType type =
            effects.Keys().FindOrDefault([&](BoosterType each) { return boosters->IsBoosterAvailable(each); });
        if (boosters->GetBoosterPremiumPrice(type) > 0) { // The double-decker costs gems.
            player->Back();
            player->Wait(40);
            continue;
        }
        player->Tap("WatchVideoButton");
        EXPECT_TRUE(player->WaitUntil([&] { return !boosters->IsBoosterAvailable(type); }, 20));
        EXPECT_TRUE(player->WaitUntil(effects.At(type), 20));
        // A kind not met before starts at 0, so its first video expects 1 and a repeat of it
        // expects 2.
        EXPECT_EQ(boosters->BoostersWatched(type), ++taken.GetOrAdd(type));
    }
    EXPECT_EQ(taken.Count(), effects.Count());
    for (const std::string step : {"Shown", "Video Watched"}) {
        EXPECT_FALSE(platform::KitLog::Lines("events.SendDesign [\"Boosters:X2:" + step).IsEmpty()) << step;
    }
}

TEST_F(ParkTaps, AnEvolutionIsShownAndEachIslandHasItsOwnMusic) {
    Market().BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(3);
    EXPECT_TRUE(player->Shows("Haunted House"));
    // Nothing can be tapped while the new park is being presented, which is why ContinueButton has
    // to be waited for below.
    EXPECT_THAT(player->Controls(), testing::IsEmpty());
    EXPECT_EQ(Music(), "prestige_music");

    TapWhenItShows("ContinueButton", 10);
    EXPECT_FALSE(player->Shows("Haunted House"));
    // SetUp() raised the gallery to 10, so 1 shows that the evolution started it afresh.
    EXPECT_EQ(LevelOf(Gallery), 1);
    // Compared by its beginning, unlike the evolution's music, so that clips which share the
    // island's prefix all pass.
    EXPECT_THAT(Music(), StartsWith("market_music"));

    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    TapWhenItShows("ContinueButton", 15);
    EXPECT_THAT(Music(), StartsWith("water_music"));
    // The island must be remembered across a start, and its music with it.
    Relaunch();
    EXPECT_THAT(Music(), StartsWith("water_music"));

    Market().ChangeIsland("main", true);
    AwaitOtherPark();
    player->Wait(2);
    EXPECT_THAT(Music(), StartsWith("market_music"));
}

} // namespace
} // namespace game
