/*
 * Plays the roulette and the daily prizes and checks that each spin or day is paid for and granted
 * once, also across failures, relaunches and midnight. A shared base launches the park, clears
 * menus and watches the gem counter. The roulette tests spin, wait for the tier to move on, which
 * happens before the wheel has stopped, and then compare the slice under the arrow with what the
 * player owns. The daily prize tests move the clock by relaunching later and read which days can
 * be claimed. Time and the replies of the local server are steered, so the order of steps and
 * waits matters throughout.
 */
#include "backend/LocalServer.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/roulette/GameRouletteTierStaticModel.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/roulette/RouletteStaticModelsRepository.h"
#include "game/features/roulette/ui/RouletteMenu.h"
#include "game/features/roulette/ui/RouletteWidget.h"
#include "game/features/roulette/ui/UIRouletteModel.h"
#include "game/hud/header/Header.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "platform/kits/AdKit.h"
#include "support/PlayTest.h"

#include <gmock/gmock.h>

namespace game {

namespace {

using testing::ElementsAre;

constexpr int DaySeconds = 86400;

class DailyRewardTest : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        player->Wait(2);
    }

    // The menu may lie anywhere in the stack, not only on top.
    bool Await(const std::string& menu) {
        return player->WaitUntil([&] { return player->Menus().Contains(menu); }, 60);
    }

    /// Taps through all that lies over a menu, or over the park.
    void ReturnTo(const std::string& menu) {
        // Stops when no menu is left or the wanted one is on top. The limit of 30 steps keeps a
        // menu that will not close from hanging the test. The rewards menu is passed by a tap on
        // the screen, the others by going back.
        for (int tap = 0; tap < 30 && !player->Menus().IsEmpty() && player->Menus().First() != menu; ++tap) {
            player->Menus().First() == "RewardsMenu" ? player->Tap(Vec2(270, 800)) : player->Back();
            player->Wait(1);
        }
    }

    /// A prize is told when it flies there, and not before.
    void ExpectGemCounterToTakeNothingBack(double seconds) {
        const Node& counter = *Service<GalvoraUISystem>()->GetHeader().GetNode().FindDescendant("Gems");
        const Label& label = *counter.GetComponentInChildren<Label>();
        int shown = std::stoi(label.Text());
        bool hasRisen = false;
        // Looks at the label once per frame at 60 frames a second, so that even a short flicker is
        // caught.
        for (int frame = 0; frame < seconds * 60; ++frame) {
            player->Wait(1 / 60.0);
            const int before = std::exchange(shown, std::stoi(label.Text()));
            hasRisen |= shown > before;
            // A fall before the first rise is allowed, as a spin takes its price first: 50, 40, 43
            // passes, while 50, 53, 50 fails. The assertion leaves only this helper, not the
            // calling test.
            ASSERT_FALSE(hasRisen && shown < before) << before << " became " << shown;
        }
        EXPECT_TRUE(hasRisen);
        EXPECT_EQ(shown, Gems());
    }

    static double Owned(const std::string& currency) { return Service<ICurrenciesSystem>()->GetAmount(currency); }
    static int Items(const std::string& id) { return Service<InventoryService>()->GetItemsAmountById(id); }
};

class RouletteTest : public DailyRewardTest {
protected:
    void SetUp() override {
        *options.steppedClockStart += 86'400; // A Tuesday: no weekday event ends with it, which would close the menu.
        // The base launches the game, so the start of the clock has to be moved before this call.
        DailyRewardTest::SetUp();
        Press("RouletteButton");
    }

    static IRouletteSystem& Roulette() { return *Service<IRouletteSystem>(); }

    // The slice whose up direction points most nearly straight up lies under the arrow: an upright
    // one has a y of 1, one turned by 45 degrees about 0.71. The roulette menu must be open, and
    // the answer is the prize only once the wheel stands still.
    static Ref<IUIRouletteRewardModel> SliceUnderArrow() {
        auto slices = Service<GalvoraUISystem>()
                          ->GetMenu<RouletteMenu>()
                          .GetNode()
                          .GetComponentsInChildren<RoulettePrizeWidget>();
        slices.SortByDescending([](const auto& slice) { return slice->GetNode().Up().y; });
        return slices.First()->Model();
    }

