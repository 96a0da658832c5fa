/*
 * Picks the names of the random shot sounds, and lists the fields by which the paint settings are
 * described.
 */
#include "game/features/minigames/ducks/DuckSettings.h"

#include "engine/render/Material.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"

namespace game {
namespace {

constexpr int SoundVariants = 3;

} // namespace

std::string DuckConstants::SOUND_SHOOT() {
    // The upper bound is exclusive: Range(1, 4) gives 1, 2 or 3.
    return fmt::format("sound_minigame_shoot_{}", Random::Range(1, SoundVariants + 1));
}

std::string DuckConstants::SOUND_SHOOT_FAIL() {
    return fmt::format("sound_minigame_fail_{}", Random::Range(1, SoundVariants + 1));
}

DESCRIBE(ShotSettings) {
    FIELDS(color, mark, splatter, gunSilencerMaterial, shootFx, failedFx, succeedFx);
}

DESCRIBE(DuckSettings) {
    FIELDS(shotSettings, payOnShot);
}

} // namespace game
