/*
 * Play tests that drive the duck, pirate and pachinko minigames through a running game, with real
 * taps, drags and waits, then check currencies, event points and open menus. Most visits go
 * through the fixture's helpers: open a game from the arcade, wait for the curtain, pay, play,
 * collect rewards, leave. Expected values hang together across a visit, since a general ticket
 * buys tickets of one game, those are spent on play, play earns event points, and points reach
 * goals that pay prizes. Many cases cut that chain with a relaunch, a refused request or a clock
 * skip and check that nothing is lost or paid twice.
 */
#include "backend/LocalServer.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "game/base/buildings/selfcheck/TestRunner.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ducks/DuckGameController.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"
#include "game/features/minigames/ducks/views/DuckGameView.h"
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/features/minigames/pachinko/PachinkoMinigameModel.h"
#include "game/features/minigames/pirates/PiratesChestController.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/pirates/views/PiratesChestView.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/features/minigames/tickets/MinigamesTicketsService.h"
#include "game/features/minigames/tickets/MinigamesTicketsUseCases.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/Fingers.h"
#include "support/PlayTest.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using testing::IsEmpty;

constexpr int Hour = 3600;
constexpr int Day = 24 * Hour;
/// All three games run on a Saturday. The ducks' event ends with it.
constexpr int SaturdayNoon = 1745064000;

// Each test gets its own launched game from SetUp. The static accessors look their service, event
// or running game up on every call, because a relaunch or a new visit may bring other objects.
// Across a relaunch keep plain values, such as an int or a string, and not references taken from
// these accessors.
class MinigameTest : public support::PlayTest {
protected:
    void SetUp() override {
        // 1745064000 / 86400 = 20197.5, so the clock starts half a day into a UTC day. Day 0 was a
        // Thursday and 20197 % 7 = 2, which makes it a Saturday. Tests that count hours to
        // midnight rely on this start.
        options.steppedClockStart = SaturdayNoon;
        options.variables = {"arcade_center_evolution=0"};
        Launch();
        ASSERT_TRUE(WaitFor("ArcadeButton"));
    }

    // Polls every quarter of a second, so the default of 15 seconds gives up to 60 looks. The
    // closing check decides the result, so a control that appears during the last wait still
    // counts.
    bool WaitFor(const std::string& control, double seconds = 15) {
        for (double waited = 0; waited < seconds && !player->CanTap(control); waited += 0.25) {
            player->Wait(0.25);
        }
        return player->CanTap(control);
    }

    /// From the park, through the arcade, to the frame that is still covered by its curtain.
    void Open(const std::string& game) {
        // The list is dragged up by 180 at a time until the game's own play button can be tapped,
        // twelve times at most. If it never turns up, the press below is still made.
        Press("ArcadeButton");
        for (int swipe = 0; swipe < 12 && !player->CanTap(game + "/PlayButton"); ++swipe) {
            player->Drag({270, 400}, {270, 220});
            player->Wait(0.5);
        }
        // No settling here, since the wait below has to catch the frame while its curtain is still
        // closed. A failed ASSERT leaves only this helper, which is why callers wrap it in
        // ASSERT_NO_FATAL_FAILURE.
        Press(game + "/PlayButton", /*settleSeconds=*/0);
        ASSERT_TRUE(player->WaitUntil([] { return Frame().IsVisible(); }, 5));
    }

    /// To where the curtain has opened.
    void Enter(const std::string& game) {
        // Without the wrapper a frame that never opened would go unnoticed here, and the next line
        // would query it all the same.
        ASSERT_NO_FATAL_FAILURE(Open(game));
        ASSERT_TRUE(player->WaitUntil([] { return !Frame().IsLoading; }, 5));
        player->Wait(0.5);
        EXPECT_EQ(CanvasGroup::AlphaAt(Frame().GetNode()), 1) << "The frame is seen on every visit";
    }

    // The play button in the frame trades a general ticket for tickets of this game. Tests that
    // set the game's own tickets beforehand call Enter alone and skip this.
    void EnterAndPay(const std::string& game) {
        Enter(game);
        Press("PlayAgainButton");
    }

    void Leave() {
        // The frame may refuse to close while a level is being paid or a reward is shown, so
        // rewards are tapped away for up to six rounds of Settle(2) before closing is demanded.
        for (int tries = 0; tries < 6 && !Frame().CanClose(); ++tries) {
            Settle(2);
        }
        ASSERT_TRUE(Frame().CanClose());
        Press("BackButton");
        player->Wait(1.5);
        EXPECT_THAT(player->Menus(), IsEmpty());
        EXPECT_FALSE(Service<IMinigamesSystem>()->PlayingMinigame());
        EXPECT_THAT(player->Objects(), testing::Not(IsEmpty())) << "The park takes taps again";
    }

    /// Taps through the rewards that are due, until play goes on.
    void Settle(double seconds = 4) {
        // A tap sets the counter to seconds - 1.5, so two more quiet half-second looks must follow
        // before the loop ends. With 4 seconds a reward seen at 3.5 sets it back to 2.5, then 3.0
        // and 3.5 are looked at. Each further reward extends the loop again, while an early one
        // shortens the wait.
        for (double calm = 0; calm < seconds; calm += 0.5) {
            player->Wait(0.5);
            if (player->Menus().First() == "RewardsMenu") {
                player->Tap(Vec2(270, 850));
                calm = seconds - 1.5;
            }
        }
    }

    /// For the next visit.
    static void SetDifficulty(const std::string& game, int index) {
        // The id holds the name twice: "DUCKS" gives "DUCKS_DUCKS_EVENT", the same id that opens
        // the menu directly. The event alone goes by "DUCKS_EVENT", as in EventOf. The index is
        // written to saved data, so set it before entering.
        const std::string id = fmt::format("{0}_{0}_EVENT", game);
        Service<IMinigamesSystem>()->GetPersistentDataForMinigame(id)->difficultyIndex = index;
    }

    static MinigameMenu& Frame() { return Service<GalvoraUISystem>()->GetMenu<MinigameMenu>(); }
    static Ref<IWeekdayEventController> EventOf(const std::string& game) {
        return Service<IWeekdayEventsSystem>()->Find(game + "_EVENT");
    }
    static double PointsOf(const std::string& game) { return EventOf(game)->Model()->Progress(); }
    static double Held(const std::string& currency) { return Service<ICurrenciesSystem>()->GetAmount(currency); }

    // Only usable while a game of type T is being played. The shortcuts below dereference the
    // result at once, so call them after Enter and not after Leave.
    template <class T>
    static Ref<T> Playing() {
        return Service<IMinigamesSystem>()->PlayingMinigame().Cast<T>();
    }