    // The tier moves on when the spin is granted, while the wheel may still be turning. Wait for
    // the rewards menu as well before reading the slice.
    void AwaitTier(int index) {
        const auto hasMoved = [&] { return Roulette().CurrentTierIndex() == index; };
        ASSERT_TRUE(player->WaitUntil(hasMoved, 60));
    }
};

TEST_F(RouletteTest, EachTierStopsOnWhatItPaysAndTheWheelOpensAgainAtMidnight) {
    const List<std::string> payments{"VideoSpinButton", "VideoSpinButton", "SuperVideoSpinButton", "GemsSpinButton"};
    Picture("roulette");
    for (int tier = 0; tier < payments.Count(); ++tier) {
        const float price = payments[tier] == "GemsSpinButton" ? Roulette().GetActivationCost("gems") : 0;
        // The price is taken off beforehand, so that what remains of the difference is the prize
        // alone. With 50 gems and a price of 10, a prize of 3 gives 43 - 40 = 3.
        const Map<std::string, double> before{{"gems", Owned("gems") - price},
                                              {"discovery_points", Owned("discovery_points")}};
        player->Tap(payments[tier]);
        AwaitTier(tier + 1);
        player->Back();
        ASSERT_TRUE(Await("RewardsMenu"));

        const Ref<IRouletteRewardStaticModel> won = Roulette().GetRewardsTemplate({SliceUnderArrow()->ID()}).First();
        // For a chest only a rise in points is checked, not its exact contents.
        if (won->Id().starts_with("CHEST")) {
            EXPECT_GT(Owned("discovery_points"), before.At("discovery_points")) << won->Id();
        } else if (won->Type() == "item") {
            // At least one, since an earlier tier may have given the same item.
            EXPECT_GE(Items(won->InternalId()), 1) << won->Id();
        } else {
            for (const auto& [currency, amount] : before) {
                // The currency that was not won must not have changed at all.
                EXPECT_EQ(Owned(currency) - amount, won->InternalId() == currency ? won->Amount() : 0) << won->Id();
            }
        }
        ReturnTo("RouletteMenu");
    }
    EXPECT_TRUE(player->Shows("New spins in"));
    Picture("roulette_spent");

    const int secondsLeft = Roulette().GetSecondsToNextSpin();
    // Comes back 30 seconds before the wheel opens. After the first two seconds it must still be
    // closed, and the wait of 30 seconds further down leads past midnight.
    Relaunch(secondsLeft - 30);
    player->Wait(2);
    ReturnTo("");
    Press("RouletteButton");
    EXPECT_FALSE(player->CanTap(payments[0]));
    player->Wait(30);
    EXPECT_TRUE(player->CanTap(payments[0]));
}

TEST_F(RouletteTest, APaidSpinThatFailsIsTriedAgainAndItsPrizeOutlastsAQuitWhileTheWheelTurns) {
    const auto rewards = Service<MarketGameStaticModel>()->rouletteTiers.Values().First();
    // Leaves the first wheel a single prize, so that the outcome of the spin is known.
    rewards->rewards_ids = List<std::string>{"POINTS_5"};
    // The gems after one price is paid. The retry must not take a second one.
    const int gems = Gems() - RoundToInt(Roulette().GetActivationCost("gems"));
    // The payment goes through and the grant is refused, which leaves a spin that is paid for but
    // not given.
    player->Server().RefuseNext("User/GiveReward", 11);
    Press("GemsSpinButton");
    player->Wait(1);
    ASSERT_NE(player->Menus().First(), "RouletteMenu") << "the error shows";
    ReturnTo("RouletteMenu");
    EXPECT_EQ(Roulette().CurrentTierIndex(), 0);

    Press("RetrySpinButton");
    // Quits while the wheel still turns. The prize has to be there on return, without the menu
    // that would have shown it.
    Relaunch();

    EXPECT_EQ(Gems(), gems);
    EXPECT_EQ(Owned("discovery_points"), 5);
    EXPECT_EQ(Roulette().CurrentTierIndex(), 1);
    EXPECT_FALSE(Roulette().HasPaidSpin());
}

