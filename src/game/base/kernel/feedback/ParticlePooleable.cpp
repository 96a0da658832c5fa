/*
 * Attaches the burst to a parent, plays it, and returns its node to the pool once the system's
 * duration has passed.
 */
#include "game/base/kernel/feedback/ParticlePooleable.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/base/kernel/pools/SceneObjectPool.h"

namespace game {

DESCRIBE(ParticlePooleable) {
    INJECT_ID(_pool, SceneObjectPool::GameplayId);
    FIELDS(_particleSystem);
}

void ParticlePooleable::Play(const Ref<Node>& newParent, Vec3 localPosition) {
    GetNode().SetParent(newParent);
    GetNode().SetLocalPosition(localPosition);
    // A return still pending from an earlier `Play` would otherwise take the node away in the
    // middle of this one.
    StopAllRoutines();
    if (GetNode().IsActiveInHierarchy()) {
        _particleSystem->Play();
        StartRoutine(ReturnWhenOver());
    }
}

void ParticlePooleable::Dispose() {
    StopAllRoutines();
    _pool->unloadObject(GetNode());
}

Routine ParticlePooleable::ReturnWhenOver() {
    co_await Seconds(_particleSystem->Duration());
    _pool->unloadObject(GetNode());
}

} // namespace game
