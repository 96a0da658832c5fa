/*
 * Plays the finish of an event from the player's side: the end popup, the scoreboard, the prizes,
 * the journey home and what the next event starts with. A typical test enters the event, sets up a
 * score, a quest or a purchase, relaunches shortly before the finish and lets that moment pass
 * with Away() or Wait(). From the scoreboard the way home leads through the chest for a winner,
 * and through LeaveEventButton for the rest. Scores and levels have to be set before the finish,
 * because the end is worked out from them. Tests that relaunch afterwards check what was saved,
 * not just what was on screen.
 */
#include "backend/LocalServer.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/legendary_rides/tokens/TokenEntityDynamicModel.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "support/RotatingEventTest.h"

namespace game {
namespace {

// Awaited by the tests that keep the newer menus; after UseOlderMenus() the popup to look for is
// OlderEndPopup.
constexpr const char* EndPopup = "QuestRotatingEventRevampPopup";
constexpr const char* OlderEndPopup = "QuestRotatingEventEndPopup";
constexpr const char* RankingClaim = "ClaimRankingRewards"; ///< Also the start of the claim among the rivals.

class RotatingEventEnd : public support::RotatingEventTest {
protected:
    /// Gives the player a score that no rival copies.
    static void TakeFirstPlace() {
        // Needs the newer menus, because the older ones run without a ranking controller and this
        // dereferences it. The record comes from the controller itself, so loading it back changes
        // the score and leaves the rest as it was generated.
        IFakeRankingController& ranking = *Events().rankingController();
        const Ref<FakeRankingPersistentModel> record = ranking.GeneratePersistentData();
        record->userScore = 1e9;
        ranking.LoadPersistentData(*record);
    }

    // Looks the manager up at each call instead of keeping it, so a test that relaunches in
    // between reads the manager of the current run.
    static IGeneratorManagerController& Ringmaster() {
        return *Service<IGeneratorManagersSystem>()->Find("MANAGER_RINGMASTER");
    }

    // Walks a winner from the end popup to the confirmed ride. It returns right after the
    // confirmation, without waiting for the server: the caller goes on with CollectRewards(), or
    // awaits LabelPopup if it made the claim fail. A fatal assertion leaves just this method,
    // which is why callers wrap it in ASSERT_NO_FATAL_FAILURE.
    void OpenTheChest() {
        Reach("SeeRankingButton");
        ASSERT_NO_FATAL_FAILURE(Await("RotatingEventScoreboardMenu"));
        Press("ClaimRankingButton");
        ASSERT_NO_FATAL_FAILURE(Await("SelectableTokensRewardMenu"));
        EXPECT_TRUE(player->Shows("Base income of every ride")) << "Each card says what its ride is good for.";
        Press("ChooseRideButton");
        Picture("RideChosen");
        Press("ConfirmRideButton");
    }

    /// Ends the run without the save of a quit.
    void CrashFor(double seconds) {
        // The time is taken before the player is destroyed, and the options carry it over to the
        // next Launch().
        options.steppedClockStart = Time::UnixNow() + seconds;
        player.reset();
    }

    // The wait gives a second popup time to appear before its absence is checked. The first check
    // covers the newer and the older menus, the second the state behind them, where an unclaimed
    // event would bring the end back later.
    void ExpectNoFurtherEnd() {
        player->Wait(3);
        EXPECT_FALSE(player->CanTap("SeeRankingButton") || IsOpen(OlderEndPopup));
        EXPECT_FALSE(Events().HasAnyUnclaimedEvent());
    }
};

// Leaves traces of the first event in a ride, the quests, the ranking and a manager, then expects
// the next event to show none of them.
TEST_F(RotatingEventEnd, AnEndDuringPlayIsShownOnceAndTheNextEventStartsOnAFreshIsland) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Market().TryToLevelUpGenerator("FIREFLY_SPIN", true, true, 0, 5);
    CompleteOpenQuests();
    Press("ClaimAllQuestsButton");
    TakeFirstPlace();
    Ringmaster().LevelUp();
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    // Makes sure the level has survived the relaunch; otherwise the check for level 0 in the next
    // event would prove nothing.
    ASSERT_GT(Ringmaster().Model()->Level(), 0);
    Press("RankingButton");

