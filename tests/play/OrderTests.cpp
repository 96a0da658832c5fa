/*
 * Plays the orders of the park: one is started for stars, works for a time, and is claimed for its
 * reward, after which the board cools down before new ones come. Tests tap the board for what the
 * player sees and call IOrderSystem for what would take too long by hand. Many of them compare
 * balances before and after, because refused calls, crashes and restarts must neither lose a
 * reward nor pay it twice. The star bars are read apart from the real amount, since they lag
 * behind while stars are flying.
 */
#include "backend/LocalServer.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderBuildingView.h"
#include "game/features/orders/OrderFxUseCases.h"
#include "game/features/orders/OrderGameStaticModel.h"
#include "game/features/orders/boosters/OrderBoostersUseCases.h"
#include "game/features/orders/ui/OrderStarsCapacityProgressBarWidget.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/hud/MainMenu.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

// Long enough for a video to play through; the game's clock runs on meanwhile, which the time
// checks have to allow for.
constexpr double VideoSeconds = 18;
// The tests look at what a refusal leaves behind, not at its code.
constexpr int AnyRefusal = 11;

class OrderTest : public support::SavedParkTest {
protected:
    static IOrderSystem& Orders() { return *Service<IOrderSystem>(); }
    static double Owned(const std::string& currency) { return Service<ICurrenciesSystem>()->GetAmount(currency); }
    bool IsOpen(const std::string& menu) const { return player->Menus().Contains(menu); }

    // Orders can't be started in a new park, so this evolves it first and waits for the other park
    // to load. The two orders are put in their slots last, giving the tests known costs and
    // rewards instead of dealt ones.
    void LaunchEvolved() {
        Launch();
        Market().BuyEvolution(3, /*forceBuy=*/true);
        AwaitOtherPark();
        CloseAll();
        Orders().ForceOrderToSlot("RESEARCH", "RESEARCH_SMALL");
        Orders().ForceOrderToSlot("PRESTIGE", "PRESTIGE_SMALL");
    }

    void CloseAll() {
        CloseMenus();
        player->Wait(2);
        Service<GalvoraUISystem>()->HideAllMenusInstantly(); // A sale comes late, and asks before it goes.
        player->Wait(1);
    }

    void Buy(const std::string& control) {
        Press(control);
        Picture("orders_confirm");
        // The menu's name is part of the path, so the press can't land on a BuyButton elsewhere.
        Press("PurchaseConfirmationMenu/BuyButton");
        player->Wait(1);
    }

    void CollectRewards() {
        ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, 5));
        // Thirty taps of half a second bound the loop to about 15 seconds if the menu doesn't
        // close.
        for (int taps = 0; taps < 30 && IsOpen("RewardsMenu"); ++taps) {
            player->Back();
            player->Wait(0.5);
        }
    }

    // Builds a fresh model of the bar and reads the amount it would show. That is less than
    // GetStarsAmount as long as earned stars are still in flight.
    static double StarsOnTheBars() {
        return drive::ParkProbe::ParkContainer().Create<OrderStarsCapacityProgressBarUIModel>()->CurrentAmount();
    }

    void LookAtTheBuilding() {
        const Vec3 building = Market().View()->OrderBuildingView()->GetNode().Position();
        Service<CameraMovementController>()->FocusOnWorldPointAnimated(building, 0.1f);
        // Longer than the camera's 0.1 second move, so that taps and pictures find it at rest.
        player->Wait(0.5);
    }
};

