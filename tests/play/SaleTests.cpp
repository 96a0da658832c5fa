#include "backend/LocalServer.h"
#include "drive/library/Bot.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/SalesSystem.h"
#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/season_sales/SeasonSaleSystem.h"
#include "game/features/offers/season_sales/ui/SeasonSaleMenu.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"
#include "platform/device/Preferences.h"
#include "support/OffersTest.h"

#include <numeric>

using namespace game;

namespace {

class Sales : public support::OffersTest {
protected:
    static ClientSaleService& ClientSales() { return *Service<ClientSaleService>(); }
    static int Owned(const std::string& itemId) { return Service<InventoryService>()->GetItemsAmountById(itemId); }
    // Writes the statistic directly instead of letting the visitors come. The callers set it
    // before they expand the park, so that the offer is already earned when the expansion is over.
    static void EarnTheOneTimeOffer() { Market().SetStatistic("ATTENDEDCUSTOMERS_SPACE_LAUNCH", 80); }

    /// It does not come as the open menu closes, but as the next one does.
    void ExpectTheWelcomePackOneMenuLater() {
        player->Back();
        player->Wait(1);
        // The empty list is half of the rule. Without it, a popup that opened with the first
        // closing menu could go unnoticed, since the last line would find the same popup.
        EXPECT_THAT(player->Menus(), testing::IsEmpty());
        LookIntoAMenu();
        EXPECT_THAT(player->Menus(), testing::ElementsAre("WelcomePackSalePopup"));
    }
};

// Cancels a payment first and completes one afterwards, the second time from the HUD. That order
// shows that a cancelled payment neither brings gems nor uses up the offer.
TEST_F(Sales, TheWelcomePackPopsUpCountsDownAndIsSoldOnce) {
    LaunchOn(1, 14, 1);
    LookIntoAMenu();
    ASSERT_TRUE(IsOpen("WelcomePackSalePopup"));
    Picture("WelcomePackSalePopup");
    const int left = ClientSales().GetClientSaleRemainingTime("welcome_pack");
    const int gems = Gems();
    Press("BuyWelcomePackButton");
    Picture("PaymentDialog");
    Press("CancelPaymentButton");
    EXPECT_EQ(Gems(), gems);
    // The first time was read before the payment dialog opened, so a smaller one now means that
    // the countdown went on behind it.
    EXPECT_LT(ClientSales().GetClientSaleRemainingTime("welcome_pack"), left);

    Picture("OffersOnTheHud");
    Press("TierSaleButton1");
    EXPECT_EQ(Buy("BuyWelcomePackButton"), 600);
    // The items and the end of the sale are read only after a new start, so both must have been
    // saved and not just held in memory.
    Relaunch();
    EXPECT_EQ(Owned("TIME_WARP_MONEY_2H"), 2);
    EXPECT_FALSE(ClientSales().IsClientSaleActive("welcome_pack"));
}

TEST_F(Sales, NoneOpensWhileThePlayerPlaysOrHasJustWonSomething) {
    LaunchOn(1, 14, 1);
    // The condition must stay false for the whole 250 seconds, so this line takes its full time
    // whenever the test passes.
    EXPECT_FALSE(player->WaitUntil([this] { return !player->Menus().IsEmpty(); }, 250));
    Service<WaitingService>()->While({}); // Its popup closes, too.
    player->Wait(5);
    EXPECT_THAT(player->Menus(), testing::IsEmpty());

    Press("SuperVideoButton");
    Press("WatchSuperVideoButton", /*settleSeconds=*/19);
    CollectRewards();
    CloseMenus();
    // Five seconds of play after the rewards are too few for the popup. The next call plays for
    // its default time instead, and then the popup comes, which shows that it was only put off and
    // not lost.
    LookIntoAMenu(/*secondsOfPlay=*/5);
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
    LookIntoAMenu();
    EXPECT_THAT(player->Menus(), testing::ElementsAre("WelcomePackSalePopup"));
}

TEST_F(Sales, NoneOpensAsTheMenusMakeWayForANewRidesSite) {
    LaunchOn(1, 14, 1);
    Market().AddMoneyAmount(1e6, "main", {});
    Service<ICurrenciesSystem>()->Add("discovery_points", 100, {"TEST"});
    player->Wait(20);
    Press("ManagementButton");
    // An assertion and not an expectation: if the construction did not start, no menu would make
    // way for it, and the empty list below would prove nothing.
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction("FERRIS_WHEEL"));
    player->Wait(3);
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
}

