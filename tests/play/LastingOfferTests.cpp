/*
 * Plays through offers whose effect outlasts the purchase: no-ads, the quality seal, the general
 * manager, the Viking ship and a ride's extras. Most tests set the server variables first, launch,
 * buy through the menus, and then compare the park's model, income or visible buttons with what
 * they were before. Variables are set ahead of a launch or relaunch, which is when a test expects
 * them to count. A relaunch after a purchase shows that it was kept. One fixture plays in the
 * ordinary park, the other on the event's island, and the no-ads timer is tested alone without a
 * game.
 */
#include "engine/core/locale/Localization.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Renderer.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusGameStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/view/MarketVisualModel.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/waiting/WaitingService.h"
#include "support/OffersTest.h"
#include "support/RotatingEventTest.h"

using namespace game;

namespace {

// Simulates 3600 seconds of production without waiting for them. The tests compare two such sums,
// mostly as a ratio, so they don't depend on how much this park happens to earn.
double EarningsOfAnHour() {
    MarketSystem& market = *drive::ParkProbe::ParkContainer().Resolve<MarketSystem>();
    return market.SimulateMarketProduction(0, 3600, 0).GetTotalProduction();
}

class LastingOffers : public support::OffersTest {
protected:
    /// Whether its reward came within that time.
    bool IsRewardedWithin(double seconds) {
        // Stays false both when no answer came in time and when the answer is that the video was
        // not watched.
        bool isRewarded = false;
        Service<IVideoService>()->ShowVideo("Investor", Unowned([&](bool wasWatched) { isRewarded = wasWatched; }));
        // Waits the whole time even if the reward comes early, so each call also moves the game on
        // by that many seconds.
        player->Wait(seconds);
        return isRewarded;
    }
};

TEST_F(LastingOffers, TheFifthVideoBringsNoAdsAndThenRewardsComeAtOnce) {
    LaunchOn(1, 14, 0);
    // The look into a menu comes before each video, that is after 0 to 4 of them. The look below
    // the loop is the first one after five.
    for (int video = 1; video <= 5; ++video) {
        LookIntoAMenu();
        EXPECT_FALSE(IsOpen("NoAdsMenu")) << video;
        ASSERT_TRUE(IsRewardedWithin(19));
    }
    LookIntoAMenu();
    ASSERT_TRUE(IsOpen("NoAdsMenu"));
    player->Back();
    player->Wait(1);
    Picture("NoAdsOnTheHud");
    EXPECT_FALSE(player->CanTap("NoAdsButton")) << "Only a timed offer has a second button.";
    Press("NoAdsBoostButton");
    Buy("BuyNoAdsButton");
    EXPECT_FALSE(player->CanTap("NoAdsBoostButton"));

    Relaunch();
    // One second is far less than the 19 allowed for a video above, so a reward within it means
    // that no ad was played, and that the purchase survived the relaunch.
    EXPECT_TRUE(IsRewardedWithin(1));
}

TEST_F(LastingOffers, TheTimedNoAdsOfferHasAButtonOfItsOwnUntilItRunsOut) {
    // With a minimum of 0 the usual count of videos doesn't hold the offer back, and a duration of
    // 60 seconds is short enough to wait out.
    options.variables = {"min_ads_to_show_noads=0",
                         R"(timed_no_ads_config={"available":true,"island":"main","evolution":0,)"
                         R"("duration":60,"inAppId":"no_ads_timed"})"};
    LaunchOn(1, 14, 0);
    // Even with that minimum the timed button is absent until a first video has been watched.
    EXPECT_FALSE(player->CanTap("NoAdsButton"));
    ASSERT_TRUE(IsRewardedWithin(19));
    player->Wait(2);
    Picture("TimedNoAdsOnTheHud");
    EXPECT_TRUE(player->CanTap("NoAdsButton"));
    // Together with the 2 seconds above this is 62, past the offer's 60. The timed button goes,
    // while the lasting offer keeps its own.
    player->Wait(60);
    EXPECT_FALSE(player->CanTap("NoAdsButton"));
    EXPECT_TRUE(player->CanTap("NoAdsBoostButton"));
}

TEST_F(LastingOffers, NoAdsCoversNothingThatAVideoWasWatchedForAndIsStillDueTheNextDay) {
    LaunchOn(1, 14, 0);
    // Stops at four, so that the campaign's video below is the fifth, the one after which the
    // offer falls due.
    for (int video = 1; video < 5; ++video) {
        ASSERT_TRUE(IsRewardedWithin(19));
    }
    Press("MultiplyButton");
    Press("CampaignVideo");
    player->Wait(40);
    // The offer may not open over the menu whose video has just been watched, though it is due by
    // now.
    EXPECT_THAT(player->Menus(), testing::ElementsAre("MarketingCampaignMenu"));

    // Nor does it come when the popup closes under which the server was asked for something.
    CloseMenus();
    const auto askServer = [](bool) { Service<WaitingService>()->While({}); };
    Service<IVideoService>()->ShowVideo("DailyPrize", Unowned(askServer));
    player->Wait(45);
    EXPECT_THAT(player->Menus(), testing::IsEmpty());

    // Opening the offer by hand and leaving it counts as having seen it, so the next look into a
    // menu doesn't bring it up again.
    Press("NoAdsBoostButton");
    player->Back();
    LookIntoAMenu();
    EXPECT_THAT(player->Menus(), testing::IsEmpty()) << "he has just looked at it";

    // A day later the offer is due again although no further video was watched.
    Relaunch(24 * Hour);
    player->Wait(3);
    CloseMenus();
    LookIntoAMenu();
    EXPECT_TRUE(IsOpen("NoAdsMenu"));
}

TEST_F(LastingOffers, NoAdsIsOnlyDueAfterAVideoThatAnybodyCanWatch) {
    // Both limits are 0, so that a single video is enough and the kind of video alone decides.
    options.variables = {"min_ads_to_show_noads=0", "no_ads_before_first_show=0"};
    LaunchOn(1, 14, 0);
    LookIntoAMenu();
    // A premium video doesn't count towards the offer. The ordinary one further down does, and the
    // offer follows at once.
    Service<IVideoService>()->ShowPremiumVideo("GACHA_SUPER_VIDEO", {});
    player->Wait(19);
    LookIntoAMenu();
    EXPECT_FALSE(IsOpen("NoAdsMenu"));
    ASSERT_TRUE(IsRewardedWithin(19));
    LookIntoAMenu();
    EXPECT_TRUE(IsOpen("NoAdsMenu"));
}

TEST_F(LastingOffers, TheSealGildsTheGateDoublesTheIncomeAndLeavesTheMenuBelowOpen) {
    LaunchOn(1, 14, 0);
    const double before = EarningsOfAnHour();
    Press("QualitySealBoostButton");
    ASSERT_TRUE(IsOpen("NewQualitySealMenu"));
    player->Back();
    // Another menu is opened first and the seal's menu is put on top of it, to see that buying
    // closes just the upper one.
    Press("MultiplyButton");
    Ui().ShowQualitySealMenu();
    player->Wait(1);
    Buy("NewQualitySealMenu/BuySealButton");
    EXPECT_THAT(player->Menus(), testing::ElementsAre("MarketingCampaignMenu"));
    CloseMenus();
    Picture("GoldenGate");

    // The first round checks the state right after the purchase, the second one the state after a
    // relaunch.
    for (int runs = 0; runs < 2; ++runs) {
        // Twice the income, give or take 0.01 in the ratio. A seal that was applied again on
        // loading would give about 4 in the second round.
        EXPECT_NEAR(EarningsOfAnHour() / before, 2, 0.01);
        // The plain doors are hidden once the golden gate stands in their place.
        EXPECT_FALSE(Market().View()->VisualModel()->normalDoors->IsActiveSelf());
        Relaunch();
    }
}

TEST_F(LastingOffers, TheGeneralManagerIsHiredFromTheWelcomeBack) {
    LaunchOn(1, 14, 0);
    // Five hours away are enough for the welcome back menu to appear.
    Relaunch(5 * Hour);
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("WelcomeBackMenu"); }, PatienceSeconds));
    Press("HireButton");
    Buy("BuyManagerButton");
    EXPECT_TRUE(Market().HasGeneralManager());
    // Hiring happens on top of this menu, which has to stay open, without its hire button, so that
    // the player can still collect.
    EXPECT_TRUE(IsOpen("WelcomeBackMenu"));
    EXPECT_FALSE(player->CanTap("HireButton"));
    EXPECT_TRUE(player->Shows("earning for 2h")) << "which is what the sum is for";
    Picture("WelcomeBackWithManager");

    // Read after the manager was paid for, so that the comparison below sees the cost of tripling
    // alone.
    const int gems = Gems();
    Press("PremiumButton");
    player->Wait(1);
    EXPECT_LT(Gems(), gems) << "Tripling still costs what it did before, which the player has.";
}

