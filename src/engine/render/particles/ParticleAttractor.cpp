/*
 * Draws the live particles of one particle system towards this component's node and raises an
 * event for every arrival. The late update converts the node's position into the space the
 * particles are stored in, then lets Pull move each particle and report whether it got there.
 * Survivors replace the system's list before the first event goes out.
 */
#include "engine/render/particles/ParticleAttractor.h"

#include "engine/core/Time.h"

namespace engine {
namespace {

constexpr float SecondsToFullSpeed = 0.45f;

} // namespace

DESCRIBE(ParticleAttractor) {
    FIELD_AS(_particleSystem, "particleSystem");
    FIELD_AS(_maxSpeed, "maxSpeed");
    FIELD_AS(_delay, "delay");
    FIELDS(onAttracted);
}

void ParticleAttractor::OnLateUpdate() {
    if (!_particleSystem || !_particleSystem->IsPlaying() || _maxSpeed <= 0) {
        return;
    }
    Vec3 target = GetNode().Position();
    if (!_particleSystem->_isInWorldSpace) {
        target = _particleSystem->GetNode().InverseTransformPoint(target);
    }

    std::vector<Particle> flying;
    for (Particle& particle : _particleSystem->_particles) {
        if (!Pull(particle, target)) {
            flying.push_back(particle);
        }
    }
    size_t arrivals = _particleSystem->_particles.size() - flying.size();
    _particleSystem->_particles = std::move(flying);

    // A listener may stop the system or switch this off, so the particles are settled first.
    for (size_t i = 0; i < arrivals && IsActiveAndEnabled(); ++i) {
        onAttracted.Invoke();
    }
}

bool ParticleAttractor::Pull(Particle& particle, Vec3 target) const {
    // With a lifetime of 2 and a delay of 0.25 the pull starts at age 0.5 and has its full
    // strength at 0.95.
    float pulledSeconds = particle.age - particle.lifetime * _delay;
    if (pulledSeconds <= 0) {
        return false;
    }
    float grip = Clamp01(pulledSeconds / SecondsToFullSpeed);
    float step = _maxSpeed * grip * Time::DeltaTime();
    // The particle's own motion dies away as the grip grows, and at full grip it is gone.
    particle.velocity *= 1 - grip;
    if (glm::distance(particle.position, target) <= step) {
        return true;
    }
    particle.position = MoveTowards(particle.position, target, step);
    return false;
}

} // namespace engine
