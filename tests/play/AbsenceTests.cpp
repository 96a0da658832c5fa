// What the park earns while the player is away, however the game ends before and after.

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

using drive::ParkProbe;
using testing::ElementsAre;

constexpr int Hour = 3600;
constexpr int Day = 24 * Hour;

// Compares what the park pays after an absence with a simulation of the same time. The helpers end
// a visit at chosen moments, by a kill or an orderly exit, and start the next one from the save
// that is left.
class Absences : public support::SavedParkTest {
protected:
    static constexpr const char* Wheel = "FERRIS_WHEEL";

    // Money that is earned but not yet collected. Tests add it to Money() where it does not matter
    // which of the two holds the income.
    static double Unpaid() { return Market().CurrentIslandModel()->moneyPending.GetTotalProduction(); }

    // Takes a length, while the simulation wants an end time. The result depends on the park as it
    // stands at the call, so changing a ride's level or the evolution before it changes the
    // answer.
    static MarketProductionSimulationModelList Earn(int start, int seconds) {
        MarketProductionSimulationModelList earned;
        earned.Add(Market().SimulateSegmentedMarketProduction(start, start + seconds,
                                                              TestABUtils::GetOffilineIncomeGradient()));
        return earned;
    }

    void StartWheel(int secondsToBuild) {
        Market().AddMoneyAmount(1e6, "main", {});
        Service<ICurrenciesSystem>()->Add("discovery_points", 100, {"TEST"});
        ASSERT_TRUE(Market().TryToPurchaseStartConstruction(Wheel));
        // Replaces the ride's own building time, so that the construction ends exactly
        // secondsToBuild from now, whatever the tables say.
        Market().FindModel(Wheel)->firstBuildConstructionEndTimestamp = ToInt(Time::UnixNow()) + secondsToBuild;
    }

    /// Kills the game as soon as anything has written the file.
    void CrashAtFirstSave(bool savesEachFrame) {
        // Any difference from this content counts as a save, whoever wrote it.
        const auto before = platform::files::Read(SaveFile());
        const auto hasSaved = [&] {
            // The first looks may come before the save system exists, hence the null check. With
            // savesEachFrame, each look forces a save itself, so the kill comes at the earliest
            // moment at which one can be written.
            if (const Ref<SaveSystem> saves = ParkProbe::Service<SaveSystem>(); saves && savesEachFrame) {
                saves->Save();
                saves->LocalSave();
            }
            return platform::files::Read(SaveFile()) != before;
        };
        ASSERT_TRUE(player->WaitUntil(hasSaved, 70));
        CrashFor(1);
    }

    /// Puts the park back to how it was saved, as if that had been a moment ago.
    void LaunchFrom(Json save) {
        // Both times have to move. If either stayed old, the launch could take the gap for an
        // absence. The start of the clock is dereferenced here, so it has to be set by then.
        save.Set("timestamp", ToInt(*options.steppedClockStart));
        save.GetOrAdd("islands").GetOrAdd("main").Set("lastTimeVisited", ToInt(*options.steppedClockStart));
        WriteSave(save);
        Launch();
    }
};

TEST_F(Absences, WhateverSavesInTheFirstSecondOfAParkAKillLosesNothing) {
    const struct {
        const char* cause;
        double secondsAway;
        bool savesEachFrame;
        bool buildsWheel;
    } cases[] = {{"the day's first start", Day, false, false},
                 {"an event of the week", 7 * Day, false, false},
                 {"a construction that ended", Hour, false, true},
                 {"anything", Hour, true, false}};
    Launch();
    RaiseGalleryTo(12);
    for (const auto& each : cases) {
        SCOPED_TRACE(each.cause);
        if (each.buildsWheel) {
            // Half an hour is shorter than the hour away, so the construction ends during the
            // absence.
            StartWheel(Hour / 2);
        }
        // One hour is the shortest absence in the table, so this is a lower bound for the cases of
        // a day and a week as well. It is taken after StartWheel, which adds money of its own.
        const double due = Money() + Earn(0, Hour).GetTotalProduction();
        QuitFor(each.secondsAway);
        Start();
        CrashAtFirstSave(each.savesEachFrame);
        Launch();
        EXPECT_GT(Money() + Unpaid(), 0.99 * due);
        CloseMenus();
    }
}

