/*
 * Plays the game with an audio recorder open and judges it by the clips that start, their gain and
 * the mixed samples. Taking a recording also empties it, so each check covers only the time since
 * the last take. The tests therefore throw away what came before, act, wait, and then take.
 * SoundTest opens the recorder in its set-up once the menus are closed, while the carnival test
 * has another fixture and opens it itself.
 */
#include "engine/audio/AudioClip.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/scene/Assets.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/RewardsMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/PeopleView.h"
#include "support/RotatingEventTest.h"

namespace game {
namespace {

/// Listens to the whole game.
class SoundTest : public support::PlayTest {
protected:
    void SetUp() override {
        options.variables = {"construction_time=false"};
        Launch();
        player->Wait(1);
        CloseMenus();
        // A fatal failure in the set-up keeps the test body from running, so no test listens
        // without a recorder.
        ASSERT_TRUE(Audio::OpenRecorder());
        player->Wait(0.5);
        // Throws away the sounds of the start and of the closing menus, which would otherwise
        // count for the test's first check.
        Audio::TakeRecording();
    }

    /// Since it was last asked.
    static bool Hears(const std::string& clip) {
        // The take empties the recording, so a second call only knows what sounded after the
        // first. To ask about several clips in the same stretch of time, take once and search the
        // result.
        return Audio::TakeRecording().sounds.Any([&](const Audio::Sound& sound) { return sound.clip == clip; });
    }