    static DuckGameController& Ducks() { return *Playing<DucksMinigameController>()->DucksGame(); }
    static const PachinkoMinigameModel& Pachinko() { return Playing<PachinkoMinigameController>()->PachinkoModel(); }
    /// A ball then pays wherever it lands.
    static void DefuseBombs() {
        // The settings are a shared service and are changed in place. All seven slots of both
        // lists get a multiplier of at least 1, and the middle one pays 3 normally and 10 with the
        // power-up, which is the "x10" some tests look for.
        const Ref<PachinkoMinigameController::Settings> slots = Service<PachinkoMinigameController::Settings>();
        slots->defaultRewards = {1, 2, 3, 2, 1, 1, 1};
        slots->powerupRewards = {2, 4, 10, 4, 2, 2, 2};
    }
    static PiratesGameController& Pirates() { return *Playing<PiratesMinigameController>()->PiratesGame(); }
    static List<Vec3> PlacesOfChests() {
        return Pirates().Chests().Select([](const auto& chest) { return chest->View().SceneObject().Position(); });
    }

    /// Fires each shot at the duck that hides the value so many after its own.
    void ShootLine(int off) {
        // With off = 0 every shot finds its own value and the line is won. With off = 1 and three
        // ducks, shots 0, 1 and 2 go to the ducks hiding 1, 2 and 0, so each one misses. The count
        // is read once, before the last shot can bring a new line.
        const int count = Ducks().CurrentLine()->NumberOfSlots();
        for (int value = 0; value < count; ++value) {
            const int slot = Ducks().CurrentLine()->Slots().FindIndex(
                [&](const auto& duck) { return duck->Model().RealValue() == (value + off) % count; });
            // Slots are counted from 0, the buttons from 1.
            Press(fmt::format("Duck{}", slot + 1));
        }
    }

    void PickChest(bool withSkull) {
        // Chests can't be opened while they are being shown or shuffled, so the tap has to wait
        // for the game to allow it.
        ASSERT_TRUE(player->WaitUntil([] { return Pirates().CanOpenChest(); }, 20));
        // Looks into the model for the answer a player would have to follow by eye, so the outcome
        // of a pick is chosen by the test and not left to the shuffle.
        const int chest =
            Pirates().Chests().FindIndex([&](const auto& each) { return each->Model().HasSkull() == withSkull; });
        Press(fmt::format("Chest{}", chest + 1));
    }

    void PassLevels(int count) {
        for (int level = 0; level < count; ++level) {
            // Asked before the chest is picked, because the pick may move the level on and the
            // answer would then belong to the next one. Only levels with a goal check stop and
            // offer to continue.
            const bool isSafe = Pirates()
                                    .Model()
                                    .StaticModel()
                                    ->GetStaticLevelInfo(Playing<PiratesMinigameController>()->Level())
                                    ->GoalCheck();
            PickChest(false);
            if (isSafe) {
                Press("ContinueButton");
            }
        }
    }
};

TEST_F(MinigameTest, AMissedLineGoesOnTheShelfAndSurvivesARestart) {
    EnterAndPay("DUCKS");
    // One general ticket has been traded, and the first line has already taken its share of the
    // duck tickets. The missed line below brings a new one, which takes another: 2 becomes 1.
    EXPECT_EQ(Held("minigames_tickets"), 4);
    EXPECT_EQ(Held("duck_tickets"), 2);
    EXPECT_FALSE(player->CanTap("BoostButton"));
    ShootLine(1);
    player->Wait(1);
    EXPECT_EQ(Held("duck_tickets"), 1);
    const Node& camera = Ducks().View().DuckCamera()->GetNode();
    const float before = camera.Position().y;
    const auto isDuck = [](const drive::Target& target) { return target.name == "Duck1"; };
    // The drag starts right on a duck, so the same finger could be taken for a shot. The camera
    // has to move and the duck has to stay undiscovered.
    const Vec2 duck = player->Objects().Where(isDuck).First().point;
    player->Drag(duck, duck + Vec2(0, 200));
    player->Wait(1);
    const float dragged = camera.Position().y;
    EXPECT_GT(dragged, before + 1);
    EXPECT_FALSE(Ducks().HasAnyDiscoveredSlot()) << "A swipe is no shot";

    // Two fingers go down, the first moves by 200 while the second is held, then the second lifts
    // and the first moves only 12 more. If the 200 were made up for once a single finger is left,
    // the camera would jump, so it must stay within 0.5 of where the drag left it.
    fingers::Down({60, 460});
    fingers::Down({200, 460}, 1);
    fingers::Move({60, 660});
    fingers::Up({200, 460}, 1);
    fingers::Move({60, 672});
    fingers::Up({60, 672});
    player->Wait(1);
    EXPECT_NEAR(camera.Position().y, dragged, 0.5f) << "The finger that is left drags on from where it is";

    // Copied as text, because the line objects belong to the run that the relaunch ends.
    const std::string shelf = Ducks().CachedLines().First()->ToString();
    Relaunch();
    Enter("DUCKS");
    ASSERT_EQ(Ducks().CachedLines().Count(), 1);
    EXPECT_EQ(Ducks().CachedLines().First()->ToString(), shelf);
    // Still 1, as before the relaunch: the line in play comes back without taking a second ticket.
    EXPECT_EQ(Held("duck_tickets"), 1) << "The line in play was paid";
    Leave();
}

TEST_F(MinigameTest, AWonLinePaysOnceAndItsGoalPaysOnce) {
    EnterAndPay("DUCKS");
    const int gems = Gems();
    ShootLine(0);
    // The relaunch follows as soon as the points are there, before any reward has been tapped
    // away. The first goal and its 5 gems then have to be settled on the next visit, exactly once.
    ASSERT_TRUE(player->WaitUntil([] { return PointsOf("DUCKS") == 60; }, 5));
    Relaunch();
    Enter("DUCKS");
    Settle();
    EXPECT_EQ(PointsOf("DUCKS"), 60);
    EXPECT_EQ(Gems(), gems + 5);
    EXPECT_FALSE(Ducks().HasAnyDiscoveredSlot());
    EXPECT_EQ(Playing<IMinigameController>()->DifficultySubController().DifficultyIndex(), 1);
    Leave();
}

