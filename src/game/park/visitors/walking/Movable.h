#pragma once

#include "engine/tween/Curve.h"
#include "game/Game.h"

namespace engine {
class Animator;
class RigidBody;
} // namespace engine

namespace game {

/// Something that can be sent to a point, or turned to look at one.
class IMovable : public virtual Object {
public:
    /// In units a second.
    virtual float MovementSpeed() const = 0;
    virtual void SetMovementSpeed(float speed) = 0;

    virtual void Move(Vec3 point) = 0;

    /// One frame's step, taken at once.
    virtual void MoveTowards(Vec3 point) = 0;
    virtual void LookAt(Vec3 point) = 0;

    /// One frame's turn, taken at once.
    virtual void RotateTowards(Vec3 direction) = 0;
    virtual bool IsLookingAtPoint(Vec3 point) const = 0;
    virtual bool IsLookingInDirection(Vec3 direction) const = 0;

    /// Rolls to a halt straight ahead.
    virtual void Stop() = 0;
    virtual bool HasFinishedPath() const = 0;
    virtual bool HasFinishedLooking() const = 0;
};

/// One that can also follow a path.
class IPathMovable : public IMovable {
public:
    using IMovable::Move;
    virtual void Move(const List<Vec3>& path) = 0;
};

/// Drives a body along a path, gathering speed at the start and slowing down at the end.
class Movable : public Component, public IPathMovable, public IInitializable {
public:
    enum class EMode { Move, Look };

    static void Describe(Type<Movable>& type);

    void Initialize() override;
    bool IsInitialized() const { return static_cast<bool>(_body); }
    void Tick(float deltaTime);

    float MovementSpeed() const override { return _movementSpeed; }
    void SetMovementSpeed(float speed) override { _movementSpeed = speed; }
    void Move(Vec3 point) override { Move(List<Vec3>{point}); }
    void Move(const List<Vec3>& path) override;
    void MoveTowards(Vec3 point) override;
    void LookAt(Vec3 point) override;
    void RotateTowards(Vec3 direction) override;
    bool IsLookingAtPoint(Vec3 point) const override;
    bool IsLookingInDirection(Vec3 direction) const override;
    void Stop() override;
    bool HasFinishedPath() const override { return _hasFinishedPath; }
    bool HasFinishedLooking() const override { return _hasFinishedLooking; }

    float RotationSpeed = 5;
    Action<> OnMovementFinished;

    List<Vec3> CurrentPath;
    int CurrentIndex = 0;
    Vec3 CurrentTargetPoint{};
    Vec3 FinalPathPoint{};

    // Those of the last step.
    float CurrentMovementSpeed = 0;
    float CurrentRotationSpeed = 0;

private:
    void TickLook(float deltaTime);
    void TickMove(float deltaTime);
    void OnPointReached();

    /// The share of its full speeds that it has at this distance from its target.
    float CalculateSpeedFactor(float distance) const;
    bool IsWarmUpState() const { return CurrentIndex == 0 && _elapsedTime <= _warmpUpTime; }
    bool IsCooldownState(float distance) const { return IsOnLastLeg() && distance <= _arrivalDecelerationDistance; }
    bool IsOnLastLeg() const { return !CurrentPath.HasIndex(CurrentIndex + 1); }
    void Step(Vec3 target, float length, float turnFactor);
    void Turn(Vec3 direction, float factor);

    float _warmpUpTime = 0; ///< Seconds.
    Curve _warmUpAcceleration;
    float _movementSpeed = 1;
    bool _rotationBasedMovement = false; ///< It goes where it faces, not straight at its target.
    float _midPointsArrivalDistance = 0;
    float _arrivalDecelerationDistance = 0;
    Curve _arrivalDeceleration;

    Ref<RigidBody> _body;
    EMode _mode = EMode::Move;
    float _elapsedTime = 0; ///< On the current leg.
    bool _hasFinishedPath = false;
    bool _hasFinishedLooking = false;
};

/// Ticks the `Movable` beside it on every fixed step.
class MovableEngineBinder : public Component {
protected:
    void OnCreate() override;

private:
    void OnFixedStep() override { _movable->Tick(Time::FixedStepSeconds); }

    Ref<Movable> _movable;
};

/// Tells the animator beside it how fast a `Movable` goes and turns, from 0 to 1.
class MovableAnimatorBinder : public Component {
public:
    static void Describe(Type<MovableAnimatorBinder>& type);

    void Initialize();
    bool IsInitialized() const { return static_cast<bool>(_animator); }
    void Tick(float deltaTime);

protected:
    void OnCreate() override { Initialize(); }

private:
    void OnUpdate() override { Tick(Time::DeltaTime()); }

    // Either may be empty.
    std::string _speedParameter;
    std::string _rotationParameter;

    Ref<Movable> _movable;
    Ref<Animator> _animator;
};

} // namespace game
