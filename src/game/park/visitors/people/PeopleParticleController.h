#pragma once

#include "game/Game.h"

namespace game {

class SceneObjectPool;

/// Where over a visitor one kind of effect plays.
struct ParticlePosition {
    static void Describe(Type<ParticlePosition>& type);

    std::string particleId;
    Vec3 localPosition{};
};

/// Borrows a visitor's effects from the pool, and plays them on its figure.
class PeopleParticleController : public Component {
public:
    static constexpr const char* PAY_FX = "FX_Cash_main";
    static constexpr const char* ANGRY_FX = "FX_Warning1";
    static constexpr const char* ANGRY_OF_WAITING_FX = "FX_Warning2";
    static constexpr const char* SICK_FX = "FX_Warning3";
    static constexpr const char* RESPAWN_FROM_CABIN_FX = "FX_respawnFromCabin";

    static void Describe(Type<PeopleParticleController>& type);

    void Initialize();
    void PlayParticle(const std::string& name);

    /// Gives back those that are still playing.
    void Dispose();

private:
    Inject<SceneObjectPool> _pool;

    Ref<Node> _particleParent;
    Array<ParticlePosition> _particlePositions;

    Map<std::string, Vec3> _particlePositionsDictionary;
    bool _isInitialized = false;
};

} // namespace game