TEST_F(MinigameTest, TheLongestLineIsWonAndLeftBeforeTheNextLevel) {
    const Ref<IWeekdayEventController> event = EventOf("DUCKS"); // No prize is left to interrupt the line.
    // Full progress with every goal claimed in advance leaves nothing that could open a reward
    // menu between the shots.
    event->AddProgress(event->Model()->MaxProgress());
    event->ClaimRewards(event->Model()->StaticModel()->Rewards().Select([](const auto& goal) { return goal->Id(); }),
                        {});
    SetDifficulty("DUCKS", 8);
    EnterAndPay("DUCKS");
    ASSERT_EQ(Ducks().CurrentLine()->NumberOfSlots(), 6);
    // A full round of misses first, so the longest line is also seen on the shelf. It uses up one
    // of the two duck tickets, which leaves the 1 expected at the end.
    ShootLine(1);
    player->Wait(1);
    Picture("ducks_six");
    ShootLine(0);
    Picture("ducks_six_won");
    const auto hasWon = [] { return Playing<IMinigameController>()->DifficultySubController().DifficultyIndex() == 9; };
    ASSERT_TRUE(player->WaitUntil(hasWon, 5));

    // The difficulty has already gone up to 9, but the next line has not been loaded yet. Closing
    // everything in this gap must also stop the pending load, or it would take the last ticket
    // after the game is gone.
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    player->Wait(3);
    EXPECT_FALSE(Service<IMinigamesSystem>()->PlayingMinigame());
    EXPECT_EQ(Held("duck_tickets"), 1) << "No level is loaded and paid behind the player's back";
}

TEST_F(MinigameTest, TheCurtainCoversAWideWindowAndClearsIt) {
    // Options are read at launch, so the window size takes effect only with the relaunch below.
    options.width = 2560;
    options.height = 1080;
    Relaunch();
    // Opened by its id and not through the arcade, as Open swipes at fixed points of the usual
    // screen.
    Service<GalvoraUISystem>()->ShowMinigameMenu("DUCKS_DUCKS_EVENT");
    ASSERT_TRUE(player->WaitUntil([] { return Frame().IsVisible(); }, 5));

    const Node& curtain = *Frame().GetNode().Find("Curtain");
    const Rect window = curtain.GetComponent<RectTransform>()->GetRect();
    // Bounds are measured in the curtain's own space, so they can be compared with its rectangle.
    // Closed, the halves must meet exactly and reach both edges. Open, each half must lie wholly
    // beyond its own edge.
    const auto boundsOf = [&](const char* half) {
        return curtain.FindDescendant(half)->Children().First()->GetComponent<RectTransform>()->BoundsIn(curtain);
    };
    EXPECT_LE(boundsOf("Left").x, window.x);
    EXPECT_EQ(boundsOf("Left").Max().x, boundsOf("Right").x);
    EXPECT_GE(boundsOf("Right").Max().x, window.Max().x);
    ASSERT_TRUE(player->WaitUntil([] { return !Frame().IsLoading; }, 5));
    EXPECT_LE(boundsOf("Left").Max().x, window.x);
    EXPECT_GE(boundsOf("Right").x, window.Max().x);
}

TEST_F(MinigameTest, WhatIsDueInTheParkWaitsUntilAGameIsOver) {
    constexpr float SecondsUntilAnAd = 2400;
    // Added to the variables from SetUp, not put in their place, so the arcade stays available.
    // They too need the relaunch.
    options.variables.insert(options.variables.end(), {"SHOW_INTERSTITIAL=1", "min_interstitial_time=0"});
    Relaunch();
    Service<MarketSystem>()->SetStatistic(QuestConstants::GetBuildStatistic("ROLLER_COASTER"), 1, true);

    Enter("DUCKS");
    const int gems = Gems();
    // Moves the ad timer alone by 2400 seconds, while the game clock and the event stay where they
    // are. The ad is due from here on, but may only come after the exit.
    Service<IInterstitialsService>()->Tick(SecondsUntilAnAd);
    player->Wait(2);
    EXPECT_FALSE(player->CanTap("CloseAdButton"));
    Press("ExitButton");
    player->Wait(10);
    EXPECT_EQ(Gems(), gems + 1) << "An ad that was seen pays a gem";

    Enter("DUCKS");
    // Setting the last completed step back to 0 makes the lesson due again in the middle of a
    // game. It has to stay silent until the exit and start in the park afterwards.
    Service<TutorialSystem>()->FindTutorial(ETutorial::ArcadeCenter)->LastCompletedStep = 0;
    player->Wait(2);
    EXPECT_EQ(player->State()["tutorial"].AsText(), "");
    Press("ExitButton");
    player->Wait(10);
    EXPECT_EQ(player->State()["tutorial"].AsText(), "ArcadeCenter");
}

TEST_F(MinigameTest, TheLessonAboutItsPrizesIsNotHeldInThePark) {
    const Ref<IWeekdayEventController> event = EventOf("PACHINKO");
    // Just enough points for the first goal, which is then claimed on entering. The lesson about
    // prizes is reset only after that, so its condition is met at the moment of leaving.
    event->AddProgress(event->Model()->StaticModel()->Rewards().First()->Goal());
    Enter("PACHINKO");
    Settle();
    ASSERT_TRUE(event->HasAnyRewardClaimed());
    Service<TutorialSystem>()->FindTutorial(ETutorial::MinigameEventPrize)->LastCompletedStep = 0;
    Press("ExitButton", /*settleSeconds=*/5);
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_EQ(player->State()["tutorial"].AsText(), "");
}

TEST_F(MinigameTest, WithoutTicketsAPackIsBoughtForGemsAndPlayGoesOn) {
    Service<ICurrenciesSystem>()->SetAmount("minigames_tickets", 0);
    const int gems = Gems();
    EnterAndPay("DUCKS");
    // With no general ticket left, the attempt to pay ends in the offer instead of a game, and no
    // duck tickets are handed out.
    ASSERT_EQ(player->Menus().First(), "MinigameMissingResourcesMenu");
    EXPECT_EQ(Held("duck_tickets"), 0);
    Press("BuyArticleButton");
    Settle();
    EXPECT_EQ(Gems(), gems - 45);
    // Buying fills up the tickets but does not start a game: 3 are held, and only the next press
    // of the play button brings them to 2.
    EXPECT_EQ(Held("minigames_tickets"), 3);
    Press("PlayAgainButton");
    ShootLine(0);
    EXPECT_TRUE(player->WaitUntil([] { return PointsOf("DUCKS") > 0; }, 5));
    EXPECT_EQ(Held("minigames_tickets"), 2);
}

TEST_F(MinigameTest, PointsAndTriesSurviveAnEvolution) {
    EnterAndPay("DUCKS");
    Leave();
    // 40 points stay below the 60 that reach the first goal, so no prize is claimed and the number
    // can be compared as it is.
    EventOf("DUCKS")->AddProgress(40);
    Service<MarketSystem>()->BuyEvolution(1, /*forceBuy=*/true);
    ASSERT_TRUE(WaitFor("ContinueButton", 30));
    EXPECT_EQ(PointsOf("DUCKS"), 40);
    EXPECT_EQ(Held("duck_tickets"), 2);
    EXPECT_EQ(Held("minigames_tickets"), 4);
}

