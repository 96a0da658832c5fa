/*
 * Plays the office, where rides are bought, put under construction and compared by profit. Tests
 * set the money, open the menu, find a ride's card or button by the ride's id, and then check
 * MarketSystem or the menu for the effect. Options and variables have to be set before Launch.
 * Menus need a moment to settle before their widgets are read, which is why most reads follow a
 * wait. Some tests run once for each value of a parameter, so they pick their menu or button by
 * what is present.
 */
#include "backend/LocalServer.h"
#include "engine/render/Screen.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/controls/ScrollRect.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/researches/ui/PermanentResearchWidget.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/ui/shop_builder/ShopBuilderStates.h"
#include "game/park/ui/shop_builder/ShopBuilderWidget.h"
#include "game/park/ui/statistics/RideStatsWidget.h"
#include "game/park/ui/statistics/StatWidgetPool.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"
#include "support/BothWays.h"
#include "support/PlayTest.h"

namespace game {
namespace {

// Already built in a new park, unlike the second ride; the tests count on both.
constexpr const char* FirstRide = "SHOOTING_GALLERY";
constexpr const char* SecondRide = "FERRIS_WHEEL";
constexpr double SettleSeconds = 1.5;

class OfficeTest : public support::PlayTest {
protected:
    static GalvoraUISystem& UI() { return *Service<GalvoraUISystem>(); }
    static MarketSystem& Market() { return *Service<MarketSystem>(); }

    // With this variable a ride's card offers a Build button that finishes at once, instead of
    // StartConstruction and a wait.
    void LaunchWithoutConstructions() {
        options.variables = {"construction_time=false"};
        Launch();
    }

    // Replaces the balance instead of adding to it, so a test knows exactly what the player can
    // afford.
    static void SetMoney(double amount) { Service<ICurrenciesSystem>()->SetAmount("money", amount); }

    void OpenOffice() {
        player->Wait(SettleSeconds);
        Press("ManagementButton");
    }

    void OpenOfficeFigures() {
        UI().ShowOfficeManagerMenu(eOfficeManagerTab::Stats);
        player->Wait(SettleSeconds);
    }

    void Close() {
        player->Back();
        player->Wait(SettleSeconds);
    }

    // Searches below the current menu alone, so a menu must be open. The list is a snapshot: call
    // it again after the menu has changed.
    template <class Widget>
    static List<Ref<Widget>> Shown() {
        return UI().CurrentMenu()->GetNode().GetComponentsInChildren<Widget>();
    }

    // The callers use the result without a check, so ask only for a ride that has a card in the
    // open menu.
    static Ref<ShopBuilderWidget> CardOf(const std::string& ride) {
        return Shown<ShopBuilderWidget>().FindOrDefault(
            [&](const Ref<ShopBuilderWidget>& card) { return card->Model()->ShopId() == ride; });
    }

    /// Its middle, on a screen of height 1 from the top.
    static float HeightOf(const std::string& ride) {
        // Screen rectangles count y from the bottom, hence the subtraction. A centre at y 1500 on
        // a screen 2000 high gives 0.25, and a result above 1 lies below the lower edge.
        return 1 - UISpace::ScreenRect(*CardOf(ride)->GetComponent<RectTransform>()).Center().y / Screen::Size().y;
    }