    player->Away(Moment); // No frame runs in the second of the finish.
    ASSERT_NO_FATAL_FAILURE(Await(EndPopup));
    player->Back();
    player->Wait(1);
    EXPECT_TRUE(IsOpen(EndPopup)) << "its prizes are the only way out";
    const int gems = Gems();
    // Added after the finish but before the journey home, so the fragment must outlive the reset
    // that takes the manager's level back to 0.
    Ringmaster().AddFragments(1);
    ASSERT_NO_FATAL_FAILURE(OpenTheChest());
    CollectRewards();
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    EXPECT_GE(Ringmaster().Model()->Fragments(), 1) << "What is won after the end is for the next event.";
    EXPECT_GT(Gems(), gems);
    // Won tokens may already have been turned into a level, so the sum is checked: level 1 with 0
    // tokens passes just as level 0 with 5 tokens does.
    EXPECT_GT(Tokens("STAR_CAROUSEL").Level() + Tokens("STAR_CAROUSEL").Tokens(), 0);
    ExpectNoFurtherEnd();

    // Far enough ahead for the next event to have started, which the journey below depends on.
    Relaunch(Hour + 60);
    Reach("SeeEventButton");
    EXPECT_TRUE(player->Shows("Balloon Race"));

    ASSERT_NO_FATAL_FAILURE(TravelToTheEvent());
    EXPECT_EQ(Points(), 0);
    EXPECT_LE(LevelOf("FIREFLY_SPIN"), 1);
    EXPECT_EQ(Ringmaster().Model()->Level(), 0);
    EXPECT_FALSE(Quests().Quests().Any([](const auto& quest) { return quest->Model()->IsClaimed(); }));
    EXPECT_EQ(Events().rankingController()->Model()->LocalUser()->Score(), 0);
}

TEST_F(RotatingEventEnd, AFailedClaimIsReadBeforeTheJourneyHome) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    TakeFirstPlace();
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    player->Away(Moment);
    // Has to be set before the chest is opened, because confirming the ride sends the claim.
    player->Server().FailNext(RankingClaim);
    ASSERT_NO_FATAL_FAILURE(OpenTheChest());
    // Leaves time for a journey that would wrongly start behind the message; the popup must still
    // be open and the island unchanged.
    player->Wait(5);
    EXPECT_TRUE(IsOpen("LabelPopup") && IsOnEventIsland());

    player->Back();
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    // The failed claim is still owed after the return, so it can be made again later.
    EXPECT_TRUE(Events().HasAnyUnclaimedEvent());
}

// Follows a player without a prize who stays in the running game after the event, so the next one
// has to be announced without a relaunch.
TEST_F(RotatingEventEnd, AParkThatStaysOpenHearsOfTheNextEvent) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Market().TryToLevelUpGenerator("FIREFLY_SPIN", true, true, 0, 5);
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    player->Away(Moment);
    Reach("SeeRankingButton");
    Press("LeaveEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    CloseGreetings();
    // Just after the finish the current event is still the ended one, with no time left. A
    // positive time to the finish shows that the next event has taken its place.
    ASSERT_TRUE(player->WaitUntil([] { return CurrentEvent().timeToFinish() > 0; }, 90));
    player->Wait(2);
    Picture("TheNextEventIsAnnounced");
    EXPECT_TRUE(player->CanTap("SeeEventButton") || player->CanTap("EventButton"));

    // Starts two seconds after the next event begins, so it can be entered straight away.
    Relaunch(CurrentEvent().timeToStart() + 2);
    Reach("SeeEventButton");
    ASSERT_NO_FATAL_FAILURE(TravelToTheEvent());
    EXPECT_EQ(Points(), 0);
    EXPECT_LE(LevelOf("FIREFLY_SPIN"), 1);
    EXPECT_FALSE(Quests().Quests().IsEmpty());
}

TEST_F(RotatingEventEnd, APassThatIsPaidAsTheEventEndsIsForTheNextOne) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    Press("EventPassButton");
    Press("BuyEventPassButton");
    // The purchase was begun while the event ran, but the payment goes through one second after
    // its finish.
    player->Wait(CurrentEvent().timeToFinish() + 1);
    Pay();
    CollectRewards();
    Reach("SeeRankingButton");
    Press("LeaveEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));

    CloseGreetings();
    Ui().ShowShopMenu(eShopSection::ROTATING_EVENTS);
    ASSERT_NO_FATAL_FAILURE(Await("ShopMenu"));
    EXPECT_FALSE(player->CanTap("BuyOfferButton")) << "there is no event to sell another for";

    Relaunch(Hour + 60);
    // The pass bought too late is held for the following event, and a week later it has run out
    // with that one.
    EXPECT_TRUE(CurrentEvent().HasPremiumPass());
    Relaunch(Week);
    EXPECT_FALSE(CurrentEvent().HasPremiumPass());
}

