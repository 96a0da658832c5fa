/*
 * Answers contacts on the pachinko board with particles, points, sound or animation, each in a
 * component of its own. The detector they derive from hands them contacts through
 * HandleEnterInternal, and the animation also takes HandleExitInternal. They share no state with
 * one another and work from the fields registered in their DESCRIBE blocks.
 */
#include "game/features/minigames/pachinko/board/PachinkoHitReactions.h"

#include "engine/animation/Animator.h"
#include "engine/audio/AudioClip.h"
#include "engine/core/locale/Format.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/text/WorldLabel.h"
#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"

namespace game {

DESCRIBE(PachinkoParticlesOnHit) {
    FIELDS(particleSystems, playWithChildren);
}

void PachinkoParticlesOnHit::HandleEnterInternal(const Contact2D& contact) {
    for (const Ref<ParticleSystem>& effect : particleSystems) {
        // Either a full Play or a single batch of BurstCount particles.
        playWithChildren ? effect->Play() : effect->Emit(effect->BurstCount());
    }
}

DESCRIBE(PachinkoPointsOnHit) {
    INJECT(_uiSystem);
    FIELDS(pointsLabel, points);
}

void PachinkoPointsOnHit::OnCreate() {
    // Written once at creation: 5 points read "+5", and a later change of points would not reach
    // the label.
    pointsLabel->SetText(Format("+{0}", points));
}

void PachinkoPointsOnHit::HandleEnterInternal(const Contact2D& contact) {
    // The points go in before the menu refresh below, which runs even when the other collider
    // carries no ball controller.
    if (const Ref<IBallController> ball = contact.other.GetComponent<IBallController>()) {
        ball->AddPoints(points);
    }
    _uiSystem->GetPachinkoMainMenu().RefreshRoundPointsAndPlayParticles();
}

DESCRIBE(PachinkoSoundOnHit) {
    INJECT(_audioSystem);
    FIELDS(clipId, category, playMode, priority, pitch);
    OPTIONAL_FIELDS(clip);
}

void PachinkoSoundOnHit::HandleEnterInternal(const Contact2D& contact) {
    // The clip's name wins over clipId, and an empty result plays nothing.
    if (const std::string name = clip ? clip->Name() : clipId; !name.empty()) {
        _audioSystem->Play(name, category, pitch, playMode, priority);
    }
}

DESCRIBE(PachinkoObstacleCollitionAnimation) {
    FIELDS(animator, hasEnterState, animEnterState, hasExitState, animExitState, hasStayParam, animStayParam);
}

void PachinkoObstacleCollitionAnimation::HandleEnterInternal(const Contact2D& contact) {
    if (hasEnterState) {
        animator->Play(animEnterState);
    }
    RefreshStayParam();
}

void PachinkoObstacleCollitionAnimation::HandleExitInternal(const Contact2D& contact) {
    // The bool is written before the exit state is played, so the animator already holds the new
    // value by then.
    RefreshStayParam();
    if (hasExitState) {
        animator->Play(animExitState);
    }
}

void PachinkoObstacleCollitionAnimation::RefreshStayParam() {
    if (hasStayParam) {
        animator->SetBool(animStayParam, isTargetInside);
    }
}

} // namespace game
