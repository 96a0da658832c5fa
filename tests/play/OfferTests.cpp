/*
 * Plays the shop's offers from start to purchase. A test picks a date and an expansion count
 * through LaunchOn, which fixes the clock before the game starts and sets the statistic after it,
 * then reaches an offer by its button and buys it. Buy measures a pack by the gems it adds, and a
 * relaunch checks that a purchase was saved. The dates are part of the tests, since the sales on
 * offer follow the day.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "support/StoreTest.h"

using namespace game;

namespace {

constexpr int Hour = 3600;

class Offers : public support::StoreTest {
protected:
    Offers() { showsSales = true; }

    /// Opens, at noon of that day, a park that counts as expanded so many times.
    void LaunchOn(int month, int day, int expansions) {
        // Must be set before Launch, because the game starts on this clock.
        options.steppedClockStart = DateTime(2027, month, day, 12, 0, 0).ToUnixSeconds();
        Launch();
        // The market service belongs to the running game, so this can't move above Launch. The
        // wait then lets offers react to the new count.
        Service<MarketSystem>()->SetStatistic("REACH_EVOLUTION_MAIN", expansions);
        player->Wait(4);
    }

    // Gives up after five tries, so a menu that ignores Back can't hang the test. It may therefore
    // return with a menu still open.
    void CloseEverything() {
        for (int tries = 0; tries < 5 && !player->Menus().IsEmpty(); ++tries) {
            player->Back();
            player->Wait(1.5);
        }
    }

    // Without the environment variable this does nothing, not even the wait. With it, each picture
    // costs the game one more second.
    void Picture(const std::string& name) {
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            player->Wait(1);
            player->Shot(fmt::format("{}/{}.png", folder, name));
        }
    }

    /// The gems that the pack brought.
    int Buy(const std::string& button) {
        // Read before the purchase starts, so the result is a net difference: 100 gems before and
        // 700 after give 600.
        const int gems = Gems();
        Press(button);
        Pay();
        CollectRewards();
        player->Wait(3);
        return Gems() - gems;
    }
};

TEST_F(Offers, TheWelcomePackPopsUpCountsDownAndIsSoldOnce) {
    LaunchOn(1, 14, 1);
    ASSERT_TRUE(IsOpen("WelcomePackSalePopup"));
    Picture("WelcomePackSalePopup");
    const int left = Service<ClientSaleService>()->GetClientSaleRemainingTime("welcome_pack");
    const int gems = Gems();
    Press("BuyWelcomePackButton");
    Press("CancelPaymentButton");
    EXPECT_EQ(Gems(), gems);
    // Strictly less, so the countdown must have moved while the payment was opened and cancelled.
    EXPECT_LT(Service<ClientSaleService>()->GetClientSaleRemainingTime("welcome_pack"), left);

    Picture("OffersOnTheHud");
    Press("TierSaleButton1");
    EXPECT_EQ(Buy("BuyWelcomePackButton"), 600);
    Relaunch();
    EXPECT_FALSE(Service<ClientSaleService>()->IsClientSaleActive("welcome_pack"));
}

TEST_F(Offers, EachPackOfTheMidweekSaleIsBoughtOnItsOwn) {
    LaunchOn(1, 12, 2);
    CloseEverything();
    Press("TierSaleButton2");
    EXPECT_EQ(Buy("BuyPack2"), 1800);
    Press("TierSaleButton2");
    Picture("MultiSaleOfferMenu");
    // The pack bought a moment ago is closed, while its neighbour must still sell.
    EXPECT_FALSE(player->CanTap("BuyPack2"));
    EXPECT_EQ(Buy("BuyPack1"), 600);
}

TEST_F(Offers, TheWeekendSaleOffersItsSmallestPackToANewCustomer) {
    // 16 January 2027 is a Saturday.
    LaunchOn(1, 16, 2);
    CloseEverything();
    Press("TierSaleButton2");
    Picture("WeekendSaleOfferMenu");
    EXPECT_EQ(Buy("BuyOfferButton"), 900);
    EXPECT_FALSE(Service<ClientSaleService>()->IsClientSaleActive("weekend_sale"));
}

TEST_F(Offers, SeasonSalesOpenOnTheirDates) {
    LaunchOn(8, 2, 1);
    // The expansion count was set after the first start, so this is the first start that finds it
    // in place.
    Relaunch();
    player->Wait(3);
    CloseEverything();
    Press("SeasonSaleButton");
    Picture("SeasonalSaleOfferMenu");
    EXPECT_EQ(Buy("BuyPack1"), 800);

    // 115 days after 2 August is 25 November, when another season's sale is due.
    Relaunch(115 * 24 * Hour);
    player->Wait(3);
    CloseEverything();
    Press("SeasonSaleButton");
    Picture("SeasonSaleMenu");
    EXPECT_EQ(Buy("BuySeasonSaleButton"), 3600);
}

TEST_F(Offers, TheServersSaleEndsWhenItIsBought) {
    LaunchOn(1, 11, 2);
    Relaunch();
    player->Wait(3);
    CloseEverything();
    Press("SaleButton");
    Picture("SalePopup");
    EXPECT_GT(Buy("BuySaleButton"), 1000);
    EXPECT_FALSE(player->CanTap("SaleButton"));
}

TEST_F(Offers, TheLastingOffersAreBoughtFromTheHudAndKept) {
    LaunchOn(1, 14, 0);
    Press("QualitySealBoostButton");
    Buy("BuySealButton");
    Picture("GoldenGate");
    Press("GeneralManagerBoostButton");
    Buy("BuyManagerButton");
    Ui().ShowNoAdsMenu();
    Buy("BuyNoAdsButton");

    Relaunch();
    EXPECT_TRUE(Service<MarketSystem>()->HasCurrentIslandGates());
    EXPECT_TRUE(Service<MarketSystem>()->HasGeneralManager());
    EXPECT_TRUE(Service<NoAdsSaleController>()->SkipAds());
}

TEST_F(Offers, TheVikingShipIsBoughtInTheOfficeAndRaisesTheIncome) {
    LaunchOn(1, 14, 0);
    Service<MarketSystem>()->BuyEvolution(3, /*forceBuy=*/true);
    player->Wait(3);
    Relaunch();
    player->Wait(3);
    CloseEverything();
    Press("ManagementButton");
    Picture("PremiumRideInTheOffice");
    Press("BuyPremiumRideButton");
    Pay();
    player->Wait(4);
    Picture("VikingShipBought");

    Relaunch();
    EXPECT_EQ(LevelOf("VIKING_RIDE"), 1);
    EXPECT_GE(Service<IBonusesSystem>()->GetGlobalBonus("GENERAL_TICKET_PRICE_MULTIPLIER"), 0.5);
}

TEST_F(Offers, ASuperVideoGivesASpinAndThenAWait) {
    LaunchOn(1, 14, 1);
    CloseEverything();
    const int gems = Gems();
    Press("SuperVideoButton");
    Press("WatchSuperVideoButton");
    // The result isn't checked here; if no reward comes within 60 seconds, the gem count below
    // fails.
    player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, 60);
    CollectRewards();
    EXPECT_EQ(Gems(), gems + 5);
    Picture("SuperVideoOfferMenuWaiting");
    EXPECT_TRUE(player->CanTap("SkipWaitButton"));
    EXPECT_FALSE(player->CanTap("WatchSuperVideoButton"));
}

} // namespace
