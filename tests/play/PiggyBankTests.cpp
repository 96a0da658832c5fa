/*
 * Follows a piggy bank through its life: videos add gems to it, from a minimum on it can be
 * bought, and after a sale or after expiring it rests until it starts over empty. Fill() adds
 * income straight to the bank, while Watch() goes through the video service and so also tests
 * which videos count. Hours are not waited for, as Age() moves the stored timestamps back instead.
 * The payment tests make the local server fail or lose replies, and compare the gem balance with
 * the one at the start.
 */
#include "backend/LocalServer.h"
#include "engine/scene/Assets.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/offers/piggy_bank/ui/IPiggyBankUIService.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankMenuModel.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankOfferWidget.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankSliderProgressWidget.h"
#include "game/features/videos/IVideoService.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "support/StoreTest.h"

using namespace game;

namespace {

constexpr int Hour = 3600;

class PiggyBank : public support::StoreTest {
protected:
    void SetUp() override { Launch(); }

    static IPiggyBankSystem& Bank() { return *Service<IPiggyBankSystem>(); }
    static int Saved() { return Bank().Model()->AccumulatedAmount(); }

    void Unlock() {
        Service<MarketSystem>()->SetStatistic("REACH_EVOLUTION_MAIN", 1, /*ignoreEvent=*/true);
        player->Wait(1.5);
    }

    // One call of AddIncome() is worth 50 gems until the cap is reached, so Fill(8) saves 400 and
    // Fill(10) saves 500.
    void Fill(int videos) {
        for (int video = 0; video < videos; ++video) {
            Bank().AddIncome();
        }
        player->Wait(1);
    }

    void Watch(const std::string& context) {
        Service<IVideoService>()->ShowVideo(context, {});
        player->Wait(19);
    }

    void OpenAndPay() {
        Press("PiggyBankButton");
        Press("OpenPiggyBankButton");
        Pay();
    }

    /// Makes the bank's timestamps that much older, and gives it a level.
    static void Age(int seconds, int level = 0) {
        // Works on the persistent record and loads it back, so that the bank takes up the new
        // times as it would from a save. Repeated calls add up.
        const Ref<PiggyBankPersistentModel> record = Bank().GeneratePersistentData();
        record->lastResetTimestamp -= seconds;
        // Stops at 0, so that a timestamp which is not set does not become negative.
        record->lastStartValidityTimestamp = std::max(record->lastStartValidityTimestamp - seconds, 0);
        record->lastClaimTimestamp = std::max(record->lastClaimTimestamp - seconds, 0);
        // Can raise the level but not lower it, so the default of 0 leaves it alone.
        record->level = std::max(record->level, level);
        Bank().LoadPersistentData(*record);
    }

    // The prefab must carry a Widget at its root, as the component is dereferenced unchecked. The
    // reference outlives the local Ref and relies on the HUD to keep the node.
    template <class Widget>
    static Widget& PlaceOnHud(const std::string& prefab) {
        const Ref<Node> placed =
            Instantiate(*Assets::Load<Node>(prefab), &Ui().MainMenuNode(), &drive::ParkProbe::ParkContainer());
        return *placed->GetComponent<Widget>();
    }
};

TEST_F(PiggyBank, VideosFillItAndBuyingPaysItsGemsAndRaisesItsLevel) {
    EXPECT_FALSE(player->CanTap("PiggyBankButton"));
    Service<MarketSystem>()->BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(20);
    Relaunch();
    // Closes what the start has opened by itself, at most five menus, so that the HUD button can
    // be reached.
    for (int backs = 0; backs < 5 && !player->Menus().IsEmpty(); ++backs) {
        player->Back();
        player->Wait(1);
    }
    Watch("Visitors");
    Watch("Roulette");
    // Two videos were watched but one income of 50 came in, so one of the two contexts does not
    // feed the bank.
    EXPECT_EQ(Saved(), 50);

    Press("PiggyBankButton");
    EXPECT_TRUE(player->Shows("Save 400 gems"));
    EXPECT_FALSE(player->CanTap("OpenPiggyBankButton"));
    // The shown amount takes a moment to run up to the saved one.
    player->Wait(3);
    EXPECT_TRUE(player->Shows("50/800"));
    Press("PiggyInfoButton");
    EXPECT_TRUE(player->Shows("the next one will hold 1,000"));
    Press("CloseInfoButton");
    EXPECT_TRUE(player->CanTap("PiggyInfoButton"));
    Press("BackButton");

    // Nine more incomes make 50 + 450 = 500, which is past the 400 needed to open it.
    Fill(9);
    const int gems = Gems();
    Press("PiggyBankButton");
    Press("OpenPiggyBankButton");
    Press("CancelPaymentButton");
    EXPECT_EQ(Saved(), 500);
    OpenAndPay();
    CollectRewards();
    EXPECT_EQ(Gems(), gems + 500);
    EXPECT_FALSE(player->CanTap("PiggyBankButton"));

    Relaunch();
    Age(11 * Hour);
    EXPECT_FALSE(Bank().IsBankActive());
    // Eleven hours were not enough. This one completes the twelve that a sold bank rests.
    Age(Hour);
    EXPECT_TRUE(Bank().IsBankActive());
    EXPECT_EQ(Saved(), 0);
    EXPECT_EQ(Bank().Model()->MaxAmountWithExtra(), 1000);
}

TEST_F(PiggyBank, AnUnsoldBankGreetsThenExpiresRestsAndStartsOver) {
    Unlock();
    Fill(8);
    Relaunch();
    ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("PiggyBankMenu"); }, PatienceSeconds));
    Age(47 * Hour);
    Fill(1);
    // 48 hours of validity less 47 leave one. The 60 seconds allow for the time that the test
    // itself has taken.
    EXPECT_NEAR(Bank().GetBankRemainingTime(), Hour, 60);
    Age(Hour);
    // The bank has expired, so this income is lost and the 450 from before stay as they are.
    Fill(1);
    EXPECT_FALSE(Bank().IsBankActive());
    EXPECT_EQ(Saved(), 450);
    Age(12 * Hour);
    EXPECT_TRUE(Bank().IsBankActive());
    EXPECT_EQ(Saved(), 0);
}

