/*
 * Plays the arcade and its weekday events on a stepped clock that starts at noon on a Saturday.
 * Time passes in two ways: Relaunch brings the game back later, while Skip jumps ahead in the
 * running one. Points and claims go in through the event controllers and use cases, and the
 * results are read from the menus, the texts and the requests that the server has counted. The
 * variable arcade_center_evolution decides how early the arcade opens, so it has to be in place
 * before the game is ready, as do edited tables and layouts.
 */
#include "backend/LocalServer.h"
#include "engine/scene/Scene.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/features/weekday_events/arcade/ArcadeCenterMenu.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardWidget.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardsMenu.h"
#include "game/features/weekday_events/ui/WeekdayEventUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/NumberUtils.h"
#include "support/SavedParkTest.h"
#include "support/TableEdits.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

constexpr int Hour = 3600;
constexpr int Day = 24 * Hour;
/// All three games run on a Saturday. The ducks' event ends with it, and runs again on Monday.
constexpr int SaturdayNoon = 1745064000;
// The request that brings the running events. The tests count it and have it refused by this name.
constexpr const char* Refresh = "ScheduledEvents/Refresh";

class ArcadeTest : public support::SavedParkTest {
protected:
    // Set in the constructor, so that a test can still choose another day before it launches.
    ArcadeTest() { options.steppedClockStart = SaturdayNoon; }

    // Looks the controller up anew each time, so it can be used after a Relaunch, when one that
    // was kept would belong to the game before.
    static Ref<IWeekdayEventController> Ducks() { return Service<IWeekdayEventsSystem>()->Find("DUCKS_EVENT"); }
    static std::string DucksReward(int index) { return Ducks()->Model()->StaticModel()->Rewards()[index]->Id(); }

    // Gathers the widgets of one type from the arcade's menu, which has to be open.
    template <class T>
    static List<Ref<T>> InTheArcade() {
        return Service<GalvoraUISystem>()->GetMenu<ArcadeCenterMenu>().GetNode().GetComponentsInChildren<T>();
    }

    void LaunchWithTheArcade() {
        options.variables = {"arcade_center_evolution=0"};
        Launch();
        CloseMenus();
    }

    void Evolve() {
        Market().BuyEvolution(2, /*forceBuy=*/true);
        Press("ContinueButton");
        CloseMenus();
    }

    void EnterByTheBuilding() {
        const Vec3 hall = Scenes::FindNodesWithTag("ArcadeCenter").First()->Position();
        // The building has to be on the screen to be pressed. The wait after this outlasts the
        // glide of the camera.
        Service<CameraMovementController>()->FocusOnWorldPointAnimated(hall, 0.1f);
        player->Wait(0.3);
        Press("ArcadeCenter");
    }

    // Needs enough points for that reward, else no request is sent. The wait leaves time for the
    // answer.
    void ClaimDucksReward(int index) {
        Service<WeekdayEventsUseCases>()->ClaimReward("DUCKS_EVENT", DucksReward(index));
        player->Wait(2);
    }

    /// While the game keeps running.
    void Skip(int seconds) {
        // Switched off before the jump, so that the running game has to cope with the lost hours
        // itself. Nothing here switches it on again.
        Service<RestartManager>()->SetComponentEnabled(false);
        Engine::Current().SkipTime(seconds);
    }
};

class ArcadeWeekTest : public ArcadeTest, public testing::WithParamInterface<int> {};

// The end of the range is not part of it: 0 is the Saturday itself and 6 the Friday after.
INSTANTIATE_TEST_SUITE_P(DaysAfterASaturday, ArcadeWeekTest, testing::Range(0, 7));

TEST_P(ArcadeWeekTest, TheSecondEvolutionOpensAtLeastTwoGames) {
    options.steppedClockStart = SaturdayNoon + GetParam() * Day;
    Launch();
    CloseMenus();
    EXPECT_FALSE(player->CanTap("ArcadeButton"));
    Evolve();
    EXPECT_TRUE(player->CanTap("ArcadeButton"));

    EnterByTheBuilding();
    ASSERT_THAT(player->Menus(), ElementsAre("ArcadeCenterMenu"));
    const auto cards = InTheArcade<ActiveMinigameWidget>();
    EXPECT_GE(cards.Count(), 2);
    for (const Ref<ActiveMinigameWidget>& card : cards) {
        // Shortly after noon, a little under 12 hours are left until midnight, which makes 11
        // whole ones. The remainder drops full days, so an event that ends a midnight later has 35
        // hours and gives 11 too.
        EXPECT_EQ(card->Model()->TimeLeft() / Hour % 24, 11) << "Each ends at midnight";
    }
}