TEST_F(Sales, NoneOpensOnARideThatHasJustBeenBuiltAgain) {
    // Has to be set before the launch. The rebuilding then takes no construction time, so the test
    // can go on after a short wait.
    options.variables = {"construction_time=false"};
    LaunchOn(1, 14, 0);
    Market().AddMoneyAmount(1e9, "main", {});
    ASSERT_TRUE(Market().TryToLevelUpGenerator("FERRIS_WHEEL"));
    player->Wait(15);
    ExpandTo(1);
    CloseMenus();
    // Clears the records UNASKED_OFFER_ANY, UNASKED_OFFER_welcome_pack and
    // UNASKED_OFFER_SEEN_welcome_pack. Offers may have opened during the expansion, and what was
    // noted about them would otherwise hold the welcome pack back at the end of the test.
    for (const char* offer : {"ANY", "welcome_pack", "SEEN_welcome_pack"}) {
        platform::Preferences::DeleteKey(std::string("UNASKED_OFFER_") + offer);
    }
    player->Wait(20);
    Press("ManagementButton");
    Market().AddMoneyAmount(1e9, "main", {});
    ASSERT_TRUE(Market().TryToLevelUpGenerator("FERRIS_WHEEL"));
    ExpectTheWelcomePackOneMenuLater();
}

// The player opens the offer himself from the HUD, and that counts as having seen it: neither the
// next menu nor the first ten seconds after a relaunch bring it up again.
TEST_F(Sales, NoneThatThePlayerHasJustLookedAtOpensAgain) {
    LaunchOn(1, 14, 1);
    player->Wait(20);
    Press("TierSaleButton1");
    ASSERT_TRUE(IsOpen("WelcomePackSalePopup"));
    player->Back();
    player->Wait(1);
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
    LookIntoAMenu();
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
    Relaunch();
    EXPECT_FALSE(player->WaitUntil([this] { return IsOpen("WelcomePackSalePopup"); }, 10));
}

// The same steps as in the test before, except for the button. A look at something other than the
// offer itself delays the popup by one menu but does not use it up.
TEST_F(Sales, ALookAtThePiggyBankOnlyPutsThemOff) {
    LaunchOn(1, 14, 1);
    player->Wait(20);
    Press("PiggyBankButton");
    ExpectTheWelcomePackOneMenuLater();
}

TEST_F(Sales, TheOneThatGreetsAPlayerWaitsUntilHeHasSeenHisMoneyUnlessHeOpensItHimself) {
    options.variables = {"carnival_revamp=false"}; // Its news would come first.
    LaunchOn(1, 14, 0);
    ExpandTo(2);
    CloseMenus();
    // The turn with the look by hand comes first. The second turn starts an hour later and expects
    // the popup, so it also shows that a look in the run before does not hold back the next
    // greeting.
    for (const bool isOpenedByHand : {true, false}) {
        Relaunch(Hour);
        Press("ContinueButton");
        EXPECT_FALSE(player->WaitUntil([this] { return !player->Menus().IsEmpty(); }, 30));
        if (isOpenedByHand) {
            Press("SaleButton");
            player->Back();
        }
        LookIntoAMenu();
        // One line for both turns: opened by hand, the popup must stay away; left alone, it must
        // come with the first menu that the player looks into.
        EXPECT_EQ(IsOpen("SalePopup"), !isOpenedByHand);
        CloseMenus();
    }
}

