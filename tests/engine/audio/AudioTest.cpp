/*
 * Plays small test sounds on the engine's clock and examines the samples, taken from the recorder
 * or straight from the score. The recorder has to be opened before playing, and each taking hands
 * over what was added since the last. Clicks are looked for as steep steps between neighbouring
 * samples, so a smooth wave's own slope serves as the measure.
 */
#include "engine/audio/AudioPlayer.h"
#include "engine/audio/Score.h"
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/scene/Assets.h"

#include <gtest/gtest.h>

#include <span>

namespace engine {
namespace {

class AudioTest : public testing::Test {
protected:
    AudioTest() {
        // The forks last one second, two steps of 0.5. Transposing counts in semitones: 12 up from
        // A4 at 440 Hz is 880 Hz, and 24 down is 110 Hz.
        Content::Provide("sounds/test.xml", R"(<Sounds>
            <Sound name="test_fork" step="0.5"><Play release="0">A4:2</Play></Sound>
            <Sound name="test_high_fork" like="test_fork" transpose="12"/>
            <Sound name="test_low_fork" like="test_fork" transpose="-24"/>
            <Sound name="test_drone" step="0.1" echo="0.5" loops="true"><Play release="0.1">-:2 A4:2</Play></Sound>
          </Sounds>)");
    }

    static Ref<AudioPlayer> Speaker(const std::string& clip) {
        const Ref<AudioPlayer> player = Node::Create("Speaker")->AddComponent<AudioPlayer>();
        player->clip = Assets::Load<AudioClip>(clip);
        return player;
    }

    /// The left ear's part of the recording.
    static std::vector<float> Heard() {
        const std::vector<float> both = Audio::TakeRecording().samples;
        std::vector<float> left;
        for (size_t index = 0; index < both.size(); index += 2) {
            left.push_back(both[index]);
        }
        return left;
    }

    /// The largest step from one sample to the next. A click is a large one.
    static float Steepest(const std::vector<float>& samples) {
        float steepest = 0;
        for (size_t index = 1; index < samples.size(); ++index) {
            steepest = std::max(steepest, std::abs(samples[index] - samples[index - 1]));
        }
        return steepest;
    }
};

TEST_F(AudioTest, PlaysByTheEnginesClockWithOrWithoutADevice) {
    const Ref<AudioPlayer> player = Speaker("test_fork");
    // At double pitch the one-second fork is over after 0.5 seconds, between the checks at 0.4 and
    // 0.6.
    player->pitch = 2;
    for (bool hasDevice : {false, true}) {
        if (hasDevice) {
            // OpenAL Soft looks at this variable when it starts up, so it is set before the device
            // is opened. The null driver needs no sound card.
            setenv("ALSOFT_DRIVERS", "null", 1);
            ASSERT_TRUE(Audio::OpenDevice());
        }
        player->isLooping = false;
        player->Play();
        Engine::Current().Run(0.4);
        EXPECT_TRUE(player->IsPlaying());
        Engine::Current().Run(0.2);
        EXPECT_FALSE(player->IsPlaying());

        player->isLooping = true;
        player->Play();
        Engine::Current().Run(2);
        EXPECT_TRUE(player->IsPlaying());
    }
    player->GetNode().SetActive(false);
    EXPECT_FALSE(player->IsPlaying());
}

TEST_F(AudioTest, ALoopStartsOverOnItsLastStepUnderItsOwnEcho) {
    ASSERT_TRUE(Audio::OpenRecorder());
    const Ref<AudioPlayer> player = Speaker("test_drone");
    player->isLooping = true;
    player->Play();
    Engine::Current().Run(1.5);

    const std::vector<float> heard = Heard();
    // One round is four steps of 0.1 seconds: two of rest, then two of the note.
    const size_t round = Score::SamplesPerSecond * 4 / 10;
    ASSERT_GT(heard.size(), 3 * round);
    float worst = 0;
    // This sets the second round against the first, so even the first must open with the echo
    // already in its rest.
    for (size_t index = round; index < heard.size(); ++index) {
        worst = std::max(worst, std::abs(heard[index] - heard[index - round]));
    }
    EXPECT_LT(worst, 0.01);
    // The first quarter of a round lies within the rest, so what is audible there can only be the
    // tail of the note.
    const std::span<const float> rest(&heard[round], round / 4);
    EXPECT_GT(std::ranges::max(rest), 0.02) << "The echo has been cut off";
    EXPECT_LT(Steepest(heard), 0.1);
}

TEST_F(AudioTest, StoppingPausingAndGoingOnDoNotClick) {
    ASSERT_TRUE(Audio::OpenRecorder());
    const Ref<AudioPlayer> player = Speaker("test_fork");
    player->Play();
    Engine::Current().Run(0.215); // Not at a crossing of zero.
    std::vector<float> heard = Heard();
    const float steepest = Steepest(heard);

    const auto expectNoClick = [&](const char* after) {
        Engine::Current().Run(0.15);
        // New samples are appended to the old ones so that the seam between them is measured too.
        std::ranges::copy(Heard(), std::back_inserter(heard));
        EXPECT_LT(Steepest(heard), 1.1f * steepest) << after;
    };
    Audio::SetPaused(true);
    expectNoClick("a pause");
    Audio::SetPaused(false);
    expectNoClick("going on");
    player->Stop();
    expectNoClick("a stop");
    // The check before this has already taken the samples in which the sound dies away, so what
    // comes now must be flat.
    Engine::Current().Run(0.1);
    EXPECT_EQ(Steepest(Heard()), 0);
}

TEST_F(AudioTest, ANoteSwellsWithoutSteps) {
    const std::vector<int16_t> samples = Assets::Load<AudioClip>("test_low_fork")->GetScore()->Synthesise();
    // A sine rises per sample by at most its height times 2 * Pi * frequency / rate. At 110 Hz
    // that is small, so a swell made of coarse steps would stand out against it.
    const float steepestOfWave = static_cast<float>(std::ranges::max(samples)) * 2 * Pi * 110 / Score::SamplesPerSecond;
    EXPECT_LT(Steepest({samples.begin(), samples.begin() + Score::SamplesPerSecond / 20}), 2 * steepestOfWave);
}

TEST_F(AudioTest, ANoteHasItsPitch) {
    const std::vector<int16_t> samples = Assets::Load<AudioClip>("test_high_fork")->GetScore()->Synthesise();
    int waves = 0;
    for (size_t index = 1; index < samples.size(); ++index) {
        // Counts the upward crossings of zero, one for each wave. One second at 880 Hz has about
        // 880 of them.
        waves += samples[index - 1] < 0 && samples[index] >= 0;
    }
    EXPECT_NEAR(waves, 880, 2);
    EXPECT_THROW(Assets::Load<AudioClip>("test_silence"), ContentError);
}

TEST_F(AudioTest, EverySoundCanBeHeardAndNoneEndsInALongSilence) {
    for (const std::string& name : AudioClip::Names()) {
        const std::vector<int16_t> samples = Assets::Load<AudioClip>(name)->GetScore()->Synthesise();
        const auto isAudible = [](int16_t sample) { return std::abs(sample) > 300; };
        EXPECT_GT(std::ranges::count_if(samples, isAudible), std::ssize(samples) / 5) << name;
        // Searching backwards gives the number of quiet samples at the end; for a sound with
        // nothing audible that is its full length.
        const auto silentEnd = std::find_if(samples.rbegin(), samples.rend(), isAudible) - samples.rbegin();
        EXPECT_LT(silentEnd, 1.2 * Score::SamplesPerSecond) << name;
    }
}

} // namespace
} // namespace engine
