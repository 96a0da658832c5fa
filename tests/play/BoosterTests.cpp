/*
 * Follows boosters and buses from the offer to their end: drafted or sold in the shop, held as
 * items, then used to raise the income or to bring guests. The fixture reads the draft, the
 * inventory and the tables from the game's services, while purchases go through the buttons that a
 * player presses. Refusals queued at the server show what is left after a failed request. Where a
 * test needs other tables, it edits them after Start and installs a new server before Ready.
 */
#include "backend/LocalServer.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/BusBoosterSystem.h"
#include "game/features/boosters/drafts/DraftBoosterItemConversionService.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/drafts/GalvoraDraftBoostersDraftController.h"
#include "game/features/boosters/drafts/GalvoraDraftConfigurationStaticModel.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "support/ShopTest.h"
#include "support/TableEdits.h"

using namespace game;
using testing::ElementsAre;

namespace {

class Boosters : public support::ShopTest {
protected:
    static constexpr const char* Bus = "BUS_BOOSTER_DOUBLE";

    static DraftBoosterSystem& System() { return *Service<DraftBoosterSystem>(); }
    static GalvoraDraftBoostersDraftController& Draft() { return *Service<GalvoraDraftBoostersDraftController>(); }
    static MarketGameStaticModel& Tables() { return *Service<MarketGameStaticModel>(); }
    // The ids of the boosters on the cards, in the order of the draft.
    static List<std::string> Offered() { return Draft().GetSaveCandidates().Keys(); }
    static int Held(const std::string& itemId) { return Service<InventoryService>()->GetItemsAmountById(itemId); }
    static double Income() { return Market().CurrentIslandModel()->TotalProductionPerMinute(); }
    // Needs a booster that is running, since it asks the first active group.
    static double SecondsLeft() { return System().GetActiveBoosterGroupModels().First()->remainingTime; }

    /// That of the draft's first card, up to its reward screen.
    std::string BuyBooster() {
        OpenShopAt("BoostersTab");
        // Read before the purchase, because a booster that has been bought leaves the draft.
        const std::string id = Offered().First();
        Press("BuyBoosterButton");
        Press("AcceptButton");
        player->Wait(3);
        return id;
    }

    // Buys the large bus and presses one of the buttons on its reward screen: UseButton sends it
    // at once, InventoryButton keeps it.
    void BuyBus(const char* choice) {
        OpenShopAt("BoostersTab");
        ScrollTo("BuyBusButton");
        Picture("ShopBus");
        Press("BuyBusButton");
        Press("AcceptButton");
        Press(choice);
        player->Wait(1);
    }

    bool ABusloadArrives() {
        // No more guests come by car, so those who are counted have come by bus.
        Market().DisableCarSpawn();
        const auto entered = [] { return Market().GetStatistic("CUSTOMERS_ENTERED"); };
        // The count at the start is captured once, when the condition is made. Twenty more guests
        // within 300 seconds pass for a busload.
        return player->WaitUntil([&, before = entered()] { return entered() >= before + 20; }, 300);
    }

    /// The cards' prices are those of the draft.
    void ExpectTheCardsToShowTheDraft() {
        for (const Ref<GalvoraInGameStaticModel>& article : Draft().GetCandidateIngames()) {
            EXPECT_TRUE(player->Texts().Contains(std::to_string(article->amount))) << article->id;
        }
    }
};

TEST_F(Boosters, OneWaitsInTheInventoryRaisesTheIncomeAndRunsDownWhereverThePlayerIs) {
    Launch();
    BuyGems();
    const std::string id = BuyBooster();
    EXPECT_FALSE(Offered().Contains(id));
    CloseMenus();

    Press("MultiplyButton");
    Picture("InventoryNew");
    TapPicture("DraftBoosterInventory", "Icon");
    EXPECT_EQ(Held(id), 1) << "Only its button uses it.";
    // The first use is refused. It must show an error and leave the multiplier at 1, and the item
    // must remain for the second press.
    player->Server().RefuseNext("Item/Consume", 1);
    Press("DraftBoosterInventory/UseButton");
    ExpectErrorOver("MarketingCampaignMenu");
    EXPECT_EQ(System().GetTotalBoosterMultiplier(), 1);

    Press("DraftBoosterInventory/UseButton");
    player->Wait(2);
    EXPECT_GT(Income(), 1.7 * Market().CurrentIslandModel()->TotalProductionPerMinuteWithoutDraftBoosters());
    EXPECT_FALSE(player->CanTap("DraftBoosterInventory/UseButton"));
    Picture("InventoryUsed");
    CloseMenus();

    const double left = SecondsLeft();
    // From here on, the time runs through three absences in turn: 100 seconds in the background,
    // 100 with the game closed, and 15 through an expansion. They add up to 215, and the tolerance
    // grows with the waiting in between.
    player->Away(100);
    player->Wait(1);
    player->Ready();
    EXPECT_NEAR(SecondsLeft(), left - 100, 10);
    Relaunch(100);
    EXPECT_NEAR(SecondsLeft(), left - 200, 20);
    Market().BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(15);
    EXPECT_NEAR(SecondsLeft(), left - 215, 25);
    // Longer than the booster lasts, so the multiplier is back at 1.
    Relaunch(2 * Hour);
    EXPECT_EQ(System().GetTotalBoosterMultiplier(), 1);
}

TEST_F(Boosters, OneCanBeUsedFromItsRewardScreenAndTheShopsTimeWarpsFollowIt) {
    Launch();
    BuyGems();
    BuyBooster();
    // Reads the time warp's labels from the shop, which still lies below the reward screen. What a
    // warp pays depends on the income, so its texts have to change with the booster.
    const auto textsOfWarp = [] {
        const Ref<Node> warp = Ui().FindMenu("ShopMenu")->GetNode().FindDescendant("TIME_WARP_MONEY_8H");
        return warp->GetComponentsInChildren<Label>().Select([](const auto& label) { return label->Text(); });
    };
    const List<std::string> textsBefore = textsOfWarp();
    Press("UseButton");
    player->Wait(2);
    EXPECT_EQ(System().GetTotalBoosterMultiplier(), 2);
    EXPECT_NE(textsOfWarp(), textsBefore);
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));
}