TEST_F(OrderTest, OneIsTakenFinishedForGemsAndClaimedAndAVideoBringsTheNext) {
    LaunchEvolved();
    Press("OrdersButton");
    Picture("orders_offers");
    const int stars = Orders().GetStarsAmount();
    Press("RESEARCH_TakeOrderButton");
    // The order costs 15 stars. The margin of one allows for a star earned in the meantime.
    EXPECT_NEAR(Orders().GetStarsAmount(), stars - 15, 1);
    EXPECT_FALSE(player->CanTap("RefreshOrdersButton"));
    Picture("orders_working");

    const int gems = Gems();
    Buy("RESEARCH_CompleteBuyButton");
    EXPECT_LT(Gems(), gems);
    Picture("orders_completed");

    const double points = Owned("discovery_points");
    Press("RESEARCH_ClaimButton");
    CollectRewards();
    EXPECT_EQ(Owned("discovery_points"), points + 15);
    EXPECT_TRUE(player->Shows("New orders in"));
    Picture("orders_cooldown");

    Press("NewOrdersVideoButton");
    player->Wait(VideoSeconds);
    EXPECT_FALSE(Orders().IsInCooldown());
    // The video ends the wait but the stars were spent, so without this the button could be closed
    // for want of stars.
    Orders().FillStarsToFullCapacity();
    player->Wait(0.5);
    EXPECT_TRUE(player->CanTap("RESEARCH_TakeOrderButton"));
    Picture("orders_full");

    Press("RefreshOrdersButton");
    EXPECT_TRUE(Orders().IsInCooldown());
    EXPECT_FALSE(player->CanTap("RefreshOrdersButton")) << "it would begin the wait anew";
    Buy("BuyNewOrdersButton");
    EXPECT_TRUE(player->CanTap("PRESTIGE_TakeOrderButton"));
}

TEST_F(OrderTest, TheMoneyThatOnePromisesOutlastsEveryBoost) {
    LaunchEvolved();
    // Both figures are taken before any boost, as the base for the comparisons.
    const double income = Market().CurrentIslandModel()->TotalProductionPerMinute();
    const double promise = Service<VIPSystem>()->GetMiddleVipMoneyReward();
    Service<IVipCampaignService>()->AddVideoPowerUpTime();
    Service<DraftBoosterSystem>()->Lengthen(3, 60);
    // The two boosts multiply to six, with a margin of a tenth of the plain income: 5.9 to 6.1
    // times passes. This proves that they work, without which the unchanged promise below would
    // mean nothing.
    EXPECT_NEAR(Market().CurrentIslandModel()->TotalProductionPerMinute(), 6 * income, 0.1 * income);
    EXPECT_DOUBLE_EQ(Service<VIPSystem>()->GetMiddleVipMoneyReward(), promise);
}

TEST_F(OrderTest, AFailedClaimLeavesTheOrderAndAPaidOneIsNotPaidAgain) {
    LaunchEvolved();
    Orders().FillStarsToFullCapacity();
    ASSERT_TRUE(Orders().StartOrderSlot("PRESTIGE"));
    // The 700 seconds away are more than this order needs, so it comes back finished but
    // unclaimed.
    Relaunch(700);
    CloseAll();
    ASSERT_TRUE(Orders().FindOrderSlot("PRESTIGE")->IsFinished());
    const double points = Owned("discovery_points");

    Press("OrdersButton");
    player->Server().RefuseNext("Spin/Launch", AnyRefusal);
    Press("PRESTIGE_ClaimButton");
    player->Wait(1);
    // A cooldown here would mean that the board had given up the order although its reward was
    // never paid.
    EXPECT_FALSE(Orders().IsInCooldown());
    EXPECT_EQ(Owned("discovery_points"), points);
    ASSERT_FALSE(player->CanTap("PRESTIGE_ClaimButton")); // The error covers it.
    player->Back();

    Press("PRESTIGE_ClaimButton");
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, 5));
    // The crash comes while the reward is still on the screen. The next start must show it paid
    // once, 10 points, and the order gone, so there is nothing left to claim again.
    CrashFor(5);
    Launch();
    EXPECT_EQ(Owned("discovery_points"), points + 10);
    EXPECT_FALSE(Orders().IsAnyOrderInProgress());
    EXPECT_TRUE(Orders().IsInCooldown());
}

TEST_F(OrderTest, AClaimThatFailsHalfWayPaysOnlyTheRestTheNextTime) {
    LaunchEvolved();
    OrderGameStaticModel& order = *Service<MarketGameStaticModel>()->orders.At("PRESTIGE_SMALL");
    // One second of work makes the order claimable almost at once.
    order.time = 1;
    order.reward_type = {"CURRENCY", "spin"};
    order.reward_id = {"discovery_points", "ORDER_CHEST"};
    // The lists run in parallel: 2 discovery_points as currency, then 1 ORDER_CHEST as a spin.
    order.reward_amount = {2, 1};
    const double points = Owned("discovery_points");
    Press("OrdersButton");
    Press("PRESTIGE_TakeOrderButton");
    // Hits the second reward alone. The currency before it is already paid, so the points rise by
    // 2 although the claim fails.
    player->Server().RefuseNext("Spin/Launch", AnyRefusal);
    Press("PRESTIGE_ClaimButton");
    player->Wait(1);
    EXPECT_EQ(Owned("discovery_points"), points + 2);

    player->Back();
    Press("PRESTIGE_ClaimButton");
    CollectRewards();
    // Still 2 and not 4: the repeated claim skips the part that was paid.
    EXPECT_EQ(Owned("discovery_points"), points + 2);
    EXPECT_FALSE(Orders().IsAnyOrderInProgress());
}