TEST_F(Sales, NoneGreetsAPlayerWhoExpandsAtOnce) {
    options.variables = {"carnival_revamp=false"}; // Its news would come first.
    LaunchOn(1, 14, 0);
    ExpandTo(2);
    CloseMenus();
    Relaunch(24 * Hour);
    // With no time to settle, the expansion in the next line begins before a greeting has had a
    // chance to open.
    Press("ContinueButton", /*settleSeconds=*/0);
    Market().BuyEvolution(3, /*forceBuy=*/true);
    // Two menus are watched during the celebration but only one of them after it. Once the player
    // has gone on, the daily prizes may come, while the ride offer still has to wait for a look at
    // the bigger park.
    const auto isCovered = [this] { return IsOpen("DailyPrizesMenu") || IsOpen("VikingRideOfferMenu"); };
    EXPECT_FALSE(player->WaitUntil(isCovered, 10)) << "over the celebration";
    Press("ContinueButton");
    CloseMenus();
    const auto isOffered = [this] { return IsOpen("VikingRideOfferMenu"); };
    EXPECT_FALSE(player->WaitUntil(isOffered, 10)) << "before a look at the bigger park";
}

TEST_F(Sales, NoAdCoversOneThatPopsUpAsAMenuCloses) {
    options.variables = {"SHOW_INTERSTITIAL=1", "min_interstitial_time=0"};
    LaunchOn(1, 14, 1);
    CloseMenus();
    // The event is suppressed, so the statistic changes without the listeners that a ride really
    // built would call.
    Market().SetStatistic(QuestConstants::GetBuildStatistic("ROLLER_COASTER"), 1, /*ignoreEvent=*/true);
    Press("StatsButtonWorld");
    for (const char* offer : {"ANY", "welcome_pack"}) {
        platform::Preferences::DeleteKey(std::string("UNASKED_OFFER_") + offer);
    }
    // Moves only the clock of the ads on by 2400 seconds, so that one is due at the moment the
    // menu closes. The park itself does not age.
    Service<IInterstitialsService>()->Tick(2400);
    player->Back();
    player->Wait(1);
    // Being able to tap the button says more than the popup being open, for an ad on top would
    // leave the popup in the list and still take the tap.
    EXPECT_TRUE(player->CanTap("BuyWelcomePackButton"));
}

TEST_F(Sales, APackThatWasPaidForJustBeforeTheGameWasKilledArrivesOnceAndEndsItsSale) {
    LaunchOn(1, 14, 1);
    LookIntoAMenu();
    const int gems = Gems();
    Press("BuyWelcomePackButton");
    // The server goes down when the payment dialog is already open and before the player pays. The
    // payment is made, but the server cannot take part in handing out the pack.
    player->Server().SetDown(true);
    Press("PayButton");
    // The next run starts five seconds after the present time of this one. The player is then
    // destroyed without the usual quit, which stands for the kill.
    options.steppedClockStart = Time::UnixNow() + 5;
    player.reset();

    Launch();
    CollectRewards();
    // A second start gives the paid pack another chance to arrive. Exactly 600 gems and two items
    // afterwards mean that it was handed out once, not once for each start.
    Relaunch();
    // Sets a statistic anew and lets three seconds pass, so that a sale which could still begin
    // again has the occasion to do so before it is checked.
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);
    player->Wait(3);
    EXPECT_EQ(Gems(), gems + 600);
    EXPECT_EQ(Owned("TIME_WARP_MONEY_2H"), 2);
    EXPECT_FALSE(ClientSales().IsClientSaleActive("welcome_pack"));
}

TEST_F(Sales, TheNextOfferWaitsOnTheHudAndItsPurchaseIsRecordedBeforeItsRewards) {
    LaunchOn(1, 14, 1);
    CloseMenus();
    Ref<SaleStaticModel> builderPack = ClientSales().GetClientSaleById("builder_pack");
    // Changes the sale's own record in the running game: without an island it is no longer tied to
    // one and can start here. The local reference is dropped right after, since the test needs it
    // no more.
    builderPack->island.clear();
    builderPack = nullptr;
    const auto isOnTheHud = [] { return ClientSales().IsClientSaleActive("builder_pack"); };
    ASSERT_TRUE(player->WaitUntil(isOnTheHud, PatienceSeconds));
    player->Wait(3);
    // The sale is active by now and yet no menu has opened, so the player learns of it only from
    // the HUD.
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
    Press("TierSaleButton1");
    player->Wait(1);
    Picture("ClientSalePopup");

    Press("BuySaleButton");
    Pay();
    player->Wait(3);
    EXPECT_THAT(player->Menus(), testing::ElementsAre("RewardsMenu"));
    // Stands before the rewards are collected on purpose. The purchase must already be recorded
    // while the rewards menu is still open, for a player who leaves at this point must not be
    // offered the pack again.
    EXPECT_TRUE(ClientSales().IsClientSaleFullyPurchased("builder_pack"));
    EXPECT_TRUE(
        Service<DraftBoosterSystem>()->GetBoosterControllerById("BOOSTER_X5_MEDIUM")->IsBoosterRecentlyAdquired());
    CollectRewards();
    EXPECT_EQ(Owned("BUS_BOOSTER_DOUBLE"), 3);
}