TEST_F(RouletteTest, APaidSpinThatFailsIsOwedOnItsOwnWheelAlsoAfterMidnight) {
    Press("GemsSpinButton");
    AwaitTier(1);
    ASSERT_TRUE(Await("RewardsMenu"));
    ReturnTo("RouletteMenu");
    player->Server().RefuseNext("User/GiveReward", 11);
    Press("GemsSpinButton");
    player->Wait(1);

    Relaunch(DaySeconds);
    player->Wait(2);
    ReturnTo("");
    Press("RouletteButton");
    // A new day would begin at tier 0. The spin that is owed holds the wheel at tier 1 until it
    // has been given.
    ASSERT_EQ(Roulette().CurrentTierIndex(), 1);
    const List<Ref<IRouletteRewardStaticModel>> rewards = Roulette().GetCurrentRewardsTemplate();
    const int gems = Gems();
    const auto isRetry = [](const drive::Target& target) { return target.name == "RetrySpinButton"; };
    // The place of the button is noted now, because the button is gone once the spin is given.
    const Vec2 freeSpin = player->Controls().Where(isRetry).First().point;
    Press("RetrySpinButton", /*settleSeconds=*/0);
    AwaitTier(0);
    // The tier already reads 0 here, yet the slices must still be those of the owed wheel. That is
    // why the press above does not wait for things to settle.
    EXPECT_TRUE(rewards.Any([](const auto& reward) { return reward->Id() == SliceUnderArrow()->ID(); }));
    ASSERT_TRUE(Await("RewardsMenu"));
    ReturnTo("RouletteMenu");
    // The retry costs nothing, and the prize itself may be gems, so the amount can only stay or
    // grow.
    EXPECT_GE(Gems(), gems);
    EXPECT_TRUE(player->CanTap("GemsSpinButton")) << "The new day has all of its spins.";
    const int gemsWithPrize = Gems();
    // A player who taps again where the free retry was must not buy a spin by accident.
    player->Tap(freeSpin + Vec2(40, 0));
    player->Wait(1);
    EXPECT_EQ(Gems(), gemsWithPrize) << "The next spin for gems lies where one was free.";
}

/// The wheel of a tier, a few seconds before midnight.
class RouletteAtMidnightTest : public RouletteTest {
protected:
    static constexpr int Gold = 2;
    static constexpr int Diamond = 3;

    // Days are counted in UTC from the Unix time: 86,000 seconds into a day leave 400.
    static double SecondsToMidnight() { return DaySeconds - std::fmod(Time::UnixNow(), DaySeconds); }

    // Relaunches half a minute before the next midnight, puts the wheel on the given tier through
    // its saved record and opens the menu. It can be called repeatedly in one test, each time for
    // another midnight. The seconds asked for must be fewer than remain once the park has loaded.
    void ShowWheel(int tier, double secondsToMidnight) {
        Relaunch(SecondsToMidnight() - 30);
        const Ref<RoulettePersistentModel> record = Roulette().GeneratePersistentModel();
        record->currentTierIndex = tier;
        Roulette().LoadPersistentModel(record);
        player->Wait(2);
        ReturnTo("");
        Press("RouletteButton");
        // Loading and closing menus took an unknown part of the 30 seconds, so the rest is
        // measured again: with 25 left and 5 wanted, it waits 20.
        player->Wait(SecondsToMidnight() - secondsToMidnight);
        ASSERT_EQ(Roulette().CurrentTierIndex(), tier);
    }

    // Takes the rewards as they were before midnight, since by now the roulette may already offer
    // those of the new day.
    void ExpectPrizeOf(const List<Ref<IRouletteRewardStaticModel>>& wheel) {
        ASSERT_TRUE(Await("RewardsMenu"));
        const std::string won = SliceUnderArrow()->ID();
        EXPECT_TRUE(wheel.Any([&](const auto& reward) { return reward->Id() == won; })) << won;
        ReturnTo("RouletteMenu");
    }

    void ExpectNewDay() {
        EXPECT_EQ(Roulette().CurrentTierIndex(), 0);
        EXPECT_TRUE(player->CanTap("VideoSpinButton")) << "The new day has all of its spins.";
    }
};

