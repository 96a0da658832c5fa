/*
 * Launches the game with chosen tutorials and plays them the way a player would, following their
 * hands and buttons to the end. Each test brings the park into the state that a tutorial waits
 * for, usually by forcing an evolution, then calls Nudge and compares the names that FollowAll
 * returns, in order. Many end by checking that the player is free again, since a tutorial that
 * leaves the screen blocked would stop the game. Options and variables have to be set before the
 * launch, because they are read by the game that it starts.
 */
#include "backend/LocalServer.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/Text.h"
#include "game/base/data/user/UserModel.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/FirstSession.h"
#include "support/ManagerCaps.h"
#include "support/TutorialTest.h"

namespace game {
namespace {

using enum ETutorial;
using testing::ElementsAre;

class FeatureTutorials : public support::TutorialTest {
protected:
    void CloseMenus() {
        // Stops as soon as a tutorial plays, because going back would interfere with it. The limit
        // of eight ends the loop when menus keep coming.
        for (int menus = 0; menus < 8 && Playing().empty() && !player->Menus().IsEmpty(); ++menus) {
            player->Back();
            player->Wait(2);
        }
    }
};

TEST_F(FeatureTutorials, TheArcadeAndEachOfItsGamesAreExplained) {
    constexpr int SaturdayNoon = 1745064000;
    // The clock is fixed before the launch, so what the arcade offers does not depend on the day
    // on which the test runs.
    options.steppedClockStart = SaturdayNoon;
    options.variables = {"arcade_center_evolution=0"};
    LaunchWithOnly({ArcadeCenter, MinigameDucks, MinigamePachinko, MinigamePirates, MinigameEventPrize});
    player->Wait(5);
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("ArcadeCenter"));
    EXPECT_THAT(player->Menus(), ElementsAre("ArcadeCenterMenu"));

    // Pachinko comes last because its game has to be still open for the loop that plays for the
    // event's prize.
    for (const std::string game : {"Ducks", "Pirates", "Pachinko"}) {
        SCOPED_TRACE(game);
        CloseMenus();
        Press("ArcadeButton");
        // The entries are named in capitals, so Ducks is looked for as DUCKS/PlayButton.
        const std::string play = ToUpper(game) + "/PlayButton";
        for (int swipe = 0; swipe < 12 && !player->CanTap(play); ++swipe) {
            player->Drag({270, 400}, {270, 220});
            player->Wait(0.5);
        }
        Press(play);
        Press("PlayAgainButton");
        // Only the first name is compared, as another of the launched tutorials may follow in the
        // same go.
        EXPECT_EQ(FollowAll().First(), "Minigame" + game);
        ExpectThePlayerIsFree();
    }

    // The prize depends on where the balls fall, so the number of rounds is not known. Each round
    // taps whichever of the controls is there, be it a drop, a result to dismiss or another game,
    // and follows the lesson if it has begun.
    for (int ball = 0; ball < 60 && !Tutorials().IsCompleted(MinigameEventPrize); ++ball) {
        for (const char* control : {"Drop3/DropButton", "TapArea", "PlayAgainButton"}) {
            if (player->CanTap(control)) {
                player->Tap(control);
            }
        }
        player->Wait(2);
        FollowAll();
    }
    EXPECT_TRUE(Tutorials().IsCompleted(MinigameEventPrize));
    ExpectThePlayerIsFree();
}

TEST_F(FeatureTutorials, TheFirstOrderIsTaken) {
    options.variables = {"orders=true"};
    LaunchWithOnly({Orders});
    Market().BuyEvolution(3, /*forceBuy=*/true);
    AwaitOtherPark();
    SitThroughTheWelcome();
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("Orders"));
    EXPECT_TRUE(Service<IOrderSystem>()->IsAnyOrderInProgress());
    ExpectThePlayerIsFree();
}

/// With the event's hub, or with its older menus.
class EventTutorials : public FeatureTutorials, public testing::WithParamInterface<bool> {
protected:
    static bool HasHub() { return GetParam(); }