TEST_F(Absences, ANewIslandIsPaidForAndGreetedWheneverItsFirstVisitEnds) {
    Launch();
    QuitFor(1);
    const Json before = ReadSave();
    // Four lengths of visit with two endings each make eight rounds, all begun from the same save,
    // so that no round inherits an island from the one before.
    for (const double seconds : {0.1, 1.0, 4.0, 20.0}) {
        for (const bool isKilled : {true, false}) {
            SCOPED_TRACE(fmt::format("{} after {} seconds", isKilled ? "killed" : "left", seconds));
            LaunchFrom(before);
            Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
            player->Wait(seconds);
            isKilled ? CrashFor(Hour) : QuitFor(Hour);

            Launch();
            EXPECT_EQ(player->State()["island"].AsText(), "water");
            ASSERT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
            player->Wait(1);
            player->Back();
            Press("NewIslandMenu/NextButton");
            Press("NewIslandMenu/ContinueButton");

            // The greeting was finished above, so another start must not bring it back.
            Relaunch();
            player->Wait(5);
            EXPECT_FALSE(player->Menus().Contains("NewIslandMenu"));
            QuitFor(1);
        }
    }
}

TEST_F(Absences, AnExpansionThatIsCutOffIsPaidForAsWell) {
    Launch();
    QuitFor(1);
    const Json before = ReadSave();
    for (const double seconds : {0.1, 0.3, 0.5, 1.0, 5.0}) {
        SCOPED_TRACE(fmt::format("after {} seconds", seconds));
        LaunchFrom(before);
        Market().BuyEvolution(1, /*forceBuy=*/true);
        player->Wait(seconds);
        // Read before the kill, because the purchase may or may not have reached the file by then.
        // Both are fine, but the next launch has to agree with the file: evolution 1 if it was
        // saved, 0 if not.
        const bool isSaved = ReadSave()["islands"]["main"]["evolution"].AsInt() == 1;
        CrashFor(Hour);
        Launch();
        EXPECT_EQ(Market().CurrentIslandModel()->evolution, isSaved);
        EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
        QuitFor(1);
    }
}

TEST_F(Absences, AnIslandThatIsComeBackToPaysHoweverTheArrivalIsCutOff) {
    Launch();
    RaiseGalleryTo(12);
    // Worked out while the gallery's island is still the current one, since Earn would simulate
    // the other island after the change.
    const double due = Money() + Earn(0, Hour).GetTotalProduction();
    Market().CreateNewIsland("water");
    Market().ChangeIsland("water", /*sameSession=*/true);
    AwaitOtherPark();
    Relaunch(Hour);
    CloseMenus();

    // Kept to tell when the change of island has happened: the call does not finish it, and only a
    // different model shows that the other park is there.
    const Ref<MarketModel> water = Market().Model();
    Market().ChangeIsland("main", /*sameSession=*/true);
    ASSERT_TRUE(player->WaitUntil([&] { return Market().Model() != water; }, 20));
    CrashAtFirstSave(/*savesEachFrame=*/true);
    Launch();
    ASSERT_EQ(player->State()["island"].AsText(), "main");
    EXPECT_GT(Money() + Unpaid(), 0.99 * due);
}

TEST_F(Absences, ARideThatIsFinishedMeanwhileEarnsFromThenOn) {
    Launch();
    StartWheel(Hour);
    Relaunch(2 * Hour);
    ASSERT_EQ(LevelOf(Wheel), 1);
    const double earned = Unpaid();

    const int now = ToInt(Time::UnixNow());
    // Has to come before SetLevel(0) below, as the second hour is earned with the wheel. It is the
    // difference of two simulations from the same start, because income can depend on how long the
    // player has been away, so a simulation of a first hour would not do.
    const double secondHour = Earn(now, 2 * Hour).GetTotalProduction() - Earn(now, Hour).GetTotalProduction();
    // Takes the wheel out again to simulate the first hour, in which it was still being built.
    Market().FindModel(Wheel)->SetLevel(0);
    const double firstHour = Earn(now, Hour).GetTotalProduction();
    EXPECT_NEAR(earned, firstHour + secondHour, 0.02 * earned);
}

