/*
 * Turns the gun, paints its silencer and fires. A shot starts the animation, muzzle effect and
 * sound at once, swings the gun back to the rotation it had when created, and returns a timer that
 * runs the callback on landing. No projectile is moved here: the flight is just that delay.
 */
#include "game/features/minigames/ducks/views/DucksGunView.h"

#include "engine/animation/Animator.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/ducks/DuckSettings.h"

namespace game {
namespace {

constexpr float AimSeconds = 0.1f;
constexpr float FlightSeconds = 0.15f;

} // namespace

DESCRIBE(DucksGunView) {
    INJECT(_duckSettings, _audioSystem);
    FIELDS(animator, silencer, fxParent);
}

void DucksGunView::SetSilencerColor(int colorIndex) {
    silencer->SetMaterial(PaintAt(colorIndex).gunSilencerMaterial);
}

void DucksGunView::AimToTarget(const Node& target) {
    TurnTo(LookRotation(target.Position() - GetNode().Position()));
}

void DucksGunView::ResetAim() {
    TurnTo(_originalRotation);
}

Sequence DucksGunView::Shot(int colorIndex, const Action<>& onShoot) {
    animator->Play("shot");
    MuzzleFxOf(colorIndex).Play();
    _audioSystem->Play(DuckConstants::SOUND_SHOOT());
    ResetAim();
    return Tweens::After(FlightSeconds, onShoot).SetLink(*this);
}

void DucksGunView::OnCreate() {
    _originalRotation = GetNode().Rotation();
}

const ShotSettings& DucksGunView::PaintAt(int colorIndex) const {
    return *ArrayUtils::SafeGet(_duckSettings->shotSettings, colorIndex);
}

void DucksGunView::TurnTo(Quat rotation) {
    // A turn under way is stopped first, so that aiming and resetting don't pull the gun two ways.
    Tweens::Kill(GetNode());
    Tweens::Rotate(GetNode(), rotation, AimSeconds);
}

ParticleSystem& DucksGunView::MuzzleFxOf(int colorIndex) {
    // Held by reference, so the effect made at a colour's first shot is stored in the map and
    // replayed by later ones.
    Ref<ParticleSystem>& fx = _fxs.GetOrAdd(colorIndex);
    if (!fx) {
        fx = Instantiate(PaintAt(colorIndex).shootFx, fxParent);
        fx->SetStartColor(PaintAt(colorIndex).color);
    }
    return *fx;
}

} // namespace game
