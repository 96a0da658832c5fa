/*
 * Plays the gachapon machine through its menu, its shortcuts and its services, and checks tickets,
 * prizes and counters along the way. The fixture's helpers set the ticket balance, open the
 * machine from the collections menu and press its spin button; a test that needs a certain prize
 * sets the launch count or queues the server's reply before the press. A prize is watched in two
 * places: the amount owned, and the part of it that the resources cache still holds back from the
 * counter. Some tests relaunch the game to see what outlasts a session or builds up while the
 * player is away.
 */
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/GachaponShortcuts.h"
#include "game/features/gachapon/GachaponUseCases.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/gachapon/ui/GachaponMenuService.h"
#include "game/features/managers/ui/MergeResultInfoPopupWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "support/ManagersEventTest.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using testing::ElementsAre;

// In seconds, the unit in which the machine ticks and reports its time left.
constexpr float Hour = 3600;
constexpr const char* Points = "discovery_points";

class GachaponTest : public support::ManagersEventTest {
protected:
    static IGachaponService& Machine() { return *Service<IGachaponService>(); }
    static int Tickets() { return Service<IGachaponCurrencyService>()->GachaponTickets(); }
    static double Owned(const char* currency) { return Service<ICurrenciesSystem>()->GetAmount(currency); }
    // Already part of Owned, but not yet let through to the counter. It rises with a win and must
    // return to zero, or the counter would stay behind the balance.
    static double HeldBack(const char* currency) {
        return Service<IResourcesCacheService>()->GetCachedAmount(currency);
    }

    /// The third launch of a player always pays ten discovery points.
    static void SkipToThePointsPrize() { Service<MarketSystem>()->SetStatistic("GACHAPON_LAUNCHED", 2); }

    // The balance is set before the menus open, so the machine starts out with it. A failed
    // assertion here leaves only this helper, not the test that called it.
    void OpenWith(int tickets) {
        Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", tickets);
        Ui().ShowCollectionsMenu();
        Press("CollectionsMenu/GachaponButton");
        ASSERT_TRUE(IsOpen("GachaponMenu"));
    }

    // The press disables the button at once, so its return marks the end of the spin. If it isn't
    // back within 6 seconds, the assertion fails.
    void SpinUntilTheCardShows() {
        Press("SpinButton");
        ASSERT_TRUE(player->WaitUntil([this] { return player->CanTap("SpinButton"); }, 6));
    }

    /// Spins, and answers in the server's place.
    void Win(const char* type, const char* id, int value) {
        // Doubled braces are fmt's escape for single ones. For "RESOURCES", "money" and 150 the
        // prize reads {"type": "RESOURCES", "json": "money", "value": 150}. Type and id go in
        // unescaped, so they must not contain quotes.
        const std::string reply =
            fmt::format(R"({{"result": 1, "errorCode": 99, "prizes": [{{"type": "{}", "json": "{}", "value": {}}}]}})",
                        type, id, value);
        const Ref<CoreServerSettings> settings = Service<CoreServerSettings>();
        // Queued before the press, because it answers the next launch call. It has to match the
        // settings: encrypted when calls are encrypted, plain otherwise.
        player->Server().AnswerNext("Spin/Launch",
                                    {200, settings->encryptedCalls() ? settings->Encrypt(reply) : reply});
        SpinUntilTheCardShows();
    }
};

