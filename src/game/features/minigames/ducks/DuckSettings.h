#pragma once

#include "game/Game.h"

namespace engine {
class Material;
class ParticleSystem;
class Sprite;
}

namespace game {

struct DuckConstants {
    // Kinds of the park's pool.
    static constexpr const char* DUCK_GAME_VIEW = "DucksMinigame";
    static constexpr const char* DUCK_SLOT_VIEW = "DuckSlot";
    static constexpr const char* DUCK_LINE_VIEW = "DuckLine";
    static constexpr const char* DUCK_BULLET_VIEW = "DuckBullet";

    static constexpr const char* SOUND_SHOOT_SUCCEED = "sound_minigame_correct_color";
    static constexpr const char* SOUND_EXPERIENCE = "sound_minigame_reward_experience";
    /// Each of these two is one of three, by chance.
    static std::string SOUND_SHOOT();
    static std::string SOUND_SHOOT_FAIL();
};

/// One colour of paint.
class ShotSettings : public virtual Object {
public:
    static void Describe(Type<ShotSettings>& type);

    Color color;
    Ref<Sprite> mark; ///< Tells it from the others without its colour.
    Ref<Sprite> splatter;
    Ref<Material> gunSilencerMaterial;
    Ref<ParticleSystem> shootFx;
    // These two are taken from the pool by their names.
    Ref<Node> failedFx;
    Ref<Node> succeedFx;
};

/// The paints of the ducks minigame: at least as many as its longest line has ducks.
class DuckSettings : public virtual Object {
public:
    static void Describe(Type<DuckSettings>& type);

    Array<Ref<ShotSettings>> shotSettings;
    /// An attempt after a miss is paid at its first shot, rather than at once.
    bool payOnShot = false;
};

} // namespace game
