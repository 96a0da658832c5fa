/*
 * Sets off each listed particle effect when a contact enters.
 */
#include "game/features/minigames/pachinko/board/PachinkoParticlesOnHit.h"

#include "engine/render/particles/ParticleSystem.h"

namespace game {

DESCRIBE(PachinkoParticlesOnHit) {
    FIELDS(particleSystems, playWithChildren);
}

void PachinkoParticlesOnHit::HandleEnterInternal(const Contact2D& contact) {
    for (const Ref<ParticleSystem>& effect : particleSystems) {
        // The flag chooses between Play and one batch of BurstCount particles.
        playWithChildren ? effect->Play() : effect->Emit(effect->BurstCount());
    }
}

} // namespace game
