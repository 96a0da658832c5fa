#pragma once

#include "engine/render/Material.h"
#include "engine/scene/Component.h"

namespace engine {

/// One live particle. Its place and size are in the space of `ParticleSystem::ToWorld`.
struct Particle {
    Vec3 position{};
    Vec3 velocity{};
    float size = 1;
    float rotation = 0; ///< Degrees.
    Color color;
    float age = 0;
    float lifetime = 1;
    float spin = 0;
    float startSize = 1;
    Color startColor;
};

enum class StopBehavior { StopEmitting, StopEmittingAndClear };

/// Throws out small sprites: in one exact burst when it starts, and at a steady rate while it runs. It simulates with
/// or without a picture. `Play`, `Stop`, `Pause` and `Clear` also reach the systems below its node.
class ParticleSystem : public Component {
public:
    static void Describe(Type<ParticleSystem>& type);

    /// Starts a new run, or resumes a paused one. Particles that are still alive stay.
    void Play();
    void Stop(StopBehavior behavior = StopBehavior::StopEmitting);
    void Pause();
    void Clear();

    /// Adds particles at once, to this system only.
    void Emit(int count);

    /// Emitting, or with particles still alive, and not paused.
    bool IsPlaying() const { return IsAlive() && !_isPaused; }
    bool IsPaused() const { return _isPaused; }
    bool IsAlive() const { return _isEmitting || !_particles.empty(); }

    float Duration() const { return _duration; }
    float LongestLifetime() const { return std::max(_lifetime.x, _lifetime.y); }

    int BurstCount() const { return _burst; }
    void SetBurstCount(int count) { _burst = count; }

    /// Multiplies the colours of the particles that are yet to come.
    Color StartColor() const { return _startColor; }
    void SetStartColor(Color color) { _startColor = color; }

    /// Its colour and greyness apply to all particles; it may be empty.
    const Ref<Material>& GetMaterial() const { return _material; }
    void SetMaterial(Ref<Material> material) { _material = std::move(material); }

    /// Empty for a plain dot.
    const std::string& SpriteName() const { return _sprite; }
    bool IsAdditive() const { return _isAdditive; }

    /// Whoever draws it inside a menu says so, and the cameras leave it out.
    bool IsInMenu() const { return _isInMenu; }
    void SetIsInMenu(bool isInMenu) { _isInMenu = isInMenu; }

    const std::vector<Particle>& Particles() const { return _particles; }

    /// Particles move with the node, unless they are left behind in the world.
    Mat4 ToWorld() const;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    friend class ParticleAttractor;

    void OnUpdate() override;
    void StopEmitting() { Stop(); }
    List<Ref<ParticleSystem>> Family() const;
    void EmitFor(float seconds);
    void Advance(Particle& particle, float seconds) const;
    Particle NewParticle() const;
    Vec3 RandomDirection(float spreadDegrees) const;

    // A pair of numbers is a range from which each particle draws.
    std::string _sprite;
    float _duration = 1;
    bool _isLooping = false;
    bool _playsOnEnable = false;
    int _burst = 0;
    float _rate = 0; ///< Particles a second.
    Vec2 _lifetime{1, 1};
    Vec2 _speed{1, 2};
    Vec2 _size{0.4f, 0.4f};
    Vec2 _spin{0, 0};
    float _endSize = 1; ///< As a share of the first size.
    float _fade = 0.3f; ///< The last share of its life, over which a particle fades out.
    Color _startColor;
    List<Color> _colors;
    Vec3 _direction{0, 1, 0};
    float _spread = 180; ///< Degrees away from the direction.
    float _radius = 0;
    Vec3 _area{};       ///< The size of a box in which particles start.
    float _gravity = 0; ///< Downwards, in units a second squared.
    float _drag = 0;
    bool _isAdditive = false;
    bool _isInWorldSpace = false;
    Ref<Material> _material;

    std::vector<Particle> _particles;
    float _time = 0;
    float _owedParticles = 0;
    bool _isEmitting = false;
    bool _isBurstDue = false;
    bool _isPaused = false;
    bool _isInMenu = false;
};

} // namespace engine