    // Counts the sounds that start within 0.05 seconds of each sound and returns the largest
    // count. Trying only windows that begin at a sound is enough, because the fullest window can
    // be moved to begin at its first sound. Starts at 0, 0.03 and 0.06 give 2, since no window
    // holds both the first and the last. An empty list gives 0.
    static int MostAtOnce(const List<Audio::Sound>& sounds) {
        constexpr double MomentSeconds = 0.05;
        int most = 0;
        for (const Audio::Sound& first : sounds) {
            most = std::max(most, sounds.CountIf([&](const Audio::Sound& sound) {
                return sound.start >= first.start && sound.start < first.start + MomentSeconds;
            }));
        }
        return most;
    }
};

TEST_F(SoundTest, ANewRideAndTheQuestsThatItCompletesDoNotDrownEachOther) {
    Service<MarketSystem>()->CurrentIslandModel()->money = 1e9;
    Service<MarketSystem>()->TryToLevelUpGenerator("FERRIS_WHEEL");
    player->Wait(5);
    // Taken once and kept, because all the checks below look at the same five seconds.
    const Audio::Recording heard = Audio::TakeRecording();
    const auto isHeard = [&](const char* clip) {
        return heard.sounds.Any([&](const Audio::Sound& sound) { return sound.clip == clip; });
    };
    EXPECT_TRUE(isHeard("fireworks"));
    EXPECT_TRUE(isHeard("unlock") || isHeard("quest_complete"));
    EXPECT_LE(MostAtOnce(heard.sounds), 2);
    // A sample at exactly 1 already counts as clipped, hence the strict comparison.
    EXPECT_LT(std::ranges::max(heard.samples), 1) << "It clips";
}

TEST_F(SoundTest, EachButtonClicksAndVisitorsWhoAreCountedAreNotHeard) {
    player->Wait(60);
    // This check also empties the recording, so the click below can only come from the press that
    // follows.
    EXPECT_FALSE(Hears("whoosh")) << "A quest counts the players at the Shooting Gallery";
    Press("Gems/PlusButton");
    EXPECT_TRUE(Hears(Sounds::Click));
}

TEST_F(SoundTest, AHeldButtonOnlyTicks) {
    constexpr double HoldSeconds = 3;
    const Ref<MarketSystem> market = Service<MarketSystem>();
    market->CurrentIslandModel()->money = 1e15;
    const auto expectTicks = [&](const char* button) {
        // Lets the sounds of the opening menu pass before they are thrown away, so that only the
        // hold is counted.
        player->Wait(2);
        Audio::TakeRecording();
        player->Hold(button, HoldSeconds);
        const List<Audio::Sound> sounds = Audio::TakeRecording().sounds;
        const auto count = [&](const char* clip) {
            return sounds.CountIf([&](const Audio::Sound& sound) { return sound.clip == clip; });
        };
        EXPECT_EQ(count(Sounds::Click), 0) << button;
        // Twelve ticks in three seconds means at least four a second.
        EXPECT_GE(count(Sounds::Tick), 12) << button << ": the other sounds leave no room for them";
        CloseMenus();
    };
    // The menu has to be open before expectTicks, which closes it again at its end. Each button
    // thus needs its own menu opened first.
    Service<GalvoraUISystem>()->ShowParkingMenu(*market->parkingController());
    expectTicks("UpgradeParkingButton");
    Service<GalvoraUISystem>()->ShowEntryMenu();
    expectTicks("UpgradeLaneButton");
}

TEST_F(SoundTest, ANewIslandsMusicBeginsOnce) {
    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    player->Wait(40);
    // Songs that start almost silent are left out. The list must then match in order and length,
    // so a song that began twice would add an entry and fail.
    const List<Audio::Sound> songs = Audio::TakeRecording().sounds.Where(
        [](const Audio::Sound& sound) { return Contains(sound.clip, "music") && sound.gain > 0.1f; });
    EXPECT_THAT(songs.Select([](const Audio::Sound& song) { return song.clip; }),
                testing::ElementsAre("prestige_music", testing::StartsWith("water_music")));
}

TEST_F(SoundTest, AfterABallTheTunesTakeTurnsAgain) {
    Service<IRewardsUIService>()->ShowRewards({New<GachaPrizesModel>("RESOURCES", "gems", 5)}, {},
                                              eRewardsMenuType::GACHA_BALL);
    player->Wait(6);
    EXPECT_TRUE(Hears("ball_burst"));
    Press("TapArea", 3);
    CloseMenus();
    // Drops what was heard up to here, so a market tune from before the ball cannot satisfy the
    // last check.
    Audio::TakeRecording();
    player->Wait(100); // Longer than any tune.
    EXPECT_TRUE(Audio::TakeRecording().sounds.Any(
        [](const Audio::Sound& sound) { return sound.clip.starts_with("market_music"); }));
}

TEST_F(SoundTest, WhatAlsoPlaysElsewhereIsHeardAfterABall) {
    const GachaPrizes prizes{New<GachaPrizesModel>("RESOURCES", "gems", 5)};
    Service<IRewardsUIService>()->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
    player->Wait(6);
    Press("TapArea", 3);
    CloseMenus();
    Audio::TakeRecording();
    for (const char* clip : {Sounds::GachaLevelUp, Sounds::StarsComplete, Sounds::BallOpen, "machine_appears_popup"}) {
        Service<AudioSystem>()->Play(clip);
        player->Wait(0.1);
        // Taken anew for each clip. The gain is checked too, because a clip that starts but is
        // turned down would still be in the list.
        const List<Audio::Sound> sounds = Audio::TakeRecording().sounds;
        EXPECT_TRUE(sounds.Any([&](const Audio::Sound& sound) { return sound.clip == clip && sound.gain > 0.5f; }))
            << clip;
    }
}

TEST_F(SoundTest, TheTillsOfACrowdRingOneAfterAnother) {
    const Ref<AudioPlayer> till = Node::Create("Till")->AddComponent<AudioPlayer>();
    // Sixty rings 0.02 seconds apart span about 1.2 seconds and share one player, yet at most
    // three may sound.
    for (int visitor = 0; visitor < 60; ++visitor) {
        PeopleView::RingTill(*till, Assets::Load<AudioClip>("cash_register_1"));
        player->Wait(0.02);
    }
    EXPECT_LE(Audio::TakeRecording().sounds.CountIf(
                  [](const Audio::Sound& sound) { return sound.clip.starts_with("cash_register"); }),
              3);
}

class CarnivalSoundTest : public support::RotatingEventTest {};

TEST_F(CarnivalSoundTest, AQuestRingsWhenItCanBeClaimed) {
    // A fatal failure inside Enter only returns from Enter, so this wrapper is what ends the test
    // as well.
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_TRUE(Audio::OpenRecorder());
    player->Wait(1);
    const auto quests = Quests().Quests().Where([](const auto& each) { return each->Model()->IsActive(); });
    // With no active quest the loop would check nothing and the test would pass.
    ASSERT_FALSE(quests.IsEmpty());
    for (const auto& quest : quests) {
        Audio::TakeRecording();
        const RotatingEventQuestData& data = quest->Model()->QuestData();
        Market().AddToStatistic(data.goalParameter, data.goalValue, /*ignoreEvent=*/true);
        player->Wait(0.5);
        const bool hasRung =
            Audio::TakeRecording().sounds.Any([](const Audio::Sound& sound) { return sound.clip == "quest_complete"; });
        // Works both ways: a premium quest must stay silent, and any other must ring.
        EXPECT_EQ(hasRung, !quest->Model()->IsPremium()) << data.goalParameter;
    }
}

} // namespace
} // namespace game