TEST_F(RotatingEventEnd, ALevelThatIsPaidForAsTheEventEndsIsReached) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    Press("EventPrizesButton");
    Press("EventLevelUpButton");
    // Stops a tenth of a second before the finish, so the purchase is still accepted but its
    // effects meet the end of the event.
    player->Wait(static_cast<double>(CurrentEvent().model->data->finishTimestamp) - Time::UnixNow() - 0.1);
    const int gems = Gems();
    Press("SkipLevelButton", 3);
    // Read after the purchase, so the price is already off. If 500 gems become 400, a prize of 20
    // shows as 420 against 400, where a comparison with 500 would hide it.
    const int gemsLeft = Gems();
    EXPECT_LT(gemsLeft, gems);

    Reach("SeeRankingButton");
    Press("LeaveEventButton");
    CollectRewards();
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    EXPECT_GT(Gems(), gemsLeft) << "the first prize";
}

// The end has to wait while a tutorial runs, appear once it is over, and come back after a
// relaunch that leaves it unanswered.
TEST_F(RotatingEventEnd, AnEndDuringATutorialWaitsForItAndOutlastsASave) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    Service<TutorialSystem>()->StartTutorial(ETutorial::Prestige2);
    player->Wait(1);
    player->Away(Moment);
    player->Wait(2);
    ASSERT_TRUE(Service<TutorialSystem>()->IsAnyTutorialRunning());
    EXPECT_FALSE(IsOpen(EndPopup));

    // Follows the tutorial's hand, with one second between taps. Where no hand is shown the turn
    // just waits, and the limit of 30 keeps a stuck tutorial from blocking the test.
    for (int taps = 0; taps < 30 && Service<TutorialSystem>()->IsAnyTutorialRunning(); ++taps) {
        if (const std::optional<Vec2> hand = player->Hand()) {
            player->Tap(*hand);
        }
        player->Wait(1);
    }
    ASSERT_NO_FATAL_FAILURE(Await(EndPopup));

    // The popup is still open here, so the end must be shown again from what was saved.
    Relaunch();
    Reach("SeeRankingButton");
    player->Wait(1);
    Picture("ScoreboardWithoutAPrize");
    EXPECT_FALSE(Ui().CanCloseMenus()) << "It is the only way home, whatever else ends meanwhile";
    Press("LeaveEventButton");
    ExpectNoFurtherEnd();
    EXPECT_FALSE(IsOnEventIsland());
}

TEST_F(RotatingEventEnd, ItsManagersStayThere) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Ringmaster().LevelUp();
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    // The figure is fetched while it stands on the island, so the same one can be checked after
    // the journey. The last line accepts a figure that is gone as well as one that is inactive.
    const Ref<GeneratorManagerView> figure = Ringmaster().View();
    ASSERT_TRUE(figure && figure->GetNode().IsActiveInHierarchy());
    player->Wait(CurrentEvent().timeToFinish() + 1);
    Reach("SeeRankingButton");
    Press("LeaveEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    EXPECT_FALSE(figure && figure->GetNode().IsActiveInHierarchy());
}

// The greetings of a launch and the end of the event compete for the screen. The end goes first,
// and the greetings follow at home, one at a time.
TEST_F(RotatingEventEnd, TheGreetingsOfAStartWaitForTheJourneyHome) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    // Launching 10 seconds before the finish and waiting 12 puts the finish inside the wait.
    Relaunch(CurrentEvent().timeToFinish() - 10);
    player->Wait(12); // The event ends under the first greeting.
    ASSERT_TRUE(IsOnEventIsland());
    Reach("SeeRankingButton");
    Press("LeaveEventButton");

    ASSERT_NO_FATAL_FAILURE(Await("WelcomeBackMenu"));
    EXPECT_EQ(player->Menus().Count(), 1);
    player->Back();

    // The next greeting is awaited once the change of island is over.
    ASSERT_TRUE(player->WaitUntil([] { return !Service<GameplaySystem>()->IsChangingIsland(); }, 10));
    ASSERT_NO_FATAL_FAILURE(Await("DailyPrizesMenu"));
}

// Lets the finish fall into a running prestige, which then has to lead home instead of back to the
// event.
TEST_F(RotatingEventEnd, APrestigeDuringTheFinishLeadsHomeToWhatTheParkHasEarned) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    Market().AddMoneyAmount(1e20, Market().CurrentIslandModel()->id, {"TEST"});
    Press("StellarPrestigeWidgetButton");
    Press("PrestigeButton");
    // Confirms two seconds before the finish, so that the event ends while the prestige is still
    // under way.
    player->Wait(CurrentEvent().timeToFinish() - 2);
    Press("ConfirmPrestigeButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));

    ASSERT_NO_FATAL_FAILURE(Await("WelcomeBackMenu"));
    // Read while the greeting is open: what the park earned in the meantime is paid when
    // ContinueButton is pressed.
    const double money = Money();
    Press("ContinueButton");
    EXPECT_GT(Money(), money);
    Reach("SeeRankingButton");
}