    /// Builds the second ride from the office, and lets its show end.
    void BuildSecondRide() {
        SetMoney(1e9);
        OpenOffice();
        // Which of the two buttons exists depends on whether this ride takes construction time, so
        // the helper serves both cases.
        Press(player->CanTap("BuildFERRIS_WHEELButton") ? "BuildFERRIS_WHEELButton"
                                                        : "StartConstructionFERRIS_WHEELButton");
        // A failed assertion leaves this helper but not the test that called it.
        ASSERT_TRUE(player->WaitUntil([] { return Market().IsShopBuilt(SecondRide); }, 30));
        player->Wait(10);
    }
};

TEST_F(OfficeTest, ARideIsBuiltOnceThePlayerCanPay) {
    LaunchWithoutConstructions();
    SetMoney(0);
    OpenOffice();
    EXPECT_EQ(CardOf(FirstRide)->CurrentState()->StateID(), "BUILT");
    EXPECT_EQ(CardOf("SPACE_LAUNCH")->CurrentState()->StateID(), "BLOCKED");
    EXPECT_FALSE(player->CanTap("BuildFERRIS_WHEELButton"));

    const double price = CardOf(SecondRide)->Model()->BuildCost();
    // Exactly the price, the smallest sum that must be enough.
    SetMoney(price);
    player->Wait(SettleSeconds);
    player->Tap("BuildFERRIS_WHEELButton");

    EXPECT_EQ(LevelOf(SecondRide), 1);
    // Below the price and not zero, because the park may earn something in the meantime.
    EXPECT_LT(Money(), price);
    player->Wait(SettleSeconds);
    EXPECT_THAT(player->Menus(), testing::IsEmpty()) << "The office must not cover the celebration";
}

TEST_F(OfficeTest, OnlyABuildThatWasPaidIsReported) {
    LaunchWithoutConstructions();
    SetMoney(0);
    OpenOffice();
    const auto toPurchase = CardOf("JUNGLE_RIDE")->CurrentState().As<ShopBuilderToPurchaseState>();

    // Calls the handler directly, since the button itself can't be relied on to take a tap without
    // money. The handler has to refuse by itself.
    toPurchase->OnBuildButtonClicked();
    EXPECT_EQ(platform::Preferences::GetInt("BUILD_JUNGLE_RIDE_1"), 0);

    SetMoney(1e12);
    toPurchase->OnBuildButtonClicked();
    EXPECT_EQ(LevelOf("JUNGLE_RIDE"), 1);
    // The same key stayed 0 after the refused click, so it is the payment that writes it.
    EXPECT_EQ(platform::Preferences::GetInt("BUILD_JUNGLE_RIDE_1"), 1);
}

TEST_F(OfficeTest, ARideThatNeedsNoConstructionCanBeBuiltWhileOthersDo) {
    Launch();
    // Construction times are on in this test. The duration has to be zero before the office opens,
    // so that the card starts out in the state for buying at once.
    Market().FindModel(SecondRide)->staticModel->first_build_construction_duration_seconds = 0;
    SetMoney(1e9);
    OpenOffice();
    EXPECT_EQ(CardOf(SecondRide)->CurrentState()->StateID(), "RESEARCHEDTOPURCHASE");

    player->Tap("BuildFERRIS_WHEELButton");

    EXPECT_EQ(LevelOf(SecondRide), 1);
}

TEST_F(OfficeTest, ARideThatIsBeingBuiltIsNoLongerAnnounced) {
    Launch();
    // Twice the cost leaves one full cost after the construction is paid: with a cost of 100, 200
    // becomes 100. The later refusal then can't come from a lack of money for this ride.
    SetMoney(2 * Market().FindModel(SecondRide)->BuildCost());
    EXPECT_TRUE(Market().CanBuildNewCommonGenerator());

    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(SecondRide));
    EXPECT_FALSE(Market().CanBuildNewCommonGenerator());
}

TEST_F(OfficeTest, TheEndOfAConstructionLeavesTheListWhereThePlayerScrolledIt) {
    options.variables = {"carnival_revamp=true"};
    Launch();
    SetMoney(1e9);
    // Points are given beforehand so that the construction can start without a detour through
    // buying them.
    Service<ICurrenciesSystem>()->SetAmount("discovery_points", 100);
    const Ref<GeneratorModelBase> ride = Market().FindModel(FirstRide);
    const int milestone = ride->staticModel->construction_milestone_levels.First();
    // Stops one level short of the milestone. With a milestone at 25 and a ride at level 1, that
    // is 23 levels, up to 24; the construction then brings the last one.
    ASSERT_TRUE(Market().TryToLevelUpGenerator(FirstRide, true, true, 0, milestone - 1 - ride->Level()));
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(FirstRide));
    OpenOffice();
    player->Drag({270, 700}, {270, 200});
    player->Wait(SettleSeconds);
    const Ref<ScrollRect> list = Shown<ScrollRect>().First();
    const float position = list->VerticalNormalizedPosition();
    // 1 is the top of the list. Without a real scroll the final comparison would prove nothing, as
    // a list thrown back to the top would pass too.
    ASSERT_LT(position, 1);

    ASSERT_TRUE(player->WaitUntil([&] { return ride->Level() == milestone; }, 600));
    player->Wait(SettleSeconds);
    EXPECT_FLOAT_EQ(list->VerticalNormalizedPosition(), position);
}

