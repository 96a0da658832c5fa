/*
 * Plays through the shop's sections and purchases, then through the video campaigns, on one
 * fixture that launches the game before each test. A test opens a section, presses a button, pays
 * or confirms, and compares gems, money, items or open menus with the values noted before. Some
 * tests change the tables in memory to reach a case quickly, or have the server refuse the next
 * call to see that nothing is lost. A relaunch then shows whether a result has been kept.
 */
#include "backend/LocalServer.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/ui/VIPCampaignWidget.h"
#include "game/features/roulette/RouletteRewardsClaimService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ShopSectionsStaticModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/tabs/ShopTabToggleButton.h"
#include "support/ShopTest.h"

using namespace game;
using testing::ElementsAre;

namespace {

class Shop : public support::ShopTest {
protected:
    void SetUp() override { Launch(); }

    // Usable only while the shop is open, and to be fetched again after it has been closed or the
    // game relaunched.
    static Node& Page() { return Ui().FindMenu("ShopMenu")->GetNode(); }

    // Gives the lit tabs in the order of the page. Comparing it with a single name therefore also
    // shows that the other tabs are off.
    static List<std::string> LitTabs() {
        return Page()
            .GetComponentsInChildren<ShopTabToggleButton>()
            .Where([](const auto& tab) { return tab->IsToggled(); })
            .Select([](const auto& tab) { return tab->GetNode().Name(); });
    }

    static int Held(const std::string& itemId) { return Service<InventoryService>()->GetItemsAmountById(itemId); }
};

TEST_F(Shop, EachTabLeadsToItsSectionAndStaysLit) {
    Press("ShopButton");
    player->Wait(1);
    EXPECT_THAT(LitTabs(), ElementsAre("NoAdsTab"));

    // Pairs each tab with a button of its section; that the button can be tapped proves that the
    // page has moved there.
    const Map<std::string, std::string> buttonByTab = {
        {"GemsTab", "tokens_1/BuyGemsButton"}, {"UpgradesTab", "BuySealButton"}, {"BoostersTab", "BuyBoosterButton"},
        {"ManagersTab", "FreePackButton"},     {"FiguresTab", "EpicMachine"},    {"NoAdsTab", "BuyNoAdsButton"}};
    for (const auto& [tab, button] : buttonByTab) {
        Press(tab);
        player->Wait(0.5);
        EXPECT_TRUE(player->CanTap(button)) << tab;
        EXPECT_THAT(LitTabs(), ElementsAre(tab));
        Picture("Shop" + tab);
    }
}

TEST_F(Shop, TheHeadersPlusLeadsToTheGemsFromTheParkAndFromTheShop) {
    for (int times = 0; times < 2; ++times) {
        Press("PlusButton");
        player->Wait(1.5);
        EXPECT_TRUE(player->CanTap("tokens_1/BuyGemsButton"));
        // Leaves the gems, so that in the second round the plus has to lead back to them inside
        // the open shop.
        Press("NoAdsTab");
    }

    Ui().ShowShopMenu(eShopSection::RESOURCES_TEST_MANAGERS);
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("discovery_points_1/BuyArticleButton"));
}

TEST_F(Shop, ASectionOpensAtItsGoalsAndAShortPageHasNoTabs) {
    MarketGameStaticModel& tables = *Service<MarketGameStaticModel>();
    for (const char* id : {"NO_ADS", "GACHA", "BOOSTERS"}) {
        ShopSectionsStaticModel& section = *tables.GetShopSectionStaticModelB(id);
        // There are two parameters but one goal: LAPS pairs with 3, and HAS_NO_GOAL has no number
        // to reach. The second must not keep the section closed once LAPS is 3.
        section.unlockParameters = List<std::string>{"LAPS", "HAS_NO_GOAL"};
        section.unlockGoals = List<float>{3};
    }
    Market().SetStatistic("LAPS", 2);
    Press("ShopButton");
    player->Wait(1);
    EXPECT_FALSE(player->CanTap("BuyNoAdsButton"));
    // The gems were given no goal here, so their tab is missing because the shortened page shows
    // no tabs at all.
    EXPECT_FALSE(player->CanTap("GemsTab"));

    Market().SetStatistic("LAPS", 3);
    // The open page is refreshed after the statistic has changed, and with 3 of 3 laps the tabs
    // are back.
    Ui().RefreshShop();
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("GemsTab"));
}

