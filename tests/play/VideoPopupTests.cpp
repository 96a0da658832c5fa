/*
 * Plays the popups that offer something for a video: a booster, an investor's money or gems, and a
 * choice of reward. The tests open a popup through its service, watch or close the video, and
 * compare money, gems and the count of watched videos with earlier readings. Stuck or missing ads
 * are set on the ad kit, and refused rewards are queued on the local server. A video whose gems
 * were refused leaves a credit, which pays for the next offer without another video.
 */
#include "backend/LocalServer.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vans/MoneyVanStaticModel.h"
#include "game/park/visitors/vip/VIPHelicopter.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/kits/AdKit.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

constexpr double VideoSeconds = 18;

class VideoPopups : public support::PlayTest {
protected:
    void Settle() { player->Wait(1); }

    // Stays until the video has run its length. Tests that press the button alone either expect no
    // video or close it early.
    void WatchVideo() {
        Press("WatchVideoButton");
        player->Wait(VideoSeconds);
    }

    /// Lands investors until one brings money, and opens the offer. Answers what a video would pay.
    double MeetInvestor() {
        const Ref<VIPSystem> investors = Service<VIPSystem>();
        // What an investor brings is left to chance, so the one at hand is removed and another
        // landed until it is money. The popup opens only after the loop, for the investor that
        // stayed.
        do {
            investors->DestroyHelicopter();
            investors->CreateHelicopter();
            Settle();
        } while (investors->CurrentHelicopter()->HasGemsAsReward());
        Popups().ShowWatchVIPVideoPopup();
        Settle();
        return investors->CurrentHelicopter()->MoneyRewardAmount();
    }

    /// Takes the gems that are offered for a video, and is refused.
    void WatchInVain(const char* command) {
        // The video itself plays to the end; only the command that grants its gems is refused,
        // which leaves the player with a credit.
        player->Server().RefuseNext(command, 1);
        WatchVideo();
        EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup"));
        CloseMenus();
    }

    static PopupsSystem& Popups() { return *Service<PopupsSystem>(); }
    static int VideosWatched() { return Service<VideoAdSystem>()->TotalVideosWatched(); }
};

