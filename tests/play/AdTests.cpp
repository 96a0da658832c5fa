/*
 * Plays the park against a placeholder ad kit and checks what videos, interstitials and banners
 * pay, pause and log. Tests set the behaviour of AdKit::Default(), ask for an ad with NoteAnswer
 * as the callback and let time pass through player. They then compare the collected answers, the
 * game's services and the lines in KitLog. Answers pile up over a whole test, so later
 * expectations repeat the earlier ones.
 */
#include "backend/LocalServer.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/kits/AdKit.h"
#include "platform/kits/KitLog.h"
#include "platform/kits/KitScreens.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using platform::AdKit;
using platform::KitLog;
using testing::ElementsAre;

class AdPlay : public support::PlayTest {
protected:
    Action<bool> NoteAnswer() {
        return Unowned([this](bool isShown) { answers.Add(isShown); });
    }

    // Returns a second after asking, while an ordinary video is still running, so a test can act
    // during it. Tests count that second when they wait for the end.
    void ShowVideo() {
        ASSERT_TRUE(Service<IVideoService>()->IsVideoAvailable());
        Service<IVideoService>()->ShowVideo("Visitors", NoteAnswer());
        player->Wait(1);
    }

    List<bool> answers;
};

TEST_F(AdPlay, AFinishedVideoPaysAndTheParkIsPausedMeanwhile) {
    Launch();
    AdKit::Default().revenuePerAd = 0.012;
    ShowVideo();
    // With the second in ShowVideo this is 14 seconds in, and the video still runs. The 4 seconds
    // below take it to 18, past its end.
    player->Wait(13);
    EXPECT_FALSE(Service<GameplaySystem>()->IsRunning());
    EXPECT_TRUE(answers.IsEmpty());

    player->Wait(4);
    EXPECT_THAT(answers, ElementsAre(true));
    EXPECT_TRUE(Service<GameplaySystem>()->IsRunning());
    EXPECT_FALSE(player->Shows("Popcorn"));
    EXPECT_EQ(player->Server().CountOf("ProgressGoal/AdViewed"), 1);
    EXPECT_EQ(KitLog::Lines(R"(events.SendDesign ["Saw:applovin:Visitors:VIDEO"])").Count(), 1);
    EXPECT_THAT(KitLog::Lines(R"(analytics.LogEvent ["ad_watch")"),
                ElementsAre(testing::HasSubstr(R"({"currency":"USD","value":0.012,)")));

    Relaunch();
    EXPECT_EQ(Service<VideoAdSystem>()->VideosWatchedToday(), 1);
    // A day later the count of the day starts again from zero, while the total and the revenue
    // stay.
    Relaunch(24 * 60 * 60);
    EXPECT_EQ(Service<VideoAdSystem>()->VideosWatchedToday(), 0);
    EXPECT_EQ(VideoAdSystem::TotalVideosWatched(), 1);
    EXPECT_THAT(KitLog::Lines("attribution.SetAdditionalData").Last(), testing::HasSubstr(R"("ads_viewed":"1")"));
    EXPECT_FLOAT_EQ(Service<IVideoService>()->AdRevenue(), 0.012f);
}

TEST_F(AdPlay, WhatAVideoHasBroughtOutlastsAKill) {
    constexpr const char* Points = "discovery_points";
    Launch();
    // Adds nothing if the video was not earned, so the points show that the answer was a good one.
    const auto reward = [](bool isEarned) { Service<ICurrenciesSystem>()->Add(Points, isEarned ? 500 : 0, {"TEST"}); };
    Service<IVideoService>()->ShowVideo("Visitors", Unowned(reward));
    player->Wait(18);
    ASSERT_GE(Service<ICurrenciesSystem>()->GetAmount(Points), 500);

    options.steppedClockStart = Time::UnixNow() + 5;
    // Drops the running game without quitting it first, so the points have to be in the save
    // already. The new clock begins five seconds after the old one.
    player.reset();
    Launch();
    EXPECT_GE(Service<ICurrenciesSystem>()->GetAmount(Points), 500);
}

