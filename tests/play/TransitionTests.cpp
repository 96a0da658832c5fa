// What must hold while the park starts, builds and evolves.

#include "engine/render/Camera.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/server/ErrorCodes.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

using testing::Contains;
using testing::ElementsAre;
using testing::Not;

class Transitions : public support::SavedParkTest {};

TEST_F(Transitions, TheBackKeyAsksNothingUnderTheSplash) {
    Start();
    // The key is pressed over and over until the park can be played, since a question might come
    // up at any stage of the start.
    while (!drive::ParkProbe::IsPlayable()) {
        player->Back();
        ASSERT_THAT(player->Menus(), ElementsAre());
    }
}

TEST_F(Transitions, EachEvolutionKeepsTheCameraOnAndIgnoresTheBackKey) {
    Launch();
    for (const int evolution : {1, 2}) {
        // It is closed on the way, and ends the lock.
        Service<GalvoraUISystem>()->Popups->ShowLabelPopup("UI_NO_TRUCK_TITLE", "UI_NO_TRUCK_DESCRIPTION");
        player->Wait(1);
        Market().BuyEvolution(evolution, /*forceBuy=*/true);
        player->Wait(0.1);
        // Without this check an animation that never began would skip the loop below, and the test
        // would pass without looking at anything.
        ASSERT_TRUE(Service<GameplaySystem>()->IsEvolutionAnimationActive());
        // Fetched once, before the loop, so that it is this very camera that has to stay on.
        const Ref<Camera> camera = Camera::Main();
        while (Service<GameplaySystem>()->IsEvolutionAnimationActive()) {
            ASSERT_TRUE(camera->GetNode().IsActiveInHierarchy());
            ASSERT_THAT(player->Menus(), Not(Contains("BinaryChoicePopup")));
            player->Back();
        }
        // The animation is over but the welcome is not open yet. In this gap nothing in the park
        // may be open to a tap, and the back key must still ask nothing.
        while (player->Menus().IsEmpty()) {
            ASSERT_THAT(player->Objects(), testing::IsEmpty()) << "A tap would open a menu under the welcome";
            player->Back();
        }
        EXPECT_THAT(player->Menus(), Not(Contains("BinaryChoicePopup")));
        player->Wait(3);
        // Closes the welcome and whatever follows it, at most five menus, so that the next
        // evolution starts from an open park.
        for (int tries = 0; tries < 5 && !player->Menus().IsEmpty(); ++tries) {
            player->Back();
            player->Wait(2);
        }
    }
}

TEST_F(Transitions, AnEvolutionsMoneyReachesTheCounterWhenItsWelcomeIsClosed) {
    options.variables = {"world_map=false"};
    showsSales = true;
    Launch();
    // The part of the money that the player has but the counter does not show yet.
    const auto heldBack = [] { return Service<IResourcesCacheService>()->GetCachedAmount("MONEY"); };
    Market().BuyEvolution(1, /*forceBuy=*/true);
    ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("ContinueButton"); }, 20));
    EXPECT_GT(heldBack(), 0);
    player->Tap("ContinueButton");
    // The amount is a fraction that runs down, so almost nothing is accepted in place of exactly
    // zero.
    EXPECT_TRUE(player->WaitUntil([&] { return heldBack() < 0.01; }, 10));
    // Opens and closes the office twice: after 2 seconds no offer may follow, after 20 more the
    // pack has to.
    for (const double secondsOfPlay : {2, 20}) {
        player->Wait(secondsOfPlay);
        EXPECT_THAT(player->Menus(), ElementsAre());
        Press("ManagementButton");
        player->Back();
        player->Wait(1);
        EXPECT_EQ(player->Shows("Welcome Pack"), secondsOfPlay == 20) << "An offer lets the player look round first";
    }
}

TEST_F(Transitions, AnOfferThatAJourneyOvertakesDoesNotComeUnderItsWelcome) {
    constexpr double Day = 86400;
    options.steppedClockStart = 1745222400; // A Monday, so that midweek deals are on at the return.
    Launch();
    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    // The first visit to the new park is played through here, so that its greetings do not mix
    // with those of the return.
    AwaitOtherPark();
    Press("NextButton");
    Press("ContinueButton");

    showsSales = true;
    // Two days after the Monday it is Wednesday.
    Relaunch(2 * Day);
    Press("ContinueButton");
    // Goes on without settling, so the map below is opened before the next greeting can come up.
    Press("ClaimDailyPrizeButton", /*settleSeconds=*/0);
    Press("WorldEvolutionTrackButton", 3); // Until the map closes, the next greeting waits for it.
    Press("IslandButton");
    Press("EnterButton");
    ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("ContinueButton"); }, 20));
    // Exactly this one menu: an offer that had been due before the journey would be listed beside
    // it.
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
}