// Four tickets pay for four spins: a figure, a manager, the ten points of the third launch, and
// one more whose prize is left open.
TEST_F(GachaponTest, TheClawFetchesAFigureAManagerAndAResource) {
    OpenWith(4);
    Press("SpinButton");
    EXPECT_FALSE(player->CanTap("SpinButton"));
    Picture("gachapon_down");
    player->Wait(1.1);
    Picture("gachapon_ball");
    // Together with the wait before, this is 2.6 seconds after the press, when the card is up.
    player->Wait(1.5);
    EXPECT_TRUE(player->Shows("1/6"));
    EXPECT_TRUE(player->Shows("New!"));

    SpinUntilTheCardShows();
    EXPECT_TRUE(player->Shows("+2"));
    EXPECT_FALSE(player->Shows("1/6"));

    const double points = Owned(Points);
    // No wait follows this press: the ten points are owned at once, while the same ten are held
    // back until the animation is over.
    Press("SpinButton");
    EXPECT_EQ(Owned(Points), points + 10);
    EXPECT_EQ(HeldBack(Points), 10);
    player->Wait(7);
    EXPECT_EQ(HeldBack(Points), 0);
    EXPECT_FALSE(player->Shows("+10"));

    SpinUntilTheCardShows();
    EXPECT_EQ(player->Server().LastParametersOf("Spin/Launch")["spin"], "GACHAPON");
    // After a new start the spent tickets must still be gone and the figure won must still be
    // waiting for its reward.
    RelaunchIntoTheEvent();
    EXPECT_EQ(Tickets(), 0);
    EXPECT_TRUE(Service<ICollectionsSystem>()->Collections().Any(
        [](const auto& collection) { return collection->GetCollectiblesReadyToClaimReward() > 0; }));
}

TEST_F(GachaponTest, EveryCollectionCanBeCompletedWithItsPrizes) {
    constexpr int MostSpins = 1500;
    const auto collections = Service<ICollectionsSystem>()->Collections();
    const auto hasAll = [&] { return collections.All([](const auto& each) { return each->IsCompleted(); }); };
    // Successful spins use up this balance, so it also bounds the loop: it ends early once all
    // collections are complete, or else when the tickets run out, and then the expectation fails.
    Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", MostSpins);

    while (Tickets() > 0 && !hasAll()) {
        // Goes straight to the use case, without the menu and its animation, so a short wait
        // between spins is enough.
        Service<GachaponUseCases>()->PurchaseGachaponSpin();
        player->Wait(0.05);
    }

    EXPECT_TRUE(hasAll());
}

TEST_F(GachaponTest, TheLastFigureCompletesItsCollectionAndIsNewOnlyOnce) {
    // Five of the collection's six figures are given beforehand, so the first win below makes it
    // 6/6 and the second is a duplicate.
    for (const char* figure : {"BALLOONS", "GIANT_ICE_CREAM", "GIANT_BURGER", "HOT_AIR_BALLOON", "BIG_TOP"}) {
        Service<ICollectionsSystem>()->AddCollectible("FIGURE_" + std::string(figure), 1);
    }
    OpenWith(2);

    Win("COLLECTIBLE", "FIGURE_FAIRY_CASTLE", 1);
    Picture("gachapon_completed");
    EXPECT_TRUE(player->Shows("6/6"));
    EXPECT_TRUE(player->Shows("New!"));

    Win("COLLECTIBLE", "FIGURE_FAIRY_CASTLE", 1);
    EXPECT_FALSE(player->Shows("New!"));

    Press("BackButton");
    Picture("gachapon_collections");
    // Contains compares whole texts, so only a label that reads exactly "2", the balance at the
    // start, would fail this.
    EXPECT_THAT(player->Texts(), testing::Not(testing::Contains("2"))) << "the badge no longer counts the tickets";
    EXPECT_TRUE(Service<ICollectionsSystem>()->CanClaimCollectionReward("FAIR"));
}

TEST_F(GachaponTest, MoneyIsHeldBackUntilItHasFlownToItsCounter) {
    OpenWith(1);
    const double money = Money();

    Win("RESOURCES", "money", 150);
    Picture("gachapon_money");
    // The sum that a value of 150 comes to is left open: something must be held back, and at least
    // that much must have been added to the money owned.
    EXPECT_GT(HeldBack("money"), 0);
    EXPECT_GE(Money(), money + HeldBack("money"));

    player->Wait(4);
    // Near rather than equal, since adding and subtracting doubles need not end at exactly zero.
    EXPECT_NEAR(HeldBack("money"), 0, 1e-6);
}

