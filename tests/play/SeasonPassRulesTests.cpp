/*
 * Plays the season pass through its awkward moments: server refusals, a crash, payments and claims
 * that straddle the end of a season, and passes that a calendar starts. A test brings the game up
 * through the shared fixture, moves its clock with waits and relaunches, presses buttons or calls
 * services, and then compares menus, gems, points and the pass model. A refusal is armed before
 * the step that sends the request, and the end of a season is reached either by waiting for it or
 * by setting the end timestamp to zero. The calendar tests put a pass of their own into the
 * content before the server starts.
 */
#include "backend/LocalServer.h"
#include "engine/core/Content.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/calendars/DateEventController.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/RepeatableEventController.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/ui/tiered/INewSeasonPassMenuUIService.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenuUIModel.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassQuestsSubmenuUIModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "support/SeasonPassTest.h"

#include <gmock/gmock.h>

namespace {

using namespace game;
using testing::ElementsAre;

// The tests look at what a refusal does to the game, and none of them reads this code back.
constexpr int Refusal = 11;

class PassMishapTest : public support::SeasonPassTest {
protected:
    /// Starts something that the store sells in the last seconds of the season, and pays after its end.
    void PayAfterTheEnd(const std::function<void()>& buy) {
        // Thirty seconds have to cover the greeting menus and the whole of buy(); with less, the
        // season could end before the purchase has begun.
        Relaunch(Pass()->GetTimeLeftActive() - 30);
        player->Wait(2);
        CloseMenus();
        buy();
        // The time left is read after buy(), so the wait ends two seconds past the season however
        // long the presses took.
        player->Wait(Pass()->GetTimeLeftActive() + 2);
        ASSERT_FALSE(Pass());
        // The store gets its answer here, when no pass is running that could take the goods.
        Pay();
    }