TEST_F(Transitions, APurchaseThatArrivesDuringAJourneyLeavesNothingOfTheOldPark) {
    Launch();
    player->Wait(20);
    const Node& whitePanel = *Service<GalvoraUISystem>()->GetNode().Find("WhitePanel");
    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    // Goes there and back again, so each park is once the one that is left.
    for (const char* island : {"water", "main"}) {
        Market().ChangeIsland(island, /*sameSession=*/true);
        ASSERT_TRUE(player->WaitUntil([] { return Service<GameplaySystem>()->IsChangingIsland(); }, 1));
        Market().RefreshMarketVisuals(); // As a pack's delivery does.
        // Taken while the change is under way, when the current island is still the one being
        // left. Holding it lets the next line watch its controllers go.
        const Ref<IslandModel> old = Market().CurrentIslandModel();
        ASSERT_TRUE(player->WaitUntil([&] { return old->generatorControllers.IsEmpty(); }, 2));
        // The old park has just been emptied, and the white panel must cover it almost fully by
        // then.
        EXPECT_GT(CanvasGroup::AlphaAt(whitePanel), 0.9f) << "The old park goes unseen";
        // Presses the back key for as long as the panel is up, or until the new park's first menu
        // opens.
        while (whitePanel.IsActiveSelf() && player->Menus().IsEmpty()) {
            player->Back();
        }
        EXPECT_THAT(player->Menus(), Not(Contains("BinaryChoicePopup"))) << "Nobody asks whether to leave the game";
        ASSERT_TRUE(player->WaitUntil([] { return drive::ParkProbe::IsPlayable(); }, 30));
        player->Wait(30);
        for (int tries = 0; tries < 5 && !player->Menus().IsEmpty(); ++tries) {
            player->Back();
            player->Wait(2);
        }
    }
    // Half a minute of play in each park gives leftovers of the old one time to cause a fault, and
    // none may have been noted.
    EXPECT_THAT(Faults::Take(), testing::IsEmpty());
}

TEST_F(Transitions, TheGameCanBeLeftWhileAJourneyLoads) {
    Launch();
    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    Market().ChangeIsland("water", /*sameSession=*/true);
    const Ref<MarketModel> old = Market().Model();
    // The model is replaced in the middle of the journey, and that is the moment at which the game
    // is left.
    ASSERT_TRUE(player->WaitUntil([&] { return Market().Model() != old; }, 20));
    CrashFor(5); // What would keep the park alive fails the test.
    Launch();
    // The next start has to find the player on the new island, although the journey was never
    // finished.
    EXPECT_EQ(player->State()["island"].AsText(), "water");
}

TEST_F(Transitions, AFirstBuildThatEndsWithTheOfficeOpenCompletesItsQuest) {
    Launch();
    RaiseGalleryTo(2);
    Press("ClaimButton"); // Its quest is then open, also if another one comes before it.
    Market().AddMoneyAmount(1e6, "main", {});
    Service<ICurrenciesSystem>()->Add("discovery_points", 100, {"TEST"});
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction("FERRIS_WHEEL"));
    player->Wait(3);
    // The office is opened while the building is still under way, so the end of the construction
    // falls behind an open menu.
    player->Tap("ManagementButton");
    ASSERT_TRUE(player->WaitUntil([&] { return LevelOf("FERRIS_WHEEL") == 1; }, 60));
    player->Wait(8);
    // Only with a menu open: in the bare park the back key would ask whether to leave the game and
    // cover the button.
    if (!player->Menus().IsEmpty()) {
        player->Back();
    }
    player->Wait(4);
    // The reward can be claimed, so the quest noticed the building although the office hid it.
    EXPECT_TRUE(player->CanTap("ClaimButton"));
}

TEST_F(Transitions, TheMaintenancePopupComesOverTheErrorOfAClaimAndStays) {
    Launch();
    RaiseGalleryTo(2);
    // The claim alone is refused, so its own error and the notice of maintenance come up together.
    player->Server().RefuseNext("Quests/Claim", ErrorCodes::ServerUnderMaintenance);
    Press("ClaimButton");
    EXPECT_THAT(player->Menus(), ElementsAre("MaintenanceMenu", "LabelPopup"));
    // The back key may close neither of the two, so the same list is expected again.
    player->Back();
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("MaintenanceMenu", "LabelPopup"));

    player->Tap("AcceptButton");
    // Accepting starts the game again, and both menus have to be gone in the new park.
    AwaitOtherPark();
    player->Wait(5);
    EXPECT_THAT(player->Menus(), ElementsAre());
}

TEST_F(Transitions, TheGallerysMilestoneShowsItsConstruction) {
    Launch();
    RaiseGalleryTo(24);
    Service<IConstructionTimeSystem>()->StartConstruction(Gallery, 0, 20, 1);
    player->Wait(2);
    // The construction takes 20 seconds and 2 have passed, so 18 are left to show.
    EXPECT_TRUE(player->Shows("Shooting Gallery") && player->Shows("18s"));
}

TEST_F(Transitions, CarsBringVisitorsWhoPayForParkingAndAreCountedAtTheEntrance) {
    Launch();
    const double money = Money();
    // Waits for the first rise only. The visitors are still on their way to the entrance then,
    // which is why the count below has to be zero.
    ASSERT_TRUE(player->WaitUntil([&] { return Money() > money; }, 60));
    EXPECT_GT(player->State()["cars"].AsInt(), 0);
    EXPECT_EQ(Market().GetStatistic("CUSTOMERS_ENTERED"), 0) << "the first money is the car park's";
    EXPECT_TRUE(player->WaitUntil([&] { return Market().GetStatistic("CUSTOMERS_ENTERED") > 0; }, 60));
}

} // namespace
} // namespace game