    // The variable has to be set before the launch, whereas the evolution and its statistic are
    // written into the running park afterwards. Together they make the park look expanded once
    // without playing the expansion.
    void Begin(const List<ETutorial>& tutorials) {
        options.variables = {fmt::format("carnival_revamp={}", HasHub())};
        LaunchWithOnly(tutorials);
        Market().CurrentIslandModel()->evolution = 1;
        Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);
    }

    /// Declines the invitation once, after which nothing asks again, and then takes the HUD's.
    void TravelByInvitation() {
        // Other greetings may stand before the invitation, so they are closed one by one, five at
        // most, until its button can be tapped.
        for (int greetings = 0; greetings < 5 && !player->CanTap("SeeEventButton"); ++greetings) {
            player->Back();
            player->Wait(3);
        }
        // This ends only the helper, which is why the caller wraps it in ASSERT_NO_FATAL_FAILURE.
        ASSERT_TRUE(player->CanTap("SeeEventButton"));
        player->Back();
        player->Wait(3);
        Nudge();
        EXPECT_EQ(Playing(), "");
        Press("EventButton");
        Press("EnterEventButton");
        ASSERT_TRUE(player->WaitUntil([] { return Market().IsCurrentIslandEventIsland(); }, 30));
    }

    /// Follows tutorials, and closes whatever stands in their way, until that one is done.
    void PlayUntil(ETutorial last) {
        // The names gathered by earlier calls count too, so a tutorial that has already been
        // played ends the loop at once.
        for (int turns = 0; turns < 12 && !played.Contains(EnumName(last)); ++turns) {
            player->Wait(3);
            // This menu wants a name before it lets the player go on, so it is filled in and not
            // merely closed.
            if (player->Menus().Contains("NickMenu")) {
                player->Type("Marta");
                Press("ConfirmButton");
            }
            Nudge();
            played.AddRange(FollowAll());
        }
        ASSERT_THAT(played, testing::Contains(EnumName(last))) << testing::PrintToString(player->Menus());
    }

    // Puts the ride into the player's record on the server and launches again, so that the game
    // loads it like one that was won before.
    void WinARide() {
        backend::PlayerStore& store = player->Server().Server().Store();
        // This is a copy of the record, and the change counts only once it has been stored again.
        backend::Player stored = store.FindById(Service<UserModel>()->id_user).value();
        stored.EditRecord("tokenEntities", "STAR_CAROUSEL") =
            Json::MakeObject({{"templateId", "STAR_CAROUSEL"}, {"level", 1}, {"tokens", 0}});
        store.Store(stored);
        Relaunch();
    }

    // Grows over the whole test and is not cleared between calls of PlayUntil.
    Names played;
};
INSTANTIATE_TEST_SUITE_P(Menus, EventTutorials, testing::Bool());

TEST_P(EventTutorials, LeadToTheIslandItsPrizesAndAPrestige) {
    // The two kinds of menus have tutorials of their own for entering and for choosing a prize,
    // while those about the prestige are shared.
    Begin(HasHub() ? List<ETutorial>{EnterCarnivalRevampEvent, SelectRewardCarnivalRevampEvent, Prestige, Prestige2}
                   : List<ETutorial>{EnterRotatingEvent, SelectRewardRotatingEvent, FinalRewardRotatingEvent,
                                     EventGeneratorUnlocked, Prestige, Prestige2});
    Relaunch(3660);
    if (HasHub()) {
        ASSERT_NO_FATAL_FAILURE(TravelByInvitation());
    }
    ASSERT_NO_FATAL_FAILURE(PlayUntil(HasHub() ? SelectRewardCarnivalRevampEvent : FinalRewardRotatingEvent));
    EXPECT_TRUE(Market().IsCurrentIslandEventIsland());
    EXPECT_FALSE(player->Menus().IsEmpty()) << "The prizes stay open.";

    // Earns enough on the island for the prestige to be offered, which is what the next tutorial
    // waits for.
    Market().AddMoneyAmount(1e15, "eventQuest", {"TEST"});
    ASSERT_NO_FATAL_FAILURE(PlayUntil(Prestige));
    EXPECT_EQ(Service<IPrestigeService>()->GetCurrentPrestigePoints(), 0) << "The restart is the player's to begin.";
    Press("PrestigeButton");
    // The hub asks once more before the restart, and the older menus do not.
    if (HasHub()) {
        Press("ConfirmPrestigeButton");
    }
    ASSERT_NO_FATAL_FAILURE(PlayUntil(Prestige2));
    EXPECT_GT(Service<IPrestigeService>()->GetCurrentPrestigePoints(), 0);
    if (!HasHub()) {
        // Only the older menus have this last lesson, and it needs a ride that has been won.
        // Winning one relaunches the game, so it comes after everything else.
        WinARide();
        PlayUntil(EventGeneratorUnlocked);
    }
    ExpectThePlayerIsFree();
}

