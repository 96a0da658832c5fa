/*
 * Declares the gun's view, which callers drive by colour index and target node, without handling
 * paints or rotations themselves.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Animator;
class MeshRenderer;
class ParticleSystem;
}

namespace game {

class AudioSystem;
class DuckSettings;
class ShotSettings;

/// The paint gun, whose muzzle shows the next colour.
class DucksGunView : public Component {
public:
    static void Describe(Type<DucksGunView>& type);

    void SetSilencerColor(int colorIndex);
    void AimToTarget(const Node& target);
    void ResetAim();
    /// Calls back when the shot lands.
    Sequence Shot(int colorIndex, const Action<>& onShoot);

protected:
    void OnCreate() override;

private:
    const ShotSettings& PaintAt(int colorIndex) const;
    void TurnTo(Quat rotation);
    // Creates the colour's effect on first demand, so it isn't const.
    ParticleSystem& MuzzleFxOf(int colorIndex);

    Inject<DuckSettings> _duckSettings;
    Inject<AudioSystem> _audioSystem;
    Ref<Animator> animator;
    Ref<MeshRenderer> silencer;
    Ref<Node> fxParent;
    // The resting pose, read in OnCreate; a ResetAim before that would turn the gun to NoRotation.
    Quat _originalRotation = NoRotation;
    // Muzzle effects by colour index.
    Map<int, Ref<ParticleSystem>> _fxs;
};

} // namespace game