TEST_F(LastingOffers, ATimedDiscountShowsWhatIsTakenOffAndHoldsOnlyOnItsIsland) {
    showsSales = false;
    // Splices the island into the JSON, so that "main" gives a text ending in "island":"main"}.
    // Both configurations therefore differ in the island alone.
    const auto discountOn = [](const std::string& island) {
        return R"(x2_discount_config={"available":true,"duration":3600,"inAppId":"no_ads_loyal","island":")" + island +
               "\"}";
    };
    options.variables = {discountOn("main")};
    LaunchOn(1, 14, 0);
    Press("QualitySealBoostButton");
    Picture("NewQualitySealMenuOnSale");
    EXPECT_TRUE(player->Shows("-20%")) << "$8 in place of $10";

    options.variables = {discountOn("water")};
    Relaunch();
    // The discount's clock runs on for its 3600 seconds even though the player is on another
    // island. What must not follow it is the product: the seal is sold under its ordinary id, at
    // its ordinary price.
    EXPECT_GT(Service<QualitySealController>()->GetLimitOfferRemainingTime(), 0);
    EXPECT_EQ(Service<QualitySealController>()->GetInAppId(), "gal_vora_quality_seal");
}

TEST_F(LastingOffers, TheComboSellsBothAtHalfOfTwiceItsPrice) {
    showsSales = false;
    options.variables = {"min_ads_to_show_noads=0",
                         R"(no_ads_quality_combo_config={"available":true,"island":"main","evolution":0,)"
                         R"("duration":3600,"inAppId":"no_ads_quality_seal_combo"})"};
    LaunchOn(1, 14, 0);
    Press("ComboButton");
    Picture("NoadsQualitySealMenu");
    // The sum of two prices of $9.99, shown as what both would cost apart. The combo costs half of
    // it.
    EXPECT_TRUE(player->Shows("$19.98"));
    EXPECT_EQ(Buy("BuyComboButton"), 100);
    // The player is on the main island and has not been to this one, so the combo's seal is not
    // bound to the island it was bought on.
    EXPECT_TRUE(Market().HasIslandGoldenGates("water"));
    EXPECT_TRUE(Service<NoAdsSaleController>()->SkipAds());
    EXPECT_FALSE(player->CanTap("ComboButton"));
}

