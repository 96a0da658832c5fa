/*
 * Plays the figure collections in a running park and checks that their rewards are paid once,
 * whatever fails or closes in between. The tests that claim rewards first complete collections
 * straight through the collections system, then claim by button, by closing a menu or by direct
 * call. They read the outcome from the gems, the open menus and the number of Spin/Launch requests
 * at the local server, where a refused request counts like a granted one.
 */
#include "backend/LocalServer.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/CollectionsUseCases.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/SavedParkTest.h"

#include <gmock/gmock.h>

namespace game {

namespace {

class CollectionTest : public support::SavedParkTest {
protected:
    void SetUp() override {
        Launch();
        player->Wait(2);
    }

    static ICollectionsSystem& System() { return *Service<ICollectionsSystem>(); }

    // One of each figure is enough to complete a collection. The figures are added directly,
    // without a menu or a purchase.
    static void Complete(const ICollectionController& collection) {
        for (const Ref<ICollectibleModel>& figure : collection.Collectibles()) {
            System().AddCollectible(figure->Id(), 1);
        }
    }

    void OpenMenu() {
        Service<GalvoraUISystem>()->ShowCollectionsMenu();
        player->Wait(1);
    }

    int SpinsAsked() const { return player->Server().CountOf("Spin/Launch"); }
};

TEST_F(CollectionTest, ItsRewardOutlastsAFailureIsPaidOnceAndItsFiguresGoWithTheMonth) {
    const std::string last = System().Collections().Last()->StaticId();
    const std::string button = fmt::format("CollectionBannerWidget_{}_Button", System().Collections().Count() - 1);
    Complete(*System().Find(last));
    const int gems = Gems();
    OpenMenu();
    Press("AlertPointerButton");
    EXPECT_FALSE(player->CanTap("AlertPointerButton"));

    // Only the next request is refused, so the same claim can succeed when it is repeated below.
    player->Server().RefuseNext("Spin/Launch", 11);
    Press(button);
    Press("ClaimCollectionButton");
    EXPECT_EQ(player->Menus().First(), "LabelPopup") << "the player is told";
    player->Back();
    ASSERT_TRUE(System().CanClaimCollectionReward(last));

    Press(button);
    player->Tap("ClaimCollectionButton");
    // This claim follows the tap with no wait between them. The count stays at two, the refused
    // request and the tapped one, so this call sent none.
    System().ClaimCollectionReward(last);
    player->Wait(2);
    EXPECT_EQ(SpinsAsked(), 2);

    CrashFor(5);
    Launch();
    EXPECT_EQ(Gems(), gems + 60);
    EXPECT_TRUE(System().Find(last)->IsCompleted());
    EXPECT_FALSE(System().CanClaimAnyReward());

    // 31 days lead into another month from any date.
    Relaunch(31 * 86400);
    player->Wait(1);
    EXPECT_EQ(System().Find(last)->GetCollectiblesReadyToClaimReward(), 0);
    // Completing the collection anew in the next month must not bring its reward back.
    Complete(*System().Find(last));
    EXPECT_FALSE(System().CanClaimAnyReward());
}

TEST_F(CollectionTest, TheFinalRewardComesOnceWhenAMenuCloses) {
    for (const Ref<ICollectionController>& collection : System().Collections()) {
        Complete(*collection);
    }
    player->Server().RefuseNext("Spin/Launch", 11);
    OpenMenu();
    // Closing the menu is what asks for the final reward, and this first request is the refused
    // one.
    Press("BackButton");
    ASSERT_FALSE(System().HasClaimedFinalReward());

    System().ClaimFinalReward();
    System().ClaimFinalReward();
    player->Wait(1);
    EXPECT_EQ(SpinsAsked(), 2);
    EXPECT_THAT(player->Menus(), testing::Contains("RewardsMenu"));

    Relaunch();
    player->Wait(2);
    OpenMenu();
    Press("BackButton");
    EXPECT_TRUE(System().HasClaimedFinalReward());
    // The count starts anew with the relaunch, so zero means that closing the menu asked for
    // nothing more.
    EXPECT_EQ(SpinsAsked(), 0);
}

TEST_F(CollectionTest, WithoutCollectionsThereIsNoFinalReward) {
    // "All collections are complete" is also true of an empty list, so this case needs its own
    // check.
    Service<MarketGameStaticModel>()->collections.Clear();
    System().Initialize();

    Press("SettingsButton");
    Press("BackButton");

    EXPECT_EQ(SpinsAsked(), 0);
}

TEST_F(CollectionTest, OnlyAMissingFigureIsSoldForRecyclePoints) {
    const Ref<ICollectibleModel> figure = System().Collections().First()->Collectibles().First();
    const int price = System().FindCollectibleRarity(figure->Rarity())->PurchaseValue();
    EXPECT_FALSE(Service<CollectionsUseCases>()->CanPurchaseCollectible(figure->Id()));
    // Twice the price is set so that the second purchase can fail only because the figure is
    // already held, not for want of points.
    Service<ICurrenciesSystem>()->SetAmount("collectible_recycle_points", 2 * price);

    Service<CollectionsUseCases>()->PurchaseCollectible(figure->Id());
    Service<CollectionsUseCases>()->PurchaseCollectible(figure->Id());

    EXPECT_EQ(figure->Amount(), 1);
    EXPECT_EQ(Service<ICurrenciesSystem>()->GetAmount("collectible_recycle_points"), price);
}

} // namespace

} // namespace game
