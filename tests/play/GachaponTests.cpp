#include "engine/scene/Assets.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/gachapon/ui/GachaponMenuService.h"
#include "game/features/managers/ui/MergeResultInfoPopupWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/hud/HudParts.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "support/ManagersEventTest.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using testing::ElementsAre;

constexpr float Hour = 3600;
constexpr const char* Points = "discovery_points";

class GachaponTest : public support::ManagersEventTest {
protected:
    static IGachaponService& Machine() { return *Service<IGachaponService>(); }
    static int Tickets() { return Service<IGachaponCurrencyService>()->GachaponTickets(); }
    static double Owned(const char* currency) { return Service<ICurrenciesSystem>()->GetAmount(currency); }
    static double HeldBack(const char* currency) {
        return Service<IResourcesCacheService>()->GetCachedAmount(currency);
    }

    /// The third launch of a player always pays ten discovery points.
    static void SkipToThePointsPrize() { Service<MarketSystem>()->SetStatistic("GACHAPON_LAUNCHED", 2); }

    void OpenWith(int tickets) {
        Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", tickets);
        Ui().ShowCollectionsMenu();
        Press("CollectionsMenu/GachaponButton");
        ASSERT_TRUE(IsOpen("GachaponMenu"));
    }

    void SpinUntilTheCardShows() {
        Press("SpinButton");
        ASSERT_TRUE(player->WaitUntil([this] { return player->CanTap("SpinButton"); }, 6));
    }
};

TEST_F(GachaponTest, TheClawFetchesAFigureAManagerAndAResource) {
    OpenWith(4);
    Press("SpinButton");
    EXPECT_FALSE(player->CanTap("SpinButton"));
    Picture("gachapon_down");
    player->Wait(1.1);
    Picture("gachapon_ball");
    player->Wait(1.5);
    EXPECT_TRUE(player->Shows("1/6"));
    EXPECT_TRUE(player->Shows("New!"));

    SpinUntilTheCardShows();
    EXPECT_TRUE(player->Shows("+2"));
    EXPECT_FALSE(player->Shows("1/6"));

    const double points = Owned(Points);
    Press("SpinButton");
    EXPECT_EQ(Owned(Points), points + 10);
    EXPECT_EQ(HeldBack(Points), 10);
    player->Wait(7);
    EXPECT_EQ(HeldBack(Points), 0);
    EXPECT_FALSE(player->Shows("+10"));

    SpinUntilTheCardShows();
    EXPECT_EQ(player->Server().LastParametersOf("Spin/Launch")["spin"], "GACHAPON");
    RelaunchIntoTheEvent();
    EXPECT_EQ(Tickets(), 0);
    EXPECT_TRUE(Service<ICollectionsSystem>()->Collections().Any(
        [](const auto& collection) { return collection->GetCollectiblesReadyToClaimReward() > 0; }));
}

TEST_F(GachaponTest, LeavingAtAnyMomentLetsTheCounterHaveThePrizeOnce) {
    for (const double seconds : {0.0, 1.5, 2.6}) {
        SCOPED_TRACE(seconds);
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
    EXPECT_EQ(Tickets(), 10);
    EXPECT_EQ(Gems(), gems - 40);
    EXPECT_EQ(player->Menus().First(), "GachaponMenu");

    Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", 0);
    Press("SpinButton");
    Press("TicketsVideoButton");
    player->Wait(VideoSeconds);
    EXPECT_EQ(Tickets(), 2);
    EXPECT_THAT(player->Texts(), testing::Contains("2"));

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
    EXPECT_EQ(Machine().MaxGachaponTickets(), 10);
    EXPECT_NEAR(Machine().TimeLeftTicketsGeneration(), Hour, 10);

    const double points = Owned(Points);
    SpinUntilTheCardShows();
    player->Wait(0.3);
    Picture("gachapon_golden");
    EXPECT_EQ(Owned(Points), points + 20);
}

TEST_F(GachaponTest, TicketsComeBackAlsoWhileAwayUntilTheMachineIsFull) {
    Machine().Tick(Hour);
    RelaunchIntoTheEvent(3.5 * Hour);
    EXPECT_EQ(Tickets(), 2);
    EXPECT_NEAR(Machine().TimeLeftTicketsGeneration(), 1.5 * Hour, 60);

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