TEST_F(LastingOffers, WhereNoAdsIsSoldByTheHourItsBannerShowsThePriceThatIsPaid) {
    const auto lookAtBanner = [this] {
        Press("MultiplyButton");
        // The banner lies further down the menu, so the list is dragged up by 400 before its price
        // is looked for.
        player->Drag({270, 800}, {270, 400});
        player->Wait(1);
    };
    // Just the first of the two packs is configured, which leaves the sale by the hour switched
    // off.
    options.variables = {"min_ads_to_show_noads=0",
                         R"(no_ads_temporal={"available":true,"inAppId1":"no_ads_item_2h"})"};
    LaunchOn(1, 14, 0);
    Ui().ShowQualitySealMenu();
    Buy("BuySealButton");
    lookAtBanner();
    EXPECT_TRUE(player->Shows("$9.99")) << "Without a second pack it sells no-ads for good";

    // Replaces the last variable and keeps the minimum of 0 in front of it. The relaunch below
    // makes the game read the new value.
    options.variables.back() =
        R"(no_ads_temporal={"available":true,"inAppId1":"no_ads_item_2h","inAppId2":"no_ads_item_24h"})";
    Relaunch();
    CloseMenus();
    lookAtBanner();
    Picture("CampaignWithNoAdsBanner");
    EXPECT_TRUE(player->Shows("$1.99"));
    Buy("BuyNoAdsButton");
    // The banner sells the second pack: the $1.99 paid are credited as one item of 24 hours, not
    // as one of 2 hours.
    EXPECT_EQ(Service<NoAdsItemsService>()->GetNoAdsItemAmount("NO_ADS_ITEM_24H"), 1);
}

