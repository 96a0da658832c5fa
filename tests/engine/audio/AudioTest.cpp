#include "engine/audio/AudioPlayer.h"
#include "engine/audio/Score.h"
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/scene/Assets.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

class AudioTest : public testing::Test {
protected:
    AudioTest() {
        Content::Provide("sounds/test.xml", R"(<Sounds>
            <Sound name="test_fork" step="0.5"><Play release="0">A4:2</Play></Sound>
            <Sound name="test_high_fork" like="test_fork" transpose="12"/>
          </Sounds>)");
    }
};

TEST_F(AudioTest, PlaysByTheEnginesClockWithOrWithoutADevice) {
    const Ref<AudioPlayer> player = Node::Create("Speaker")->AddComponent<AudioPlayer>();
    player->clip = Assets::Load<AudioClip>("test_fork");
    player->pitch = 2;
    for (bool hasDevice : {false, true}) {
        if (hasDevice) {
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

TEST_F(AudioTest, ANoteHasItsPitch) {
    const std::vector<int16_t> samples = Assets::Load<AudioClip>("test_high_fork")->GetScore()->Synthesise();
    int waves = 0;
    for (size_t index = 1; index < samples.size(); ++index) {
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
        const auto silentEnd = std::find_if(samples.rbegin(), samples.rend(), isAudible) - samples.rbegin();
        EXPECT_LT(silentEnd, 1.2 * Score::SamplesPerSecond) << name;
    }
}

} // namespace
} // namespace engine