TEST_F(RouletteAtMidnightTest, ASpinThatIsBeingPaidForKeepsItsWheel) {
    ShowWheel(Gold, 5);
    // Kept before the tap, because the current rewards change with the day.
    const auto gold = Roulette().GetCurrentRewardsTemplate();
    Picture("roulette_before_midnight");
    player->Tap("SuperVideoSpinButton");
    ExpectPrizeOf(gold);
    Picture("roulette_after_midnight");
    ExpectNewDay();

    ShowWheel(Diamond, 0.3);
    const auto diamond = Roulette().GetCurrentRewardsTemplate();
    // Two failed attempts carry the payment over midnight, which is only 0.3 seconds away. The
    // third succeeds, and the spin still belongs to the old wheel.
    player->Server().FailNext("User/UsePremium", 2);
    player->Tap("GemsSpinButton");
    ExpectPrizeOf(diamond);
    ExpectNewDay();
}

TEST_F(RouletteAtMidnightTest, ASpinThatIsNotPaidForGivesWayToTheNewDay) {
    ShowWheel(Gold, 5);
    player->Tap("SuperVideoSpinButton");
    // Midnight passes while the ad is open. Closing it then leaves the spin unpaid, so nothing
    // holds the old wheel.
    player->Wait(8);
    player->Tap("CloseAdButton");
    player->Wait(1);
    ExpectNewDay();

    ShowWheel(Gold, 5);
    // An ad that never ends must not hold the old day for good: after 12 seconds the new wheel has
    // to be there.
    platform::AdKit::Default().isStuck = true;
    player->Tap("SuperVideoSpinButton");
    player->Wait(12);
    ExpectNewDay();
    // The ad kit is shared, so it is put right again before the next spin and for the tests that
    // follow.
    platform::AdKit::Default().isStuck = false;
    player->Wait(20);

    ShowWheel(Diamond, 0.3);
    player->Server().FailNext("User/UsePremium");
    player->Tap("GemsSpinButton");
    // This payment does not come through at all. The error must show first, and the new day's
    // wheel lies beneath it.
    player->Wait(10);
    EXPECT_EQ(player->Menus().First(), "LabelPopup") << "the error shows";
    ReturnTo("RouletteMenu");
    ExpectNewDay();
}

TEST_F(RouletteTest, ARestartAfterAnAbsenceWaitsForTheWheelAndItsPrize) {
    player->Tap("GemsSpinButton");
    AwaitTier(1);
    // An hour away would restart the game at once. With the wheel turning, the prize has to be
    // shown first, and the welcome menu comes only after it is closed.
    player->Away(3600);
    ASSERT_TRUE(Await("RewardsMenu"));
    EXPECT_THAT(player->Menus(), ElementsAre("RewardsMenu", "RouletteMenu"));
    ReturnTo("RouletteMenu");
    EXPECT_TRUE(Await("WelcomeBackMenu"));
}

TEST_F(RouletteTest, TheCountersKeepThePrizeToThemselvesWhileTheWheelTurns) {
    Service<MarketGameStaticModel>()->rouletteTiers.Values().First()->rewards_ids = List<std::string>{"POINTS_20"};
    const double points = Owned("discovery_points");
    // What the counters display, which may lag behind what the player owns.
    const auto shown = [] {
        return Service<IResourcesUIService>()->GetResourceAmountSynchedWithCache(eResource::DISCOVERY_POINTS);
    };
    player->Tap("GemsSpinButton");
    AwaitTier(1);
    player->Wait(1);
    // The prize is already owned while the wheel turns, but the counters must not give it away
    // yet.
    EXPECT_EQ(Owned("discovery_points"), points + 20);
    EXPECT_EQ(shown(), points);

    player->Back();
    player->Tap("Gems/PlusButton"); // Neither leaves a turning wheel.
    ASSERT_TRUE(Await("RewardsMenu"));
    ReturnTo("RouletteMenu");
    EXPECT_EQ(shown(), points + 20);
}

TEST_F(RouletteTest, TheGemCounterTellsNoPrizeBeforeTheWheelDoes) {
    Service<MarketGameStaticModel>()->rouletteTiers.Values().First()->rewards_ids = List<std::string>{"GEMS_3"};
    player->Tap("GemsSpinButton");
    // The price may lower the counter first. The three gems may then raise it only once, and
    // twelve seconds leave time for the wheel and the flight of the prize.
    ExpectGemCounterToTakeNothingBack(12);
}

