#pragma once

#include "engine/render/particles/ParticleSystem.h"

namespace engine {

/// While it is enabled, pulls a system's particles to its own node, and swallows each one that arrives.
class ParticleAttractor : public Component {
public:
    static void Describe(Type<ParticleAttractor>& type);

    /// In the particles' units a second. At 0 nothing is pulled.
    float MaxSpeed() const { return _maxSpeed; }
    void SetMaxSpeed(float speed) { _maxSpeed = speed; }

    /// Raised once for each particle that arrives.
    Event<> onAttracted;

private:
    void OnLateUpdate() override;

    /// Returns whether the particle has arrived.
    bool Pull(Particle& particle, Vec3 target) const;

    Weak<ParticleSystem> _particleSystem;
    float _maxSpeed = 3200;
    float _delay = 0.25f; ///< The share of its life for which a particle flies free.
};

} // namespace engine