TEST_F(Sales, AOneTimeOfferAsksBeforeItGoesAndNeverComesBack) {
    LaunchOn(1, 14, 0);
    EarnTheOneTimeOffer();
    ExpandTo(2);
    // Other menus may lie before the offer. Up to six of them are closed, with two seconds for the
    // next to open. If the offer does not come, the loop still ends and the check for its question
    // fails.
    for (int tries = 0; tries < 6 && !IsOpen("ClientSalePopup"); ++tries) {
        player->Back();
        player->Wait(2);
    }
    Picture("OneTimeOffer");
    player->Back();
    player->Wait(1);
    EXPECT_TRUE(player->Shows("This offer will not come back."));
    // The question is left unanswered. The game restarts over it, and the offer has to be gone all
    // the same.
    Relaunch();
    player->Wait(3);
    EXPECT_FALSE(ClientSales().IsClientSaleActive("starter_manager_pack"));
}

TEST_F(Sales, TheStarterPackOfTheNewStartShowsItsTrueOldPriceAndBringsTheManager) {
    options.variables = {"new_ftue=true"};
    LaunchOn(1, 14, 0);
    // The discount is changed in the table before the popup is built. At 0.75 a quarter of the old
    // price is left, so an old price of $23.96 belongs to one of $5.99: 5.99 / (1 - 0.75) = 23.96.
    Service<MarketGameStaticModel>()->salesInfo.At("starter_manager_pack")->discount = 0.75f;
    Ui().Popups->ShowClientSalePopup(ClientSales().GetClientSaleById("starter_manager_pack"));
    player->Wait(1);
    EXPECT_TRUE(player->Shows("$23.96"));
    EXPECT_EQ(Buy("BuyManagerPackButton"), 500);
    EXPECT_TRUE(Market().HasGeneralManager());
    EXPECT_FALSE(IsOpen("NewManagerPackOfferPopup"));
}

TEST_F(Sales, EachPackOfTheMidweekSaleIsBoughtOnItsOwn) {
    LaunchOn(1, 12, 2);
    CloseMenus();
    Press("TierSaleButton2");
    EXPECT_EQ(Buy("BuyPack2"), 1800);
    Press("TierSaleButton2");
    Picture("MultiSaleOfferMenu");
    // The pack just bought can no longer be tapped, while its neighbour in the next line still
    // sells. The sale keeps account of each pack and not only of itself.
    EXPECT_FALSE(player->CanTap("BuyPack2"));
    EXPECT_EQ(Buy("BuyPack1"), 600);
}

// Nothing has been spent in this park, so the sale offers 900 gems. The test that reports
// purchases first gets 2700 from the same button.
TEST_F(Sales, TheWeekendSaleOffersItsSmallestPackToANewCustomer) {
    LaunchOn(1, 16, 2);
    CloseMenus();
    Press("TierSaleButton2");
    Picture("WeekendSaleOfferMenu");
    EXPECT_EQ(Buy("BuyOfferButton"), 900);
    EXPECT_FALSE(ClientSales().IsClientSaleActive("weekend_sale"));
}