TEST_F(PiggyBank, ItFillsToItsLevelsCapAndThenShowsItselfOnce) {
    Unlock();
    Age(1, /*level=*/4);
    const Ref<IPiggyBankMenuModel> shown = Service<IPiggyBankUIService>()->GetPiggyBankMenuModel();
    EXPECT_EQ(shown->Discount(), "0%");
    Fill(20);
    EXPECT_EQ(Bank().GetIncomeToAdd(), 50);
    EXPECT_FALSE(IsOpen("PiggyBankMenu"));

    // 33 incomes would make 1,650, but the cap of 1,600 is reached with the 32nd. Reaching it
    // opens the menu, which 20 incomes did not.
    Fill(13);
    ASSERT_TRUE(IsOpen("PiggyBankMenu"));
    EXPECT_EQ(Bank().GetIncomeToAdd(), 0);
    // The menu's figures are still running up at this point, though the bank itself is full. They
    // have caught up four seconds later.
    EXPECT_FALSE(shown->HasReachedMax());
    player->Wait(4);
    EXPECT_EQ(shown->ProgressString(), "1,600/1,600");
    EXPECT_EQ(shown->Progress(), 1);
    EXPECT_EQ(shown->Discount(), "81%");
    Press("BackButton");
    Fill(1);
    EXPECT_FALSE(IsOpen("PiggyBankMenu"));
}

TEST_F(PiggyBank, PaidGemsArriveOnceWhateverTheLineDoes) {
    Unlock();
    const int gems = Gems();
    Fill(10);
    // The store has taken the payment but the gems cannot be credited, so they stay owed until the
    // retry.
    player->Server().FailNext("User/AddPremium");
    OpenAndPay();
    ASSERT_TRUE(player->WaitUntil([this] { return player->Shows("Your gems are safe"); }, 30));
    EXPECT_EQ(Gems(), gems);
    player->Wait(PiggyBankClaimService::RetrySeconds + 2);
    EXPECT_EQ(Gems(), gems + 500);
    player->Back();

    Age(12 * Hour);
    player->Wait(2);
    Fill(8);
    // Here the replies get lost, not the requests, so the bank cannot know that it was credited.
    // Repeated requests must still add the second bank's 400 just once: 500 + 400 = 900.
    for (int tries = 0; tries < 3; ++tries) {
        player->Server().LoseNextReply("User/AddPremium");
    }
    OpenAndPay();
    player->Wait(5);
    Relaunch();
    player->Wait(3);
    EXPECT_EQ(Bank().OwedGems(), 0);
    EXPECT_EQ(Gems(), gems + 900);
}

TEST_F(PiggyBank, APaymentThatIsRecoveredAtTheNextStartOpensIt) {
    Unlock();
    const int gems = Gems();
    Fill(10);
    // This time the purchase itself fails at the server, a step before the gems. The next start
    // has to finish it and raise the level exactly once.
    player->Server().FailNext("Buy/InApp");
    OpenAndPay();
    player->Wait(5);
    EXPECT_TRUE(player->Shows("arrives at the next start"));
    Picture("PurchaseDelayed");
    Relaunch();
    player->Wait(3);
    EXPECT_EQ(Gems(), gems + 500);
    EXPECT_EQ(Bank().Model()->Level(), 1);
}

TEST_F(PiggyBank, TheOfferWidgetWaitsForTheMinimumAndSellsTheBank) {
    Unlock();
    const int gems = Gems();
    auto& offer = PlaceOnHud<PiggyBankOfferWidget>("PiggyBankOfferWidget");
    offer.Initialize(1, nullptr);
    EXPECT_FALSE(player->Shows("$2.99"));
    // The same widget is used again, so it is disposed before its second Initialize.
    offer.Dispose();
    offer.Initialize(0, nullptr);
    player->Wait(0.1);
    EXPECT_TRUE(player->Shows("$2.99"));
    // The price is shown already, but the empty bank is not for sale yet.
    EXPECT_FALSE(player->CanTap("PiggyBankOfferButton"));

    Fill(8);
    // The bank was filled behind the widget's back, so the widget is told to look again.
    offer.Refresh();
    Press("PiggyBankOfferButton");
    Pay();
    player->Wait(1);
    EXPECT_EQ(Gems(), gems + 400);

    PlaceOnHud<PiggyBankSliderProgressWidget>("PiggyBankSliderProgressWidget").Initialize(157, 100);
    player->Wait(0.1);
    // The first number is shown in full, though it is greater than the second.
    EXPECT_TRUE(player->Shows("157"));
}

} // namespace