TEST_F(RotatingEventEnd, DuringAnExpansionComesAfterTheWelcomeToTheBiggerPark) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Press("ExitEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    player->Wait(CurrentEvent().timeToFinish() - 2);
    Market().BuyEvolution(2, /*forceBuy=*/true);

    // Waits for whichever menu comes first instead of a named one, so an end popup ahead of the
    // welcome fails the next check.
    ASSERT_TRUE(player->WaitUntil([&] { return !player->Menus().IsEmpty(); }, 30));
    EXPECT_TRUE(IsOpen("PrestigeWelcomeMenu"));
    Press("ContinueButton");
    Reach("SeeRankingButton");
}

// The event runs but its island is not visited, so its finish leaves nothing to claim. The
// assertion in the middle proves that there was an event to decline.
TEST_F(RotatingEventEnd, AnEventThatWasDeclinedEndsWithoutAWord) {
    LaunchEvolved();
    Relaunch(Hour + 60);
    CloseGreetings();
    ASSERT_TRUE(Events().isEventActive());
    Relaunch(CurrentEvent().timeToFinish() + 60);
    CloseGreetings();
    EXPECT_FALSE(Events().HasAnyUnclaimedEvent());
}

TEST_F(RotatingEventEnd, WeeksLaterThePrizesAreStillOwedUntilTheServerAnswers) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    TakeFirstPlace();
    // A copy, because after the relaunch CurrentEvent() is a later event. The claim must still
    // name this one.
    const std::string eventId = CurrentEvent().model->data->id;

    Relaunch(3 * Week);
    EXPECT_FALSE(IsOnEventIsland());
    player->Server().FailNext(RankingClaim);
    ASSERT_NO_FATAL_FAILURE(OpenTheChest());
    ASSERT_NO_FATAL_FAILURE(Await("LabelPopup"));
    player->Back();
    player->Wait(3);
    // Neither the weeks nor the failed claim settle the debt; the next launch offers the chest
    // again.
    EXPECT_TRUE(Events().HasAnyUnclaimedEvent());

    Relaunch();
    EXPECT_NE(CurrentEvent().model->data->id, eventId);
    ASSERT_NO_FATAL_FAILURE(OpenTheChest());
    CollectRewards();
    EXPECT_EQ(player->Server().LastParametersOf("ClaimRankingRewardsClient")["event_id"], eventId);
    EXPECT_GT(Tokens("STAR_CAROUSEL").Level() + Tokens("STAR_CAROUSEL").Tokens(), 0);
    ExpectNoFurtherEnd();
}

TEST_F(RotatingEventEnd, PrizesWhosePresentationIsInterruptedHaveBeenWonForGood) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    TakeFirstPlace();
    Relaunch(Week);
    ASSERT_NO_FATAL_FAILURE(OpenTheChest());
    ASSERT_NO_FATAL_FAILURE(Await("RewardsMenu"));
    // Stops the game while the prizes are being presented. The tokens must already be saved by
    // then, since no quit follows to save them.
    CrashFor(5);

    Launch();
    CloseGreetings();
    EXPECT_GT(Tokens("STAR_CAROUSEL").Level() + Tokens("STAR_CAROUSEL").Tokens(), 0);
    ExpectNoFurtherEnd();
}

TEST_F(RotatingEventEnd, WhatThePointsOfFinishedQuestsReachIsPaidAtTheEnd) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    // One point short of the first prize. The quests are completed but not claimed, so no prize is
    // due yet, and their points carry the player over the goal when the event ends.
    CurrentEvent().Progress->SetProgress(CurrentEvent().model->staticModel->rewardGoals.First() - 1);
    CompleteOpenQuests();
    ASSERT_TRUE(CurrentEvent().Rewards->GetUnclaimedRewardIds().IsEmpty());
    player->Wait(1);

    Relaunch(Week);
    Reach("SeeRankingButton");
    ASSERT_NO_FATAL_FAILURE(Await("RotatingEventScoreboardMenu"));
    const int gems = Gems();
    Press("LeaveEventButton");
    CollectRewards();
    EXPECT_GT(Gems(), gems);
    ExpectNoFurtherEnd();
}