TEST_F(OrderTest, AVideoShortensTheWorkOnceAndACancelledOrderKeepsItsStars) {
    LaunchEvolved();
    // No cars means no visitors bringing stars, so the amounts around the cancellation can be
    // compared exactly.
    Market().DisableCarSpawn();
    Orders().ForceOrderToSlot("RESEARCH", "RESEARCH_MEDIUM");
    ASSERT_TRUE(Orders().StartOrderSlot("RESEARCH"));
    const float left = Orders().GetOrderSlotFinishRemainingTime("RESEARCH");
    for (int video = 0; video < 2; ++video) {
        Orders().AddReduceTimeWithVideo("RESEARCH", {}, {});
        player->Wait(VideoSeconds);
    }
    // The first video takes off 300 seconds and the second nothing. Two videos last 36 seconds, so
    // about 336 are gone; the check accepts 299 to 337, and a second cut would bring over 600.
    EXPECT_NEAR(Orders().GetOrderSlotFinishRemainingTime("RESEARCH"), left - 300 - VideoSeconds, VideoSeconds + 1);

    const int stars = Orders().GetStarsAmount();
    EXPECT_TRUE(Orders().CancelOrderSlot("RESEARCH"));
    // Cancelling gives back none of the stars that the start cost.
    EXPECT_EQ(Orders().GetStarsAmount(), stars);
    EXPECT_TRUE(Orders().IsInCooldown());
}

TEST_F(OrderTest, BoostersWorkAndOutlastARestartForTheirTimeOnly) {
    LaunchEvolved();
    Press("OrdersButton");
    // No order is working yet, so there is nothing to speed up.
    EXPECT_FALSE(player->CanTap("SpeedBooster/BuyBoosterButton"));
    Buy("StarBooster/BuyBoosterButton");
    EXPECT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("STAR_INCREASE"), 3);
    Buy("FillBooster/BuyBoosterButton");
    EXPECT_TRUE(Orders().IsVaultFull());

    Orders().ForceOrderToSlot("PRESTIGE", "PRESTIGE_LARGE");
    Press("PRESTIGE_TakeOrderButton");
    Buy("SpeedBooster/BuyBoosterButton");
    Picture("orders_boosted");
    const float left = Orders().GetOrderSlotFinishRemainingTime("PRESTIGE");

    QuitFor(1000);
    Json save = ReadSave();
    Json& boosters = save.GetOrAdd("orderBoosters").GetOrAdd("boosters");
    // The save is edited in place through these references while the game is closed, and must be
    // written back before Launch reads it.
    boosters.GetOrAdd("ORDER_SPEED").Set("timeLeft", 100);
    // An id that the game doesn't know must be passed over without spoiling the load.
    boosters.Set("RETIRED", Json::Parse(R"({"id": "RETIRED", "timeLeft": 5000})"));
    WriteSave(save);
    Launch();
    // For the first 100 of the 1000 seconds the booster doubles the speed: 100 * 2 + 900 = 1100.
    EXPECT_NEAR(Orders().GetOrderSlotFinishRemainingTime("PRESTIGE"), left - 1100, 15);
    EXPECT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("ORDER_SPEED"), 0);
    EXPECT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("STAR_INCREASE"), 3);
    EXPECT_FALSE(Service<OrderBoostersUseCases>()->IsOrderBoosterActive("RETIRED"));
}

TEST_F(OrderTest, TheVaultGrowsByItsNextLevelOnly) {
    LaunchEvolved();
    const int gems = Gems();
    Press("OrdersButton");
    Buy("BuyCapacityButton");
    EXPECT_EQ(Orders().GetStarCapacity(), 70);
    EXPECT_EQ(Gems(), gems - 20);

    int refusals = 0;
    // Asks again for the level just bought, past the board's button. It must be refused once and
    // cost no gems.
    Service<GalvoraSpinsAdapter>()->LaunchSpin("ORDER_CAPACITY_1", {}, Unowned([&refusals](int) { ++refusals; }));
    // The callback writes to a local variable, so it has to arrive before the test ends.
    player->Wait(1);
    EXPECT_EQ(refusals, 1);
    EXPECT_EQ(Gems(), gems - 20);
}