TEST_F(RouletteTest, ASpinThatWaitsForTheServerIsNeitherPaidNorGrantedTwice) {
    Service<MarketGameStaticModel>()->rouletteTiers.Values().First()->rewards_ids = List<std::string>{"TIME_WARP_30M"};
    const int gems = Gems() - RoundToInt(Roulette().GetActivationCost("gems"));
    // The menu is opened again so that its slices are built from the replaced reward.
    Press("BackButton");
    Press("RouletteButton");
    const Ref<IUIRouletteRewardModel> slice = SliceUnderArrow();
    EXPECT_NE(slice->AmountText(), "1") << "A time warp shows the money that it brings.";

    player->Tap("GemsSpinButton");
    ASSERT_TRUE(player->WaitUntil([] { return Roulette().HasPaidSpin(); }, 5));
    // The first spin is paid for and waits for the server. A second launch in that time must be
    // refused, or the player would pay twice.
    EXPECT_FALSE(Roulette().TryLaunchSpin());
    player->Back();
    ASSERT_TRUE(Await("RewardsMenu"));
    Picture("roulette_item");

    EXPECT_EQ(Items("TIME_WARP_MONEY_30M"), 1);
    EXPECT_EQ(Gems(), gems);
    EXPECT_EQ(Roulette().CurrentTierIndex(), 1);
}

TEST_F(RouletteTest, OnASlowLineOneWaitingPopupCoversThePaymentAndThePrize) {
    player->Server().FailNext("User/GiveReward", 2);
    player->Tap("GemsSpinButton");
    ASSERT_TRUE(Await("WaitingServerResponsePopup"));
    // Two grants fail and the third succeeds. Looking every 0.02 seconds until then shows that the
    // same popup stays on top, with no gap between payment and prize. If it gives way early, the
    // assertion ends the loop.
    while (player->Server().CountOf("User/GiveReward") < 3) {
        ASSERT_EQ(player->Menus().First(), "WaitingServerResponsePopup");
        player->Wait(0.02);
    }
    AwaitTier(1);
}

class DailyPrizesTest : public DailyRewardTest {
protected:
    // The days of the prizes that can be claimed now, in the order of the list of prizes. Days
    // that were missed stay in it until they are claimed.
    static List<int> DueDays() {
        const auto isDue = [](const Ref<IDailyPrize>& prize) { return prize->CanBeClaimed(); };
        return Service<IDailyPrizesSystem>()->GetPrizes().Where(isDue).Select(
            [](const auto& prize) { return prize->RewardOnDay(); });
    }

    void ComeBackTomorrow() {
        Relaunch(DaySeconds);
        player->Wait(2);
        ReturnTo("DailyPrizesMenu");
    }
};

// Two days wait, and one tap claims both.
TEST_F(DailyPrizesTest, TheGemCounterTellsNoPrizeBeforeItFliesThere) {
    ComeBackTomorrow();
    ComeBackTomorrow();
    player->Tap("ClaimDailyPrizeButton");
    ExpectGemCounterToTakeNothingBack(4);
}

TEST_F(DailyPrizesTest, OnePressClaimsTwoWaitingDaysAndNothingIsPaidTwiceOrEarly) {
    EXPECT_THAT(DueDays(), ElementsAre());
    Press("DailyPrizesButton");
    EXPECT_FALSE(player->CanTap("ClaimDailyPrizeButton"));
    const int gems = Gems();
    // On the first day nothing is due yet, so a direct claim must pay nothing.
    Service<IDailyPrizesSystem>()->ClaimPrize("DAILY_PRIZE_1");
    player->Wait(1);
    EXPECT_EQ(Gems(), gems);

    ComeBackTomorrow();
    ComeBackTomorrow();
    EXPECT_THAT(DueDays(), ElementsAre(1, 2));
    Press("ClaimDailyPrizeButton");
    player->Wait(2);
    Relaunch();
    // Day 1 was claimed before the relaunch. A second claim must find that remembered.
    Service<IDailyPrizesSystem>()->ClaimPrize("DAILY_PRIZE_1");
    player->Wait(1);

    EXPECT_THAT(DueDays(), ElementsAre());
    // Day 1 pays 10 gems and day 2 pays 20 points. Higher amounts would mean that a claim was paid
    // twice.
    EXPECT_EQ(Gems(), gems + 10);
    EXPECT_EQ(Owned("discovery_points"), 20);
}