TEST_F(ArcadeTest, TheButtonCountsTicketsAndLeadsToTheInfoAndTheGames) {
    LaunchWithTheArcade();
    Service<ICurrenciesSystem>()->SetAmount("minigames_tickets", 6);
    // The next ticket is due 1200 seconds after the last. After 1180 there are still 6, and the 20
    // seconds of waiting below bring the seventh.
    Relaunch(1180);
    CloseMenus();
    EXPECT_THAT(player->Texts(), testing::Contains("6"));
    player->Wait(20);
    EXPECT_THAT(player->Texts(), testing::Contains("7"));

    Press("ArcadeButton");
    Press("InfoButton");
    EXPECT_EQ(player->Menus().First(), "MinigameInfoMenu");
    Press("BackButton");
    Press("MinigamesButton");
    EXPECT_EQ(player->Menus().First(), "MinigamesCollectionMenu");
}

TEST_F(ArcadeTest, PointsAndClaimsOutlastARestartAnEvolutionAndAJourney) {
    LaunchWithTheArcade();
    Ducks()->AddProgress(250);
    // One claim out of ten, made before the restart, the evolution and the journey. Claiming does
    // not spend points, so all 250 are expected at the end.
    ClaimDucksReward(0);
    Relaunch();
    CloseMenus();
    Evolve();
    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    Press("NextButton");
    Press("ContinueButton");
    CloseMenus();

    EnterByTheBuilding();
    Picture("arcade_one_claimed");
    EXPECT_TRUE(player->Shows("250"));
    EXPECT_TRUE(player->Shows("Rewards won: 1 of 10"));
}

TEST_F(ArcadeTest, EveryRewardCanBeShownAndIsPaid) {
    LaunchWithTheArcade();
    for (const std::string game : {"DUCKS", "PIRATES", "PACHINKO"}) {
        const Ref<IWeekdayEventController> event = Service<IWeekdayEventsSystem>()->Find(game + "_EVENT");
        int lastGoal = 0;
        for (const auto& reward : event->Model()->StaticModel()->Rewards()) {
            SCOPED_TRACE(reward->Id());
            // The exchange hands back the goal before and keeps this one, so each goal is compared
            // with its predecessor and the first with 0.
            EXPECT_GT(reward->Goal(), std::exchange(lastGoal, reward->Goal()));
            // Adds just the missing points. With 100 reached and a goal of 300, that is 200.
            event->AddProgress(reward->Goal() - event->Model()->Progress());

            // Empty until the answer comes, which sets it apart from an answer without prizes,
            // counted as 0.
            std::optional<int> prizes;
            event->ClaimReward(reward->Id(), Unowned([&](const auto& paid) { prizes = paid ? paid->Count() : 0; }));
            ASSERT_TRUE(player->WaitUntil([&] { return prizes.has_value(); }, 5));
            // The menu must announce as many prizes as were paid.
            EXPECT_EQ(Service<IWeekdayEventUIService>()->GetRewardInfoModel(*reward).Count(), prizes);
            EXPECT_TRUE(Service<IWeekdayEventUIService>()->GetRewardIcon(*reward));
        }
    }
    Press("ArcadeButton");
    // The cards lie side by side, and the swipes to the left bring the last of them into the
    // picture.
    for (int swipe = 0; swipe < 3; ++swipe) {
        player->Drag({460, 620}, {60, 620});
    }
    player->Wait(1);
    Picture("arcade_all_claimed");
}

TEST_F(ArcadeTest, ARewardOutOfReachIsNotAskedFor) {
    LaunchWithTheArcade();
    Service<WeekdayEventsUseCases>()->ClaimReward("DUCKS_EVENT", DucksReward(0));
    player->Wait(0.5);
    EXPECT_THAT(player->Menus(), IsEmpty());
    // No points have been earned, so the game itself has to hold the claim back. The server must
    // not hear of it.
    EXPECT_EQ(player->Server().CountOf("ScheduledEvents/ClaimRewards"), 0);
}

TEST_F(ArcadeTest, RowsOfTwoKindsKeepTheOrderOfTheRewardsOnEveryVisit) {
    constexpr const char* Prefab = "prefabs/weekday_events/WeekdayEventRewardsMenu.xml";
    options.variables = {"arcade_center_evolution=0"};
    // Start and Ready are called apart, so that the changed layout is in place before the game
    // builds the menu from it.
    Start();
    std::string layout = Content::ReadText(Prefab);
    // Names the final row's kind before the usual one. If the usual one is not found, insert
    // throws, so the test cannot pass with an unchanged layout.
    Content::Provide(Prefab, layout.insert(layout.find("@WeekdayEventRewardLine"), "@WeekdayEventFinalRewardLine, "));
    player->Ready();

    const auto goals = Ducks()->Model()->StaticModel()->Rewards().Select(
        [](const auto& reward) { return NumberUtils::ToReadableValue(reward->Goal()); });
    const Ref<GalvoraUISystem> ui = Service<GalvoraUISystem>();
    // The second visit opens the menu again after it was closed, when rows from the first could
    // come back in another order.
    for (int visit = 0; visit < 2; ++visit) {
        CloseMenus();
        ui->ShowWeekdayEventRewardMenu("DUCKS_DUCKS_EVENT");
        player->Wait(1);
        const auto rows =
            ui->GetMenu<WeekdayEventRewardsMenu>().GetNode().GetComponentsInChildren<WeekdayEventRewardWidget>();
        EXPECT_EQ(rows.Select([](const auto& row) { return row->Model()->RewardPoints(); }), goals);
    }
}