TEST_F(Sales, APackThatArrivesAWeekLateLeavesTheNextWeekendItsSale) {
    LaunchOn(1, 16, 2);
    CloseMenus();
    const int gems = Gems();
    Press("TierSaleButton2");
    Press("BuyOfferButton");
    player->Server().SetDown(true);
    Press("PayButton");
    // Exactly seven days on, so the weekday stays the same and the weekend sale of the following
    // week is due when the old payment is honoured.
    options.steppedClockStart = Time::UnixNow() + 7 * 24 * Hour;
    player.reset();

    Launch();
    player->Wait(3);
    Press("ContinueButton"); // The welcome back comes first.
    CollectRewards();
    EXPECT_EQ(Gems(), gems + 900);
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 2);
    // Has the state of the sale worked out now that the statistic allows it. The pack that came
    // late belongs to last week's sale and must not count as bought in this one.
    ClientSales().CheckClientSaleState("weekend_sale");
    EXPECT_TRUE(ClientSales().IsClientSaleActive("weekend_sale"));
}

TEST_F(Sales, SeasonSalesOpenOnTheirDatesAlsoForAParkThatExpandsMeanwhile) {
    LaunchOn(8, 2, 0);
    EXPECT_FALSE(player->CanTap("SeasonSaleButton"));
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 2);
    player->Wait(4);
    CloseMenus();
    // The two answers differ on purpose: the sale exists and is available, but it is not made the
    // current one, since this HUD has no button for it.
    EXPECT_TRUE(Service<SalesSystem>()->FindFistAvailableSale());
    EXPECT_FALSE(Service<SaleService>()->GetCurrentActiveSale()) << "no button would lead to it now";
    Press("SeasonSaleButton");
    Picture("SeasonalSaleOfferMenu");
    EXPECT_EQ(Buy("BuyPack1"), 800);

    // From 2 August, 115 days lead to 25 November: 29 days to the end of the month, then 30, 31
    // and 25. Another season sale with a menu of its own is open then.
    Relaunch(115 * 24 * Hour);
    player->Wait(3);
    CloseMenus();
    Press("SeasonSaleButton");
    Picture("SeasonSaleMenu");
    EXPECT_EQ(Buy("BuySeasonSaleButton"), 3600);
}

TEST_F(Sales, TheStarsOfAFeastTwinkleOnTheHudAndInItsMenu) {
    LaunchOn(2, 13, 1);
    CloseMenus();
    const auto twinkle = [&](const char* owner) {
        const List<Ref<Image>> images = Scenes::FindNode(owner)->GetComponentsInChildren<Image>();
        // Any image named Star below the owner will do, as soon as its alpha is above 0.2. The
        // stars fade in and out, so a single look could fall into a dark moment, and the callers
        // ask repeatedly for up to a second. The owner must be on the screen, because the node
        // that is found is used at once.
        return images.Any([](const auto& image) { return image->GetNode().Name() == "Star" && image->Alpha() > 0.2f; });
    };
    Picture("ValentineOnTheHud");
    EXPECT_TRUE(player->WaitUntil([&] { return twinkle("SeasonSaleButton"); }, 1));
    Press("SeasonSaleButton");
    Picture("ValentineSale");
    EXPECT_TRUE(player->WaitUntil([&] { return twinkle("SeasonSaleMenu"); }, 1));
}

/// What the season sales need of a game, on any day.
class SeasonDays : public ISeasonSaleTimeReader,
                   public ISeasonSaleStaticDataProvider,
                   public ISeasonSalePersistentDataProvider,
                   public ISeasonSaleEventListener,
                   public ISeasonSaleParametersChecker,
                   public ISeasonSaleInAppValidator {
public:
    // Answers which sales are open at a date. The date and the empty list must be in place before
    // the system is initialized, for it reads the time and reports the open sales back through
    // OnSeasonSaleShow during that call. A new system is made each time, so nothing is carried
    // over from one day to the next.
    List<std::string> OpenOn(DateTime date) {
        // The seconds fit into an int for the dates used here: the start of 2036 is 2,082,758,400,
        // and the limit is 2,147,483,647, reached in January 2038.
        _now = static_cast<int>(date.ToUnixSeconds());
        _open.Clear();
        // This one object plays all six parts that the system asks for, hence the same pointer six
        // times.
        New<SeasonSaleSystem>()->Initialize({this, this, this, this, this, this});
        return _open;
    }

private:
    int GetCurrentTimestamp() const override { return _now; }
    List<Ref<SeasonSaleStaticModel>> GetSeasonSaleStaticModelList() const override { return _sales; }
    // Each sale is loaded with nothing but its id, as if the player had never met it. Together
    // with the empty Save, this keeps one day's result from influencing another's.
    SeasonSalePersistentModel Load(const std::string& saleId) const override { return {saleId}; }
    void Save(const SeasonSalePersistentModel&) override {}
    void OnSeasonSaleShow(const Ref<SeasonSaleModel>& sale) override { _open.Add(sale->id); }
    void OnSeasonSaleHide(const Ref<SeasonSaleModel>&) override {}
    void OnSeasonSaleRefresh(const Ref<SeasonSaleModel>&) override {}
    // This check and the next agree to everything, so that the date alone decides whether a sale
    // opens.
    bool IsSaleAvailableForUser(const std::string&) const override { return true; }
    bool AreInAppsValid(const List<std::string>&) const override { return true; }

    // Taken from the running park's tables when the object is created, so a test has to launch the
    // game first.
    const List<Ref<SeasonSaleStaticModel>> _sales =
        drive::ParkProbe::ParkContainer().Resolve<MarketGameStaticModel>()->GetStaticSeasonSales().Values();
    List<std::string> _open;
    int _now = 0;
};

