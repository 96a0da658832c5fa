#pragma once

#include "engine/animation/Animator.h"
#include "game/base/kernel/feedback/AnimationReporters.h"

namespace game {

class WorldGlobeEvolutionController;

/// Flies over the globe when a park is inaugurated: it takes off, follows a great circle, lands and hides.
/// An order that comes during a flight is dropped, with its callback.
class WorldMapHelicopter : public Component, public IAnimationFinishListener {
public:
    static void Describe(Type<WorldMapHelicopter>& type);

    void Initialize();
    /// Cuts a flight short, without calling back.
    void Dispose();
    void Show() { _helicopterPivot->SetActive(true); }
    void Hide() { _helicopterPivot->SetActive(false); }
    bool IsMoving() const { return _isMoving; }

    void MoveHelicopterBetweenEvolutions(const WorldGlobeEvolutionController& fromEvolution,
                                         const WorldGlobeEvolutionController& toEvolution,
                                         const Action<>& onTravelFinished);
    void MoveHelicopterFromEvolutionToBehind(const WorldGlobeEvolutionController& fromEvolution,
                                             const Action<>& onTravelFinished);
    void MoveHelicopterFromBehindToEvolution(const WorldGlobeEvolutionController& toEvolution,
                                             const Action<>& onTravelFinished);
    /// Both points count from the globe's centre.
    void MoveHelicopterFromToRelativePosition(Vec3 start, Vec3 end, const Action<>& onTravelFinished);

    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

private:
    Routine Travel(Vec3 start, Vec3 end, Action<> onTravelFinished);
    Routine PlayAndWait(std::string state);
    void SetReportersListener(const Ref<IAnimationFinishListener>& listener);
    void Place(Vec3 start, Vec3 end, float fraction);
    Vec3 RelativePositionOf(const WorldGlobeEvolutionController& evolution) const;

    Ref<Node> _helicopterPivot;
    Ref<Animator> _animator;
    std::string _upAnimName;
    std::string _downAnimName;
    Ref<Node> _globeCenter;
    float _globeRadius = 1;
    float _movementSpeed = 1; ///< Units a second, along the straight line.
    // How far towards the far side of the globe "behind" lies.
    float _evolutionToBehindDesiredLerp = 1;
    float _behindToEvolutionDesiredLerp = 1;

    RoutineHandle _travelRoutine;
    bool _isMoving = false;
    bool _isWaitingFinishAnim = false;
};

} // namespace game