TEST_F(Boosters, ASecondTapOnBuyKeepsTheBooster) {
    Launch();
    BuyGems();
    OpenShopAt("BoostersTab");
    const std::string id = Offered().First();
    Press("BuyBoosterButton");
    const auto isBuy = [](const drive::Target& control) { return control.name == "AcceptButton"; };
    // Found once, before the first tap. The second tap goes to the same point, where the reward
    // screen has come up by then. It may close that screen, but it must not use the booster.
    const Vec2 lowerEdge = player->Controls().Where(isBuy).First().point + Vec2(0, 28);
    for (int taps = 0; taps < 2; ++taps) {
        player->Tap(lowerEdge);
        player->Wait(3);
    }
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));
    EXPECT_EQ(Held(id), 1);
}

TEST_F(Boosters, KindsAddUpAndTheSummaryDropsOneThatEnds) {
    Launch();
    // Boosters of one group add up: 2 and 5 show as 7x, where a product would be 10. The one in
    // the event group stays out of this sum but counts down like the others.
    System().GroupOf("default", 2).remainingTime = 30;
    System().GroupOf("default", 5).remainingTime = 5;
    System().GroupOf("event", 10).remainingTime = 30;
    Press("MultiplyButton", 0.6);
    EXPECT_TRUE(player->Shows("7x"));
    EXPECT_NEAR(System().GetMinimalBoosterRemainingTime(), 5, 1) << "A second may have ended.";

    player->Wait(5);
    // The five has ended, so neither the old sum nor the five itself may still be shown.
    EXPECT_FALSE(player->Shows("7x") || player->Shows("5x"));
    EXPECT_LT(System().GroupOf("event", 10).remainingTime, 25);
}

TEST(BoosterTimer, NeitherDriftsNorGrowsWhenTheClockIsSetBack) {
    constexpr int Week = 7 * 24 * 3600;
    DraftBoosterGroupModel timer;
    // A step backwards on a timer that stands at zero must not give it time.
    timer.CountDown(-100);
    EXPECT_FALSE(timer.IsActive());

    timer.remainingTime = Week;
    // These are 600 steps of a sixtieth, 10 seconds in all. Near 604800 a float moves in steps of
    // 0.0625, so each of them would be lost to rounding if the timer were kept in one.
    for (int frame = 0; frame < 600; ++frame) {
        timer.CountDown(1 / 60.0f);
    }
    EXPECT_NEAR(timer.remainingTime, Week - 10, 0.01);
}