TEST_F(AdPlay, AVideoThatIsClosedEarlyFailsToAppearOrEndsTooSoonPaysNothing) {
    Launch();
    ShowVideo();
    // The lock names another button, yet the one that closes the ad still has to work.
    Service<TutorialSystem>()->LockInput("ShopButton"); // A tutorial has begun behind it.
    player->Tap("CloseAdButton");
    player->Wait(1);
    Service<TutorialSystem>()->UnlockInput();
    EXPECT_EQ(Service<VideoAdSystem>()->TotalVideosWatched(), 0);
    EXPECT_TRUE(Service<GameplaySystem>()->IsRunning());

    AdKit::Default().canDisplay = false;
    ShowVideo();
    // The check is off while a video shows, and one that fails to appear has to turn it on again
    // as well.
    EXPECT_FALSE(Service<RestartManager>()->IsInactivityCheckDisabled());

    AdKit::Default().canDisplay = true;
    ShowVideo();
    // Reports a reward about a second into the video. Closed this early, it still must not pay.
    AdKit::Default().EventsOf(platform::AdFormat::Rewarded).rewardReceived.Invoke(std::nullopt);
    player->Tap("CloseAdButton");
    player->Wait(1);
    EXPECT_THAT(answers, ElementsAre(false, false, false));
}

TEST_F(AdPlay, AVideosEndLeavesAParkPausedThatATutorialHasPaused) {
    Launch();
    ShowVideo();
    // A second pause, on top of the video's own. Closing the ad may lift only its own, and the
    // single Resume below has to be enough to start the park again.
    Service<GameplaySystem>()->Pause();
    player->Tap("CloseAdButton");
    player->Wait(1);
    EXPECT_FALSE(Service<GameplaySystem>()->IsRunning());
    Service<GameplaySystem>()->Resume();
    EXPECT_TRUE(Service<GameplaySystem>()->IsRunning());
}

TEST_F(AdPlay, AVideoCoversItsMenuFromTouchesAndTheBackKey) {
    Launch();
    player->Wait(30);
    // An hour away brings up the welcome menu, whose video button the test needs.
    player->Away(3600);
    ASSERT_TRUE(player->WaitUntil([this] { return player->CanTap("VideoButton"); }, 20));
    player->Wait(2);
    player->Tap("VideoButton");
    player->Wait(2);
    EXPECT_THAT(player->Controls().Select([](const auto& control) { return control.name; }),
                ElementsAre("CloseAdButton"));
    // The back key may close neither the ad nor the menu beneath it. That the video went on is
    // shown by its being counted at the end.
    player->Back();
    player->Wait(2);
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu"));

    player->Wait(20);
    EXPECT_TRUE(player->CanTap("ContinueButton"));
    EXPECT_EQ(Service<VideoAdSystem>()->TotalVideosWatched(), 1);
}

TEST_F(AdPlay, AnAdThatNeverComesLeavesNothingWaitingAndOneThatComesAfterAllPaysForTheNext) {
    Launch();
    AdKit::Default().isStuck = true;
    ShowVideo();
    player->Wait(10);
    // The video is given up after some 11 seconds with a refusal, so that whoever asked is not
    // left waiting.
    EXPECT_THAT(answers, ElementsAre(false));
    player->Away(3600);
    EXPECT_TRUE(player->WaitUntil([this] { return player->Menus().Contains("WelcomeBackMenu"); }, 20));

    AdKit::Default().isStuck = false;
    player->Wait(20);
    ShowVideo();
    // The late ad pays for this second request after only a second, and the count below shows that
    // no new ad was asked for. The third request is the one that leads to a second Show.
    EXPECT_THAT(answers, ElementsAre(false, true));
    EXPECT_EQ(KitLog::Lines("ads.Show").Count(), 1);
    ShowVideo();
    player->Wait(17);
    EXPECT_THAT(answers, ElementsAre(false, true, true));
    EXPECT_EQ(KitLog::Lines("ads.Show").Count(), 2);
}

TEST_F(AdPlay, AnAdThatVanishesWithoutAWordLetsTheParkGoOn) {
    Launch();
    ShowVideo();
    // Removes the ad without its being closed, so the game has to notice by itself and answer with
    // a refusal.
    Destroy(Scenes::FindComponent<platform::PlaceholderAd>()->GetNode());
    player->Wait(11);
    EXPECT_THAT(answers, ElementsAre(false));
    EXPECT_TRUE(Service<GameplaySystem>()->IsRunning());
    EXPECT_TRUE(Service<IVideoService>()->IsVideoAvailable());
}

