/*
 * Follows purchases from the request to the delivery: a pack is asked for, the payment dialog is
 * answered, and gems, points, statistics and unfinished receipts are compared with what was paid.
 * Lost replies, failures, restarts and long absences are put between these steps, and still each
 * payment has to deliver its pack just once. Other tests send receipts that the server must
 * refuse, or measure what a bought manager earns. A second fixture checks how a pack is greeted
 * that arrives only at the next start.
 */
#include "backend/LocalServer.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/Errand.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "platform/kits/KitLog.h"
#include "support/RotatingEventTest.h"

using namespace game;

namespace {

class Store : public support::StoreTest {
protected:
    // Only asks for the pack. The payment is answered apart from it, by Pay or a button of the
    // dialog, so a test can put a failure or an absence in between. The callbacks write their
    // outcome down in the order in which they come.
    void Buy(const std::string& inAppId) {
        const auto note = [this](const char* outcome) { return Unowned([this, outcome] { outcomes.Add(outcome); }); };
        Service<IGalvoraInAppPurchaseAdapter>()->Purchase(inAppId, {"TEST"}, note("error"), note("success"),
                                                          note("cancel"));
    }

    // A receipt stays in this list until its purchase is settled, so zero at a test's end means
    // that nothing is left over to be delivered.
    static int Unfinished() { return Service<InAppSystem>()->UnfinishedReceipts().Count(); }
    static double Points() { return Service<ICurrenciesSystem>()->GetAmount("discovery_points"); }
    static double Statistic(const std::string& name) { return Service<MarketSystem>()->GetStatistic(name); }

    List<std::string> outcomes;
};

TEST_F(Store, OnlyPayingGrantsAndASecondRequestIsRefused) {
    Launch();
    const int gems = Gems();
    EXPECT_EQ(Service<IInAppsUIService>()->GetInAppPrice("tokens_2"), "$4.99");
    // The price shown is what remains after the discount, so the original is 4.99 / (1 - 0.5) =
    // 9.98.
    EXPECT_EQ(Service<IInAppsUIService>()->GetOriginalInAppPriceWithDiscount("tokens_2", 0.5f), "$9.98");

    Buy("tokens_1");
    Press("CancelPaymentButton");
    platform::StoreKit::Default().isFailing = true;
    Buy("tokens_1");
    player->Wait(1.5);
    EXPECT_EQ(Gems(), gems);

    platform::StoreKit::Default().isFailing = false;
    Buy("tokens_1");
    // Asked for while the dialog of the first pack is still open. It is dropped without a
    // callback: four requests leave three outcomes below, and the gems rise by one pack.
    Buy("tokens_6");
    player->Wait(5);
    Pay();
    EXPECT_EQ(outcomes, (List<std::string>{"cancel", "error", "success"}));
    EXPECT_EQ(Gems(), gems + 200);
    EXPECT_EQ(Statistic("TOTAL_USD"), 2);
    EXPECT_EQ(Statistic("BOUGHT_gems"), 200);
    EXPECT_EQ(Statistic("EARNED_gems"), 0);
    EXPECT_EQ(Unfinished(), 0);
    EXPECT_TRUE(player->Menus().IsEmpty());
}

TEST_F(Store, APackWhoseReplyNeverCameArrivesOnceAtTheNextStart) {
    Launch();
    const int gems = Gems();
    // Three replies in a row are lost, so the receipt is still open after the five seconds below
    // and has to be settled by the next start.
    for (int tries = 0; tries < 3; ++tries) {
        player->Server().LoseNextReply("Buy/InApp");
    }
    Buy("no_ads_quality_seal_combo");
    Pay();
    player->Wait(5);
    ASSERT_EQ(Unfinished(), 1);

    Relaunch();
    CollectRewards();
    EXPECT_TRUE(Service<NoAdsSaleController>()->SkipAds());
    EXPECT_EQ(Unfinished(), 0);

    // A second start shows that the settled pack is not handed out again: still 100 gems and one
    // purchase.
    Relaunch();
    EXPECT_EQ(Gems(), gems + 100);
    EXPECT_EQ(Statistic("TOTAL_PURCHASES"), 1);
}

TEST_F(Store, APackBoughtAgainBeforeTheParkWasSavedIsPaidAndDeliveredAgain) {
    Launch();
    const int gems = Gems();
    const double points = Points();
    {
        const Errand answer(eErrand::Answer); // The save waits for it, and the receipts wait for the save.
        for (int bought = 1; bought <= 2; ++bought) {
            Buy("midweek_small");
            Pay();
            // The goods come at once while the receipts stay open: after the second round there
            // are two receipts, 1200 more gems and 120 more points. Had the second payment been
            // taken for a repeat of the first, the sums would stop at 600 and 60.
            EXPECT_EQ(Unfinished(), bought);
            EXPECT_EQ(Gems(), gems + bought * 600);
            EXPECT_EQ(Points(), points + bought * 60);
        }
    }
    // The errand ended with the block above, so the save can go through and both receipts can
    // close.
    player->Wait(1);
    EXPECT_EQ(Unfinished(), 0);
}

TEST_F(Store, APaymentThatTakesThePlayerAwayForLongIsDeliveredOnce) {
    Launch();
    const int gems = Gems();
    Buy("tokens_1");
    player->Wait(1);
    // The dialog is still open when the player leaves, and it is answered only after ten minutes
    // away. The welcome back and the delivery then meet, and neither may swallow the other.
    player->Away(600);
    player->Wait(5);
    Pay();
    player->Wait(5);
    player->Ready();
    EXPECT_THAT(player->Menus(), testing::Contains("WelcomeBackMenu"));
    EXPECT_EQ(outcomes, List<std::string>{"success"});
    EXPECT_EQ(Gems(), gems + 200);
    EXPECT_EQ(Unfinished(), 0);
}

TEST_F(Store, AStoreThatNeverAnswersLeavesNothingWaitingAndAPaymentThatItTakesAfterAllIsDelivered) {
    Launch();
    const int gems = Gems();
    platform::StoreKit::Default().isStuck = true;
    Buy("tokens_1");
    // Twelve seconds outlast the game's own wait for the store, which then reports an error and
    // takes its waiting menu away.
    player->Wait(12);
    EXPECT_EQ(outcomes, List<std::string>{"error"});
    EXPECT_TRUE(player->Menus().IsEmpty());
    player->Away(3600);
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("WelcomeBackMenu"); }, 20));
    CloseMenus();

    platform::StoreKit::Default().isStuck = false;
    // The request has already been reported as failed, but the player pays for it now, so the gems
    // must come all the same.
    Pay();
    player->Wait(5);
    EXPECT_EQ(Gems(), gems + 200);
    EXPECT_EQ(Unfinished(), 0);
    // An ordinary purchase has to work after the late one: 200 gems from each make 400.
    Buy("tokens_1");
    Pay();
    EXPECT_EQ(Gems(), gems + 400);
}