    // Wants exactly two menus, the error on top of the pass. Going back once closes the error, and
    // the pass menu must then stand alone. A popup that still waited for the server would break
    // the count.
    void ExpectOnlyTheErrorOverThePass() {
        player->Wait(2);
        ASSERT_EQ(player->Menus().Count(), 2);
        EXPECT_FALSE(IsOpen("WaitingServerResponsePopup"));
        player->Back();
        player->Wait(1);
        EXPECT_THAT(player->Menus(), ElementsAre("NewSeasonPassMenu"));
    }
};

TEST_F(PassMishapTest, ARefusedStartIsTriedAgainOnlyAfterAWhile) {
    Launch();
    support::MoveFirstSessionBack();
    // Armed before the evolution is raised, because the pass starts by itself once the island has
    // evolved, and that first request is the one to refuse.
    player->Server().RefuseNext("SeasonPass/Initialize", Refusal);
    Service<MarketSystem>()->CurrentIslandModel()->evolution = 1;
    // One request is refused, so an immediate retry would have succeeded and a pass would be here.
    // Its absence after ten seconds shows that the game pauses first.
    player->Wait(10);
    EXPECT_FALSE(Pass());
    AwaitPass();
}

TEST_F(PassMishapTest, ASlotThatCouldNotBeRefilledIsFilledLater) {
    LaunchWithPass();
    CompleteQuest(0);
    Press("SeasonPassButton");
    Press("QuestsTab");
    // The claim pays the points and then asks for a new quest. Refusing that second step must
    // leave the 20 points paid and the slot empty, with no error over the menu.
    player->Server().RefuseNext("Quest/Purge", Refusal);
    Press("ClaimQuestButton");
    player->Wait(2);
    EXPECT_EQ(Points(), 20);
    EXPECT_TRUE(Slot(0).IsEmpty());
    EXPECT_THAT(player->Menus(), ElementsAre("NewSeasonPassMenu"));
    EXPECT_TRUE(player->WaitUntil([] { return Slot(0).IsValid(); }, 35));
}

TEST_F(PassMishapTest, WhatFailsShowsTheErrorAndLosesNothing) {
    LaunchWithPass();
    const int gems = Gems();
    Press("SeasonPassButton");
    player->Wait(1.5);
    player->Server().RefuseNext("SeasonPass/Claim", Refusal);
    Press("ClaimButtonSeasonPass");
    ExpectOnlyTheErrorOverThePass();
    // The prize must go back to claimable after the refusal, or the player would have lost it.
    EXPECT_TRUE(Pass()->CanClaimReward("PASS_FREE_1"));

    // No refusal is armed for this claim, yet it has to end in the same single error over the
    // pass.
    Service<IUISeasonPassRewardsService>()->ClaimTierRewards("Elite");
    ExpectOnlyTheErrorOverThePass();

    Press("PassLevelUpButton");
    player->Server().RefuseNext("User/UsePremium", Refusal);
    Press("SkipLevelButton");
    player->Wait(2);
    // Index 0 is the top menu, so index 1 means that just the error lies over the level offer,
    // which stays open for another try.
    EXPECT_EQ(player->Menus().IndexOf("SkipEventLevelMenu"), 1);
    EXPECT_EQ(Gems(), gems);
    EXPECT_EQ(Points(), 0);
}

TEST_F(PassMishapTest, TheSaveThatStartsASeasonHoldsItsWindow) {
    Launch();
    support::MoveFirstSessionBack();
    Service<MarketSystem>()->CurrentIslandModel()->evolution = 1;
    ASSERT_TRUE(player->WaitUntil([] { return static_cast<bool>(Pass()); }, 5));
    const int end = Pass()->Model()->EndTimestamp;

    // The crash comes as soon as the pass is seen. If the end were written by some later save, the
    // restarted game would come back with a different end or without a pass.
    CrashFor(5);
    Launch();
    ASSERT_TRUE(Pass());
    EXPECT_EQ(Pass()->Model()->EndTimestamp, end);
}

TEST_F(PassMishapTest, EachSwapTakesTheQuestJustDealtAndAnswersOnce) {
    LaunchWithPass();
    // Every free slot now gets the same template, whose goal is written with a unit.
    constexpr double Goal = 5e6;
    // The template is reached through the quest in slot 0, so it has to be changed before that
    // slot is cleared below.
    Slot(0).StaticModel->variant = "ONLY";
    Slot(0).StaticModel->goal_value_float = {Goal};
    const Ref<ISeasonPassQuestsService> quests = Service<ISeasonPassQuestsService>();
    const List<std::string> before = SlottedQuests();
    for (const int slot : {0, 1, 2}) {
        Slot(slot).Variant = "ONLY";
        Slot(slot).Clear();
    }
    int refreshes = 0;
    // One call has to fill the three cleared slots and answer once. The counter is read after the
    // purges, so an answer repeated by a later swap would show up too.
    quests->RefreshSeasonPassQuests({quests.Get(), [&] { ++refreshes; }});
    player->Wait(2);

    // Starts with the old quests and grows with the new ones, so the three ids must differ from
    // the earlier ones and from one another, although they share one template.
    List<std::string> seen = before;
    for (const int slot : {0, 1, 2}) {
        ASSERT_TRUE(Slot(slot).IsValid());
        EXPECT_FALSE(seen.Contains(Slot(slot).QuestId()));
        seen.Add(Slot(slot).QuestId());
    }

    List<bool> answers;
    // The braces copy both ids before the loop begins, so the first purge cannot change the second
    // id. Slot 1 still holds its quest and answers true; before[0] was cleared out above and
    // answers false.
    for (const std::string& questId : {Slot(1).QuestId(), before[0]}) {
        Service<SeasonPassQuestsUseCases>()->Purge(questId, {quests.Get(), [&](bool isDone) { answers.Add(isDone); }});
        player->Wait(1);
    }
    EXPECT_THAT(answers, ElementsAre(true, false)) << "The second has left its slot";
    EXPECT_EQ(refreshes, 1);

    const auto page = Service<INewSeasonPassMenuUIService>()->GetMenuUIModel()->QuestsSubmenuModel();
    // The maximum of the bar must be the full 5,000,000 and not the shortened figure in front of
    // the unit.
    EXPECT_EQ(page->TierQuestsModel("Free")->Quests().First()->ProgressBarModel()->MaxAmount(), Goal);
}

TEST_F(PassMishapTest, APassThatEndsUnderAClaimClosesItsMenu) {
    LaunchWithPass();
    const int gems = Gems();
    Press("SeasonPassButton");
    player->Wait(1.5);
    Service<IUISeasonPassRewardsService>()->ClaimReward("PASS_FREE_1");
    // The claim is under way and the clock has not moved since, so its answer finds a season that
    // is already over.
    Pass()->Model()->EndTimestamp = 0;
    player->Wait(8);

    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup")) << "Only the error is left";
    EXPECT_EQ(Gems(), gems);
}

TEST_F(PassMishapTest, ATrackThatIsPaidAsTheSeasonEndsIsTheNextSeasons) {
    LaunchWithPass();
    PayAfterTheEnd([this] {
        Press("SeasonPassButton");
        Press("PremiumTicket/TicketButton");
    });
    Picture("pass_paid_late");
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup")) << "which says that nothing is lost";

    // A day and a minute after the late payment the next season runs, and it starts with the
    // premium track. The jump of 32 days below reaches the season after that, which must start
    // without it: one payment counts for one season.
    Relaunch(Day + 60);
    AwaitPass();
    EXPECT_TRUE(Pass()->Model()->HasPremium());
    Relaunch(32 * Day);
    AwaitPass();
    EXPECT_FALSE(Pass()->Model()->HasPremium());
}

TEST_F(PassMishapTest, ABoosterThatIsPaidAsTheSeasonEndsIsTheNextSeasons) {
    options.startsWithoutVariables = true; // Only the classic menu sells it.
    LaunchWithPass();
    PayAfterTheEnd([this] {
        Press("TemporaryQuestButton");
        Press("Premium/RewardButton");
        Press("Booster/BuyButton");
    });
    Picture("classic_paid_late");
    CollectRewards();
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("GenericPopup")) << "which says that the season is over";