TEST_F(MinigameTest, ARefusedClaimFreesThePlayerAndIsTriedAgain) {
    EventOf("DUCKS")->AddProgress(60);
    const int gems = Gems();
    // Only the next claim is refused. It is the one made on entering, so the gems stay as they
    // were, and the game must not remain paused for a reward that never came.
    player->Server().RefuseNext("ScheduledEvents/ClaimRewards", 11);
    EnterAndPay("DUCKS");
    EXPECT_EQ(Gems(), gems);
    EXPECT_FALSE(Ducks().Model().GamePaused());
    Leave();
    // Entering again makes a second claim, which the server now accepts.
    Enter("DUCKS");
    Settle();
    EXPECT_EQ(Gems(), gems + 5);
}

TEST_F(MinigameTest, GoalsThatWereReachedTogetherArePaidInTurnUpToAnItem) {
    const auto item = EventOf("DUCKS")->Model()->StaticModel()->Rewards().FindOrDefault(
        [](const auto& reward) { return reward->Type() == "Item"; });
    // Progress jumps to the item's goal, so the goals before it are due at the same moment. They
    // are paid one after another, hence several rounds of settling before the item is checked.
    EventOf("DUCKS")->AddProgress(item->Goal());
    Enter("DUCKS");
    for (int goal = 0; goal < 5; ++goal) {
        Settle();
    }
    EXPECT_TRUE(EventOf("DUCKS")->IsRewardClaimed(item->Id()));
    player->Back(); // Here the player chooses.
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("PlayAgainButton"));
}