TEST_F(Sales, SeasonSalesCoverTheirFeastsAndNeverMeet) {
    LaunchOn(8, 2, 1);
    const Ref<SeasonDays> days = New<SeasonDays>();
    const DateTime end(2036, 1, 1);
    // Looks at each noon of ten years, from 1 January 2026 to 31 December 2035. The end is
    // midnight of the next day and is not reached. No sale at all is fine, two at once are not.
    for (DateTime noon = DateTime(2026, 1, 1).AddHours(12); noon < end; noon = noon.AddDays(1)) {
        EXPECT_LE(days->OpenOn(noon).Count(), 1) << noon.ToString();
    }
    // Lunar New Year, Easter and Black Friday fall on other dates each year, so fixed days in the
    // table could miss them. At noon of each date exactly the named sale must be open.
    for (const auto& [sale, feast] :
         std::initializer_list<std::pair<const char*, DateTime>>{{"chinese_new_year", {2027, 2, 6}},
                                                                 {"chinese_new_year", {2030, 2, 3}},
                                                                 {"easter", {2027, 3, 28}},
                                                                 {"easter", {2035, 3, 25}},
                                                                 {"black_friday", {2030, 11, 29}},
                                                                 {"christmas", {2031, 12, 24}}}) {
        EXPECT_THAT(days->OpenOn(feast.AddHours(12)), testing::ElementsAre(sale));
    }
}

TEST_F(Sales, TheServersSaleEndsWhenItIsBought) {
    LaunchOn(1, 11, 2);
    Relaunch();
    player->Wait(3);
    CloseMenus();
    Press("SaleButton");
    Picture("SalePopup");
    // Only a lower bound is checked here, unlike the exact amounts of the other packs.
    EXPECT_GT(Buy("BuySaleButton"), 1000);
    EXPECT_FALSE(player->CanTap("SaleButton"));
}

TEST_F(Sales, TheWeekendSaleFollowsWhatWasSpentAndStaysShutOnOtherDays) {
    LaunchOn(1, 14, 2);
    CloseMenus();
    // Asks for the menu directly, past the HUD. On 14 January it must stay shut even so.
    Ui().ShowWeekendSaleOfferMenu();
    player->Wait(1);
    EXPECT_FALSE(IsOpen("WeekendSaleOfferMenu"));

    // The order matters: the purchase is reported, then the tier is worked out and cached, and
    // only then is it read. Both purchases use the same id, so the dollars alone make the
    // difference between tier 0 and tier 2.
    const auto tierAfter = [](double dollars) {
        Service<IPurchaseTiersEventsListener>()->OnPurchaseSucceed("tokens_6", dollars);
        Service<IPurchaseTiersSystem>()->CacheTier("weekend");
        return Service<IPurchaseTiersSystem>()->GetTierSelected("weekend");
    };
    EXPECT_EQ(tierAfter(9.99), 0);
    EXPECT_EQ(tierAfter(40), 2);

    // Two months on nothing of that counts, and the tier has fallen by one step.
    Relaunch(58 * 24 * Hour);
    player->Wait(3);
    CloseMenus();
    // 58 days are eight weeks and two days, so this is the weekday of 16 January, on which the
    // other tests find the weekend sale. The call that was refused above now opens the menu.
    Ui().ShowWeekendSaleOfferMenu();
    // The tier has gone from 2 to 1, and the pack holds 2700 gems, between nothing spent, which
    // gives 900, and the highest tier reached here.
    EXPECT_EQ(Buy("BuyOfferButton"), 2700);
}