TEST_F(OrderTest, NoneIsDealtThatEvenTheVaultsNextLevelCannotPayFor) {
    LaunchEvolved();
    int dearest = 0;
    for (int board = 0; board < 300; ++board) {
        // Without the cooldown every pass deals a new board at once.
        Orders().RefreshOrderSlots(/*activateCooldown=*/false);
        for (const Ref<IOrderSlotController>& slot : Orders().OrderSlots().Values()) {
            dearest = std::max(dearest, slot->GetStartCost());
        }
    }
    // Checks both sides: no order costs more than the next level can hold, and orders above the
    // present 50 do occur.
    EXPECT_EQ(dearest, 60) << "The vault holds 50, and then 70.";
}

TEST_F(OrderTest, TheVaultsLastLevelEndsItsOffer) {
    LaunchEvolved();
    const Ref<CallAddPremium> gift = Service<CallFactory>()->Create<CallAddPremium>();
    gift->SetCurrency("gems");
    // Enough gems for all five levels, so that money can't be what closes the button.
    gift->SetAmount(1000);
    gift->Call({});
    Press("OrdersButton");
    for (int level = 0; level < 5; ++level) {
        Buy("BuyCapacityButton");
    }
    Picture("orders_last_level");
    EXPECT_EQ(Orders().GetStarCapacity(), 200);
    EXPECT_FALSE(player->CanTap("BuyCapacityButton"));

    const int gems = Gems();
    Service<GalvoraSpinsAdapter>()->LaunchSpin("ORDER_CAPACITY_5", {}, {});
    player->Wait(1);
    EXPECT_EQ(Gems(), gems);
}

TEST_F(OrderTest, StarsThatCannotFlyCountAtOnce) {
    LaunchEvolved();
    const Ref<Node> origin = &Market().View()->GetNode();
    // Does what earning two stars does: holds them back from the bars, adds them to the real
    // amount, and asks for the flight. It returns how many the bars still lack, so 0 means counted
    // at once and 2 means flying.
    const auto earn = [](const Ref<Node>& from) {
        Service<IResourcesCacheService>()->AddCacheAmount(OrderFxUseCases::HeldStarsKey, 2);
        Orders().AddStars(2);
        Service<OrderFxUseCases>()->ShowStarFXProgress(0, 2, from);
        return Orders().GetStarsAmount() - StarsOnTheBars();
    };
    // Without a place to start from there is no flight, and the held stars must be released at
    // once.
    EXPECT_EQ(earn(nullptr), 0);
    Service<GameplaySystem>()->Pause();
    EXPECT_EQ(earn(origin), 0);
    Service<GameplaySystem>()->Resume();

    EXPECT_EQ(earn(origin), 2) << "These do fly";
    // Clears the held amounts while two stars are in the air. Their landing must not upset the
    // bars, which have to agree with the real amount again after the next flight.
    Service<IResourcesCacheService>()->Initialize(); // As a new load of the park does.
    earn(origin);
    player->Wait(3);
    EXPECT_EQ(StarsOnTheBars(), Orders().GetStarsAmount());
}

TEST_F(OrderTest, TheOpenBuildingLeadsToTheBoardOnEveryIsland) {
    Launch();
    CloseAll();
    LookAtTheBuilding();
    EXPECT_FALSE(player->CanTap("OrderHouse"));
    for (const std::string island : {"water", "terror"}) {
        SCOPED_TRACE(island);
        // Forced, so neither the price nor the player's money matters; the buttons below then make
        // the journey.
        Market().PayIslandUnlockCost(island, /*forceBuy=*/true);
        Press("NextButton");
        Press("ContinueButton");
        CloseAll();
        LookAtTheBuilding();
        Picture("orders_" + island);
        Press("OrderHouse");
        Picture("orders_" + island + "_board");
        EXPECT_TRUE(IsOpen("OrdersMenu"));
        CloseAll();

        const Node& mark = *Market().View()->OrderBuildingView()->GetNode().Find("Startable/Sign");
        const Vec2 point = Camera::Main()->WorldToScreenPoint(mark.Position());
        // The camera counts y from the bottom and a tap from the top: 800 on a screen 1000 high
        // becomes 200.
        player->Tap(Vec2(point.x, Screen::Size().y - point.y));
        player->Wait(1);
        EXPECT_TRUE(IsOpen("OrdersMenu")) << "The mark over its roof";
        CloseAll();
    }
}