/// With the office and with the build office.
class EitherOfficeTest : public OfficeTest, public testing::WithParamInterface<bool> {};

TEST_F(OfficeTest, AFinishedConstructionClosesItsOwnQuestionAndNoOther) {
    options.variables = {"carnival_revamp=true"};
    Launch();
    SetMoney(1e9);
    Service<ICurrenciesSystem>()->SetAmount("discovery_points", 100);
    // Starting a construction closes the office, so each round opens it again. The last press
    // leaves its question unanswered on the screen.
    for (const char* button : {"StartConstructionFERRIS_WHEELButton", "StartConstructionROLLER_COASTERButton",
                               "CompleteROLLER_COASTERButton"}) {
        OpenOffice();
        Press(button);
    }
    const auto isAsked = [this] { return player->Menus().Contains("PurchaseConfirmationMenu"); };
    ASSERT_TRUE(isAsked());

    // The wheel is done first, and the question about the coaster must survive that. Only the
    // coaster's own end makes the question pointless.
    ASSERT_TRUE(player->WaitUntil([] { return Market().IsShopBuilt(SecondRide); }, 30));
    player->Wait(1);
    EXPECT_TRUE(isAsked());
    ASSERT_TRUE(player->WaitUntil([] { return Market().IsShopBuilt("ROLLER_COASTER"); }, 60));
    player->Wait(1);
    EXPECT_FALSE(isAsked());
}

TEST_P(EitherOfficeTest, AConstructionIsStartedOnTheRidesCardAndEndsInTime) {
    options.variables = {fmt::format("carnival_revamp={}", GetParam())};
    Launch();
    SetMoney(1e9);
    OpenOffice();
    // The variable decides which of two menus the same button opens; the steps after this are the
    // same for both.
    EXPECT_THAT(player->Menus(), testing::Contains(GetParam() ? "BuildOfficeMenu" : "OfficeManagerMenu"));

    Press("StartConstructionFERRIS_WHEELButton");
    EXPECT_TRUE(Market().IsFirstBuildConstructionInProgress(SecondRide));
    OpenOffice();
    EXPECT_TRUE(player->CanTap("CompleteFERRIS_WHEELButton"));

    EXPECT_TRUE(player->WaitUntil([] { return Market().IsShopBuilt(SecondRide); }, 30));
}

TEST_P(EitherOfficeTest, GemsBuyTheMissingPointsAndThenFinishTheConstruction) {
    options.variables = {fmt::format("carnival_revamp={}", GetParam())};
    Launch();
    SetMoney(1e9);
    OpenOffice();

    Press("StartConstructionROLLER_COASTERButton");
    EXPECT_EQ(player->Menus().First(), "PurchaseResourcesMenu");
    Press("BuyButton");
    EXPECT_TRUE(Market().IsFirstBuildConstructionInProgress("ROLLER_COASTER"));

    // Counted after the missing points were bought, so the drop below is the price of finishing
    // alone.
    const int gems = Gems();
    OpenOffice();
    Press("CompleteROLLER_COASTERButton");
    EXPECT_EQ(player->Menus().First(), "PurchaseConfirmationMenu");
    Press("BuyButton");
    EXPECT_EQ(LevelOf("ROLLER_COASTER"), 1);
    EXPECT_LT(Gems(), gems);
}

INSTANTIATE_TEST_SUITE_P(CarnivalRevamp, EitherOfficeTest, testing::Bool());

using OfficeBothWaysTest = support::BothWays<OfficeTest>;
PLAY_BOTH_WAYS(OfficeBothWaysTest);

TEST_P(OfficeBothWaysTest, BothStatisticsMarkTheBestAndTheWorstOfSeveralRides) {
    Launch();
    OpenOfficeFigures();
    // With one ride there is nothing to compare. The word is common to both labels expected later,
    // so one search covers them.
    EXPECT_FALSE(player->Shows("profitable"));
    Close();

    BuildSecondRide();
    OpenOfficeFigures();
    EXPECT_TRUE(player->Shows("Most profitable"));
    EXPECT_TRUE(player->Shows("Least profitable"));
    Close();

    Press(player->CanTap("StatsButton") ? "StatsButton" : "StatsButtonWorld");
    const List<Ref<RideStatsWidget>> cards = Shown<RideStatsWidget>();
    ASSERT_EQ(cards.Count(), 2);
    for (const Ref<RideStatsWidget>& card : cards) {
        const auto ride = card->Model().Cast<IStandardRideStatsWidgetUIModel>();
        // Comparing both sides as truth values checks two things at once: the right ride has the
        // mark, and the other one lacks it.
        EXPECT_EQ(ride->IsBest(), ride->Id() == SecondRide);
        EXPECT_EQ(ride->IsLessProfitable(), ride->Id() == FirstRide);
    }

    Press("SearchButton");
    player->Wait(SettleSeconds);
    // The exact list also proves that the statistics have closed behind the ride's menu.
    EXPECT_THAT(player->Menus(), testing::ElementsAre("RideMenu"));
}

