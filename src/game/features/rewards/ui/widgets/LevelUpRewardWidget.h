#pragma once

#include "engine/tween/Tween.h"
#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace engine {
class Label;
class ParticleSystem;
} // namespace engine

namespace game {

class AudioSystem;

/// A reward whose bar runs towards a level, and which celebrates when it reaches one.
class LevelUpRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<LevelUpRewardWidget>& type);

protected:
    static constexpr float PunchSeconds = 0.25f;

    /// "Level 3".
    static std::string LevelText(int level);

    /// Has it swell and spring back.
    static void Punch(Node& node, float seconds);

    /// Lets the full bar sparkle, and waits for that to pass.
    void AppendBarEffect(const Sequence& sequence);
    void StopBarEffect();
    void CelebrateLevelUp(float seconds = PunchSeconds);

    Ref<Label> _currentLevelLabel;
    Ref<Label> _nextLevelLabel;

private:
    Inject<AudioSystem> _soundService;
    Ref<Node> _levelTab;
    Ref<ParticleSystem> _levelUpFx;
    Ref<ParticleSystem> _levelUpBarFx;
};

} // namespace game
