#pragma once

#include "game/Game.h"

namespace engine {
class ParticleSystem;
}
namespace game {

class SceneObjectPool;

/// A burst of particles that goes back to the park's pool when it is over.
class ParticlePooleable : public Component {
public:
    static void Describe(Type<ParticlePooleable>& type);

    /// Under an inactive parent it neither plays nor returns by itself.
    void Play(const Ref<Node>& newParent, Vec3 localPosition);

    /// Goes back at once.
    void Dispose();

private:
    Routine ReturnWhenOver();

    Inject<SceneObjectPool> _pool;
    Ref<ParticleSystem> _particleSystem;
};

} // namespace game
