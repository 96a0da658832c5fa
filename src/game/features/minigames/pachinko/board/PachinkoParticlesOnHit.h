#pragma once

#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// An obstacle that sparkles when it is hit.
class PachinkoParticlesOnHit : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoParticlesOnHit>& type);

protected:
    void HandleEnterInternal(const Contact2D& contact) override;

private:
    List<Ref<ParticleSystem>> particleSystems;
    bool playWithChildren = true;
};

} // namespace game