TEST_F(Shop, OneGemShortOffersThreePacksAndTheOneThatIsBoughtAddsItsBonusToo) {
    const int gems = Gems();
    // Priced one gem above what the player holds, the smallest shortfall there can be.
    Service<MarketGameStaticModel>()->GetInGame("TIME_WARP_MONEY_8H")->amount = gems + 1;
    OpenShopAt("BoostersTab");
    Press("TIME_WARP_MONEY_8H/BuyWarpButton");
    ASSERT_TRUE(IsOpen("BuyTokensPopup"));
    Picture("BuyTokensPopup");
    EXPECT_TRUE(player->CanTap("tokens_1/BuyGemsButton") && player->CanTap("tokens_6/BuyGemsButton"));
    EXPECT_TRUE(player->Shows("1,000") && player->Shows("+200 free"));
    // Being offered the packs costs nothing yet.
    EXPECT_EQ(Gems(), gems);

    Press("tokens_3/BuyGemsButton");
    Pay();
    // The pack's 1,000 and its bonus of 200 make 1,200. The exact sum also shows that the warp was
    // not bought along with the pack.
    EXPECT_EQ(Gems(), gems + 1200);
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));
}

TEST_F(Shop, ThePackInTheMiddleCoversWhatIsMissingAndIsNeverTheLargest) {
    // tokens_3 brings 1,200 gems, so it serves a gap of 10, while 1,201 needs tokens_4. Up to
    // 7,000 it is tokens_5; beyond that the middle goes back to tokens_4 instead of showing the
    // largest pack.
    const Map<int, std::string> packByMissingGems = {
        {10, "tokens_3"}, {1201, "tokens_4"}, {7000, "tokens_5"}, {7001, "tokens_4"}, {99999, "tokens_4"}};
    for (const auto& [missing, pack] : packByMissingGems) {
        // The popup takes the full price, so the gap is added to the gems held.
        Ui().Popups->ShowBuyTokensPopup(Gems() + missing);
        player->Wait(0.6);
        EXPECT_TRUE(player->CanTap(pack + "/BuyGemsButton")) << missing;
        CloseMenus();
    }
}

TEST_F(Shop, APackWithoutABonusGivesThatLinesRoomToItsPicture) {
    OpenShopAt("GemsTab");
    const auto pictureHeight = [](const std::string& pack) {
        return Page().FindDescendant(pack)->Find("Picture")->GetComponent<RectTransform>()->Height();
    };
    // The first pack has no bonus line and the second has one, so the first has more height left
    // for its picture.
    EXPECT_GT(pictureHeight("tokens_1"), pictureHeight("tokens_2"));
}

TEST_F(Shop, ATimeWarpIsConfirmedAndPaysOnce) {
    BuyGems();
    const int gems = Gems();
    OpenShopAt("BoostersTab");
    // Refuses only the next purchase, so the same warp can be bought right afterwards. The gems
    // were noted before, which makes the sum below show that the refused try cost nothing.
    player->Server().RefuseNext("Buy/InGame", 1);
    Press("TIME_WARP_MONEY_2H/BuyWarpButton");
    Press("AcceptButton");
    ExpectErrorOver("ShopMenu");

    const double money = Money();
    const int price = Service<IShopUIService>()->GetInGameUIModel("TIME_WARP_MONEY_2H")->PriceAmount();
    Press("TIME_WARP_MONEY_2H/BuyWarpButton", 0.6);
    Press("AcceptButton", 0.6);
    player->Wait(4);

    EXPECT_EQ(Gems(), gems - price);
    const double worth = Service<TimeWarpService>()->GetAmountOfMoneyGeneratedByTimeWarp(2 * Hour);
    EXPECT_NEAR(Money() - money, worth, worth / 4) << "a car that parks meanwhile earns as well";
    EXPECT_EQ(Held("TIME_WARP_MONEY_2H"), 0);
    EXPECT_EQ(player->Server().CountOf("Item/Consume"), 0) << "one claim buys the warp and uses it";
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu")) << "the spent warp is not offered for use";
}

TEST_F(Shop, TheMoneyOfATimeWarpFollowsTheIncomeWhileThePlayerThinks) {
    OpenShopAt("BoostersTab");
    Press("TIME_WARP_MONEY_30M/BuyWarpButton");
    // A reference to the label in the open confirmation, valid while that stays open. Its text is
    // copied below, since the label itself changes.
    const Label& money = *Ui().CurrentMenu()->GetNode().FindDescendant("Value")->GetComponent<Label>();
    const std::string before = money.Text();
    // More campaign time raises the income, and the sum on show has to follow without the popup
    // being reopened.
    Service<IVipCampaignService>()->AddVideoPowerUpTime();
    player->Wait(2);
    EXPECT_NE(money.Text(), before);
}

TEST_F(Shop, AWarpThatWasWonIsUsedFromTheInventory) {
    // Stretched to 100 hours, the warp pays far more than the park earns during the wait, so the
    // threshold below cannot be reached by ordinary income.
    Service<MarketGameStaticModel>()->GetItem("TIME_WARP_MONEY_30M")->timeAmount = 100 * Hour;
    // The reward's id differs from that of the item it brings, TIME_WARP_MONEY_30M.
    Service<IRouletteRewardsClaimService>()->GrantReward("TIME_WARP_30M", {}, {});
    player->Wait(2);
    const double money = Money();

    Press("MultiplyButton");
    Press("TimeWarpInventoryWidget/UseButton");
    player->Wait(3);
    EXPECT_GT(Money(), money + 100000);
    EXPECT_EQ(Held("TIME_WARP_MONEY_30M"), 0);
}