    Relaunch(Day + 60);
    AwaitPass();
    EXPECT_TRUE(Pass()->Model()->HasSeasonPointsMultiplierActive);

    // A minute past the end no season is running, so the recovered booster has to be kept until
    // the next one starts, a day later.
    Relaunch(Pass()->GetTimeLeftActive() + 60);
    Service<IMessageBus>()->Notify(InAppRecoveredEvent{"season_pass_booster", "", ""});
    Relaunch(Day);
    AwaitPass();
    EXPECT_TRUE(Pass()->Model()->HasSeasonPointsMultiplierActive);
    Relaunch(32 * Day);
    AwaitPass();
    EXPECT_FALSE(Pass()->Model()->HasSeasonPointsMultiplierActive);
}

TEST_F(PassMishapTest, PointsThatArePaidAsTheSeasonEndsStillEarnItsPrizes) {
    LaunchWithPass();
    const int gems = Gems();
    // Pass() gives nothing once the season is over, so the controller is kept here to look at the
    // ended pass and claim from it.
    Ref<ISeasonPassEventController> ended;
    PayAfterTheEnd([&] {
        ended = Pass();
        ended->PurchaseOffer("season_pass_end_offer", {});
    });
    EXPECT_TRUE(ended->Model()->HasCompletedAllSteps());

    ended->ClaimTierRewards(PassTiers::Free, {}, {});
    player->Wait(2);
    EXPECT_FALSE(ended->HasAnyUnclaimedRewards());
    EXPECT_GT(Gems(), gems);
}

TEST_F(PassMishapTest, ALevelThatIsPaidForAsTheSeasonEndsStillEarnsItsPrize) {
    LaunchWithPass();
    const int gems = Gems();
    const Ref<ISeasonPassEventController> ended = Pass();
    Service<ConversorsUseCases>()->SpendGemsToReachNextSeasonPassReward();
    // Ends the season before any time passes after the gems were spent. The level that was bought
    // must still count for the old pass.
    ended->Model()->EndTimestamp = 0;
    player->Wait(2);
    EXPECT_LT(Gems(), gems);
    EXPECT_TRUE(ended->CanClaimReward("PASS_FREE_2"));
}

TEST_F(PassMishapTest, EachUpgradeIsDiscountedByItsOwnPrice) {
    LaunchWithPass();
    // The two percentages differ, so a label computed from the other upgrade's price would fail
    // here.
    EXPECT_EQ(Service<SeasonPassBonusUseCase>()->GetPackUpgradeSeasonPassDiscountLabel(), "70%");
    EXPECT_EQ(Service<SeasonPassBonusUseCase>()->GetPackUpgradeBoosterDiscountLabel(), "31%");
}

/// Passes on the two calendars, which the game's own tables do not have.
class CalendarPassTest : public support::SeasonPassTest {
protected:
    static constexpr int ChristmasEve = 1798135200; // 2026-12-24 18:00 UTC

