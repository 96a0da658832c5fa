/*
 * Plays the carnival's star reset through its menus: money is earned until it is worth enough
 * stars, the button is pressed, and then the stars, the ride's level and its income are compared
 * with what they were before. The fixture picks the menus before it enters the carnival, and its
 * helpers choose button and picture names by the same parameter. A second suite derives from the
 * fixture to run with the older menus alone, where gems buy a stronger bonus.
 */
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "support/RotatingEventTest.h"
#include "support/SlowTimeWarp.h"

namespace game {
namespace {

constexpr const char* Carnival = "eventQuest";

/// With the newer menu, or with the older one.
class StellarPrestige : public support::RotatingEventTest, public testing::WithParamInterface<bool> {
protected:
    static bool IsNewer() { return GetParam(); }
    static IPrestigeService& Prestige() { return *Service<IPrestigeService>(); }
    static GeneratorModelBase& FirstRide() { return *Market().CurrentIslandModel()->shops.First(); }

    void SetUp() override {
        if (!IsNewer()) {
            UseOlderMenus();
        }
        Enter();
    }

    // Grows a trial sum by 1% a step until it is worth that many stars, then pays in only what the
    // money already accumulated lacks. The sum starts at 1 or more, because zero times 1.01 would
    // stay zero and the loop would never end.
    static void EarnStars(int stars) {
        const double earned = Prestige().Model()->MoneyAccumulated();
        double money = std::max(earned, 1.0);
        while (Prestige().GetPrestigePointsForMoneyAccumulated(money) < stars) {
            money *= 1.01;
        }
        Market().AddMoneyAmount(money - earned, Carnival, {"TEST"});
    }

    static const char* HudButton() { return IsNewer() ? "StellarPrestigeWidgetButton" : "StellarPrestigeButton"; }

    void Picture(const std::string& name) {
        RotatingEventTest::Picture((IsNewer() ? "Prestige" : "OlderPrestige") + name);
    }
};
INSTANTIATE_TEST_SUITE_P(Menus, StellarPrestige, testing::Bool());

TEST_P(StellarPrestige, TenStarsResetTheIslandAndRaiseTheIncomeAgainAndAgain) {
    const double bareIncome = FirstRide().GetCurrentProduction();
    for (const int held : {0, 10}) {
        SCOPED_TRACE(held);
        EarnStars(9);
        // Without this level the later check for level 1 would also pass if nothing had been
        // reset.
        ASSERT_TRUE(Market().TryToLevelUpGenerator(FirstRide().id));
        Press(HudButton());
        EXPECT_FALSE(player->CanTap("PrestigeButton"));
        Picture("TooFew");

        // Adds only the step from nine stars to ten, while the menu stays open and has to notice
        // it.
        EarnStars(10);
        player->Wait(1);
        Picture("Ready");
        Press("PrestigeButton");
        if (IsNewer()) {
            EXPECT_TRUE(player->Shows("+10 stars and +50"));
            Picture("Question");
            Press("ConfirmPrestigeButton");
        }
        player->Wait(0.9);
        Picture("Counting");
        player->Back();
        // The total counts here, not the gain: 5 * (0 + 10) shows +50% in the first round and 5 *
        // (10 + 10) shows +100% in the second.
        const auto isCounted = [&] { return player->Shows(fmt::format("+{}%", 5 * (held + 10))); };
        EXPECT_TRUE(player->WaitUntil(isCounted, PatienceSeconds));

        ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap(HudButton()); }, PatienceSeconds));
        player->Wait(2);
        EXPECT_THAT(player->Menus(), testing::IsEmpty()) << "The back key asked nothing.";
        Picture("After");
        EXPECT_EQ(Prestige().GetCurrentPrestigePoints(), held + 10);
        EXPECT_EQ(FirstRide().Level(), 1);
        // The bare income was taken before any level or star, so the ratio is the stars' bonus
        // alone: 1.5 with ten stars, 2 with twenty.
        EXPECT_NEAR(FirstRide().GetCurrentProduction() / bareIncome, 1 + 0.05 * (held + 10), 1e-4);
    }
    Relaunch();
    EXPECT_EQ(Prestige().GetCurrentPrestigePoints(), 20);
}

TEST_P(StellarPrestige, WhatIsUnderWayIsPaidBeforeTheIslandStartsAgain) {
    constexpr double Pay = 1e15;
    EarnStars(10);
    support::UseTimeWarpOnASlowLine(*player, Pay);
    Service<PrestigeUseCases>()->ResetToIncreasePrestigePoints();
    ASSERT_TRUE(player->WaitUntil([] { return Prestige().GetCurrentPrestigePoints() > 0; }, PatienceSeconds));
    player->Wait(5);
    EXPECT_EQ(Market().GetStatistic("EVENT_USED_TIME_WARPS"), 1);
    // The warp counts as used, yet its pay is not among the new start's money, so it came before
    // the reset.
    EXPECT_LT(Money(), Pay);
}

class OlderStellarPrestige : public StellarPrestige {};
INSTANTIATE_TEST_SUITE_P(Menus, OlderStellarPrestige, testing::Values(false));

TEST_P(OlderStellarPrestige, ABonusLevelCostsGemsAndNotMoney) {
    EarnStars(10);
    Press(HudButton());
    // Worked out before the purchase, because afterwards the service names the price of the
    // following bonus.
    const int left = Gems() - Prestige().GetGemsPriceForNextBonus();
    Press("UpgradeStarsButton");
    player->Wait(1);
    EXPECT_EQ(Gems(), left);
    EXPECT_TRUE(player->Shows("Each star adds 6%"));

    // If the rest covered the next price, the second press would buy another bonus and open no
    // popup.
    ASSERT_LT(left, Prestige().GetGemsPriceForNextBonus());
    Press("UpgradeStarsButton");
    EXPECT_TRUE(IsOpen("BuyTokensPopup"));
    // The bought 6% has to survive a restart under either setting of the menus.
    for (const bool isNewer : {false, true}) {
        options.variables = {fmt::format("carnival_revamp={}", isNewer)};
        Relaunch();
        EXPECT_NEAR(Prestige().GetMultiplierPerPrestigePoint(), 0.06, 1e-6) << isNewer;
    }
}

} // namespace
} // namespace game