TEST_F(GachaponTest, TheShortcutsSpinAndBuyWithoutTheMenu) {
    const auto shortcuts = Scenes::FindComponent<GachaponShortcuts>();
    Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", 1);
    SkipToThePointsPrize();
    const double points = Owned(Points);

    for (const char* offer : {"PurchaseDoubleGachapon", "PurchaseFastTickets"}) {
        CallMethod(*shortcuts, offer);
        Pay();
    }
    // The single ticket covers the first call only. That launch pays the ten points, doubled to 20
    // by the offer bought above; the second call must add nothing.
    CallMethod(*shortcuts, "PurchaseGachaponSpin");
    CallMethod(*shortcuts, "PurchaseGachaponSpin");
    CallMethod(*shortcuts, "PrintGachaponTickets");
    player->Wait(1);

    EXPECT_EQ(Owned(Points), points + 20) << "the second spin has no ticket";
    EXPECT_EQ(HeldBack(Points), 0);
    EXPECT_EQ(Machine().MaxGachaponTickets(), 10);
}

TEST_F(GachaponTest, LeavingAtAnyMomentLetsTheCounterHaveThePrizeOnce) {
    // Right after the press, between ball and card, and with the card up.
    for (const double seconds : {0.0, 1.5, 2.6}) {
        SCOPED_TRACE(seconds);
        // Puts the launch count back in each round. Otherwise the second round would be a later
        // launch, without the certain ten points.
        SkipToThePointsPrize();
        OpenWith(1);
        Press("SpinButton");
        player->Wait(seconds);
        player->Back();
        player->Wait(4);
        EXPECT_EQ(HeldBack(Points), 0);
        Press("BackButton");
    }
}

TEST_F(GachaponTest, AFailedSpinCostsNeitherATicketNorAForcedPrize) {
    OpenWith(1);
    // The refused launch must not use up the first figure: the next spin still asks for
    // GACHAPON_FIRST_FIGURE, and only that one takes the ticket.
    player->Server().RefuseNext("Spin/Launch", 11);
    Press("SpinButton");
    player->Wait(0.5);
    EXPECT_EQ(Tickets(), 1);
    EXPECT_EQ(player->Menus().Count(), 3) << "the error shows over the machine";
    player->Back();

    SpinUntilTheCardShows();
    EXPECT_EQ(player->Server().LastParametersOf("Spin/Launch")["spin"], "GACHAPON_FIRST_FIGURE");
    EXPECT_EQ(Tickets(), 0);
}

TEST_F(GachaponTest, WithoutTicketsThereIsOneVideoADayAndThenTheShop) {
    OpenWith(0);
    const int gems = Gems();
    Press("SpinButton");
    EXPECT_EQ(player->Menus().First(), "GachaponTicketsVideoPopup");
    Press("BuyArticleButton");
    player->Wait(2);
    // Bought tickets may exceed the five at which the machine stops producing its own.
    EXPECT_EQ(Tickets(), 10);
    EXPECT_EQ(Gems(), gems - 40);
    EXPECT_EQ(player->Menus().First(), "GachaponMenu");

    Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", 0);
    Press("SpinButton");
    Press("TicketsVideoButton");
    player->Wait(VideoSeconds);
    EXPECT_EQ(Tickets(), 2);
    EXPECT_THAT(player->Texts(), testing::Contains("2"));

    // The day's video is used up by now, so the missing ticket leads to the shop instead. None of
    // the three presses without a ticket may reach the server as a launch.
    Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", 0);
    Press("SpinButton");
    Picture("gachapon_missing");
    Press("GetMoreButton");
    EXPECT_EQ(player->Menus().First(), "ShopMenu");
    EXPECT_EQ(player->Server().CountOf("Spin/Launch"), 0);
}

TEST_F(GachaponTest, TheOffersDoubleThePrizesAndHurryTheTickets) {
    SkipToThePointsPrize();
    OpenWith(5);
    EXPECT_TRUE(player->Shows("MAX"));
    for (const char* offer : {"DoubleOffer/BuyOfferButton", "FastOffer/BuyOfferButton"}) {
        Press(offer);
        Pay();
        EXPECT_FALSE(player->CanTap(offer));
    }
    // The fast offer raises the limit from 5 to 10 and cuts the time for a ticket from two hours
    // to one. The tolerance covers the seconds spent on buying.
    EXPECT_EQ(Machine().MaxGachaponTickets(), 10);
    EXPECT_NEAR(Machine().TimeLeftTicketsGeneration(), Hour, 10);

    const double points = Owned(Points);
    SpinUntilTheCardShows();
    player->Wait(0.3);
    Picture("gachapon_golden");
    EXPECT_EQ(Owned(Points), points + 20);
}