TEST_F(OrderTest, TheHudFollowsTheWorkAndItsEnd) {
    LaunchEvolved();
    Market().DisableCarSpawn();
    Press("OrdersButton");
    Press("RESEARCH_TakeOrderButton");
    CloseAll();
    const Ref<IOrderSlotController> order = Orders().GetOrderInProgressController();
    // Moves the timer on until 47 seconds are left. After the 2.5 seconds of waiting 44.5 remain,
    // which can read as 44s or 45s.
    order->AddToTimer(order->GetFinishRemainingTime() - 47);
    player->Wait(2.5);
    const auto hud =
        Service<GalvoraUISystem>()->GetMainMenu().GetOrdersAccessWidget().GetNode().GetComponentsInChildren<Label>();
    EXPECT_TRUE(hud.Any([](const Ref<Label>& label) { return label->Text() == "44s" || label->Text() == "45s"; }));
    LookAtTheBuilding();
    Picture("orders_park_working");
    // More than is left, so the order finishes now.
    order->AddToTimer(60);
    player->Wait(2);
    Picture("orders_park_finished");
    Press("OrderHouse");
    EXPECT_TRUE(player->CanTap("RESEARCH_ClaimButton"));
}

TEST_F(OrderTest, VisitorsFillTheVaultWhoseNoticeLeadsToTheBoard) {
    LaunchEvolved();
    RaiseGalleryTo(10);
    // Leaves the vault one star short, 49 of 50, so that a single visitor's star fills it.
    Orders().AddStars(Orders().GetStarCapacity() - Orders().GetStarsAmount() - 1);
    ASSERT_TRUE(player->WaitUntil([] { return Orders().IsVaultFull(); }, 600));
    // The vault already counts as full, but its last star has not reached the bar.
    EXPECT_EQ(StarsOnTheBars(), 49);
    player->Wait(0.6);
    Picture("orders_star");
    player->Wait(0.9);
    Picture("orders_flight");
    EXPECT_EQ(StarsOnTheBars(), 49) << "It is still flying";
    player->Wait(4);
    EXPECT_EQ(StarsOnTheBars(), 50);

    // The notice has its own timing after the vault is full, so it is awaited and not expected at
    // once.
    ASSERT_TRUE(player->WaitUntil([this] { return player->CanTap("StarsVaultFullNotificationWidget"); }, 600));
    player->Wait(0.5);
    Picture("orders_notice");
    Press("StarsVaultFullNotificationWidget");
    EXPECT_TRUE(IsOpen("OrdersMenu"));
}

TEST_F(OrderTest, TheyWaitForTheThirdEvolutionAndForTheirSwitch) {
    Launch();
    EXPECT_FALSE(Orders().StartOrderSlot("RESEARCH"));
    EXPECT_FALSE(player->CanTap("OrdersButton"));
    // Leaves the park that was too young, so that LaunchEvolved can start the game again.
    QuitFor(5);

    LaunchEvolved();
    ASSERT_TRUE(Orders().StartOrderSlot("RESEARCH"));
    EXPECT_FALSE(Orders().StartOrderSlot("FINANCE"));
    options.variables = {"orders=false"};
    Relaunch(1000);
    // The order has lost none of its 300 seconds although 1000 went by: with the switch off its
    // timer stands still.
    EXPECT_NEAR(Orders().GetOrderSlotFinishRemainingTime("RESEARCH"), 300, 1);

    CloseAll();
    LookAtTheBuilding();
    Picture("orders_off");
    EXPECT_FALSE(player->CanTap("OrdersButton"));
    EXPECT_FALSE(player->CanTap("OrderHouse"));
    // The office must still open a menu of its own while the orders are off.
    Press("Office");
    EXPECT_FALSE(player->Menus().IsEmpty());
    EXPECT_FALSE(IsOpen("OrdersMenu"));
}

} // namespace
} // namespace game
