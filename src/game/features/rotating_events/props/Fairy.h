/*
 * Declares the fairy component, which receives the walk controller's events and passes the end of
 * a path to one callback at a time. Walking is started in two steps, CalculatePath and then
 * MoveThrough with its result.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/park/visitors/walking/UnitWalkController.h"

namespace engine {
class AnimationClip;
class ClipPlayer;
} // namespace engine

namespace game {

class UnitWalkSystem;

/// The figure of a fairy, which flies along the walkways.
class Fairy : public Component, public IUnitWalkEvents {
public:
    // In units a second.
    static constexpr int MIN_MOVEMENT_SPEED = 2;
    static constexpr int MAX_MOVEMENT_SPEED = 4;

    static void Describe(Type<Fairy>& type);

    /// Draws its speed.
    void Initialize();
    void Dispose();

    void Teleport(Vec3 point);
    void CalculatePath(Vec3 start, Vec3 end, const UnitWalkController::PathCallback& callback);
    void MoveThrough(const List<Vec3>& path, const Action<Fairy&>& onPathFinished);
    void StopWalking();

    // Goes by the clip that is playing, whereas HasFinishedPath goes by a flag that StopWalking
    // sets too.
    bool IsMoving() const;
    void SetIsMoving(bool isMoving);
    bool HasFinishedPath() const { return _hasFinishedPath; }

    void OnSegmentCompleted(Vec3 newDirection) override;
    void OnPathCompleted() override;
    // A failed path ends like a completed one, so the callback still runs and the owner can choose
    // another destination.
    void OnPathError(const std::string& errorLog) override { OnPathCompleted(); }

private:
    Inject<UnitWalkSystem> _unitWalkSystem;
    Ref<UnitWalkController> _walkController;
    Ref<ClipPlayer> _animation;
    Ref<AnimationClip> _idleClip;
    Ref<AnimationClip> _walkClip;

    // Good for one path: it is emptied when the path ends.
    Action<Fairy&> _onPathFinished;
    bool _hasFinishedPath = false;
};

} // namespace game