TEST_F(Shop, AWarpPaysForARideUnderWorksFromItsOpeningOn) {
    constexpr const char* Gallery = "SHOOTING_GALLERY";
    const auto worth = [] { return Service<TimeWarpService>()->GetAmountOfMoneyGeneratedByTimeWarp(8 * Hour); };
    Market().AddMoneyAmount(1e12, "main", {});
    Service<ICurrenciesSystem>()->Add("discovery_points", 100, {"TEST"});
    // Raises the ride to level 24 from wherever it stands, since the works that follow take it to
    // 25. The money and points above are there to pay for them.
    Market().TryToLevelUpGenerator(Gallery, true, true, 0, 24 - LevelOf(Gallery));

    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(Gallery));
    // Taken while the ride is closed, then compared with the worth after the opening. Within one
    // percent they must agree, so an eight-hour warp has to count the ride from its opening on.
    const double worthWhileClosed = worth();
    player->Wait(Market().GetConstructionRemainingTime(Gallery) + 1);
    ASSERT_EQ(LevelOf(Gallery), 25);
    EXPECT_NEAR(worthWhileClosed / worth(), 1, 0.01);
}

TEST_F(Shop, AnArticleThatIsNoWarpIsKept) {
    Service<IShopUIService>()->PurchaseInGame("BOOSTER_X2_SHORT");
    CollectRewards();
    // A time warp is used up by its purchase and leaves none in the inventory; the booster stays
    // there as one item.
    EXPECT_EQ(Held("BOOSTER_X2_SHORT"), 1);
}

TEST_F(Shop, DiscoveryPointsCostTheirGemsOnlyWhenTheyComeAndAreKept) {
    BuyGems();
    const auto points = [] { return Service<ICurrenciesSystem>()->GetAmount("discovery_points"); };
    const Ref<IInGameUIModel> pack = Service<IShopUIService>()->GetInGameUIModel("discovery_points_1");
    // One price is taken off although two tries follow, as the refused one must cost nothing. Both
    // sums are worked out beforehand and compared after a relaunch, which shows that they were
    // kept.
    const int gemsAfter = Gems() - pack->PriceAmount();
    const double pointsAfter = points() + std::stoi(pack->Amount());

    OpenShopAt("BoostersTab");
    ScrollTo("discovery_points_1/BuyArticleButton");
    player->Server().RefuseNext("Buy/InGame", 1);
    Press("discovery_points_1/BuyArticleButton");
    ExpectErrorOver("ShopMenu");
    Press("discovery_points_1/BuyArticleButton");
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));

    Relaunch();
    EXPECT_EQ(Gems(), gemsAfter);
    EXPECT_EQ(points(), pointsAfter);
}

TEST_F(Shop, TheSealAndTheManagerShowAsOwnedOnceTheyArePaid) {
    OpenShopAt("UpgradesTab");
    Press("BuySealButton");
    // A cancelled payment must leave the seal unowned, so it can be bought in the loop below.
    Press("CancelPaymentButton");
    player->Wait(1);
    EXPECT_FALSE(player->Shows("Yours!"));

    for (const char* button : {"BuySealButton", "HireDirectorButton"}) {
        Buy(button);
        EXPECT_FALSE(player->CanTap(button));
    }
    Picture("ShopOwned");

    Relaunch();
    OpenShopAt("UpgradesTab");
    EXPECT_TRUE(Market().HasCurrentIslandGates());
    EXPECT_TRUE(Market().HasIslandGeneralManager("main"));
    // Exactly two, one for the seal and one for the manager, counting only texts that match as a
    // whole.
    EXPECT_EQ(player->Texts().Where([](const std::string& text) { return text == "Yours!"; }).Count(), 2);
}

TEST_F(Shop, AFreeBoxThatFailsAfterItsVideoStaysOwed) {
    OpenShopAt("ManagersTab");
    // The refusal strikes after the video has been watched, and the 30 seconds leave room for that
    // video.
    player->Server().RefuseNext("Spin/Launch", 1);
    Press("FreePackButton");
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("LabelPopup"); }, 30));

    Relaunch();
    OpenShopAt("ManagersTab");
    Press("FreePackButton");
    // Two seconds are too short for a second video, so the rewards can only come from the box
    // still owed.
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, 2)) << "without another video";
    CollectRewards();
    EXPECT_FALSE(player->CanTap("FreePackButton"));
    Picture("ShopBoxCooldown");
}