TEST_F(ArcadeTest, NextWeeksEventBeginsFromNothingAfterARestart) {
    LaunchWithTheArcade();
    Ducks()->AddProgress(250);
    ClaimDucksReward(0);
    // Without a claim that counts, the last expectation would hold from the beginning.
    ASSERT_TRUE(Ducks()->HasAnyRewardClaimed());

    // Sunday noon. The ducks have ended, and two games are left. A day later, on Monday, they are
    // back as the third, without points or claims.
    Relaunch(Day);
    CloseMenus();
    Press("ArcadeButton");
    EXPECT_EQ(InTheArcade<ActiveMinigameWidget>().Count(), 2);

    Relaunch(Day);
    CloseMenus();
    Press("ArcadeButton");
    EXPECT_EQ(InTheArcade<ActiveMinigameWidget>().Count(), 3);
    EXPECT_EQ(Ducks()->Model()->Progress(), 0);
    EXPECT_FALSE(Ducks()->HasAnyRewardClaimed());
}

TEST_F(ArcadeTest, AnEndClosesTheMenusAndAFailedRefreshIsTriedAgainAfterAPause) {
    LaunchWithTheArcade();
    Press("ManagersButton");
    Skip(Day);
    player->Wait(1);
    EXPECT_THAT(player->Menus(), IsEmpty());

    // Counted after the first jump, so that only the requests of the second one matter.
    const int asked = player->Server().CountOf(Refresh);
    player->Server().RefuseNext(Refresh, 11);
    Skip(Day);
    player->Wait(20);
    // The refused request is not repeated within 20 seconds. The second attempt comes in the 15
    // after that, and the event is active at last.
    EXPECT_EQ(player->Server().CountOf(Refresh), asked + 1);
    EXPECT_FALSE(Ducks()->IsActive());
    player->Wait(15);
    EXPECT_TRUE(Ducks()->IsActive());
}

TEST_F(ArcadeTest, AnEndLeavesRewardsToBeSeenAndPlayersWithoutAnArcadeAlone) {
    LaunchWithTheArcade();
    const auto gems = New<GachaPrizesModel>("RESOURCES", "gems", 5);
    Service<IRewardsUIService>()->ShowRewards(GachaPrizes{gems}, {});
    player->Wait(1);
    Skip(Day);
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("RewardsMenu"));

    Relaunch(12 * Hour);
    ASSERT_TRUE(player->WaitUntil([this] { return player->Menus().Contains("WelcomeBackMenu"); }, 10));
    Skip(Day);
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu")) << "It still offers to double the earnings";

    // Puts the arcade out of this player's reach. The managers' menu, which an end closes for
    // others, then has to stay open.
    options.variables = {"arcade_center_evolution=50"};
    Relaunch();
    CloseMenus();
    Press("ManagersButton");
    Skip(2 * Day); // The pachinko's event ends on the second.
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("GeneratorManagersMenu"));
}

TEST_F(ArcadeTest, BetweenTwoEventsTheNextIsAnnouncedAndTakesItsPlaceOnTime) {
    Start();
    for (const char* schedule : {"DUCKS_WEEKLY", "PIRATES_WEEKLY", "PACHINKO_WEEKLY"}) {
        // With events of one day each, none runs on Saturday at noon, and the ducks come next.
        support::EditTable("tables/weekday_events.json", "scheduledEventsSchedules", schedule, "duration_hours", 24);
    }
    backend::LocalServer::Install({.variables = {"arcade_center_evolution=0"}});
    player->Ready();
    CloseMenus();
    Press("ArcadeButton");
    Picture("arcade_coming_soon");
    // From Saturday noon to the midnight before Monday it is 36 hours. A few seconds have passed,
    // so the text has gone down from 1d 12h.
    EXPECT_TRUE(player->Shows("1d 11h"));
    EXPECT_FALSE(player->CanTap("PlayButton"));

    Skip(36 * Hour);
    player->Wait(2);
    EXPECT_TRUE(player->CanTap("DUCKS/PlayButton"));
}

} // namespace
} // namespace game
