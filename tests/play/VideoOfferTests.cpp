/*
 * Plays the offers that reward a player for watching videos: a spin that pays gems, and a campaign
 * that multiplies the market's income. The tests launch the park, press buttons by name and then
 * compare gems, simulated earnings or the campaign's own counts with what they noted beforehand. A
 * refusal is queued on the local server ahead of the press that sends the command, since it
 * applies to the next such call. Relaunching shows which rewards, debts and claims outlast the
 * session.
 */
#include "backend/LocalServer.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "support/OffersTest.h"

using namespace game;

namespace {

class VideoOffers : public support::OffersTest {
protected:
    VideoOffers() { showsSales = false; }

    // Looks the service up on each call, so that a test which relaunches asks the new session's
    // campaign and not the old one's.
    static IVipCampaignService& Campaign() { return *Service<IVipCampaignService>(); }

    void AwaitRewards() {
        player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, 60);
        CollectRewards();
    }
};

TEST_F(VideoOffers, ASuperVideoGivesASpinAndThenAWait) {
    LaunchOn(1, 14, 1);
    const int gems = Gems();
    Press("SuperVideoButton");
    Picture("SuperVideoOfferMenu");
    Press("WatchSuperVideoButton");
    AwaitRewards();
    EXPECT_EQ(Gems(), gems + 5);
    Picture("SuperVideoOfferMenuWaiting");
    EXPECT_FALSE(player->CanTap("WatchSuperVideoButton"));
    EXPECT_FALSE(player->CanTap("SkipVideoButton"));
}

TEST_F(VideoOffers, GemsStandInForTheSuperVideoAndASpinThatFailsStaysOwed) {
    LaunchOn(1, 14, 1);
    const int gems = Gems();
    Press("SuperVideoButton");
    Press("SkipVideoButton");
    Picture("SkipTheSuperVideo");
    const Ref<Node> prizes = Ui().CurrentMenu()->GetNode().FindDescendant("Previews");
    for (const Ref<Image>& picture : prizes->GetComponentsInChildren<Image>()) {
        EXPECT_TRUE(picture->GetSprite()) << picture->GetNode().Path();
    }
    // Queued only now, so that the purchase goes through and the spin it pays for is what fails.
    player->Server().RefuseNext("Spin", 1);
    Press("PurchaseConfirmationMenu/BuyButton");
    player->Wait(3);
    const int paid = gems - Gems();
    EXPECT_GT(paid, 0);
    EXPECT_THAT(player->Menus(), testing::ElementsAre("LabelPopup", "SuperVideoOfferMenu"));

    Relaunch();
    Press("SuperVideoButton");
    Picture("SuperVideoOfferMenuOwed");
    Press("OwedSpinButton");
    AwaitRewards();
    // The price was taken once and the owed spin was free: with 100 gems and a price of 20, this
    // expects 100 - 20 + 5 = 85.
    EXPECT_EQ(Gems(), gems - paid + 5);
    EXPECT_FALSE(player->CanTap("OwedSpinButton"));
}

TEST_F(VideoOffers, CampaignVideosDoubleTheIncomeAndFourOfThemGiveThePrize) {
    LaunchOn(1, 14, 0);
    // Simulates the next 1800 seconds of production without letting them pass, so the same half
    // hour can be compared with and without the campaign.
    const auto earnings = [] {
        const int now = ToInt(Time::UnixNow());
        return Market().SimulateMarketProduction(now, now + 1800, now).GetTotalProduction();
    };
    const double before = earnings();
    Press("MultiplyButton");
    for (int video = 0; video < 4; ++video) {
        // Checked ahead of each video, that is after 0, 1, 2 and 3 of them; only the fourth may
        // open the prize.
        EXPECT_FALSE(player->CanTap("ClaimCampaignPrizeButton"));
        Press("CampaignVideo");
        player->Wait(19);
    }
    EXPECT_NEAR(earnings() / before, 2, 0.05);
    Picture("CampaignPrizeReady");
    EXPECT_FALSE(player->CanTap("CampaignVideo")) << "Another would add nothing.";

    const int gems = Gems();
    Press("ClaimCampaignPrizeButton");
    CollectRewards();
    EXPECT_GT(Gems(), gems);
    EXPECT_TRUE(IsOpen("MarketingCampaignMenu"));
    EXPECT_FALSE(player->CanTap("ClaimCampaignPrizeButton"));
    Picture("CampaignPrizeTaken");
}

TEST_F(VideoOffers, ACampaignThatEndsWhileItsMenuIsOpenNoLongerCountsThere) {
    LaunchOn(1, 14, 0);
    Campaign().AddVideoPowerUpTime();
    const auto record = Campaign().GeneratePersistentData();
    // Leaves 5 seconds on the campaign: with 3600 left, the finish moves back by 3595. The wait of
    // 6 seconds below then passes it while the menu stays open.
    record->finishVideoPowerUpTimestamp -= Campaign().GetVideoPowerUpTimeLeft() - 5;
    Campaign().LoadPersistentData(record);
    Press("MultiplyButton");
    EXPECT_TRUE(player->Shows("2x"));
    player->Wait(6);
    EXPECT_FALSE(player->Shows("2x"));
    Picture("CampaignOver");
}

TEST_F(VideoOffers, TheStarCampaignResearchRaisesTheCampaignsMultiplier) {
    LaunchOn(1, 14, 0);
    const std::string research = ResearchesConstants::BONUS_GENEROUS_ADS;
    const auto record = New<ResearchesPersistentModel>();
    record->researches.Set(research, {research, 2});
    Service<IResearchesSystem>()->LoadPersistentData(record);

    const float bonus = Service<IResearchesSystem>()->GetResearchBonus(research);
    // With a bonus of zero the next check would hold even if the research were ignored.
    ASSERT_GT(bonus, 0);
    EXPECT_FLOAT_EQ(Campaign().GetVideoPowerUpMultiplier(), 2 * (1 + bonus));
}

TEST_F(VideoOffers, ADailyRewardOfTheCampaignCountsAsClaimedOnlyOnceItsGemsHaveCome) {
    LaunchOn(1, 14, 0);
    const auto watch = [this] {
        Press("CampaignVideo");
        player->Wait(19);
    };
    Press("MultiplyButton");
    watch();
    ASSERT_EQ(Campaign().UnclaimedRewardsAmount(), 2);

    const int gems = Gems();
    // Refuses the gems of the second video, so its reward must stay unclaimed. The third video
    // then earns it, and the 3 gems arrive once.
    player->Server().RefuseNext("User/AddPremium", 1);
    watch();
    EXPECT_EQ(Campaign().UnclaimedRewardsAmount(), 2);
    watch();
    Relaunch();
    EXPECT_EQ(Campaign().UnclaimedRewardsAmount(), 1);
    EXPECT_EQ(Gems(), gems + 3);

    Relaunch(24 * Hour);
    player->Wait(2);
    EXPECT_EQ(Campaign().UnclaimedRewardsAmount(), 3);
}

} // namespace
