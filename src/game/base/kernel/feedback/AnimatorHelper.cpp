/*
 * Starts and stops particle systems by their index in `_particles`, checking the index first, so
 * with an empty list the calls do nothing.
 */
#include "game/base/kernel/feedback/AnimatorHelper.h"

namespace game {

DESCRIBE(AnimatorHelper) {
    FIELDS(_particles);
    METHODS(PlayParticle, StopParticle, Hide, PlaySound);
}

void AnimatorHelper::PlayParticle(int index) {
    if (_particles.HasIndex(index)) {
        _particles[index]->Play();
    }
}

void AnimatorHelper::StopParticle(int index) {
    if (_particles.HasIndex(index)) {
        _particles[index]->Stop();
    }
}

} // namespace game