TEST_F(Boosters, AShuffleCostsGemsOnlyWhenItWorksAndItsButtonFollowsThePurse) {
    Launch();
    // One gem more than the player has, so the button must be disabled until gems are bought.
    Tables().GetDraftConfig("draftBoosters")->reshufflePrice = Gems() + 1;
    OpenShopAt("BoostersTab");
    EXPECT_FALSE(player->CanTap("ShuffleButton"));
    BuyGems();
    OpenShopAt("BoostersTab");

    const int gems = Gems();
    const List<std::string> before = Offered();
    // Takes an hour off the countdown, so that the full four hours seen after the shuffle prove
    // that it began anew.
    Draft().LastResetTimeStamp -= Hour;
    player->Server().RefuseNext("User/UsePremium", 1);
    Press("ShuffleButton");
    ExpectErrorOver("ShopMenu");
    EXPECT_EQ(Offered(), before);

    Press("ShuffleButton");
    player->Wait(1);
    // One shuffle was refused and one worked, and the price is gone just once.
    EXPECT_EQ(Gems(), gems - Draft().RerollPrice());
    EXPECT_NE(Offered(), before);
    EXPECT_NEAR(Draft().SecondsLeftForNextAutoReroll(), 4 * Hour, 5);
    ExpectTheCardsToShowTheDraft();

    const List<std::string> shuffled = Offered();
    Relaunch();
    EXPECT_EQ(Offered(), shuffled);
}

TEST_F(Boosters, TheCardsChangeWhenTheirCountdownEnds) {
    Launch();
    OpenShopAt("BoostersTab");
    const List<std::string> before = Offered();
    // Leaves three seconds on the countdown. After one the cards are the same, and after five they
    // have changed.
    Draft().LastResetTimeStamp -= Draft().SecondsLeftForNextAutoReroll() - 3;
    player->Wait(1);
    EXPECT_EQ(Offered(), before);
    player->Wait(4);
    EXPECT_NE(Offered(), before);
    ExpectTheCardsToShowTheDraft();
    // A new countdown of four hours, a few seconds old.
    EXPECT_TRUE(player->Shows("3h 59m"));
}

TEST_F(Boosters, ADraftOffersFewerRatherThanOneTwice) {
    Launch();
    Tables().GetDraftConfig("draftBoosters")->draftAmount = 30;
    int withGroup = 0;
    for (const Ref<DraftBoosterStaticModel>& booster : Tables().draftBoostersConfig.Values()) {
        // Boosters in group 0 are not drafted. Moving group 2 there makes the choice smaller, and
        // the loop counts what remains.
        booster->group = booster->group == 2 ? 0 : booster->group;
        withGroup += booster->group == 0 ? 0 : 1;
    }
    Draft().GenerateCandidates();
    // Thirty were asked for, but there are fewer kinds, and each is offered once.
    EXPECT_EQ(Offered().Count(), withGroup);

    const List<std::string> all = Offered();
    // Each kind is on a card already, so there is nothing to exchange this one for.
    Draft().RerollCandidate(*Draft().GetCandidates().First());
    EXPECT_EQ(Offered(), all);
}

TEST_F(Boosters, AFreeCardIsTakenOnce) {
    Start();
    support::EditTable("tables/boosters/items.json", "inGames", "BOOSTER_X2_SHORT", "amount", 0);
    backend::LocalServer::Install({});
    player->Ready();
    // Makes the free booster the one card, so that the buy button below is surely its own.
    Draft().LoadCandidates({{"BOOSTER_X2_SHORT", 1}});
    const int gems = Gems();
    Ui().ShowShopDraftBoostersSection();
    player->Wait(1.5);
    Picture("ShopFreeBooster");
    Press("BuyBoosterButton");
    CollectRewards();

    EXPECT_EQ(Held("BOOSTER_X2_SHORT"), 1);
    EXPECT_EQ(Gems(), gems);
    EXPECT_FALSE(Offered().Contains("BOOSTER_X2_SHORT"));
}

TEST_F(Boosters, ThoseOfAnOldSaveBecomeItemsOnce) {
    Launch();
    const auto relaunchWithOldBoosters = [this] {
        // Two of one kind and none of another, as an old save might hold them.
        Service<DraftBoosterItemConversionService>()->pendingData = {{"BOOSTER_X5_LONG", 2}, {"BOOSTER_X2_LONG", 0}};
        QuitFor(5);
        Start();
        // Queued before Ready, so that it meets the first attempt to convert. The wait after it
        // leaves time for another.
        player->Server().RefuseNext("User/ConvertBoosters", 1);
        player->Ready();
        player->Wait(4);
    };
    // The same old boosters are put in a second time. There must still be two items, not four.
    for (int times = 0; times < 2; ++times) {
        relaunchWithOldBoosters();
        EXPECT_EQ(Held("BOOSTER_X5_LONG"), 2);
        EXPECT_FALSE(Service<DraftBoosterItemConversionService>()->pendingData);
    }
}