TEST_F(DailyPrizesTest, TwoQuickTapsOnTheDueCardPayItOnce) {
    ComeBackTomorrow();
    const int gems = Gems();
    const auto isDueCard = [](const drive::Target& control) { return control.name == "DueDay"; };
    // The card is looked up once, so that the second tap lands on the same place even if the card
    // has changed after the first.
    const List<drive::Target> dueCards = player->Controls().Where(isDueCard);
    ASSERT_EQ(dueCards.Count(), 1);
    player->Tap(dueCards.First().point);
    player->Tap(dueCards.First().point);
    player->Wait(2);

    EXPECT_EQ(player->Server().CountOf("Quests/Claim"), 1);
    EXPECT_EQ(Gems(), gems + 10);
    Press("DailyPrizesButton");
    EXPECT_FALSE(player->CanTap("DueDay"));
}

TEST_F(DailyPrizesTest, MidnightBringsTheNextPrizeToAGameThatStaysOpen) {
    Relaunch(DaySeconds - std::fmod(Time::UnixNow(), DaySeconds) - 30);
    player->Wait(2);
    ReturnTo("");
    // Down from before midnight until after it. The prize must wait for the server, and no error
    // may disturb the player meanwhile.
    player->Server().SetDown(true);
    player->Wait(40);
    EXPECT_THAT(DueDays(), ElementsAre());
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
    player->Server().SetDown(false);
    // Long enough for the game to reach the server again by itself, without a relaunch.
    player->Wait(70);
    EXPECT_THAT(DueDays(), ElementsAre(1));
    Picture("daily_prize_at_midnight");

    Press("DailyPrizesButton");
    Press("ClaimDailyPrizeButton");
    player->Wait(2);
    EXPECT_THAT(DueDays(), ElementsAre());
}

TEST_F(DailyPrizesTest, MidnightBringsTheNextPrizeToTheOpenMenu) {
    Relaunch(DaySeconds - std::fmod(Time::UnixNow(), DaySeconds) - 30);
    player->Wait(2);
    ReturnTo("");
    Press("DailyPrizesButton");
    EXPECT_FALSE(player->CanTap("ClaimDailyPrizeButton"));
    // Midnight passes with the menu open, and its button must come alive without the menu being
    // opened again.
    player->Wait(40);
    Picture("daily_prize_open_at_midnight");
    Press("ClaimDailyPrizeButton");
    player->Wait(2);
    EXPECT_THAT(DueDays(), ElementsAre());
    EXPECT_TRUE(Service<IDailyPrizesSystem>()->GetPrizes().First()->Claimed());
}

TEST_F(DailyPrizesTest, MidnightBringsTheNextPrizeAlsoWhileTheParkLoads) {
    int days = 0;
    // Starting a fraction of a second before midnight lets the day change at different moments of
    // loading. Nothing is claimed in between, so the days that are due add up to 1, 2 and 3.
    for (const double secondsBefore : {0.1, 0.2, 0.3}) {
        Relaunch(DaySeconds - std::fmod(Time::UnixNow(), DaySeconds) - secondsBefore);
        player->Wait(2);
        ReturnTo("");
        player->Wait(3);
        EXPECT_EQ(DueDays().Count(), ++days) << secondsBefore;
    }
}

TEST_F(DailyPrizesTest, TheWeekStartsAgainAfterItsLastDay) {
    for (int day = 0; day < 8; ++day) {
        ComeBackTomorrow();
        // Days 0 to 6 give prizes 1 to 7, and day 7 gives prize 1 again. Each is claimed on its
        // day, so just one is ever due.
        ASSERT_THAT(DueDays(), ElementsAre(day % 7 + 1));
        if (day == 3) {
            Picture("daily_prizes");
        }
        Press("ClaimDailyPrizeButton");
        player->Wait(1);
    }
    EXPECT_EQ(Items("BOOSTER_X2_MEDIUM"), 1);
    EXPECT_EQ(Items("TIME_WARP_MONEY_30M"), 1);
}

} // namespace

} // namespace game