TEST_F(AdPlay, AnOrderThatNamesOnlyNetworksWithoutAnAdapterLeavesNothingWaiting) {
    Launch();
    const auto showVideoInOrder = [this](const Array<std::string>& networks) {
        Service<MarketGameStaticModel>()->GetConfiguration()->video_ad_providers_order = networks;
        // Initialized again so that the changed order takes effect.
        Service<VideoAdSystem>()->Initialize();
        ShowVideo();
    };
    showVideoInOrder({"IronSource", "Flurry"});
    EXPECT_THAT(answers, ElementsAre(false));
    showVideoInOrder({"IronSource", "AppLovinMax"});
    player->Wait(16);
    EXPECT_THAT(answers, ElementsAre(false, true));
}

TEST_F(AdPlay, WithoutFillTheLoadsAreRetriedEverLater) {
    Start();
    AdKit::Default().hasFill = false;
    player->Ready();
    const auto awaitLoad = [this](int number) {
        const double start = Time::SinceStart();
        const auto hasLoaded = [number] { return KitLog::Lines("ads.Load").Count() >= number; };
        // The log is searched only on each sixth frame, and rounding to whole seconds hides the
        // small delay. The limit of 100 seconds lies above the longest delay expected, 64, so a
        // load that never comes gives a number that fails the comparison.
        player->WaitUntil([&] { return Time::FrameCount() % 6 == 0 && hasLoaded(); }, 100);
        return RoundToInt(Time::SinceStart() - start);
    };

    // The first load is lost in the park's start, so the delays are timed anew from a success.
    AdKit::Default().hasFill = true;
    ASSERT_TRUE(player->WaitUntil([] { return Service<VideoAdSystem>()->IsVideoAvailable(); }, 20));
    AdKit::Default().hasFill = false;
    // Uses up the one ad that was loaded. From here on the loads fail, and the delays start from
    // the shortest.
    ShowVideo();
    player->Tap("CloseAdButton");

    List<int> delays;
    for (int loads = KitLog::Lines("ads.Load").Count(); delays.Count() < 7;) {
        // Waits for one load more than the log held so far. Each delay doubles the last, from 2
        // seconds up to 64, where it stays.
        delays.Add(awaitLoad(++loads));
    }
    EXPECT_THAT(delays, ElementsAre(2, 4, 8, 16, 32, 64, 64));
    EXPECT_FALSE(Service<IVideoService>()->IsVideoAvailable());
    EXPECT_EQ(KitLog::Lines(R"(events.SendDesign ["NoVideos:Statistics:VIDEO"])").Count(), 1);
}

TEST_F(AdPlay, InterstitialsKeepTheirDistanceAndBannersFollowTheirSwitch) {
    options.variables = {"SHOW_INTERSTITIAL=1", "SHOW_BANNER=1", "min_interstitial_time=20"};
    Launch();
    const Ref<VideoAdSystem> ads = Service<VideoAdSystem>();
    ads->ShowInterstitial("test", NoteAnswer());
    player->Wait(20);
    ads->ShowInterstitial("test", NoteAnswer());
    player->Wait(8);
    ads->ShowInterstitial("test", NoteAnswer());
    // The first comes too soon after the start, the second after 20 seconds is shown, and the
    // third comes only 8 seconds after that.
    EXPECT_THAT(answers, ElementsAre(false, true, false));

    ads->ShowBanner("test", EBannerPosition::TOP);
    player->Wait(1);
    EXPECT_TRUE(player->Shows("a banner"));
    ads->HideBanner();
    player->Wait(1);
    EXPECT_FALSE(player->Shows("a banner"));
}

TEST_F(AdPlay, MilestonesCatchUpOneAVideo) {
    Launch();
    Service<VideoAdSystem>()->SetTotalVideosWatched(12);
    // Running totals, not counts for each call. Twelve videos have passed two milestones: the
    // first two calls send one each, and the third finds none left.
    for (const int sent : {1, 2, 2}) {
        Service<VideoAdSystem>()->UpdateRewardedsValues(0);
        EXPECT_EQ(KitLog::Lines(R"(attribution.SendEvent ["ad_watched_)").Count(), sent);
    }
}

TEST_F(AdPlay, GemsSkipAPremiumVideo) {
    Launch();
    const int gems = Gems();
    Service<IVideoService>()->PayToSkipPremiumVideo("GACHA_SUPER_VIDEO", NoteAnswer());
    player->Wait(3);
    EXPECT_THAT(answers, ElementsAre(true));
    EXPECT_LT(Gems(), gems);
    // The reward came from the gems alone, and no ad was shown for it.
    EXPECT_TRUE(KitLog::Lines("ads.Show").IsEmpty());
}

} // namespace
} // namespace game