TEST_F(Absences, ARideThatOpensMeanwhileIsAnnouncedAfterTheGreetings) {
    Launch();
    StartWheel(Hour);
    Relaunch(2 * Hour);
    player->Wait(10);
    // The ride has opened by now, but the announcement must wait until this menu is closed.
    ASSERT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));
    CloseMenus();
    EXPECT_TRUE(player->WaitUntil([&] { return player->Shows("Now open!"); }, 20));
    player->Wait(5);
    // The first announcement has had five seconds to go, so seeing it within these fifteen would
    // mean that it came twice.
    EXPECT_FALSE(player->WaitUntil([&] { return player->Shows("Now open!"); }, 15));
}

TEST_F(Absences, AFullVaultWaitsForThePlayer) {
    options.variables = {"construction_time=false"};
    Launch();
    Market().TryToLevelUpGenerator(Wheel, true, true, 0);
    const auto isFull = [] { return Service<GeneratorVaultUseCases>()->CanCollect(Wheel); };
    ASSERT_TRUE(player->WaitUntil(isFull, 200));
    // Starts again twice, once with a full vault and once with an emptied one: neither the filling
    // nor the collecting may be lost.
    Relaunch();
    EXPECT_TRUE(isFull());
    Service<GeneratorVaultUseCases>()->Collect(Wheel);
    Relaunch();
    EXPECT_FALSE(isFull());
}

TEST_F(Absences, AVaultAlsoFillsInShortVisits) {
    options.variables = {"construction_time=false"};
    Launch();
    Market().TryToLevelUpGenerator(Wheel, true, true, 0);
    const auto isFull = [] { return Service<GeneratorVaultUseCases>()->CanCollect(Wheel); };
    player->Wait(50);
    Relaunch();
    player->Wait(50);
    player->Away(100);
    player->Wait(1);
    player->Ready();
    // Shows that the wait below has something to wait for. The vault has to fill within 30 more
    // seconds although its time was split by a restart and an absence.
    EXPECT_FALSE(isFull());
    EXPECT_TRUE(player->WaitUntil(isFull, 30));
}

TEST_F(Absences, ABoosterCountsForAsLongAsItRan) {
    constexpr int Minute = 60;
    Launch();
    const int now = ToInt(Time::UnixNow());
    // Measured before any booster runs, so it is the plain income that the results below are
    // counted in.
    const double perMinute = Earn(now, Hour).GetTotalProduction() / 60;
    for (const int minutesAway : {23, 27, 50}) {
        Service<DraftBoosterSystem>()->Lengthen(10, 24 * Minute);
        Relaunch(minutesAway * Minute);
        // The booster lasts 24 minutes at ten times the income. 23 minutes away give 230 plain
        // minutes, 27 give 240 + 3 = 243 and 50 give 240 + 26 = 266.
        const int boosted = std::min(minutesAway, 24);
        EXPECT_NEAR(Unpaid() / perMinute, 10 * boosted + minutesAway - boosted, 12) << minutesAway << " minutes away";
        CloseMenus();
        // An hour outlasts what is left of the booster, such as the one minute after 23 away, so
        // the next round begins without any.
        Relaunch(Hour);
    }
}

TEST_F(Absences, AnIslandThatWaitedIsNotPaidForBoostsOfThisMoment) {
    Launch();
    const int now = ToInt(Time::UnixNow());
    // The hour simulated lies wholly before now, so boosts that begin now must leave its income as
    // it was.
    const double due = Earn(now - Hour, Hour).GetTotalProduction();
    Service<DraftBoosterSystem>()->Lengthen(10, Hour);
    Service<IVipCampaignService>()->AddVideoPowerUpTime();
    EXPECT_NEAR(Earn(now - Hour, Hour).GetTotalProduction(), due, 0.02 * due);
}

TEST_F(Absences, AnIncomeBonusThatEndsMeanwhileCostsNoStars) {
    Launch();
    Market().BuyEvolution(3, /*forceBuy=*/true);
    AwaitOtherPark();
    const int now = ToInt(Time::UnixNow());
    const int stars = Earn(now, Day).GetTotalStars();
    // Without stars to lose, the comparison below would prove nothing.
    ASSERT_GT(stars, 0);

    Service<IVipCampaignService>()->AddVideoPowerUpTime();
    const int bonusEnd = Service<IVipCampaignService>()->FinishVideoPowerUpTimestamp();
    // The simulated day begins a minute before the bonus ends, so the income changes within it.
    // Splitting the time there may cost at most two stars.
    EXPECT_NEAR(Earn(bonusEnd - 60, Day).GetTotalStars(), stars, 2);
}

} // namespace
} // namespace game