TEST_F(LastingOffers, WithItsPromotionTheSealIsPushedAfterTheTenthInvestorWithoutAds) {
    options.variables = {"golden_gates_promote=true", "new_no_ads=true"};
    LaunchOn(1, 14, 0);
    // No-ads is bought first, so that each investor's reward below comes within a second instead
    // of after a video.
    Ui().ShowNoAdsMenu();
    Buy("NewNoAdsMenu/BuyNoAdsButton");
    // The check comes before each reward, so it covers 0 to 9 investors. The tenth reward is given
    // in the last round, and the popup is expected after the loop.
    for (int investor = 1; investor <= 10; ++investor) {
        EXPECT_FALSE(IsOpen("NewQualitySealMenu")) << investor;
        IsRewardedWithin(1);
    }
    EXPECT_TRUE(IsOpen("NewQualitySealMenu"));
    CloseMenus();
    // Closing the popup doesn't end the promotion: its button stays on the screen until the seal
    // is bought.
    Press("QualitySealButton");
    Buy("BuySealButton");
    EXPECT_FALSE(player->CanTap("QualitySealButton"));
}

TEST(NoAdsTimer, NeitherDriftsNorGrowsWhenTheClockIsSetBack) {
    // 2,592,000 seconds. At this size neighbouring float values are 0.25 apart, so taking off a
    // frame of about 0.017 would round back to the same number. The timer has to count more finely
    // than that to pass.
    constexpr int Month = 30 * 24 * 3600;
    NoAdsGroupModel timer;
    timer.AddTime(Month);
    // A clock set back by 500 seconds gives a negative time away. It must not be subtracted as it
    // is, or the timer would grow by 500.
    timer.ApplyOfflineTimeElapsed(-500);
    for (int frame = 0; frame < 600; ++frame) {
        timer.Tick(1 / 60.0f);
    }
    // 600 frames of 1/60 second are 10 seconds, and nothing else may have changed the time.
    EXPECT_NEAR(timer.RemainingTime(), Month - 10, 0.01);
}

TEST_F(LastingOffers, TheVikingShipIsBoughtInTheOfficeAndRaisesTheIncome) {
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    CloseMenus();
    Press("ManagementButton");
    Picture("PremiumRideInTheOffice");
    Press("BuyPremiumRideButton");
    Pay();
    player->Wait(4);
    Picture("VikingShipBought");

    Relaunch();
    EXPECT_EQ(LevelOf("VIKING_RIDE"), 1);
    // A lower bound, as other sources may add to the same bonus. The ship alone brings 0.5.
    EXPECT_GE(Service<IBonusesSystem>()->GetGlobalBonus("GENERAL_TICKET_PRICE_MULTIPLIER"), 0.5);

    const auto isShip = [](const Ref<MeshRenderer>& part) { return part->GetNode().Name() == "Ship"; };
    const Ref<MeshRenderer> ship =
        Market().FindView("VIKING_RIDE")->GetNode().GetComponentsInChildren<MeshRenderer>().FindOrDefault(isShip);
    // A copy of the rotation at this moment. The ship counts as moving as soon as its rotation
    // differs from the copy.
    const auto pose = ship->GetNode().Rotation();
    EXPECT_TRUE(player->WaitUntil([&] { return ship->GetNode().Rotation() != pose; }, PatienceSeconds));
}