TEST_F(Store, APaymentForWhichTheStoreNamesNoPriceIsDeliveredButNotReported) {
    Launch();
    const int gems = Gems();
    Buy("tokens_1");
    Pay();
    Buy("tokens_1");
    player->Wait(1);
    // Set between the request and the payment, so the purchase begins with a price and ends
    // without one.
    Service<IGameStaticModel>()->GetInApp("tokens_1")->pseudoprice = 0; // Its catalogue can no longer be reached.
    Pay();
    EXPECT_EQ(outcomes, (List<std::string>{"success", "success"}));
    EXPECT_EQ(Gems(), gems + 400);
    EXPECT_EQ(Unfinished(), 0);
    EXPECT_TRUE(player->CanTap("ManagementButton")) << "Something covers the game";
    // Two payments, one line: the first had a price to report and the second had none.
    EXPECT_EQ(platform::KitLog::Lines("social.LogPurchase").Count(), 1);
}

TEST_F(Store, ALatePaymentDoesNotDeliverThePackThatIsBeingBought) {
    Launch();
    const double points = Points();
    Buy("midweek_small");
    // Two refused requests keep the receipt open for a while. The press below settles for zero
    // seconds, so the checks after it see the purchase paid but not yet delivered.
    player->Server().FailNext("Buy/InApp", 2);
    Press("PayButton", 0);
    ASSERT_EQ(Unfinished(), 1);
    ASSERT_EQ(Points(), points);
    // Announces a late payment while the other pack is still on its way. The points may rise by 60
    // once, from the pack's own receipt, and not a second time from this signal.
    Service<InAppSystem>()->paidLate.Invoke();
    player->Wait(5);
    EXPECT_EQ(Unfinished(), 0);
    EXPECT_EQ(Points(), points + 60);
}