TEST_F(Shop, ANoAdsItemEndsTheAdsOnceItIsUsed) {
    Press("ShopButton");
    Press("BuyNoAdsItemButton");
    Pay();
    CollectRewards();
    CloseMenus();
    // Owning the item changes nothing by itself; the ads end when it is used from the inventory.
    EXPECT_FALSE(Service<IVideoService>()->HasNoAdsActive());

    Press("MultiplyButton");
    Press("NoAdsItemInventoryWidget/UseButton");
    player->Wait(2);
    EXPECT_TRUE(Service<IVideoService>()->HasNoAdsActive());
    EXPECT_NEAR(Service<NoAdsItemsService>()->GetNoAdsTemporaryRemainingTime(), 7200, 10);
    CloseMenus();
    Press("ShopButton");
    Picture("ShopNoAdsRunning");
    // A few seconds of the 7,200 have passed, and the display rounds down to 1h 59m.
    EXPECT_TRUE(player->Texts().Contains("1h 59m"));

    // The time also runs while the game is closed, so after two hours away the ads are back.
    Relaunch(2 * Hour);
    EXPECT_FALSE(Service<IVideoService>()->HasNoAdsActive());
}

TEST_F(Shop, NoAdsForGoodTakesItsSectionAway) {
    Press("ShopButton");
    Buy("BuyNoAdsButton");
    EXPECT_TRUE(Service<IVideoService>()->HasNoAdsActive());
    EXPECT_FALSE(player->CanTap("BuyNoAdsItemButton"));
    // The shop stood on the section that has gone, so the light passes to another tab.
    EXPECT_THAT(LitTabs(), ElementsAre("UpgradesTab"));
}

using Campaign = Shop;

// The alias gives these tests a group name of their own while they share the shop's fixture and
// its launch.
TEST_F(Campaign, VideosStackTheirTimeUpToTheCapAndEarnOnePrizeADay) {
    Press("MultiplyButton");
    EXPECT_TRUE(player->Shows("Free")) << "the first needs no video";
    player->Tap("CampaignVideo");
    Press("CampaignVideo");
    EXPECT_TRUE(player->CanTap("CampaignVideo")) << "nor does a double tap show one";
    player->Wait(1);
    EXPECT_FALSE(player->Shows("Free"));
    Ref<IVipCampaignService> campaign = Service<IVipCampaignService>();
    EXPECT_NEAR(campaign->GetVideoPowerUpTimeLeft(), 1800, 3);
    EXPECT_TRUE(player->Shows("2x"));
    // One video gives 1,800 seconds, so five would make 9,000, but the cap holds them at 7,200.
    // The value can be compared exactly because no time passes in between.
    for (int videos = 0; videos < 4; ++videos) {
        campaign->AddVideoPowerUpTime();
    }
    EXPECT_EQ(campaign->GetVideoPowerUpTimeLeft(), 7200);
    player->Wait(1);
    EXPECT_TRUE(player->Shows("at its limit")) << "the next would bring a gift, but no time";
    while (campaign->CanClaimReward()) {
        campaign->ClaimReward();
    }
    player->Wait(1);
    EXPECT_FALSE(player->Shows("Campaigns bring")) << "none can be run yet";
    // Fifteen and a half minutes. That much room is free below the cap, so the next campaign can
    // add 15 whole minutes but not its full 30.
    constexpr int SecondsLater = 930;
    player->Wait(SecondsLater);
    EXPECT_TRUE(player->Shows("The next adds 15m")) << "the rest of a campaign would not fit in";
    ASSERT_TRUE(campaign->VideoPrizeToCollect());

    const auto claim = [this] {
        Ui().FindMenu("MarketingCampaignMenu")
            ->GetNode()
            .GetComponentInChildren<VIPCampaignWidget>()
            ->OnClaimButtonClick();
        player->Wait(2);
    };
    const int gems = Gems();
    claim();
    CollectRewards();
    const int gemsWithPrize = Gems();
    EXPECT_GT(gemsWithPrize, gems);
    EXPECT_TRUE(campaign->IsVideoPrizeLocked());
    // The second claim must bring nothing, as the gems stay the same.
    claim();
    EXPECT_EQ(Gems(), gemsWithPrize);

    // Let go before the relaunch, so that the test does not hold on to a service of the game that
    // ends.
    campaign = nullptr;
    // With the 930 seconds already waited, 2,670 more make an hour, which leaves 3,600 of the
    // 7,200. The tolerance of 60 takes in the short waits between.
    Relaunch(3600 - SecondsLater);
    EXPECT_NEAR(Service<IVipCampaignService>()->GetVideoPowerUpTimeLeft(), 3600, 60);
    EXPECT_TRUE(Service<IVipCampaignService>()->IsVideoPrizeLocked());
}

} // namespace