TEST_F(MinigameTest, TheLastGoalIsAnnouncedBeforeItIsPaid) {
    const Ref<IWeekdayEventController> event = EventOf("DUCKS");
    event->AddProgress(event->Model()->MaxProgress());
    List<std::string> earlier =
        event->Model()->StaticModel()->Rewards().Select([](const auto& reward) { return reward->Id(); });
    // Drops the last id, so every goal but the final one is claimed. The final one is reached but
    // open, which is the state that brings up its own menu on entering.
    earlier.TakeLast();
    event->ClaimRewards(earlier, {});
    Enter("DUCKS");
    EXPECT_EQ(player->Menus().First(), "MinigamesFinalRewardMenu");
    // Seeing the announcement must not claim anything yet; the claim comes with the button below.
    EXPECT_FALSE(event->HasClaimedAllRewards());
    Press("OpenButton");
    Settle();
    EXPECT_TRUE(event->HasClaimedAllRewards());
    Press("ExitButton");
    player->Wait(1);
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(MinigameTest, ASkullPaysOnlyTheSafePoints) {
    EnterAndPay("PIRATES");
    PassLevels(3);
    // Points after three levels are the part that is kept. The fourth level adds more on top, and
    // the skull after it has to take just that addition away: the event gets the value noted here.
    const int safe = Pirates().Model().Points();
    PassLevels(1);
    PickChest(true);
    player->Wait(2);
    EXPECT_EQ(PointsOf("PIRATES"), safe);
    EXPECT_EQ(Held("pirate_tickets"), 0);
    Press("PlayAgainButton");
    ASSERT_TRUE(player->WaitUntil([] { return Pirates().CanOpenChest(); }, 15));
    EXPECT_EQ(Pirates().Model().Level(), 1);
    EXPECT_EQ(Pirates().Model().Points(), 0);
    EXPECT_FALSE(player->CanTap("WithdrawButton"));
    Leave();
}

TEST_F(MinigameTest, WithdrawingPaysAllOnceForOneKey) {
    // With tickets of its own the game starts on entering, so nothing has to be paid first. Of the
    // 3, one is used for the whole run.
    Service<ICurrenciesSystem>()->SetAmount("pirate_tickets", 3);
    Enter("PIRATES");
    PassLevels(1);
    const int loot = Pirates().Model().Points();
    Press("WithdrawButton");
    Press("TakeLootButton");
    // Both a chest and a second withdrawal are tried after the loot is taken. Neither may add
    // points or use another ticket, so the totals below equal a single payout.
    player->Tap("Chest1");
    Pirates().Withdraw();
    player->Wait(3);
    EXPECT_EQ(PointsOf("PIRATES"), loot);
    EXPECT_EQ(Held("pirate_tickets"), 2);
}

TEST_F(MinigameTest, OnlyTheEyeFindsTheGoldAfterAShuffle) {
    // For each level the shuffle is repeated 40 times, and the place where the first chest ends is
    // counted by the place it had at the start. No place may get 24 or more of the 40, or guessing
    // would do instead of watching.
    constexpr int Shuffles = 40;
    EnterAndPay("PIRATES");
    player->SetWaitingFramesPerSecond(20);
    for (int level = 2; level <= 10; ++level) { // In the first, the two always change places.
        SCOPED_TRACE(level);
        float nearest = 100;
        std::map<int, int> ends;
        for (int shuffle = 0; shuffle < Shuffles; ++shuffle) {
            // Starts the same level over inside the running game, which costs no ticket and needs
            // no new visit.
            Pirates().Dispose();
            Pirates().Initialize(level);
            EXPECT_TRUE(Pirates().Chests().Any([](const auto& chest) { return !chest->Model().HasSkull(); }));
            const List<Vec3> starts = PlacesOfChests();
            // The condition doubles as a probe: each time it is asked during the shuffle, it also
            // notes the smallest distance between the first chest and the others. Only the last
            // line of it decides when the wait ends.
            ASSERT_TRUE(player->WaitUntil(
                [&] {
                    const List<Vec3> now = PlacesOfChests();
                    for (int chest = 1; chest < now.Count(); ++chest) {
                        nearest = std::min(nearest, glm::distance(now[0], now[chest]));
                    }
                    return Pirates().CanOpenChest();
                },
                20));
            const Vec3 end = PlacesOfChests()[0];
            // Compares places on the ground only, leaving height out, with 0.1 of tolerance. The
            // index found is that of the starting place where the chest now stands.
            ++ends[starts.FindIndex([&](Vec3 start) { return std::hypot(start.x - end.x, start.z - end.z) < 0.1f; })];
        }
        EXPECT_GT(nearest, 1) << "Chests that meet in one spot cannot be told apart";
        for (const auto& [place, count] : ends) {
            EXPECT_LT(count, Shuffles * 0.6) << "Who never looks finds it at place " << place;
        }
    }
}

TEST_F(MinigameTest, NoChestMovesOrClosesBehindAWindowOrTheHost) {
    constexpr double Open = 1.5;
    constexpr double Closing = 3;
    constexpr double Moving = 4.5;
    const auto showsGold = [](const auto& chest) {
        // The chest has a deduced type inside this generic lambda, so the template keyword is
        // needed for the call to parse. Gold counts as shown while its scale is above zero.
        return chest->View().SceneObject().template GetComponent<PiratesChestView>()->PointsContent().LocalScale().x >
               0;
    };
    EnterAndPay("PIRATES");
    // Six runs: each of the three moments of the shuffle is interrupted once by a window and once
    // by the host's lesson.
    for (const double moment : {Open, Closing, Moving}) {
        for (const bool isHost : {false, true}) {
            SCOPED_TRACE(fmt::format("After {} seconds, {}", moment, isHost ? "the host" : "a window"));
            Pirates().Dispose();
            Pirates().Initialize(5);
            player->Wait(moment);
            if (isHost) {
                Service<TutorialSystem>()->Controller()->StartTutorial(ETutorial::MinigamePirates);
                player->Wait(1);
            } else {
                Press("InfoButton", /*settleSeconds=*/0);
            }
            // Places are noted after the interruption has begun and compared after ten more
            // seconds. They must be equal to the last digit, since a paused chest does not move at
            // all.
            const List<Vec3> places = PlacesOfChests();
            player->Wait(10);
            EXPECT_EQ(PlacesOfChests(), places);
            // Gold that was showing stays visible for the whole pause, and in the two later phases
            // none may appear. Anything else would give the answer away or hide it too soon.
            EXPECT_EQ(Pirates().Chests().Any(showsGold), moment == Open);
            while (player->CanTap(TutorialDialog::TapAreaName)) {
                Press(TutorialDialog::TapAreaName);
            }
            if (!isHost) {
                player->Back();
            }
            EXPECT_TRUE(player->WaitUntil([] { return Pirates().CanOpenChest(); }, 20)) << "Play goes on";
        }
    }
}

TEST_F(MinigameTest, TheParkBehindAGameOrTheMapKeepsItsZoom) {
    const Vec2 middle = Screen::Size() / 2.0f;
    // Fetched before any game opens, so it is the park's camera that gets measured, whichever
    // camera is in use later.
    const Ref<Camera> park = Camera::Main();
    // Turns the wheel by one and then spreads two fingers from 40 to 80 apart. In the park both
    // together make the orthographic size smaller, so the result is negative; behind a game or the
    // map it has to be exactly 0.
    const auto changeOfZoom = [&] {
        const float before = park->OrthographicSize();
        Input::FeedWheel(1, middle);
        player->Wait(0.1);
        fingers::Down(middle, 0);
        fingers::Down(middle + Vec2(40, 0), 1);
        fingers::Move(middle + Vec2(80, 0), 1);
        fingers::Up(middle + Vec2(80, 0), 1);
        fingers::Up(middle, 0);
        return park->OrthographicSize() - before;
    };
    for (const char* game : {"DUCKS", "PIRATES", "PACHINKO"}) {
        SCOPED_TRACE(game);
        EnterAndPay(game);
        EXPECT_EQ(changeOfZoom(), 0);
        Leave();
        EXPECT_LT(changeOfZoom(), 0);
    }
    Service<GalvoraUISystem>()->ShowWorldMapMenu("MAIN_0");
    player->Wait(3);
    EXPECT_EQ(changeOfZoom(), 0);
}

TEST_F(MinigameTest, TheLastLevelWins) {
    // Index 9 starts the run at its last level, where a single good chest is enough to be offered
    // the claim.
    SetDifficulty("PIRATES", 9);
    EnterAndPay("PIRATES");
    PickChest(false);
    // Read before the claim, as the run's own points may be gone once they have been paid.
    const int loot = Pirates().Model().Points();
    Press("ClaimButton");
    Settle(6);
    EXPECT_EQ(PointsOf("PIRATES"), loot);
    EXPECT_TRUE(EventOf("PIRATES")->HasAnyRewardClaimed());
    Press("ExitButton");
}

TEST_F(MinigameTest, SeveralBallsFallAndThePowerUpIsPaidOnce) {
    DefuseBombs();
    EnterAndPay("PACHINKO");
    const int gems = Gems();
    // The handler is called twice with no frame in between, faster than two taps could be. Only 10
    // gems may go, so the first purchase has to block the second at once.
    Frame().OnBuyMinigameBoosterButtonClicked(Playing<IMinigameController>()->Id());
    Frame().OnBuyMinigameBoosterButtonClicked(Playing<IMinigameController>()->Id());
    player->Wait(1.5);
    EXPECT_EQ(Gems(), gems - 10);
    EXPECT_TRUE(player->Shows("x10"));
    EXPECT_FALSE(player->CanTap("BoostButton"));

    for (const char* drop : {"Drop1/DropButton", "Drop3/DropButton", "Drop5/DropButton"}) {
        Press(drop, /*settleSeconds=*/0.3);
    }
    // Three drops 0.3 seconds apart are all still falling. Points are expected only later, when
    // the balls have landed and the level is paid.
    EXPECT_EQ(Pachinko().balls.Count(), 3);
    Press("Gems/PlusButton");
    EXPECT_TRUE(Frame().IsVisible()) << "nothing leads away from a ball in play";
    ASSERT_TRUE(player->WaitUntil([] { return PointsOf("PACHINKO") > 0; }, 30));
    EXPECT_FALSE(player->Shows("x10"));
    EXPECT_TRUE(player->WaitUntil([this] { return player->CanTap("BoostButton"); }, 10));
    Settle();
    Leave();

    Enter("PACHINKO");
    Press("Drop2/DropButton");
    // Three balls on the first visit and one on the second leave one ticket, with no further
    // payment made.
    EXPECT_EQ(Held("pachinko_tickets"), 1);
}

TEST_F(MinigameTest, AfterTheLastRewardTicketsStillPlayAndNoPowerUpIsOffered) {
    const Ref<IWeekdayEventController> event = EventOf("PACHINKO");
    event->AddProgress(event->Model()->MaxProgress());
    event->ClaimRewards(
        event->Model()->StaticModel()->Rewards().Select([](const auto& reward) { return reward->Id(); }), {});
    Enter("PACHINKO");
    Picture("minigame_all_won");
    EXPECT_TRUE(player->Shows("Rewards won: 10 of 10"));
    Press("PlayAgainButton");
    // The power-up raises points, and with all ten rewards claimed there is nothing left to win
    // with them. Balls can still be dropped.
    EXPECT_FALSE(player->CanTap("BoostButton"));
    Press("Drop3/DropButton");
    EXPECT_EQ(Pachinko().balls.Count(), 1);
}

TEST_F(MinigameTest, EveryBoardLetsItsBallsThrough) {
    for (int board = 0; board < 3; ++board) {
        SCOPED_TRACE(board);
        // One ticket more than the ten balls need, so the last ball does not also use up the last
        // ticket.
        Service<ICurrenciesSystem>()->SetAmount("pachinko_tickets", 11);
        SetDifficulty("PACHINKO", board);
        Enter("PACHINKO");
        EXPECT_TRUE(player->Shows("x0")) << "Every board has bombs";
        for (int ball = 0; ball < 10; ++ball) {
            // Two rounds over the five drops: balls 0 to 4 use drops 1 to 5, then 5 to 9 do the
            // same. A ball stuck on any pin would keep the list from emptying within 15 seconds.
            Press(fmt::format("Drop{}/DropButton", ball % 5 + 1));
        }
        Picture(fmt::format("pachinko_board_{}", board));
        EXPECT_TRUE(player->WaitUntil([] { return Pachinko().balls.IsEmpty(); }, 15));
        Settle();
        Leave();
    }
}

TEST_F(MinigameTest, ABallThatIsDroppedIntoTheCheersTakesTheLevelOn) {
    DefuseBombs();
    EnterAndPay("PACHINKO");
    Press("Drop3/DropButton");
    ASSERT_TRUE(player->WaitUntil([] { return Pachinko().balls.IsEmpty(); }, 15));
    // Tapped right after the first ball has landed, while its win is still being celebrated. The
    // second ball has to hold the payout back, so the event is still at 0 after 1.5 seconds.
    player->Tap("Drop3/DropButton");
    player->Wait(1.5);
    EXPECT_EQ(PointsOf("PACHINKO"), 0);

    int won = 0;
    ASSERT_TRUE(player->WaitUntil(
        [&] {
            // The highest value is tracked on every look, because the level's points return to 0
            // once they are paid. The event must end up with exactly this sum, not with the first
            // ball paid separately.
            won = std::max(won, Pachinko().Points());
            return PointsOf("PACHINKO") > 0;
        },
        15));
    player->Wait(2);
    EXPECT_EQ(PointsOf("PACHINKO"), won);
}

TEST_F(MinigameTest, APowerUpThatIsBoughtDuringTheCheersIsForTheNextBall) {
    const auto dropBall = [this] {
        // A failed ASSERT inside a lambda leaves only the lambda, so its calls are wrapped in
        // ASSERT_NO_FATAL_FAILURE to stop the test as well.
        Press("Drop3/DropButton", /*settleSeconds=*/0.3);
        ASSERT_TRUE(player->WaitUntil([] { return Pachinko().balls.IsEmpty(); }, 15));
    };
    const auto hasMoreThan = [this](double points) {
        return player->WaitUntil([points] { return PointsOf("PACHINKO") > points; }, 5);
    };
    DefuseBombs();
    EnterAndPay("PACHINKO");
    ASSERT_NO_FATAL_FAILURE(dropBall());
    // The first ball has landed, but its points are not paid yet. That payout must not use up the
    // power-up bought here; the second ball's payout must.
    Frame().OnBuyMinigameBoosterButtonClicked(Playing<IMinigameController>()->Id());
    ASSERT_TRUE(hasMoreThan(0));
    Settle();
    EXPECT_TRUE(Pachinko().IsPowerupActive);
    EXPECT_TRUE(player->Shows("x10"));

    const double points = PointsOf("PACHINKO");
    ASSERT_NO_FATAL_FAILURE(dropBall());
    ASSERT_TRUE(hasMoreThan(points));
    EXPECT_FALSE(Pachinko().IsPowerupActive);
    EXPECT_FALSE(player->Shows("x10"));
}

TEST_F(MinigameTest, ALastBallThatPaysNothingFreesThePlayer) {
    constexpr float Bomb = 0;
    // A multiplier above 0 whose points still come to 0. It has to free the player just as a bomb
    // does, though it takes the path of a slot that pays.
    constexpr float RoundedDownToNothing = 0.8f;
    Service<ICurrenciesSystem>()->SetAmount("pachinko_tickets", 1);
    Enter("PACHINKO");
    for (const float multiplier : {Bomb, RoundedDownToNothing}) {
        SCOPED_TRACE(multiplier);
        for (float& slot : Service<PachinkoMinigameController::Settings>()->defaultRewards) {
            slot = multiplier;
        }
        Press("Drop3/DropButton");
        // The first press uses the only ticket, so the second must not drop a ball. The ticket
        // given below, while the ball still falls, is the stake for the next round of the loop.
        Press("Drop3/DropButton");
        EXPECT_FALSE(player->CanTap("Drop3/DropButton")) << "There is no ticket for a second ball";
        Service<ICurrenciesSystem>()->SetAmount("pachinko_tickets", 1);

        ASSERT_TRUE(player->WaitUntil([] { return Pachinko().balls.IsEmpty(); }, 15));
        player->Wait(0.2);
        Picture(multiplier == Bomb ? "pachinko_bomb" : "pachinko_nothing");
        player->Wait(1);
        EXPECT_TRUE(Frame().CanClose());
        EXPECT_TRUE(player->CanTap("Drop3/DropButton"));
        EXPECT_EQ(PointsOf("PACHINKO"), 0);
    }
}

TEST_F(MinigameTest, ABombUnderTheLastBallLeavesWhatTheOthersHaveWon) {
    Service<ICurrenciesSystem>()->SetAmount("pachinko_tickets", 2);
    Enter("PACHINKO");
    DefuseBombs();
    Playing<PachinkoMinigameController>()->TryActivatePowerup({}, {});
    // A head start of two seconds keeps the balls apart, so there is a time when the first has
    // landed and the second is still on its way.
    Press("Drop1/DropButton", /*settleSeconds=*/2);
    Press("Drop3/DropButton", /*settleSeconds=*/0);
    ASSERT_TRUE(player->WaitUntil([] { return Pachinko().balls.Count() == 1; }, 15));
    // The field holds what has been won by the ball that landed. Points() also rises while a ball
    // is still falling, so it would not do as the expected value here.
    const int won = Pachinko().points;
    ASSERT_GT(won, 0);
    // Emptied while the second ball falls, so it finds no reward where it lands. The power-up is
    // active, therefore this list and not the default one counts.
    Service<PachinkoMinigameController::Settings>()->powerupRewards.Clear();

    ASSERT_TRUE(player->WaitUntil([] { return Pachinko().balls.IsEmpty(); }, 15));
    Settle();
    EXPECT_EQ(PointsOf("PACHINKO"), won);
    EXPECT_EQ(Pachinko().Points(), 0);
    EXPECT_TRUE(Pachinko().IsPowerupActive) << "Gems have bought it, and it ends with a prize";
}

TEST_F(MinigameTest, PointsWhoseLevelWasCutOffArePaidOnTheNextVisit) {
    Service<ICurrenciesSystem>()->SetAmount("pachinko_tickets", 1);
    Enter("PACHINKO");
    DefuseBombs();
    Press("Drop3/DropButton", /*settleSeconds=*/0);
    ASSERT_TRUE(player->WaitUntil([] { return Pachinko().balls.IsEmpty(); }, 15));
    const int won = Pachinko().Points();
    ASSERT_GT(won, 0);
    // Comes between the landing and the payout. The event therefore still shows 0 after the
    // relaunch, and the saved points are paid only when the game is entered again.
    Relaunch();
    EXPECT_EQ(PointsOf("PACHINKO"), 0);

    Enter("PACHINKO");
    Settle();
    EXPECT_EQ(PointsOf("PACHINKO"), won);
}

TEST_F(MinigameTest, ABallThatIsLeftFallingGivesItsTicketBackOnce) {
    const auto putThePhoneAway = [this] {
        player->Away(120);
        player->Wait(1);
        player->Ready();
        player->Wait(2);
    };
    // Three ways to lose a falling ball: closing the menus at once, two minutes in the background
    // first, or a relaunch. Every round must return to the starting number of tickets, which the
    // next round depends on.
    const std::function<void()> waysToLeave[] = {[] {}, putThePhoneAway, [this] { Relaunch(); }};
    EnterAndPay("PACHINKO");
    const double tickets = Held("pachinko_tickets");
    for (const auto& leave : waysToLeave) {
        Press("Drop3/DropButton");
        // Points above 1 show that the ball is well on its way but has not been paid, so this is a
        // ball that is really interrupted.
        ASSERT_TRUE(player->WaitUntil([] { return Pachinko().Points() > 1; }, 5));
        EXPECT_EQ(Held("pachinko_tickets"), tickets - 1);
        leave();
        Service<GalvoraUISystem>()->HideAllMenusInstantly();
        player->Wait(2);

        Enter("PACHINKO");
        EXPECT_TRUE(Pachinko().balls.IsEmpty());
        EXPECT_EQ(Pachinko().Points(), 0);
        EXPECT_EQ(Held("pachinko_tickets"), tickets);
    }
}

TEST_F(MinigameTest, ThePachinkoPlaysAgainAfterARestartFromInsideIt) {
    EnterAndPay("PACHINKO");
    // Activated directly on the controller, so no gems or buttons are involved. Two minutes in the
    // background follow while the game is still open.
    Playing<PachinkoMinigameController>()->TryActivatePowerup({}, {});
    player->Wait(2);
    player->Away(120);
    player->Wait(1);
    player->Ready();
    player->Wait(2);
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    DefuseBombs();
    Enter("PACHINKO");
    EXPECT_TRUE(Pachinko().IsPowerupActive);
    Press("Drop2/DropButton");
    EXPECT_TRUE(player->WaitUntil([] { return PointsOf("PACHINKO") > 0; }, 30));
}

TEST_F(MinigameTest, APowerUpOutlastsAKill) {
    EnterAndPay("PACHINKO");
    Playing<PachinkoMinigameController>()->TryActivatePowerup({}, {});
    player->Wait(2);
    // Read while the old game still runs. The next launch continues five seconds later; without
    // this it would start at Saturday noon again, before the moment at which the data was saved.
    options.steppedClockStart = Time::UnixNow() + 5;
    // Destroys the running game without leaving the minigame first, so only what has already been
    // saved can be found by the launch below.
    player.reset();

    Launch();
    player->Wait(2);
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    Enter("PACHINKO");
    EXPECT_TRUE(Pachinko().IsPowerupActive);
}

TEST_F(MinigameTest, AnEventEndsInsideItsGameAndRunsAgainFromNothing) {
    // From noon this leads to 30 seconds before midnight. Entering and settling use up part of
    // that, and the rest runs out while the game is open.
    Relaunch(12 * Hour - 30);
    player->Wait(2);
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    EventOf("DUCKS")->AddProgress(60);
    Enter("DUCKS");
    Settle();
    ASSERT_TRUE(EventOf("DUCKS")->HasAnyRewardClaimed());
    ASSERT_TRUE(player->WaitUntil([this] { return player->Shows("Time is up"); }, 30));
    player->Wait(1);
    Picture("minigame_time_is_up");
    EXPECT_FALSE(Service<IMinigamesSystem>()->PlayingMinigame());
    Press("BackButton");
    player->Wait(1);
    EXPECT_THAT(player->Menus(), testing::ElementsAre("DailyPrizesMenu")) << "Midnight has brought the next one.";

    // The first request to refresh the events fails, so the new run depends on another attempt.
    // The wait of up to 35 seconds leaves time for it.
    player->Server().RefuseNext("ScheduledEvents/Refresh", 11);
    Engine::Current().SkipTime(Day);
    // Kept from restarting the game after the long skip, so the event has to start over within the
    // running session.
    Service<RestartManager>()->SetComponentEnabled(false);
    ASSERT_TRUE(
        player->WaitUntil([] { return EventOf("DUCKS")->IsActive() && EventOf("DUCKS")->Model()->HasStarted(); }, 35));
    EXPECT_EQ(PointsOf("DUCKS"), 0);
    EXPECT_FALSE(EventOf("DUCKS")->HasAnyRewardClaimed());
}

/// What the player is in the middle of at the last second of the game's event.
class EndOfAnEvent : public MinigameTest, public testing::WithParamInterface<const char*> {
protected:
    /// While the game keeps running.
    static void SkipToTheEndOf(const std::string& game, int secondsBefore = 0) {
        Service<RestartManager>()->SetComponentEnabled(false);
        // The remaining time is read from the event itself, so the skip ends exactly at its last
        // second, or the given number of seconds earlier.
        Engine::Current().SkipTime(EventOf(game)->TimeLeft() - secondsBefore);
    }

    void EnterShortlyBeforeTheEndOf(const std::string& game) {
        // Ninety seconds leave room for the menus, the way through the arcade and the payment. The
        // exact end is then reached by a second skip.
        SkipToTheEndOf(game, /*secondsBefore=*/90);
        player->Wait(3);
        Service<GalvoraUISystem>()->HideAllMenusInstantly();
        EnterAndPay(game);
    }

    // Brings the game to the named moment and lets the event end there. Any name without a branch
    // of its own is treated as the claim, so a new parameter needs its own branch here.
    void Reach(const std::string& moment) {
        if (moment == "loading") {
            SkipToTheEndOf("PACHINKO", /*secondsBefore=*/90);
            player->Wait(3);
            // Open and not Enter, because the event has to end before the curtain has opened.
            ASSERT_NO_FATAL_FAILURE(Open("PACHINKO"));
            SkipToTheEndOf("PACHINKO");
        } else if (moment == "a falling ball") {
            EnterShortlyBeforeTheEndOf("PACHINKO");
            Press("Drop3/DropButton", /*settleSeconds=*/0.2);
            SkipToTheEndOf("PACHINKO");
        } else if (moment == "an open chest") {
            EnterShortlyBeforeTheEndOf("PIRATES");
            PickChest(/*withSkull=*/false);
            SkipToTheEndOf("PIRATES");
        } else {
            // Set before entering, so the run begins at its last level and one chest leads to the
            // claim. The button is pressed a second after the end, when the event no longer runs.
            SetDifficulty("PIRATES", 9);
            EnterShortlyBeforeTheEndOf("PIRATES");
            PickChest(/*withSkull=*/false);
            ASSERT_TRUE(WaitFor("ClaimButton"));
            SkipToTheEndOf("PIRATES");
            player->Wait(1);
            Press("ClaimButton");
        }
    }
};

INSTANTIATE_TEST_SUITE_P(InTheMiddleOf, EndOfAnEvent,
                         testing::Values("loading", "a falling ball", "an open chest", "a claim"));

TEST_P(EndOfAnEvent, IsSaidAndFreesThePlayer) {
    // Reach can stop early on a failed ASSERT, and without the wrapper the checks below would
    // judge a moment that was never reached.
    ASSERT_NO_FATAL_FAILURE(Reach(GetParam()));
    ASSERT_TRUE(player->WaitUntil([this] { return player->Shows("Time is up"); }, 10));
    player->Wait(1);
    CloseMenus(); // The loot may have won a prize.
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_FALSE(Service<IMinigamesSystem>()->PlayingMinigame());
    EXPECT_THAT(player->Objects(), testing::Not(IsEmpty()));
}

TEST_F(MinigameTest, AGoalThatWasReachedIsPaidOnceAfterTheEventsEnd) {
    constexpr const char* Claims = "ScheduledEvents/ClaimRewards";
    EventOf("DUCKS")->AddProgress(60);
    Relaunch(2 * Day); // Next week's run has taken the event's place.
    // Up to 20 seconds, ending as soon as the claim has been sent. Menus are closed on every
    // round, because they could hold the claim back.
    for (int tries = 0; tries < 20 && player->Server().CountOf(Claims) == 0; ++tries) {
        Service<GalvoraUISystem>()->HideAllMenusInstantly(); // Greetings
        player->Wait(1);
    }
    ASSERT_EQ(player->Server().CountOf(Claims), 1);
    EXPECT_TRUE(player->WaitUntil([this] { return player->Menus().Contains("RewardsMenu"); }, 5));

    Relaunch();
    player->Wait(5);
    Service<GalvoraUISystem>()->HideAllMenusInstantly();
    player->Wait(5);
    // The count starts over with the relaunch, so 0 means that this start has sent no claim of its
    // own.
    EXPECT_EQ(player->Server().CountOf(Claims), 0);
}

TEST_F(MinigameTest, TheLootInPlayIsTakenHomeWhenTheEventEnds) {
    // A lambda and not a stored value, since the relaunches replace the event and its rewards.
    const auto firstReward = [] { return EventOf("PIRATES")->Model()->StaticModel()->Rewards().First(); };
    EnterAndPay("PIRATES");
    PassLevels(1);
    const int loot = Pirates().Model().Points();
    ASSERT_GT(loot, 0);
    Leave();
    // Leaves the event short by exactly the loot. If the goal were 60 and the loot 5, it would
    // stand at 55, so the reward can only be due if the loot is added at the end.
    EventOf("PIRATES")->AddProgress(firstReward()->Goal() - loot);
    ASSERT_FALSE(EventOf("PIRATES")->CanClaimReward(firstReward()->Id()));
    Relaunch();
    const int gems = Gems();

    // A day past the end, so the event closes while the game is not running and the unfinished run
    // has to be settled at the start.
    Relaunch(EventOf("PIRATES")->TimeLeft() + Day);
    for (int tries = 0; tries < 20 && Gems() == gems; ++tries) {
        Service<GalvoraUISystem>()->HideAllMenusInstantly(); // Greetings
        player->Wait(1);
    }
    EXPECT_EQ(Gems(), gems + firstReward()->Amount());
}

TEST_F(MinigameTest, TicketsComeBackWhileAwayWithinTheirCaps) {
    const Ref<IMinigamesTicketsService> tickets = Service<IMinigamesTicketsService>();
    tickets->SpendGeneralTickets(5);
    // The 5 tickets from the start are spent. One stretch of 700 seconds is too short for a
    // ticket, but the two together, 1400, give one, so the remainder has to be kept between calls.
    tickets->SimulateOffline(700);
    tickets->SimulateOffline(700);
    EXPECT_EQ(Held("minigames_tickets"), 1) << "Two remainders make a ticket";
    // Two caps are at work: no more than 10 are held, and no more than 30 come in a day. One
    // ticket is there already, so the rounds add 9, 10 and 10, and 1 + 9 + 10 + 10 = 30 leaves 0
    // for the fourth. The clock itself stays on the same day.
    for (const int expected : {10, 10, 10, 0}) {
        tickets->SimulateOffline(Day);
        EXPECT_EQ(Held("minigames_tickets"), expected);
        tickets->SpendGeneralTickets(expected);
    }
    EXPECT_FALSE(Service<MinigamesTicketsUseCases>()->TryToSpendTicketForAction("duck_tickets", 1));

    // Noon plus 13 hours is one in the morning of the next day, so the daily count has begun anew
    // and the tickets fill up to 10.
    Relaunch(13 * Hour);
    EXPECT_EQ(Held("minigames_tickets"), 10) << "A new day has a new cap";
}

TEST_F(MinigameTest, TheDaysCapIsLiftedAtMidnightAndHalfATicketBuysNothing) {
    const Ref<IMinigamesTicketsService> tickets = Service<IMinigamesTicketsService>();
    const Ref<MinigamesTicketsPersistenceData> yesterday = tickets->GeneratePersistentData();
    // Saved data as if the day's tickets had all been generated and the last reset lay a day
    // further back. Once loaded, a short wait must be enough for the count to be reset.
    yesterday->ticketsGeneratedToday = tickets->MaxGenerationCap();
    yesterday->lastResetTimestamp -= Day;
    tickets->LoadPersistentData(yesterday);
    player->Wait(0.1);
    EXPECT_FALSE(tickets->HasGeneratedMax());

    // An amount above 0 is not enough: a whole ticket is needed, so half of one must be refused.
    Service<ICurrenciesSystem>()->SetAmount("minigames_tickets", 0.5);
    EXPECT_FALSE(Service<MinigamesTicketsUseCases>()->TryToSpendTicketForAction("duck_tickets", 1));
}

} // namespace
} // namespace game