    // Half a minute before the event, so a test sees the time without a pass first.
    CalendarPassTest() { options.steppedClockStart = ChristmasEve - 30; }

    /// Starts the game against a server that also has a pass of this type.
    void LaunchWith(const std::string& type) {
        _type = type;
        Start();
        // The tables must hold the fixture before the server is installed, or it would have no
        // such pass. A restart needs the same steps again, which is why ComeBackAfter goes through
        // LaunchWith.
        ProvidePass(type);
        backend::LocalServer::Install({.startsWithoutVariables = true});
        player->Ready();
    }

    void ComeBackAfter(double seconds) {
        QuitFor(seconds);
        LaunchWith(_type);
    }

private:
    static void ProvidePass(const std::string& type) {
        // Doubled braces are literal ones for fmt; the two single pairs take the first activation
        // and the type. With E for Christmas Eve, the repeating event starts at E-2000, E-1000 and
        // E. The run from E-1000 ends at E-400, so at E-30 nothing is active, and the preview
        // opens at E-10.
        Content::Provide("tables/calendar_fixture.json", fmt::format(R"({{
            "dateEvents": {{"EVE": {{"id": "EVE", "begin_month": 12, "begin_day": 24, "begin_hour": 18, "duration": 600}}}},
            "repeatableEvents": {{"EVE": {{"id": "EVE", "first_activation": {}, "preview_duration": 10, "duration": 600,
                                           "time_between_activations": 1000}}}},
            "seasonPasses": {{"FIXTURE": {{"id": "FIXTURE", "repeatable_type": "{}", "repeatable_event": "EVE",
                "prizes": ["PASS_FREE_1"], "free_quest_slots": ["SHORT"], "header_image_name": "season_header_splash",
                "final_reward_spin": "FINAL", "final_reward_spin_icon_name": "icon_chest"}}}},
            "spins": {{"FINAL": {{"id": "FINAL", "gacha": "QUEST_CHEST_SMALL", "resource": "gems", "amount": 0,
                                "active": true, "end_date": 2000000000}}}}
        }})",
                                                                     ChristmasEve - 2000, type));
    }

    std::string _type;
};

TEST_F(CalendarPassTest, ARepeatingEventPreviewsRunsAndComesRound) {
    LaunchWith("REPEATABLE");
    // Fetches the model anew on each call, because the services are replaced when the game
    // restarts.
    const auto event = [] { return Service<IEventsCalendarSystem>()->GetRepeatablevent("EVE")->Model(); };
    ASSERT_TRUE(player->WaitUntil([&] { return event()->State == EventState::PREVIEW; }, 30));
    EXPECT_FALSE(Pass());
    AwaitPass();
    EXPECT_EQ(Pass()->Model()->DynamicModel()->id, fmt::format("FIXTURE_{}", ChristmasEve));
    Pass()->AddPoints(5, "TEST");

    // Counted from the start of the event: 100 seconds on, the run of 600 still lasts and keeps
    // its points. After 600 more it is over, and the next start is set to 1000. After another 400
    // the second run is on, with no points.
    ComeBackAfter(100);
    EXPECT_EQ(Points(), 5);
    ComeBackAfter(600);
    player->Wait(1);
    EXPECT_FALSE(Pass());
    EXPECT_EQ(event()->StartActiveTimestamp, ChristmasEve + 1000);
    ComeBackAfter(400);
    AwaitPass();
    EXPECT_EQ(Points(), 0);
}

TEST_F(CalendarPassTest, ADatedPassEndsInItsFinalReward) {
    LaunchWith("DATE");
    EXPECT_FALSE(Pass());
    AwaitPass();
    EXPECT_EQ(Pass()->Model()->EndTimestamp, ChristmasEve + 600);
    EXPECT_FALSE(Pass()->CanClaimFinalReward());

    Press("TemporaryQuestButton");
    // Takes the single prize of the fixture pass, after which the final reward can be claimed.
    Press("ClaimButtonSeasonPass");
    player->Wait(2);
    Picture("classic_final");
    Press("FinalGrandRewardButton");
    CollectRewards();
    ComeBackAfter(5);
    EXPECT_TRUE(Pass()->Model()->FinalRewardClaimed);

    ComeBackAfter(600);
    player->Wait(1);
    EXPECT_FALSE(Service<IDateEventsCalendarSystem>()->GetDateEventCalendar("EVE")->IsActive());
}

} // namespace