TEST_F(VideoPopups, ABoosterIsFreeOnceAndThenTakesAWholeVideo) {
    Launch();
    const Ref<BoostersSystem> boosters = Service<BoostersSystem>();
    Popups().ShowWatchVideoForShopsBoosterPopup();
    Settle();
    EXPECT_TRUE(player->Shows("Free"));
    Press("WatchVideoButton");
    EXPECT_TRUE(boosters->IsBoosterActive(BoosterType::Attractions));
    EXPECT_EQ(VideosWatched(), 0);
    // The free booster has to run out first, or the checks below could not tell it from a newly
    // granted one.
    ASSERT_TRUE(player->WaitUntil([&] { return !boosters->IsBoosterActive(BoosterType::Attractions); }, 400));

    Popups().ShowWatchVideoForShopsBoosterPopup();
    Settle();
    EXPECT_FALSE(player->Shows("Free"));
    Press("WatchVideoButton");
    // Closing the video early must earn nothing, so the booster stays off until a later one is
    // watched through.
    Press("CloseAdButton");
    EXPECT_FALSE(boosters->IsBoosterActive(BoosterType::Attractions));

    Popups().ShowWatchVideoForShopsBoosterPopup();
    WatchVideo();
    EXPECT_TRUE(boosters->IsBoosterActive(BoosterType::Attractions));
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(VideoPopups, AnInvestorPaysForAVideoAndLeavesWhenTurnedDown) {
    // Set ahead of Launch, because the game starts there with these options.
    options.variables = {"free_vips=0"};
    Launch();
    const double reward = MeetInvestor();
    const double before = Money();
    EXPECT_FALSE(player->CanTap("NoVideoButton"));
    WatchVideo();
    EXPECT_EQ(VideosWatched(), 1);
    // Compared as a share of the reward, so the tolerance grows with it: a reward of 1000 accepts
    // a gain of 900 to 1100.
    EXPECT_NEAR((Money() - before) / reward, 1, 0.1);

    MeetInvestor();
    // Held before the press, so that the check asks the investor who was turned down and not
    // whoever is current afterwards.
    const Ref<VIPHelicopter> helicopter = Service<VIPSystem>()->CurrentHelicopter();
    Press("BackButton");
    EXPECT_TRUE(helicopter->IsLeaving());
    // Still measured from before the first investor, so a payment from the second would push the
    // ratio well above 1.
    EXPECT_NEAR((Money() - before) / reward, 1, 0.2);
}

TEST_F(VideoPopups, AnInvestorWithoutAnAnswerIsOfferedAgainOnTheHud) {
    options.variables = {"free_vips=0"};
    Launch();
    Service<VIPSystem>()->CreateHelicopter();
    player->Wait(9);
    Service<VIPSystem>()->CurrentHelicopter()->OnClicked();
    Press("UpgradesShopButton");
    Service<UINavigationSystem>()->NavigateToGeneratorMenu("SHOOTING_GALLERY");
    player->Wait(3);
    CloseMenus();
    Press("VipRewardButton");
    Press("CloseAdButton");

    Popups().ShowWatchVIPVideoPopup();
    // Starts from the popup and goes on twice from the HUD. Each press needs the offer to have
    // returned after the video before it was closed early.
    for (const char* videoButton : {"WatchVideoButton", "VipRewardButton", "VipRewardButton"}) {
        Press(videoButton);
        Press("CloseAdButton");
    }
    EXPECT_FALSE(Service<VIPSystem>()->CurrentHelicopter()->IsLeaving());
}

TEST_F(VideoPopups, AnInvestorIsOfferedAgainWhenNoVideoCanCome) {
    options.variables = {"free_vips=0"};
    Launch();
    Service<VIPSystem>()->CreateHelicopter();
    player->Wait(9);
    platform::AdKit& ads = platform::AdKit::Default();
    ads.isStuck = true;
    // Another video is already under way and stuck, so the investor's cannot start; the button
    // must come back within 5 seconds.
    Service<IVideoService>()->ShowVideo("Visitors", {});
    Press("VipRewardButton");
    EXPECT_TRUE(player->WaitUntil([this] { return player->CanTap("VipRewardButton"); }, 5));

    // Now nothing is stuck, but no ad can be had either: the second reason for a video not to
    // come.
    ads.hasFill = ads.isStuck = false;
    player->Wait(20);
    ASSERT_FALSE(Service<IVideoService>()->IsVideoAvailable());
    Press("VipRewardButton");
    EXPECT_TRUE(player->WaitUntil([this] { return player->CanTap("VipRewardButton"); }, 5));
}

TEST_F(VideoPopups, UnderTheSwitchAnInvestorCannotBeTurnedDownButPaysLessWithoutAVideo) {
    options.variables = {"experience_vip_no_ads=true"};
    Launch();
    const double reward = MeetInvestor();
    player->Back();
    Settle();
    EXPECT_THAT(player->Menus(), ElementsAre("WatchVIPVideoPopup"));
    EXPECT_FALSE(player->CanTap("BackButton"));

    const double before = Money();
    Press("NoVideoButton");
    // Without a video the reward is divided: a divisor of 4 would pay 0.25 of it, give or take
    // 0.1.
    EXPECT_NEAR((Money() - before) / reward, 1 / Service<VIPSystem>()->NoVideoDivisor(), 0.1);
    EXPECT_EQ(VideosWatched(), 0);
}

TEST_F(VideoPopups, TheChosenRewardIsPaidAsItWasShown) {
    options.variables = {"free_vips=0"};
    Launch();
    const int gems = Gems();
    Service<VideoRewardChoiceService>()->ShowRewardChoice();
    Press("TokensButton");
    // The texts are read before the video, while the popup still shows its offer, and must contain
    // the very number of gems gained later.
    const List<std::string> shown = player->Texts();
    WatchVideo();
    EXPECT_GT(Gems(), gems);
    EXPECT_THAT(shown, testing::Contains(std::to_string(Gems() - gems)));

    const double money = Money();
    Service<VideoRewardChoiceService>()->ShowRewardChoice();
    Press("MoneyButton");
    WatchVideo();
    EXPECT_GT(Money() - money, 500);
    EXPECT_EQ(VideosWatched(), 2);
}

TEST_F(VideoPopups, OneWhoseGemsTheServerRefusesPaysForTheNext) {
    options.variables = {"free_vips=0"};
    Launch();
    const int gems = Gems();
    const Ref<VideoRewardChoiceService> choice = Service<VideoRewardChoiceService>();
    choice->ShowRewardChoice();
    Press("TokensButton");
    WatchInVain("User/AddPremium");
    choice->ShowRewardChoice();
    Press("TokensButton");
    // No wait for a video follows: the credit from the refused one pays at once, and the count of
    // watched videos stays at 1.
    Press("WatchVideoButton");
    EXPECT_GT(Gems(), gems);
    EXPECT_EQ(VideosWatched(), 1);

    // A probability below zero rules out cash, so the next investor is sure to bring gems.
    Service<MarketGameStaticModel>()->MoneyVans().At("VIP")->cashProbability = -1;
    Service<VIPSystem>()->CreateHelicopter();
    player->Wait(9);
    const int gemsBefore = Gems();
    Popups().ShowWatchVIPVideoPopup();
    WatchInVain("User/DroneClaim");
    EXPECT_EQ(Gems(), gemsBefore);
    Popups().ShowWatchVIPVideoPopup();
    Press("WatchVideoButton");
    EXPECT_GT(Gems(), gemsBefore);
    EXPECT_EQ(VideosWatched(), 2);
    // Two videos were watched in vain and two rewards came without one, so no credit may be left.
    EXPECT_FALSE(Service<VideoAdSystem>()->TakeOwedVideo());
}

} // namespace
} // namespace game