TEST_P(EventTutorials, PutARideThatWasWonOnItsPlot) {
    const ETutorial tutorial = HasHub() ? AssignLegendaryRideEvent : SelectEventGenerator;
    Begin({tutorial});
    WinARide();
    PlayUntil(tutorial);
    EXPECT_TRUE(Service<ITokenGeneratorSlotSystem>()->IsAnySlotAssigned());
    ExpectThePlayerIsFree();
}

TEST_F(FeatureTutorials, TheFirstLegendaryRideIsAPresentAndIsPutOnItsPlot) {
    LaunchWithOnly({FreeLegendaryRideEvent, AssignLegendaryRideEvent});
    // The first nudge comes before any expansion and must start nothing. Only then is the
    // evolution bought that makes room for the ride.
    Nudge();
    ASSERT_EQ(Playing(), "") << "A new park has no plot for it.";

    Market().BuyEvolution(1, /*forceBuy=*/true);
    SitThroughTheWelcome();
    EXPECT_THAT(FollowAll(), ElementsAre("FreeLegendaryRideEvent", "AssignLegendaryRideEvent"));
    ExpectThePlayerIsFree();
    EXPECT_TRUE(player->Objects().Any([](const auto& object) { return object.name == "TOKEN_1"; })) << "It is seen.";

    // A new launch reads the saved state, so the ride and its plot must have reached the server
    // and not just the screen.
    Relaunch();
    EXPECT_EQ(Service<ITokenEntitySystem>()->Get("RETRO_COASTER")->Model()->Level(), 1);
    EXPECT_TRUE(Service<ITokenGeneratorSlotSystem>()->IsAnySlotAssigned());
}

TEST_F(FeatureTutorials, ATapBetweenTwoLessonsOpensNothingUnderTheSecond) {
    LaunchWithOnly({FreeLegendaryRideEvent, AssignLegendaryRideEvent});
    Market().BuyEvolution(1, /*forceBuy=*/true);
    SitThroughTheWelcome();
    // Looks for the car park among the objects that can be reached now. It is found only while
    // nothing covers the park.
    const auto canTapTheCarPark = [this] {
        return player->Objects().Any([](const auto& object) { return object.name == "PARKING"; });
    };
    while (Playing() == "FreeLegendaryRideEvent") {
        // Follows the hand if the lesson shows one and otherwise taps whatever lets it go on. The
        // cast gives both branches the type void, which the conditional needs.
        player->Hand() ? player->Tap(*player->Hand()) : void(player->TapFirstOf({"ContinueButton", "TapArea"}));
        // Running into the time limit is the good result here: at no moment of that quarter second
        // may the park lie open between the two lessons.
        EXPECT_FALSE(player->WaitUntil(canTapTheCarPark, 0.25));
    }
    EXPECT_EQ(Playing(), "AssignLegendaryRideEvent");
}