// The entry popup is opened from the park and is still there at the finish. It must give way to a
// single end, and the ranking and the count towards a quest set must not reach the next event.
TEST_F(RotatingEventEnd, AnEntryPopupThatIsOpenAtTheFinishLeadsToTheOnlyEndAndNoCountCarriesOver) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    CompleteOpenQuests();
    Press("ClaimAllQuestsButton");
    ASSERT_GT(Quests().GroupRewards()->QuestGroupRewardProgress(), 0);
    TakeFirstPlace();
    Reach("ExitEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    Press("EventButton");

    player->Away(Moment);
    ASSERT_NO_FATAL_FAILURE(OpenTheChest());
    CollectRewards();
    ExpectNoFurtherEnd();
    // The ranking has already moved on to the next event, although that one has not started.
    EXPECT_EQ(Events().rankingController()->Model()->Id(), CurrentEvent().model->data->id);
    EXPECT_GT(CurrentEvent().timeToStart(), 0) << "the rivals are the next event's";

    Relaunch(Hour + 60);
    EXPECT_EQ(Quests().GroupRewards()->QuestGroupRewardProgress(), 0);
}

TEST_F(RotatingEventEnd, AWinnerWhoseRidesAreAllMaxedTakesGems) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    TakeFirstPlace();
    Relaunch(Week);
    // Replaces the player's state of each ride that can be a prize with one at its highest level,
    // so no ride is left to choose. This comes after the relaunch because it changes the running
    // game directly.
    for (const std::string& ride : Service<RotatingEventRankingService>()->GetPossibleTokenGenerators()) {
        const Ref<TokenEntityDynamicModel> owned = New<TokenEntityDynamicModel>();
        owned->level = Tokens(ride).StaticModel()->MaxLevel();
        Service<MarketGameDynamicModel>()->TokenEntities.Set(ride, owned);
    }
    const int gems = Gems();
    Reach("SeeRankingButton");
    // Takes its own path instead of OpenTheChest(), which expects a choice of rides; here gems are
    // offered in its place.
    Press("ClaimRankingButton");
    player->Wait(1);
    Picture("RidesAllMaxed");
    Press("TakeGemsButton");
    CollectRewards();
    EXPECT_GT(Gems(), gems);
    EXPECT_EQ(player->Server().LastParametersOf("ClaimRankingRewardsClient")["reward_ids"],
              R"(["SELECTABLE_TOP_1_REWARD_GEMS"])");
    ExpectNoFurtherEnd();
}

TEST_F(RotatingEventEnd, TheOlderEndSumsUpTheEndedEventAndLeadsHome) {
    UseOlderMenus();
    ASSERT_NO_FATAL_FAILURE(Enter());
    // A number that is easy to recognise, looked for below among the texts of the summary.
    CurrentEvent().Progress->SetProgress(77);
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    const std::string eventId = CurrentEvent().model->data->id;

    // Set before the finish, because with the older menus the claim goes out when the event ends,
    // without a chest to open first.
    player->Server().FailNext(RankingClaim);
    player->Away(Moment);
    ASSERT_NO_FATAL_FAILURE(Await("LabelPopup"));
    player->Back();
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));

    Relaunch(2 * Hour);
    // Closes up to eight greetings. The popup is looked for before Back() is pressed, so the loop
    // stops without closing it.
    for (int greetings = 0; greetings < 8 && !player->WaitUntil([this] { return IsOpen(OlderEndPopup); }, 2);
         ++greetings) {
        player->Back();
    }
    ASSERT_NO_FATAL_FAILURE(Await(OlderEndPopup));
    EXPECT_EQ(player->Server().LastParametersOf(RankingClaim)["event_id"], eventId);
    EXPECT_TRUE(player->Texts().Contains("77"));
    EXPECT_TRUE(player->Shows("Star Carousel"));
    Press("LeaveEventButton");
    ExpectNoFurtherEnd();
}

TEST_F(RotatingEventEnd, AClassicEventClaimsItsRankingAndEndsWithoutAMenu) {
    UseOlderMenus();
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    // Changed in the loaded model after the last relaunch, so that no later launch replaces it
    // before the finish.
    CurrentEvent().model->staticModel->type = "CLASSIC";
    player->Away(Moment);
    player->Wait(1);

    bool hasEnded = false;
    // Without a menu the callback is what tells that the end is over. The claims are counted after
    // both the finish and this call, so one in total means that neither repeated the other's.
    Service<RotatingEventsUIService>()->ClaimRankingRewardsAndShowFinishMenu({&Events(), [&] { hasEnded = true; }});
    ExpectNoFurtherEnd();
    EXPECT_TRUE(hasEnded);
    EXPECT_EQ(player->Server().CountOf(RankingClaim), 1);
}

} // namespace
} // namespace game
