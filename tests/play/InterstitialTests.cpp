#include "backend/LocalServer.h"
#include "drive/library/Bot.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/video/VideoEvents.h"
#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/interstitials/IInterstitialEventsListener.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/ui/VideoRewardInfoWidget.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/PopupsSystem.h"
#include "support/StoreTest.h"

using namespace game;

namespace {

class Interstitials : public support::StoreTest {
protected:
    void SetUp() override {
        options.variables = {"SHOW_INTERSTITIAL=1", "min_interstitial_time=0"};
        Launch();
    }

    static void HaveBuiltTheRollerCoaster() {
        Service<MarketSystem>()->SetStatistic(QuestConstants::GetBuildStatistic("ROLLER_COASTER"), 1, true);
    }

    /// Sits through the ad, if one has come.
    bool SeesAnAd() {
        player->Wait(1);
        const bool isShowing = player->CanTap("CloseAdButton");
        if (isShowing) {
            player->Wait(9);
        }
        return isShowing;
    }

    bool ANewStageBringsAnAd() {
        Service<IInterstitialEventsListener>()->OnGeneratorVisualLevelUp();
        return SeesAnAd();
    }

    bool ClosingAMenuBringsAnAd() {
        Ui().ShowCollectionsMenu();
        player->Wait(1);
        player->Back();
        return SeesAnAd();
    }

    static void RunTimers(float seconds) { Service<IInterstitialsService>()->Tick(seconds); }
};

TEST_F(Interstitials, NoneComesAsTheGameIsSet) {
    options.variables = {"min_interstitial_time=0"};
    Relaunch();
    HaveBuiltTheRollerCoaster();
    Service<MarketSystem>()->CurrentEvolutionModel()->minTimeInterstitial = 0;
    RunTimers(2400);
    EXPECT_FALSE(ANewStageBringsAnAd());
    EXPECT_FALSE(ClosingAMenuBringsAnAd());
}

TEST_F(Interstitials, ARidesNewStageBringsOneAtADistanceFromTheLastAd) {
    HaveBuiltTheRollerCoaster();
    player->Wait(10);
    EXPECT_FALSE(ANewStageBringsAnAd());

    Service<MarketSystem>()->CurrentEvolutionModel()->minTimeInterstitial = 10;
    const int gems = Gems();
    Ui().ShowCollectionsMenu();
    EXPECT_TRUE(ANewStageBringsAnAd());
    EXPECT_EQ(Gems(), gems + 1);
    player->Wait(5);
    EXPECT_FALSE(Ui().GetMainMenu().GetVideoRewardInfoWidget().GetNode().IsActiveSelf());
    player->Back();
    EXPECT_FALSE(ANewStageBringsAnAd());

    Service<IMessageBus>()->Notify(RewardedVideo{});
    player->Wait(10);
    EXPECT_FALSE(ANewStageBringsAnAd());
    RunTimers(120);
    EXPECT_TRUE(ANewStageBringsAnAd());
}

TEST_F(Interstitials, AConstructionThatEndsInterruptsNobody) {
    HaveBuiltTheRollerCoaster();
    MarketSystem& market = *Service<MarketSystem>();
    market.CurrentEvolutionModel()->minTimeInterstitial = 0;
    market.AddMoneyAmount(1e6, "main", {});
    ASSERT_TRUE(market.TryToPurchaseStartConstruction("FERRIS_WHEEL"));
    Ui().ShowCollectionsMenu();
    ASSERT_TRUE(player->WaitUntil([this] { return LevelOf("FERRIS_WHEEL") == 1; }, 60));
    EXPECT_FALSE(SeesAnAd());
}

TEST_F(Interstitials, ClosingAMenuBringsOneWhenItsTimerHasRunOutUnlessThePlayerIsSpared) {
    RunTimers(2400);
    EXPECT_FALSE(ClosingAMenuBringsAnAd());
    HaveBuiltTheRollerCoaster();
    Ui().Popups->ShowErrorPopup();
    player->Wait(1);
    player->Back();
    EXPECT_FALSE(SeesAnAd());
    Service<TutorialSystem>()->SetTutorialActive(false);
    EXPECT_FALSE(ClosingAMenuBringsAnAd()) << "The greetings are not over.";
    Service<TutorialSystem>()->SetTutorialActive(true);
    Ui().ShowCollectionsMenu();
    player->Wait(1);
    Ui().HideTopMostMenu(Unowned([] { Ui().ShowStatsMenu(); }));
    EXPECT_FALSE(SeesAnAd()) << "Another menu has taken its place.";
    player->Back();
    EXPECT_TRUE(SeesAnAd());
    RunTimers(2300);
    EXPECT_FALSE(ClosingAMenuBringsAnAd());

    Service<UnaskedOffers>()->OnShown("ANY_SALE");
    RunTimers(2400);
    EXPECT_FALSE(ClosingAMenuBringsAnAd());
    player->Wait(90);
    EXPECT_TRUE(ClosingAMenuBringsAnAd());

    Service<IGalvoraInAppPurchaseAdapter>()->Purchase("no_ads_quality_seal_combo", {"TEST"}, {}, {});
    Pay();
    ASSERT_TRUE(Service<IVideoService>()->HasNoAdsActive());
    RunTimers(2400);
    EXPECT_FALSE(ClosingAMenuBringsAnAd());
}

TEST_F(Interstitials, NoneCoversTheMenuThatThePlayerIsLedTo) {
    HaveBuiltTheRollerCoaster();
    for (const int framesPerSecond : {30, 45, 60}) {
        player->SetWaitingFramesPerSecond(framesPerSecond);
        Press("StatsButtonWorld");
        RunTimers(2400);
        player->Tap("PlusButton");
        EXPECT_FALSE(SeesAnAd()) << framesPerSecond;
        EXPECT_TRUE(IsOpen("ShopMenu"));
        player->Back();
        EXPECT_TRUE(SeesAnAd());
    }
}

TEST_F(Interstitials, TheBotPlaysOnPastThem) {
    HaveBuiltTheRollerCoaster();
    Service<MarketSystem>()->CurrentEvolutionModel()->minTimeInterstitial = 10;
    const auto rewards = [this] { return player->Server().CountOf("User/AddPremium"); };
    drive::Bot bot(*player);
    EXPECT_TRUE(bot.PlayUntil([&] { return rewards() >= 2; }, 600)) << drive::Bot::DescribePark();
}

} // namespace