TEST_F(Sales, WithoutTheNewSwitchesTheWelcomePackComesAtTheNextStartInThePlainPopup) {
    options.variables = {"new_monetization=false", "new_welcome_pack=false", "super_videos=false"};
    LaunchOn(1, 14, 1);
    // Without the switches the pack does not start in the first run. It takes the relaunch, and
    // then both the popup and the button on the HUD are different ones, but the 600 gems stay the
    // same.
    EXPECT_FALSE(ClientSales().IsClientSaleActive("welcome_pack"));

    Relaunch();
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("ClientSalePopup"); }, PatienceSeconds));
    Picture("PlainWelcomePack");
    CloseMenus();
    EXPECT_FALSE(player->CanTap("SuperVideoButton"));
    Press("OneShotSaleButton");
    EXPECT_EQ(Buy("BuySaleButton"), 600);
}

TEST_F(Sales, APopupClosesWhenItsSaleRunsOut) {
    LaunchOn(1, 14, 1);
    LookIntoAMenu();
    ASSERT_TRUE(IsOpen("WelcomePackSalePopup"));
    // The duration counts from the start of the sale, which already lies in the past. Waiting
    // another eight seconds is therefore enough to pass its end.
    ClientSales().GetClientSaleById("welcome_pack")->duration = 8;
    player->Wait(8);
    EXPECT_FALSE(IsOpen("WelcomePackSalePopup"));
    EXPECT_FALSE(player->CanTap("TierSaleButton1"));
}

TEST_F(Sales, TheMenusOfTheWeeklySalesCloseWhenTheseEnd) {
    const struct {
        int day;
        const char* sale;
        const char* menu;
    } cases[] = {{12, "midweek_sale", "MultiSaleOfferMenu"}, {16, "weekend_sale", "WeekendSaleOfferMenu"}};
    for (const auto& [day, sale, menu] : cases) {
        LaunchOn(1, day, 2);
        CloseMenus();
        Press("TierSaleButton2");
        ASSERT_TRUE(IsOpen(menu));
        // Shortens the sale until two seconds are left. With 3600 seconds remaining, for instance,
        // 3598 are taken off the duration. The four seconds that follow then pass the end.
        ClientSales().GetClientSaleById(sale)->duration -= ClientSales().GetClientSaleRemainingTime(sale) - 2;
        player->Wait(4);
        EXPECT_FALSE(IsOpen(menu));
        QuitFor(5);
        // Each case needs a park of its own, as the next launch goes to another day. The folder is
        // removed only after the quit, which still writes into it.
        std::filesystem::remove_all(options.dataFolder);
    }
}

TEST_F(Sales, AStoreThatFailsShowsAnErrorAndLeavesTheOfferOpen) {
    LaunchOn(1, 12, 2);
    CloseMenus();
    Press("TierSaleButton2");
    // The flag belongs to the shared store and stays set until it is put back, which has to happen
    // before the second attempt. It is set only once the offer is open.
    platform::StoreKit::Default().isFailing = true;
    Press("BuyPack1");
    player->Wait(2);
    // The order counts: the error lies on top of the offer, so a single step back closes the error
    // alone and the pack can be tried again.
    EXPECT_THAT(player->Menus(), testing::ElementsAre("LabelPopup", "MultiSaleOfferMenu"));
    player->Back();
    platform::StoreKit::Default().isFailing = false;
    EXPECT_EQ(Buy("BuyPack1"), 600);
}

