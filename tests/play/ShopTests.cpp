#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/ui/VIPCampaignWidget.h"
#include "game/features/videos/IVideoService.h"
#include "support/StoreTest.h"

using namespace game;

namespace {

class Shop : public support::StoreTest {
protected:
    void SetUp() override { Launch(); }

    void OpenAt(const std::string& tab) {
        if (!IsOpen("ShopMenu")) {
            Press("ShopButton");
            player->Wait(1);
        }
        Press(tab);
        player->Wait(0.5);
    }

    void BuyGems() {
        OpenAt("GemsTab");
        Press("tokens_2/BuyGemsButton");
        Pay();
    }

    void CloseAll() {
        for (int backs = 0; backs < 10 && !player->Menus().IsEmpty(); ++backs) {
            player->Back();
            player->Wait(1);
        }
    }
};

TEST_F(Shop, WhatCostsTooManyGemsOffersPacksAndCostsNothing) {
    const int gems = Gems();
    OpenAt("BoostersTab");
    Press("TIME_WARP_MONEY_8H/BuyWarpButton");
    ASSERT_TRUE(IsOpen("BuyTokensPopup"));
    EXPECT_TRUE(player->Shows(std::to_string(350 - gems)));
    EXPECT_EQ(Gems(), gems);

    Press("tokens_3/BuyGemsButton");
    Pay();
    EXPECT_EQ(Gems(), gems + 1200);
}

TEST_F(Shop, ATimeWarpPaysAtOnce) {
    BuyGems();
    const int gems = Gems();
    const double money = Money();
    OpenAt("BoostersTab");
    Press("TIME_WARP_MONEY_2H/BuyWarpButton");
    Press("AcceptButton");
    player->Wait(4);

    EXPECT_EQ(Gems(), gems - 120);
    EXPECT_GT(Money(), money + 1000);
}

TEST_F(Shop, ABoosterWaitsInTheInventoryAndRunsOnThroughARelaunch) {
    BuyGems();
    OpenAt("BoostersTab");
    Press("BuyBoosterButton");
    Press("AcceptButton");
    player->Wait(3);
    CloseAll();
    EXPECT_EQ(Service<DraftBoosterSystem>()->GetTotalBoosterMultiplier(), 1);

    Press("MultiplyButton");
    Press("DraftBoosterInventory/UseButton");
    player->Wait(2);
    const float multiplier = Service<DraftBoosterSystem>()->GetTotalBoosterMultiplier();
    EXPECT_GE(multiplier, 2);
    EXPECT_FALSE(player->CanTap("DraftBoosterInventory/UseButton"));

    Relaunch(60);
    EXPECT_EQ(Service<DraftBoosterSystem>()->GetTotalBoosterMultiplier(), multiplier);
    Relaunch(2 * 3600);
    EXPECT_EQ(Service<DraftBoosterSystem>()->GetTotalBoosterMultiplier(), 1);
}

TEST_F(Shop, ABoosterCanBeUsedFromItsRewardScreen) {
    BuyGems();
    OpenAt("BoostersTab");
    Press("BuyBoosterButton");
    Press("AcceptButton");
    player->Wait(3);
    Press("UseButton");
    player->Wait(2);
    EXPECT_GE(Service<DraftBoosterSystem>()->GetTotalBoosterMultiplier(), 2);
}

TEST_F(Shop, ANoAdsItemEndsTheAdsOnceItIsUsed) {
    Press("ShopButton");
    Press("BuyNoAdsItemButton");
    Pay();
    CollectRewards();
    CloseAll();
    EXPECT_FALSE(Service<IVideoService>()->HasNoAdsActive());

    Press("MultiplyButton");
    Press("NoAdsItemInventoryWidget/UseButton");
    player->Wait(2);
    EXPECT_TRUE(Service<IVideoService>()->HasNoAdsActive());
    EXPECT_NEAR(Service<NoAdsItemsService>()->GetNoAdsTemporaryRemainingTime(), 7200, 10);
}

using Campaign = Shop;

TEST_F(Campaign, VideosStackTheirTimeUpToTheCapAndEarnOnePrizeADay) {
    Press("MultiplyButton");
    Press("CampaignVideo"); // The first is free.
    Ref<IVipCampaignService> campaign = Service<IVipCampaignService>();
    EXPECT_NEAR(campaign->GetVideoPowerUpTimeLeft(), 1800, 3);
    EXPECT_TRUE(player->Shows("2x"));
    for (int videos = 0; videos < 4; ++videos) {
        campaign->AddVideoPowerUpTime();
    }
    EXPECT_EQ(campaign->GetVideoPowerUpTimeLeft(), 7200);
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
    claim();
    EXPECT_EQ(Gems(), gemsWithPrize);

    campaign = nullptr;
    Relaunch(3600);
    EXPECT_NEAR(Service<IVipCampaignService>()->GetVideoPowerUpTimeLeft(), 3600, 60);
    EXPECT_TRUE(Service<IVipCampaignService>()->IsVideoPrizeLocked());
}

} // namespace