TEST_F(OfficeTest, TheGeneralFiguresStartFoldedAtEveryOpening) {
    Launch();
    // The first round leaves the figures unfolded when it closes, so the second shows that this
    // isn't remembered.
    for (int opening = 0; opening < 2; ++opening) {
        UI().ShowStatsMenu();
        player->Wait(SettleSeconds);
        EXPECT_EQ(Shown<statistics::StatWidget>().Count(), 3);

        player->Tap("ExpandButton");
        EXPECT_EQ(Shown<statistics::StatWidget>().Count(), 6);
        Close();
    }
}

TEST_F(OfficeTest, TheListOpensAtWhatCanBeBuiltAlsoBelowAPremiumRide) {
    constexpr int RidesBuilt = 5;
    LaunchWithoutConstructions();
    Market().BuyEvolution(Market().MaxEvolutionLevel(), /*forceBuy=*/true);
    player->Wait(3);
    Relaunch();
    player->Wait(SettleSeconds);
    UI().HideAllMenusInstantly();
    const List<std::string> rides = Market().CurrentIslandModel()->staticModel->generators;
    // Levels are set directly, without paying. Indexes 0 to 4 are now built, so rides[RidesBuilt],
    // the sixth, is the next one to build.
    for (int index = 0; index < RidesBuilt; ++index) {
        Market().GetGeneratorModel(rides[index])->SetLevel(1);
    }
    SetMoney(1e12);
    OpenOffice();
    ASSERT_FALSE(Market().GetGeneratorsPremiumNotBuiltInCurrentIsland().IsEmpty());
    // Within the screen, so the list has moved to the ride that can be paid for.
    EXPECT_LT(HeightOf(rides[RidesBuilt]), 0.95f);

    Close();
    // With no money nothing can be built, so the list stays at its top and the same ride lies
    // below the lower edge.
    SetMoney(0);
    OpenOffice();
    EXPECT_GT(HeightOf(rides[RidesBuilt]), 1) << "the premium ride comes first";
}

TEST_F(OfficeTest, ATapBuysOneLevelOfAResearchAndUnlocksTheNext) {
    Launch();
    Market().SetStatistic("BUILD_ROLLER_COASTER", 1);
    UI().ShowPermanentUpgradesMenu();
    player->Wait(SettleSeconds);
    // Counted at the first opening and again at the second, so rows left over from the first would
    // show up as a larger number.
    const int rows = Shown<PermanentResearchWidget>().Count();
    Close();
    UI().ShowPermanentUpgradesMenu();
    player->Wait(SettleSeconds);
    EXPECT_EQ(Shown<PermanentResearchWidget>().Count(), rows);
    const int gems = Gems();
    // Locked researches show this text in place of their own, so unlocking one lowers the count by
    // exactly one.
    const int lockedRows = player->Texts().CountIf([](const std::string& text) { return text == "???"; });

    player->Tap("UpgradeButton");
    player->Wait(SettleSeconds);

    EXPECT_EQ(Service<IResearchesSystem>()->Find("BONUS_CLIENT_SPEED")->Model()->Level(), 1);
    EXPECT_EQ(Gems(), gems - 20);
    EXPECT_EQ(player->Texts().CountIf([](const std::string& text) { return text == "???"; }), lockedRows - 1);

    // The refusal has to be waiting at the server before the tap that sends the call. The gems
    // must then stay where the first purchase left them.
    player->Server().RefuseNext("User/UsePremium", 1);
    player->Tap("UpgradeButton");
    player->Wait(SettleSeconds);
    EXPECT_THAT(player->Menus().First(), "LabelPopup") << "a refusal is told";
    EXPECT_EQ(Gems(), gems - 20);
}

} // namespace
} // namespace game
