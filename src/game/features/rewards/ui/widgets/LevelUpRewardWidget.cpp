/*
 * Supplies the shared parts of a level-up: the sparkle on the full bar, the sound, the burst and
 * the swelling level tab. Derived widgets append the bar effect to their own sequence and call the
 * celebration after it.
 */
#include "game/features/rewards/ui/widgets/LevelUpRewardWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"

namespace game {

namespace {

constexpr float PunchScale = 1.1f;

} // namespace

DESCRIBE(LevelUpRewardWidget) {
    INJECT(_soundService);
    FIELDS(_currentLevelLabel, _nextLevelLabel, _levelTab, _levelUpFx, _levelUpBarFx);
}

std::string LevelUpRewardWidget::LevelText(int level) {
    return Localization::GetFormatted("UI_ISLAND_LEVEL", level);
}

void LevelUpRewardWidget::Punch(Node& node, float seconds) {
    // The node jumps to 1.1 and then shrinks. It ends at scale 1 whatever scale it had before, so
    // it suits nodes that normally stand at 1.
    node.SetLocalScale(Vec3(PunchScale));
    Tweens::Scale(node, 1, seconds);
}

void LevelUpRewardWidget::AppendBarEffect(const Sequence& sequence) {
    sequence.AppendCallback({this, [this] { _levelUpBarFx->Play(); }}).AppendInterval(_levelUpBarFx->LongestLifetime());
}

void LevelUpRewardWidget::StopBarEffect() {
    // Derived widgets call this when their sequence is killed, and the effect may already be gone
    // by then.
    if (_levelUpBarFx) {
        _levelUpBarFx->Stop();
    }
}

void LevelUpRewardWidget::CelebrateLevelUp(float seconds) {
    _soundService->Play("gacha_level_up");
    _levelUpFx->Play();
    Punch(*_levelTab, seconds);
}

} // namespace game