TEST_F(FeatureTutorials, EachExpansionOpensAFewThingsAndTheSeasonPassComesInBetween) {
    LaunchWithOnly({FinishEvolution_New, DorodeDavurar, ArcadeCenter, Orders, FreeLegendaryRideEvent,
                    AssignLegendaryRideEvent, ManagerV4Reward, ManagerV4LevelUp, GeneratorVault});
    // Takes more turns than there are tutorials to expect, so that one which should not have come
    // yet would show up in the list.
    const auto followAllOf = [this](int turns) {
        Names played;
        for (int turn = 0; turn < turns; ++turn) {
            Nudge();
            played.AddRange(FollowAll());
            Service<GalvoraUISystem>()->HideAllMenusInstantly(); // Sales ask before they go.
        }
        return played;
    };
    Market().BuyEvolution(1, /*forceBuy=*/true);
    SitThroughTheWelcome();
    EXPECT_THAT(followAllOf(5),
                ElementsAre("FinishEvolution_New", "FreeLegendaryRideEvent", "AssignLegendaryRideEvent"));

    // Moving the first session back is not enough by itself. The next lesson must wait until the
    // player has also had some time without one.
    support::MoveFirstSessionBack();
    EXPECT_THAT(followAllOf(3), testing::IsEmpty()) << "the player wants to play, too";
    player->Wait(60);
    EXPECT_THAT(followAllOf(3), ElementsAre("DorodeDavurar"));

    Market().BuyEvolution(2, /*forceBuy=*/true);
    SitThroughTheWelcome();
    EXPECT_THAT(followAllOf(5), ElementsAre("ArcadeCenter"));

    Market().BuyEvolution(3, /*forceBuy=*/true);
    SitThroughTheWelcome();
    EXPECT_THAT(followAllOf(5), ElementsAre("Orders"));
    EXPECT_TRUE(Service<IOrderSystem>()->IsAnyOrderInProgress());
    EXPECT_TRUE(Service<ITokenGeneratorSlotSystem>()->IsAnySlotAssigned());
    ExpectThePlayerIsFree();
}

TEST_F(FeatureTutorials, TheVikingShipIsShownAndNothingHasToBeBought) {
    LaunchWithOnly({GeneratorPremiumVikingRide});
    Market().BuyEvolution(3, /*forceBuy=*/true);
    SitThroughTheWelcome();
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("GeneratorPremiumVikingRide"));
    EXPECT_TRUE(player->CanTap("BuyPremiumRideButton"));
    ExpectThePlayerIsFree();
}

TEST_F(FeatureTutorials, ACampaignIsStartedOnceTheGalleryIsAtItsTop) {
    options.variables = {"construction_time=false"};
    LaunchWithOnly({VipCampaign});
    Market().BuyLastEvolution(true);
    SitThroughTheWelcome();
    // The cap is lifted first, since the gallery could not be raised to 300 while it still holds.
    support::LiftManagersCap(*Market().FindModel(Gallery), 300);
    RaiseGalleryTo(300);
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("VipCampaign"));
    EXPECT_EQ(Market().GetStatistic("VIP_CAMPAIGN_VIDEOS_WATCHED"), 1);
    ExpectThePlayerIsFree();
}

TEST_F(FeatureTutorials, TheItemWithoutAdsIsGivenAndShownInTheInventory) {
    options.variables = {"new_monetization=false"};
    LaunchWithOnly({GetFirstNoAdsItem});
    Market().CurrentIslandModel()->evolution = 2;
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("GetFirstNoAdsItem"));
    // Counts the requests that reached the server, so giving the item twice would be noticed even
    // if the inventory looked right.
    EXPECT_EQ(player->Server().CountOf("User/GiveItemOnce"), 1);
    ExpectThePlayerIsFree();

    player->Tap("NoAdsItemInventoryWidget/UseButton");
    player->Wait(2);
    CloseMenus();
    player->Wait(1);
    // Once the item is used and the menus are closed, the HUD has to show that it is running.
    EXPECT_TRUE(player->CanTap("NoAdsRunningButton"));
    Picture("NoAdsRunning");
}

} // namespace
} // namespace game