TEST_F(LastingOffers, TheVikingShipTakesNoVisitorsAwayFromTheOtherRides) {
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    CloseMenus();
    Press("ManagementButton");
    Press("BuyPremiumRideButton");
    Pay();
    player->Wait(4);

    // As a save from before the purchase has it: the server still knows of the ship, and it is built again.
    Market().FindModel("VIKING_RIDE")->SetLevel(0);
    // The count of built rides has to fall along with the level, or the save would speak of one
    // ride more than stands in the park.
    --Market().CurrentIslandModel()->shopsBuilded;
    while (LevelOf("PARKING") < 10) { // Enough cars for visitors at every ride.
        ASSERT_TRUE(Market().TryToLevelUpGenerator("PARKING", true, /*setPrice=*/true, 0));
    }
    Relaunch();
    // The rebuilt ship must be counted once in both numbers; counting it twice or not at all in
    // one of them would make them differ.
    EXPECT_EQ(Market().GetAvaiableZones(), Market().CurrentIslandModel()->ShopsBuiltCount());
    const GeneratorModelBase& ship = *Market().FindModel("VIKING_RIDE");
    ASSERT_TRUE(ship.IsBuilt());
    EXPECT_THAT(ship.peopleQueue, testing::IsEmpty());

    const Ref<PeopleSystem> people = Service<PeopleSystem>();
    const Ref<IPeopleController> visitor = people->CreateNormalClient();
    // The visitor is marked as having been to each built ride except the ship, so the ship is the
    // one place left to go.
    for (const Ref<GeneratorModelBase>& ride : Market().GetShopsBuilt()) {
        if (ride->id != ship.id) {
            visitor->MarkHasVisited(ride->BitId());
        }
    }
    people->SetInWaitingZone(visitor->GetId());
    // Heading for the car park shows that the ship isn't taken for a ride the visitor still has to
    // see.
    EXPECT_EQ(visitor->GetModel()->status, PeopleModel::eStatus::WAY_TO_PARKING);

    // The boost must also run out on a ride that has no queue: 5 seconds of it are over after
    // waiting 6.
    Market().FindController(ship.id)->StartBoost(5);
    player->Wait(6);
    EXPECT_FALSE(ship.IsBoosted());
}

TEST_F(LastingOffers, AParkThatBuiltTheVikingShipForMoneyKeepsItAndIsNotOfferedIt) {
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    // Level 60 can't come from the purchase, which gives level 1, so it stands for a ship that was
    // built and upgraded with the park's money.
    Market().GetGeneratorModel("VIKING_RIDE")->SetLevel(60);
    Relaunch();
    player->Wait(3);
    CloseMenus();

    // Loading brings the level down to 1, while the ship itself and its bonus stay with the
    // player.
    EXPECT_EQ(LevelOf("VIKING_RIDE"), 1);
    EXPECT_GE(Service<IBonusesSystem>()->GetGlobalBonus("GENERAL_TICKET_PRICE_MULTIPLIER"), 0.5);
    EXPECT_FALSE(Service<ClientSaleService>()->IsClientSaleActive("premium_generator_viking_ride_launch"));
    EXPECT_FALSE(Service<IShopUIService>()->IsSectionAvailable(eShopSection::VIKING_RIDE));
    Press("ManagementButton");
    EXPECT_FALSE(player->CanTap("BuyPremiumRideButton"));
}

