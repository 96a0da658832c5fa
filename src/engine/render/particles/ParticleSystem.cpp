/*
 * Simulates sprite particles on the CPU. Play, Stop, Pause and Clear change the state of a whole
 * family of systems, and the frame update of each system acts on that state: it ages and moves the
 * particles, drops the expired ones, then emits new ones from the burst and the rate. Size and
 * colour are worked out anew from the starting values at every step, so they never accumulate
 * errors. Drawing happens elsewhere, from the particle list and ToWorld.
 */
#include "engine/render/particles/ParticleSystem.h"

#include "engine/core/Time.h"
#include "engine/render/ActiveList.h"

namespace engine {
namespace {

constexpr int MostParticles = 2000;
constexpr float PopInSeconds = 0.08f;

float Draw(Vec2 range) {
    return Random::Range(range.x, range.y);
}

} // namespace

DESCRIBE(ParticleSystem) {
    FIELD_AS(_sprite, "sprite");
    FIELD_AS(_duration, "duration");
    FIELD_AS(_isLooping, "loop");
    FIELD_AS(_playsOnEnable, "playOnEnable");
    FIELD_AS(_burst, "burst");
    FIELD_AS(_rate, "rate");
    FIELD_AS(_lifetime, "lifetime");
    FIELD_AS(_speed, "speed");
    FIELD_AS(_size, "startSize");
    FIELD_AS(_spin, "spin");
    FIELD_AS(_endSize, "endSize");
    FIELD_AS(_fade, "fade");
    FIELD_AS(_startColor, "startColor");
    FIELD_AS(_colors, "colors");
    FIELD_AS(_direction, "direction");
    FIELD_AS(_spread, "spread");
    FIELD_AS(_radius, "radius");
    FIELD_AS(_area, "area");
    FIELD_AS(_gravity, "gravity");
    FIELD_AS(_drag, "drag");
    FIELD_AS(_isAdditive, "additive");
    FIELD_AS(_isInWorldSpace, "worldSpace");
    type.Field("material", &ParticleSystem::_material, false);
    METHODS(Play, Pause, Clear, Emit);
    type.Method("Stop", &ParticleSystem::StopEmitting);
}

void ParticleSystem::Play() {
    for (const Ref<ParticleSystem>& system : Family()) {
        // The exchange stands first so that the pause flag is cleared even on a system that has
        // nothing left to resume. A resumed system keeps its time and gets no new burst.
        bool isResuming = std::exchange(system->_isPaused, false) && system->IsAlive();
        // Playing a loop that already runs changes nothing, while a single run starts again from
        // time 0 with another burst.
        bool isLoopRunning = system->_isLooping && system->_isEmitting;
        if (!isResuming && !isLoopRunning) {
            system->_isEmitting = true;
            system->_isBurstDue = true;
            system->_time = 0;
        }
    }
}

void ParticleSystem::Stop(StopBehavior behavior) {
    for (const Ref<ParticleSystem>& system : Family()) {
        system->_isEmitting = false;
        system->_isPaused = false;
    }
    if (behavior == StopBehavior::StopEmittingAndClear) {
        Clear();
    }
}

void ParticleSystem::Pause() {
    for (const Ref<ParticleSystem>& system : Family()) {
        system->_isPaused = true;
    }
}

void ParticleSystem::Clear() {
    for (const Ref<ParticleSystem>& system : Family()) {
        system->_particles.clear();
    }
}

void ParticleSystem::Emit(int count) {
    // The limit holds for each system, and whatever exceeds it is dropped rather than postponed.
    for (int i = 0; i < count && std::ssize(_particles) < MostParticles; ++i) {
        // A step of zero seconds moves nothing but sets the size and colour, which would otherwise
        // keep their defaults until the next update.
        Advance(_particles.emplace_back(NewParticle()), 0);
    }
}

Mat4 ParticleSystem::ToWorld() const {
    return _isInWorldSpace ? Mat4(1) : GetNode().LocalToWorld();
}

void ParticleSystem::OnCreate() {
    ActiveList<ParticleSystem>::Add(*this);
}

void ParticleSystem::OnEnable() {
    if (_playsOnEnable) {
        _isEmitting = true;
        _isBurstDue = true;
        _time = 0;
    }
}

void ParticleSystem::OnDisable() {
    _particles.clear();
    _isEmitting = false;
    _isPaused = false;
}

void ParticleSystem::OnUpdate() {
    if (!IsPlaying()) {
        return;
    }
    float seconds = Time::DeltaTime();
    for (Particle& particle : _particles) {
        Advance(particle, seconds);
    }
    // Expired particles go before new ones come, which frees room under the limit. New ones are
    // not aged in the frame of their birth.
    std::erase_if(_particles, [](const Particle& particle) { return particle.age >= particle.lifetime; });
    if (_isEmitting) {
        EmitFor(seconds);
    }
}

List<Ref<ParticleSystem>> ParticleSystem::Family() const {
    return GetNode().GetComponentsInChildren<ParticleSystem>();
}

void ParticleSystem::EmitFor(float seconds) {
    if (std::exchange(_isBurstDue, false)) {
        Emit(_burst);
    }
    // The fraction is carried over so that low rates work at any frame length. At 50 a second and
    // frames of 0.016 seconds, 0.8 is owed after the first frame and none appears; after the
    // second 1.6 is owed, one appears and 0.6 remains.
    _owedParticles += _rate * seconds;
    int due = FloorToInt(_owedParticles);
    _owedParticles -= due;
    Emit(due);

    _time += seconds;
    // A loop gets a new burst in the update after each wrap. A single run stops emitting here,
    // though its live particles carry on.
    if (_time >= _duration) {
        _time = 0;
        _isEmitting = _isLooping;
        _isBurstDue = true;
    }
}

void ParticleSystem::Advance(Particle& particle, float seconds) const {
    particle.age += seconds;
    particle.velocity.y -= _gravity * seconds;
    // The exponential makes the slowdown independent of the frame length, since two half steps
    // multiply to the same factor as a whole one.
    particle.velocity *= std::exp(-_drag * seconds);
    particle.position += particle.velocity * seconds;
    particle.rotation += particle.spin * seconds;

    float progress = Clamp01(particle.age / particle.lifetime);
    // With a fade of 0.3 and a lifetime of 2, a particle is opaque until age 1.4 and half
    // transparent at 1.7. The test avoids dividing by a fade of zero.
    float opacity = _fade > 0 ? Clamp01((1 - progress) / _fade) : 1;
    // A particle is born at 40% of its size and has 70% after 0.04 seconds, on top of the slower
    // change towards the end size.
    particle.size = particle.startSize * Lerp(1.0f, _endSize, progress) * Lerp(0.4f, 1, particle.age / PopInSeconds);
    particle.color = particle.startColor.WithAlpha(particle.startColor.a * opacity);
}

Particle ParticleSystem::NewParticle() const {
    Particle particle;
    // In a menu the square root spreads the starting points evenly over a disc: a quarter of them
    // fall within half the radius, which holds a quarter of the area.
    particle.position = RandomDirection(180) * _radius * std::sqrt(Random::Value());
    particle.position += _area * (Vec3{Random::Value(), Random::Value(), Random::Value()} - 0.5f);
    particle.velocity = RandomDirection(_spread);
    particle.velocity *= Draw(_speed);
    // The lower bound keeps the division by the lifetime in Advance valid.
    particle.lifetime = std::max(Draw(_lifetime), 1e-3f);
    particle.startSize = Draw(_size);
    particle.spin = Draw(_spin);
    particle.rotation = particle.spin != 0 ? Random::Range(0.0f, 360.0f) : 0;
    particle.startColor = _colors.IsEmpty() ? _startColor : _startColor * _colors[Random::Range(0, _colors.Count())];
    // These particles are converted once, at birth, and ignore later moves of the node. The 1 lets
    // the node's position affect the point, and the 0 keeps it out of the velocity.
    if (_isInWorldSpace) {
        const Mat4& toWorld = GetNode().LocalToWorld();
        particle.position = toWorld * Vec4(particle.position, 1);
        particle.velocity = toWorld * Vec4(particle.velocity, 0);
        particle.startSize *= GetNode().WorldScale().y;
    }
    return particle;
}

/// In a menu the particles stay in its plane; in the world they fill a cone.
Vec3 ParticleSystem::RandomDirection(float spreadDegrees) const {
    if (_isInMenu) {
        return AngleAxis(Random::Range(-spreadDegrees, spreadDegrees), {0, 0, 1}) * Normalized(_direction);
    }
    // Drawing the cosine evenly, not the angle, covers the cone without crowding its axis. A
    // spread of 90 gives 0 to 1, a half sphere, and 180 gives -1 to 1, the whole sphere.
    float along = Random::Range(std::cos(spreadDegrees * RadiansPerDegree), 1.0f);
    float around = Random::Range(0.0f, 2 * Pi);
    Vec2 across = Vec2(std::cos(around), std::sin(around)) * std::sqrt(std::max(0.0f, 1 - along * along));
    // The helper axis must not be parallel to the direction, or the rotation around it would be
    // undefined.
    Vec3 anyOther = std::abs(Normalized(_direction).y) > 0.9f ? Vec3(0, 0, 1) : Vec3(0, 1, 0);
    return LookRotation(_direction, anyOther) * Vec3(across, along);
}

} // namespace engine