TEST_F(GachaponTest, OffersThatTheServerHasMissedArriveAtTheNextStart) {
    OpenWith(0);
    for (const char* offer : {"DoubleOffer/BuyOfferButton", "FastOffer/BuyOfferButton"}) {
        // The payment goes through but the server's call fails, so both purchases are still owed
        // when the game starts again.
        player->Server().FailNext("Buy/InApp");
        Press(offer);
        Pay();
        player->Back();
    }

    Relaunch();
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, 10));
    player->Wait(4);
    Picture("gachapon_recovered");
    EXPECT_TRUE(player->Shows("1/2")) << "neither counts as a duplicate";
    CollectRewards();

    EXPECT_TRUE(Machine().HasRewardsMultiplierBonus());
    EXPECT_EQ(Machine().MaxGachaponTickets(), 10);
}

TEST_F(GachaponTest, TicketsComeBackAlsoWhileAwayUntilTheMachineIsFull) {
    Machine().Tick(Hour);
    RelaunchIntoTheEvent(3.5 * Hour);
    // One hour played and 3.5 away make 4.5 hours. At two hours a ticket that gives two tickets
    // and half an hour towards the third, which leaves 1.5 hours.
    EXPECT_EQ(Tickets(), 2);
    EXPECT_NEAR(Machine().TimeLeftTicketsGeneration(), 1.5 * Hour, 60);

    // Another island's absence is no second one for the machine.
    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    player->Wait(20);
    Relaunch(); // Only now has the new island been left before.
    Relaunch(0.5 * Hour);
    Service<MarketSystem>()->ChangeIsland("main", /*sameSession=*/true);
    player->Wait(20);
    EXPECT_EQ(player->State()["island"].AsText(), "main");
    // The 1.5 hours less the half hour away leave one hour. Counting the absence again on the
    // change of island would leave only half an hour. The tolerance covers the time played in
    // between.
    EXPECT_NEAR(Machine().TimeLeftTicketsGeneration(), Hour, 180);

    // Three tickets are missing, which takes 1 + 2 + 2 = 5 hours, so this is far more than enough.
    // The surplus must be dropped: five tickets, and a timer back at its full two hours.
    Machine().Tick(101 * Hour);
    player->Wait(1);
    EXPECT_EQ(Tickets(), 5);
    EXPECT_EQ(Machine().GachaponTicketsGeneratedNext(), 0);
    EXPECT_EQ(Machine().TimeLeftTicketsGeneration(), 2 * Hour);
}

TEST_F(GachaponTest, TheMergeBubbleShowsAManagersCardUntilItIsClosed) {
    const Ref<Node> node = Instantiate(Assets::ParsePrefab("<MergeResultInfoPopupWidget/>"), Ui().MainMenuNode());
    MergeResultInfoPopupWidget& bubble = *node->GetComponent<MergeResultInfoPopupWidget>();
    const auto prize = New<GachaPrizesModel>("GENERATOR_MANAGER", "MANAGER_JUNGLE_RIDE", 7);
    // The test takes the bubble through its start by hand: initialize, subscribe, hand over the
    // model, then show. The "+7" comes from the prize's value.
    bubble.Initialize();
    bubble.SubscribeToEvents();
    ShowModel(bubble, Service<IGachaponMenuService>()->GetGachaponRewardModel(prize));
    bubble.Show();
    player->Wait(1);
    Picture("merge_bubble");
    EXPECT_TRUE(player->Shows("+7"));

    Press("CloseButton");
    EXPECT_FALSE(bubble.IsVisible());
}

} // namespace
} // namespace game