TEST_F(Sales, TheBotPlaysPastThemWithoutPaying) {
    LaunchOn(1, 12, 0);
    EarnTheOneTimeOffer();
    ExpandTo(2);
    // Makes sure that a menu is in the bot's way from the beginning. Otherwise it could pass the
    // test without having to get past an offer.
    ASSERT_FALSE(player->Menus().IsEmpty());
    drive::Bot bot(*player);
    bot.Play(60);
    EXPECT_TRUE(ClientSales().WasOneTimeOfferShown("starter_manager_pack"));
    // The bot must still be buying things in its last stage, so it did not get stuck at an offer.
    // The count of in-app requests then shows that none of this was paid for with money.
    EXPECT_GT(bot.Stages().Last().purchases, 0) << drive::Bot::DescribePark();
    EXPECT_EQ(player->Server().CountOf("Buy/InApp"), 0);
}

TEST_F(Sales, DamagedRecordsArePassedOver) {
    LaunchOn(8, 2, 1);
    // The text breaks off in the middle of a list and cannot be parsed. The relaunch has to read
    // it, and the season sale must still be offered.
    platform::Preferences::SetString("PersistentSales", "{\"summer\": [");
    Relaunch();
    player->Wait(3);
    EXPECT_TRUE(Ui().HasSeasonalSaleToShow());

    ClientSales().GetClientSaleById("builder_pack")->offer_type = "monthly";
    // As in the test of the builder pack above, the island is taken out of the way, so that it is
    // the changed type that keeps the pack shut.
    ClientSales().GetClientSaleById("builder_pack")->island.clear();
    ClientSales().Initialize();
    EXPECT_FALSE(ClientSales().IsClientSaleActive("builder_pack"));

    // February, the month of this feast, has no 30th day, so no valid date can be made of it. A
    // new adapter is created to read the changed record, and it must not throw.
    Service<MarketGameStaticModel>()->GetSeasonSale("saint_valentine")->sale_begin_day = 30;
    EXPECT_NO_THROW(drive::ParkProbe::ParkContainer().Create<SeasonSaleCoreAdapter>()->Initialize());
}

TEST_F(Sales, EveryPackOnSaleBringsWhatItShows) {
    Launch();
    const std::string account = platform::Receipt::AccountOf(Service<UserModel>()->id_user);
    int packs = 0;
    for (const std::string& id : Service<MarketGameStaticModel>()->GetInApps()) {
        const Ref<InAppStaticModel> pack = Service<MarketGameStaticModel>()->GetInApp(id);
        if (pack->code != "SALE") {
            continue;
        }
        Map<std::string, int> shown;
        for (const auto& [item, quantity] : Service<SaleService>()->GetSaleItemsByInApp(*pack)) {
            // Resources are counted by type and other items by id, the names that the prizes carry
            // too. Adding up covers a pack that lists the same item twice.
            shown.GetOrAdd(item->IsResource() ? item->type : item->id) += quantity;
        }
        const List<int> figures = Service<MarketGameStaticModel>()->GetGachaView(pack->gacha)->card_amounts;
        const int figuresShown = std::accumulate(figures.begin(), figures.end(), 0);
        // The id and the shown items are copied, so the callback keeps those of its own pack.
        const auto compare = [&, id, shown](const OfferTakingResult& result) {
            for (const auto& [name, quantity] : shown) {
                double brought = 0;
                for (const Ref<GachaPrizesModel>& prize : result.prizes) {
                    brought += prize->json == name ? prize->value : 0;
                }
                EXPECT_EQ(brought, quantity) << name << " in " << id;
            }
            double others = 0;
            for (const Ref<GachaPrizesModel>& prize : result.prizes) {
                // Whatever the pack does not list by name must be the figures it promises. If 600
                // gems and two boosters are listed and the card amounts are 3 and 1, the other
                // prizes must add up to 4.
                others += shown.Contains(prize->json) ? 0 : prize->value;
            }
            EXPECT_EQ(others, figuresShown) << id;
            ++packs;
        };
        // Redeems a receipt made up for this user's account, so each pack goes through without a
        // payment dialog.
        Service<InAppSystem>()->Redeem({id, pack->sku, account, {{"inApp", id}}}, Unowned(compare));
        player->Wait(0.5);
    }
    // Packs are counted inside the callback. If it were not called, its expectations would be
    // skipped without a word, and only this count would give it away.
    EXPECT_GT(packs, 10);
}

} // namespace
