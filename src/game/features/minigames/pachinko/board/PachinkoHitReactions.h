/*
 * Declares four collision detectors that each add one kind of reaction to a contact on the board.
 * All override the enter hook, while the animation also needs the exit hook to reset its bool.
 * What they play or award comes from their fields, and the points and sound reactions reach their
 * systems by injection.
 */
#pragma once

#include "engine/physics/plane/Collider2D.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

namespace engine {
class Animator;
class AudioClip;
class ParticleSystem;
class WorldLabel;
}

namespace game {

class PachinkoUISystem;

/// Plays effects.
class PachinkoParticlesOnHit : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoParticlesOnHit>& type);

protected:
    void HandleEnterInternal(const Contact2D& contact) override;

private:
    List<Ref<ParticleSystem>> particleSystems;
    // True starts each effect with Play; false emits one batch of BurstCount particles instead.
    bool playWithChildren = true;
};

/// Gives the ball points.
class PachinkoPointsOnHit : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoPointsOnHit>& type);

protected:
    void OnCreate() override;
    void HandleEnterInternal(const Contact2D& contact) override;

private:
    Inject<PachinkoUISystem> _uiSystem;
    // Needed from creation on, since OnCreate writes the points into it.
    Ref<WorldLabel> pointsLabel;
    int points = 1;
};

/// Plays its clip, or else the sound of its id.
class PachinkoSoundOnHit : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoSoundOnHit>& type);

protected:
    void HandleEnterInternal(const Contact2D& contact) override;

private:
    Inject<AudioSystem> _audioSystem;
    // Optional; when set, its name is used in place of clipId.
    Ref<AudioClip> clip;
    // Read only while clip is unset; if it is empty then, the hit is silent.
    std::string clipId;
    AudioSystem::eCategory category = AudioSystem::eCategory::Minigame;
    AudioSystem::ePlayMode playMode = AudioSystem::ePlayMode::OneShot;
    AudioSystem::ePriority priority = AudioSystem::ePriority::High;
    float pitch = 1;
};

/// Tells its animator that a ball comes and goes.
class PachinkoObstacleCollitionAnimation : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoObstacleCollitionAnimation>& type);

protected:
    void HandleEnterInternal(const Contact2D& contact) override;
    void HandleExitInternal(const Contact2D& contact) override;

private:
    // Copies isTargetInside to the animator on enter and exit, if hasStayParam is on.
    void RefreshStayParam();

    Ref<Animator> animator;
    // Each flag guards the name declared after it, which is not read while the flag is false.
    bool hasEnterState = false;
    std::string animEnterState;
    bool hasExitState = false;
    std::string animExitState;
    bool hasStayParam = false;
    std::string animStayParam;
};

} // namespace game