TEST_F(Store, AForcedRestartUnderTheStoresDialogDeliversWhatIsThenPaid) {
    Launch();
    const int gems = Gems();
    Buy("tokens_1");
    player->Wait(1);
    // Remembered because the old park is playable too: only a different model shows that the
    // restart has taken place.
    const Ref<MarketModel> park = Service<MarketSystem>()->Model();
    Service<IMessageBus>()->Notify(SyncErrorEvent{});
    // The restart is asked for while the payment dialog is open, and the dialog is answered only
    // after these twenty seconds.
    player->Wait(20);
    Pay();
    ASSERT_TRUE(player->WaitUntil(
        [&] { return drive::ParkProbe::IsPlayable() && Service<MarketSystem>()->Model() != park; }, 30));
    player->Wait(3);
    EXPECT_EQ(Gems(), gems + 200);
    EXPECT_EQ(Unfinished(), 0);
}

TEST_F(Store, AGeneralManagerKeepsTheParkEarningForTenHoursInPlaceOfTwo) {
    constexpr int Day = 24 * 3600;
    Launch();
    // Simulates a whole day, which is longer than either limit, so the limit alone decides how
    // much is earned.
    const auto earningsOfADay = [] {
        return Service<MarketSystem>()->SimulateMarketProduction(0, Day, 0).GetTotalProduction();
    };
    const double unmanaged = earningsOfADay();
    Buy("gal_vora_general_manager");
    Pay();
    Relaunch();
    // Ten hours of earning against two give 10 / 2 = 5. The rides' own income cancels out in the
    // ratio.
    EXPECT_NEAR(earningsOfADay() / unmanaged, 5, 0.1);
}

TEST_F(Store, TheServerRefusesAReceiptOfAnotherProductOrPlayer) {
    Launch();
    const std::string account = platform::Receipt::AccountOf(Service<UserModel>()->id_user);
    // Each receipt is wrong in one way: the first was paid for tokens_1 but asks for tokens_6, the
    // second belongs to another account, and the third asks for a pack that does not exist.
    const List<platform::Receipt> receipts{
        {"1", "park.galvora.tokens_1", account, {{"inApp", "tokens_6"}}},
        {"2", "park.galvora.tokens_1", platform::Receipt::AccountOf("somebody"), {{"inApp", "tokens_1"}}},
        {"3", "park.galvora.tokens_1", account, {{"inApp", "unknown"}}},
    };
    const int gems = Gems();
    int refusals = 0;
    for (const platform::Receipt& receipt : receipts) {
        Service<InAppSystem>()->Redeem(receipt, Unowned([&](const OfferTakingResult& result) {
                                           // The comparison adds 1 for a refusal by the server and
                                           // 0 for any other result, so three means that each
                                           // receipt was refused for that reason.
                                           refusals += result.error == eOfferError::SERVER;
                                       }));
    }
    player->Wait(2);
    EXPECT_EQ(refusals, 3);
    EXPECT_EQ(Gems(), gems);
}

class LateUpgrades : public support::RotatingEventTest {
protected:
    /// The pack is paid for, but its answer comes with the next start only. One page greets it.
    void ExpectGreeting(const std::string& pack, const std::string& name) {
        SCOPED_TRACE(pack);
        for (int tries = 0; tries < 3; ++tries) {
            player->Server().LoseNextReply("Buy/InApp");
        }
        // No callbacks are needed, since the outcome is read from the menu after the restart.
        Service<IGalvoraInAppPurchaseAdapter>()->Purchase(pack, {"TEST"}, {}, {});
        Pay();
        player->Wait(5);
        Relaunch();
        ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, PatienceSeconds));
        player->Wait(2);
        EXPECT_THAT(player->Texts(), testing::Contains(name));
        Picture("recovered_" + pack);
        // Closes one page. Had the upgrade also been turned into tokens, a second page would keep
        // the menu open.
        player->Back();
        player->Wait(2);
        EXPECT_FALSE(IsOpen("RewardsMenu")) << "there are no spare tokens";
    }
};

TEST_F(LateUpgrades, AreGreetedByTheirNamesAndNotAsSpareTokens) {
    Launch();
    ExpectGreeting("gal_vora_general_manager", "Director Hugo");
    ExpectGreeting("gal_vora_quality_seal", "Quality Seal");
}

// These packs belong to the carnival, so the test enters it first and the greeting has to come up
// there after the restart.
TEST_F(LateUpgrades, OfTheCarnivalAreGreetedThere) {
    Enter();
    ExpectGreeting("rotating_event_quests_premium_pass", "Carnival Pass");
    ExpectGreeting("general_manager_event", "Ringmaster Bartolo");
}

} // namespace