TEST_F(LastingOffers, TheVikingShipRaisesOnlyTheIncomeOfItsOwnIsland) {
    const auto bonus = [] { return Service<IBonusesSystem>()->GetGlobalBonus("GENERAL_TICKET_PRICE_MULTIPLIER"); };
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    // Taken before the ship exists, so that bonuses from other sources cancel out in the
    // comparisons below.
    const float without = bonus();
    // Sets the level in the model directly instead of buying. The bonus is looked at after the
    // relaunch, which loads the park with the ship in it.
    Market().GetGeneratorModel("VIKING_RIDE")->SetLevel(1);
    Relaunch();
    EXPECT_FLOAT_EQ(bonus(), without + 0.5f);

    // The island changes twice within one session, so the bonus must be taken away on leaving and
    // given back once, not twice, on returning.
    Market().ChangeIsland("water");
    player->Wait(5);
    EXPECT_FLOAT_EQ(bonus(), without);
    Market().ChangeIsland("main");
    player->Wait(5);
    EXPECT_FLOAT_EQ(bonus(), without + 0.5f);
}

TEST_F(LastingOffers, TheVikingShipIsOnSaleOnlyOnItsOwnIsland) {
    const auto isOnSale = [] {
        return Service<ClientSaleService>()->IsClientSaleActive("premium_generator_viking_ride_launch");
    };
    LaunchOn(1, 14, 0);
    ExpandTo(3);
    CloseMenus();
    // The sale may start a while after the launch, so it is waited for before the journey shows
    // that it ends elsewhere.
    ASSERT_TRUE(player->WaitUntil(isOnSale, PatienceSeconds));
    Picture("VikingSaleAtHome");

    Market().ChangeIsland("water");
    player->Wait(8);
    EXPECT_FALSE(isOnSale());
    Picture("VikingSaleAway");
    Market().ChangeIsland("main");
    player->Wait(8);
    EXPECT_TRUE(isOnSale());
}

TEST_F(LastingOffers, ARidesExtraIsBoughtOnceAndAPurchaseThatCannotStartFreesItsPopup) {
    const std::string bonus = "FERRIS_WHEEL_INCOME_BONUS";
    LaunchOn(1, 14, 0);
    const int gems = Gems();
    const int price = 10;
    // Overrides the price in the loaded table with a small known one, so the expected sum is
    // exact: the gems read above less 10.
    Service<MarketGameStaticModel>()->premiumBonuses.At(bonus)->price = price;
    Market().TryToLevelUpGenerator("FERRIS_WHEEL", true, true, 0, 1);
    player->Wait(5);
    CloseMenus();
    Ui().ShowRideMenu(*Market().GetGeneratorModel("FERRIS_WHEEL"));
    Press("BonusesTab");
    Picture("RideExtras");
    Press("BuyBonusButton");
    ASSERT_TRUE(IsOpen("PremiumBonusPurchasePopup"));
    // The first round buys the extra. The second tries to buy what is already owned: the purchase
    // can't start, yet the popup has to close and the gems must still be down by 10, not 20.
    for (int tries = 0; tries < 2; ++tries) {
        Press("BuyBonusButton");
        player->Wait(2);
        EXPECT_FALSE(IsOpen("PremiumBonusPurchasePopup"));
        EXPECT_EQ(Gems(), gems - price);
        Ui().ShowPremiumPurchasePopup(bonus);
    }
    Relaunch();
    EXPECT_TRUE(Market().GetGeneratorModel("FERRIS_WHEEL")->IsPremiumBonusIncomeUnlocked());

    Ui().ShowRideMenu(*Market().GetGeneratorModel("FERRIS_WHEEL"));
    Press("BonusesTab");
    Picture("RideExtraOwned");
    EXPECT_TRUE(player->Shows(Localization::Get("UI_OFFER_OBTAINED")));
}