TEST_F(Boosters, ABusIsSentAtOnceOrKeptForLater) {
    Launch();
    BuyGems();
    const int gems = Gems();
    BuyBus("UseButton");
    EXPECT_EQ(Held(Bus), 0);
    EXPECT_TRUE(ABusloadArrives());
    BuyBus("InventoryButton");
    // Both buses have been paid for, whether sent or kept.
    EXPECT_EQ(Gems(), gems - 2 * Tables().GetInGame(Bus)->amount);
    EXPECT_TRUE(player->CanTap("GalvoraBoosterInventoryWidget/UseButton"));

    Relaunch();
    Press("MultiplyButton");
    Press("GalvoraBoosterInventoryWidget/UseButton");
    EXPECT_EQ(Held(Bus), 0);
    EXPECT_TRUE(ABusloadArrives());
}

TEST_F(Boosters, ABusThatIsNotForSaleCanBeUsedByItsWinner) {
    const std::string bus = "BUS_BOOSTER_NORMAL";
    Launch();
    backend::PlayerStore& store = player->Server().Server().Store();
    backend::Player stored = store.FindById(Service<UserModel>()->id_user).value();
    // The shop does not sell this bus, so it is written into the player's record on the server.
    // The relaunch below brings it into the game.
    stored.EditRecord("items", bus) = Json::MakeObject({{"id", bus}, {"templateId", bus}, {"quantity", 1}});
    store.Store(stored);
    Relaunch();
    Press("MultiplyButton");
    Press("GalvoraBoosterInventoryWidget/UseButton");
    EXPECT_EQ(Held(bus), 0);
}

TEST_F(Boosters, ABusThatIsWonSaysWhomItBringsAndCanBeSentAtOnce) {
    Launch();
    BuyGems();
    BuyBus("InventoryButton");
    CloseMenus();
    // Shows the screen but adds no item. The bus that UseButton spends is the one bought above, so
    // none is left afterwards.
    Service<IRewardsUIService>()->ShowRewards(GachaPrizes{New<GachaPrizesModel>("ITEM", Bus, 1)});
    player->Wait(3);
    Picture("WonBus");
    const Ref<BoosterStaticModel> bus = Service<GalvoraGameStaticModelProvider>()->GetBooster(Bus);
    EXPECT_TRUE(player->Texts().Contains(fmt::format("+{}~{}", bus->min_value, bus->max_value)));
    Press("UseButton");
    player->Wait(1);
    EXPECT_EQ(Held(Bus), 0);
    EXPECT_TRUE(ABusloadArrives());
}

TEST_F(Boosters, TheHudOffersTheLargeBusForGems) {
    Start();
    // Raised far enough for the popup to offer this bus and not another.
    support::EditTable("tables/park/boosters.json", "boosters_b", Bus, "appear_probability", 1000000);
    backend::LocalServer::Install({});
    player->Ready();
    const int gems = Gems();
    Ui().Popups->ShowWatchVideoForBusBoosterPopup();
    player->Wait(1);
    Picture("BusForGems");
    const IBusBoosterSystem& buses = *Service<IBusBoosterSystem>();
    // Compared before the purchase, while the bus in the popup is still the next one.
    EXPECT_TRUE(player->Shows(Localization::GetFormatted("UI_BOOSTER_BUS_BONUS", buses.NextBusOccupation())));
    Press("PremiumPurchaseButton");
    player->Wait(2);
    EXPECT_TRUE(buses.IsBoosterActive()) << "The bus that was shown is under way.";

    EXPECT_EQ(Gems(), gems - Tables().GetInGame(Bus)->amount);
    EXPECT_TRUE(ABusloadArrives());
    // A bus from the HUD is sent straight away and does not pass through the inventory.
    EXPECT_EQ(Held(Bus), 0);
}

TEST_F(Boosters, BothFormsOfTheInventoryLeadToTheShopEvenWhenItLiesBelow) {
    for (const char* form : {"x2_menu_rework=true", "x2_menu_rework=false"}) {
        SCOPED_TRACE(form);
        options.variables = {form};
        Launch();
        BuyGems();
        BuyBooster();
        Press("InventoryButton");
        player->Wait(1);
        Picture(form);
        Press("ToShopButton");
        player->Wait(1.5);
        // The shop was open below the inventory. The button has to return to it, with no other
        // menu left on the stack.
        EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));
        EXPECT_TRUE(player->CanTap("BuyBoosterButton"));
        // The variables count from the next launch, so each form needs a game of its own.
        QuitFor(5);
    }
    // Still with the second form, as the variables keep their last value. This time the inventory
    // is opened first and the shop after it, so the way back is tried in the other direction.
    Launch();
    Press("MultiplyButton");
    Press("ToSealButton");
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("BuySealButton"));
    BuyBooster();
    Press("InventoryButton");
    player->Wait(1.5);
    EXPECT_THAT(player->Menus(), ElementsAre("MarketingCampaignMenu"));
}

} // namespace
