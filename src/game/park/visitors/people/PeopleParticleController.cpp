/*
 * Plays pooled effects at set places on a visitor's figure. Initialize turns the list of positions
 * into a map by effect name, PlayParticle takes an effect from the pool and looks its place up
 * there, and Dispose ends the effects found under the parent node. Initialize has to come first,
 * or the map is empty and effects play at the parent's origin.
 */
#include "game/park/visitors/people/PeopleParticleController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/feedback/ParticlePooleable.h"
#include "game/base/kernel/pools/SceneObjectPool.h"

namespace game {

DESCRIBE(ParticlePosition) {
    FIELDS(particleId, localPosition);
}

DESCRIBE(PeopleParticleController) {
    INJECT_ID(_pool, SceneObjectPool::GameplayId);
    FIELDS(_particleParent, _particlePositions);
}

void PeopleParticleController::Initialize() {
    // The exchange sets the flag and returns its old value, so a repeated call does nothing.
    if (std::exchange(_isInitialized, true)) {
        return;
    }
    for (const ParticlePosition& position : _particlePositions) {
        // If an id is listed twice, the later position wins.
        _particlePositionsDictionary.Set(position.particleId, position.localPosition);
    }
}

void PeopleParticleController::PlayParticle(const std::string& name) {
    if (!_pool) {
        Debug::LogError("_pool is null on PeopleParticleController.PlayParticle");
        return;
    }

    const Ref<Node> effect = _pool->getObject(name);
    if (effect && effect->IsActiveInHierarchy()) {
        effect->GetComponent<ParticlePooleable>()->Play(*_particleParent,
                                                        _particlePositionsDictionary.GetOr(name, Vec3(0)));
    }
}

void PeopleParticleController::Dispose() {
    // Inactive children are included, so effects are also found when the figure is switched off.
    for (const Ref<ParticlePooleable>& effect :
         _particleParent->GetComponentsInChildren<ParticlePooleable>(Inactive::Include)) {
        effect->Dispose();
    }
}

} // namespace game