TEST_F(LastingOffers, ARideRunsWithAllItsExtrasAndTheirPageGivesWayToTheUpgradesOfARideWithoutAny) {
    // Without construction time the wheel can run soon after it is built.
    options.variables = {"construction_time=false"};
    LaunchOn(1, 14, 0);
    Market().TryToLevelUpGenerator("FERRIS_WHEEL", true, true, 0, 1);
    player->Wait(10);
    CloseMenus();
    const GeneratorModelBase& wheel = *Market().GetGeneratorModel("FERRIS_WHEEL");
    const double before = EarningsOfAnHour();
    const int seats = wheel.GetClientsCapacity();
    // Makes ids such as FERRIS_WHEEL_INCOME_BONUS and unlocks them directly, without paying.
    for (const char* kind : {"INCOME", "SPEED", "CAPACITY"}) {
        Service<IPremiumBonusesSystem>()->Find(fmt::format("FERRIS_WHEEL_{}_BONUS", kind))->Unlock();
    }
    EXPECT_GT(wheel.GetClientsCapacity(), seats);
    EXPECT_GT(EarningsOfAnHour(), before);
    // Lets the ride run for a minute with its three extras at once, so that a fault in their
    // interplay has time to show.
    player->Wait(60);

    const std::string owned = Localization::Get("UI_OFFER_OBTAINED");
    Ui().ShowRideMenu(wheel);
    Press("BonusesTab");
    EXPECT_TRUE(player->Shows(owned));
    // The previous ride has no extras. Its page must drop the tab and also the contents that were
    // open for the wheel.
    Press("PrevRideButton");
    player->Wait(1);
    EXPECT_FALSE(player->CanTap("BonusesTab"));
    EXPECT_FALSE(player->Shows(owned));
    Picture("RideWithoutExtras");
    Press("NextRideButton");
    Press("BonusesTab");
    EXPECT_TRUE(player->Shows(owned)) << "The tab still opens its page";
}

class EventOffers : public support::RotatingEventTest {
protected:
    // Differs from the other fixture in that it takes the chip which opens the menu as well, and
    // clears the rewards away afterwards, so the next press meets the park again.
    void Buy(const std::string& chip, const std::string& button) {
        Press(chip);
        Press(button);
        Pay();
        CollectRewards();
    }
};

TEST_F(EventOffers, TheIslandSellsASealAndAManagerForTheWholeEvent) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    const double before = EarningsOfAnHour();
    Buy("QualitySealBoostButton", "BuySealButton");
    EXPECT_NEAR(EarningsOfAnHour() / before, 2, 0.01);
    Buy("GeneralManagerBoostButton", "BuyManagerButton");
    // More than a day of management from a single purchase, which on the event's island is meant
    // to last as long as the event.
    EXPECT_GT(Service<MarketSystem>()->GeneralManagerTime(), 24 * 3600);
}

TEST_F(EventOffers, ADirectorKeepsHisIslandOpenWhereverThePlayerLeavesTheGame) {
    const auto hoursOpen = [](const std::string& island) { return Market().GetGeneralManagerTime(island) / Hour; };
    ASSERT_NO_FATAL_FAILURE(Enter());
    Buy("GeneralManagerBoostButton", "BuyManagerButton");
    // The purchase was made on the event's island, so the main one still has just its 2 hours. The
    // time is kept for each island apart.
    EXPECT_EQ(hoursOpen("main"), 2);

    Press("ExitEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    CloseGreetings();
    EXPECT_GT(hoursOpen("eventQuest"), 24);
    // Bought again at home, the same offer raises this island from 2 to 10 hours.
    Buy("GeneralManagerBoostButton", "BuyManagerButton");
    EXPECT_EQ(hoursOpen("main"), 10);

    Reach("EventButton");
    ASSERT_NO_FATAL_FAILURE(TravelToTheEvent());
    // Travelling back to the event must not reset the time bought for the main island.
    EXPECT_EQ(hoursOpen("main"), 10);
}

} // namespace
